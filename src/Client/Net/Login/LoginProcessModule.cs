/*
 * Walks the login through the values of LoginProcess in order, from Start to Finish.
 * StartLoginProcess runs the coroutine Steps, which looks at State at each frame's end: Done leads
 * through TryNext and NextProcess to the next step's Handler, while Error ends the walk. Handler
 * only sets the work going. The step is over when StateDone or LoginError is called, by this class
 * or by another module such as VersionModule.
 */
namespace ZovFramework;

/// <summary>Takes the game from the logos to a loaded player, one step a frame at most.</summary>
public sealed class LoginProcessModule : Module<LoginProcessModule>
{
    /// <summary>Frames that a step may wait for nothing before it counts as failed.</summary>
    const int Patience = 30 * Clock.FramesPerSecond;

    public StateData State = new();

    public bool Finished => State.process == LoginProcess.Finish;

    public void StartLoginProcess()
    {
        State.process = LoginProcess.Start;
        StateDone();
        Run(Steps());
    }

    public void NextProcess()
    {
        // Finish is the last value, 13. One more step would make 14, which is no step, and
        // Finished would turn false.
        if (Finished) return;
        // The new state is Doing, with empty texts. It must be in place before Handler runs, as a
        // step may call StateDone at once and that would be overwritten.
        State = new() { process = State.process + 1 };
        Handler(State.process);
    }

    public void StateDone()
    {
        State.state = ProcessState.Done;
        Log.Debug($"{State.process}:done");
    }

    public void LoginError(string showtipscontent, string report)
    {
        State.state = ProcessState.Error;
        State.message = showtipscontent;
        State.detailtext = report;
    }

    IEnumerator<Wait> Steps()
    {
        int idle = 0;
        while (true)
        {
            yield return Wait.FrameEnd;
            if (Finished) break;
            if (State.state == ProcessState.Error) yield break;
            // A request speaks for itself when it fails, and an update may wait for the player.
            idle = State.state == ProcessState.Done || State.process == LoginProcess.Update || ServerModule.Instance.Busy ? 0 : idle + 1;
            if (State.state == ProcessState.Done) TryNext();
            else if (idle > Patience) LoginError(StringConfig.ErrorLogin, $"{State.process} never ended");
        }
        LogModule.LogScreen("登录流程完成");
    }

    void TryNext()
    {
        try
        {
            NextProcess();
        }
        catch (Exception error)
        {
            Stage.Report(error);
            // NextProcess had moved on before the handler threw, so State.process names the step
            // that failed.
            LoginError(StringConfig.ErrorLogin, $"{State.process}: {error.Message}");
        }
    }

    void Handler(LoginProcess step)
    {
        switch (step)
        {
            case LoginProcess.VersionJson:
                // LoadVersion also sets the server's URL, so this step must come before those that
                // send requests.
                VersionModule.Instance.LoadVersion();
                break;
            case LoginProcess.Update:
                LogModule.LogScreen("101.更新DLL");
                HotUpdateModule.Instance.CheckAndDownload(VersionModule.Instance.VerJson);
                break;
            case LoginProcess.ServerConfig:
                RemoteValueModule.Instance.Load();
                break;
            case LoginProcess.Login:
                LogModule.LogScreen("102.登录");
                MoveOldAccountId();
                AccountModule.Instance.SyncAccountID(sdid => GameAccountModule.Instance.ServerLoginProcess("", "", sdid));
                break;
            case LoginProcess.LoadAllData:
                LogModule.LogScreen("103.拉取玩家数据");
                GameAccountModule.Instance.LoadAllValues();
                break;
            case LoginProcess.FillData:
                LogModule.LogScreen("104.补全玩家数据");
                // Nothing here ends the step: it stays Doing until StateDone is called or Patience
                // runs out.
                EventModule.Instance.HandleEvent(EventEnum.FILL_DATA);
                break;
            case LoginProcess.UPDATE_DAYS:
                LogModule.LogScreen("105.更新登录日期");
                EventModule.Instance.HandleEvent(EventEnum.UPDATE_DAYS_TIME);
                break;
            case LoginProcess.Finish:
                Finish();
                break;
            default:
                // Steps without work of their own, such as Network and LoadMail, are done at once
                // and cost one frame.
                StateDone();
                break;
        }
    }

    static void MoveOldAccountId()
    {
        if (!StorageModule.HasStruct(StorageKey.FBUID)) return;
        string old = StorageModule.LoadStructDef(StorageKey.FBUID, "");
        Log.Debug($"Sdid : {Fingerprint.Of(old)}");
        // Saved before the old key goes: if saving throws, the next login still finds the old id.
        AccountModule.Instance.SaveSdid(old);
        StorageModule.RemoveStorage(StorageKey.FBUID);
    }

    void Finish()
    {
        LogModule.LogScreen("106.登陆成功_初始化语言_加载模块");
        LocalModule.Instance.InitSaveLanguage();
        MachineModule.Inited = true;
        RootModule.Instance.GetModule<CheckinModule>();
        RootModule.Instance.GetModule<PromotionsModule>();
        RootModule.Instance.InitModules();
        StateDone();
        PlayerPropertyModule.Instance.UpdateProperty();
        ConfigModule.Instance.SyncSet();
    }
}
