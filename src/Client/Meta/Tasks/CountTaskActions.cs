/*
 * Raises and handles the two events of the count tasks. CountPlay and Claim only hand an event to
 * EventModule; the work is done in the method whose Handles attribute names that event, which
 * finds the arguments in objs in the order they were given. A handler returns 0 when done, or the
 * code of a refusal.
 */
using static ZovFramework.AnalyticsKeys;
using static ZovGame.CountTaskModule;

namespace ZovGame;

/// <summary>The actions that count a watched play and claim a stage of a count task.</summary>
public static class CountTaskActions
{
    public static void CountPlay() => EventModule.Instance.HandleEarned(EventEnum.COUNTTASK_ADD_ONE, PlayTasks);

    public static void Claim(int task, int stage) => EventModule.Instance.HandleEvent(EventEnum.COUNTTASK_REWARD, task, stage);

    [Handles(EventEnum.COUNTTASK_ADD_ONE)]
    static int COUNTTASK_ADD_ONE(object[] objs)
    {
        var tasks = (int[])objs[0];
        // AdNum rises by one for the play, however many tasks it counts for.
        if (tasks.Intersect(PlayTasks).Any()) DataModule.AdNum++;
        CountdownModule.Instance.StartCount(CountdownModule.EverydayGold);
        CountTaskModule.Instance.AddOne(tasks);
        RedModule.Announce(LotteryModule.RedPath);
        return 0;
    }

    [Handles(EventEnum.COUNTTASK_REWARD)]
    static int COUNTTASK_REWARD(object[] objs)
    {
        var (task, stage) = ((int)objs[0], (int)objs[1]);
        int refusal = Refusal(task, stage);
        // Nothing has been changed up to here, so a refused claim leaves no trace.
        if (refusal != 0) return refusal;

        EventModule.Instance.InOneUpload(() => CountTaskModule.Instance.FinishTask(task, stage));
        RedModule.Announce(LotteryModule.RedPath);
        // A task without drops is reported with 0.
        int firstDrop = DataModule.GetRealCountTask(task)!.DropIDs() is [var first, ..] ? (int)first : 0;
        if (PlayTasks.Contains(task)) ItemModule.Report(EventReport.EventEnum.E_HERO_GET, P_HERO_GET_TYPE, P_HERO_CREATURE_ID, firstDrop);
        if (task == EquipGuarantee) ItemModule.Report(EventReport.EventEnum.E_EQUIP_GET, P_EQUIP_GET_TYPE, P_EQUIP_ID, firstDrop);
        return 0;
    }
}
