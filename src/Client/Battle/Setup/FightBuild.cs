/*
 * Turns table rows, arena rivals and the player's progress into a FightStruct with its enemy
 * waves, its prize and the window to return to. Each mode's builder first reads a row into a
 * Setting, which brings the different tables to one shape, and Setting.Fight then fills the
 * struct. The waves come from Setting.Enemies, where Group picks a recipe and Waves expands it, or
 * from the builder itself when the mode brings its own enemies. The builders leave herobuildlist
 * empty; the caller fills it, with SetHeroBuildList to turn a team into entries.
 */
using static ZovGame.ConfigInGame;

namespace ZovGame;

/// <summary>Describes the fight of each mode. The heroes are left to the caller: see <see cref="SetHeroBuildList"/>.</summary>
public static class FightBuild
{
    /// <summary>Tags up to this one name a list of groups that take turns; higher ones are groups themselves.</summary>
    const int LastGroupList = 1000;
    /// <summary>The egg thieves and the ladder's heroes are the same in every country.</summary>
    const int ChallengeTheme = 33031;
    /// <summary>
    /// Added to the level and star of each recipe entry in place of the row's own additions, which
    /// still go into the struct's EnimyLevelAdd and EnimyStarAdd.
    /// </summary>
    const int TreeLevels = 10, TowerLevels = 1, ChallengeStars = 1;
    /// <summary>
    /// Seconds from one entry or rival to the next: the third, at position 2, gets a delay of 6.
    /// </summary>
    const float DelayPerEntry = 3;

    /// <summary>The last level can be fought again and again. Its own prize comes once; from then on it pays like the one before it.</summary>
    public static FightStruct DownFloor(int floorID)
    {
        var setting = Setting.Of(FloorFightData.Get(floorID));
        var fight = setting.Fight(TaskType.Task_Main, DataModule.MainLv, setting.Enemies, back: [FrameEnum.HomeUI]);
        if (!DataModule.RoadWon) return fight;
        // Only the prize comes from the row before. Enemies, theme and Stage stay those of
        // floorID.
        var plain = FloorFightData.Get(floorID - 1);
        fight.IsEncore = true;
        fight.DropID = plain.BreakDropID;
        fight.AdDouble = plain.AdDouble;
        return fight;
    }

    public static FightStruct Sptask(int SpTaskID, Xint pageID, Xint DayCountIndex, TaskType type, bool isBoss)
    {
        // The row picks the enemies here, while SptaskTree and SpTowerTask are handed a group by
        // their caller.
        var row = SpTaskFightData.Get(SpTaskID);
        var page = type switch
        {
            TaskType.Task_Coin => FrameEnum.SpTaskDragon,
            TaskType.Task_Diamond => FrameEnum.SpTaskTower,
            TaskType.Task_Egg => FrameEnum.SpTaskTree,
            _ => FrameEnum.SpTaskUI,
        };
        return Challenge(row, type, DayCountIndex, page, pageID, Setting.Of(row).Enemies);
    }

    /// <summary>
    /// GroupEnimy goes to Waves as the tag of a recipe and does not pass through Group, so no list
    /// of turns is looked up for it. With ten added levels and one star, an entry of level 5 and
    /// star 0 comes out at level 15 and star 1.
    /// </summary>
    public static FightStruct SptaskTree(int GroupEnimy, SpTaskFightData data, Xint pageID, Xint DayCountIndex, TaskType type) =>
        Challenge(data, type, DayCountIndex, FrameEnum.SpTaskTree, pageID, Waves(GroupEnimy, ChallengeTheme, TreeLevels, ChallengeStars));

    /// <summary>
    /// Like the tree, but an entry of level 5 comes out at 6.
    /// </summary>
    public static FightStruct SpTowerTask(int GroupEnimy, SpTaskFightData data, Xint pageID, Xint DayCountIndex, TaskType type) =>
        Challenge(data, type, DayCountIndex, FrameEnum.SpTaskTower, pageID, Waves(GroupEnimy, ChallengeTheme, TowerLevels, ChallengeStars));

    /// <summary>The next floor of the plain tower; like the three below, null at the top.</summary>
    public static FightStruct? DustTask() => NextFloor<DustFightData>(TaskType.Task_Dust);
    public static FightStruct? DustFireTask() => NextFloor<DustFightData1>(TaskType.Fire_Dust);
    public static FightStruct? DustWindTask() => NextFloor<DustFightData2>(TaskType.Wind_Dust);
    public static FightStruct? DustWaterTask() => NextFloor<DustFightData3>(TaskType.Water_Dust);

    public static FightStruct ArenaFs(List<UserPvpDefence> EnimeList)
    {
        // The player's current level lends its theme and Stage; a Drop of 0 keeps its prize out of
        // the arena.
        var setting = Setting.Of(FloorFightData.Get(DataModule.MainLv)) with { Drop = 0 };
        // All rivals stand in one wave, with level and star as given: the row's additions are not
        // applied to them.
        var rivals = EnimeList.Select((rival, i) =>
            new CreatureBuild { lv = rival.lv, star = rival.star, creatureid = rival.id, delay = DelayPerEntry * i });
        return setting.Fight(TaskType.Arena, DataModule.MainLv, [[.. rivals]], back: [FrameEnum.ArenaFrame]);
    }

