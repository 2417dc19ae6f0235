/*
 * Builds the node tree of the line-up screen and drives its folding. Tree puts the titles and
 * enemies at the top and the board with harmony, heroes and keys at the bottom, and fills the
 * required fields as it goes. Register stores two clips of equal length: one lowers the camera,
 * the other calls Unfold, which resizes the board and slides the top away. Both work from the
 * share alone or from the last offset, so they can stop at any point between folded and open.
 */
namespace ZovGame;

partial class PreBattleFrame
{
    /// <summary>
    /// Stays above 165, below which the words on an EnemyCard are too small.
    /// </summary>
    public const float EnemyWidth = 184;
    const float FoldedHeight = 640, OpenHeight = 1080, KeysHeight = 208, TopHeight = 430;
    const float CellWidth = 180, EnemyGap = 18;
    /// <summary>How far the camera looks down while the list is open, in units of the world.</summary>
    const float CameraWay = 1.1f;
    /// <summary>
    /// Shared by both clips, so that the camera and the board arrive together.
    /// </summary>
    const float FoldSeconds = 0.3f;
    const string CameraClip = "Animation/cameraup", OpenClip = "Animation/PreBattleOpen";

    public required Button BackBtn, FightBtn, HukeBtn;
    public required Image FightSign;
    public required Toggle OpenToggle;
    public required Text TeamNumberText, FightText, TaskLvText, ThemeIDText, ThemeNameText;
    public required Image ImageBG;
    public required Node ItemParent, EnimyParent, TeamEleParent, ItemTemplate, EnemyTemplate;
    public required Node FourSame, FourUnSame, LightBlue;
    public required Node Scr, leftTipText, Topobj, PlainTitle, DefenceTitle, Board, Chevron;
    public required Duellists ArenaInfo;
    public required ClipPlayer uiAnim;

    public static void Register(Assets assets)
    {
        assets.Add(CameraClip, new Clip(camanimstr, FoldSeconds, static (node, share) =>
        {
            var camera = node.Get<Camera>()!;
            float y = -CameraWay * Eases.InOut(share);
            // In the arena the camera follows nobody, and its offset would move nothing.
            if (!camera.Enabled) node.Position += new Vector3(0, y - camera.Offset.Y, 0);
            // Written last, because the step above needs the offset of the frame before: going
            // from -0.5 to -0.55 moves a camera that is not enabled by -0.05, and the steps add up
            // to the whole way.
            camera.Offset = camera.Offset with { Y = y };
        }));
        // The clip plays on a node inside the frame and so looks upwards for it; on a node
        // outside, there would be no frame to unfold.
        assets.Add(OpenClip, new Clip("open", FoldSeconds,
            static (node, share) => node.GetAbove<PreBattleFrame>()!.Unfold(Eases.InOut(share))));
    }

    /// <summary>
    /// Arguments are evaluated from left to right, so FightText is already set when SignBefore
    /// takes it. Scr and ArenaInfo lie over the same strip, as do Topobj and DefenceTitle, and so
    /// serve as alternatives.
    /// </summary>
    protected override Node Tree() => new(nameof(PreBattleFrame), this, At.Fill(), FrameClips.Panel(uiAnim = new() { Real = true },
        Topobj = new("Topobj", At.Top(TopHeight),
            ImageBG = Dock.Dusk(TopHeight + 120),
            TaskLvText = Skin.Title("", 66, At.Top(80, 22, 200)),
            PlainTitle = Skin.Title("ui_prebattle_title", 66, At.Top(80, 36, 200)).Node,
            ThemeIDText = Skin.Title("", 36, At.Top(46, 102, 200)),
            ThemeNameText = Skin.Title("", 28, At.Top(36, 146, 300)),
            leftTipText = Skin.Title("ui_prebattle_enemies", 34, At.TopLeft(260, 44, x: 36, y: 102), align: 0).Node,
            Scr = Enemies(),
            ArenaInfo = Duellists.Make(At.Top(130, 210, 24))),
        DefenceTitle = new("DefenceTitle", At.Top(TopHeight), Dock.Dusk(TopHeight),
            Skin.Title("ui_arena_defence", 66, At.Top(80, 40, 200)),
            Skin.Glass(At.Top(110, 200, 60), Skin.Words(StringConfig.ArenaDefenceTip, 34, At.Inset(30, 6, 30, 6), Color.White))),
        HukeBtn = Skin.SideKey("harmony", "ui_prebattle_elements", At.TopRight(104, 104, x: 48, y: 18), HukePath),
        Board = Dock.Board(FoldedHeight,
            Harmony(),
            TeamNumberText = Skin.Label("", 34, At.TopRight(230, 60, x: 170, y: 20), Color.White, align: 1),
            OpenToggle = new Toggle().On(At.TopRight(120, 96, x: 30, y: -16),
                new Plate { Lacquer = Lacquer.Sky, Lip = 8 }, new ToggleSound(),
                Chevron = Skin.Icon("chevron_down", At.Centre(64, 64, y: 4)).Node),
            Heroes(),
            BackBtn = Skin.BackKey(),
            FightBtn = Skin.Key(Lacquer.Sun, At.Spot(Anchor.Bottom, 520, 150, y: 108),
                Skin.Shine(),
                FightText = Skin.OnLacquer("", 72, Lacquer.Sun).On(At.Inset(148, 0, 28, 12)),
                FightSign = Skin.SignBefore(FightText, "fight", 100)).Marked(GuideStep.LineUp))));

