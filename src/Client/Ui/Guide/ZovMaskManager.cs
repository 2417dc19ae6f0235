namespace ZovFramework;

/// <summary>What the player sees of the guide: darkness with a hole over the thing to tap, a finger on it, and a way out.</summary>
public sealed class ZovMaskManager : Component
{
    const int NoStep = -1;
    const float FingerWait = 0.8f, Joy = 1.4f, Opening = 5, Kept = ConfigInGame.GuideMaskR, UnitsInWorldUnit = 100;
    /// <summary>Just long enough for the widget in the hole to handle the same tap first.</summary>
    const float Moment = 0.001f;

    public required GuideHighlightMask mask;
    public required Button skipbtn;

    bool canactive;
    /// <summary>The last frame in which a marker has called.</summary>
    long called;
    Routine? fingerTimer;
    string fingerTemplateName = "";
    Node? fingerobj;

    /// <summary>The step that shows, or showed last.</summary>
    public int logicID { get; private set; }

    /// <summary>The network error leads nowhere but to a restart, so its button must stay within reach.</summary>
    static bool Halted => ZovFrameManager.Instance?.HaveFrame(FrameEnum.NetTip) == true;

    /// <summary>A step would darken it and leave no way to answer. Its marker goes on calling, so it begins afterwards.</summary>
    static bool DialogOpen => ZovFrameManager.Instance is { HasDialog: true };

    /// <summary>A message or a reward takes the step away without ending it, so it begins anew when that is gone.</summary>
    static bool Interrupted =>
        LogicModule.Instance.LogicCurID is GuideStep.DialogShown or GuideStep.RewardShown or GuideStep.RewardClosed;

    /// <summary>The first gold is flying, or the hero has just grown.</summary>
    static bool Rejoices => LogicModule.Instance.LogicCurID is GuideStep.Machine or GuideStep.LevelUp;

    protected override Node Tree()
    {
        var touch = At.Centre(400, 400);
        var light = At.Centre(400, 400);
        return new("Guide", this, At.Fill(),
            mask = new GuideHighlightMask { touchRect = touch, lightRect = light, Color = Lacquer.Ink.WithAlpha(0.7f) }.On(At.Fill(),
                new Node("touchRect", touch),
                new Node("lightRect", light)),
            skipbtn = Skin.Key("ui_skip", Lacquer.Plum, At.TopRight(250, 96, 32, 40), size: 38));
    }

    protected override void WhenCreated()
    {
        mask.action += TapHole;
        skipbtn.Clicked += Skip;
        ClearHandler();
    }

    protected override void WhenEnabled()
    {
        this.Listen(NoticeEnum.MASK_SHOW, ShowHandler);
        this.Listen(NoticeEnum.MASK_CLEAR, ClearHandler);
        this.Listen(NoticeEnum.MASK_SHOW_WITHOUT_ID, ShowHandlerWithoutId);
    }

    // After the markers have spoken, so that what must not show is gone before it is drawn.
    protected override void LateInFrame()
    {
        if (!mask.Node.Active) return;
        var light = mask.lightRect.Size;
        var target = mask.touchRect.Size;
        if (Math.Abs(light.X - target.X) > 1 || Math.Abs(light.Y - target.Y) > 1) mask.lightRect.Size = light * Kept + target * (1 - Kept);
        if (skipbtn.Node.Active && !LogicModule.Instance.IsPrepared(logicID)) skipbtn.Node.Active = false;
        if (Halted) ClearHandler();
        else if (logicID > 0 && (DialogOpen || called < Clock.Frames)) StepAside();
    }

    /// <summary>
    /// A window has come by itself, as the morning's harvest does, or the marked key has left with its page.
    /// The step begins anew once that can be tapped again.
    /// </summary>
    void StepAside()
    {
        ClearHandler();
        logicID = NoStep;
    }

    /// <summary>Darkens all but a hole for a step of the guide.</summary>
    public static void Show(int step, Vector2 middle, Vector2 size, bool iscamerapos, bool canactive) =>
        NoticeTool.Broadcast(NoticeEnum.MASK_SHOW, step, middle, size, iscamerapos, canactive);

