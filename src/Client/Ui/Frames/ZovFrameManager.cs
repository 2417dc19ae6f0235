namespace ZovFramework;

/// <summary>Owns every open window: one page, any number of others on their layers, and the two bars that follow them.</summary>
public sealed class ZovFrameManager : Component
{
    const int PageLayer = 1, SheetLayer = 2, DialogLayer = 4;

    readonly List<ZovFrame> oFrameList = [];
    /// <summary>Where and in which frame a tap last closed a window or left a page.</summary>
    (Vector2 At, long Frame) closing = (default, -Clock.FramesPerSecond);

    public static ZovFrameManager? Instance { get => field.OrNull(); private set; }
    public static bool isFrameManagerLoaded => Instance != null;

    /// <summary>The main level that has just unlocked a side mode, until the explore page has shown it.</summary>
    public int UnlockExploreId { get; set; }
    /// <summary>The page.</summary>
    public ZovFrame? FFrame { get; private set; }
    public MainTopBar? TopBar => GetFrame(FrameEnum.MainTopBar) as MainTopBar;
    public MainBottom? bottom => GetFrame(FrameEnum.MainBottom) as MainBottom;
    /// <summary>All windows but the page, the newest last.</summary>
    public IReadOnlyList<ZovFrame> Listed => oFrameList;
    /// <summary>A dialog, a reward or a banner has the player's attention: whatever comes by itself waits, and the guide steps aside.</summary>
    public bool HasDialog => oFrameList.Exists(frame => frame is Popup or LuckyDrawFrame || LayerOf(frame.FrameEnum) == DialogLayer);
    /// <summary>A fight is on, or cards and prizes are still to be seen: only their own keys may lead away.</summary>
    public bool MustStay => FFrame is BattleBottomFrame or ResultFrame
        || oFrameList.Exists(frame => frame is CardsFrame or LuckyDrawFrame { OwesPrizes: true });
    public bool HasSheet => oFrameList.Exists(frame => LayerOf(frame.FrameEnum) == SheetLayer);

    protected override void WhenEnabled()
    {
        Instance = this;
        this.Listen(NoticeEnum.FRAME_ADD, AddFrame);
        this.Listen(NoticeEnum.FRAME_DEL, DelFrame);
        this.Listen(NoticeEnum.FRAME_DEL_ALL, DelAll);
        this.Listen(NoticeEnum.FRAME_TURN, Turn);
    }

    protected override void WhenDisabled()
    {
        StopAll();
        if (Instance == this) Instance = null;
    }

    public static bool IsPage(FrameEnum kind) => LayerOf(kind) == PageLayer;

    /// <summary>
    /// Whoever taps where he has closed a window or left a page less than a second ago still means the key that was there:
    /// he buys nothing, starts no play and sends nobody off that has come in its place. A tap anywhere else counts at once.
    /// </summary>
    public bool StillCloses()
    {
        const float Spot = 0.02f;
        // Frames, as nobody sees during a hang that the window is gone.
        return Clock.Frames - closing.Frame < Clock.FramesPerSecond
            && Vector2.Distance(Stage.Pointer.Start, closing.At) <= Spot * Stage.Size.Y;
    }

    /// <summary>Also for what is no window and makes way to a tap, such as a play's curtain.</summary>
    public void NoteClosing()
    {
        if (Stage.Pointer.Released) closing = (Stage.Pointer.Start, Clock.Frames);
    }

    public bool HaveFrame(FrameEnum kind) => GetFrame(kind) != null;

    /// <summary>The page if it is of this kind, else the oldest such window.</summary>
    public ZovFrame? GetFrame(FrameEnum kind)
    {
        if (FFrame?.FrameEnum == kind) return FFrame;
        foreach (var frame in oFrameList)
            if (frame.FrameEnum == kind && frame.Exists()) return frame;
        return null;
    }

    public ZovFrame? AddFrameV2(FrameEnum kind, Dictionary<string, Action>? callbacks, object?[]? objects)
    {
        var frame = Open(kind, null, (objects ?? [])!, callbacks);
        OnFrameChanged();
        return frame;
    }

    public void TopBarActive(bool active) => ShowBar(FrameEnum.MainTopBar, active);

    public void BottomActive(bool active) => ShowBar(FrameEnum.MainBottom, active);

    /// <summary>The node of a layer. Layers lie in the order of their names, so layer10 is below layer2.</summary>
    public Node GetTransform(int layer)
    {
        string name = $"layer{layer}";
        if (Node.Children.FirstOrDefault(child => child.Name == name) is { } known) return known;
        var made = new Node(name, At.Fill()) { Parent = Node };
        foreach (var container in Node.Children.Where(child => child.Name.StartsWith("layer"))
            .OrderBy(child => child.Name, StringComparer.Ordinal).ToArray())
            container.MoveToEnd();
        return made;
    }

    void AddFrame(object[] payload)
    {
        if (payload.Length == 0) return;
        Open((FrameEnum)payload[0], (string?)payload[1], payload[2..]);
        OnFrameChanged();
    }

