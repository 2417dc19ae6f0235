namespace ZovFramework;

public enum FrameAniType { In, Out, Custom }

public enum AnimStage { Begin, End }

/// <summary>One button of a dialog. A cost as the first of <paramref name="otherData"/> gives the second button a price.</summary>
public sealed record ButtonData(string text, Action action, object[]? otherData = null);

/// <summary>
/// The base of every window, and the way to ask for one. <see cref="Init"/> gets the window's own kind first, then the caller's arguments.
/// </summary>
public abstract partial class ZovFrame : Component
{
    /// <summary>A closed window outlives its clip by this much, so that the clip's last event still reaches it.</summary>
    const float Grace = 0.1f;

    readonly Dictionary<string, Action> actioncallbackdict = [];

    public FrameEnum FrameEnum { get; private set; }
    public string? frametag { get; private set; }
    /// <summary>Once closed it stays in sight until there is a page again.</summary>
    public bool Lingers { get; protected set; }
    protected ClipPlayer anim => field ??= Node.Get<ClipPlayer>() ?? Node.Add<ClipPlayer>();

    public static void ShowFrame(FrameEnum frameEnum, object?[]? objects = null, string? frametag = null) =>
        NoticeTool.Broadcast(NoticeEnum.FRAME_ADD, [frameEnum, frametag!, .. (objects ?? [])!]);

    public static void ShowGeneralTip() => ShowTips("Tips", "General_tips");

    /// <summary>Closes that window, or without one every window of the kind.</summary>
    public static void HideFrame(FrameEnum frameEnum, ZovFrame? frame = null) =>
        NoticeTool.Broadcast(NoticeEnum.FRAME_DEL, frameEnum, frame!);

    public static void HideAllFrame() => NoticeTool.Broadcast(NoticeEnum.FRAME_DEL_ALL);

    /// <summary>Closes every window and opens a page.</summary>
    public static void TurnFrame(FrameEnum frameEnum, object?[]? objects = null, string? frametag = null) =>
        NoticeTool.Broadcast(NoticeEnum.FRAME_TURN, [frameEnum, frametag!, .. (objects ?? [])!]);

    public static ZovFrame? ShowFrame_v2(FrameEnum frameEnum, Dictionary<string, Action>? callbackdict = null, object?[]? objects = null) =>
        ZovFrameManager.Instance?.AddFrameV2(frameEnum, callbackdict, objects);

    public static void ShowTips(string title, string text) => ShowFrame(FrameEnum.TipsFrame, [title, text]);

    public static void ShowTips(string title, string text, ButtonData? buttonData1, ButtonData? buttonData2) =>
        ShowFrame(FrameEnum.TipsFrame, [title, text, buttonData1, buttonData2]);

    public static void ShowTipsByLocal(string title, string text) => ShowTips(LocalModule.Local(title), LocalModule.Local(text));

    public static void ShowAdTips(string title, string text, string oktext, string canceltext, AdReason reason, Action<string> okAction) =>
        ShowFrame(FrameEnum.ShowAdTips, [title, text, oktext, canceltext, reason, okAction]);

    /// <summary>A question whose box closes on either answer, so that it cannot be agreed to twice.</summary>
    public static void Ask(string question, Action agreed) =>
        ShowTips("TIPS", question, new("cancel", HideTips), new("OK", HideTips + agreed));

    public static void HideTips() => HideFrame(FrameEnum.TipsFrame);

    /// <summary>Offers a jump to a page.</summary>
    public static void Turn2Tips(string title, string desc, string btnstr, FrameEnum Turnframe, object?[]? objs = null) =>
        ShowTips(title, desc, new("cancel", HideTips), new(btnstr, () => TurnFrame(Turnframe, objs)));

    /// <summary>Offers the store, opened at a tab.</summary>
    public static void ShowStore(string title, string desc, int tag, string trigger = "ZovFrame/ShowStore") =>
        ShowTips(title, desc, new("cancel", HideTips), new("OK", () =>
        {
            HideTips();
            StoreFrame.Show(tag);
            AnalyticsModule.Instance.ReportEvent(EventReport.EventEnum.E_STORE_UI_ENTER, trigger);
        }));

    public void PreInit(string? frametag, object[] objects)
    {
        FrameEnum = (FrameEnum)objects[0];
        this.frametag = frametag;
    }

    public virtual void Init(object[] objects) { }

    /// <summary>The opening or closing clip has reached its end.</summary>
    public virtual void OnAfterAnimation(FrameAniType aniType) { }

    public void Callback(int inttype) => OnAfterAnimation((FrameAniType)inttype);

    public void BindingCallback(Dictionary<string, Action>? callbacks)
    {
        foreach (var (name, action) in callbacks ?? []) actioncallbackdict[name] = action;
    }

    /// <summary>Plays a clip and announces it. Gives the seconds after which the window may be destroyed.</summary>
    public float AnimationPlay(string pathfile, FrameAniType animtype)
    {
        string name = Path.GetFileNameWithoutExtension(pathfile);
        if ((anim[name] ?? Load(pathfile)) is not { } clip)
        {
            Announce(animtype, AnimStage.Begin);
            Announce(animtype, AnimStage.End);
            return 0;
        }
        if (clip.Events.Count == 0) clip.Events.Add(new(clip.Length, nameof(Callback), (int)animtype));
        float end = clip.Events[0].Time;
        anim.Add(name, clip);
        // A window that opens during a pause would otherwise stay unseen, and one that closes would never hear of its clip's end.
        anim.Real = true;
        anim.Play(name);
        Announce(animtype, AnimStage.Begin);
        // On the manager: a window that is switched off runs nothing, and its tag would wait for good.
        if (frametag != null) ZovFrameManager.Instance?.After(end, () => Announce(animtype, AnimStage.End), real: true);
        ZovTouchManager.Block(end);
        return end + Grace;
    }

    /// <summary>Closes this window and no other of its kind.</summary>
    public void Hide() => HideFrame(FrameEnum, this);

    static Clip? Load(string pathfile) => pathfile.Length == 0 ? null : CacheModule.Instance.LoadResources<Clip>(pathfile);

    void Announce(FrameAniType type, AnimStage stage)
    {
        if (frametag != null) NoticeTool.Broadcast(NoticeEnum.FRAME_TAG_ACTION, frametag, type, stage);
    }
}
