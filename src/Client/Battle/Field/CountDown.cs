using static ZovGame.ConfigInGame;

namespace ZovGame;

/// <summary>The clock of a challenge. It shows zero for a whole second before the fight is over.</summary>
public sealed class CountDown(long seconds)
{
    const long UsualSeconds = 90, Spent = -1;

    public long BOSSWHOLETIME { get; } = seconds;
    /// <summary>Seconds left; -1 once the end has been told.</summary>
    public long BossTime { get; private set; } = seconds;
    public int Elapsed => (int)(BOSSWHOLETIME - Math.Max(BossTime, 0));

    /// <summary><see cref="BossTime"/> has a new second to show.</summary>
    public event Action? Changed;

    public static CountDown Of(TaskType mode) => new(mode switch
    {
        TaskType.Task_Coin => Parameters.BossChallengeSeconds,
        TaskType.Task_Diamond => Parameters.LadderChallengeSeconds,
        TaskType.Task_Egg => Parameters.EggChallengeSeconds,
        _ => UsualSeconds,
    });

    /// <summary>A second has passed. True once: when the time is up.</summary>
    public bool Tick()
    {
        if (BossTime == Spent) return false;
        BossTime--;
        if (BossTime == Spent) return true;
        Changed?.Invoke();
        return false;
    }
}
