namespace Support;

/// <summary>How the player of a career deals with the game: one deed at a time, each followed to its end and checked.</summary>
/// <param name="plays">Those for which he goes to the theatre whenever they are offered.</param>
sealed class Hands(int seed, DateTime start, AdReason[] plays)
{
    const int TapsAMinute = 4, HeatFromLevel = 5;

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

    public bool Watches(AdReason play) => plays.Contains(play);

    /// <summary>He takes an offer and sees the play. The theatre is closed: that pays at once, and the clock skips the play.</summary>
    public void Watch(Action accept)
    {
        PuppetTheatre.Instance.Enabled = false;
        Await(accept);
        Game.Stage.Clock.Skip(TimeSpan.FromSeconds(Curtain.Seconds));
    }

    public void Watch(Button offer) => Watch(() => offer.Click(Game.Stage.Pointer));

    public void Watch(AdReason play, Action earned) => Watch(() => AdModule.Instance.CheckAndShow(play, "", (_, _) => earned(), null));

    /// <summary>On the mode's page, when all tries of today are used up.</summary>
    public bool GetsAnotherTry(ExtraTry extra)
    {
        if (!Watches(extra.Reason) || TimeLeftCountModule.Instance.GetCount(extra.Plays) < 1) return false;
        Do(() => Watch(Open<ShowAdTips>(() => Game.Page<TriesPage>().AddTimeBtn.Click(Game.Stage.Pointer)).okbtn));
        return TimeLeftCountModule.Instance.GetCount(extra.Tries) > 0;
    }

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
            Heat();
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

    public T? Shown<T>() where T : ZovFrame => Windows.FFrame as T ?? Windows.Listed.OfType<T>().LastOrDefault();

    /// <summary>Only a play heats the machine beyond what taps can do, and it is offered to who taps that far.</summary>
    void Heat()
    {
        var machine = MachineModule.Instance;
        if (!Watches(AdReason.Machine) || DataModule.MainLv < HeatFromLevel || !machine.CanClickAdd()) return;
        for (; !machine.ShowAdTag(); Game.Frame()) machine.Collect(MachineModule.TapCharge);
        Do(() => Watch(Open<MachineAdTips>(() => ZovFrame.ShowFrame(FrameEnum.MachineAdTips)).okbtn));
    }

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
