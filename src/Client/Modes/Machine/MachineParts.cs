namespace ZovGame;

/// <summary>The machine answers a press at once, without waiting for the release.</summary>
public sealed class Machine_button : Button
{
    public event Action? OnPressed { add => Pushed += value; remove => Pushed -= value; }
}

/// <summary>The machine's progress bar is its smile.</summary>
public sealed class Machine_bar : Component
{
    public required MachineBody Body;

    public void SetPercent(float percent) => Body.Smile = percent;
}

/// <summary>The thermometer shows the charge, in the color of its stage.</summary>
public sealed class Machine_temperature : Component
{
    public required MachineBody Body;

    public static Color ColorOf(int activeID) => ColorTools.ToColor(ColorData.Get(MachineData.Get(activeID).ColorID).ColorSerialNumber);

    /// <summary>The mercury rises slowly at first and fast near the top, where taps add little.</summary>
    public void SetPercent(float percent, int activeID)
    {
        Body.Mercury = MathF.Pow(MathF.Pow(10, 5 * percent) - 1, 0.2f) / 10;
        Body.MercuryColor = ColorOf(activeID);
    }
}

/// <summary>Hums whenever the battery's light pulses.</summary>
public sealed class Machine_light : Component
{
    public void Sound() => MachineMood.Babble("battery_loop");
}
