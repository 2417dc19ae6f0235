/*
 * Runs the arena page from its opening to the choice of a rival. Init clears what the last fight
 * left in ArenaModule, wires the keys, and then sends separate requests for the player's status
 * and for the board, whose replies may arrive in either order. The status reply drives the rest:
 * it fills the card, stores a first defence where there is none, and goes on to a rank-up claim or
 * to the rivals. Status and rivals are kept in ArenaModule and so outlast this window, while the
 * page number and the claim flag belong to the window. Replies wrapped in WhileOpen are dropped
 * once it has closed.
 */
using static EventReport.EventEnum;

namespace ZovGame;

/// <summary>The arena's page: the podium before the gate, the player's own standing, the board, and rivals in pages of five.</summary>
[Template("Prefabs/ui/ArenaFrame")]
public sealed partial class ArenaFrame : ZovFrame
{
    /// <summary>
    /// LastPlace is both the length of the board that is requested and the last rank that the card
    /// shows as a number.
    /// </summary>
    const int PageSize = 5, LastPlace = 100;

    /// <summary>
    /// claimingRankUp stays set after a successful claim and is released only by a failed one, so a
    /// second status with rank_up does not claim again from the same window.
    /// </summary>
    bool isRefreshDefence = true, claimingRankUp;
    /// <summary>
    /// The season whose dates are on show. CountAnew compares it with the running one to tell
    /// whether the whole page is out of date.
    /// </summary>
    int season;

    public PvpstatusRes? UserPvpStatus { get; private set; }
    public PvptopRes? Pvptopinfo { get; private set; }
    public int RefreshIndex { get; private set; }

    static ArenaModule Arena => ArenaModule.Instance;
    static ServerModule Server => ServerModule.Instance;
    static GameController World => GameController.Instance;
    static List<PvpRivalInfo> Offered => Arena.PvpRivalinfo?.rival_list ?? [];

    protected override void WhenEnabled() => this.Listen(NoticeEnum.UPDATE_DAYS, CountAnew);

    /// <summary>That there is an argument at all says that the defence has just been saved.</summary>
    public static void ReturnWithNewDefence() => GameController.ReturnTo([FrameEnum.ArenaFrame, false]);

    public override void Init(object[] objects)
    {
        // Only the number of arguments counts, not their values. ReturnWithNewDefence passes two,
        // and then the status reply does not send the defence back to the server.
        isRefreshDefence = objects.Length != 2;
        ClearInfo();
        RankItem.Node.Active = Arena_illustrate.Active = Arena_challenge.Active = false;
        First.Node.Active = Second.Node.Active = Third.Node.Active = false;
        Attach();
        MyPower.Value = $"{HeroModule.Instance.GetCurDefencePower()}";
        Run(AskForStatus());
        GetpvpTopInfo();
        ShowSeasontime();
    }

    /// <summary>
    /// The rivals on offer and the module's last status are left alone: the offer can still be
    /// used, and AskForStatus shows that status while a save is under way.
    /// </summary>
    static void ClearInfo()
    {
        Arena.OtherDefenceInfo = [];
        Arena.battleEndInfo = null;
        Arena.pvpInfo = null;
        Arena.CurChallengeHistory = null;
    }

