namespace Support;

/// <summary>
/// A diligent player from an empty folder on: an hour at the start, then four visits a day.
/// He does only what the game offers, and the clock skips the time in which he looks around or is away.
/// </summary>
public sealed class Career : IDisposable
{
    const double FirstStart = 19;
    const int LongVisit = 20, ErrandsOfTheFirstHour = 45;
    /// <summary>With all the reading and looking around it, in the two halves of the first hour and later.</summary>
    const double EarlyFightMinutes = 1.15, LaterFightMinutes = 1.67, FightMinutes = 0.67;
    const int TriesAVisit = 2, UpgradesToDareAgain = 10;

    static readonly DateTime Began = Game.FirstDay.Date.AddHours(FirstStart);
    static readonly (double Hour, int Minutes)[] Visits = [(8, 12), (12.5, 12), (18.5, LongVisit), (22, LongVisit)];

    readonly ErrorLog errors = new();
    readonly Hands hands;
    readonly Trainer trainer;
    readonly Chores chores;
    readonly Fighter fighter;
    int visits, lastDay;
    TimeSpan lastWin;
    /// <summary>A level of the road, today.</summary>
    bool hasWon;
    int upgradesAtDefeat;

    /// <param name="plays">Those that he watches whenever they are offered.</param>
    public Career(int seed, params AdReason[] plays)
    {
        hands = new(seed, Began, plays);
        trainer = new(hands);
        chores = new(hands);
        fighter = new(hands, new(seed));
    }

    public TimeSpan Age => hands.Age;
    public IReadOnlyList<string> Errors => errors.Lines;
    public IReadOnlyList<Fighter.Bout> Bouts => fighter.Bouts;
    /// <summary>Tasks that he never got done in a month, although they stood in his list.</summary>
    public IEnumerable<Job> TasksNeverDone => chores.NeverDone;
    /// <summary>How he stood whenever he had won a level or ended a visit.</summary>
    public List<Standing> Diary { get; } = [];
    public (int Level, TimeSpan Lasted) LongestWall { get; private set; }
    /// <summary>The upgrades that were felt, evening by evening: between six and eleven o'clock.</summary>
    public List<int> Evenings { get; } = [];
    /// <summary>The last boss is beaten.</summary>
    public bool Finished { get; private set; }

    public void Dispose()
    {
        hands.Game.Dispose();
        errors.Dispose();
    }

    /// <summary>The player's own day, from midnight to midnight. The evening of the first start is day 0.</summary>
    public static int DayOf(TimeSpan age) => (age + TimeSpan.FromHours(FirstStart)).Days;

    /// <summary>Plays all visits that begin within this time of the first start, or until the last level is won.</summary>
    public void PlayUntil(TimeSpan age)
    {
        if (Diary.Count == 0) FirstHour();
        for (; !Finished; visits++)
        {
            int day = 1 + (visits - 1) / Visits.Length;
            var (hour, minutes) = visits == 0 ? Visits[^1] : Visits[(visits - 1) % Visits.Length];
            var start = TimeSpan.FromHours((visits == 0 ? 0 : 24 * day) + hour - FirstStart);
            if (start > age) return;
            hands.StayAway(start - Age, closed: hour == Visits[0].Hour);
            bool daysWork = visits > 0 && day > lastDay && minutes == LongVisit;
            if (daysWork) lastDay = day;
            if (hour == Visits[0].Hour) hasWon = false;
            Visit(minutes, daysWork);
        }
    }

    /// <summary>After the end the fight key leads to the last boss again: one more evening of that and of all the rest.</summary>
    public void PlayEncore()
    {
        hands.StayAway(TimeSpan.FromDays(1), closed: true);
        chores.Harvest();
        DaysWork(floors: 1);
        fighter.Road();
        if (Bouts[^1].Level != FloorFightData.GetNum() || DataModule.MainLv != FloorFightData.GetNum())
            Log.Error($"After the end the fight key led to level {Bouts[^1].Level}, and the road stands at {DataModule.MainLv}.");
    }

