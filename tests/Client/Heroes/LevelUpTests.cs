/*
 * Checks levelling on the hero's page: holding and tapping the key, the refusals, breakthroughs,
 * skill questions and the guide. The page shows a gained level at once, while the record and the
 * purse may change only later, so many tests compare the text on the page with LevelOf. Uploads
 * are slowed, refused or held back, and the game is left or restarted, to show that no level is
 * lost and no gold is spent twice. The expected numbers follow from the prices and caps that
 * HeroTest plants.
 */
namespace Client.Tests;

public sealed class LevelUpTests : HeroTest
{
    /// <summary>
    /// Ways for the draw's request to end. The refused one hands Late a reply of Result(0) in place
    /// of the server's own, so the refusal also takes its eight seconds.
    /// </summary>
    static readonly Dictionary<string, Fault> Fates = new()
    {
        ["late"] = Faults.Late(8),
        ["lost"] = Faults.NoConnection,
        ["refused"] = (transfer, serve) => Faults.Late(8)(transfer, () => Faults.Result(0)(transfer, serve).Result),
    };

    [Fact]
    public void AHoldShowsEachLevelAtOnceAndSavesAllInOneUpload()
    {
        // 100 + 200 + 300 + 400 + 500 gold, exactly the five steps from 1 to 6.
        int id = Given(level: 1, gold: 1500);
        var window = Visit(id);

        game.Hold(window.UpGradeBtn.Node, seconds: 1);
        // Read right after the hold: the page is at 6 while the record is still at 1.
        Assert.Equal(($"Lv.6 / {Cap}", 1), (window.detailPart.LvText.Value, LevelOf(id)));
        Assert.Equal(5, game.Heard.Count(sound => sound.EndsWith("level_tick")));
        game.Run(1);

        Assert.Equal((6, 0), (LevelOf(id), (int)DataModule.Gold));
        // Five levels, but one upload for the whole hold.
        Assert.Single(game.Server.Paths, Uploads);
    }

    [Theory]
    [InlineData(1, 599, 2, 3, "tips_no_gold_underlimit")]
    [InlineData(DustLevel - 1, 9000, 2, DustLevel, "tips_no_dust_underlimit")]
    [InlineData(Cap - 1, 9000, 2, Cap, "tips_star_up_text")]
    [InlineData(Cap - 1, 9000, 8, Cap, "lv_max_text")]
    public void ARefusalEndsTheHoldSaysWhyAndKeepsTheLevelsBeforeIt(int level, int gold, int star, int reached, string said)
    {
        // With 599 gold two steps cost 300 and leave 299, one short of the third. From 19 the
        // first step is paid, and then the dust is missing. In the last two cases the gold would
        // reach further, so it is the cap that stops, with another text at the highest star.
        int id = Given(level, gold, star: star);

        game.Hold(Visit(id).UpGradeBtn.Node, seconds: 2);

        // Said once, although the key is held on after the refusal.
        Assert.Equal([said], game.Said);
        Assert.Equal(reached, LevelOf(id));
        var page = game.Window<HeroDetailFrame>();
        Assert.Equal(reached < Cap, page.UpGradeBtn.Interactable);
        // Who levels tap by tap reads it on the key.
        Assert.Equal(said == "tips_star_up_text", page.StarUpHint.Live);
    }

    /// <summary>Of ten thousand health one level's three percent are lost in the short form.</summary>
    [Fact]
    public void ABreakthroughShowsWhatItHasAdded()
    {
        var hero = Some.Hero(Rhea, star: 4);
        while (Heroes.GetLevelUpPropertyData(hero.id, hero.l - 1).maxhp < 10_000) hero.l++;

        // The window compares the level before with the present one, so the loop above raises l
        // until even the level before has 10,000 health.
        Heroes.ShowHeroBreakThroughFrame(hero);
        game.Run(0.5f);

        var window = game.Window<HeroBreakThroughFrame>();
        Assert.NotEqual(window.BeforeDetail.HpText.Value, window.AfterDetail.HpText.Value);
    }

