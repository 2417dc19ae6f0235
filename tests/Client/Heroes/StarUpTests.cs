/*
 * Checks the star-up, in which one hero gains a star and his helpers are used up, with the gold
 * from their levels returned. Tests pick heroes on the page with Choose, and Confirm goes on to
 * the last question, leaving its OK button to the test. The one-key window and OneKeyPlan, which
 * pair up doubles by themselves, are checked too. Many tests then break the line, hold the action
 * back or kill the game, and compare stars, number of heroes and gold to see that a star-up
 * happened wholly or not at all.
 */
namespace Client.Tests;

public sealed class StarUpTests : GrowthTest
{
    static HeroStarUpNew StarPage => (HeroStarUpNew)Manage.pagesStarUp;

    /// <summary>
    /// The numbers are places in the helpers array below. Star 1 takes two more Rhea of star 1, so
    /// too few, the same one twice, a Pepper or a Rhea of star 2 are refused. Star 2 accepts a Rhea
    /// and a Pepper of star 2 but no Linnet. At the planted highest star, 8, nothing goes any
    /// further and the code differs.
    /// </summary>
    [Theory]
    [InlineData(1, new[] { 0, 1 }, 0)]
    [InlineData(1, new[] { 0 }, -303)]
    [InlineData(1, new[] { 0, 0 }, -303)]
    [InlineData(1, new[] { 0, 2 }, -303)]
    [InlineData(1, new[] { 0, 3 }, -303)]
    [InlineData(2, new[] { 3, 4 }, 0)]
    [InlineData(2, new[] { 3, 5 }, -303)]
    [InlineData(8, new int[0], -301)]
    public void HelpersMustBeAsManyAndOfTheKindAndStarThatTheRowNames(int star, int[] chosen, int code)
    {
        Planted.Row(CreatureData.Get(Rhea), row => row.MaxStar = 8);
        int[] helpers = [.. Band(Rhea, 1, 1, 1), .. Band(Pepper, 1, 1), .. Band(Rhea, 2, 1), .. Band(Pepper, 2, 1), .. Band(Linnet, 2, 1)];

        // The -1 stands for an empty place, as in the page's own list of helpers, and must not
        // count as one.
        Assert.Equal(code, Heroes.CanStarUp(Some.Hero(Rhea, star: star).id, [.. chosen.Select(place => helpers[place]), -1]));
    }

    [Fact]
    public void AStarUpIsOneUploadAndEndsWithResultAndRefund()
    {
        int[] ids = Band(Rhea, 1, 9, 3, 1);
        var page = OpenPage();
        Choose(ids);

        Press(page.BtnStarUp);
        Assert.Equal(["up_star_tips2"], game.Said);
        game.Answer();
        game.Run(0.5f);
        // Answering the warning has changed nothing yet; the star comes with the second question.
        Assert.Equal(1, DataModule.GetHeroData(ids[0])!.s);
        var question = game.Window<HeroStarUpAskFrame>();
        // Read now, because the window is gone by the time the promised power can be compared with
        // the real one.
        string foretold = question.Total.Then.Value;
        Press(question.OKBtn, wait: 4);

        Assert.Equal(foretold, $"{DataModule.Power}");
        Assert.Single(game.Server.Paths, Uploads);
        Assert.Equal([(ids[0], 2, 9)], DataModule.GetHeroDataDic().Values.Select(hero => (hero.id, hero.s, hero.level)));
        // The helper of level 3 returns 100 + 200 gold and the one of level 1 nothing.
        Assert.Equal((100 + 200, 1), ((int)DataModule.Gold, CoreDataModule.Instance.Get(DataModule.Key_A_upstarnum, 0)));
        Assert.Equal(Heroes.GetAllHerosTotalPower(), DataModule.Power);
        Assert.False(game.Shows(FrameEnum.HeroStarUpAskFrame));
        Press(game.Window<HeroStarUpShowFrame>().OkBtn);
        Assert.Equal("300", game.Window<StarUpReturnFrame>().goldtext.Value.Trim());
        Assert.Equal(1, page.loopScrollRect.Count);
    }