    /// <summary>A bout with each rival whom the arena has for him now. None of them counts.</summary>
    public List<Fighter.Duel> MeetRivals() => fighter.MeetRivals();

    public Standing At(TimeSpan age) => Diary.Last(note => note.Age <= age);

    void FirstHour()
    {
        hands.PlayOpening();
        Note();
        Walk(until: TimeSpan.FromMinutes(30), EarlyFightMinutes, patient: true);
        Walk(until: TimeSpan.FromMinutes(ErrandsOfTheFirstHour), LaterFightMinutes, patient: true);
        DaysWork(floors: 5);
        Walk(until: TimeSpan.FromHours(1), LaterFightMinutes, patient: true);
        Note();
    }

    void Visit(int minutes, bool daysWork)
    {
        var end = Age + TimeSpan.FromMinutes(minutes);
        int upgrades = trainer.Upgrades;
        chores.Harvest();
        chores.OpenBoxes();
        chores.RunErrands();
        chores.GoToTheTheatre();
        if (daysWork) DaysWork(floors: 10);
        trainer.Improve();
        Walk(until: Age + TimeSpan.FromMinutes(minutes * 0.6), FightMinutes, patient: false);
        hands.Linger(end - Age);
        trainer.Improve();
        Note();
        if (daysWork) Evenings.Add(0);
        if (minutes == LongVisit && Evenings.Count > 0) Evenings[^1] += trainer.Upgrades - upgrades;
    }

    void DaysWork(int floors)
    {
        chores.TakeGifts();
        trainer.Improve();
        fighter.Challenges();
        fighter.Towers(floors);
        fighter.Arena();
        chores.RunErrands();
        chores.OpenBoxes();
        chores.FeedTree();
        trainer.SwapDust();
        trainer.Improve();
        chores.ClaimTasks();
        chores.Draw();
        chores.OpenBoxes();
        trainer.Improve();
        chores.ClaimTasks();
    }

    /// <summary>
    /// He wants a level a day, and tries again for it with another line-up. Once he has it, a defeat sends him home until he has grown.
    /// </summary>
    /// <param name="patient">He stays although he loses, and waits for the gold.</param>
    void Walk(TimeSpan until, double minutesAFight, bool patient)
    {
        for (int defeats = 0; Age < until && !Finished && (patient || (hasWon ? HasGrown() : defeats < TriesAVisit));)
        {
            var next = Age + TimeSpan.FromMinutes(minutesAFight);
            if (patient) chores.OpenBoxes();
            if (patient || defeats == 0) trainer.Improve();
            bool last = DataModule.MainLv == FloorFightData.GetNum();
            bool won = fighter.Road(again: defeats > 0);
            Finished = won && last;
            defeats = won ? 0 : defeats + 1;
            hasWon |= won;
            if (won) Note();
            else upgradesAtDefeat = trainer.Upgrades;
            hands.Linger(next - Age);
        }

        bool HasGrown() => trainer.Upgrades >= upgradesAtDefeat + UpgradesToDareAgain;
    }

    void Note()
    {
        var team = trainer.Pupils;
        int before = Diary.LastOrDefault()?.Level ?? DataModule.MainLv;
        if (Age - lastWin > LongestWall.Lasted) LongestWall = (before, Age - lastWin);
        if (DataModule.MainLv > before || Finished) lastWin = Age;
        int goldASecond = int.Parse(FloorFightData.Get(DataModule.MainLv).GoldSecond);
        Diary.Add(new(Age, DataModule.MainLv, team.Average(hero => hero.l), team.Average(hero => hero.s),
            chores.HeroesDrawn, chores.PiecesDrawn, hands.DiamondsEarned, Tower.AllLevels, Chores.TreeGrown, goldASecond));
    }

    public sealed record Standing(
        TimeSpan Age, int Level, double HeroLevel, double Star, int HeroesDrawn, int PiecesDrawn, int Diamonds, int Floors,
        double TreeGrown, int GoldASecond);

    /// <param name="Month">From 1, thirty days each.</param>
    /// <param name="Task">The key of its row in <see cref="DailyTask"/>.</param>
    public sealed record Job(int Month, int Task);
}