    [Fact]
    public void LevelsHeldOnASlowLineAreAllKeptAndNeverCostMoreThanThereIs()
    {
        // The sum of 100 to 600, which takes the hero from 1 to 7 and leaves nothing.
        int id = Given(level: 1, gold: 2100);
        var window = Visit(id);
        game.Server.Spoil(Uploads, Faults.Late(4), Faults.Late(4));

        for (int hold = 0; hold < 3; hold++)
        {
            // Each short hold gains two levels, so three holds use up the purse while the answers
            // are still on their way.
            game.Hold(window.UpGradeBtn.Node, seconds: 0.3f);
            game.Run(0.7f);
        }
        // Asks for one level more than the purse can pay, which must change nothing.
        HeroActions.LevelUp(id, 1);
        game.Settle();

        Assert.Equal(($"Lv.7 / {Cap}", 0), (window.detailPart.LvText.Value, (int)DataModule.Gold));
        // Loads the game again to show that the levels were saved and not only shown.
        game = game.Reopen();
        Assert.Equal(7, LevelOf(id));
    }

    [Fact]
    public void NoHatReachesTheMottoAboveIt()
    {
        var page = Visit(Given(level: 1)).detailPart;
        var motto = page.hero_desc.Node;
        Assert.All(CreatureData.All.Where(row => row.isHero), hero =>
        {
            page.IconImg.Show(hero);
            // The figure needs a frame to take its place before its top is measured.
            game.Frame();
            var top = page.IconImg.Feet.GetBelow<Showcase>()!.Stand.Children[0].Find("toppoint")!.WorldPosition;
            // Both points are compared in the motto's own coordinates, so the top of the hat has
            // to lie below the motto's corner. The name tells which hero failed.
            Assert.True(motto.ToLocal(new(top.X, top.Y)).Y < motto.Area!.Corner.Y, hero.Name);
        });
    }

    [Theory]
    [InlineData("back")]
    [InlineData("turn")]
    [InlineData("quit")]
    public void ALevelSurvivesLeavingRightAfterIt(string way)
    {
        int id = Given(level: 1, gold: 100);
        var window = Visit(id);

        game.Tap(window.UpGradeBtn);
        if (way == "back") game.Tap(window.BackBtn);
        else if (way == "turn") ZovFrame.TurnFrame(FrameEnum.HomeUI);
        else game = game.Reopen();
        // After quitting, this runs the new game, so the level read below is the one that was kept
        // and loaded.
        game.Run(1);

        Assert.Equal(2, LevelOf(id));
    }

    [Fact]
    public void ABreakthroughStopsTheHoldAndTakesItsDust()
    {
        // Enough gold for several levels beyond 21 and dust for just one breakthrough, so only the
        // breakthrough itself can end the hold there.
        int id = Given(DustLevel - 1, gold: 9000, dust: Dust);
        Some.Piece(EquipModule.Instance.GetCreatureEquip(DataModule.GetHeroData(id)!.c)[0], 3);
        var page = Visit(id);

        game.Hold(page.UpGradeBtn.Node, seconds: 2);

        var window = game.Window<HeroBreakThroughFrame>();
        // A piece of the hero's equipment is owned, so both windows have to count it in the power.
        Assert.Equal(page.detailPart.CEText.Value, window.AfterDetail.CEText.Value);
        Assert.Equal(("Lv.20", "Lv.21"), (window.BeforeDetail.Item.LvText.Value, window.AfterDetail.Item.LvText.Value));
        Assert.False(window.SkillParent.Active || Heroes.isBreakThough);
        // The steps from 19 and 20 cost 1,900 and 2,000 gold, and the second one also takes the
        // dust.
        Assert.Equal((21, 9000 - 1900 - 2000, 0), (LevelOf(id), (int)DataModule.Gold, DataModule.Dust));
    }

