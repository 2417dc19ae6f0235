namespace ZovFramework;

/// <summary>Marks what a step of the guide wants tapped, and tells the overlay where that is for as long as the step is due.</summary>
public sealed class LogicTag : Component
{
    public int LogicID;
    /// <summary>The target; without one it is the widget that carries the marker.</summary>
    public Area? recttrans;
    /// <summary>The target stands in the world, and its size is in hundreds of canvas units, however near the camera is.</summary>
    public bool iscamerapos;
    /// <summary>False only shows the hole: something other than a tap completes the step.</summary>
    public bool canactive = true;
    /// <summary>Seconds of game time between being due and showing.</summary>
    public float delay;

    float delaytime;

    public bool isprepared { get; private set; }

    protected override void WhenCreated() => delaytime = delay;

    protected override void WhenEnabled()
    {
        Check();
        this.Listen(NoticeEnum.MASK_UPDATE, Check);
    }

    protected override void WhenStarted() => Check();

    protected override void EachFrame()
    {
        if (!isprepared)
        {
            delaytime = delay;
            return;
        }
        if (delay != 0) delaytime -= Clock.Delta;
        if (delay == 0 || delaytime < 0) Announce(recttrans ?? Node.Area!);
    }

    public void Check() =>
        isprepared = LogicID == GuideStep.NewPage ? LogicModule.Instance.CheckLogicPrep(LogicID) : LogicModule.Instance.IsPrepared(LogicID);

    // The middle and the measured size, so that a stretched widget or one that hangs by its corner gets the right hole too.
    void Announce(Area target) => ZovMaskManager.Show(LogicID, target.Middle, target.Size, iscamerapos, canactive);
}
