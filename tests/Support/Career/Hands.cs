namespace Support;

/// <summary>How the player of a career deals with the game: one deed at a time, each followed to its end and checked.</summary>
sealed class Hands(int seed, DateTime start)
{
    const int TapsAMinute = 4;

    int diamonds;

    public Game Game { get; private set; } = Game.FirstStart(start, seed);
    public DateTime Now => Game.Stage.Clock.Now;
    public TimeSpan Age => Now - start;
    /// <summary>The sum of all rises of the balance.</summary>
    public int DiamondsEarned { get; private set; }

    static ZovFrameManager Windows => ZovFrameManager.Instance!;

    /// <summary>Follows the guide through the opening and the first fight, and skips it as soon as it lets him.</summary>
    public void PlayOpening()
    {
        var guide = Game.Stage.Root.GetBelow<ZovMaskManager>()!;
        for (var patience = Now.AddMinutes(5); !guide.skipbtn.Live; Game.Run(1))
        {
            if (Now > patience) throw new TimeoutException($"The guide does not get past step {guide.logicID}.");
            if (Windows.FFrame is ResultFrame result) Leave(result);
            else if (guide.mask.Live) Game.Drag(guide.mask.touchRect.Middle, by: default);
        }
        Press(guide.skipbtn);
        ConfigInGame.AutoSpSkill = true;
    }

    public void Leave(ResultFrame result) => Press(result.NodeSingle.Active ? result.Back2MainBtn_1 : result.Back2MainBtn_2);

    /// <summary>Waits for the server, and closes the rewards and tips that the deed has brought.</summary>
    public void Do(Action deed)
    {
        Await(deed);
        foreach (var window in Windows.Listed.Where(IsInTheWay).ToArray()) window.Hide();
    }

    /// <summary>The same, but what it opens stays open.</summary>
    public void Await(Action deed)
    {
        deed();
        Game.Settle();
        Audit();
    }

    public void Press(Button key) => Await(() => key.Click(Game.Stage.Pointer));

    public T Open<T>(Action open) where T : ZovFrame
    {
        Await(open);
        Game.RunUntil(() => Shown<T>() != null);
        return Shown<T>()!;
    }

    public void GoHome() => Do(() =>
    {
        GameController.Instance.TA = GameController.TowerAttribute.none;
        if (Windows.FFrame is not HomeUI) ZovFrame.ShowFrame(FrameEnum.HomeUI);
    });

    /// <summary>The game stays open: batteries start, and he keeps the machine hot.</summary>
    public void Linger(TimeSpan time)
    {
        var end = Now + time;
        do
        {
            Do(MachineModule.Instance.CheckBattery);
            if (DataModule.MainLv > 1) Do(TapMachine);
            Game.Stage.Clock.Skip(TimeSpan.FromSeconds(Math.Clamp((end - Now).TotalSeconds, 0, 60)));
        }
        while (Now < end);
    }

    /// <param name="closed">He quits the game, and starts it again when he is back.</param>
    public void StayAway(TimeSpan time, bool closed)
    {
        if (time < TimeSpan.Zero) return;
        if (closed) Game = Game.Reopen(time);
        else Game.Stage.Clock.Skip(time);
        Game.Run(1);
        GoHome();
    }

    static T? Shown<T>() where T : ZovFrame => Windows.FFrame as T ?? Windows.Listed.OfType<T>().LastOrDefault();

    static bool IsInTheWay(ZovFrame window) => window is not (MainTopBar or MainBottom);

    static void TapMachine()
    {
        for (int tap = 1; tap <= TapsAMinute; tap++) MachineModule.Instance.Collect(MachineModule.TapCharge, saveNow: tap == TapsAMinute);
    }

    void Audit()
    {
        if (DataModule.Gold < 0 || DataModule.Diamond < 0 || DataModule.Dust < 0 || DataModule.Battery < 0 || DataModule.Egg < 0)
            Log.Error($"A balance is below 0 at level {DataModule.MainLv}.");
        if (DataModule.GetItems().Find(stack => stack.Value < 0) is { } debt) Log.Error($"The bag holds {debt.Value} of {debt.ID}.");
        DiamondsEarned += Math.Max(DataModule.Diamond - diamonds, 0);
        diamonds = DataModule.Diamond;
        // Months of these would fill the memory.
        Game.Heard.Clear();
        Game.Server.Heard.Clear();
    }
}