    void Attach()
    {
        // Handlers are added and never removed here, so Attach may run only once for each window.
        // ChallengeBtn does without Wire because Getpvpbattlerival sends its own report.
        Wire(InfoBtn, () => Arena_illustrate.Active = true, E_EXPLORE_ARENA_RULE_UI_ENTER, nameof(InfoBtn));
        Wire(HistoryInfoBtn, () => ShowFrame(FrameEnum.ArenaBattlerecordFrame), E_EXPLORE_ARENA_RECORD_UI_ENTER, nameof(HistoryInfoBtn));
        Wire(RewardBtn, () => ShowFrame(FrameEnum.ArenaRecordFrame), E_EXPLORE_ARENA_REWARD_UI_ENTER, nameof(RewardBtn));
        Wire(DefenceBtn, World.LineUpDefence, E_EXPLORE_ARENA_DEFENCCE_UI_ENTER, nameof(DefenceBtn));
        Wire(RefreshBtn, OnRefreshBtnClick, E_EXPLORE_ARENA_CHALENGE_REFRESH, nameof(RefreshBtn));
        CloseTipsBtn.Clicked += () => Arena_illustrate.Active = false;
        ChallengeBtn.Clicked += () => Getpvpbattlerival(isMax: false);
        ChallenBgBtn.Clicked += () => Arena_challenge.Active = false;
        CloseRivalsBtn.Clicked += () => Arena_challenge.Active = false;
        backBtn.Clicked += () =>
        {
            // Leaving before the status arrives drops that reply, and with it the step that clears
            // the flag. Left set, it would open the rivals on the next visit.
            World.isArenaBack = false;
            Hide();
            ExploreUI.Show();
        };

        void Wire(Button key, Action deed, EventReport.EventEnum report, string source) => key.Clicked += () =>
        {
            deed();
            Report(report, source);
        };
    }

    /// <summary>Until the server has a defence that was just saved, it tells of the one before, and a refresh of that would undo the new one.</summary>
    IEnumerator<Wait> AskForStatus()
    {
        if (Arena.SavesDefence)
        {
            // Only the defenders' faces have to wait.
            UserPvpStatus = Arena.UserPvpStatus;
            ShowUI();
            yield return Wait.Until(() => !Arena.SavesDefence);
        }
        GetpvpStatus(() =>
        {
            ShowUI();
            Report(E_EXPLORE_ARENA_UI_ENTER, "Init");
        });
    }

    void GetpvpStatus(Action callback) => Server.GetUserPVPStatus(this.WhileOpen<PvpstatusRes>(status =>
    {
        // All three names hold the same object. CheckDefenceTeamNew reads it through pvpInfo and
        // replaces entries in its lineup, so this has to come first.
        UserPvpStatus = Arena.UserPvpStatus = Arena.pvpInfo = status;
        // SetDefence asks for the status again once the server has stored the team, and that
        // second answer fills the page. The callback given here is not called then.
        if (status.def_lineup == null) SetDefence();
        else
        {
            callback();
            ArenaLook.ShowTeam(IconList, status.def_lineup);
            if (isRefreshDefence) Arena.CheckDefenceTeamNew();
        }
        // A rank-up goes first, since claiming it ends the offer of rivals. Otherwise a return
        // from a fight opens a fresh offer, provided that a try is left.
        if (status.rank_up) ShowRankUpWindow();
        else if (World.isArenaBack && Arena.CheckCount()) Getpvpbattlerival(isMax: true);
        World.isArenaBack = false;
    }), ArenaModule.LogRefusal);

    /// <summary>Midnight brings the duels back. With the last day of a season the credits, the board and its dates change too.</summary>
    void CountAnew()
    {
        TimeTools.IsBetweenTime(out int running);
        if (running == season) ShowUI();
        else ShowFrame(FrameEnum.ArenaFrame);
    }

    void ShowUI()
    {
        // Midnight may call this before the first answer, when there is nothing to show yet.
        if (UserPvpStatus is not { } status) return;
        MyName.Value = DataModule.Name;
        // Rank 100 is written as a number, 101 as the text of the key.
        MyRank.Value = status.rank <= LastPlace ? $"{status.rank}" : "Tower029";
        MyScore.Value = $"{status.credit}";
        MyIcon.Sprite = ArenaLook.BadgeFor(status.credit);
        MyPower.Value = $"{HeroModule.Instance.GetCurDefencePower()}";
        ChallengeLeftCount.Value = string.Format(LocalModule.Local("ARENATIMES{0}{1}"),
            Arena.TriesLeft, TimeLeftCountModule.Instance.MaxCount(Parameters.ArenaCounter));
    }

