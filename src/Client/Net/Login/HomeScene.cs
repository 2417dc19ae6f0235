namespace ZovGame;

/// <summary>The main scene. It shows the login screen until the player is loaded, then hands the camera over to the world.</summary>
[Template("scene_new")]
public sealed class HomeScene : Component
{
    const float FullWeight = 10000, Beat = 0.1f;
    /// <summary>In seconds: the rest on the title, the camera's whole hand-over, and the part of it before the widgets come.</summary>
    const float LastLook = 0.5f, HandOver = 10, Glide = 2.5f;
    /// <summary>The share of the hand-over during which the camera is still held back.</summary>
    const float HeldBack = 0.2f;

    public required Camera brain;
    public required TargetGroup group;

    bool logoshowfinish;
    float weight = FullWeight;
    Node logotrans = null!;
    Text text = null!;
    Routine? errorCheck, progress;

    /// <summary>True once the login screen has made way for the game.</summary>
    public bool Arrived { get; private set; }

    static StateData Login => LoginProcessModule.Instance.State;

    protected override Node Tree() => new("scene_new",
        new Node("TargetGroup1", group = new TargetGroup()),
        new Node("CM vcam1", brain = new Camera { Group = group }, new CameraShake()),
        new Node("HomeScene", this) { Position = new(0, 8, 0) },
        Template.Make<Dawn>(),
        InterfaceRoot.Tree());

    protected override void WhenCreated() => Stage.Camera = brain;

    protected override void WhenEnabled() => errorCheck = Every(Beat, CheckError, first: Beat);

    protected override void WhenStarted() => GotoLogo();

    protected override void WhenDisabled() => errorCheck?.Stop();

    /// <summary>The percentage of the step, or who is being logged in.</summary>
    public static string ProgressText(string? download, string loggingIn) =>
        Login.process == LoginProcess.Login && StringConfig.SDID != "" ? AccountModule.Masked(StringConfig.SDID) + loggingIn
        : StringConfig.LoginStateString[(int)Login.process] + (string.IsNullOrEmpty(download) ? "" : $"\n{download}");

    void GotoLogo()
    {
        logotrans = ObjTools.CreateFromTemplate(Node, ConfigInGame.HomeLogoPrefab)!;
        text = logotrans.Get<LoginScreen>()!.Text;
        foreach (var runner in logotrans.AllBelow<FigureView>()) Stage.ReadAhead(runner.Figure.Parts[0].Front);
        brain.Node.WorldPosition = Node.Position with { Z = -10 };
        brain.Enabled = false;
        After(1, () =>
        {
            logoshowfinish = true;
            progress = Every(Beat, UpdateText);
        }, real: true);
        Run(LoginUI());
    }

    void UpdateText() => text.Value = ProgressText(KastFramework.FakeResServer.Instance.processText, " is login!");

    void CheckError()
    {
        if (Login.state != ProcessState.Error || Login.process == LoginProcess.Finish || ServerModule.Instance.HasTheWord) return;
        Log.Error(Login.detailtext);
        var tips = ObjTools.CreateFromTemplate(Node, ConfigInGame.LoginTipsPrefab)!.Get<LoginTips>()!;
        tips.reason.Value = Login.message;
        tips.Init(!ServerModule.Instance.Reachable, RootModule.Restart);
        errorCheck!.Stop();
    }

    IEnumerator<Wait> LoginUI()
    {
        var login = LoginProcessModule.Instance;
        var version = VersionModule.Instance;
        yield return Wait.Until(() => logoshowfinish && (version.Inited || version.Error));
        if (!version.Inited)
        {
            ZovFrame.ShowTips(StringConfig.Tips_Title, login.State.message, new ButtonData(StringConfig.Retry, RootModule.Restart), null);
            Log.Error(login.State.detailtext);
            yield break;
        }
        if (version.HaveNotice)
        {
            ZovFrame.ShowFrame(FrameEnum.EmergencyNoticeFrame);
            yield return Wait.Until(() => version.HaveRead);
        }
        yield return Wait.Until(() => login.Finished);

        DataModule.GetAllTaskLv();
        group.Add(logotrans, weight);
        brain.Enabled = true;
        GameController.Instance.Load();
        // The world is still out of sight; read at their first drawing, its pictures would jolt the glide down to it.
        foreach (var view in Stage.Scene.AllBelow<SpriteView>()) Stage.ReadAhead(view.Sprite);
        Hold(1);
        yield return Wait.Seconds(LastLook);

        progress!.Stop();
        text.Value = "";
        this.Tween(HandOver, LetGo, Eases.OutQuad, Leave);
        yield return Wait.Seconds(Glide);

        GameController.Instance.ShowUI();
        Arrived = true;
        // The first windows still keep the processor busy, and nobody has tapped anything yet.
        After(1, () => Stage.Speaker.Patient = false, real: true);
    }

    void LetGo(float share)
    {
        weight = FullWeight * (1 - share);
        if (group.Members is [var first, ..] && first.Node == logotrans) first.Weight = 1000 * MathF.Pow(0.8f, 100 - weight / 100);
        // Once the player has arrived, the camera's offset is the game's.
        if (!Arrived) Hold(1 - Eases.InOut(share.Between(0, HeldBack)));
    }

    /// <summary>
    /// The world pulls at the camera from the moment it is built, and harder when the hand-over begins. Unchecked, each would be a jolt.
    /// </summary>
    void Hold(float firmly) => brain.Offset = ((Node.WorldPosition - group.Centre ?? default) * firmly) with { Z = brain.Offset.Z };

    void Leave()
    {
        group.Remove(logotrans);
        logotrans.Get<LoginScreen>()!.Retire();
    }
}
