using static ZovGame.ConfigInGame;

namespace ZovGame;

// The way into a fight: each mode's map with the band on it, the line-up window, and then the room.
public sealed partial class GameController
{
    const int ArenaMap = 34012;

    /// <summary>The fight that is on, or else the last one.</summary>
    public RoomFight? roomFight { get; private set; }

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
        var team = HeroModule.Instance.AutoHeroTeam();
        if (TA == TowerAttribute.none) EnterTower(FightBuild.DustTask(), team);
        else DustTask2PreBattleFrameTower(DataModule.GetTowerTeamList(TA));
    }

    public void DustTask2PreBattleFrameTower(List<int> team) => EnterTower(Tower.Of(TA).NextFight(), team);

    public void spArenaBattleFrame(List<UserPvpDefence> info)
    {
        var fs = FightBuild.ArenaFs(info);
        var team = HeroModule.Instance.AutoHeroTeam();
        fs.herobuildlist = FightBuild.SetHeroBuildList(team);
        CreateArenaMapObj();
        ActiveMachineObj(false);
        PreBattleFrame.Open(fs, FrameEnum.ArenaFrame);
        // The window has said that this is the arena, so the rival's figures come too.
        CreateFakeCreatures(team);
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
        ClearTargetGroup();
        roomFight?.Remove();
        roomFight = Node.Add<RoomFight>();
        roomFight.StartFight(fs);
        AudioModule.Instance.Sound_Custom(string.Format(Key_MUSIC_FIGHT, IDTools.ThemeIndex(fs.ThemeID)));
        Guide.Active(GuideStep.FightLoaded);
    }

    void EnterChallenge(FightStruct fs, SpTaskItemData data, FrameEnum back)
    {
        var team = HeroModule.Instance.AutoHeroTeam();
        SpTaskMapObj(data.BattleID);
        LineUp(fs, team);
        PreBattleFrame.Open(fs, back, data.Page.Value);
    }

    void EnterTower(FightStruct? fs, List<int> team)
    {
        if (fs == null)
        {
            ZovFrame.ShowTips("Tips", "tips_tower_top");
            return;
        }
        DustMapObj(fs.Type);
        LineUp(fs, team);
        ZovFrame.HideAllFrame();
        PreBattleFrame.Open(fs, FrameEnum.DustTaskUI, false);
    }

    void LineUp(FightStruct fs, List<int> team)
    {
        fs.herobuildlist = FightBuild.SetHeroBuildList(team);
        CreateFakeCreatures(team);
        ActiveMachineObj(false);
    }
}
