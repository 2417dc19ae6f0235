namespace ZovFramework;

/// <summary>Announces the last wave of a fight, which waits until this window has gone.</summary>
[Template("Prefabs/ui/WarningFrame")]
public sealed class WarningFrame : Banner
{
    const float Seconds = 1.8f, Way = 1300;

    static readonly Clip Sweep = new(nameof(Sweep), Seconds, (window, share) =>
    {
        float come = share.Between(0, 0.16f), gone = share.Between(0.88f, 1);
        FrameClips.Move(window, alpha: Math.Min(come * 3, 1 - gone * gone), x: Way * (1 - Eases.OutBack(come) - gone * gone));
        window.Get<WarningFrame>()!.Crown.Node.Angle = 12 * MathF.Sin(share * MathF.Tau * 4);
    })
    { Events = { new(Seconds, nameof(DestroySelf.WarningFrameClose)) } };

    public required Text War;
    public required Image Crown;

    /// <summary>Below the heroes, whose blow has just ended a wave, and well below the band of a special that may come with it.</summary>
    protected override float Altitude => 0.27f;

    protected override Node Tree()
    {
        var window = Frame(Lacquer.Coral, 200,
            Crown = Skin.Icon("crown", At.Spot(Anchor.Top, 170, 170, y: 44)),
            War = Skin.Title("ui_last_wave", 84, At.Inset(50, 24, 50, 14)));
        window.Add<DestroySelf>();
        window.Add(new ClipPlayer { Clips = [Sweep], Starts = true });
        return window;
    }

    /// <param name="only">No wave came before it, so it is not called the last.</param>
    public static void Announce(bool only) => ShowFrame(FrameEnum.WarningFrame, [only]);

    public override void Init(object[] objects)
    {
        if (objects is [_, true]) War.Value = "ui_only_wave";
    }

    protected override void WhenDisabled() => NoticeTool.Broadcast(NoticeEnum.WARNING_FINISH);
}
