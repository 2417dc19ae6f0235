namespace Support;

/// <summary>Puts the player somewhere in the guide.</summary>
public static class Guided
{
    /// <summary>At its last level, with exactly the flags under which a step is due.</summary>
    public static void Reach(int step)
    {
        var row = LogicData.Get(step);
        Some.Change(() => DataModule.MainLv = LogicModule.EndLevel - 1);
        StorageModule.SaveStruct(StorageKey.LogicDict,
            row.ConditionNameArray.Zip(row.ConditionValueArray).ToDictionary(flag => flag.First, flag => (int)flag.Second));
        LogicModule.Instance.Init();
        NoticeTool.Broadcast(NoticeEnum.MASK_UPDATE);
    }
}