    void DelFrame(object[] payload)
    {
        if (payload.Length == 0) return;
        Close((FrameEnum)payload[0], payload.ElementAtOrDefault(1) as ZovFrame);
        OnFrameChanged();
    }

    void DelAll()
    {
        foreach (var frame in Enumerable.Reverse(oFrameList).ToArray()) Unlist(frame);
        ClosePage();
    }

    void Turn(object[] payload)
    {
        var kind = (FrameEnum)payload[0];
        if (LayerOf(kind) != PageLayer)
        {
            Log.Debug("非法跳转目标");
            return;
        }
        if (HasTemplate(FrameData.Get(kind))) DelAll();
        AddFrame(payload);
    }

    /// <summary>The newest sheet, else the page, says which bars show.</summary>
    void OnFrameChanged()
    {
        if ((oFrameList.FindLast(frame => LayerOf(frame.FrameEnum) == SheetLayer) ?? FFrame) is not { } deciding) return;
        var row = FrameData.GetData(deciding.FrameEnum)!;
        TopBarActive(row.ShowTop);
        BottomActive(row.ShowBottom);
    }

    void ShowBar(FrameEnum bar, bool active)
    {
        if (active == HaveFrame(bar)) return;
        if (active) Open(bar, null, []);
        else Close(bar, null);
    }

    ZovFrame? Open(FrameEnum kind, string? tag, object[] objects, Dictionary<string, Action>? callbacks = null)
    {
        if (FrameData.GetData(kind) is not { } row || Make(row) is not { } frame)
        {
            if (tag != null) FrameAnimModule.Instance.Skip(tag);
            return null;
        }
        if (row.LayerIndex == PageLayer)
        {
            ClosePage();
            FFrame = frame;
        }
        else oFrameList.Add(frame);

        object[] arguments = [kind, .. objects];
        frame.BindingCallback(callbacks);
        frame.PreInit(tag, arguments);
        Init(frame, arguments);
        // A window may close itself in its Init; opening it now would cut its closing short.
        if (frame != FFrame && !oFrameList.Contains(frame)) return frame;
        AudioModule.Instance.Sound_UI(kind.ToString(), "in");
        frame.AnimationPlay(row.StartAnim, FrameAniType.In);
        return frame;
    }

    /// <summary>A window that fails here may have no way to be closed, and those that wait for it under its tag would never come.</summary>
    void Init(ZovFrame frame, object[] arguments)
    {
        try
        {
            frame.Init(arguments);
        }
        catch when (frame.frametag is { } tag && (frame == FFrame || oFrameList.Contains(frame)))
        {
            if (!oFrameList.Remove(frame)) FFrame = null;
            frame.Node.Destroy();
            FrameAnimModule.Instance.Skip(tag);
            throw;
        }
    }

    bool HasTemplate(FrameData row) => Stage.Assets.Peek<Template>(row.PrefabPathFile) != null;

    ZovFrame? Make(FrameData row)
    {
        if (!HasTemplate(row))
        {
            Log.Note("未发现Prefab" + row.PrefabPathFile);
            return null;
        }
        var node = ObjTools.CreateFromTemplate(GetTransform(row.LayerIndex), row.PrefabPathFile);
        if (node?.Get<ZovFrame>() is { } frame) return frame;
        Log.Error(row.PrefabPathFile);
        node?.DestroyNow();
        return null;
    }

    void Close(FrameEnum kind, ZovFrame? only)
    {
        if (LayerOf(kind) != PageLayer)
            foreach (var frame in oFrameList.Where(frame => frame.FrameEnum == kind && (only ?? frame) == frame).Reverse().ToArray())
                Unlist(frame);
        else if (FFrame == null || (only ?? FFrame) != FFrame) Log.Error("隐藏未实例化的链表页面");
        else ClosePage();
    }

    void ClosePage()
    {
        var page = FFrame;
        FFrame = null;
        Dismiss(page);
    }

    void Unlist(ZovFrame frame)
    {
        if (oFrameList.Remove(frame)) Dismiss(frame);
    }

    void Dismiss(ZovFrame? frame)
    {
        if (!frame.Exists()) return;
        // A notice that makes way for the next one was not what the tap meant.
        if (frame is not SystemTip) NoteClosing();
        // It stays in sight for its clip, and none of its buttons may act a second time meanwhile.
        (frame.Node.Get<Group>() ?? frame.Node.Add<Group>()).Clickable = false;
        Run(SeeOff(frame));
    }

    IEnumerator<Wait> SeeOff(ZovFrame frame)
    {
        if (frame.Lingers) yield return Wait.Until(() => FFrame != null);
        float delay = frame.AnimationPlay(FrameData.GetData(frame.FrameEnum)!.EndAnim, FrameAniType.Out);
        After(delay, frame.Node.Destroy, real: true);
        AudioModule.Instance.Sound_UI(frame.FrameEnum.ToString(), "out");
    }

    static int LayerOf(FrameEnum kind) => FrameData.GetData(kind)?.LayerIndex ?? 0;
}
