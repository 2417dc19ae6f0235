/*
 * Builds the node tree of the arena page, and on the way fills the fields through which the other
 * half of the class writes texts and wires keys. Tree puts the gate, the board, the player's own
 * card and the lower keys in one panel, with the rules and the rivals as two overlays after it.
 * Gate, OwnCard, RulesPanel and RivalsPanel each return a branch and assign their own fields as
 * they do so. Texts and faces that depend on the player start out blank here, and Init hides the
 * overlays, the podium and the board's template before any reply is shown.
 */
namespace ZovGame;

public sealed partial class ArenaFrame
{
    /// <summary>
    /// The scene, the own card and the keys divide the height: the board begins at 880 + 190 = 1070
    /// from the top and ends 230 above the bottom. Changing one of them moves the board along with
    /// its neighbours.
    /// </summary>
    const float SceneHeight = 880, CardHeight = 190, KeysHeight = 230;

    public required Text MyName, MyRank, MyScore, MyPower, ChallengeLeftCount, leftTime;
    public required Image MyIcon;
    public required Image[] IconList;
    public required PodiumPlace First, Second, Third;
    /// <summary>
    /// The template of the board's rows. It is never a row itself: Init hides it, and
    /// ArenaLook.Fill copies it once for each ranked player and switches the copy on.
    /// </summary>
    public required ArenaRankItem RankItem;
    public required Scroll Board;
    public required ArenaChallengeItem[] Rivals;
    public required Node Arena_illustrate, Arena_challenge;
    public required Button InfoBtn, CloseTipsBtn, ChallengeBtn, ChallenBgBtn, HistoryInfoBtn, DefenceBtn, RefreshBtn, RewardBtn, backBtn;
    public required Button CloseRivalsBtn;

    public Node ItemParent => Board.Content!.Node;

    protected override Node Tree() => new(nameof(ArenaFrame), this, At.Fill(),
        FrameClips.Ground(Wall.Night),
        FrameClips.Panel(
            Gate(),
            Board = Skin.Scroll(At.Inset(0, SceneHeight + CardHeight, 0, KeysHeight), 12),
            RankItem = Template.Make<ArenaRankItem>(),
            OwnCard(),
            backBtn = Skin.BackKey(),
            ChallengeLeftCount = Skin.Title("", 32, At.BottomRight(480, 48, 36, 174)),
            DefenceBtn = Skin.Key("ui_arena_defence", Lacquer.Sky, At.BottomLeft(334, 120, 208, 44), size: 36),
            ChallengeBtn = Skin.Key("ui_arena_challenge", Lacquer.Sun, At.BottomRight(480, 128, 36, 40), "fight")),
        Arena_illustrate = RulesPanel(),
        Arena_challenge = RivalsPanel());

    /// <summary>
    /// It reaches 400 beyond its parent on each side and lets presses through, so closing on a
    /// press is left to the catcher that each overlay adds beside it.
    /// </summary>
    static Node Shade() => new("Shade", At.Fill(-400), new RoundFill { Color = Hues.Shade, Catches = false });

    Node Gate() => new("Gate", At.Top(SceneHeight),
        new Image { Sprite = Stage.Current.Assets.Sprite("Images/Arena/gate"), Catches = false }.On(At.Fill()),
        Skin.Title("ui_arena_title", 66, At.TopLeft(480, 90, 40, Page.TopBar), align: 0),
        Skin.Pill(At.TopLeft(440, 52, 32, Page.TopBar + 88), leftTime = Skin.Label("", 32, At.Inset(20, 0, 20), Color.White)),
        InfoBtn = Skin.SideKey("info", "ui_arena_rules", At.TopRight(104, 104, 396, Page.TopBar + 6)),
        HistoryInfoBtn = Skin.SideKey("clock", "ui_arena_records", At.TopRight(104, 104, 220, Page.TopBar + 6)),
        RewardBtn = Skin.SideKey("gift", "ui_arena_rewards", At.TopRight(104, 104, 44, Page.TopBar + 6)),
        Second = PodiumPlace.Make(2, x: -308, height: 244, Lacquer.Of(0xDDE6F4, 0x9AA8C8, 0xFFFFFF)),
        Third = PodiumPlace.Make(3, x: 308, height: 210, Lacquer.Of(0xF2B888, 0xC07A48, 0xFFDDB8)),
        First = PodiumPlace.Make(1, x: 0, height: 284, Lacquer.Sun));

