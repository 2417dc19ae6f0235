/*
 * Plays fights from start to finish and checks what holds across them: the same seed gives the
 * same course, and nothing of one fight reaches the next or stays in memory. The tests run several
 * fights in one game, so pooled bullets, notices, clock speed and open windows carry over unless
 * they are cleared. Blows records a whole fight as text so that two can be compared line by line.
 * Most other tests break a fight off at an awkward moment, such as during a warning, a cut-in or a
 * pause.
 */
namespace Client.Tests;

public sealed class WholeFightTests : FightTest
{
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void OneSeedGivesOneFightWheneverItBeginsAndHoweverTheComputerStumbles(bool doubleSpeed)
    {
        ConfigInGame.DoubleSpeed = doubleSpeed;
        var smooth = Blows(seed: 7, stalls: false);
        // Shifts the start of the second fight by seven frames, so its course may not depend on
        // when the game clock stood at what.
        game.Run(7 * Clock.Frame);
        var stumbling = Blows(seed: 7, stalls: true);

        // Two empty records would be equal too, so the fight must contain a fair number of blows
        // before equality means anything.
        Assert.InRange(smooth.Count, 50, 5000);
        Assert.Equal(smooth, stumbling);
        Assert.NotEqual(smooth, Blows(seed: 8, stalls: false));
    }

    [Fact]
    public void TheLastLevelOfACountryLeadsIntoTheNextAndItsMonstersAreFreed()
    {
        int last = FloorFightData.All.Last(level => level.ThemeID == FloorFightData.Get(DataModule.MainLv).ThemeID).Index;
        Some.Change(() => DataModule.MainLv = last);
        game.SetOut();
        var pictures = Enemies[0].creature!.bodyrenderer.Figure.Parts[0].Front.Sheet;
        // The image is not looked at. It is taken so that the stage is drawn once and the enemy's
        // sheet is in use before the country changes.
        game.Pixels().Dispose();
        var country = World.OnMap("layers")!.Get<Backdrop>()!.Pictures;

        game.Win();
        var result = game.Result<BattleResultFrame>();
        game.Tap(result.NodeDouble.Active ? result.Back2MainBtn_2 : result.Back2MainBtn_1);
        game.Page<HomeUI>();

        Assert.Equal(last + 1, DataModule.MainLv);
        Assert.NotSame(country, World.OnMap("layers")!.Get<Backdrop>()!.Pictures);
        // The old sheet is still loaded on arrival at home and is released only when the home
        // window is turned to once more.
        Assert.True(pictures.Loaded);
        ZovFrame.TurnFrame(FrameEnum.HomeUI);
        Assert.False(pictures.Loaded);
    }

