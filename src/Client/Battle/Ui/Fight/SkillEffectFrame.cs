/*
 * Notices run this overlay from start to end. NoticeRoleSkillEffectShow reaches HandleFrameShown,
 * which starts a cut-in through Show, lifts the freeze, or counts one cut-in off and closes the
 * overlay when none is left. Show fills in color, hero and name and triggers the clip "play",
 * which calls Pose; Pose derives the picture from the clip's share alone. NoticeRoleScaling moves
 * the close-up onto the hero. Prepare can be called ahead for a hero, and ShowHero then takes his
 * figure from the same store.
 */
namespace ZovGame;

/// <summary>
/// The cut-in of a hero's special: the field darkens round him, and a band in his element's color carries him and the
/// special's name across.
/// It is part of the fight's window, and so ends with the fight whatever was under way.
/// </summary>
public sealed class SkillEffectFrame : Component
{
    const float Seconds = 1.05f, Tilt = 7, BandHeight = 290, Way = 1500, StarHeight = 560;

    static readonly Vector2 Away = new(0, -10000);
    /// <summary>
    /// "rest" has no length and sets nothing, so Close itself has to hide the parts.
    /// </summary>
    static readonly MotionSet Motions = new("rest",
        new Clip("rest", 0, static (_, _) => { }),
        new Clip("play", Seconds, static (node, share) => node.Get<SkillEffectFrame>()!.Pose(share)))
    {
        Triggers = { ["PlayTrigger"] = "play", ["ResetTrigger"] = "play" },
    };

    public required Closeup RoleBodyImage;
    public required SpeedBand SkillImage;
    public required Image SmallRoleIcon;
    public required Text RoleSkillName;
    public required Node UIWind, Band, Stamp;
    public required RoundFill BG;
    public required Animator anim;

    readonly Dictionary<int, Showcase> stars = [];
    Showcase? star;

    /// <summary>Cut-ins that were shown and not yet closed.</summary>
    public int openTimes { get; private set; }
    /// <summary>
    /// Read from whether the shade is enabled, not from its color: Pose has faded it out by share
    /// 0.67, yet this stays true until the thaw notice or Close.
    /// </summary>
    public bool Freezes => BG.Enabled;

    protected override Node Tree() => new(nameof(SkillEffectFrame), this, At.Fill(), anim = new() { Motions = Motions, Real = true },
        BG = new RoundFill { Color = Hues.Shade, Catches = false }.On(At.Fill()),
        UIWind = new(nameof(UIWind), At.Fill(),
            Band = new(nameof(Band), At.Spot(new(0.5f, 0.76f), 1400, BandHeight),
                SkillImage = new SpeedBand().On(At.Fill()),
                new Node("Ghost", At.Fill(), new Mask(),
                    new Node("Large", At.Centre(0, 0, x: 400, y: 150), SmallRoleIcon = Card.Portrait()) { Scale = new(-2.6f, 2.6f, 1) }),
                Stamp = new(nameof(Stamp), At.Centre(600, 220, x: 200), new Group(), RoleSkillName = Skin.Title("", 88, At.Fill())))
            { Angle = Tilt }),
        RoleBodyImage = new Closeup { Shows = Layers.Role }.On(At.Centre(900, 900)));

    protected override void WhenCreated()
    {
        RoleSkillName.Wrap = RoleSkillName.Balanced = true;
        SmallRoleIcon.Color = Color.White.WithAlpha(0.22f);
        Close();
    }

    protected override void WhenEnabled()
    {
        // The casts fix the order and types of the payload; a value boxed as another type throws
        // here.
        this.Listen(NoticeEnum.NoticeRoleSkillEffectShow,
            objects => HandleFrameShown((int)objects[0], (bool)objects[1], (int)objects[2], (int)objects[3]));
        this.Listen(NoticeEnum.NoticeRoleScaling, FollowHero);
    }

    /// <summary>Sets a hero's large figure aside and begins to read its pictures, which would otherwise stall his first special.</summary>
    public Showcase Prepare(int creatureId)
    {
        if (stars.TryGetValue(creatureId, out var known)) return known;
        string name = "big/" + Path.GetFileName(CreatureData.Get(creatureId).PrefabPath);
        var figure = stars[creatureId] = Skin.Figure(name, At.Spot(Anchor.Bottom, 400, StarHeight), "attack");
        Stage.ReadAhead(figure.Node.GetBelow<FigureView>()?.Figure.Parts[0].Front);
        // Switched off before it joins the band, so that a figure prepared during another hero's
        // cut-in does not turn up in it.
        figure.Node.Active = false;
        figure.Node.Parent = Band;
        return figure;
    }