    Node Enemies()
    {
        EnemyTemplate = EnemyCard.Make(EnemyWidth).Node;
        EnemyTemplate.Add<Pop>();
        // Keeps the template itself from standing on the shelf as an enemy.
        EnemyTemplate.Active = false;
        EnimyParent = Dock.Shelf(nameof(EnimyParent), At.Left(0), EnemyGap, EnemyTemplate);
        // The same 36 as the inset of the heading above, so the first card lines up with it.
        EnimyParent.Get<Stack>()!.Padding = new(Left: 36, Right: 36);
        return new("Scr", At.Top(240, 150), new Scroll { Content = EnimyParent.Area, Across = true }, EnimyParent);
    }

    /// <summary>
    /// One mark for each team slot stands in the pill. The hint and the ribbon share the room to
    /// its right, so only one of them can be read at a time.
    /// </summary>
    Node Harmony() => new(nameof(Harmony), At.TopLeft(620, 72, x: 28, y: 16),
        LightBlue = Skin.Glow(At.Spot(Anchor.Left, 620, 220, x: 150), Lacquer.Sky.Light).Node,
        Skin.Pill(At.Left(290), TeamEleParent = Skin.Row(At.Fill(), 10,
            [.. Enumerable.Range(0, GameController.Slots).Select(_ => Slot.Part(At.Centre(56, 56)))])),
        FourUnSame = Skin.Words("ui_prebattle_harmony_hint", 28, At.Inset(306, -6, -30, -6), Hues.Mist).Node,
        FourSame = Skin.Ribbon("sun", At.Left(320, 300, 4), new Pop(),
            Skin.OnLacquer("ui_prebattle_harmony", 36, Lacquer.Sun).On(At.Inset(40, 0, 40, 4))));

    Scroll Heroes()
    {
        // Has to exist before the grid, which takes its cell size from it. It hangs beside
        // ItemParent and not in it, so the grid gives it no cell.
        ItemTemplate = HeroListItem.Cell(CellWidth).Node;
        ItemParent = new(nameof(ItemParent), At.Top(0), new CardsInView(), new Grid
        {
            Cell = ItemTemplate.Area!.SizeDelta,
            Gap = new(30, Card.HatRoom),
            Padding = new(Top: Card.HatRoom, Bottom: 30),
            Align = 0.5f,
            Fits = true,
        });
        // The insets leave room for the harmony strip above and the keys below: of the board's 640
        // the list gets 332 when folded, and 772 of 1080 when open.
        return new Scroll { Content = ItemParent.Area }.On(At.Inset(top: 100, bottom: KeysHeight),
            new RoundFill { Color = Lacquer.Ink.WithAlpha(0.35f) }, ItemParent, ItemTemplate);
    }

    /// <summary>The list grows, and what stands at the top makes way for the band.</summary>
    void Unfold(float share)
    {
        // Share 0 is folded and 1 is open. Half way the board is 860 high, the top has moved by
        // 275 and the chevron stands at 90 degrees.
        Board.Area!.Height = float.Lerp(FoldedHeight, OpenHeight, share);
        // The way of 550 is the full height of ImageBG, so that its dusk leaves the screen too and
        // not just the titles.
        Topobj.Area!.Anchored = DefenceTitle.Area!.Anchored = new(0, (TopHeight + 120) * share);
        Chevron.Angle = 180 * (1 - share);
    }
}
