namespace ZovGame;

/// <summary>The player's standing in the arena, and the rival of the coming or last fight.</summary>
public sealed class ArenaModule : Module<ArenaModule>
{
    public const string RedPath = "arena.red.tries";

    /// <summary>The last status, and that of this visit, which is null until the server has answered.</summary>
    public PvpstatusRes? UserPvpStatus, pvpInfo;
    /// <summary>The rivals on offer. The server counts one duel against each, so a duel or a new badge ends the offer.</summary>
    public PvpBattleRivalRes? PvpRivalinfo;
    public PvpRankUpRes? rankUpInfo;
    public string OtherGid = "";
    public List<UserPvpDefence> OtherDefenceInfo = [];
    public int OtherEquipTreeLv;
    /// <summary>The rival who was picked from the list.</summary>
    public PvpRivalInfo? OtherInfo;
    /// <summary>The duel that is being avenged.</summary>
    public PvpHistoryInfo? CurChallengeHistory;
    /// <summary>The coming fight answers the rival's attack of this time.</summary>
    public bool isRevenge;
    public long RevengeTime;
    /// <summary>What the last fight did to the player's standing; null when the server never heard of it.</summary>
    public PvpBattleUploadRes? battleEndInfo;

    List<int>? ArenaTeamList;
    /// <summary>How many defences the player has saved, how many of them have been answered, and which the server has confirmed last.</summary>
    int saves, answered, confirmed;

    /// <summary>The defence as the server has it: what edits that were not saved go back to.</summary>
    public List<int> oldTeamList { get; private set; } = [];

    public bool SavesDefence => answered < saves;

    public int TriesLeft => TimeLeftCountModule.Instance.GetCount(Parameters.ArenaCounter);

    public static void LogRefusal(int code, string detail) => Log.Error($"返回错误码{code}>>{detail}");

    /// <summary>The badge that goes with a credit.</summary>
    public int GetCurRank(int Cre) => ArenaRank.All.LastOrDefault(badge => badge.Point <= Cre)?.Id ?? 1;

    public int BadgeOf(float credit) => GetCurRank((int)MathF.Round(credit));

    public bool CheckCount() => TriesLeft > 0;

    public void SetChallengeCount() =>
        EventModule.Instance.InOneUpload(() => TimeLeftCountModule.Instance.Use(Parameters.ArenaCounter));

    public void Challenge(PvpRivalInfo rival)
    {
        if (RefuseWithoutTry()) return;
        OtherInfo = rival;
        isRevenge = false;
        RevengeTime = 0;
        LineUpAgainst(rival.gid, rival.def_lineup, rival.Iequiptreelv);
    }

    public void Avenge(PvpHistoryInfo defeat)
    {
        if (RefuseWithoutTry()) return;
        CurChallengeHistory = defeat;
        ZovFrame.HideFrame(FrameEnum.ArenaBattlerecordFrame);
        isRevenge = true;
        RevengeTime = defeat.battle_time;
        LineUpAgainst(defeat.Rgid, defeat.Rdeflineup, defeat.Iequiptreelv);
    }

    /// <summary>The rival's creatures.</summary>
    public List<int> GetOtherTeam() => OtherDefenceInfo.ConvertAll(entry => entry.id);

    /// <summary>Four hero ids, or none at all before a defence was stored.</summary>
    public List<int> GetDefenceTeam()
    {
        if (ArenaTeamList == null && UserPvpStatus?.def_lineup is { } lineup) oldTeamList = ArenaTeamList = SlotsOf(lineup);
        ArenaTeamList = ArenaTeamList?.ConvertAll(id => DataModule.GetHeroData(id) == null ? 0 : id);
        return ArenaTeamList ?? [];
    }

    public PvpBattleUploadSend GetSelfBattleInfo(bool isWin) => new()
    {
        result = isWin,
        rival_gid = OtherGid,
        lineup_power = $"{HeroModule.Instance.GetCurTeamPower()}",
        lineup = DataModule.GetTeamHeroes().ConvertAll(hero => UserPvpDefence.Of(hero.id, pos: 0)!),
        revenge = isRevenge,
        time = RevengeTime,
    };

    /// <summary>Without any slot the server's defence is read anew.</summary>
    public void SetDefenceTeam(List<int> team) => ArenaTeamList = team.Count == 0 ? null : [.. team];

    public void SetOldTeamList(List<int> team) => oldTeamList = [.. team];

    /// <summary>Forgets the edits that were not saved.</summary>
    public void UndoDefence() => SetDefenceTeam(oldTeamList);