    [Theory]
    [InlineData(true, SkillLevel)]
    [InlineData(false, SkillLevel - 1)]
    public void TheSkillWindowSavesTheLevelsThatLedToItOnEitherAnswer(bool take, int reached)
    {
        int id = Given(SkillLevel - 3, gold: 9000);
        // Gains 28 and 29 and stops at the question before 30, with 5,500 of the 9,000 gold spent.
        game.Hold(Visit(id).UpGradeBtn.Node, seconds: 2);
        var window = game.Window<HeroSkillLvUpFrame>();

        game.Tap(take ? window.UpgradeBtn : window.BackBtn);
        game.Run(1);

        Assert.Equal(reached, LevelOf(id));
        Assert.Equal(take, game.Shows(FrameEnum.HeroBreakThroughFrame));
        // Level 30 is the only skill step crossed, so one skill is shown.
        if (take) Assert.Single(game.Window<HeroBreakThroughFrame>().SkillParent.Children);
    }

    [Theory]
    [InlineData("turn")]
    [InlineData("quit")]
    public void AQuestionThatIsNeverAnsweredKeepsTheLevelsThatLedToIt(string way)
    {
        int id = Given(SkillLevel - 3, gold: 9000);
        game.Hold(Visit(id).UpGradeBtn.Node, seconds: 1);
        Assert.True(game.Shows(FrameEnum.HeroSkillLvUpFrame));

        // Either way the question goes unanswered, which counts as no: 28 and 29 are kept and 30
        // is not taken.
        if (way == "turn") ZovFrame.TurnFrame(FrameEnum.HomeUI);
        else game = game.Reopen();
        game.Run(1);

        Assert.Equal(SkillLevel - 1, LevelOf(id));
    }

    [Fact]
    public void LevelsGainedWhileADrawIsOutStayInSightAndArePaidAfterIt()
    {
        int id = Given(level: 1, gold: 1000);
        var window = Visit(id);
        // From here nothing is saved until the release, so the record stays at 1 while the page
        // counts on.
        var release = EventModule.Instance.Hold();

        game.Hold(window.UpGradeBtn.Node, seconds: 0.3f);
        game.Run(1);
        Assert.Equal(($"Lv.3 / {Cap}", 1), (window.detailPart.LvText.Value, LevelOf(id)));
        // The second hold goes on from the shown level 3 and pays 300 and 400, which with the
        // first 300 makes the whole purse.
        game.Hold(window.UpGradeBtn.Node, seconds: 0.3f);
        game.Run(1);
        release();
        game.Run(1);

        Assert.Equal(($"Lv.5 / {Cap}", 5, 0), (window.detailPart.LvText.Value, LevelOf(id), (int)DataModule.Gold));
    }

    /// <summary>The purse pays for the first hero's two levels, and for two of the three that the second asks for.</summary>
    [Theory]
    [InlineData("late", 1, 899, "tips_no_gold_underlimit")]
    [InlineData("lost", 1, 899, "tips_no_gold_underlimit")]
    [InlineData("refused", 1, 899, "tips_no_gold_underlimit")]
    [InlineData("late", DustLevel - 1, 90_000, "tips_no_dust_underlimit")]
    public void LevelsOfTwoHeroesWhileADrawIsOutNeverCountTheSameMoney(string answer, int level, int gold, string said)
    {
        // The second call sets the purse for both heroes. With 899 gold the first takes 300, and
        // of the 599 left the second pays 300 and lacks one gold for a third level. In the dust
        // case the first uses up the only dust.
        int first = Given(level), second = Given(level, gold, Dust);
        game.Server.Spoil("user/card/draw", Fates[answer]);
        // The draw is still out while both heroes are levelled, so their gold is promised but not
        // yet taken.
        GrantModule.Instance.Draw(1, free: true, (_, _) => { }, null);

        game.Hold(Visit(first).UpGradeBtn.Node, seconds: 0.3f);
        game.Run(1);
        ZovFrame.TurnFrame(FrameEnum.HomeUI);
        game.Run(0.5f);
        game.Hold(Visit(second).UpGradeBtn.Node, seconds: 1);
        Assert.Equal([said], game.Said);
        string seen = game.Window<HeroDetailFrame>().detailPart.LvText.Value;
        // The limit leaves room for the delayed and failed requests to be worked off.
        game.Settle(limit: 90);

        // What the page promised for the second hero must be what was saved in the end.
        Assert.Equal((level + 2, seen), (LevelOf(first), $"Lv.{LevelOf(second)} / {Cap}"));
    }

