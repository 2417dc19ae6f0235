namespace ZovGame;

/// <summary>A counter for sums of any size, in the short form. Each step halves the way that is left.</summary>
public class GoldText : Counter
{
    const int MostSteps = 11;

    /// <summary>"GOLD", "DIAMOND" or "DUST".</summary>
    public string CapitalType = "GOLD";

    BigInteger current, target;
    int updatenum;

    protected override bool Arrived => current == target;

    protected override void WhenCreated()
    {
        base.WhenCreated();
        if (CapitalType is not ("GOLD" or "DIAMOND" or "DUST")) Log.Error("CapitalType is invalid !");
        // The target too, or spending the whole sum would look like no change.
        current = target = GetTargetValue();
        UpdateText();
    }

    protected override void WhenEnabled()
    {
        base.WhenEnabled();
        this.Listen(ListenEnum(), NoticeHandler);
    }

    public BigInteger GetTargetValue() => CapitalType switch
    {
        "DIAMOND" => DataModule.Diamond,
        "DUST" => DataModule.Dust,
        _ => DataModule.Gold,
    };

    public NoticeEnum ListenEnum() => CapitalType switch { "DIAMOND" => NoticeEnum.DIAMOND, "DUST" => NoticeEnum.DUST, _ => NoticeEnum.GOLD };

    public void NoticeHandler() => SetValue(GetTargetValue());

    public void SetValue(BigInteger v)
    {
        if (v == target) return;
        target = v;
        StartChange();
    }

    public override void UpdateText()
    {
        current = current < 0 || target <= current || ++updatenum >= MostSteps ? target : current + BigInteger.Max((target - current) / 2, 1);
        if (Arrived) updatenum = 0;
        text.Value = UITools.ShowBigNumber(current);
    }
}
