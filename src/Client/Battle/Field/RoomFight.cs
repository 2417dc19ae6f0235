namespace ZovGame;

/// <summary>
/// Runs one fight: it lets the waves in, counts who still stands, and finishes. It stays until the next fight replaces it,
/// as the result's windows and actions read from it.
/// </summary>
public sealed partial class RoomFight : Component
{
    /// <summary>Real seconds: a challenge rings out before it stops, and every fight plays on a little before its result.</summary>
    const float RingingOut = 0.5f, LastSecond = 1;

    /// <summary>What a challenge has paid: the sum for each item, and id and count of each pick in order.</summary>
    public readonly Dictionary<int, int> BossItemInfo = [];
    public readonly List<int> BOSSGiftID = [], BOSSGiftNum = [];
    public Node unitsobjlayer = null!, unitsuilayer = null!;
    public FightStruct fs = null!;
    /// <summary>The waves that are still to come.</summary>
    public List<List<CreatureBuild>> enimies = [];
    public int enimy_num, player_num;
    /// <summary>The last wave is beaten.</summary>
    public bool isFinash;

    bool hasactived, warning;
    Stalemate stalemate = new();

    public int BossItemNum => BOSSGiftID.Count;
    /// <summary>Like <see cref="Tiers"/>, only in a challenge.</summary>
    public CountDown? CountDown { get; private set; }
    public DamageTiers? Tiers { get; private set; }
    /// <summary>Null until the fight has been cleared away and reported.</summary>
    public bool? Won { get; private set; }
    /// <summary>It counts as lost, since neither side could ever beat the other.</summary>
    public bool Undecided { get; private set; }
    /// <summary>Rolled once, with the result: what the window shows is what the action grants.</summary>
    public List<ItemObj> Drops { get; private set; } = [];
    public List<ItemObj> FirstDrops { get; private set; } = [];

    static GameController World => GameController.Instance;
    static BattlefieldModule Field => BattlefieldModule.Instance;

    /// <summary>A tier's reward, with id and count, is recorded and falls out of this enemy's figure.</summary>
    public event Action<Node, int, int>? RewardDropped;

    protected override void WhenEnabled()
    {
        this.Listen(NoticeEnum.ACTIVE_ROOM, Activate);
        this.Listen(NoticeEnum.ENIMY_DEAD, OnEnimyDead);
        this.Listen(NoticeEnum.HERO_DEAD, objects => OnDead((int)objects[0]));
        this.Listen(NoticeEnum.HURT, objects => CountDamage((HurtData)objects[0]));
        this.Listen(NoticeEnum.WARNING_FINISH, OnWarningOver);
        this.Listen(NoticeEnum.BOSS_FINASH, () => TaskFinish(true));
    }

    /// <summary>
    /// A challenge has cost its try. Who closes the game in it gets what has fallen, as by giving up.
    /// So does who closes it on the last blow of any other fight, before that has been reported.
    /// </summary>
    protected override void WhenApp(AppChange change)
    {
        if (change == AppChange.Quits && (fs.IsChallenge || isFinash)) End(win: true);
    }

    public void StartFight(FightStruct fightStruct)
    {
        InitRoom();
        fs = fightStruct;
        Field.Prepare(fs.Seed ?? Stage.Random.Next());
        if (fs.enimybuildlist.Count == 0)
        {
            CallOff();
            return;
        }
        if (fs.IsChallenge)
        {
            TimeLeftCountModule.Instance.Eat(fs.DayCountIndex);
            StartCountDown();
        }
        else Every(1, EndStalemate, first: 1);
        SetPlayerCreatures(fs.herobuildlist);
        enimies = fs.enimybuildlist;
        CreateCreatures();
        NoticeTool.Broadcast(NoticeEnum.ACTIVE_ROOM);
        Field.StartFight();
        BattleCountModule.Instance.BattleStartInit();
    }

    /// <summary>Nothing for 0.</summary>
    public static List<ItemObj> Roll(int drop) => drop == 0 ? [] : EquipModule.Instance.HandleEquipDrop(ItemTools.GetDrops(drop));

    /// <summary>Only the first call of a fight counts.</summary>
    public void TaskFinish(bool win)
    {
        if (Field.Decided) return;
        Field.Decided = true;
        LiftPause();
        if (warning) ZovFrame.HideFrame(FrameEnum.WarningFrame);
        if (fs.IsChallenge) After(RingingOut, () => Stop(win), real: true);
        else Stop(win);
    }

    /// <summary>The health of each wave that is still to come, as it will enter: rivals wear equipment.</summary>
    public float[] GetEnimyHp()
    {
        return [.. enimies.Select(wave => wave.Sum(Health))];

        static float Health(CreatureBuild enemy)
        {
            var who = new BaseInfo { creatureID = enemy.creatureid, physiqueIDIndex = Physique(enemy), Lv = enemy.lv, ctype = CreatureType.enimy };
            return Worth(who, FType.MAXHP) * (1 + Worth(who, FType.HP_P));
        }

        static float Worth(BaseInfo who, FType kind) => FightValueModule.Instance.CalculateValue(who, kind);
    }