    /// <summary>The purse pays for two levels of the first hero, and then for none of either.</summary>
    [Fact]
    public void NoArrowAtHomeOffersALevelWhoseGoldIsSpokenFor()
    {
        int first = Given(level: 1), second = Given(level: 1, gold: 350);
        Some.Team(DataModule.GetHeroData(first), DataModule.GetHeroData(second));
        GameController.Instance.CreateFakeCreatures();
        ZovFrame.TurnFrame(FrameEnum.HomeUI);
        game.Run(1);
        Assert.Equal([true, true], Arrows());
        // Never released here, so the arrows must reckon with gold that is promised but still in
        // the purse.
        EventModule.Instance.Hold();

        game.Hold(Visit(first).UpGradeBtn.Node, seconds: 0.3f);
        ZovFrame.TurnFrame(FrameEnum.HomeUI);
        game.Run(1);

        // Two levels cost 300, and the 50 left pay neither the first hero's 300 nor the second's
        // 100.
        Assert.Equal([false, false], Arrows());

        IEnumerable<bool> Arrows() => game.Stage.Scene.AllBelow<FakeCreatureUI>().Select(figure => figure.UpgradeBtn.Node.Active);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void ALevelGainedWhileAClaimIsOutSurvivesClosingAndRestarting(bool restarts)
    {
        int id = Given(level: 1, gold: 100);
        var window = Visit(id);
        // The claim is never released, so the level has to outlast the end of the session without
        // it.
        EventModule.Instance.Hold();
        game.Tap(window.UpGradeBtn);

        if (restarts)
        {
            // Restarts within the same game, while Reopen below goes on with a new one.
            RootModule.Restart();
            game.ArriveAgain();
        }
        else game = game.Reopen();
        game.Run(1);

        Assert.Equal(2, LevelOf(id));
    }

    [Fact]
    public void TheGuideHearsEveryTapOfAnImpatientNewcomer()
    {
        int id = Given(level: 1, gold: 9000);
        var window = Visit(id);
        Guided.Reach(GuideStep.LevelUp);
        game.Run(1);

        // Four quick taps have to give four levels, from 1 to 5, even though the guide is
        // listening to each.
        for (int tap = 0; tap < 4; tap++)
        {
            game.Tap(window.UpGradeBtn);
            game.Run(0.15f);
        }
        game.Run(1);

        Assert.Equal(5, LevelOf(id));
    }

    [Fact]
    public void TheGuideGivesOneLevelAPressAndEndsAtTheFifth()
    {
        int id = Given(level: 3, gold: 9000);
        var window = Visit(id);
        Guided.Reach(GuideStep.LevelUp);
        game.Run(1);

        foreach (int level in (int[])[4, 5])
        {
            Assert.True(LogicModule.Instance.IsPrepared(GuideStep.LevelUp));
            // A hold this long gives five levels without the guide, as the first test shows, but
            // one here.
            game.Hold(window.UpGradeBtn.Node, seconds: 1);
            Assert.Equal(level, LevelOf(id));
        }
        game.Run(1);
        game.Tap(window.BackBtn);
        game.Run(1);

        // The page is closed, and the guide no longer waits for the closing.
        Assert.False(game.Shows(FrameEnum.HeroDetailFrame) || LogicModule.Instance.IsPrepared(GuideStep.HeroClose));
    }
}
