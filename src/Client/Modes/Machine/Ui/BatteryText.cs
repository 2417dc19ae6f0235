namespace ZovGame;

/// <summary>Counts the batteries in stock, and says nothing while there are none.</summary>
public sealed class BatteryText : ZovCoinText
{
    // Its row is hidden between two batteries, which is just when one is taken.
    protected override void WhenEnabled()
    {
        base.WhenEnabled();
        NoticeHandler();
    }

    public override int GetTargetValue() => DataModule.Battery;

    public override NoticeEnum ListenEnum() => NoticeEnum.BATTERY;

    protected override string Format(int value) => value > 0 ? $"+{value}" : "";
}
