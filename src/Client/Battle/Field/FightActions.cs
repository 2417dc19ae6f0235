using static ZovGame.ConfigInGame;
using static ZovGame.DataModule;

namespace ZovGame;

/// <summary>
/// The actions that turn the end of a fight into progress and rewards. The game sends its fight's room along, for by its turn another may be on;
/// without one they read the room that is there.
/// </summary>
public static class FightActions
{
    /// <summary>Up to this main level the guide's place is saved with each win.</summary>
    const int LastGuidedLevel = 4;
    const int NovaOfferLevel = ConfigInGame.NorvaRedpointMainlv2, GizmoOfferLevel = ConfigInGame.GizmoRedpointMainlv2;

    /// <summary>What the player has done since the last won level.</summary>
    static readonly string[] SinceLastWin =
        [Key_Alv_failnum, Key_Alv_lotterygem, Key_Alv_lotteryad, Key_Alv_ground, Key_Alv_team, Key_Alv_upstar, Key_Alv_uplv];

    /// <summary>
    /// Sends the action of the fight's mode; the arena has none. It does not wait for an upload that is under way:
    /// meanwhile the player could close the game on the reward that he was shown, or set out for the same level again.
    /// </summary>
    public static void Finish(RoomFight room, bool win)
    {
        if (room.fs.Type == TaskType.Task_Main) EventModule.Instance.HandleAtOnce(EventEnum.TASK_FINISH, win, room);
        else if (room.fs.IsChallenge) EventModule.Instance.HandleAtOnce(EventEnum.SP_TASK_FINISH, win, room);
        else if (room.fs.IsTower) EventModule.Instance.HandleAtOnce(EventEnum.DUST_TASK_FINISH, win, room);
    }

    /// <summary>Pays a fight a second time; <see cref="NoticeEnum.TASK_REWARD_EXTRA"/> brings what that gave, and the room.</summary>
    public static void Double(RoomFight room) => EventModule.Instance.HandleEarned(EventEnum.TASK_DOUBLE, room);

    public static List<ItemObj> CheckSameIDItem(Dictionary<int, int> items) => [.. items.Select(item => new ItemObj(item.Key, item.Value))];

    [Handles(EventEnum.TASK_FINISH)]
    static int TASK_FINISH(object[] objs)
    {
        const string trigger = "EventModule/TASK_FINISH";
        bool win = (bool)objs[0];
        StorageModule.PageStream += win ? "C" : "D";
        if (win) WinLevel(RoomIn(objs, 1), trigger);
        else Saved.Count(Key_Alv_failnum);
        EventModule.Instance.SyncData(() =>
        {
            NoticeTool.Broadcast(NoticeEnum.TASK_FINISH_MAIN_UI_UPDATE);
            if (win) ThinkingModule.Instance.UserData(UserDataOp.UserSet, new() { ["latest_main_lv"] = MainLv });
        });
        AnalyticsModule.Instance.EventFightEndReport(TaskType.Task_Main, win, trigger);
        return 0;
    }

    [Handles(EventEnum.SP_TASK_FINISH)]
    static int SP_TASK_FINISH(object[] objs)
    {
        const string trigger = "EventModule/SP_TASK_FINISH";
        bool win = (bool)objs[0];
        var room = RoomIn(objs, 1);
        var fs = room.fs;
        if (win)
        {
            bool first = GetSpTaskLv(fs.Type) < fs.TaskLv;
            if (first) SetSpTaskLv(fs.Type, fs.TaskLv);
            ItemModule.NoteSource(trigger, ItemGetReason.TASK_SP);
            ItemModule.Instance.GetDrop(fs.IsChallenge ? Picked(room) : Rolled(room, first));
        }
        AnalyticsModule.Instance.EventFightEndReport(fs.Type, win, trigger);
        return 0;
    }

    [Handles(EventEnum.DUST_TASK_FINISH)]
    static int DUST_TASK_FINISH(object[] objs)
    {
        bool win = (bool)objs[0];
        var room = RoomIn(objs, 1);
        var fs = room.fs;
        var tower = Tower.Of(fs.Type)!;
        if (win && fs.TaskLv > Math.Max(tower.Level, GetPaidFloor(fs.Type)))
        {
            SetPaidFloor(fs.Type, fs.TaskLv);
            ReportFloor(tower, fs.TaskLv, fs.herobuildlist);
            ItemModule.Instance.GetDrop(Rolled(room, first: true));
        }
        AnalyticsModule.Instance.EventFightEndReport(fs.Type, win, "EventModule/DUST_TASK_FINISH");
        return 0;
    }

    [Handles(EventEnum.TASK_DOUBLE)]
    static int TASK_DOUBLE(object[] objs)
    {
        var room = RoomIn(objs, 0);
        CountTaskModule.BookPlay();
        var items = room.fs.IsChallenge ? Picked(room) : RoomFight.Roll(room.fs.DropID);
        EventModule.Instance.Deliver(() => ItemModule.Instance.GetDrop(items),
            show: () => NoticeTool.Broadcast(NoticeEnum.TASK_REWARD_EXTRA, items, room));
        return 0;
    }

    static RoomFight RoomIn(object[] objs, int place) => objs.ElementAtOrDefault(place) as RoomFight ?? GameController.Instance.roomFight!;

    static void WinLevel(RoomFight room, string trigger)
    {
        // It was won a second time before the first had counted. A play doubles nothing, then.
        if (HasWon(room.fs.TaskLv) && !room.fs.IsEncore)
        {
            room.fs.DropID = 0;
            return;
        }
        foreach (string counter in SinceLastWin) Saved.Write(counter, 0);
        StorageModule.PageStream = "";
        StorageModule.Elemap = 0;
        MainLv = NextMainLv;
        if (MainLv == room.fs.TaskLv) RoadWon = true;
        if (MainLv >= LogicModule.EndLevel) LevelEndOwed = true;
        ItemModule.NoteSource(trigger, ItemGetReason.TASK_MAIN);
        ItemModule.Instance.GetDrop(room.Drops);
        if (MainLv == NovaOfferLevel) StorageModule.RemoveStorage(StorageKey.PromotionsLastshowDay, (int)PromotionsEnum.Nova);
        if (MainLv == GizmoOfferLevel) StorageModule.RemoveStorage(StorageKey.PromotionsLastshowDay, (int)PromotionsEnum.Gizmo);
        if (MainLv <= LastGuidedLevel) LogicModule.Instance.Save();
    }

    static List<ItemObj> Picked(RoomFight room) => EquipModule.Instance.HandleEquipDrop(CheckSameIDItem(room.BossItemInfo));

    static List<ItemObj> Rolled(RoomFight room, bool first) => first ? [.. room.Drops, .. room.FirstDrops] : room.Drops;
}
