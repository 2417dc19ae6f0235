namespace ZovGame;

/// <summary>The three errands in the player's document: what is offered, and what starting, calling back and collecting change.</summary>
public static class ErrandBoard
{
    public const int Slots = 3, Tries = 25, TopGrade = 1;
    public const string NoTries = "no_challenge_times";

    public static bool HasTry => TimeLeftCountModule.Instance.GetCount(Tries) > 0;

    public static int BestStar => DataModule.GetHeroDataDic().Values.Select(hero => (int)hero.s).DefaultIfEmpty().Max();
    public static IEnumerable<Errand> All => DataModule.DispatchList.Select(Errand.Parse).OfType<Errand>();

    /// <summary>Those not yet collected: each uses its try only then.</summary>
    public static int Running => All.Count(errand => errand.State == DisType.ING);

    /// <summary>False before the first visit, or when the table has lost a task.</summary>
    public static bool IsFull => DataModule.DispatchList.Count == Slots && All.Count() == Slots;

    public static Errand At(int slot) => Errand.Parse(DataModule.DispatchList[slot])!;

    /// <summary>Whether a slot still has the errand that a key was pressed for.</summary>
    public static bool Has(int slot, Errand errand) => DataModule.DispatchList[slot] == $"{errand}";

    /// <summary>The text that says why these heroes can't leave, or null.</summary>
    public static string? Obstacle(Errand errand, List<int> heroes) =>
        !new Wishes(errand.Task).AreMetBy(Party(heroes)) ? "Dispatch008"
        : heroes.Exists(IsAway) ? "HERO_IS_DISPATCHING"
        : !HasTry ? NoTries
        : null;

    /// <summary>Those of the heroes who have not left the band.</summary>
    public static List<RealHeroData> Party(IEnumerable<int> heroes) =>
        [.. heroes.Select(id => DataModule.GetHeroData(id)).OfType<RealHeroData>()];

    public static bool IsAway(int hero) => All.Any(errand => errand.Heroes.Contains(hero));

    public static List<int> TasksOf(int leastStars, int mostStars) =>
        [.. DisPatchData.All.Where(task => task.RequiredStars >= leastStars && task.RequiredStars <= mostStars).Select(task => task.TaskID)];

    /// <summary>
    /// Draws other tasks into <paramref name="keys"/>. A place that no draw reaches keeps its task, or gets the first one left.
    /// </summary>
    public static void Roll(List<int> pool, int[] keys, Random chance)
    {
        int next = 0;
        for (int attempt = 0; attempt < pool.Count && next < keys.Length; attempt++)
        {
            int task = pool[chance.Next(pool.Count)];
            if (!keys.Contains(task)) keys[next++] = task;
        }
        for (; next < keys.Length; next++)
            if (keys[next] == 0) keys[next] = pool.Except(keys).First();
    }

    /// <summary>Gives each slot that <paramref name="replaced"/> names, and each without a task, the task of its place.</summary>
    public static void Offer(int[] tasks, Func<Errand, bool> replaced) => EventModule.Instance.InOneUpload(() =>
    {
        var entries = DataModule.DispatchList;
        DataModule.DispatchList = [.. tasks.Select((task, slot) => Stays(slot) ? entries[slot] : $"{Errand.Idle(task)}")];
        GameController.Instance.CheckHeroDispatch();

        bool Stays(int slot) => Errand.Parse(entries.ElementAtOrDefault(slot) ?? "") is { } errand && !replaced(errand);
    });

    public static void Start(int slot, List<int> heroes) => EventModule.Instance.InOneUpload(() =>
    {
        Flag(heroes, true);
        GameController.CountDeed(TaskKind.Errand);
        GameController.CountAchievement(AchievementKind.SideDeeds);
        Write(slot, new(At(slot).TaskID, TimeModule.Instance.CurSeverTimeStamp(), DisType.ING, heroes));
    });

    /// <summary>The heroes come home, and the task stays on offer.</summary>
    public static void End(int slot) => EventModule.Instance.InOneUpload(() =>
    {
        var errand = At(slot);
        Write(slot, Errand.Idle(errand.TaskID));
        Flag(errand.Heroes, false);
    });

    /// <summary>Offers one of the pool that no slot has. If there is none, the slot keeps its task.</summary>
    public static void Refill(int slot, List<int> pool, Random chance)
    {
        List<int> fresh = [.. pool.Except(All.Select(offered => offered.TaskID))];
        if (fresh.Count == 0) return;
        EventModule.Instance.InOneUpload(() => Write(slot, Errand.Idle(fresh[chance.Next(fresh.Count)])));
    }

    /// <summary>Reserves heroes or lets them go. One whom an errand names stays away, whoever else had chosen him.</summary>
    public static void Flag(IEnumerable<int> heroes, bool taken) => EventModule.Instance.InOneUpload(() =>
    {
        foreach (var hero in Party(heroes))
        {
            bool flag = taken || IsAway(hero.id);
            if (hero.isDisPatch == flag) continue;
            hero.isDisPatch = flag;
            DataModule.SetHeroData(hero.id, hero);
        }
    });

    [Handles(EventEnum.CHANGE_DISPATCH)]
    static int CHANGE_DISPATCH(object[] objs)
    {
        string entry = (string)objs[0];
        if (DataModule.DispatchList.Contains(entry)) return 0;
        DataModule.DispatchList = [.. DataModule.DispatchList, entry];
        return 0;
    }

    static void Write(int slot, Errand errand)
    {
        var entries = DataModule.DispatchList;
        entries[slot] = $"{errand}";
        DataModule.DispatchList = entries;
        // Whoever is away helps nobody to a star.
        HeroStarUpModule.Instance.RenewList();
        RedModule.Announce(StringConfig.RED_POINT_PATH_STAR_UP);
    }
}
