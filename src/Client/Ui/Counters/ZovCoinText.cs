namespace ZovGame;

/// <summary>A counter for a whole number. It counts up in odd steps, so that every digit whirls, and jumps down.</summary>
public class ZovCoinText : Counter
{
    int current = -1, target;

    protected override bool Arrived => current == target;

    protected override void WhenCreated()
    {
        base.WhenCreated();
        NoticeHandler();
    }

    protected override void WhenEnabled()
    {
        base.WhenEnabled();
        this.Listen(ListenEnum(), NoticeHandler);
    }

    public virtual int GetTargetValue() => 0;

    public virtual NoticeEnum ListenEnum() => NoticeEnum.NONE;

    public virtual void NoticeHandler() => SetValue(GetTargetValue());

    public void SetValue(int v)
    {
        target = v;
        if (!Arrived && !IsChanging()) StartChange();
    }

    public override void UpdateText()
    {
        current = current < 0 || current >= target ? target : int.CreateSaturating((long)current + Step(target - current));
        text.Value = Format(current);
    }

    protected virtual string Format(int value) => $"{value}";

    /// <summary>Shows the target without counting.</summary>
    protected void Jump()
    {
        current = target;
        UpdateText();
    }

    static int Step(int left) => left switch
    {
        < 5 => 1,
        < 50 => 7,
        < 500 => 49,
        < 1_000 => 371,
        < 5_000 => 2_371,
        < 10_000 => 4_371,
        < 20_000 => 14_371,
        < 50_000 => 34_371,
        < 100_000 => 54_371,
        _ => 100_000,
    };
}

/// <summary>Counts the player's diamonds.</summary>
public sealed class DiamondText : ZovCoinText
{
    int withheld;

    /// <summary>Leaves out diamonds that are saved already and still a surprise; 0 ends that.</summary>
    public void Withhold(int diamonds)
    {
        withheld = diamonds;
        NoticeHandler();
    }

    public override int GetTargetValue() => Math.Max(0, DataModule.Diamond - withheld);

    public override NoticeEnum ListenEnum() => NoticeEnum.DIAMOND;
}
