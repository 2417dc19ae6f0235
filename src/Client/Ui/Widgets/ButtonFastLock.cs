namespace ZovFramework;

/// <summary>Guards against double taps: who acts sets <see cref="IsLock"/>, and ignores taps while it holds.</summary>
public sealed class ButtonFastLock : Component
{
    public const float LOCK_TIME = 0.5f;

    float locktime;

    public bool IsLock { get => locktime > 0; set => locktime = value ? LOCK_TIME : -1; }

    protected override void EachFrame()
    {
        if (IsLock) locktime -= Clock.Delta;
    }
}
