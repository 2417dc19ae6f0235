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
        Band(Rhea, 2, 30, 25, 20, Shared);
    }

    /// <summary>He has cost 100 + 200 gold, and the shared level would have cost 4,500.</summary>
    [Theory]
    [InlineData("reset")]
    [InlineData("dismissal")]
    public void WhoTakesHisSeatWhileTheQuestionStandsGivesBackOnlyHisOwnLevels(string deed)
    {
        Planted.Row(HeroResolve.Get(2), row => row.Rare = row.Epic = row.Legendary = 0);
        int id = Band(Pepper, 2, 3, 1)[0];
        Some.Change(() => DataModule.Diamond = ResetPrice);
        Join(id);
        var window = Visit(id);
        game.Tap(deed == "reset" ? window.ResetLvBtn : window.ResolveBtn);
        game.Run(0.5f);
        game.RunUntil(() => DataModule.GetHeroData(id)!.isResonance);

        game.Answer();
        game.Run(2);

        Assert.Equal((300, deed == "reset" ? 1 : null), ((int)DataModule.Gold, DataModule.GetHeroData(id)?.level));
    }

    [Fact]
    public void TheKeysGoWhenTheHeroTakesHisSeat()
    {
        int id = Band(Pepper, 2, 3, 1)[0];
        Join(id);
        var window = Visit(id);
        Assert.True(window.UpGradeBtn.Live);

        game.Run(5);

        Assert.True(window.ResonanceInfo.Active);
        Assert.False(window.UpGradeBtn.Live || window.ResetLvBtn.Live || window.ResolveBtn.Live);
    }

    [Fact]
    public void AHelperWhoWasSentOnAnErrandMeanwhileIsNotUsedUp()
    {
        int[] ids = Band(Linnet, 1, 9, 1, 1);
        Planted.Row(DisPatchData.Get(Errand), task =>
        {
            task.People = task.RequiredStars = 1;
            task.RequiredElement = [(Xint)DataModule.GetHeroData(ids[0])!.ele()];
            task.RequiredOccupation = [];
        });
        Some.Change(() => DataModule.DispatchList = [.. Enumerable.Repeat($"{Errand}-0-0-0", 3)]);
        var page = OpenPage();
        foreach (int id in ids)
            Press(page.loopScrollRect.Cells.Select(cell => cell.Get<StarUpItemMini>()!).Single(cell => cell.hid == id));
        Press(page.BtnStarUp);
        var release = EventModule.Instance.Hold();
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
        Assert.Equal([1, 1, 1], HeroModule.Owned(ids).Select(hero => hero.s));
        Assert.False(game.Shows(FrameEnum.LoadingFrame) || game.Shows(FrameEnum.HeroStarUpAskFrame));
    }

    [Fact]
    public void TheQuestionOfABetterSkillLeavesWithItsHero()
    {
        int id = Given(SkillLevel - 3, gold: 90_000);
        Busy();
        game.Tap(Visit(id).ResolveBtn);
        game.Answer();
        game.Run(0.5f);
        game.Hold(Visit(id).UpGradeBtn.Node, seconds: 1);
        var question = game.Window<HeroSkillLvUpFrame>();

        game.RunUntil(() => game.Shows(FrameEnum.StarUpReturnFrame));
        game.Run(0.5f);
        Press(game.Window<StarUpReturnFrame>().getbtn);
        if (question.Live) game.Tap(question.UpgradeBtn);

        Assert.False(question.Live || game.Shows(FrameEnum.HeroSkillLvUpFrame));
    }

    /// <summary>From now on actions wait for the answer to an upload.</summary>
    void Busy()
    {
        Save();
        game.Server.Spoil(Uploads, Faults.Late(4));
        EventModule.Instance.InOneUpload(() => DataModule.Egg++);
    }

    void Join(int id)
    {
        var page = OpenPage();
        Press(Manage.toggleResonance);
        Busy();
        var slot = ((HeroResonanceNew)Manage.pagesResonance).looScrollRect.Cells[0].Get<ResonanceSpaceMini>()!;
        var list = game.Enter<ResonanceSelectUI>(slot);
        game.Tap(list.loopScrollRect.Cells.Single(cell => cell.Get<ResonanceSelectVirtual>()!.HeroId == id));
        Press(game.Enter<HeroResonanceAskFrame>(list.resonanceBtn).OKBtn);
        game.Tap(ZovFrameManager.Instance!.bottom!.HeroListTog);
        game.Run(0.5f);
    }
}
