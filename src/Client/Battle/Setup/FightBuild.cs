using static ZovGame.ConfigInGame;

namespace ZovGame;

/// <summary>Describes the fight of each mode. The heroes are left to the caller: see <see cref="SetHeroBuildList"/>.</summary>
public static class FightBuild
{
    /// <summary>Tags up to this one name a list of groups that take turns; higher ones are groups themselves.</summary>
    const int LastGroupList = 1000;
    /// <summary>The egg thieves and the ladder's heroes are the same in every country.</summary>
    const int ChallengeTheme = 33031;
    const int TreeLevels = 10, TowerLevels = 1, ChallengeStars = 1;
    const float DelayPerEntry = 3;

    public static FightStruct DownFloor(int floorID)
    {
        var row = FloorFightData.Get(floorID);
        var fs = OnFloor(row, TaskType.Task_Main, FrameEnum.HomeUI);
        fs.DropID = row.BreakDropID;
        fs.enimybuildlist = Waves(Group(row.EnimyDGroupTag, row.Index), row.ThemeID, row.EnimyLevelAdd, row.EnimyStarAdd);
        return fs;
    }

    public static FightStruct Sptask(int SpTaskID, Xint pageID, Xint DayCountIndex, TaskType type, bool isBoss)
    {
        var row = SpTaskFightData.Get(SpTaskID);
        var page = type switch
        {
            TaskType.Task_Coin => FrameEnum.SpTaskDragon,
            TaskType.Task_Diamond => FrameEnum.SpTaskTower,
            TaskType.Task_Egg => FrameEnum.SpTaskTree,
            _ => FrameEnum.SpTaskUI,
        };
        var fs = Challenge(row, type, DayCountIndex, page, pageID);
        fs.enimybuildlist = Waves(Group(row.EnimyDGroupTag, row.Index), row.ThemeID, row.EnimyLevelAdd, row.EnimyStarAdd);
        return fs;
    }

    public static FightStruct SptaskTree(int GroupEnimy, SpTaskFightData data, Xint pageID, Xint DayCountIndex, TaskType type)
    {
        var fs = Challenge(data, type, DayCountIndex, FrameEnum.SpTaskTree, pageID);
        fs.enimybuildlist = Waves(GroupEnimy, ChallengeTheme, TreeLevels, ChallengeStars);
        return fs;
    }

    public static FightStruct SpTowerTask(int GroupEnimy, SpTaskFightData data, Xint pageID, Xint DayCountIndex, TaskType type)
    {
        var fs = Challenge(data, type, DayCountIndex, FrameEnum.SpTaskTower, pageID);
        fs.enimybuildlist = Waves(GroupEnimy, ChallengeTheme, TowerLevels, ChallengeStars);
        return fs;
    }

    /// <summary>The next floor of the plain tower; like the three below, null at the top.</summary>
    public static FightStruct? DustTask() => NextFloor<DustFightData>(TaskType.Task_Dust);
    public static FightStruct? DustFireTask() => NextFloor<DustFightData1>(TaskType.Fire_Dust);
    public static FightStruct? DustWindTask() => NextFloor<DustFightData2>(TaskType.Wind_Dust);
    public static FightStruct? DustWaterTask() => NextFloor<DustFightData3>(TaskType.Water_Dust);

    public static FightStruct ArenaFs(List<UserPvpDefence> EnimeList)
    {
        var fs = OnFloor(FloorFightData.Get(DataModule.MainLv), TaskType.Arena, FrameEnum.ArenaFrame);
        var rivals = EnimeList.Select((rival, i) =>
            new CreatureBuild { lv = rival.lv, star = rival.star, creatureid = rival.id, delay = DelayPerEntry * i });
        fs.enimybuildlist = [[.. rivals]];
        return fs;
    }

    /// <param name="team">Hero ids by slot.</param>
    public static List<CreatureBuild?> SetHeroBuildList(List<int> team)
    {
        List<CreatureBuild?> builds = [];
        foreach (var (slot, id) in team.Index())
        {
            var hero = DataModule.GetHeroData(id);
            if (hero == null) builds.Add(null);
            else if (hero.c > 0) builds.Add(new() { id = id, posID = slot, lv = hero.l, star = hero.s, creatureid = hero.c });
        }
        return builds;
    }

    public static string GetHeroJson() => Json.From(DataModule.GetTeamListData()).ToString();

    public static List<RealHeroData?> GetHeroByJson(string json) => Json.Parse(json).To<List<RealHeroData?>>();

    static FightStruct OnFloor(FloorFightData row, TaskType type, FrameEnum back) => new()
    {
        Type = type,
        TaskLv = DataModule.MainLv,
        EnimyLevelAdd = row.EnimyLevelAdd,
        EnimyStarAdd = row.EnimyStarAdd,
        ThemeID = row.ThemeID,
        AdDouble = row.AdDouble,
        Back2Framedatas = [back],
    };

    static FightStruct Challenge(SpTaskFightData row, TaskType type, Xint counter, FrameEnum back, int page) => new()
    {
        Type = type,
        TaskLv = row.TaskLv,
        EnimyLevelAdd = row.EnimyLevelAdd,
        EnimyStarAdd = row.EnimyStarAdd,
        ThemeID = row.ThemeID,
        AdDouble = row.AdDouble,
        DropID = row.BreakDropID,
        FirstDropID = row.FirstDrop,
        DayCountIndex = counter,
        Back2Framedatas = [back, page],
    };

    static FightStruct? NextFloor<TRow>(TaskType tower) where TRow : TowerFloor<TRow>
    {
        int floor = DataModule.GetSpTaskLv(tower) + 1;
        if (!TowerFloor<TRow>.Has(floor)) return null;
        var row = TowerFloor<TRow>.Get(floor);
        return new()
        {
            Type = tower,
            TaskLv = floor,
            EnimyLevelAdd = row.EnimyLevelAdd,
            EnimyStarAdd = row.EnimyStarAdd,
            ThemeID = row.ThemeID,
            AdDouble = row.AdDouble,
            DropID = row.BreakDropID,
            Back2Framedatas = [FrameEnum.DustTaskUI],
            enimybuildlist = Waves(Group(row.EnimyDGroupTag, row.Index), row.ThemeID, row.EnimyLevelAdd, row.EnimyStarAdd),
        };
    }

    /// <summary>0, which has no recipe, for a list without groups.</summary>
    static int Group(int tag, int rowIndex)
    {
        if (tag > LastGroupList) return tag;
        var groups = EnimyDGroupData.Get(tag).Groups;
        int length = Array.FindLastIndex(groups, group => group != 0) + 1;
        return length == 0 ? 0 : groups[rowIndex % length].Value;
    }

    static List<List<CreatureBuild>> Waves(int group, int theme, int levels, int stars)
    {
        return EnimyModule.Instance.GetEnimies(group)?.ConvertAll(wave => wave.SelectMany(Copies).ToList()) ?? [];

        IEnumerable<CreatureBuild> Copies(EnimyStruct entry, int position)
        {
            int creature = ItemTools.IsIndexID(entry.creatureID) ? IDTools.IndexFinal(entry.creatureID, theme) : entry.creatureID;
            for (int copy = 0; copy < entry.num; copy++)
                yield return new()
                {
                    posID = entry.birthIndex,
                    lv = levels + entry.lv,
                    star = stars + entry.star,
                    creatureid = creature,
                    delay = DelayPerEntry * position,
                };
        }
    }
}
