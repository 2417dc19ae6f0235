namespace ZovFramework;

/// <summary>The guide's memory: a step is due while the flags have the values that its row asks for, and completing it sets others.</summary>
public sealed class LogicModule : Module<LogicModule>
{
    /// <summary>The main level from which the guide is over.</summary>
    public const int EndLevel = ConfigInGame.TutorialMaxMainlv + 1;

    Dictionary<string, int> logicdict = [];

    /// <summary>The step that was completed last.</summary>
    public int LogicCurID { get; private set; }

    /// <summary>A fight is paused for the lesson on the special skill.</summary>
    public bool HoldsBattle { get; private set; }

    public override void Init() => logicdict = StorageModule.LoadStructDef(StorageKey.LogicDict, new Dictionary<string, int>());

    protected override void WhenEnabled() => this.Listen(NoticeEnum.MASK_LOGIC_FINISH, Handler);

    /// <summary>Whether the flags are as the step wants them, at whatever main level. A step without a row is never due.</summary>
    public bool CheckLogicPrep(int id) => id >= 0 && LogicData.GetData(id) is { } row
        && Flags(row.ConditionNameArray, row.ConditionValueArray).All(flag => logicdict.GetValueOrDefault(flag.Name) == flag.Value);

    public bool IsPrepared(int id) => DataModule.MainLv < EndLevel && CheckLogicPrep(id);

    /// <summary>Completes a step, due or not.</summary>
    public void Active(int id)
    {
        if (LogicData.GetData(id) is not { } row) return;
        LogicCurID = id;
        if (row.Report != "")
            AnalyticsModule.Instance.ReportEvent(EventReport.EventEnum.E_GUIDE_COMPLETED,
                "LogicModule/Active", AnalyticsKeys.P_GUIDE_STEP_INDEX, id);
        NoticeTool.Broadcast(NoticeEnum.MASK_CLEAR);
        foreach (var (name, value) in Flags(row.ActiveNameArray, row.ActiceValueArray)) logicdict[name] = value;
        if (row.StoreNode) Save();
        NoticeTool.Broadcast(NoticeEnum.MASK_UPDATE);
        FollowPause(id);
    }

    public void Save() => StorageModule.SaveStruct(StorageKey.LogicDict, logicdict);

    public string Prefab(int id) => LogicData.GetData(id)?.Prefab ?? "";

    void Handler(object[] objects) => Active((int)objects[0]);

    static IEnumerable<(string Name, int Value)> Flags(string[] names, Xint[] values) =>
        names.Zip(values, (name, value) => (Name: name, Value: (int)value)).Where(flag => flag.Name != "");

    /// <summary>
    /// The battle stands still for the lesson on the special skill, and must go on also when a skip or a dialog takes its hole away.
    /// </summary>
    void FollowPause(int id)
    {
        if (id == GuideStep.SpecialReady) HoldsBattle = true;
        else if (id == GuideStep.SpecialUsed || (HoldsBattle && id is GuideStep.Skipped or GuideStep.DialogShown))
        {
            HoldsBattle = false;
            AppControlModule.Instance.PauseAll(false);
        }
    }
}
