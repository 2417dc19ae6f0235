/*
 * Checks what the player fights: enemy groups, main levels, four towers, the challenge pages with
 * their stages, the week's plan and the rewards for damage. Nearly everything meets in Fight,
 * which takes a tag, the stage's number and the levels and stars it adds, and makes sure that the
 * enemies exist at that strength. A tag up to LastList names a list of groups that take turns, a
 * higher one names a group itself. Groups is the shared lookup from tag to enemies, in the order
 * of the table.
 */
using System.Globalization;
using ZovGame;
using Source = System.Runtime.CompilerServices.CallerArgumentExpressionAttribute;

namespace Baker.Tables.Checks;

/// <summary>Enemy groups, main levels, towers and challenges.</summary>
sealed class StageRules(Content content) : RewardRules(content)
{
    public const int MonstersLevelBonus = 10;

    /// <summary>Tags up to this one name a list of groups instead of a group.</summary>
    const int LastList = 1000;
    /// <summary>
    /// A key of SpTaskUIData; the entries 6001 to 6006 and the first week of the plan have to lead
    /// to this page.
    /// </summary>
    const int BossPage = 3;

    /// <summary>
    /// Built on first use and then kept. An unknown tag gives an empty group instead of an
    /// exception, so callers can go through Groups[tag] without asking first. The rows of a group
    /// keep the table's order, on which Enemy and Challenge rely.
    /// </summary>
    ILookup<int, ZZZ_EnimyData> Groups => field ??= Rows<ZZZ_EnimyData>().ToLookup(enemy => enemy.roomTag.Value);

    protected override void Check()
    {
        Each<ZZZ_EnimyData>(Enemy);
        Each<EnimyDGroupData>(list =>
        {
            Within(list.Index, 1, LastList);
            // Turns cuts zeros off the end alone, so one in the middle stays and is found to be no
            // group: 1200, 1201, 0 passes, 1200, 0, 1201 does not. A list of nothing but zeros
            // fails as well.
            Expect(Turns(list.Groups) is [_, ..] turns && turns.All(Groups.Contains), "must name enemy groups, with zeros only at the end");
        });
        MainLevels();
        Tower<DustFightData>();
        Tower<DustFightData1>();
        Tower<DustFightData2>();
        Tower<DustFightData3>();
        Pages();
        Each<SpTaskFightData>(Challenge);
        Numbered<AdventurePlayData>(atLeast: 3, atMost: 3);
        Each<AdventurePlayData>(Week);
        FallBack(38654, MonstersLevelBonus);
        FallBack(38650, 1);
        Tiers<BossRewardData>();
        Tiers<HeroRewardData>();
        Tiers<MobsRewardData>();
    }

    void Enemy(ZZZ_EnimyData enemy)
    {
        AtLeast(enemy.roomTag, LastList + 1);
        Link<CreatureData>(enemy.CreatureID);
        Expect(!IsHero(enemy.CreatureID), "a hero is no enemy");
        AtLeast(enemy.Num, 1);
        Within(enemy.birthIndex, 0, 5);
        Within(enemy.AddLv, 0, Formulas.HighestLevel);
        var group = Groups[enemy.roomTag];
        // A wave may be at most one above the highest of the rows before it, and the first row
        // must be wave 1. Waves 1, 1, 2, 3 pass; in 1, 3 the second row fails, because its limit
        // is 2. Moving rows about in the table can therefore break this rule.
        Within(enemy.indexTag, 1, 1 + (group.TakeWhile(other => other != enemy).Max(other => other.indexTag)?.Value ?? 0));
        // Adds this row's number to those of the other rows in the same wave: 3 and 5 fit, 4 and 5
        // make nine and fail.
        Expect(enemy.Num + group.Where(other => other != enemy && other.indexTag == enemy.indexTag).Sum(other => other.Num) <= 8, "a wave has room for eight");
    }

