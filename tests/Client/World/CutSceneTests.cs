/*
 * Checks the staged scenes: the opening, the journey to a new country, and the small parts they
 * are built from. The scene tests start a game, send the notices the scene waits for and run until
 * its player appears, pauses or is gone. Then they check that gold, machine, map and camera are as
 * play needs them. The later tests build clips, tracks or an animator directly, without a full
 * game.
 */
namespace Client.Tests;

public sealed class CutSceneTests
{
    static GameController World => GameController.Instance;
    /// <summary>
    /// Null when no timeline exists, so the tests can wait on it for both the start and the end of
    /// a scene.
    /// </summary>
    static TimelinePlayer? Player => World.TimelineObj.OrNull()?.Get<TimelinePlayer>();

    [Fact]
    public void TheOpeningWaitsForThreeTouchesPaysItsGoldOnceAndStartsTheFirstFight()
    {
        using var game = Game.FirstStart();
        var before = DataModule.Gold;

        for (int touches = 0; touches < 3; touches++)
        {
            game.RunUntil(() => Player is { Playing: true });
            // Sent in all three rounds although the gold may be paid only once; the sum after the
            // loop would show a second payment.
            NoticeTool.Broadcast(NoticeEnum.GUILD_GET_GOLD);
            game.Run(20);
            // After 20 the scene must have stopped by itself to wait. World.start still equals the
            // touches made so far: 0, 1 and then 2.
            Assert.Equal((touches, false, null), (World.start, Player!.Playing, World.roomFight));
            // A drag by nothing is a tap, here in the middle of the hole that the guide leaves
            // open.
            game.Drag(game.Stage.Root.GetBelow<GuideHighlightMask>()!.touchRect.Middle, by: default);
        }
        game.Page<BattleBottomFrame>();

        Assert.Null(Player);
        // Single also requires that the drop holds exactly one kind of item.
        Assert.Equal(before + ItemTools.GetDrops(Con.Int("TutorialDrop")).Single().Value, DataModule.Gold);
        // The scene moves the machine, so its angle and scale must be back at rest for the fight.
        Assert.Equal((0, Vector3.One), (World.MachineObj!.Angle, World.MachineObj.Scale));
        Assert.Equal(CameraModule.FOLLOWOFFSET_NORMAL, game.Stage.Camera!.Offset);
    }

    [Fact]
    public void AnOpeningThatHasPaidIsNotPlayedAgainThoughNoTouchHitTheGuidesHole()
    {
        using var game = Game.FirstStart();
        game.RunUntil(() =>
        {
            // Repeated at each check, since the scene may not be listening yet at the first. It
            // stops once gold has arrived, and no touch is made.
            NoticeTool.Broadcast(NoticeEnum.GUILD_GET_GOLD);
            return DataModule.Gold > 0;
        }, limit: 60);

        using var later = game.Reopen();
        later.Run(3);

        Assert.Null(Player);
    }

    [Fact]
    public void OnTheJourneyOnlyThoseWhoAreThereFallAndRaiseDust()
    {
        using var game = Game.Home("level11");
        var band = DataModule.GetTeamHeroes();
        // Slots 1 and 3 stay empty, which is why just the first and third smoke may rise below.
        Some.Team(band[0], null, band[2]);
        // Taken before the journey starts, to prove at the end that the machine is back where it
        // stood.
        var machinesPlace = World.MachineObj!.WorldPosition;
        NoticeTool.Broadcast(NoticeEnum.NewThemeReturn);
        game.RunUntil(() => Player != null);
        var journey = World.TimelineObj!.Get<CutOutPlayer>()!;
        var figure = World.FakeCreatueList[2]!;

        game.Run(2.5f);
        Assert.Equal(("run", false, false), (figure.Get<Animator>()!.State, figure.Find("uipoint")!.Active, World.mapobj!.Active));

        // The machine's smoke marks the landing; by then the map must be shown again, at its
        // origin.
        game.RunUntil(() => journey.KjSmoke.Active);
        Assert.Equal([true, false, true, false], journey.Smokes.Select(smoke => smoke.Active));
        Assert.Equal(figure.WorldPosition, journey.Smokes[2].WorldPosition);
        Assert.Equal((true, Vector3.Zero), (World.mapobj!.Active, World.mapobj.Position));

        game.RunUntil(() => Player == null);
        Assert.Equal((machinesPlace, 0, Vector3.One), (World.MachineObj.WorldPosition, World.MachineObj.Angle, World.MachineObj.Scale));
    }

