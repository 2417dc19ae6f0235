using static ZovGame.GameController;

namespace ZovGame;

/// <summary>Puts the band on the map's places, and in the arena the rival's opposite.</summary>
public static class TeamFigures
{
    extension(GameController world)
    {
        public Node UnitsLayer => world.roomobj!.Get<RoomLoader>()!.unitsobjlayer;

        public void CreateFakeCreatures() => Line(world, DataModule.GetTeamList());

        public void CreateFakeCreatures(List<int> team)
        {
            Line(world, team);
            if (world.isArena) world.CreateArenaOtherFakeCreatures(ArenaModule.Instance.GetOtherTeam());
        }

        /// <summary>An empty slot keeps its holder, so that a hero can be dragged there.</summary>
        public void CreateFake(int heroid, int birthindex, bool ishand = false)
        {
            if (Place(world, TeamPlaces, birthindex) is not { } at) return;
            world.ClearFake(birthindex);
            if (DataModule.GetHeroData(heroid) is { } hero) world.FakeCreatueList[birthindex] = Creature.CreateCreatureFake(world.UnitsLayer, hero, birthindex, at);
            else Creature.CreateEmptyBPoint(world.UnitsLayer, birthindex, at);
        }

        public void CreateArenaOtherFakeCreatures(List<int> team)
        {
            var lineup = ArenaModule.Instance.OtherDefenceInfo;
            foreach (var (i, creature) in team.Index()) world.CreateArenaFake(creature, lineup[i] is { pos: >= 1 } entry && entry.id == creature ? entry.pos - 1 : i, i);
        }

        /// <param name="heroid">The creature.</param>
        /// <param name="index">Its entry in the rival's line-up.</param>
        public void CreateArenaFake(int heroid, int birthindex, int index)
        {
            if (!world.isArena || Place(world, EnemyPlaces, birthindex) is not { } at) return;
            var entry = ArenaModule.Instance.OtherDefenceInfo[index];
            Clear(world.FakeArenaCreatueList, birthindex);
            world.FakeArenaCreatueList[birthindex] = Creature.CreateArenaCreatureFake(world.UnitsLayer, new() { c = heroid, level = entry.lv, s = entry.star }, birthindex, at);
        }

        public void ClearAllFake()
        {
            Log.Debug("清除全部");
            for (int slot = 0; slot < Slots; slot++) world.ClearFake(slot);
            world.ClearAllArena();
        }

        public void ClearFake(int index) => Clear(world.FakeCreatueList, index);

        public void ClearAllArena()
        {
            for (int slot = 0; slot < Slots; slot++) Clear(world.FakeArenaCreatueList, slot);
        }

        /// <summary>Takes away the figures of heroes who have left the team.</summary>
        public void ClearEmptySlots()
        {
            foreach (var (slot, id) in DataModule.GetTeamList().Index())
                if (id == 0) world.ClearFake(slot);
        }

        /// <summary>Gives every hero of the band the buttons that go with a window.</summary>
        public void ActiveFakeBtn(FrameEnum frameEnum)
        {
            // A drag at home changes the main team, whichever tower was visited last.
            if (frameEnum == FrameEnum.HomeUI) (world.TA, world.isArenaDefence) = (TowerAttribute.none, false);
            foreach (var overlay in world.FakeCreatueList.Select(figure => figure.OrNull()?.GetBelow<FakeCreatureUI>()))
                if (frameEnum == FrameEnum.HomeUI) overlay?.SetHomeState();
                else if (frameEnum == FrameEnum.PreBattleFrame) overlay?.SetPrebattleUIState();
        }

        /// <summary>The team that is being edited: a tower's, the arena's defence or the main one.</summary>
        public List<int> GetTeamListInCurScene() =>
            world.TA != TowerAttribute.none ? DataModule.GetTowerTeamList(world.TA)
            : world.isArenaDefence ? ArenaModule.Instance.GetDefenceTeam()
            : DataModule.GetTeamList();
    }

    static void Line(GameController world, List<int> team)
    {
        world.ClearAllFake();
        foreach (var (slot, id) in team.Index()) world.CreateFake(id, slot);
    }

    static Vector3? Place(GameController world, string places, int slot)
    {
        if (slot < Slots && world.OnMap(places)?.Children.ElementAtOrDefault(slot) is { } place) return place.WorldPosition with { Z = 0 };
        Log.Error("hero找不到出生点");
        return null;
    }

    static void Clear(List<Node?> figures, int slot)
    {
        figures[slot].OrNull()?.Destroy();
        figures[slot] = null;
    }
}