    /// <summary>Empties the slot of a hero who leaves the band, before his id is given out again.</summary>
    public void Forget(int heroId)
    {
        ArenaTeamList = ArenaTeamList?.ConvertAll(Without);
        oldTeamList = oldTeamList.ConvertAll(Without);

        int Without(int id) => id == heroId ? 0 : id;
    }

    public PvpDefendSend GetSelfDefenceInfo(List<int> teamlist) => new()
    {
        Spowerdefence = $"{HeroModule.Instance.GetCurTeamPower(teamlist)}",
        Lineup = [.. teamlist.Select((id, slot) => UserPvpDefence.Of(id, slot + 1)).OfType<UserPvpDefence>()],
    };

    /// <summary>A defence counts as saved when the server says so. If it refuses, the player hears of it and the last one stands.</summary>
    public void SaveDefence(List<int> team, Action saved)
    {
        List<int> sent = [.. team];
        int save = ++saves;
        SendDefence(GetSelfDefenceInfo(sent), _ =>
        {
            answered++;
            // It got lost and was sent again, behind a later one that stands.
            if (save < confirmed) return;
            confirmed = save;
            SetOldTeamList(sent);
            // Whoever has edited on and left that meanwhile has gone back to the defence before this one.
            if (!GameController.Instance.isArenaDefence) UndoDefence();
            saved();
        }, failed: () =>
        {
            answered++;
            UndoDefence();
            ZovFrame.ShowTips(StringConfig.Tips, "ui_prebattle_not_saved");
        });
    }

    /// <summary>Tells the server how the defenders have grown. One who has left the band defends as he was.</summary>
    public void CheckDefenceTeamNew()
    {
        if (pvpInfo?.def_lineup is not { } lineup) return;
        string power = $"{HeroModule.Instance.GetCurDefencePower()}";
        for (int i = 0; i < lineup.Count; i++)
        {
            if (lineup[i].pos == 0) lineup[i].pos = i + 1;
            if (IsInTheBand(lineup[i])) lineup[i] = UserPvpDefence.Of(lineup[i].od, lineup[i].pos)!;
        }
        Log.Debug($"同步的阵容为{Json.From(lineup)}");
        Enlist(lineup.Where(IsInTheBand));
        ServerModule.Instance.SetArenaDefence(new() { Spowerdefence = power, Lineup = lineup }, _ => { }, LogRefusal);
    }

    public static void SendDefence(PvpDefendSend defence, Action<Json> stored, Action? failed = null)
    {
        Enlist(defence.Lineup);
        ServerModule.Instance.SetArenaDefence(defence, stored, LogRefusal, failed);
    }

    /// <summary>The earlier defenders stay on the list, since the server may refuse the new ones.</summary>
    static void Enlist(IEnumerable<UserPvpDefence> defenders)
    {
        int[] heroes = [.. defenders.Select(defender => defender.od)];
        EventModule.Instance.InOneUpload(() =>
        {
            var known = DataModule.Defenders ?? [];
            if (heroes.Except(known).Any()) DataModule.Defenders = [.. known.Where(id => id != 0).Union(heroes)];
        });
    }

    static List<int> SlotsOf(List<UserPvpDefence> lineup) => [.. Enumerable.Range(0, GameController.Slots)
        .Select(slot => lineup is [{ pos: >= 1 }, ..] ? lineup.Find(entry => entry.pos == slot + 1) : lineup.ElementAtOrDefault(slot))
        .Select(entry => entry != null && IsInTheBand(entry) ? entry.od : 0)];

    /// <summary>The id alone does not say so: that of a dismissed hero goes to the next newcomer, who may be his double.</summary>
    static bool IsInTheBand(UserPvpDefence defender) =>
        DataModule.GetHeroData(defender.od)?.c == defender.id && DataModule.Defenders?.Contains(defender.od) != false;

    bool RefuseWithoutTry()
    {
        if (CheckCount()) return false;
        ZovFrame.ShowTips(StringConfig.Tips_Title, "ARENANOTIMES");
        return true;
    }

    /// <summary>The try is spent on the look at the rival, whether or not a fight follows.</summary>
    void LineUpAgainst(string gid, List<UserPvpDefence> lineup, int treeLevel)
    {
        OtherGid = gid;
        OtherDefenceInfo = lineup;
        OtherEquipTreeLv = treeLevel;
        GameController.Instance.spArenaBattleFrame(lineup);
        SetChallengeCount();
    }
}