    [Fact]
    public void GivingUpDuringTheWarningLetsNobodyIntoTheNextFight()
    {
        game.StartFight(Waves(1, 4));
        Fights.Fell(CreatureType.enimy);
        // Stops inside the warning, when the wave of four is due but not yet in. If it were still
        // to come after giving up, it would join the next fight.
        game.Run(0.3f);

        game.Tap(game.Pause().GiveUpBtn);
        Assert.False(game.PlayOut(2));
        Assert.Empty(Field.creatures);
        var next = game.StartFight(Waves(2, 3));
        game.Run(3);

        // Two enemies of the first wave and four heroes make six. Any of the four left over from
        // the fight before would raise these counts.
        Assert.Equal((2, 2, 6), (Enemies.Count, next.enimy_num, Field.CreaturesCount()));
        game.Win();
        Assert.True(next.Won);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void ASpecialAtTheVeryEndLeavesSpeedAndOverlayAsTheyWere(bool begunBefore)
    {
        ConfigInGame.DoubleSpeed = true;
        game.StartFight(Waves(1));
        game.RunUntil(() => Enemies.Count == 1);
        var specials = Heroes.ConvertAll(hero => hero.GetSpSkill()!);

        foreach (var special in specials) special.curEnergy = special.NeedEnergy;
        // A scale of zero means that a cut-in has frozen the clock. In this case the last enemy
        // falls in the middle of it; in the other the specials are merely ready.
        if (begunBefore) game.RunUntil(() => game.Stage.Clock.Scale == 0);
        Fights.Fell(CreatureType.enimy);
        game.PlayOut(2);
        game.Run(1.5f);

        // Without a special the remaining checks would hold for no reason.
        Assert.True(Field.SPCommonTime > 0, "No special was used.");
        Assert.Equal(1, game.Stage.Clock.Scale);
        Assert.Null(game.Stage.Root.GetBelow<SkillEffectFrame>());
        Assert.False(BattlefieldModule.RoleBigSkillLightCircle.Node.Active);
    }

    [Fact]
    public void AFinishedFightCanBeNeitherPausedNorFinishedAgain()
    {
        var counted = Hear(NoticeEnum.UPDATE_ACHIEVEMENTTASK);
        var room = game.StartFight(GoldChallenge());
        game.Run(2.5f);
        // This pause takes hold, so the end that follows arrives in a standing fight and has to
        // set the clock going again. The second pause and the second finish below come too late
        // and must do nothing.
        AppControlModule.Instance.PauseInFighting();

        NoticeTool.Broadcast(NoticeEnum.BOSS_FINASH);
        game.Run(0.2f);
        AppControlModule.Instance.PauseInFighting();
        room.TaskFinish(false);
        game.Run(4);

        Assert.Single(counted);
        Assert.Equal((1, BattleState.normal), (game.Stage.Clock.Scale, Field.BattleState));
        Assert.False(Manager.HaveFrame(FrameEnum.BattleOptionUI));
    }

    [Fact]
    public void FiftyFightsInARowLeaveNothingBehind()
    {
        // Weak references, so that the list itself does not keep the fighters alive.
        List<WeakReference> fighters = [];
        // The first fight creates what the game keeps for good. Counting after it gives the figure
        // that the other 49 may not exceed.
        Fight();
        int things = Things();

        for (int i = 0; i < 49; i++) Fight();
        game.Run(1);
        // The pool keeps its bullets on purpose, and each remembers its last shot until it flies again.
        BulletPool.Instance.Clear();
        game.Frame();
        GC.Collect();

        Assert.InRange(Things(), 0, things);
        Assert.DoesNotContain(fighters, fighter => fighter.IsAlive);
        Assert.Empty(errors);

        void Fight()
        {
            game.StartFight(FightBuild.DownFloor(30), seed: fighters.Count);
            foreach (var hero in Heroes) hero.GetSpSkill()!.curEnergy = 1000;
            // Varies the moment of the end between 1 and 2.2 seconds. With 10 fighters recorded so
            // far, 10 % 7 is 3, which gives 1.6 seconds.
            game.Run(1 + fighters.Count % 7 * 0.2f);
            fighters.AddRange(Field.creatures.Select(creature => new WeakReference(creature)));
            game.Lose();
            World.ToMainFrameState([FrameEnum.HomeUI]);
            game.Run(0.5f);
        }

        int Things() => game.Stage.Root.AllBelow<Component>().Count() - BulletPool.Instance.Node.AllBelow<Component>().Count();
    }

    /// <summary>Every change of health in a fight, with its moment.</summary>
    List<string> Blows(int seed, bool stalls)
    {
        List<string> blows = [];
        NoticeCall note = (_, objects) =>
        {
            var hurt = (HurtData)objects[0];
            // A blow without a culprit leaves his place blank. The time is that of the fight, so
            // records of fights begun at different moments can match.
            blows.Add($"{Field.RealTime} {hurt.from?.creatureID} {hurt.to.creatureID} {hurt.skillid} {hurt.damage}");
        };
        NoticeTool.RegisterNotice(NoticeEnum.HURT, note);
        game.StartFight(FightBuild.DownFloor(8), seed);
        for (int frame = 0; !Field.Decided; frame++)
        {
            // Stalls of up to three seconds at frames 3, 100, 197 and so on.
            if (stalls && frame % 97 == 3) game.Stage.Clock.Skip(TimeSpan.FromSeconds(game.Stage.Random.NextDouble() * 3));
            game.Frame();
        }
        // Taken off before the fight is abandoned, so that nothing later is written into this
        // record.
        NoticeTool.UnRegisterNotice(NoticeEnum.HURT, note);
        game.Abandon();
        return blows;
    }
}
