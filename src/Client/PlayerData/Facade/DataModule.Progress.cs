using static ZovGame.ConfigInGame;
using static ZovGame.Saved;

namespace ZovGame;

// How far the player has come on the road, in the side modes and up the towers.
public sealed partial class DataModule
{
    public const string Key_RoadWon = "BRoadWon";

    const int TowerPage = 8;
    const string PaidFloorOf = "IPaidFloor", LevelEndKey = "BLevelEndOwed";

    public static int MainLv
    {
        get => Read(Key_mainlv, 1);
        set => Write(Key_mainlv, Math.Min(value, FloorFightData.GetNum()), NoticeEnum.MAINLV_UPDATE);
    }

    public static int NextMainLv => Math.Min(MainLv + 1, FloorFightData.GetNum());

    /// <summary>The last level is won. It stays the main level, since none follows.</summary>
    public static bool RoadWon
    {
        get => MainLv == FloorFightData.GetNum() && Read(Key_RoadWon, false);
        set => Write(Key_RoadWon, value, NoticeEnum.MAINLV_UPDATE);
    }

    public static int EquipTreeLv { get => Read(Key_EquipTreeLv, 0); set => Write(Key_EquipTreeLv, value); }

    /// <summary>From the win of a main level until the player has come home and got its battery.</summary>
    public static bool LevelEndOwed { get => Read(LevelEndKey, false); set => Write(LevelEndKey, value); }

    public static bool HasWon(int level) => level < MainLv || RoadWon;

    /// <summary>The given element, or for 0 that of the enemies at the current main level.</summary>
    public static int CurLvEnimyEle(int ele) => ele != 0 ? ele : ThemeData.Get(FloorFightData.Get(MainLv).ThemeID).EnimyElement;

    public static int GetSpTaskLv(TaskType type) =>
        Tower.Of(type) == null ? Read("I" + type, 0) : Instance.dustScoreSet.GetValueOrDefault(type);

    /// <summary>A tower's level is a score that the server holds: it reads back only after the server has answered.</summary>
    public static void SetSpTaskLv(TaskType type, int lv)
    {
        if (Tower.Of(type) is not { } tower)
        {
            Write("I" + type, lv);
            return;
        }
        var team = GetTeamHeroes();
        ReportFloor(tower, lv, team.ConvertAll(hero => hero.c), team.ConvertAll(hero => hero.level));
    }

    /// <summary>
    /// The highest floor whose reward is in the document. The two go up together, while the score travels alone and may get lost.
    /// </summary>
    public static int GetPaidFloor(TaskType tower) => Read(PaidFloorOf + tower, 0);

    public static void SetPaidFloor(TaskType tower, int floor) => Write(PaidFloorOf + tower, floor);

    /// <summary>Asks for the levels of the towers, and reports again a floor that is paid but has never reached the server.</summary>
    public static void GetAllTaskLv() => LoadScores(then: () =>
    {
        foreach (var tower in Tower.All.Where(tower => !tower.Settled))
            ReportFloor(tower, GetPaidFloor(tower.Type), FightBuild.SetHeroBuildList(tower.Team));
    });

    /// <param name="band">Whom the tower's board shows.</param>
    public static void ReportFloor(Tower tower, int floor, List<CreatureBuild?> band) =>
        ReportFloor(tower, floor, band.ConvertAll(hero => hero?.creatureid ?? 0), band.ConvertAll(hero => hero?.lv ?? 0));

    /// <summary>Waits until the server has the floor's reward: were the score there alone, the floor could never be won again.</summary>
    static void ReportFloor(Tower tower, int floor, List<int> creatures, List<int> levels)
    {
        Instance.Run(Report());

        IEnumerator<Wait> Report()
        {
            while (!CoreDataModule.Instance.IsStored(PaidFloorOf + tower.Type)) yield return Wait.Frame;
            ServerModule.Instance.TowerScoreSet(tower.Board, floor, creatures, levels, _ => LoadScores());
        }
    }

    static void LoadScores(Action? then = null)
    {
        var scores = Instance.dustScoreSet;
        foreach (var tower in Tower.All) scores.TryAdd(tower.Type, 0);
        if (MainLv < SpTaskUIData.Get(TowerPage).UnlockLevel) return;
        ServerModule.Instance.TowerScoreGet(reply =>
        {
            if (!reply.IsAccepted) return;
            foreach (var tower in Tower.All)
                if (reply["score_" + tower.Board.ToLowerInvariant()] is { } score) scores[tower.Type] = score.Int;
            then?.Invoke();
        });
    }
}