    [Fact]
    public void TheListOffersOnlyWhoCanHelpAndEveryChoiceCanBeTakenBack()
    {
        int[] fire = [.. Band(Rhea, 3, 1), .. Band(Pepper, 3, 1, 1)];
        int[] others = [.. Band(Linnet, 3, 1), .. Band(Rhea, 2, 1)];
        var page = OpenPage();

        Choose(fire[0]);
        // A hero of star 3 takes one helper of his own star, so Linnet and the Rhea of star 2 are
        // masked as soon as he is chosen.
        Assert.Equal(others.Order(), Masked());
        var lights = page.MatStars[0].Node.AllBelow<Image>().Where(light => light.Live).Select(light => light.Node.Name);
        Assert.Equal(["star", "star_half"], lights.Where(name => name.StartsWith("star")));
        Assert.False(page.MatSecondDisplay.Active || page.BtnStarUp.Interactable);
        // The tap on the masked hero has no effect, so the next one still lands in the first
        // place. That completes the row, and the remaining Pepper is masked as well.
        Choose(others[0], fire[1]);
        Assert.Equal([fire[1], -1], Stars.MatHeroIDs);
        Assert.Equal(others.Append(fire[2]).Order(), Masked());
        Assert.True(page.BtnStarUp.Interactable);

        // Giving the helper back frees the other Pepper again; giving back the main hero lifts the
        // masks altogether.
        Press(page.BtnMats[0]);
        Assert.Equal(others.Order(), Masked());
        Press(page.BtnTarget);
        Assert.Empty(Masked());

        // Elements are numbered from 1 and the toggles from 0.
        Press(page.screen.elements[CreatureData.Get(Linnet).Element - 1]);
        Assert.Equal([others[0]], Stars.StarUpListItemDatas.Select(entry => entry.heroId));

        static IEnumerable<int> Masked() =>
            Stars.StarUpListItemDatas.Where(entry => entry.state == StarUpItemState.Mask).Select(entry => entry.heroId).Order();
    }

    [Fact]
    public void TheDoubleThatCompletesAStarUpLightsTheRedPoint()
    {
        Band(Rhea, 1, 1, 1);
        Stars.RefreshData(clearSelectNum: true);
        Assert.Equal(0, RedModule.Instance.GetRedNum("bottom.heroX"));

        // Two Rhea of star 1 are one short of a star-up; this third one completes it.
        Some.Items(Rhea, 1);

        Assert.Equal(1, RedModule.Instance.GetRedNum("bottom.heroX"));
    }

