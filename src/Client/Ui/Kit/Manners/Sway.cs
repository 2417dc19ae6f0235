namespace ZovFramework;

/// <summary>Rocks its node gently from side to side.</summary>
public sealed class Sway : Component
{
    public float Degrees { get; set; } = 4;
    /// <summary>Real seconds for there and back.</summary>
    public float Period { get; set; } = 3;

    protected override void EachFrame() => Node.Angle = Degrees * (float)Math.Sin(Clock.Real * Math.Tau / Period);
}

public static class SwayingWidgets
{
    public static T Swaying<T>(this T widget, float degrees = 4, float period = 3) where T : Component
    {
        widget.Node.Add(new Sway { Degrees = degrees, Period = period });
        return widget;
    }
}
