/*
 * Checks deeds that are agreed to at one moment and carried out at a later one, when the roster
 * may have changed, and deeds whose upload the server refuses. Busy starts a slow upload that
 * later deeds must wait for, while EventModule's Hold stops them until the test calls the release
 * it returns. Approach, AskToJoin and Choose walk through the pages up to the last key, so that
 * each test can press it at the moment it needs. Results are read both from the data and from the
 * windows the player sees.
 */
namespace Client.Tests;

/// <summary>What the player has agreed to has its turn only after an older upload, or is refused by the server.</summary>
public sealed class LateDeedTests : GrowthTest
{
    const int Shared = 10, Errand = 1;

    public LateDeedTests()
    {
        Planted.Row(SpTaskUIData.Get(7), row => row.UnlockLevel = 39);
        Planted.Row(ResonanceCrystal.Get(1), row => row.level = 39);
        Some.Change(() => DataModule.MainLv = 40);
        // Four lenders, of whom the lowest sets the shared level of 10. The roster is empty before
        // this, so a test that adds three heroes has seven.
        Band(Rhea, 2, 30, 25, 20, Shared);
    }

    /// <summary>He has cost 100 + 200 gold, and the shared level would have cost 4,500.</summary>
    [Theory]
    [InlineData("reset")]
    [InlineData("dismissal")]
    public void WhoTakesHisSeatWhileTheQuestionStandsGivesBackOnlyHisOwnLevels(string deed)
    {
        // Takes the other returns of a dismissal away, so that the gold compared below comes from
        // levels alone.
        Planted.Row(HeroResolve.Get(2), row => row.Rare = row.Epic = row.Legendary = 0);
        int id = Band(Pepper, 2, 3, 1)[0];
        Some.Change(() => DataModule.Diamond = ResetPrice);
        JoinLate(id);
        var window = Visit(id);
        game.Tap(deed == "reset" ? window.ResetLvBtn : window.ResolveBtn);
        game.Run(0.5f);
        // The question is still open when the seat is taken, so the answer meets a hero whose
        // shown level is now 10 and not 3.
        game.RunUntil(() => DataModule.GetHeroData(id)!.isResonance);

        game.Answer();
        game.Run(2);

        Assert.Equal((300, deed == "reset" ? 1 : null), ((int)DataModule.Gold, DataModule.GetHeroData(id)?.level));
    }

    [Fact]
    public void TheKeysGoWhenTheHeroTakesHisSeat()
    {
        int id = Band(Pepper, 2, 3, 1)[0];
        JoinLate(id);
        var window = Visit(id);
        // The upload started by JoinLate takes four seconds, so the hero has not sat down yet and
        // can still be levelled.
        Assert.True(window.UpGradeBtn.Live);

        // Longer than the four seconds of the upload, so the seat is taken while the window stays
        // open.
        game.Run(5);

        Assert.True(window.ResonanceInfo.Active);
        Assert.False(window.UpGradeBtn.Live || window.ResetLvBtn.Live || window.ResolveBtn.Live);
    }

    [Fact]
    public void WhoSitsDownAfterTheSharedLevelHasRisenIsShownAtTheNewOne()
    {
        int id = Band(Pepper, 2, 3, 1)[0];
        // Exactly the price of one step from 10 to 11 for the lowest lender.
        Some.Change(() => DataModule.Gold = 100 * Shared);
        var question = AskToJoin(id);
        var release = EventModule.Instance.Hold();
        Press(question.OKBtn);
        // Runs while the agreed seat is still held back, so the shared level is 11 by the time the
        // guest sits down.
        HeroActions.LevelUp(Resonance.CrystalSacrificeId[^1], 1);

        release();
        game.Run(1);

        Assert.Equal(Shared + 1, Resonance.LevelResonance);
        // The window must show the power at level 11, not the one worked out when the player
        // agreed.
        Assert.Equal($"{DataModule.GetHeroData(id)!.GetCE()}", game.Window<HeroResonanceShowFrame>().newPart.Panel.CEText.Value);
    }