    public void HandleFrameShown(int element, bool show, int skillId, int creatureId)
    {
        // The element picks a color only while show is true. Otherwise it carries a command, and a
        // value that is neither of the two below is ignored.
        if (show) Show(element, skillId, creatureId);
        else if (element == Creature.CutInThaws) BG.Enabled = false;
        else if (element == Creature.CutInEnds)
        {
            openTimes--;
            // Two overlapping cut-ins count 2, so the first end leaves 1 and the picture stays. A
            // surplus end gives -1, which Close sets back to 0.
            if (openTimes <= 0) Close();
        }
    }

    void Show(int element, int skillId, int creatureId)
    {
        SkillImage.Tint(Color.Black, ConstantColors.UICols[element]);
        UIWind.Area!.Anchored = RoleBodyImage.Node.Area!.Anchored = default;
        UIWind.Active = RoleBodyImage.Node.Active = BG.Enabled = true;
        RoleBodyImage.Eye = BattlefieldModule.CachedRoleCamera.Node;
        if (creatureId > 0) ShowHero(creatureId);
        if (skillId > 0) RoleSkillName.Value = SkillData.Get(skillId).Name;
        anim.Speed = ConfigInGame.DoubleSpeed ? 2 : 1;
        anim.Trigger("ResetTrigger");
        AudioModule.Instance.Sound_Custom("skill_cut_in");
        openTimes++;
    }

    void ShowHero(int creatureId)
    {
        SmallRoleIcon.Sprite = SpriteResMgr.Instance.GetSprite(CreatureData.Get(creatureId).BigIconPath) ?? SmallRoleIcon.Sprite;
        // Must come before the next figure is switched on: for the same hero twice running,
        // Prepare returns this very figure, and the reverse order would hide it.
        star?.Node.Active = false;
        star = Prepare(creatureId);
        star.Node.Active = true;
    }

    void FollowHero() =>
        RoleBodyImage.Node.WorldPosition =
            new(ObjTools.Worldpos2UIpos(BattlefieldModule.CachedRoleCamera.Node.WorldPosition with { Z = 0 }), 0);

    void Close()
    {
        UIWind.Area!.Anchored = RoleBodyImage.Node.Area!.Anchored = Away;
        UIWind.Active = RoleBodyImage.Node.Active = BG.Enabled = false;
        anim.Play("rest");
        openTimes = 0;
    }

    /// <summary>Time stands for the first two thirds. The band is gone soon after, so that the special itself is seen.</summary>
    void Pose(float share)
    {
        // Shares are of 1.05 seconds at single speed: the band has arrived by 0.12 (0.13 s) and
        // leaves between 0.64 and 0.8 (0.67 to 0.84 s).
        float come = Eases.OutCubic(share.Between(0, 0.12f)), gone = Eases.InQuad(share.Between(0.64f, 0.8f));
        float stamped = Eases.InQuad(share.Between(0.1f, 0.2f)), shaken = 1 - share.Between(0.2f, 0.34f);
        var (sin, cos) = MathF.SinCos(float.DegreesToRadians(Tilt));
        // The way follows the band's own slope. The factor runs from -1 through 0 to 1, so from
        // 1500 units before its place to 1500 beyond it. The shake waits until the stamp has
        // landed at share 0.2 and dies out by 0.34.
        Band.Area!.Anchored = new Vector2(cos, sin) * Way * (come - 1 + gone)
            + new Vector2(0, stamped < 1 ? 0 : 14 * shaken * MathF.Sin(share * 130));
        Stamp.Scale = new(new Vector2(float.Lerp(2.4f, 1, stamped)), 1);
        Stamp.Get<Group>()!.Alpha = stamped;
        BG.Color = Hues.Shade.Fade(come * (1 - share.Between(0.58f, 0.67f)));
        RoleBodyImage.Zoom = 1 + 0.4f * Eases.OutBack(share.Between(0, 0.16f)) * (1 - share.Between(0.52f, 0.66f));
        if (star == null) return;
        // Slides in from x -522 to about -250 at share 0.25, then drifts on to -212, while the
        // height stays at 165.
        star.Node.Area!.Anchored = new(-262 - 260 * (1 - Eases.OutCubic(share.Between(0, 0.25f))) + 50 * share, StarHeight / 2 - 115);
        // The leap of his special, without its crouch and its landing.
        star.Node.GetBelow<Animator>()?.Hold("special", float.Lerp(0.22f, 0.62f, Eases.OutQuad(share.Between(0, 0.7f))));
    }
}
