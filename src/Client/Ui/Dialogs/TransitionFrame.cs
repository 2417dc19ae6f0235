/*
 * Plays one clip that hides the screen, lets the work below happen and then fades away. Pose draws
 * each moment from the clip's share alone, while the clip's events go through AnimEventHandler to
 * the actions that Init registers. Those events are timed to the cover, so Pose, Wipe and the
 * order of registration must be changed together.
 */
namespace ZovFramework;

/// <summary>Covers the screen with a star while the windows below it change.</summary>
[Template("Prefabs/ui/TransitionFrame")]
public sealed class TransitionFrame : ZovFrame
{
    /// <summary>A disc of this size covers the tallest and the widest window.</summary>
    const float Across = 4200, Seconds = 1.3f;

    /// <summary>
    /// The last disc is full at share 0.40, or 0.52 seconds, and the fade begins at 0.76, or 0.99
    /// seconds. Both run events, at 0.55 and 0.85, fall between, while the screen is covered.
    /// </summary>
    static readonly Clip Wipe = new(nameof(Wipe), Seconds, (window, share) => window.Get<TransitionFrame>()!.Pose(share))
    {
        Events = { new(0.55f, nameof(AnimEventHandler.OnAnimRun)),
            new(0.85f, nameof(AnimEventHandler.OnAnimRun)), new(Seconds, nameof(AnimEventHandler.OnAnimEnd)) },
    };

    public required AnimEventHandler animEventHandler;
    public required Group Sight;
    public required Node[] Discs;
    public required Node Star;

    protected override Node Tree()
    {
        Discs = [.. new[] { Hues.Cream, Lacquer.Sun.Face, Color.Hex(0x7B4BD0) }.Select(color =>
            new Node("Disc", At.Centre(Across, Across), new RoundFill { Color = color, Radius = Across }))];
        Star = new("Star", At.Centre(0, 0), Skin.Rays(At.Centre(1700, 1700), Color.Hex(0xE9A8FF)),
            Skin.Icon("star_great", At.Centre(520, 520)));
        return new(nameof(TransitionFrame), this, At.Fill(), new Image(),
            animEventHandler = new(), new ClipPlayer { Clips = [Wipe], Starts = true, Real = true },
            Sight = new Group().On([At.Fill(), new Mask(), .. Discs, Star]));
    }

    public override void Init(object[] objects)
    {
        // The handler calls run actions in the order of registration: this one at 0.55 seconds,
        // the next at 0.85. Swapping the two lines would swap their moments.
        animEventHandler.RegistAction(OnAnimTrigger);
        animEventHandler.RegistAction(OnAnimTriggerLate);
        animEventHandler.RegistAction(OnAnimEnd, isAnimEnd: true);
    }

    void OnAnimTrigger() => NoticeTool.Broadcast(NoticeEnum.AfterPlayUpHeroStarAnim);

    void OnAnimTriggerLate() => HeroStarUpModule.Instance.RunStarUpProcess();

    void OnAnimEnd() => HideFrame(FrameEnum);

    void Pose(float share)
    {
        for (int i = 0; i < Discs.Length; i++)
        {
            // Each disc starts 0.04 of the clip after the one before, so the earlier colors show
            // as rings around the later.
            Discs[i].Scale = new(Eases.InQuad(share.Between(i * 0.04f, 0.32f + i * 0.04f)));
            // Or the light ones would shine through the last while it fades.
            Discs[i].Active = share < 0.5f || i == Discs.Length - 1;
        }
        float come = Eases.OutBack(share.Between(0.16f, 0.46f)), gone = share.Between(0.76f, 1);
        // The star grows to 1 with a small overshoot, then to 3 as it fades. Its turn from 144
        // degrees to 0 follows the same curve.
        Star.Scale = new(come + 2 * gone * gone);
        Star.Angle = 144 * (1 - come);
        Sight.Alpha = 1 - gone;
    }
}