    /// <summary>On the first visit the main team becomes the defence.</summary>
    void SetDefence() => ArenaModule.SendDefence(Arena.GetSelfDefenceInfo(DataModule.GetTeamList()),
        this.WhileOpen<CommonRes>(_ => GetpvpStatus(ShowUI)));

    void ShowRankUpWindow()
    {
        if (claimingRankUp) return;
        claimingRankUp = true;
        Arena.PvpRivalinfo = null;
        GrantModule.Instance.ClaimRankUp((reply, haul) =>
        {
            Arena.rankUpInfo = reply.To<PvpRankUpRes>();
            ArenaUpFrame.Show(haul.Stacks);
        }, failed: () => claimingRankUp = false);
    }

    void GetpvpTopInfo() => Server.GetPvptop(1, LastPlace, this.WhileOpen<PvptopRes>(Creatitem), ArenaModule.LogRefusal);

    void Creatitem(PvptopRes reply)
    {
        Pvptopinfo = reply;
        var rankers = reply.rankers ?? [];
        // Zip stops at the shorter side: with two ranked players the third step is not shown and
        // stays hidden, as Init left it. The same players also get their rows in the board below.
        foreach (var (step, player) in ((PodiumPlace[])[First, Second, Third]).Zip(rankers))
        {
            step.Show(new() { SplayerName = player.SplayerName, hero_id = [.. (player.Lineup ?? []).Select(hero => hero.id)] });
            step.Level.Value = $"{player.Credit}";
        }
        Run(ArenaLook.Fill(ItemParent, RankItem, rankers, (cell, player) => cell.Init(player)));
    }

    void ShowSeasontime()
    {
        // The call sets season even when it returns false; the dates then stay blank.
        if (TimeTools.IsBetweenTime(out season)) leftTime.Value = ArenaLook.Dates(season);
    }

    void Getpvpbattlerival(bool isMax)
    {
        if (isMax || Arena.PvpRivalinfo == null) AskForRivals();
        // After a new request the offer is empty, so this hides all the cells until the reply
        // fills page 0. With an offer kept from before it shows the page that was last open.
        CreatChallentItem(RefreshIndex);
        Arena_challenge.Active = true;
        Report(E_EXPLORE_ARENA_CHALENGE_UI_ENTER, nameof(RefreshBtn));
    }

    /// <summary>The request ends the old offer on the server, also when its reply never arrives.</summary>
    void AskForRivals()
    {
        Arena.PvpRivalinfo = null;
        Server.GetPvpRival(this.WhileOpen<PvpBattleRivalRes>(reply =>
        {
            Arena.PvpRivalinfo = reply;
            CreatChallentItem(0);
        }), ArenaModule.LogRefusal);
    }

    void CreatChallentItem(int page)
    {
        RefreshIndex = page;
        foreach (var (place, cell) in Rivals.Index())
        {
            // Page 1, place 2 is rival 7, counted from zero. Of twelve rivals, page 2 shows
            // numbers 10 and 11 and hides its other three cells.
            var rival = Offered.ElementAtOrDefault(page * PageSize + place);
            cell.Node.Active = rival != null;
            if (rival != null) cell.Init(rival);
        }
    }

    void OnRefreshBtnClick()
    {
        // Twelve rivals give three pages before a new offer is requested. With exactly ten, the
        // second page already leads to the request, since 10 < 10 fails, and no empty page
        // appears.
        if (PageSize * (RefreshIndex + 1) < Offered.Count) CreatChallentItem(RefreshIndex + 1);
        else Getpvpbattlerival(isMax: true);
    }

    void Report(EventReport.EventEnum kind, string source)
    {
        // The report needs the rank, so presses before the first status go unreported.
        if (UserPvpStatus == null) return;
        AnalyticsModule.Instance.ReportEvent(kind, $"ArenaFrame/{source}",
            AnalyticsKeys.P_EXPLORE_ARENA_REMAIN_TIMES, Arena.TriesLeft, AnalyticsKeys.P_EXPLORE_ARENA_RANK, UserPvpStatus.rank);
    }
}
