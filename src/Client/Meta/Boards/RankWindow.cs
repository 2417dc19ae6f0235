/*
 * Shows one tower board at a time and asks the server for it when its tab is chosen.
 * GetRankServerInfo stores the choice in TowerType and sends three independent requests: places 1
 * to 3 with teams for the podium, 4 to 100 for the list, and the player's own place. The answers
 * may arrive in any order; WhileOpen checks each against TowerType before ShowPodium, ShowList or
 * ShowOwnPlace updates its part of the window. ShowList fills the rows in a routine, kept in
 * listing so that the next board can stop it.
 */
namespace ZovGame;

/// <summary>The boards of the four towers and of their sum: three on a podium, a hundred places, and the player's own line.</summary>
[Template("Prefabs/ui/RankWindow")]
public sealed class RankWindow : PaperSheet
{
    const int OnPodium = 3, LastPlace = 100, LinesInAFrame = 4;
    /// <summary>
    /// TabsDown is 76 + 610 + 26 = 712; the tabs and the list are both placed from it, so a taller
    /// scene moves them down together.
    /// </summary>
    const float SceneHeight = 610, TabsDown = 76 + SceneHeight + 26, LineHeight = 112;
    const string Unranked = "Tower029", AllTowers = "Universal";

    /// <summary>In the order of <see cref="TowerEnum"/>.</summary>
    static readonly (string Title, Tower? Tower)[] Boards =
    [
        ("Tower021", null),
        ("Tower022", Tower.Dust),
        ("Tower023", Tower.Fire),
        ("Tower024", Tower.Wind),
        ("Tower025", Tower.Water),
    ];

    public required Toggle All, NomalTower, Fire, Wind, Water;
    public required PodiumPlace FirstObj, SecondObj, ThirdObj;
    public required Text TitleName, Nobody;
    public required Node Vacant;
    public required RankItem Mine, ItemPerfab;
    public required Scroll List;

    Routine? listing;

    public TowerEnum TowerType { get; private set; }
    public tower_topRes? Topinfo { get; private set; }
    public tower_topRes? Downinfo { get; private set; }
    public Tower_rank_getRes? MySelfInfo { get; private set; }

    public Button BackBtn => Cross;
    public Node ItemParent => List.Content!.Node;

    protected override Node Tree()
    {
        var tabs = new ToggleGroup();
        return Frame("ui_rank_title", At.Inset(40, 130, 40, 70),
            new Node("Scene", At.Top(SceneHeight, 76, 30), new RoundFill { Color = Hues.Dusk, Radius = 36, Line = 5 },
                new Node("View", At.Fill(), new Mask { Radius = 36 },
                    Wall.Night.On(At.Fill()),
                    Skin.Rays(At.Centre(1000, 1000, y: 80), Lacquer.Plum.Light.Fade(0.8f)),
                    TitleName = Skin.Title("", 44, At.Top(64, 12, 30)),
                    Vacant = EmptyPodium(),
                    SecondObj = PodiumPlace.Make(2, x: -308, height: 244, Lacquer.Of(0xDDE6F4, 0x9AA8C8, 0xFFFFFF)),
                    ThirdObj = PodiumPlace.Make(3, x: 308, height: 210, Lacquer.Of(0xF2B888, 0xC07A48, 0xFFDDB8)),
                    FirstObj = PodiumPlace.Make(1, x: 0, height: 284, Lacquer.Sun))),
            new Node("Boards", At.Top(100, TabsDown + 8, 26), tabs,
                All = SignTabs.Make("ranks", 0, 5, tabs),
                NomalTower = SignTabs.Make(Tower.Dust.Sign, 1, 5, tabs),
                Fire = SignTabs.Make(Tower.Fire.Sign, 2, 5, tabs),
                Wind = SignTabs.Make(Tower.Wind.Sign, 3, 5, tabs),
                Water = SignTabs.Make(Tower.Water.Sign, 4, 5, tabs)),
            List = Skin.Scroll(At.Inset(14, TabsDown + 120, 14, LineHeight + 62), 16),
            Nobody = Skin.Words("ui_rank_empty", 42, At.Inset(120, TabsDown + 120, 120, LineHeight + 56), Hues.Quiet),
            ItemPerfab = RankItem.Make(At.Top(LineHeight, 0, 18), Lacquer.Sand),
            Mine = RankItem.Make(At.Bottom(LineHeight, 44, 32), Lacquer.Of(0xFFE27F, 0xE2861F, 0xFFFFFF)));
    }

    public static void Show() => ShowFrame(FrameEnum.RankWindow);

    public override void Init(object[] objects)
    {
        ItemPerfab.Node.Active = Nobody.Node.Active = FirstObj.Node.Active = SecondObj.Node.Active = ThirdObj.Node.Active = false;
        // Set before the handlers are attached, so the switch itself sends no request; the call at
        // the end of Init does that once.
        All.IsOn = true;
        foreach (var (board, tab) in ((Toggle[])[All, NomalTower, Fire, Wind, Water]).Index())
            tab.Changed += on =>
            {
                if (on) GetRankServerInfo((TowerEnum)board);
            };
        GetRankServerInfo(TowerEnum.all);
    }