    [Fact]
    public void AHelperWhoWasSentOnAnErrandMeanwhileIsNotUsedUp()
    {
        // Three doubles of star 1: the first is to rise, and the other two are the helpers it
        // needs.
        int[] ids = Band(Linnet, 1, 9, 1, 1);
        Planted.Row(DisPatchData.Get(Errand), task =>
        {
            // One hero of one star and of Linnet's element is enough, and no career is asked for,
            // so any of the three could be sent.
            task.People = task.RequiredStars = 1;
            task.RequiredElement = [(Xint)DataModule.GetHeroData(ids[0])!.ele()];
            task.RequiredOccupation = [];
        });
        // Puts the same errand on all three notes, so the first note is sure to carry it.
        Some.Change(() => DataModule.DispatchList = [.. Enumerable.Repeat($"{Errand}-0-0-0", 3)]);
        var page = OpenPage();
        Choose(page, ids);
        Press(page.BtnStarUp);
        var release = EventModule.Instance.Hold();
        // Agreed, but held back until the release, which leaves time to send a helper away.
        Press(game.Window<HeroStarUpAskFrame>().OKBtn);

        DisPatchUI.Show();
        game.Run(0.7f);
        var board = game.Page<DisPatchUI>();
        Press(board.Notes[0].ItemParent.Children[0].Get<Button>()!);
        Press(board.HeroParent.AllBelow<DisPatchSelectItem>().Single(card => card.HeroID == ids[2]));
        Press(board.OkBtn);
        Press(board.Notes[0].SendBtn);
        release();
        game.Run(2);

        Assert.Equal([ids[2]], ErrandBoard.At(0).Heroes);
        // The whole star-up falls through: nobody is used up, and the first hero stays at star 1.
        Assert.Equal([1, 1, 1], HeroModule.Owned(ids).Select(hero => hero.s));
        Assert.False(game.Shows(FrameEnum.LoadingFrame) || game.Shows(FrameEnum.HeroStarUpAskFrame));
    }

    [Fact]
    public void TheQuestionOfABetterSkillLeavesWithItsHero()
    {
        // Starts at 27, so the hold gains 28 and 29 and then asks about the skill of level 30.
        int id = Given(SkillLevel - 3, gold: 90_000);
        Busy();
        game.Tap(Visit(id).ResolveBtn);
        // Agrees to the dismissal, which now waits behind the slow upload while the hero can still
        // be visited and levelled.
        game.Answer();
        game.Run(0.5f);
        game.Hold(Visit(id).UpGradeBtn.Node, seconds: 1);
        Assert.True(game.Shows(FrameEnum.HeroSkillLvUpFrame));

        // The return window tells that the dismissal has been carried out, and the windows of the
        // hero who is gone must have closed with it.
        game.RunUntil(() => game.Shows(FrameEnum.StarUpReturnFrame));

        Assert.False(game.Shows(FrameEnum.HeroSkillLvUpFrame) || game.Shows(FrameEnum.HeroDetailFrame));
    }

    [Theory]
    [InlineData("reset", FrameEnum.StarUpReturnFrame)]
    [InlineData("dismissal", FrameEnum.StarUpReturnFrame)]
    [InlineData("star-up", FrameEnum.HeroStarUpShowFrame)]
    [InlineData("every star-up", FrameEnum.GetItemsFrame)]
    [InlineData("every star-up", FrameEnum.StarUpReturnFrame)]
    [InlineData("seat", FrameEnum.HeroResonanceShowFrame)]
    [InlineData("first meeting", FrameEnum.GetItemsFrame)]
    public void WhatADeedGaveIsShownAlsoWhenItsUploadIsRefused(string deed, FrameEnum result)
    {
        int[] ids = Band(Linnet, 1, 9, 3, 1);
        Some.Change(() => DataModule.Diamond = ResetPrice);
        var (key, agrees) = Approach(deed, ids);
        // The way to the key may upload as well. Saving first lets the refusal fall on the deed
        // itself.
        Save();
        game.Server.Spoil(Uploads, Faults.Result(0));

        game.Tap(key);
        if (agrees) game.Answer();
        game.Run(4);

        Assert.True(game.Shows(result));
        Assert.False(game.Shows(FrameEnum.LoadingFrame) || game.Shows(FrameEnum.HeroStarUpAskFrame));
    }

    [Fact]
    public void ALevelIsShownAtHomeAlsoWhenItsUploadIsRefused()
    {
        // The purse pays for one step from 1 to 2, so the figure at home can end in 2 only by this
        // tap.
        int id = Given(level: 1, gold: 100);
        Some.Team(DataModule.GetHeroData(id));
        GameController.Instance.CreateFakeCreatures();
        var window = Visit(id);
        game.Server.Spoil(Uploads, Faults.Result(0));

        game.Tap(window.UpGradeBtn);
        game.Tap(window.BackBtn);
        game.Run(1);

        Assert.EndsWith("2", game.Stage.Root.AllBelow<FakeCreatureUI>().Single().LvText.Value);
    }

