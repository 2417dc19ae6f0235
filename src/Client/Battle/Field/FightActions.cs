using static ZovGame.ConfigInGame;
using static ZovGame.DataModule;

namespace ZovGame;

/// <summary>The actions that turn the end of a fight into progress and rewards. They read the fight from its room.</summary>
public static class FightActions
{
    /// <summary>Up to this main level the guide's place is saved with each win.</summary>
    const int LastGuidedLevel = 4;
    const int NovaOfferLevel = ConfigInGame.NorvaRedpointMainlv2, GizmoOfferLevel = ConfigInGame.GizmoRedpointMainlv2;

    /// <summary>What the player has done since the last won level.</summary>
    static readonly string[] SinceLastWin =
        [Key_Alv_failnum, Key_Alv_lotterygem, Key_Alv_lotteryad, Key_Alv_ground, Key_Alv_team, Key_Alv_upstar, Key_Alv_uplv];

    static GameController World => GameController.Instance;
    static RoomFight Room => World.roomFight!;

    /// <summary>
    /// Sends the action of the fight's mode; the arena has none. It does not wait for an upload that is under way:
    /// meanwhile the player could close the game on the reward that he was shown, or set out for the same level again.
    /// </summary>
    public static void Finish(FightStruct fs, bool win)
    {
        if (fs.Type == TaskType.Task_Main) EventModule.Instance.HandleAtOnce(EventEnum.TASK_FINISH, win);
        else if (fs.IsChallenge) EventModule.Instance.HandleAtOnce(EventEnum.SP_TASK_FINISH, win);
        else if (fs.IsTower) EventModule.Instance.HandleAtOnce(EventEnum.DUST_TASK_FINISH, win);
    }

    /// <summary>Pays the last fight a second time; <see cref="NoticeEnum.TASK_REWARD_EXTRA"/> brings what that gave.</summary>
    public static void Double() => EventModule.Instance.HandleEvent(EventEnum.TASK_DOUBLE);

    public static List<ItemObj> CheckSameIDItem(Dictionary<int, int> items) => [.. items.Select(item => new ItemObj(item.Key, item.Value))];

    [Handles(EventEnum.TASK_FINISH)]
    static int TASK_FINISH(object[] objs)
    {
        const string trigger = "EventModule/TASK_FINISH";
        bool win = (bool)objs[0];
        StorageModule.PageStream += win ? "C" : "D";
        if (win) WinLevel(trigger);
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
        var fs = Room.fs;
        if (win)
        {
            bool first = GetSpTaskLv(fs.Type) < fs.TaskLv;
            if (first) SetSpTaskLv(fs.Type, fs.TaskLv);
            ItemModule.NoteSource(trigger, ItemGetReason.TASK_SP);
            ItemModule.Instance.GetDrop(World.Invicible ? Picked() : Rolled(first));
        }
        EventModule.Instance.SyncData();
        AnalyticsModule.Instance.EventFightEndReport(fs.Type, win, trigger);
        return 0;
    }

    [Handles(EventEnum.DUST_TASK_FINISH)]
    static int DUST_TASK_FINISH(object[] objs)
    {
        bool win = (bool)objs[0];
        var fs = Room.fs;
        if (win) ItemModule.Instance.GetDrop(Rolled(first: Climb(fs)));
        EventModule.Instance.SyncData();
        AnalyticsModule.Instance.EventFightEndReport(fs.Type, win, "EventModule/DUST_TASK_FINISH");
        return 0;
    }

    [Handles(EventEnum.TASK_DOUBLE)]
    static int TASK_DOUBLE(object[] objs)
    {
        CountTaskModule.BookPlay();
        var items = World.Invicible ? Picked() : EquipModule.Instance.HandleEquipDrop(ItemTools.GetDrops(Room.fs.DropID));
        ItemModule.Instance.GetDrop(items);
        EventModule.Instance.SyncData(() => NoticeTool.Broadcast(NoticeEnum.TASK_REWARD_EXTRA, items));
        return 0;
    }

    static void WinLevel(string trigger)
    {
        foreach (string counter in SinceLastWin) Saved.Write(counter, 0);
        StorageModule.PageStream = "";
        StorageModule.Elemap = 0;
        MainLv = NextMainLv;
        if (MainLv >= LogicModule.EndLevel) LevelEndOwed = true;
        ItemModule.NoteSource(trigger, ItemGetReason.TASK_MAIN);
        ItemModule.Instance.GetDrop(Room.Drops);
        if (MainLv == NovaOfferLevel) StorageModule.RemoveStorage(StorageKey.PromotionsLastshowDay, (int)PromotionsEnum.Nova);
        if (MainLv == GizmoOfferLevel) StorageModule.RemoveStorage(StorageKey.PromotionsLastshowDay, (int)PromotionsEnum.Gizmo);
        if (MainLv <= LastGuidedLevel) LogicModule.Instance.Save();
    }

    static List<ItemObj> Picked() => EquipModule.Instance.HandleEquipDrop(CheckSameIDItem(Room.BossItemInfo));

    static List<ItemObj> Rolled(bool first) => first ? [.. Room.Drops, .. Room.FirstDrops] : Room.Drops;

    /// <summary>False for a floor of the plain tower that had been won before.</summary>
    static bool Climb(FightStruct fs)
    {
        int won = GetSpTaskLv(fs.Type);
        if (World.ElementTower == null && won >= fs.TaskLv) return false;
        SetPaidFloor(fs.Type, fs.TaskLv);
        SetSpTaskLv(fs.Type, World.ElementTower == null ? fs.TaskLv : won + 1);
        return true;
    }
}
