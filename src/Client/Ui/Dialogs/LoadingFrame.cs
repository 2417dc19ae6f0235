namespace ZovFramework;

/// <summary>
/// Takes every tap until a notice says that the wait is over. It can be seen only after a moment, so a fast answer does not flicker,
/// and not behind a message box: then the game waits for the player, and two shades would lie over each other.
/// </summary>
public abstract class BusyFrame(NoticeEnum over) : ZovFrame
{
    const float Unseen = 0.4f, Fade = 0.2f;

    public required Text text;
    public required Group Sight;
    public required CoinChase Chase;

    double hiddenUntil;

    protected override Node Tree() => new(GetType().Name, this, At.Fill(),
        Sight = new Group { Alpha = 0 }.On(At.Fill(), new RoundFill { Color = Hues.Shade },
            Chase = Template.Make<CoinChase>(), text = Skin.Label("", 48, At.Centre(740, 76, y: -142))));

    protected override void WhenEnabled()
    {
        this.Listen(over, CloseSelf);
        hiddenUntil = Clock.Real + Unseen;
    }

    protected override void LateInFrame()
    {
        if (ZovFrameManager.Instance?.HaveFrame(FrameEnum.TipsFrame) == true) hiddenUntil = Clock.Real + Unseen;
        Sight.Alpha = (float)Math.Clamp((Clock.Real - hiddenUntil) / Fade, 0, 1);
    }

    public override void Init(object[] objects)
    {
        text.Value = (string)objects[2];
        Chase.MakeRoom(forWord: text.Value != "");
    }

    public virtual void CloseSelf() => HideFrame(FrameEnum);
}

/// <summary>The wait for an upload or a purchase. It gives up after the seconds that its opener names.</summary>
[Template("Prefabs/ui/LoadingFrame")]
public sealed class LoadingFrame() : BusyFrame(NoticeEnum.BUY_WAIT_END)
{
    Routine? limit;

    public static void Show(float limit, string text = "") => ShowFrame(FrameEnum.LoadingFrame, [limit, text]);

    public override void Init(object[] objects)
    {
        base.Init(objects);
        limit = After((float)objects[1], CloseSelf, real: true);
    }

    // A closed window lingers, and its limit must not end a newer wait meanwhile.
    public override void CloseSelf()
    {
        limit?.Stop();
        base.CloseSelf();
    }
}

/// <summary>
/// The wait for the arena or a tower. It needs no limit: the server client announces the end of every request, whatever became of it.
/// </summary>
[Template("Prefabs/ui/LoadingServerFrame")]
public sealed class LoadingServerFrame() : BusyFrame(NoticeEnum.SERVER_WAIT_END)
{
    const float UnreadLimit = 0.1f;

    public static void Show() => ShowFrame(FrameEnum.LoadingServerFrame, [UnreadLimit, "Loading"]);
}
