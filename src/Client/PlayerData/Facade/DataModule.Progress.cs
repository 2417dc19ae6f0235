using static ZovGame.ConfigInGame;
using static ZovGame.Saved;

namespace ZovGame;

// How far the player has come on the road, in the side modes and up the towers.
public sealed partial class DataModule
{
    const int TowerPage = 8;

    static readonly Dictionary<TaskType, string> Towers = new()
    {
        [TaskType.Fire_Dust] = "Fire",
        [TaskType.Task_Dust] = "Normal",
        [TaskType.Water_Dust] = "Water",
        [TaskType.Wind_Dust] = "Wind",
    };

    public static int MainLv
    {
        get => Read(Key_mainlv, 1);
        set => Write(Key_mainlv, Math.Min(value, FloorFightData.GetNum()), NoticeEnum.MAINLV_UPDATE);
    }

    public static int NextMainLv => Math.Min(MainLv + 1, FloorFightData.GetNum());
    public static int EquipTreeLv { get => Read(Key_EquipTreeLv, 0); set => Write(Key_EquipTreeLv, value); }

    /// <summary>The given element, or for 0 that of the enemies at the current main level.</summary>
    public static int CurLvEnimyEle(int ele) => ele != 0 ? ele : ThemeData.Get(FloorFightData.Get(MainLv).ThemeID).EnimyElement;

    public static int GetSpTaskLv(TaskType type) =>
        Towers.ContainsKey(type) ? Instance.dustScoreSet.GetValueOrDefault(type) : Read("I" + type, 0);

    /// <summary>A tower's level is a score that the server holds: it reads back only after the server has answered.</summary>
    public static void SetSpTaskLv(TaskType type, int lv)
    {
        if (Towers.TryGetValue(type, out var tower)) SendScore(tower, lv);
        else Write("I" + type, lv);
    }

    public static void GetAllTaskLv()
    {
        var scores = Instance.dustScoreSet;
        foreach (var type in Towers.Keys) scores.TryAdd(type, 0);
        if (MainLv < SpTaskUIData.Get(TowerPage).UnlockLevel) return;
        ServerModule.Instance.TowerScoreGet(reply =>
        {
            if (!reply.IsAccepted) return;
            foreach (var (type, tower) in Towers)
                if (reply["score_" + tower.ToLowerInvariant()] is { } score) scores[type] = score.Int;
        });
    }

    static void SendScore(string tower, int score)
    {
        var team = GetTeamHeroes();
        ServerModule.Instance.TowerScoreSet(tower, score,
            team.ConvertAll(hero => hero.c), team.ConvertAll(hero => hero.level), _ => GetAllTaskLv());
    }
}
