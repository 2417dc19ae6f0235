/*
 * Plays a new player's first sessions through a Newcomer driver and compares the guide steps it
 * recorded with one expected order. Each test first sets the disturbance on the driver, such as a
 * skip, a quit or a defeat, then lets PlayTo run the game, and finally reads both the driver's
 * record and the game's static modules. A NewPage step marks the end of the lessons, so most
 * comparisons cut or filter the record there.
 */
using static ZovFramework.GuideStep;

namespace Client.Tests;

public sealed class NewcomerTests
{
    const int Goal = 15;

    /// <summary>
    /// Compared as a sequence, so the order counts as much as the content.
    /// </summary>
    static readonly int[] Lessons =
    [
        FirstTouch, SecondTouch, ThirdTouch, SpecialUsed, GuideStep.Machine, Fight, LineUp, Hero, LevelUp, HeroClose,
        FightAgain, DrawTab, FirstDraw, CardBack, Home,
    ];

    public static TheoryData<int> EveryStep => [.. Lessons];

    /// <summary>
    /// Counts owned heroes, not kinds, so a second copy of the same creature would give 2.
    /// </summary>
    static int Snows => DataModule.GetHeroDataDic().Values.Count(hero => CreatureData.Get(hero.c).PrefabPath.EndsWith("/snow"));

    [Fact]
    public void ANewcomerIsLedThroughEveryLessonAndTravelsOnToTheSecondCountry()
    {
        string album = Path.GetFullPath("../../../newcomer", AppContext.BaseDirectory);
        if (Directory.Exists(album)) Directory.Delete(album, recursive: true);
        using var player = new Newcomer { Album = Directory.CreateDirectory(album).FullName };

        player.PlayTo(Goal - 2);
        var second = DataModule.GetTeamHeroes()[1];
        int stars = second.s;
        // The hero to be raised comes first; the spares are the other owned heroes of the same
        // creature, told apart by their id.
        player.StarUp([second, .. DataModule.GetHeroDataDic().Values.Where(spare => spare.c == second.c && spare.id != second.id)]);
        player.PlayTo(Goal);

        Assert.Equal(Lessons, player.Steps.TakeWhile(step => step != NewPage));
        Assert.Equal((1, stars + 1), (Snows, (int)DataModule.GetHeroData(second.id)!.s));
        // Except leaves the stations that were never visited; further stations in the record do no
        // harm.
        Assert.Empty(((string[])["EquipNewShowFrame", "HeroNewShowFrame", "CheckinFrame", "timeline-4s", "guide-101"]).Except(player.Stations));
    }

    [Theory]
    [InlineData(GuideStep.Machine)]
    [InlineData(LineUp)]
    [InlineData(LevelUp)]
    [InlineData(FirstDraw)]
    [InlineData(CardBack)]
    public void WhoeverSkipsTheGuideIsLeftAloneAndGetsSnowOnce(int step)
    {
        using var player = new Newcomer { SkipsAt = step };

        player.PlayTo(Goal);

        // For LineUp the six lessons before it are expected, FirstTouch to Fight. Where searches
        // the whole record, so a lesson that came back after the skip would fail here.
        Assert.Equal(Lessons.TakeWhile(lesson => lesson != step), player.Steps.Where(lesson => lesson != NewPage));
        Assert.Equal(1, Snows);
    }

    [Fact]
    public void WhoeverFindsTheFreeDrawBeforeItsLessonStillMeetsSnow()
    {
        using var player = new Newcomer();
        player.PlayTo(4);
        // Uses up the free draw between two stretches of play, so its lesson later has to manage
        // without it.
        Some.Change(() => TimeLeftCountModule.Instance.Use(ConfigInGame.Lottery_One_Free_Daily_ID));

        player.PlayTo(7);

        Assert.Equal(Lessons, player.Steps.TakeWhile(step => step != NewPage));
        Assert.Equal((1, false), (Snows, LotteryModule.Instance.IsFreeDaily()));
    }

    [Fact]
    public void DefeatsCostNoLesson()
    {
        using var player = new Newcomer { Loses = [1, 2, 3, 4, 5, 10] };

        player.PlayTo(Goal);

        // An empty list proves that the planned defeats really took place; otherwise the test
        // could pass without one.
        Assert.Empty(player.Loses);
        Assert.Equal(Lessons, player.Steps.TakeWhile(step => step != NewPage));
    }

    [Fact]
    public void ABandThatWasNeverArrangedByHandIsStillThereTheNextMorning()
    {
        using var player = new Newcomer();
        player.PlayTo(Goal + 2);

        player.Sleep();

        Assert.All(GameController.Instance.FakeCreatueList, Assert.NotNull);
    }

    [Theory]
    [MemberData(nameof(EveryStep))]
    public void WhoeverClosesTheGameAtAStepIsLedOnTheNextMorning(int step)
    {
        using var player = new Newcomer { QuitsAt = [step] };

        player.PlayTo(Goal);

        Assert.Empty(player.QuitsAt);
        Assert.Contains(FirstDraw, player.Steps);
        Assert.Equal(1, Snows);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void AMessageInTheMiddleOfEachStepCostsNoLessonButThatOfTheFight(bool quick)
    {
        using var player = new Newcomer { LosesLineAt = [.. Lessons], IsQuick = quick };

        player.PlayTo(LogicModule.EndLevel + 1);

        Assert.Empty(player.LosesLineAt);
        // Of the 15 lessons, the slow player is expected to miss just SpecialUsed, while the quick
        // one gets them all.
        Assert.Equal(Lessons.Where(step => quick || step != SpecialUsed), player.Steps.TakeWhile(step => step != NewPage));
        Assert.Equal(1, Snows);
    }
}