    [Fact]
    public void EveryCountryHasStonesOfItsOwn()
    {
        using var game = Game.Home();
        // One level for each theme is enough, since the stones depend on the theme.
        foreach (var level in FloorFightData.All.DistinctBy(level => level.ThemeID))
        {
            Some.Change(() => DataModule.MainLv = level.Index);
            World.CreateTimeline();
            int country = ThemeData.Get(level.ThemeID).Index;

            Assert.All(World.TimelineObj!.Get<CutOutPlayer>()!.StoneParent.AllBelow<SpriteView>(),
                stone => Assert.Matches(country == 1 ? "^[a-z]+$" : $"^[a-z]+-{country}$", stone.Sprite?.Name));
            World.DestroyTimeline();
        }
    }

    [Theory]
    [InlineData("TutorialDrop", 1)]
    [InlineData("64", 1)]
    [InlineData("tutorialdrop", 0)]
    [InlineData("", 0)]
    public void ANoticeClipSendsOnlyWhatItNamesExactly(string name, int sent)
    {
        using var game = Game.Empty();
        int heard = 0;
        NoticeTool.RegisterNotice(NoticeEnum.TutorialDrop, (_, _) => heard++);

        new NoticeAsset(name).CreatePlayable().OnBehaviourPlay();

        Assert.Equal(sent, heard);
    }

    [Fact]
    public void AUnitBindsOnlyMarkedTracksButKnowsTheClipsOfAll()
    {
        using var errors = new ErrorLog();
        var first = new DestroyAsset();
        var unit = new TimelineUnit();

        // Two clips share the name "end", and the lookup must return the first. The track starting
        // with a capital D stays unbound, yet its clips can be found.
        unit.Init("", new(), new(new ActiveTrack("d_lamp"), new Track("D_script", new("end", 0, 0, first), new("end", 1, 0, new DestroyAsset()))));

        Assert.Equal(["d_lamp"], unit.bindings.Keys);
        Assert.NotNull(unit.GetTrack<ActiveTrack>("d_lamp"));
        Assert.Same(first, unit.GetClip<DestroyAsset>("D_script", "end"));
        Assert.Null(unit.GetClip<NoticeAsset>("D_script", "end"));
        Assert.Null(unit.GetClip<DestroyAsset>("d_lamp", "end"));
        // Asking for the wrong clip type returns null without a word; only the absent clip is
        // logged, so exactly one line is expected.
        Assert.Equal(["GetClip Error, Track does not contain clip, trackName: d_lamp, clipName: end"], errors.Lines);
    }

    [Fact]
    public void AWeaponsPictureStandsInForItsParentsOnlyDuringItsState()
    {
        using var game = Game.Empty();
        var hand = new SpriteView();
        var weapon = new SpriteView { Enabled = false };
        // The swing lasts 0.5 and then passes to rest, so running 0.6 leaves the state to which
        // the behaviour belongs, and the two pictures must change back.
        var motions = new MotionSet("rest", new Clip("rest", 1, (_, _) => { }), new Clip("swing", 0.5f, (_, _) => { }))
        {
            Then = { ["swing"] = "rest" },
            Behaviours = { ["swing"] = new WeaponAnimBehavior() },
        };
        var animator = new Animator { Motions = motions };
        new Node("hand", hand, new Node("weapon", weapon, animator)).Parent = game.Stage.Scene;

        animator.Play("swing");
        Assert.Equal((false, true), (hand.Enabled, weapon.Enabled));
        game.Run(0.6f);
        Assert.Equal((true, false), (hand.Enabled, weapon.Enabled));
    }
}
