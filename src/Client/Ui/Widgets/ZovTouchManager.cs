namespace ZovFramework;

/// <summary>
/// Swallows every tap while a window moves; it belongs on top of the whole interface. Five taps lift the block, so nobody is locked out.
/// </summary>
public sealed class ZovTouchManager : Component
{
    const int TapsToLift = 5;

    public required Button maskbtn;

    float busy = -1;
    int touch;

    protected override Node Tree() => new(nameof(ZovTouchManager), this, At.Fill(), maskbtn = Skin.Catcher(At.Fill()));

    protected override void WhenCreated()
    {
        maskbtn.Clicked += CountTap;
        BusyChanged(busy > 0);
    }

    protected override void WhenEnabled() => this.Listen(NoticeEnum.TOUCH_MASK_BUSY, BusyHander);

    // Rounded, or the crumbs of 25 steps would make half a second last a frame longer.
    protected override void EachFrame() => SetBusy(MathF.Round(busy - Clock.Step, 4));

    /// <summary>Takes every tap for some real seconds.</summary>
    public static void Block(float seconds) => NoticeTool.Broadcast(NoticeEnum.TOUCH_MASK_BUSY, seconds);

    public void BusyChanged(bool isbusy)
    {
        maskbtn.Node.Active = isbusy;
        touch = 0;
    }

    void BusyHander(object[] objects) => SetBusy(Math.Max(busy, Convert.ToSingle(objects[0])));

    void CountTap()
    {
        touch++;
        if (touch >= TapsToLift) SetBusy(-1);
    }

    void SetBusy(float seconds)
    {
        float old = busy;
        busy = seconds;
        if (old * busy <= 0) BusyChanged(busy > 0);
    }
}
