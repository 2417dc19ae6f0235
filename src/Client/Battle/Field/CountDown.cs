using static ZovGame.ConfigInGame;

namespace ZovGame;

/// <summary>The clock of a challenge. It shows zero for a whole second before the fight is over.</summary>
public sealed class CountDown(long seconds)
{
    const int GoldSeconds = 1, EggSeconds = 2, DiamondSeconds = 3;
    const long UsualSeconds = 90, Spent = -1;

    public long BOSSWHOLETIME { get; } = seconds;
    /// <summary>Seconds left; -1 once the end has been told.</summary>
    public long BossTime { get; private set; } = seconds;
    public int Elapsed => (int)(BOSSWHOLETIME - Math.Max(BossTime, 0));

    /// <summary><see cref="BossTime"/> has a new second to show.</summary>
    public event Action? Changed;

    public static CountDown Of(TaskType mode) => new(mode switch
    {
        TaskType.Task_Coin => Parameter.Get(GoldSeconds).Data,
        TaskType.Task_Diamond => Parameter.Get(DiamondSeconds).Data,
        TaskType.Task_Egg => Parameter.Get(EggSeconds).Data,
        _ => UsualSeconds,
    });

    /// <summary>A second has passed. True once: when the time is up.</summary>
    public bool Tick()
    {
        if (BossTime == Spent) return false;
        if (--BossTime == Spent) return true;
        Changed?.Invoke();
        return false;
    }
}
