using System.Numerics;

namespace Client.Tests;

/// <summary>
/// Plays the real game from its first start with nothing but taps: follows the guide, closes what pops up, spends his gold, and fights on.
/// </summary>
sealed class Newcomer : IDisposable
{
    /// <summary>Moves on one level after which he is stuck.</summary>
    const int Patience = 900;
    const float Glance = 0.5f, Breather = 3;

    readonly ErrorLog errors = new();
    HeroDetailFrame? trainedIn;

    public Game Game { get; private set; } = Game.FirstStart();
    /// <summary>What he has seen, each once, in order.</summary>
    public List<string> Stations { get; } = [];
    /// <summary>The guide's steps that he has followed.</summary>
    public List<int> Steps { get; } = [];

    public int SkipsAt { get; init; }
    /// <summary>At each of these steps he goes to sleep once.</summary>
    public HashSet<int> QuitsAt { get; init; } = [];
    /// <summary>In the middle of each of these steps the server is away for a moment, and a message box says so.</summary>
    public HashSet<int> LosesLineAt { get; init; } = [];
    /// <summary>He follows the guide before that box comes.</summary>
    public bool IsQuick { get; init; }
    /// <summary>Each of these levels he loses once.</summary>
    public HashSet<int> Loses { get; init; } = [];
    /// <summary>The folder that gets a picture of each station.</summary>
    public string? Album { get; init; }

    Stage Stage => Game.Stage;
    ZovMaskManager Guide => Stage.Root.GetBelow<ZovMaskManager>()!;

    static GameController World => GameController.Instance;
    static ZovFrameManager Windows => ZovFrameManager.Instance!;
    static RealHeroData Weakest => DataModule.GetTeamHeroes().MinBy(hero => (int)hero.l)!;
    static IEnumerable<ZovFrame> Open => Windows.Listed.Prepend(Windows.FFrame.OrNull()).OfType<ZovFrame>();

    public void Dispose()
    {
        Game.Dispose();
        errors.Dispose();
    }

    /// <summary>Plays until he stands at home on that level, with nothing in his way.</summary>
    public void PlayTo(int goal)
    {
        int level = 0, moves = 0;
        while (DataModule.MainLv < goal || Windows.FFrame is not HomeUI home || !Reaches(home.FightBtn))
        {
            if (level != DataModule.MainLv) moves = 0;
            level = DataModule.MainLv;
            if (++moves > Patience) Assert.Fail($"Stuck on level {level} at {string.Join(", ", Open.Select(frame => frame.FrameEnum))}.");
            Move();
            Game.Run(Glance);
            Assert.Empty(errors.Lines);
        }
    }

    /// <summary>From home: the hero first, then those who help him. What follows the key is left to <see cref="PlayTo"/>.</summary>
    public void StarUp(params RealHeroData[] heroes)
    {
        Game.Run(Breather);
        Game.Tap(Windows.bottom!.HeroStarUpTog);
        Game.Run(1);
        var page = Stage.Root.GetBelow<HeroStarUpNew>()!;
        foreach (var hero in heroes)
        {
            Game.Tap(page.Node.AllBelow<StarUpItemMini>().Single(card => card.Live && card.hid == hero.id).button);
            Game.Run(Glance);
        }
        Press(page.BtnStarUp);
        Game.Run(Glance);
        Press(Open.OfType<HeroStarUpAskFrame>().Single().OKBtn);
        Game.RunUntil(() => Open.OfType<HeroStarUpShowFrame>().Any());
    }

    /// <summary>Closes the game, and comes back the next morning.</summary>
    public void Sleep() => Game = Game.Reopen(after: TimeSpan.FromHours(9));

    void Move()
    {
        if (Guide.mask.Node.Active && Guide.logicID > 0) FollowGuide(Guide.logicID);
        else if (Open.LastOrDefault(frame => Reaches(WayOut(frame))) is { } popup) Press(WayOut(popup)!);
        else if (World.TimelineObj.OrNull()?.Get<TimelinePlayer>() is { } scene) See($"{scene.Node.Name}-{(int)scene.Time / 2 * 2}s");
        else if (Open.OfType<GetOneCardFrame>().FirstOrDefault() is { } table) TurnCard(table);
        else if (Open.OfType<HeroDetailFrame>().FirstOrDefault() is { } hero) Train(hero);
        else if (Windows.FFrame is BattleBottomFrame fight) Fight(fight);
        else if (Windows.FFrame is PreBattleFrame lineUp) Press(lineUp.FightBtn);
        else if (Windows.FFrame is HomeUI home) Decide(home);
        else if (Windows.bottom is { } tabs && Reaches(tabs.HomeTog))
        {
            See($"{Windows.FFrame?.FrameEnum}");
            Game.Tap(tabs.HomeTog);
        }
    }