    void MainLevels()
    {
        Numbered<FloorFightData>(atLeast: 300);
        Each<FloorFightData>(level =>
        {
            Link<ThemeData>(level.ThemeID);
            Link<ZZZ_MapData>(level.MapID);
            SureDrop(level.BreakDropID);
            Expect(GoldOf(level.GoldSecond) > 0, "must be a plain whole number above 0 that fits 32 bits");
            Expect(level.BoxSecondArray.Length >= 3, "needs an entry for each of the three boxes");
            Positive(level.BoxSecondArray);
            Fight(level.EnimyDGroupTag, level.Index, level.EnimyLevelAdd, level.EnimyStarAdd);
        });
        // Written as "not less" because a comparison with null is false: a cell that GoldOf can't
        // read passes here and is left to the rule on the level itself.
        Neighbours<FloorFightData>((above, level) => Expect(!(GoldOf(level.GoldSecond) < GoldOf(above.GoldSecond)), "must not fall"));
        var chapters = Rows<FloorFightData>().ToLookup(level => level.ThemeID, level => level.Index);
        ExpectOf<FloorFightData>(chapters.Count >= 10, "must have at least ten chapters");
        // Each level but the chapter's first needs its predecessor in the same chapter. With 1, 2,
        // 3, 5 level 5 fails, as 4 is missing or belongs elsewhere. In a chapter of fewer than
        // four levels all of them fail.
        Each<FloorFightData>(level => Expect(
            chapters[level.ThemeID].ToArray() is { Length: >= 4 } run && (level.Index == run[0] || run.Contains(level.Index - 1)),
            "a chapter is one unbroken run of at least four levels"));
    }

    /// <summary>
    /// NumberStyles.None lets digits through and nothing else, so "+5", "1,000" and " 5" give null,
    /// and so does 2147483648, which no longer fits an int.
    /// </summary>
    static int? GoldOf(string cell) => int.TryParse(cell, NumberStyles.None, null, out int gold) ? gold : null;

    /// <summary>
    /// The same rules serve all four towers. Their floors must name a group directly; a list, as
    /// main levels may have, is refused.
    /// </summary>
    void Tower<T>() where T : TowerFloor<T>
    {
        Numbered<T>(atLeast: 100);
        ExpectOf<T>(Count<T>() == Count<DustFightData>(), "must have as many floors as the plain tower, by which the game counts them all");
        Each<T>(floor =>
        {
            Link<ThemeData>(floor.ThemeID);
            Link<ZZZ_MapData>(floor.MapID);
            SureDrop(floor.BreakDropID);
            AtLeast(floor.EnimyDGroupTag, LastList + 1);
            Fight(floor.EnimyDGroupTag, floor.Index, floor.EnimyLevelAdd, floor.EnimyStarAdd);
        });
    }

    void Pages()
    {
        Named<SpTaskUIData>([.. Span(7, 10)]);
        // Ties each page's two counters to the constants that code uses for them, so neither side
        // can be changed alone.
        foreach (var (key, tries, extra) in new[]
        {
            (3, ConfigInGame.GoldTaskTime, ConfigInGame.GoldTaskOther), (4, ConfigInGame.DiamondTaskTime, ConfigInGame.DiamondTaskOther),
            (5, ConfigInGame.EggTaskTime, ConfigInGame.EggTaskOther), (6, ConfigInGame.DisTaskTime, ConfigInGame.DisTaskOther),
        })
            Named<SpTaskUIData>([key], page =>
            {
                Is(page.DayCountLimitIndex.Value, tries);
                Is(page.AdCountLimitIndex.Value, extra);
            });
        Each<SpTaskUIData>(page =>
        {
            Text(page.Title);
            MayLink<EverydayCountData>(page.DayCountLimitIndex);
            MayLink<EverydayCountData>(page.AdCountLimitIndex);
        });
        Unique<SpTaskUIData>(page => page.UnlockLevel, "another page opens at this level");

        Named<SpTaskItemData>([.. Span(6001, 6006)], boss => Is(boss.Page.Value, BossPage));
        Named<SpTaskItemData>([7001], eggs => Is(eggs.Page.Value, 5));
        Named<SpTaskItemData>([8001], ladder => Is(ladder.Page.Value, 4));
        Each<SpTaskItemData>(entry =>
        {
            Link<SpTaskFightData>(entry.BattleID);
            MayLink<SpTaskUIData>(entry.NextPage);
            Length(entry.Images, 2);
            Length(entry.Texts, 2);
            for (int i = 0; i < entry.Texts.Length; i++) Text(entry.Texts[i]);
            Link<SpTaskUIData>(entry.Page);
            // An entry repeats the daily counter of its page; change the two together.
            Is(entry.DayCountLimitIndex, Get<SpTaskUIData>(entry.Page).DayCountLimitIndex);
        });
    }

