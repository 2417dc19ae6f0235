namespace ZovFramework;

/// <summary>Hears of pause and speed, for timers that the speed of the stage's clock does not reach.</summary>
public interface IAppControl
{
    void OnPause(bool pause);
    void OnTimeScale(float scaleNum);
}

/// <summary>Pauses the game and sets its speed. Nobody else touches <see cref="Clock.Scale"/>.</summary>
public sealed class AppControlModule : Module<AppControlModule>
{
    /// <summary>Up to this main level a fight has no option window to wait behind.</summary>
    const int FirstLevels = 3;

    readonly List<IAppControl> list = [];
    /// <summary>Every cut-in changes the speed twice, and a new protected value is garbage.</summary>
    readonly Dictionary<float, Xfloat> speeds = [];

    public Xfloat ScaleTimeNum { get; private set; } = 1f;
    public Xbool IsPause { get; private set; } = false;

    static BattlefieldModule Battle => BattlefieldModule.Instance;

    protected override void WhenApp(AppChange change)
    {
        if (change == AppChange.Quits) Leave("0");
        else if (change is AppChange.Paused or AppChange.Resumed && LoginProcessModule.Instance.Finished)
            FollowApp(change == AppChange.Paused);
    }

    protected override void WhenDestroyed()
    {
        list.Clear();
        // A restart out of a paused fight must not find time standing still.
        Clock.Scale = 1;
    }

    public void Add(IAppControl handler)
    {
        if (!list.Contains(handler)) list.Add(handler);
    }

    public void Remove(IAppControl handler) => list.Remove(handler);

    public void PauseAll(bool pause)
    {
        foreach (var listener in list) listener.OnPause(pause);
        Clock.Scale = pause ? 0 : ScaleTimeNum.Value;
        IsPause = pause;
    }

    /// <summary>In a pause the speed is only noted: the clock gets it afterwards, the listeners never.</summary>
    public void ScaleGame(float scaleNum)
    {
        ScaleTimeNum = speeds.GetValueOrDefault(scaleNum) ?? (speeds[scaleNum] = scaleNum);
        if (IsPause) return;
        foreach (var listener in list) listener.OnTimeScale(ScaleTimeNum);
        Clock.Scale = ScaleTimeNum;
    }

    public void ResetScaleGame(float scaleNum) => ScaleGame(scaleNum);

    public void PauseInFighting()
    {
        if (Battle.Decided) return;
        PauseAll(true);
        ZovFrame.ShowFrame(FrameEnum.BattleOptionUI);
        Battle.BattleState = BattleState.pause;
    }

    public void ContinueFighting()
    {
        PauseAll(false);
        ZovFrame.HideFrame(FrameEnum.BattleOptionUI);
        Battle.BattleState = BattleState.fighting;
    }

    void FollowApp(bool pause)
    {
        bool beginner = DataModule.MainLv <= FirstLevels;
        if (beginner && Battle.BattleState != BattleState.normal)
        {
            // The guide's pause is the guide's to end.
            if (!LogicModule.Instance.HoldsBattle) PauseAll(pause);
        }
        else if (pause && Battle.BattleState == BattleState.fighting) PauseInFighting();

        if (pause) Leave("6");
        else TimeModule.Instance.SyncTime();
    }

    static void Leave(string mark)
    {
        StorageModule.PageStream += mark;
        ThinkingModule.Instance.UserSetData();
    }
}
