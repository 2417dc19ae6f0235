using static ZovGame.GameController;

namespace ZovGame;

/// <summary>Whom the camera keeps in its middle: at home the machine above all, before a fight the band, in a fight whoever still stands.</summary>
public static class CameraGroup
{
    const string Anchor = "NewPos";
    const float MachineWeight = 10;

    static readonly Vector3 ArenaView = new(0.73f, -2.56f, -12);

    extension(GameController world)
    {
        public void HomeTargetGroup()
        {
            if (world.OnMap(MachinePlace) is { } machine) world.TargetGroup.Add(machine, MachineWeight);
            AddTeamPlaces(world);
        }

        public void PreBattleTargetGroup()
        {
            world.ClearTargetGroup();
            AddTeamPlaces(world);
        }

        /// <summary>Takes out the places of the map. Members that others added stay.</summary>
        public void ClearTargetGroup()
        {
            if (world.OnMap(TeamPlaces) is not { } team) return;
            if (world.OnMap(MachinePlace) is { } machine) world.TargetGroup.Remove(machine);
            foreach (var place in team.Children) world.TargetGroup.Remove(place);
        }

        /// <param name="lead">How far ahead of the creature the camera looks.</param>
        public void Add2TargetGroup(Node t, float w, float r, float lead = 0.25f)
        {
            var group = world.TargetGroup;
            if (group.Find(t) != null) return;
            var anchor = t.Find(Anchor) ?? new(Anchor) { Parent = t };
            anchor.Position = new(lead, 0, 0);
            if (group.Find(anchor) == null) group.Add(anchor, w, r);
        }

        public void RemoveFromTargetGroup(Node t) => world.TargetGroup.Remove(t.Find(Anchor) ?? t);

        /// <summary>In the arena the camera stands still between the two sides.</summary>
        public void ShowArenaCamera()
        {
            var camera = world.Stage.Camera!;
            camera.Enabled = !world.isArena;
            if (world.isArena) camera.Node.Position = ArenaView;
        }
    }

    static void AddTeamPlaces(GameController world)
    {
        foreach (var place in world.OnMap(TeamPlaces)?.Children ?? []) world.TargetGroup.Add(place);
    }
}
