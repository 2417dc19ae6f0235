namespace ZovGame;

/// <summary>Lets the text on its node count up to a target in some steps, and never beyond it.</summary>
public sealed class RollingNumber : Component
{
    const float FirstAfter = 0.05f;

    public int Steps = 20;
    public float Seconds = 0.01f;

    public BigInteger target { get; private set; }
    public BigInteger current { get; private set; }

    protected override void WhenEnabled() => OnceDisabled(Every(Seconds, UpdateText, FirstAfter).Stop);

    /// <summary>Begins at 0.</summary>
    public void RollTo(BigInteger value)
    {
        target = value;
        Show(0);
    }

    void UpdateText()
    {
        if (current < target) Show(BigInteger.Min(current + BigInteger.Max(target / Steps, 1), target));
    }

    void Show(BigInteger value)
    {
        current = value;
        Node.Get<Text>()!.Value = UITools.ShowBigNumber(value).TrimEnd();
    }
}