    [Theory]
    [InlineData("dismissal")]
    [InlineData("star-up")]
    [InlineData("a gift")]
    public void TheHeroListHearsWhoeverComesOrGoesWhileItIsOpen(string deed)
    {
        int[] ids = Band(Linnet, 1, 9, 3, 1);
        // A gift needs no key and comes when this is called. For the other deeds it is replaced by
        // the release of a deed already agreed to.
        var release = () => Some.Items(Pepper, 1);
        if (deed != "a gift")
        {
            var (key, agrees) = Approach(deed, ids);
            release = EventModule.Instance.Hold();
            Press(key);
            if (agrees) game.Answer();
            game.Run(0.5f);
        }
        game.Tap(ZovFrameManager.Instance!.bottom!.HeroListTog);
        game.Run(0.5f);
        var list = game.Page<HeroListUI>();

        release();
        game.Run(3);

        // Four lenders and three Linnets make seven. A dismissal leaves six and a star-up five, so
        // an unchanged count would mean that nothing had happened.
        Assert.NotEqual(7, DataModule.HeroCount);
        Assert.Equal($"{DataModule.HeroCount}/{DataModule.HeroListMax}", list.NumText.Value);
    }

    [Fact]
    public void ALevelThatIsSavedLateLeavesTheChoiceForAStarUpAlone()
    {
        int[] ids = Band(Linnet, 1, 9, 1, 1);
        // Pays for one step from 9 to 10.
        Some.Change(() => DataModule.Gold = 900);
        var window = Visit(ids[0]);
        game.Server.Spoil(Uploads, Faults.Late(6));
        game.Tap(window.UpGradeBtn);
        Press(window.BackBtn);
        game.Tap(ZovFrameManager.Instance!.bottom!.HeroStarUpTog);
        game.Run(0.5f);

        Choose((HeroStarUpNew)Manage.pagesStarUp, ids[..2]);
        // Long enough for the late answer to arrive while the choice stands, which must not clear
        // it.
        game.Run(6);

        Assert.Equal((ids[0], ids[1]), (Stars.UpStarHeroId, Stars.MatHeroIDs[0]));
    }

    /// <summary>Walks up to the key that does it, and tells whether a question follows.</summary>
    (Component Key, bool Agrees) Approach(string deed, int[] ids)
    {
        switch (deed)
        {
            case "reset": return (Visit(ids[0]).ResetLvBtn, true);
            case "dismissal": return (Visit(ids[0]).ResolveBtn, true);
            case "seat": return (AskToJoin(ids[0]).OKBtn, false);
            case "every star-up": return (game.Enter<HeroResonanceOneKeyFrame>(OpenPage().BtnStarUpDeep).btnEvolve, false);
            case "first meeting":
                // Marks the creature as newly met, so that the collection window has a reward to
                // give.
                Some.Change(() => Heroes.NewHeroCheck(Linnet, change: true));
                HeroCollectFrame.Show(DataModule.GetHeroData(ids[0])!);
                game.Run(0.5f);
                return (game.Window<HeroCollectFrame>().GetRewardBtn, false);
            default:
                var page = OpenPage();
                Choose(page, ids);
                Press(page.BtnStarUp);
                // With helpers of levels 3 and 1 a question comes before the star-up window. The
                // errand test has helpers of level 1 and meets none.
                game.Answer();
                game.Run(0.5f);
                return (game.Window<HeroStarUpAskFrame>().OKBtn, false);
        }
    }

    /// <summary>From now on actions wait for the answer to an upload.</summary>
    void Busy()
    {
        // Comes before the fault is set, or the set-up's own upload could be the one that is
        // delayed.
        Save();
        game.Server.Spoil(Uploads, Faults.Late(4));
        EventModule.Instance.InOneUpload(() => DataModule.Egg++);
    }

    void Choose(HeroStarUpNew page, int[] ids)
    {
        // The order matters: the first id becomes the hero who rises, and the others become
        // helpers. The cells are looked up anew for each press.
        foreach (int id in ids)
            Press(page.loopScrollRect.Cells.Select(cell => cell.Get<StarUpItemMini>()!).Single(cell => cell.hid == id));
    }

    HeroResonanceAskFrame AskToJoin(int id)
    {
        // Opens the first slot, picks the hero from the list and stops at the question, so the
        // caller decides when to agree.
        OpenPage();
        Press(Manage.toggleResonance);
        var slot = ((HeroResonanceNew)Manage.pagesResonance).looScrollRect.Cells[0].Get<ResonanceSpaceMini>()!;
        var list = game.Enter<ResonanceSelectUI>(slot);
        game.Tap(list.loopScrollRect.Cells.Single(cell => cell.Get<ResonanceSelectVirtual>()!.HeroId == id));
        return game.Enter<HeroResonanceAskFrame>(list.resonanceBtn);
    }

    /// <summary>He sits down only while the player is on another page.</summary>
    void JoinLate(int id)
    {
        var question = AskToJoin(id);
        // After the walk to the question, so that only the agreement has to wait.
        Busy();
        Press(question.OKBtn);
        game.Tap(ZovFrameManager.Instance!.bottom!.HeroListTog);
        game.Run(0.5f);
    }
}