    /// <summary>At once: a cut-in that went on to the end of the frame could set the speed again.</summary>
    public void ClearBattleCreature()
    {
        foreach (var unit in unitsobjlayer.Children.ToArray()) unit.DestroyNow();
    }

    void InitRoom()
    {
        var room = World.roomobj!.Get<RoomLoader>()!;
        unitsobjlayer = room.unitsobjlayer;
        unitsuilayer = room.unitsuilayer;
    }

    void CallOff()
    {
        Log.Error($"The fight {fs.Type} {fs.TaskLv} has no enemies.");
        Field.Decided = true;
        // Whoever has loaded the fight is not done with starting it.
        After(0, () =>
        {
            World.IsFight = false;
            World.ToMainFrameState([FrameEnum.HomeUI]);
        }, real: true);
    }

    void StartCountDown()
    {
        var clock = CountDown.Of(fs.Type);
        CountDown = clock;
        Tiers = DamageTiers.Of(fs.Type);
        World.BossLeftTime = 0;
        Every(1, () =>
        {
            if (clock.Tick()) NoticeTool.Broadcast(NoticeEnum.BOSS_FINASH);
            World.BossLeftTime = clock.Elapsed;
        }, first: 1);
    }

    void EndStalemate()
    {
        if (Field.Decided || !stalemate.Holds(Field.creatures)) return;
        Undecided = true;
        TaskFinish(false);
    }

    void Activate()
    {
        if (hasactived) return;
        hasactived = true;
        BattleBottomFrame.Open(GetEnimyHp(), fs.Type);
        TestEnimyAndProcess(NoticeEnum.ACTIVE_ROOM);
    }

    void TestEnimyAndProcess(NoticeEnum notice)
    {
        if (notice == NoticeEnum.ENIMY_DEAD) BattleCountModule.WaveBeaten((float)Clock.Game);
        if (Field.Decided) return;
        if (enimies.Count == 0)
        {
            isFinash = true;
            TaskFinish(true);
        }
        else if (enimies.Count > 1 || fs.IsArena)
        {
            AudioModule.Instance.Sound_Custom("wave_next");
            CreateNextEnimies();
        }
        else
        {
            warning = true;
            WarningFrame.Announce(only: Field.GetEnimy().Count == 0);
        }
    }

    /// <summary>The window says this whenever it goes, also when the fight is over or was an earlier one.</summary>
    void OnWarningOver()
    {
        if (!warning || Field.Decided || RootModule.restartflag) return;
        warning = false;
        AudioModule.Instance.Sound_Layer("bgm_boss");
        CreateNextEnimies();
    }

    void CreateNextEnimies()
    {
        stalemate = new();
        SetEnimies(enimies[0]);
        enimy_num += ActiceEnimy();
        enimies.RemoveAt(0);
        if (Field.BattleState != BattleState.pause) Field.BattleState = BattleState.fighting;
        // Nobody could ever beat a wave of which nobody came.
        if (enimy_num == 0) TestEnimyAndProcess(NoticeEnum.ENIMY_DEAD);
    }

    void OnEnimyDead()
    {
        if (Field.BattleState == BattleState.normal) return;
        enimy_num--;
        if (enimy_num == 0) TestEnimyAndProcess(NoticeEnum.ENIMY_DEAD);
    }

    void OnDead(int index)
    {
        if (FigureOf(index) is { } figure) World.RemoveFromTargetGroup(figure);
        player_num--;
        if (player_num < 1) TaskFinish(false);
    }

    void CountDamage(HurtData hurt)
    {
        if (Tiers?.Add(hurt.curDamage) is not { } passed) return;
        var (id, count) = passed.Pick(Field.Random);
        if (AnyEnemyFigure() is not { } enemy) return;
        // The strongest bands find more gold than an int holds.
        BossItemInfo[id] = int.CreateSaturating((long)BossItemInfo.GetValueOrDefault(id) + count);
        BOSSGiftID.Add(id);
        BOSSGiftNum.Add(count);
        RewardDropped?.Invoke(enemy, id, count);
    }

    static void LiftPause()
    {
        var control = AppControlModule.Instance;
        if (Field.BattleState == BattleState.pause) control.ContinueFighting();
        else if (control.IsPause) control.PauseAll(false);
    }

    void Stop(bool win)
    {
        NoticeTool.Broadcast(NoticeEnum.BOSS_FINISH_COLLECT);
        World.IsFight = false;
        NoticeTool.Broadcast(NoticeEnum.HIDE_OPTIONBTN);
        After(LastSecond, () => End(win || fs.IsChallenge), real: true);
    }

    void End(bool win)
    {
        // From here on the room is only read: it hears nothing more, and its clocks stand.
        Enabled = false;
        StopAll();
        Won = win;
        Drops = Roll(fs.DropID);
        FirstDrops = Roll(fs.FirstDropID);
        LiftPause();
        AppControlModule.Instance.ResetScaleGame(1);
        LastLook.Keep(unitsobjlayer);
        Field.EndFight();
        ZovFrame.HideFrame(FrameEnum.BattleBottomFrame);
        new FightOutcome(this, win).Report();
    }
}
