/*
 * Celebrates a finished star-up, driven by a single clip of 2 seconds. Init fills the page with
 * the hero as he was, and the clip calls Pose with the share of its time gone by, from which Pose
 * works out places and sizes. Once the share reaches Lands, Pose swaps in the new star, and lit
 * keeps that from happening twice. A tap on Mask skips ahead, and OkBtn closes the page and
 * broadcasts HERO_STARUP_RUN_SUCCESS_PROCESS.
 */
namespace ZovGame;

/// <summary>The hero after a star-up: his new half star falls into its place, and his values follow.</summary>
[Template("Prefabs/ui/HeroStarUpShowFrame")]
public sealed class HeroStarUpShowFrame : ZovFrame
{
    const string Motion = "HeroStarUpShow";
    /// <summary>
    /// Lands and SkipsTo are shares of the clip: the star lands after 1 second, and a skip goes to
    /// 1.8. SkipsTo must not lie before Lands, or a skip would not light the star at once.
    /// </summary>
    const float Seconds = 2, Lands = 0.5f, SkipsTo = 0.9f;
    const float PaperHeight = 850, PaperTop = PaperHeight + 24, StarSize = 104, StarStep = StarSize * 0.88f;

    /// <summary>
    /// One set serves all instances, since the clip finds its page from the node it plays on.
    /// </summary>
    static readonly MotionSet Motions =
        new(Motion, new Clip(Motion, Seconds, (node, share) => node.GetAbove<HeroStarUpShowFrame>()!.Pose(share)));

    public required Button Mask, OkBtn;
    public required Daylight BG;
    public required Plinth Icon;
    public required Image CareerIcon;
    public required Text Name, CareerText;
    public required StarParentUI ShowStar;
    public required HeroDetailUI2 oldPart, newPart;
    public required Node FallingStar;
    public required Animator Show;

    RealHeroData? before;
    bool lit;

    protected override Node Tree() => new(nameof(HeroStarUpShowFrame), this, At.Fill(),
        BG = new Daylight { Horizon = PaperTop + 90 }.On(At.Fill()),
        Icon = Plinth.Make(At.Spot(Anchor.Bottom, 600, 600, y: PaperTop + 440)),
        Skin.Ribbon("grand", At.Spot(Anchor.Top, 860, 150, y: -120), Skin.Title("ui_starup_done", 76, At.Inset(100, 0, 100, 14))),
        Name = Skin.Title("", 60, At.Top(76, 204, 60)),
        Skin.Row(At.Top(52, 278), 10, CareerIcon = Skin.Picture(null, At.Centre(52, 52)), CareerText = Caption()),
        ShowStar = StarParentUI.Make(At.Bottom(StarSize, PaperTop + 20), StarSize),
        FallingStar = Skin.Icon("star", At.Spot(Anchor.Bottom, StarSize, StarSize)).Node,
        Skin.Paper(At.Bottom(PaperHeight, PaperTop - PaperHeight, 28), HeroStarUpAskFrame.Comparison(down: 64, out oldPart, out newPart)),
        Mask = Skin.Catcher(At.Fill(), Skin.Tick()),
        OkBtn = Skin.Key("ui_continue", Lacquer.Sun, At.Spot(Anchor.Bottom, 480, 124, y: 124)),
        Show = new Animator { Motions = Motions, Real = true }.On(At.Centre(0, 0)));

    protected override void WhenEnabled() => StorageModule.PageStream += "K";

    protected override void WhenDisabled() => StorageModule.PageStream += "J";

    public override void Init(object[] objects)
    {
        var starUp = HeroStarUpModule.Instance.StarUpEventData;
        before = starUp.beforeData.rhdata;
        var creature = CreatureData.Get(before.c);
        oldPart.Init(starUp.beforeData);
        newPart.Init(starUp.afterData);
        BG.Tint = HeroDetailUI.ColotBg[before.s / 2];
        Icon.Show(creature);
        Name.Value = creature.Name;
        CareerIcon.SetCareerIcon(creature.Career);
        CareerText.Value = PathTools.CareerNames[creature.Career];
        ShowStar.StarByLv(creature.MaxStar, before.s);
        // Sets the opening pose at once: newPart and the falling star both start at size 0.
        Pose(0);
        Mask.Clicked += () =>
        {
            // Once the star is lit there is nothing left to skip; the tap just puts the mask away.
            if (!lit) Show.Play(Motion, from: SkipsTo);
            Mask.Enabled = false;
        };
        OkBtn.Clicked += () =>
        {
            Hide();
            NoticeTool.Broadcast(NoticeEnum.HERO_STARUP_RUN_SUCCESS_PROCESS);
        };
    }

    public static TextEx Caption()
    {
        var caption = Skin.Title("", 36, At.Centre(0, 52));
        caption.Node.Add<TextFit>();
        return caption;
    }

    void Pose(float share)
    {
        // Without the hero from Init there is nothing to reckon with, so such a call is passed
        // over.
        if (before == null) return;
        float fall = Eases.InQuad(share.Between(0.26f, Lands));
        float size = float.Lerp(3.2f, 1, fall) * Eases.OutBack(share.Between(0.14f, 0.26f));
        // Two steps of s make one star, and places count from the middle of the row: with s at 1
        // of 10, 0 - 2 gives -2 steps, about -183; with 4 or 5 it is 0.
        float socket = (before.s / 2 - (before.maxStar() / 2 - 1) / 2f) * StarStep;
        FallingStar.Area!.Anchored = Vector2.Lerp(new(300, PaperTop + 560), new(socket, PaperTop + 20 + StarSize / 2), fall);
        FallingStar.Scale = new(size, size, 1);
        FallingStar.Angle = 216 * (1 - fall);
        FallingStar.Active = share < Lands;
        ShowStar.Node.Scale = new(new Vector2(1 + 0.25f * Eases.Hump(share.Between(Lands, Lands + 0.12f))), 1);
        newPart.Node.Scale = new(new Vector2(Eases.OutBack(share.Between(Lands, Lands + 0.15f))), 1);
        if (lit || share < Lands) return;
        lit = true;
        ShowStar.StarByLv(before.maxStar(), before.s + 1);
        Icon.Ring();
        AudioModule.Instance.Sound_Custom("star_up");
    }
}
