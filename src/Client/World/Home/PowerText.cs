namespace ZovGame;

/// <summary>Counts the team's power. Beyond what a counter holds it shows the short form at once.</summary>
public sealed class PowerText : ZovCoinText
{
    public override int GetTargetValue() => int.CreateSaturating(DataModule.Power);

    public override NoticeEnum ListenEnum() => NoticeEnum.POWER;

    public override void NoticeHandler()
    {
        base.NoticeHandler();
        if (GetTargetValue() == int.MaxValue) Jump();
    }

    protected override string Format(int value) => value == int.MaxValue ? UITools.ShowBigNumber(DataModule.Power) : base.Format(value);
}