    /// <param name="team">Hero ids by slot.</param>
    public static List<CreatureBuild?> SetHeroBuildList(List<int> team)
    {
        // An id without a hero leaves a null in its place, and FightStruct.fourSameEle looks for
        // such nulls to tell whether the team is full.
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

    /// <summary>
    /// Adds what sets a challenge apart from the other modes: a first prize and the daily counter.
    /// The level comes from the row and not from the player's progress, and the page follows its
    /// window as an argument.
    /// </summary>
    static FightStruct Challenge(SpTaskFightData row, TaskType type, Xint counter, FrameEnum back, int page, List<List<CreatureBuild>> waves)
    {
        var fs = Setting.Of(row).Fight(type, row.TaskLv, waves, back: [back, page]);
        fs.FirstDropID = row.FirstDrop;
        fs.DayCountIndex = counter;
        return fs;
    }

    static FightStruct? NextFloor<TRow>(TaskType tower) where TRow : TowerFloor<TRow>
    {
        // With 7 stored for this tower the next floor is 8. Has must be asked before Get, because
        // above the top floor there is no row to build from.
        int floor = DataModule.GetSpTaskLv(tower) + 1;
        if (!TowerFloor<TRow>.Has(floor)) return null;
        var setting = Setting.Of(TowerFloor<TRow>.Get(floor));
        return setting.Fight(tower, floor, setting.Enemies, back: [FrameEnum.DustTaskUI]);
    }

    /// <summary>0, which has no recipe, for a list without groups.</summary>
    static int Group(int tag, int rowIndex)
    {
        // 1000 is still looked up as a list; 1001 is returned as a group.
        if (tag > LastGroupList) return tag;
        var groups = EnimyDGroupData.Get(tag).Groups;
        // Zeros at the end only pad the row, while a zero in between keeps its turn. Groups of 5,
        // 0, 7, 0, 0 have a length of 3, so rows 3, 4 and 5 get 5, 0 and 7. A row of nothing but
        // zeros must return early, or the remainder would divide by zero.
        int length = Array.FindLastIndex(groups, group => group != 0) + 1;
        return length == 0 ? 0 : groups[rowIndex % length].Value;
    }

    static List<List<CreatureBuild>> Waves(int group, int theme, int levels, int stars)
    {
        // A group without a recipe gives a fight without waves instead of null; GetEnimies has
        // logged it by then.
        return EnimyModule.Instance.GetEnimies(group)?.ConvertAll(wave => wave.SelectMany(Copies).ToList()) ?? [];

        // The position is that of the entry in its wave, so its copies share one delay: entries
        // with a num of 2 and 1 give delays of 0, 0 and 3. A num of 0 gives nobody, yet the entry
        // still takes up a position.
        IEnumerable<CreatureBuild> Copies(EnimyStruct entry, int position)
        {
            // An index id only becomes a creature together with the theme, so one recipe can serve
            // several themes. Other ids are used as they are.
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

    /// <summary>The columns that the tables of levels, floors and challenges have in common.</summary>
    sealed record Setting(int Index, int GroupTag, int Theme, int LevelAdd, int StarAdd, int Drop, bool AdDouble)
    {
        /// <summary>
        /// Built anew at each reading, so that a fight owns its lists: the room takes waves out of
        /// them.
        /// </summary>
        public List<List<CreatureBuild>> Enemies => Waves(Group(GroupTag, Index), Theme, LevelAdd, StarAdd);

        /// <summary>
        /// The row types are not related, so each needs its own overload. A column added to Setting
        /// has to be read in all three.
        /// </summary>
        public static Setting Of(FloorFightData row) =>
            new(row.Index, row.EnimyDGroupTag, row.ThemeID, row.EnimyLevelAdd, row.EnimyStarAdd, row.BreakDropID, row.AdDouble);

        public static Setting Of(SpTaskFightData row) =>
            new(row.Index, row.EnimyDGroupTag, row.ThemeID, row.EnimyLevelAdd, row.EnimyStarAdd, row.BreakDropID, row.AdDouble);

        public static Setting Of<TRow>(TowerFloor<TRow> row) where TRow : TowerFloor<TRow> =>
            new(row.Index, row.EnimyDGroupTag, row.ThemeID, row.EnimyLevelAdd, row.EnimyStarAdd, row.BreakDropID, row.AdDouble);

        /// <param name="back">The window to return to, then its arguments.</param>
        public FightStruct Fight(TaskType type, int level, List<List<CreatureBuild>> waves, List<object> back) => new()
        {
            Type = type,
            Stage = Index,
            TaskLv = level,
            EnimyLevelAdd = LevelAdd,
            EnimyStarAdd = StarAdd,
            ThemeID = Theme,
            AdDouble = AdDouble,
            DropID = Drop,
            Back2Framedatas = back,
            enimybuildlist = waves,
        };
    }
}