    void FollowGuide(int step)
    {
        Game.Run(1.2f);
        if (!Guide.mask.Node.Active || Guide.logicID != step) return;
        See($"guide-{step}");
        var hole = Guide.mask.touchRect.Middle;
        var marked = Stage.Root.AllBelow<LogicTag>().First(marker => marker.Live && marker.LogicID == step);
        var hit = Stage.Pointer.Hit(hole)?.Node;
        Assert.True(hit != null && hit.GetAbove<ZovFrame>() == marked.Node.GetAbove<ZovFrame>(), $"Step {step} points at {hit?.Path ?? "nothing"}.");

        if (QuitsAt.Remove(step)) Sleep();
        else if (step == SkipsAt) Game.Tap(Guide.skipbtn);
        else if (!LosesLineAt.Remove(step)) Obey();
        else LoseLine(IsQuick ? Obey : null);

        void Obey()
        {
            if (Steps.LastOrDefault() != step) Steps.Add(step);
            Game.Drag(hole, by: default, Clock.Frame);
        }
    }

    void LoseLine(Action? meanwhile)
    {
        Game.Server.Stop();
        ServerModule.Instance.GetServerTime(null);
        meanwhile?.Invoke();
        Game.RunUntil(() => Open.OfType<TipsFrame>().Any());
        Game.Run(Breather);
        Game.Server.Start();
        Assert.All(errors.Lines, line => Assert.StartsWith("Request ", line));
        errors.Lines.Clear();
    }

    static Control? WayOut(ZovFrame window) => window switch
    {
        ResultFrame result => result.NodeDouble.Active ? result.Back2MainBtn_2 : result.Back2MainBtn_1,
        OfflineHarvestFrame harvest => harvest.getbtn,
        GetItemsFrame reward => reward.close,
        HeroNewShowFrame hero => hero.OkBtn,
        HeroStarUpShowFrame star => star.OkBtn,
        TipsFrame tip => tip.Node.AllBelow<TipsKey>().First(key => key.Live).Key,
        Popup popup => popup.Cross,
        _ => null,
    };

    void TurnCard(GetOneCardFrame table)
    {
        if (table.openNum == 0) Press(table.HeroCards[0].Button);
        else Press(table.BackBtn);
    }

    void Train(HeroDetailFrame window)
    {
        if (!Reaches(window.BackBtn)) return;
        if (trainedIn != window && CanTrain(Weakest))
        {
            trainedIn = window;
            Game.Hold(window.UpGradeBtn.Node, 0.5f);
            Game.Run(1);
        }
        Press(window.BackBtn);
    }

    void Fight(BattleBottomFrame window)
    {
        See($"fight-{World.roomFight!.fs.TaskLv}");
        if (!BattlefieldModule.Instance.Decided && Loses.Remove(DataModule.MainLv)) Game.Lose();
        else if (!window.DoubleTog.IsOn) Press(window.DoubleTog);
        // In his first level he taps a card only once he was shown to: quicker than the guide, he would miss its lesson.
        if (DataModule.MainLv == 1 && !Steps.Contains(GuideStep.SpecialUsed) && LogicModule.Instance.IsPrepared(GuideStep.SpecialReady)) return;
        foreach (var card in window.Node.AllBelow<SpSkillBtn>().ToList())
            if (card.state == SpSkillBtn.SpSkillBtnState.canuse && !Guide.mask.Node.Active) Press(card.Button);
    }

    /// <summary>Once the guide is over he spends his gold on the weakest before each fight.</summary>
    void Decide(HomeUI home)
    {
        if (!Reaches(home.FightBtn)) return;
        if (!Stations.Contains($"home-{DataModule.MainLv}")) Game.Run(Breather);
        See($"home-{DataModule.MainLv}");
        var figure = World.FakeCreatueList[DataModule.GetTeamList().IndexOf(Weakest.id)]!;
        Press(CanTrain(Weakest) ? figure.GetBelow<FakeCreatureUI>()!.UpgradeBtn : home.FightBtn);
    }

    static bool CanTrain(RealHeroData hero) => DataModule.MainLv >= LogicModule.EndLevel && HeroModule.Instance.CanLevelUp(hero.id, 1) == 0;

    void Press(Control key)
    {
        if (!Reaches(key)) return;
        if (key.Node.GetAbove<ZovFrame>() is { } window and not (HomeUI or BattleBottomFrame))
        {
            // He reads before he presses.
            Game.Run(Glance);
            See($"{window.FrameEnum}");
        }
        if (Reaches(key)) Game.Tap(key);
    }

    bool Reaches(Control? key) => key is { Live: true, Interactable: true } && Game.Middle(key.Node) is var at
        && at == Vector2.Clamp(at, default, Stage.Size) && Stage.Pointer.Hit(at)?.Node.GetAbove<Control>() == key;

    void See(string station)
    {
        if (Stations.Contains(station)) return;
        Stations.Add(station);
        if (Album != null) Game.Save(Path.Combine(Album, $"{Stations.Count:00}-{station}.png"));
    }
}