    /// <summary>A dustbunny keeps the first place warm.</summary>
    static Node EmptyPodium()
    {
        // The first step's top is at 250 + 10 = 260. The figure is 260 high around 384, so its
        // feet are at 254, just below that edge; a change of step height has to move it too.
        return new(nameof(Vacant), At.Fill(), Step(2, x: -308, height: 200), Step(3, x: 308, height: 160), Step(1, x: 0, height: 250),
            Residents.Fitted("dustbunny", At.Spot(Anchor.Bottom, 200, 260, y: 384)))
        { Active = false };

        static Plate Step(int place, float x, float height) => new Plate { Lacquer = Lacquer.Plum, Radius = 22, Gloss = false }
            .On(At.Spot(Anchor.Bottom, 296, height, x: x, y: height / 2 + 10), Skin.Label($"{place}", 96, At.Inset(bottom: 10), Hues.Mist));
    }

    void GetRankServerInfo(TowerEnum board)
    {
        // Comes before the requests, since their answers are accepted only for the board named
        // here.
        TowerType = board;
        string name = Boards[(int)board].Tower?.Board ?? AllTowers;
        var server = ServerModule.Instance;
        server.TowerTop(name, 1, OnPodium, showTeam: true, WhileOpen<tower_topRes>(board, ShowPodium));
        server.TowerTop(name, OnPodium + 1, LastPlace, showTeam: false, WhileOpen<tower_topRes>(board, ShowList));
        server.TowerRankGet(name, WhileOpen<Tower_rank_getRes>(board, ShowOwnPlace), (code, text) =>
        {
            Log.Error($"错误返回值{code}**{text}");
            if (this.Exists() && board == TowerType) Mine.Rank.Value = Unranked;
        });
        AnalyticsModule.Instance.ReportEvent(EventReport.EventEnum.E_EXPLORE_TOWER_FIGHT_RANKING_UI_ENTER, "RankWindow/GetRankServerInfo",
            AnalyticsKeys.P_EXPLORE_TOWER_TYPE, name);
    }

    /// <summary>An answer may come when another board has been chosen.</summary>
    Action<Json> WhileOpen<T>(TowerEnum board, Action<T> show) => reply =>
    {
        // The board is captured when the request is sent. If wind's answer arrives after fire was
        // picked, the two differ and the reply is dropped before it is even parsed; Exists covers
        // a window that has gone in the meantime.
        if (this.Exists() && board == TowerType) show(reply.To<T>());
    };

    void ShowPodium(tower_topRes reply)
    {
        Topinfo = reply;
        var players = reply.ranked_users ?? [];
        // The podium asks for the first places, so an empty or null list means that the whole
        // board is empty.
        Nobody.Node.Active = Vacant.Active = players.Count == 0;
        // With fewer than three players the remaining steps get null, which hides them.
        foreach (var (place, step) in ((PodiumPlace[])[FirstObj, SecondObj, ThirdObj]).Index())
            step.Show(players.ElementAtOrDefault(place));
    }

    void ShowList(tower_topRes reply)
    {
        Downinfo = reply;
        var board = Boards[(int)TowerType];
        TitleName.Value = board.Title;
        // Fills name, portrait and floor only; the place is left to ShowOwnPlace, whichever answer
        // comes first.
        Mine.Show(DataModule.Name, DataModule.IconPath, board.Tower?.Level ?? Tower.AllLevels);
        // Two routines at once would write different boards into the same rows.
        listing?.Stop();
        listing = Run(ShowLines(reply.ranked_users ?? []));
        List.Offset = 0;
    }

    /// <summary>A few a frame, from the top: a hundred at once would make the window stutter as it opens.</summary>
    IEnumerator<Wait> ShowLines(List<Ranked_info> players)
    {
        // Rows of the last board are reused and only the surplus is removed. The loop below relies
        // on Children being live and on DestroyNow taking the row out at once; otherwise it would
        // not end.
        var lines = ItemParent.Children;
        while (lines.Count > players.Count) lines[^1].DestroyNow();
        foreach (var (place, player) in players.Index())
        {
            if (place == lines.Count) ItemPerfab.Copy(ItemParent).Node.Active = true;
            lines[place].Get<RankItem>()!.Init(player);
            // Pauses after rows 4, 8, 12 and so on, so a full list of 97 rows takes 24 pauses.
            if ((place + 1) % LinesInAFrame == 0) yield return Wait.Frame;
        }
    }

    void ShowOwnPlace(Tower_rank_getRes reply)
    {
        MySelfInfo = reply;
        // Place 100 is still shown as a number, 101 as the unranked text.
        Mine.Rank.Value = reply.rank <= LastPlace ? $"{reply.rank}" : Unranked;
    }

    /// <summary>
    /// The values index both Boards and the array of tabs in Init, so all three must keep the same
    /// order.
    /// </summary>
    public enum TowerEnum { all, normal, fire, wind, water }
}