    void ShowHandler(object[] objects)
    {
        canactive = (bool)objects[4];
        called = Clock.Frames;
        int id = (int)objects[0];
        if (id < 1 || Halted) return;
        // Whose fight a message has set going again is not told to stand still and tap.
        if (id == GuideStep.SpecialUsed && !LogicModule.Instance.HoldsBattle) return;
        // A step that was cleared stays away although its marker goes on calling.
        if (id != logicID)
        {
            if (DialogOpen) return;
            Begin(id);
        }
        Aim((Vector2)objects[1], (Vector2)objects[2], (bool)objects[3]);
    }

    /// <summary>The same outside the guide: no finger, and no key to skip it.</summary>
    public static void ShowWithoutStep(Vector2 middle, Vector2 size, bool iscamerapos, bool canactive) =>
        NoticeTool.Broadcast(NoticeEnum.MASK_SHOW_WITHOUT_ID, middle, size, iscamerapos, canactive);

    void ShowHandlerWithoutId(object[] objects)
    {
        logicID = NoStep;
        mask.ClearFor = 0;
        canactive = (bool)objects[3];
        fingerTimer?.Stop();
        skipbtn.Node.Active = false;
        fingerobj?.Active = false;
        OpenHole();
        Aim((Vector2)objects[0], (Vector2)objects[1], (bool)objects[2]);
    }

    void ClearHandler()
    {
        fingerTimer?.Stop();
        fingerobj?.DestroyNow();
        fingerobj = null;
        fingerTemplateName = "";
        mask.Node.Active = skipbtn.Node.Active = false;
        if (logicID == GuideStep.NewPage || Interrupted) logicID = NoStep;
    }

    void Begin(int id)
    {
        var row = LogicData.Get(id);
        logicID = id;
        skipbtn.Node.Active = row.SkipTutorial;
        fingerTimer?.Stop();
        mask.ClearFor = Rejoices ? Joy : 0;
        if (row.Prefab != fingerTemplateName) ChangeFinger(row.Prefab);
        OpenHole();
    }

    void ChangeFinger(string template)
    {
        fingerTemplateName = template;
        fingerobj?.Destroy();
        fingerobj = template == "" ? null : ObjTools.CreateFromTemplate(Node, template);
        if (fingerobj is not { } finger) return;
        finger.Active = false;
        fingerTimer = After(FingerWait + mask.ClearFor, () => finger.Active = true, real: true);
    }

    void OpenHole()
    {
        mask.Node.Active = true;
        mask.lightRect.Size = mask.touchRect.Size * Opening;
    }

    void Aim(Vector2 position, Vector2 size, bool iscamerapos)
    {
        if (iscamerapos)
        {
            position = ObjTools.Worldpos2UIpos(new(position, 0));
            size *= UnitsInWorldUnit;
        }
        mask.touchRect.Size = size;
        mask.touchRect.Node.WorldPosition = mask.lightRect.Node.WorldPosition = new(position, 0);
        fingerobj?.WorldPosition = new(position, 0);
    }

    void TapHole()
    {
        if (logicID < 1) return;
        if (canactive) Finish(logicID);
        // The tap goes on to bring something, such as a hero's next level.
        else mask.Lift();
    }

    void Skip()
    {
        if (logicID < 1 || LogicData.Get(logicID) is not { SkipTutorial.Value: true } row) return;
        Finish(GuideStep.Skipped);
        string trigger = UITools.GetTriggerPath(skipbtn.Node);
        if (row.SkipDrop > 0)
        {
            ThinkingModule.Instance.SetProperty(EventReport.EventEnum.E_HERO_GET, trigger, ItemGetReason.SKIP_TUTORIAL);
            ThinkingModule.Instance.SetProperty(EventReport.EventEnum.E_EQUIP_GET, trigger, ItemGetReason.SKIP_TUTORIAL);
            GuideActions.Skip(row.SkipDrop);
        }
        AnalyticsModule.Instance.ReportEvent(EventReport.EventEnum.E_GUIDE_SKIP, trigger, AnalyticsKeys.P_GUIDE_STEP_INDEX, logicID);
        skipbtn.Node.Active = false;
    }

    void Finish(int id) => After(Moment, () => NoticeTool.Broadcast(NoticeEnum.MASK_LOGIC_FINISH, id), real: true);
}
