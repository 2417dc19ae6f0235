namespace ZovGame;

/// <summary>
/// Keeps the start of each offer that comes back after a wait. Times and periods are ticks of 100 ns; a missing start reads as now.
/// </summary>
public sealed class CountdownModule : Module<CountdownModule>
{
    public const int Drilling = 1, BatteryGift = 2, LotteryFree = 3, EverydayGold = 4, LotteryFree_Equip = 5;

    static long Now => TimeModule.Instance.NowTickUtcMilliSecond;

    public bool HaveCountdown(int index, bool server = true) => CoreDataModule.Instance.Have(Key(index), server);
    public long GetCountdownTime(int index, bool server = true) => CoreDataModule.Instance.Get(Key(index), Now, server);
    public void SetCountdownTime(long smalltick, int index, bool server = true) => CoreDataModule.Instance.Set(Key(index), smalltick, server);
    public void StartCount(int index, bool server = true) => SetCountdownTime(Now, index, server);

    /// <summary>Whole periods since the start.</summary>
    public long CheckCount(long smalltick, int index, bool server = true) => Passed(index, server) / smalltick;

    public void ApplyCount(long num, long smalltick, int index, bool server = true) =>
        SetCountdownTime(GetCountdownTime(index, server) + num * smalltick, index, server);

    /// <summary>What is left of the current period.</summary>
    public long LeftTime_SmallTick(long smalltick, int index, bool server = true) => smalltick - Passed(index, server) % smalltick;

    /// <summary>What is left of the first period.</summary>
    public long LeftTime_SmallTick_One(long smalltick, int index, bool server = true) => Math.Max(smalltick - Passed(index, server), 0);

    static string Key(int index) => DataModule.CombineKey(DataModule.Key_CountdownLastN, index);

    long Passed(int index, bool server) => Now - GetCountdownTime(index, server);
}
