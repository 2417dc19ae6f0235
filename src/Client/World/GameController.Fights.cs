using static ZovGame.ConfigInGame;

namespace ZovGame;

// The way into a fight: its map with the band on it, the line-up window, and then the room.
public sealed partial class GameController
{
    const int ArenaMap = 34012;

    /// <summary>The fight that is on, or else the last one.</summary>
    public RoomFight? roomFight { get; private set; }

    /// <summary>What the world is set up for, from the line-up until the way home; null at home.</summary>
    public FightStruct? Fight { get; set; }

    /// <summary>It runs against the clock; with <see cref="InvicibleChange"/> its enemies can fall all the same.</summary>
    public bool Invicible => Fight is { IsChallenge: true };
    public bool InvicibleChange => Fight is { Type: TaskType.Task_Diamond or TaskType.Task_Egg };
    public bool isArena => Fight is { IsArena: true };
    public bool isArenaDefence => Fight is { IsDefence: true };

    public void SpTask2PreBattleFrame(SpTaskItemData data)
    {
        var type = (TaskType)SpTaskFightData.Get(data.BattleID).TaskType.Value;
        EnterChallenge(FightBuild.Sptask(data.BattleID, data.Page, data.DayCountLimitIndex, type, isBoss: false), data, FrameEnum.SpTaskUI);
    }

    public void SpBossPreBattleFrame(FightStruct fs, SpTaskItemData data) => EnterChallenge(fs, data, FrameEnum.SpTaskDragon);

    public void SpEggTreePreBattleFrame(FightStruct fs, SpTaskItemData data) => EnterChallenge(fs, data, FrameEnum.SpTaskTree);

    public void SpTowerPreBattleFrame(FightStruct fs, SpTaskItemData data) => EnterChallenge(fs, data, FrameEnum.SpTaskTower);

    public void DustTask2PreBattleFrame()
    {
        HeroModule.Instance.AutoHeroTeam();
        DustTask2PreBattleFrameTower(Tower.Of(TA).Team);
    }

    public void DustTask2PreBattleFrameTower(List<int> team)
    {
        if (Tower.Of(TA).NextFight() is not { } fs)
        {
            ZovFrame.ShowTips("Tips", "tips_tower_top");
            return;
        }
        ZovFrame.HideAllFrame();
        LineUp(fs, team, FrameEnum.DustTaskUI, false);
    }

    public void spArenaBattleFrame(List<UserPvpDefence> info) =>
        LineUp(FightBuild.ArenaFs(info), HeroModule.Instance.AutoHeroTeam(), FrameEnum.ArenaFrame);

    public void LineUpDefence()
    {
        var fs = FightBuild.DownFloor(DataModule.MainLv);
        fs.IsDefence = true;
        LineUp(fs, ArenaModule.Instance.GetDefenceTeam(), FrameEnum.ArenaFrame);
    }

    /// <summary>Turns the world to a fight, and asks the player who goes.</summary>
    /// <param name="back">The window that leads back, and its arguments.</param>
    public void LineUp(FightStruct fs, List<int> team, FrameEnum back, params object[] backArguments)
    {
        Prepare(fs);
        CreateFakeCreatures(team);
        PreBattleFrame.Open(fs, back, backArguments);
    }

    /// <summary>A main level is fought where home stands; all others have places of their own.</summary>
    public void Prepare(FightStruct fs)
    {
        Fight = fs;
        ShowArenaCamera();
        if (fs is { Type: TaskType.Task_Main, IsDefence: false }) return;
        ActiveMachineObj(false);
        if (fs.IsArena || fs.IsDefence) CreateArenaMapObj();
        else if (fs.IsTower) DustMapObj(fs.Type);
        else SpTaskMapObj(fs.Stage);
    }

    /// <summary>Sends the heroes on its list into a fight that is prepared.</summary>
    public void Begin(FightStruct fs)
    {
        LoadFight(fs);
        NoticeTool.Broadcast(NoticeEnum.BatteryHide);
        IsFight = true;
        if (!fs.IsArena) CameraModule.Instance.SetVCamFollowOffsetForMainTask(fs.Type);
    }

    public void SpTaskMapObj(int id)
    {
        var stage = SpTaskFightData.Get(id);
        BuildMap(Maps.Of(stage.MapID, stage.ThemeID));
    }

    /// <summary>All four towers take their maps from the plain one.</summary>
    public void DustMapObj(TaskType ta)
    {
        var floor = DustFightData.Get(Math.Min(DataModule.GetSpTaskLv(ta) + 1, DustFightData.GetNum()));
        BuildMap(Maps.Of(floor.MapID, floor.ThemeID));
    }

    public void CreateArenaMapObj() => BuildMap(ZZZ_MapData.Get(ArenaMap).Prefab);

    public void LoadFight(FightStruct fs)
    {
        ClearAllFake();
        // The title screen too: it leaves only seconds after the start, and would have the camera to itself as soon as the last hero falls.
        TargetGroup.Members.Clear();
        roomFight?.Remove();
        roomFight = Node.Add<RoomFight>();
        roomFight.StartFight(fs);
        AudioModule.Instance.Sound_Custom(string.Format(Key_MUSIC_FIGHT, IDTools.ThemeIndex(fs.ThemeID)));
        Guide.Active(GuideStep.FightLoaded);
    }

    void EnterChallenge(FightStruct fs, SpTaskItemData data, FrameEnum back) =>
        LineUp(fs, HeroModule.Instance.AutoHeroTeam(), back, data.Page.Value);
}