    [Fact]
    public void ALongPressShowsTheHeroWithoutChoosingHimAndTheLastStarIsRefused()
    {
        int id = Some.Hero(Rhea, star: CreatureData.Get(Rhea).MaxStar).id, other = Some.Hero().id;
        OpenPage();

        Choose(id);
        Assert.Equal(["Star_up_max"], game.Toasts);
        game.Run(3);
        game.Hold(Cell(other).Node, 1);
        Assert.True(game.Shows(FrameEnum.HeroDetailFrame));
        // Neither the hero at his last star nor the one held down for his details may have become
        // the chosen hero.
        Assert.False(Stars.ExistUpStarHero);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void AHeroGivenAwayStandsInNoTeamAndNeitherDoesTheHeirOfHisId(bool oneKey)
    {
        int[] ids = Band(Rhea, 1, 5, 1, 1);
        Some.Team(DataModule.GetHeroData(ids[1]), Some.Hero(Linnet));
        // One helper stands in the ordinary team and the other in the fire team, so both lists
        // have to be cleared.
        Some.Change(() => CoreDataModule.Instance.Set(DataModule.Key_FireTeam, new List<int> { 0, ids[2], 0, 0 }));
        var page = OpenPage();

        if (!oneKey) Choose(ids);
        Press(oneKey ? game.Enter<HeroResonanceOneKeyFrame>(page.BtnStarUpDeep).btnEvolve : page.BtnStarUp);
        Assert.Equal(["up_star_tips1"], game.Said);
        game.Answer();
        game.Run(0.5f);
        if (!oneKey) Press(game.Window<HeroStarUpAskFrame>().OKBtn, wait: 4);
        Kill();

        // The new heroes take over the numbers of the two helpers. An entry left in a team would
        // now point to them.
        Assert.Equal(ids[1..], Band(Pepper, 1, 1, 1));
        DataModule.RefreshKeyTeamList();
        Assert.Empty(DataModule.GetTeamList().Concat(DataModule.GetTowerTeamList(GameController.TowerAttribute.fire)).Intersect(ids));
    }

    /// <summary>
    /// An upload that was lost survives on the device alone, so it is undone when the device is
    /// lost too. One that merely went unanswered has reached the server and stands either way. The
    /// "fine" rows have no fault and stop the game at two moments after the answer.
    /// </summary>
    [Theory]
    [InlineData("lost", 1, true, false)]
    [InlineData("lost", 1, false, true)]
    [InlineData("unanswered", 1, true, true)]
    [InlineData("unanswered", 1, false, true)]
    [InlineData("twice", 0.5f, true, true)]
    [InlineData("fine", 2, true, true)]
    [InlineData("fine", 4, true, true)]
    public void AGameKilledDuringAStarUpHasDoneAllOrNothing(string line, float seconds, bool deviceLost, bool done)
    {
        int[] ids = Band(Rhea, 1, 9, 3, 1);
        Confirm(ids);
        if (line != "fine") game.Server.Spoil(Uploads, line switch { "lost" => Faults.NoConnection, "twice" => Faults.Twice, _ => Faults.NoAnswer });

        Press(game.Window<HeroStarUpAskFrame>().OKBtn, seconds);
        Kill(deviceLost);

        // Done means star 2, one hero left and 300 gold from the helper of level 3; undone means
        // star 1, three heroes and no gold.
        Assert.Equal(done ? (2, 1, 300) : (1, 3, 0), (DataModule.GetHeroData(ids[0])!.s, DataModule.HeroCount, (int)DataModule.Gold));
    }

    [Fact]
    public void ARefusedStarUpLeavesNoWindowOutOfView()
    {
        int[] ids = Band(Rhea, 1, 9, 3, 1);
        Confirm(ids);
        // One of the agreed helpers disappears after the question was put, so the action must
        // refuse and still close its windows.
        Some.Change(() => Heroes.RemoveHero(ids[2]));

        Press(game.Window<HeroStarUpAskFrame>().OKBtn);

        Assert.False(game.Shows(FrameEnum.HeroStarUpAskFrame) || game.Shows(FrameEnum.LoadingFrame));
        Assert.Equal((1, 2), (DataModule.GetHeroData(ids[0])!.s, DataModule.HeroCount));
    }

    /// <summary>
    /// The action is released either right after the player has left the page or a full second
    /// later; the result has to appear in both cases.
    /// </summary>
    [Theory]
    [InlineData(0.02f)]
    [InlineData(1)]
    public void WhoLeavesThePageWhileTheActionWaitsStillSeesTheResult(float seconds)
    {
        Confirm(Band(Rhea, 1, 9, 3, 1));
        var release = EventModule.Instance.Hold();
        Press(game.Window<HeroStarUpAskFrame>().OKBtn);
        ZovFrame.ShowFrame(FrameEnum.HomeUI);
        game.Run(seconds);

        release();
        game.Run(3);

        Assert.True(game.Shows(FrameEnum.HeroStarUpShowFrame));
        Assert.False(game.Shows(FrameEnum.HeroStarUpAskFrame));
    }

    [Fact]
    public void AStarUpThatWaitsTakesOnlyTheHelpersWhoWereAgreedTo()
    {
        int[] ids = Band(Rhea, 1, 9, 3, 1, 8);
        Confirm(ids[..3]);
        var release = EventModule.Instance.Hold();
        Press(game.Window<HeroStarUpAskFrame>().OKBtn);
        // Tries to exchange a helper while the confirmed star-up is still held back. The hero of
        // level 8 must survive, because the action keeps to the ids it was given.
        Choose(ids[2], ids[3]);
        Press(StarPage.BtnStarUp);

        release();
        game.Run(1);

        Assert.Equal([ids[0], ids[3]], DataModule.GetHeroDataDic().Values.Select(hero => hero.id));
    }

    [Fact]
    public void AStarUpWhoseUploadIsRefusedStandsAndGoesUpWithTheNext()
    {
        int[] ids = Band(Rhea, 1, 9, 3, 1);
        Confirm(ids);
        game.Server.Spoil(Uploads, Faults.Result(0));

        Press(game.Window<HeroStarUpAskFrame>().OKBtn, wait: 4);

        // The server turned the upload down, but the star-up stands in the game and the windows
        // close as usual.
        Assert.False(game.Shows(FrameEnum.HeroStarUpAskFrame) || game.Shows(FrameEnum.LoadingFrame));
        Assert.Equal(1, StarPage.loopScrollRect.Count);
        Save();
        // With the device lost, the star can come only from the upload that Save sent.
        Kill(deviceLost: true);
        Assert.Equal([(ids[0], 2)], DataModule.GetHeroDataDic().Values.Select(hero => (hero.id, hero.s)));
    }

    /// <summary>Heroes are numbered in the order of their stars; an entry reads "hero helper helper".</summary>
    [Theory]
    [InlineData(new[] { 2, 2, 2, 2 }, "0 1, 2 3")]
    [InlineData(new[] { 1, 1, 1, 1 }, "0 1 2")]
    [InlineData(new[] { 3, 3, 10, 10 }, "")]
    [InlineData(new[] { 8, 7, 7, 7 }, "0 1")]
    [InlineData(new[] { 8, 7, 7, 7, 6, 6 }, "0 1, 2 5")]
    [InlineData(new[] { 8, 7, 7, 6, 6, 6 }, "0 1, 2 4")]
    [InlineData(new[] { 9, 8, 5, 5, 5 }, "0 2 3")]
    public void ThePlanTakesOnlyDoublesAndNobodyTwice(int[] stars, string entries)
    {
        // The rows planted here decide the plan. Four of star 2 make two pairs, and four of star 1
        // make one group of three with one left over. In 9, 8, 5, 5, 5 the first takes two of star
        // 5; the 8 finds no 7, and the last 5 lacks two helpers. Star 10 is the highest and cannot
        // rise.
        Planted.Row(CreatureData.Get(Rhea), row => row.MaxStar = 10);
        Needs(star: 2, helpers: 1, ofStar: 2, doubles: true);
        Needs(star: 6, helpers: 2, ofStar: 6, doubles: true);
        Needs(star: 7, helpers: 1, ofStar: 6, doubles: true);
        Needs(star: 8, helpers: 1, ofStar: 7, doubles: true);
        Needs(star: 5, helpers: 2, ofStar: 5, doubles: true);
        Needs(star: 9, helpers: 2, ofStar: 5, doubles: true);

        var plan = OneKeyPlan.Of(stars.Select((star, number) => new RealHeroData { id = number + 1, c = Rhea, s = star, level = 1 }));

        // Ids start at 1 and the expected text at 0, hence the subtraction.
        Assert.Equal(entries, string.Join(", ", plan.Select(entry => string.Join(' ', entry.Materials.Prepend(entry.MainId).Select(id => id - 1)))));
    }

    [Theory]
    [InlineData(false, "ui_starup_onekey_none")]
    [InlineData(true, "ui_starup_onekey_byhand")]
    public void OneKeyWithoutRowsSpeaksOfTheHeroesThatTheFilterLeaves(bool byHand, string text)
    {
        Band(Rhea, 1, 1, 1, 1);
        if (byHand) Needs(star: 1, helpers: 2, ofStar: 1, doubles: false);
        OpenPage();
        int element = CreatureData.Get(Rhea).Element;
        // The next element filters out the three Rhea, so nobody is left to plan for. With their
        // own element they stay, but the planted row asks for helpers that the plan does not
        // choose by itself.
        Stars.AddSelectEleNums(byHand ? element : element + 1);
        Stars.RefreshStarUpAfterScreen();

        var window = game.Open<HeroResonanceOneKeyFrame>(FrameEnum.HeroResonanceOneKeyFrame);

        Assert.Equal(LocalModule.Local(text), window.Nobody.Value);
    }

    [Fact]
    public void OneKeyCarriesOutTheTickedRowsInOneUploadAndPlansAnew()
    {
        int[] kept = Band(Rhea, 1, 3, 2, 1), skipped = Band(Linnet, 1, 7, 1, 1);
        var window = game.Enter<HeroResonanceOneKeyFrame>(OpenPage().BtnStarUpDeep);
        var rows = window.Content.Node.Get<RecyclingList>()!;

        // Rows begin ticked. The first two presses untick both, which disables the button, and the
        // third ticks the second row again, so Rhea rises and Linnet is skipped.
        Press(rows.Cells[0].Get<HeroResonanceOneKeyItem>()!.ConfirmToggle);
        Press(rows.Cells[1].Get<HeroResonanceOneKeyItem>()!.ConfirmToggle);
        Assert.False(window.btnEvolve.Interactable);
        Press(rows.Cells[1].Get<HeroResonanceOneKeyItem>()!.ConfirmToggle);
        Press(window.btnEvolve, wait: 1);

        Assert.Equal((2, 1), (DataModule.GetHeroData(kept[0])!.s, DataModule.GetHeroData(skipped[0])!.s));
        // Six heroes less two helpers leave four. The helper of level 2 returns 100 gold and the
        // one of level 1 nothing.
        Assert.Equal((4, 100), (DataModule.HeroCount, (int)DataModule.Gold));
        Assert.Single(game.Server.Paths, Uploads);
        Assert.True(game.Shows(FrameEnum.GetItemsFrame) && game.Shows(FrameEnum.StarUpReturnFrame));
        Assert.True(Assert.Single(rows.Cells).Get<HeroResonanceOneKeyItem>()!.ConfirmToggle.IsOn);
    }

    [Fact]
    public void ABatchThatFailsHalfWaySavesAndShowsWhatItHasDone()
    {
        int[] ids = Band(Rhea, 1, 1, 1, 1, 1, 1);
        OpenPage();

        // Both entries name ids[2]. The first one uses him up, so the second must fail, and its
        // main hero and other helper keep star 1.
        StarUpActions.OneKey([new(ids[0], ids[1], ids[2], Rhea, 2, 1), new(ids[3], ids[4], ids[2], Rhea, 2, 1)]);
        game.Run(1);
        Assert.True(game.Shows(FrameEnum.GetItemsFrame) && !game.Shows(FrameEnum.LoadingFrame));
        Kill(deviceLost: true);

        Assert.Equal([2, 1, 1], HeroModule.Owned(ids).Select(hero => hero.s));
    }

    /// <summary>
    /// Searches the cells laid out at the moment, and Single fails the test if the hero is not
    /// among them.
    /// </summary>
    static StarUpItemMini Cell(int id) => StarPage.loopScrollRect.Cells.Select(cell => cell.Get<StarUpItemMini>()!).Single(cell => cell.hid == id);

    /// <summary>
    /// The first id becomes the hero who rises and the others his helpers, so the order matters.
    /// The short wait lets the list settle between two taps.
    /// </summary>
    void Choose(params int[] ids)
    {
        foreach (int id in ids) Press(Cell(id), wait: 0.3f);
    }

    /// <summary>Up to the last question, past the warning about a helper's levels.</summary>
    void Confirm(int[] ids)
    {
        var page = OpenPage();
        Choose(ids);
        Press(page.BtnStarUp);
        game.Answer();
        game.Run(0.5f);
    }
}
