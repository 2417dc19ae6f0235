namespace ZovGame;

/// <summary>The urgent notice that has to be read before the world is built.</summary>
[Template("Prefabs/ui/EmergencyNoticeFrame")]
public sealed class EmergencyNotice : Popup
{
    public required Button button;
    public required Text text;

    protected override Node Tree() => Frame("ui_notice_title",
        Mascot.Herald(),
        Passage.Of(text = Skin.Paragraph(), most: 840),
        button = Skin.Key("OK", Lacquer.Sun, At.Top(124, 0, 270)));

    // Closed without its clip, it would hold the login screen for ever.
    protected override void WhenDestroyed() => VersionModule.Instance.HaveRead = true;

    public override void Init(object[] objects)
    {
        Log.Debug("初始化");
        Closable = false;
        button.Clicked += () => HideFrame(FrameEnum.EmergencyNoticeFrame);
        text.Value = VersionModule.Instance.UrgentNotice;
    }

    public override void OnAfterAnimation(FrameAniType aniType)
    {
        Log.Debug($"完成动作类型{aniType}");
        if (aniType == FrameAniType.Out) VersionModule.Instance.HaveRead = true;
    }
}
