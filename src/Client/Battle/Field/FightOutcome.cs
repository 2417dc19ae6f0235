/*
 * Branches on the kind of fight once RoomFight.End has set the drops and cleared the field. A
 * challenge opens its box window and then reports, while a main level or tower floor reports first
 * and then opens the result. An arena duel goes to the server instead, and its result waits for
 * the answer. Windows get copies of the room's drops.
 */
using static ZovGame.ConfigInGame;

namespace ZovGame;

/// <summary>Tells everybody how a fight has ended: the player's document or the arena, the tasks, and the result window.</summary>
sealed class FightOutcome(RoomFight room, bool win)
{
    readonly FightStruct fs = room.fs;

    public void Report()
    {
        // A tower still falls through to the last branch below, as it is neither challenge nor
        // arena.
        if (fs.IsTower) fs.Back2Framedatas.Add(win);
        if (fs.IsChallenge)
        {
            ShowBoxes();
            ReportMode();
        }
        else if (fs.IsArena) Upload();
        else
        {
            ReportMode();
            ShowResult();
        }
    }

    /// <summary>
    /// The action and the task counts run inside one InOneUpload call.
    /// </summary>
    void ReportMode() => EventModule.Instance.InOneUpload(SendActionAndTasks);

    void SendActionAndTasks()
    {
        FightActions.Finish(room, win);
        switch (fs.Type)
        {
            case TaskType.Task_Main: Count(TaskKind.MainLevel, AchievementKind.MainLevels); break;
            case TaskType.Task_Coin: Count(TaskKind.BossChallenge); break;
            case TaskType.Task_Diamond: Count(TaskKind.LadderChallenge); break;
            case TaskType.Task_Egg: Count(TaskKind.EggChallenge); break;
            case var _ when fs.IsTower: Count(TaskKind.TowerFloor); break;
        }
    }

    /// <summary>
    /// A lost fight counts nothing. Modes that name no achievement count as SideDeeds.
    /// </summary>
    void Count(TaskKind task, AchievementKind achievement = AchievementKind.SideDeeds)
    {
        if (!win) return;
        GameController.CountDeed(task);
        GameController.CountAchievement(achievement);
    }

    void Upload()
    {
        var arena = ArenaModule.Instance;
        // Cleared before sending, so after a refusal the result finds null here and not the
        // previous duel's reply.
        arena.battleEndInfo = null;
        arena.PvpRivalinfo = null;
        ServerModule.Instance.SetBattleUpload(arena.GetSelfBattleInfo(win), Counted, ArenaModule.LogRefusal, NotCounted);

        void Counted(Json reply)
        {
            arena.battleEndInfo = reply.To<PvpBattleUploadRes>();
            ShowResult();
        }

        // Without a window the player would be left on an empty field.
        void NotCounted()
        {
            ShowResult();
            ZovFrame.ShowTips("Tips", "tips_duel_not_counted");
        }
    }

    void ShowResult() => BattleResultFrame.Open(win, Shown());

    void ShowBoxes() => BattleResultBossFrame.Open(win, Shown(), room.BossItemInfo, room.BossItemNum);

    /// <summary>Copies, for the window to mark as it likes.</summary>
    List<ItemObj> Shown() => [.. room.Drops.Concat(room.FirstDrops).Select(item => new ItemObj(item.ID, item.Value, item.Level))];
}