    void Challenge(SpTaskFightData stage)
    {
        Within(stage.TaskType, 2, 4);
        Link<ThemeData>(stage.ThemeID);
        Link<ZZZ_MapData>(stage.MapID);
        Reward(stage.BreakDropID);
        MayReward(stage.FirstDrop);
        bool isBoss = stage.TaskType == (int)ConfigInGame.TaskType.Task_Coin;
        // The stage's own level and star columns count for bosses alone. Other stages are checked
        // with 1 and 1, whatever their row says.
        Fight(stage.EnimyDGroupTag, stage.Index, isBoss ? stage.EnimyLevelAdd : 1, isBoss ? stage.EnimyStarAdd : 1);
        // The last in the order of the table, which need not be the last wave.
        if (isBoss) Expect(Groups[stage.EnimyDGroupTag].Last().CreatureID.Value is >= 6200 and < 6290, "the last creature of the group must be a boss");
    }

    void Week(AdventurePlayData week)
    {
        // The seven columns mean different things by week: in week 1 they hold keys of
        // SpTaskItemData, in the others tags of enemy groups. A tag in the range of the lists is
        // refused before Fight, which would otherwise take it for a list.
        foreach (var (day, value) in new[] { week.date1, week.date2, week.date3, week.date4, week.date5, week.date6, week.date7 }.Index())
        {
            string column = $".date{day + 1}";
            if (week.id == 1) Expect(Find<SpTaskItemData>(value)?.Page.Value == BossPage,
                $"SpTaskItemData has no row {value} on the page of the bosses", column);
            else if (value <= LastList) AtLeast(value, LastList + 1, column);
            else Fight(value, 0, week.id == 2 ? MonstersLevelBonus : 1, 1, column, column, column);
        }
    }

    /// <summary>A group that code names itself, for a day on which the week's plan gives it none.</summary>
    void FallBack(int tag, int levels)
    {
        ExpectOf<ZZZ_EnimyData>(Groups.Contains(tag), $"must have the group {tag}, which a challenge falls back on");
        // Runs Fight once, with the group's first enemy as the row to complain about. If the group
        // is missing, Take gives nothing and the line above is the one complaint.
        Named<ZZZ_EnimyData>([.. Groups[tag].Take(1).Select(enemy => enemy.enimyID)], _ => Fight(tag, 0, levels, 1, ".roomTag", ".AddLv", ".AddStar"));
    }

    /// <summary>
    /// PropID, PropNum and PropWeight run in parallel: the same place in each describes one reward.
    /// </summary>
    void Tiers<T>() where T : DamageTier<T>
    {
        Numbered<T>();
        Each<T>(tier =>
        {
            Positive(tier.DamageValue);
            Filled(tier.PropID);
            Final(tier.PropID);
            Length(tier.PropNum, tier.PropID.Length);
            Positive(tier.PropNum);
            Length(tier.PropWeight, tier.PropID.Length);
            Positive(tier.PropWeight);
        });
    }

    /// <summary>Every enemy of a stage exists at the level and star at which it will stand there.</summary>
    void Fight(int tag, int stage, int levels, int stars,
        [Source(nameof(tag))] string ofTag = "", [Source(nameof(levels))] string ofLevels = "", [Source(nameof(stars))] string ofStars = "")
    {
        // The stage's number picks the group: with the turns 1200 and 1201, stage 5 gets 5 % 2 = 1
        // and so 1201. If there is no such list the tag stays as it is, and the next line reports
        // it. The Source parameters take the caller's own argument text as the column to blame;
        // callers whose arguments are mere locals pass a column name instead.
        if (tag <= LastList && Find<EnimyDGroupData>(tag) is { } list && Turns(list.Groups) is [_, ..] turns) tag = turns[stage % turns.Length];
        Expect(Groups.Contains(tag), $"there is no enemy group {tag}", ofTag);
        Expect(Groups[tag].All(enemy => enemy.AddLv + levels is >= 1 and <= Formulas.HighestLevel),
            $"the enemies' levels must be from 1 to {Formulas.HighestLevel}", ofLevels);
        // The key of the stats is the physics group times 100 plus the star: group 12 at star 3
        // looks for 1203. The star is the enemy's own plus the stage's, and the lookup happens
        // only when that is from 1 to 10.
        Expect(Groups[tag].All(enemy => enemy.AddStar + stars is >= 1 and <= 10 and var star
            && Find<PhysiqueStarData2>(Get<CreatureData>(enemy.CreatureID).PhysicsGroupID * 100 + star) != null), "an enemy has no stats at its star", ofStars);
    }

    static int[] Turns(Xint[] groups) => [.. Plain(groups).AsSpan().TrimEnd(0)];
}
