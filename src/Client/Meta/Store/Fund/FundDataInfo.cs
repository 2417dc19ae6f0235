namespace ZovGame;

/// <summary>Which of the two rewards of a step of the growth fund are claimed.</summary>
public sealed class FundDataInfo
{
    public int FundID;
    public bool Free, Pay;
}