    /// <summary>
    /// The card starts 6 above the scene's lower edge, at 874, and ends at 1064, just before the
    /// board at 1070. The badge is that of id 1 until ShowUI knows the credit. PlayerName needs the
    /// namespace in front, because RankItem alone means this class's field.
    /// </summary>
    Node OwnCard() => new("Own", At.Top(CardHeight, SceneHeight - 6, -20), new Plate { Lacquer = Lacquer.Sand, Radius = 12, Gloss = false },
        MyIcon = Skin.Picture(ArenaLook.Badge(1), At.TopLeft(156, 156, 48, 10)).Swaying(),
        MyName = ZovGame.RankItem.PlayerName(42, At.TopLeft(420, 60, 224, 18), Hues.Words, align: 0),
        ArenaLook.Team(At.TopLeft(ArenaLook.TeamWidth, 64, 224, 88), out IconList),
        ArenaLook.Figure("fight", At.TopLeft(186, 64, 510, 80), out MyPower),
        Skin.Label("ui_arena_power", 28, At.TopLeft(250, 36, 514, 140), Hues.Quiet, align: 0),
        Skin.Label("ui_arena_rank", 30, At.TopRight(180, 44, 226, 26), Hues.Quiet),
        MyRank = Skin.Title("", 50, At.TopRight(190, 76, 220, 76)),
        Skin.Label("ui_arena_credit", 30, At.TopRight(170, 44, 44, 26), Hues.Quiet),
        MyScore = Skin.Title("", 50, At.TopRight(170, 76, 44, 76)));

    /// <summary>
    /// The five badges are spread from the first to the last by whole-number division: with nine
    /// badges they are 1, 3, 5, 7 and 9. Their periods differ by 0.3, so they do not sway in step.
    /// The four rules take 4 * 140 + 3 * 12 = 596 of the 606 that the insets leave, which is no
    /// room for a fifth.
    /// </summary>
    Node RulesPanel() => new(nameof(Arena_illustrate), At.Fill(), Shade(), Skin.Catcher(At.Fill()),
        Skin.Paper(At.Centre(920, 1080), new Pop(),
            Skin.TitlePlate(Skin.Title("ui_arena_rules", 48, At.Centre(0, 70, 0, 5))),
            Skin.Row(At.Top(150, 90), 26, [.. Enumerable.Range(0, 5).Select(step =>
                Skin.Picture(ArenaLook.Badge(1 + step * (ArenaRank.GetNum() - 1) / 4), At.Centre(140, 140))
                    .Swaying(period: 3 + step * 0.3f))]),
            new Node("Rules", At.Inset(44, 264, 44, 210), new Stack { Gap = 12 },
                Rule("fight", "ui_arena_rule_duels"),
                Rule("ranks", "ui_arena_rule_points"),
                Rule("gift", "ui_arena_rule_season"),
                Rule("arrow_up", "ui_arena_rule_next")),
            CloseTipsBtn = Skin.Key("OK", Lacquer.Sun, At.Bottom(124, 60, 260))));

    static Node Rule(string icon, string key) => Skin.Well(At.Top(140),
        Skin.Icon(icon, At.Spot(Anchor.Left, 84, 84, x: 66)), Skin.Words(key, 34, At.Inset(130, 6, 20, 6), align: 0));

    Node RivalsPanel()
    {
        // The cells must exist before the tree, which spreads them into its list of children. They
        // are made once and filled anew for each page. The list has 1110 - 88 - 210 = 812 for them
        // and the gaps of 14, which a larger PageSize would have to fit.
        Rivals = [.. Enumerable.Range(0, PageSize).Select(_ => Template.Make<ArenaChallengeItem>())];
        return new(nameof(Arena_challenge), At.Fill(), Shade(), ChallenBgBtn = Skin.Catcher(At.Fill(), Skin.Tick()),
            Skin.Paper(At.Centre(1000, 1110, y: -90), new Pop(),
                Onlooker.Of("rhea", "ui_arena_rivals_quip"),
                Skin.TitlePlate(Skin.Title("ui_arena_challenge", 48, At.Centre(0, 70, 0, 5))),
                CloseRivalsBtn = Skin.IconKey("close", At.Spot(Anchor.TopRight, 96, 96, x: -44, y: -6), Lacquer.Coral, 22),
                new Node("ChallengeParent", [At.Inset(10, 88, 10, 210), new Stack { Gap = 14 }, .. Rivals]),
                RefreshBtn = Skin.Key("ui_arena_refresh", Lacquer.Sky, At.Bottom(124, 54, 260), "refresh")));
    }
}
