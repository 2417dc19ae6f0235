namespace ZovGame;

// Puts the band on the map's places, and in the arena the rival's opposite.
public sealed partial class GameController
{
    public Node UnitsLayer => roomobj!.Get<RoomLoader>()!.unitsobjlayer;

    public void CreateFakeCreatures() => Line(DataModule.GetTeamList());

    public void CreateFakeCreatures(List<int> team)
    {
        Line(team);
        if (isArena) CreateArenaOtherFakeCreatures(ArenaModule.Instance.GetOtherTeam());
    }

    /// <summary>Shows the main team anew where the figures are not those of its heroes any more.</summary>
    public void RenewBand()
    {
        var page = ZovFrameManager.Instance?.FFrame;
        // Without a page the band has not set out yet. The others have figures of their own, and every way home from them sets it up.
        if (page is null or PreBattleFrame or BattleBottomFrame or ResultFrame) return;
        if (!DataModule.GetTeamListData().Index().All(place => Stands(place.Item, place.Index))) CreateFakeCreatures();
        // New figures have no badges until they are given them.
        if (page is HomeUI) ActiveFakeBtn(FrameEnum.HomeUI);
    }

    /// <summary>Early in the game new heroes take the team's empty slots by themselves.</summary>
    public void TakeInNewcomers()
    {
        if (DataModule.MainLv > Parameters.AutoTeamUpToLevel) return;
        HeroModule.Instance.AutoHeroTeam();
        HeroModule.Instance.AnnounceRoster();
    }

    /// <summary>An empty slot keeps its holder, so that a hero can be dragged there.</summary>
    public void CreateFake(int heroid, int birthindex, bool ishand = false)
    {
        if (Place(TeamPlaces, birthindex) is not { } at) return;
        ClearFake(birthindex);
        if (DataModule.GetHeroData(heroid) is { } hero)
            FakeCreatueList[birthindex] = Creature.CreateCreatureFake(UnitsLayer, hero, birthindex, at);
        else Creature.CreateEmptyBPoint(UnitsLayer, birthindex, at);
    }

    public void CreateArenaOtherFakeCreatures(List<int> team)
    {
        var lineup = ArenaModule.Instance.OtherDefenceInfo;
        foreach (var (i, creature) in team.Index())
            CreateArenaFake(creature, lineup[i] is { pos: >= 1 } entry && entry.id == creature ? entry.pos - 1 : i, i);
    }

    /// <param name="heroid">The creature.</param>
    /// <param name="index">Its entry in the rival's line-up.</param>
    public void CreateArenaFake(int heroid, int birthindex, int index)
    {
        if (!isArena || Place(EnemyPlaces, birthindex) is not { } at) return;
        var entry = ArenaModule.Instance.OtherDefenceInfo[index];
        Clear(FakeArenaCreatueList, birthindex);
        FakeArenaCreatueList[birthindex] = Creature.CreateArenaCreatureFake(UnitsLayer,
            new() { c = heroid, level = entry.lv, s = entry.star }, birthindex, at);
    }

    public void ClearAllFake()
    {
        Log.Debug("清除全部");
        for (int slot = 0; slot < Slots; slot++) ClearFake(slot);
        ClearAllArena();
    }

    public void ClearFake(int index) => Clear(FakeCreatueList, index);

    public void ClearAllArena()
    {
        for (int slot = 0; slot < Slots; slot++) Clear(FakeArenaCreatueList, slot);
    }

    /// <summary>Takes away the figures of heroes who have left the team.</summary>
    public void ClearEmptySlots()
    {
        foreach (var (slot, id) in DataModule.GetTeamList().Index())
            if (id == 0) ClearFake(slot);
    }

    /// <summary>Gives every hero of the band the buttons that go with a window.</summary>
    public void ActiveFakeBtn(FrameEnum frameEnum)
    {
        // The band at home is the main team, whichever tower was visited last.
        if (frameEnum == FrameEnum.HomeUI) TA = TowerAttribute.none;
        foreach (var overlay in FakeCreatueList.Select(figure => figure.OrNull()?.GetBelow<FakeCreatureUI>()))
            if (frameEnum == FrameEnum.HomeUI) overlay?.SetHomeState();
            else if (frameEnum == FrameEnum.PreBattleFrame) overlay?.SetPrebattleUIState();
    }

    /// <summary>The team that is being edited: a tower's, the arena's defence or the main one.</summary>
    public List<int> GetTeamListInCurScene() => EditedTeam.Now.Heroes;

    bool Stands(RealHeroData? hero, int slot) =>
        FakeCreatueList[slot].OrNull()?.GetBelow<FakeCreatureUI>() is { } tag ? tag.IsOf(hero) : hero == null;

    void Line(List<int> team)
    {
        ClearAllFake();
        foreach (var (slot, id) in team.Index()) CreateFake(id, slot);
    }

    Vector3? Place(string places, int slot)
    {
        if (slot < Slots && OnMap(places)?.Children.ElementAtOrDefault(slot) is { } place) return place.WorldPosition with { Z = 0 };
        Log.Error("hero找不到出生点");
        return null;
    }

    static void Clear(List<Node?> figures, int slot)
    {
        figures[slot].OrNull()?.Destroy();
        figures[slot] = null;
    }
}
