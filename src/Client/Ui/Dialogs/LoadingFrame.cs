namespace ZovFramework;

/// <summary>Covers the screen until a notice says that the wait is over.</summary>
public abstract class BusyFrame(NoticeEnum over) : ZovFrame
{
    public required Text text;

    protected override Node Tree() => new(GetType().Name, this, At.Fill(), Plain.Shade(), text = Plain.Label("", 56, Plain.Paper, At.Centre(900, 120)));

    protected override void WhenEnabled() => this.Listen(over, CloseSelf);

    public override void Init(object[] objects) => text.Value = (string)objects[2];

    public void CloseSelf() => HideFrame(FrameEnum);
}

/// <summary>The wait for an upload or a purchase. It gives up after the seconds that its opener names.</summary>
[Template("Prefabs/ui/LoadingFrame")]
public sealed class LoadingFrame() : BusyFrame(NoticeEnum.BUY_WAIT_END)
{
    public override void Init(object[] objects)
    {
        base.Init(objects);
        After((float)objects[1], CloseSelf, real: true);
    }
}

/// <summary>The wait for the arena or a tower. It needs no limit: the server client announces the end of every request, whatever became of it.</summary>
[Template("Prefabs/ui/LoadingServerFrame")]
public sealed class LoadingServerFrame() : BusyFrame(NoticeEnum.SERVER_WAIT_END);
