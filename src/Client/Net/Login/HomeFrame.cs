namespace ZovGame;

/// <summary>
/// The login screen as a window, for a scene without <see cref="HomeScene"/>: progress, the urgent notice and a button that starts the world.
/// </summary>
public sealed class HomeFrame : ZovFrame
{
    public required Text text;
    public required Button loginbtn;

    bool isreading;

    public bool isfinishing { get; private set; }

    protected override Node Tree() => new(nameof(HomeFrame), this, At.Fill(),
        text = Skin.Title("", 44, At.Bottom(120, 320, 60)),
        loginbtn = Skin.Key("ui_start", Lacquer.Sun, At.Bottom(150, 140, 240)));

    protected override void EachFrame()
    {
        text.Value = HomeScene.ProgressText("", "is login!");
        var version = VersionModule.Instance;
        bool unread = version.HaveNotice && !version.HaveRead;
        if (version.Inited && unread && !isreading)
        {
            isreading = true;
            ShowFrame(FrameEnum.EmergencyNoticeFrame);
        }
        isfinishing |= LoginProcessModule.Instance.Finished && !unread;
    }

    public override void Init(object[] objects) => loginbtn.Clicked += () =>
    {
        LogModule.LogScreen("5.登录");
        RootModule.Instance.GetModule<GameController>();
    };
}
