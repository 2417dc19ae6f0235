namespace ZovGame;

/// <summary>The rules of the count tasks.</summary>
public sealed class CountTaskModule : Module<CountTaskModule>
{
    public const int FirstAdHero = 1, DailyAdHeroes = 2, HeroGuarantee = 3, EquipGuarantee = 4;
    public const int NoSuchTask = -1101, NoSuchStage = -1102, NotReached = -1103, AlreadyClaimed = -1104, NoneLeftToday = -1105;

    const int OwnSlots = 3;

    /// <summary>The two tasks that count the plays watched.</summary>
    public static readonly int[] PlayTasks = [FirstAdHero, DailyAdHeroes];

    /// <summary>Drops the tasks that the table no longer has and starts those that start by themselves.</summary>
    public void StartInit()
    {
        var saved = DataModule.GetCountTaskDataDic().Values.Select(task => task.ID).ToList();
        var known = CountTaskData.GetKeys();
        foreach (int id in saved.Except(known)) DataModule.Clear(DataModule.CountTaskDataStr(id));
        foreach (int id in known.Except(saved))
            if (CountTaskData.Get(id).AutoAdd) SetNew(id);
    }

    /// <summary>Books a play that was watched for a reward.</summary>
    public static void BookPlay()
    {
        DataModule.AdNum++;
        Instance.AddOne(PlayTasks);
    }

    public void AddOne(int[] ctids) => Add(ctids, 1);

    /// <summary>Advances those of the tasks that the player has and that are not full.</summary>
    public void Add(int[] ctids, int count)
    {
        var open = DataModule.GetCountTaskDataDic().Values
            .Where(task => ctids.Contains(task.ID) && CountTaskData.Has(task.ID) && task.C < task.FullCount())
            .ToList();
        foreach (var task in open)
        {
            task.C = Math.Min(task.C + count, task.FullCount());
            DataModule.SetRealCountTask(task.ID, task);
        }
        if (open.Count > 0) NoticeTool.Broadcast(NoticeEnum.COUNTTASK_COUNTCHANGE, ctids);
    }

    /// <summary>Why a stage cannot be claimed now, or 0.</summary>
    public static int Refusal(int id, int num)
    {
        if (DataModule.GetRealCountTask(id) is not { } task || !CountTaskData.Has(id)) return NoSuchTask;
        // A record may be older than the table, and have a stage that is no more.
        if (num < 0 || num >= task.L.Length || num >= task.DropCountNums().Count) return NoSuchStage;
        if (task.C < task.DropCountNums()[num]) return NotReached;
        if (task.L[num] != 0) return AlreadyClaimed;
        int limit = OfStage(task.LimitIndexs(), num);
        return limit != 0 && TimeLeftCountModule.Instance.GetCount(limit) < 1 ? NoneLeftToday : 0;
    }

    /// <summary>Claims a stage and shows what it brings. A refusal changes nothing.</summary>
    public int FinishTask(int id, int num, Action? callback = null)
    {
        int refusal = Refusal(id, num);
        if (refusal != 0) return refusal;

        var task = DataModule.GetRealCountTask(id)!;
        int limit = OfStage(task.LimitIndexs(), num), drop = OfStage(task.DropIDs(), num);
        if (limit != 0) TimeLeftCountModule.Instance.Use(limit);
        task.L[num] = 1;
        if (drop != 0) GetItemsFrame.ShowAny(Grant(drop));
        SpecialFunc(id);
        DataModule.SetRealCountTask(id, task);

        bool finished = !task.L.Contains(0);
        if (finished && task.AfterTask() != 0) SetNew(task.AfterTask());
        NoticeTool.Broadcast(NoticeEnum.COUNTTASK_REWARD, id, num, finished);
        return 0;
    }

    /// <summary>The guarantee of the equipment draw: a piece of somebody in the team, and one that he lacks if there is any.</summary>
    public static void SpecialFunc(int id)
    {
        if (id != EquipGuarantee) return;
        var all = DataModule.GetTeamHeroes().SelectMany(hero => EquipModule.Instance.GetCreatureEquip(hero.c).Take(OwnSlots))
            .Where(piece => piece != 0).ToList();
        var missing = all.FindAll(piece => DataModule.GetEquip(piece) == 0);
        var pool = missing.Count > 0 ? missing : all;
        GetItemsFrame.Show(pool.Count > 0
            ? LotteryModule.Instance.DropEquipbyeid(pool[RandomTools.GetRandomInt(0, pool.Count)])
            : Grant(Con.Int(Con.One_AdLotteryID_Equip)));
    }

    public static void SetNew(int id)
    {
        if (!CountTaskData.Has(id)) return;
        var task = new RealCountTask { ID = id };
        task.L = new int[task.DropCountNums().Count];
        DataModule.SetRealCountTask(id, task);
    }

    static int OfStage(List<Xint> values, int stage) => stage < values.Count ? (int)values[stage] : 0;

    static List<ItemObj> Grant(int drop) => ItemModule.Give(ItemTools.GetDrops(drop));
}
