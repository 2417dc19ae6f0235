namespace ZovGame;

// Whom the camera keeps in its middle: at home the machine above all, before a fight the band, in a fight whoever still stands.
public sealed partial class GameController
{
    const string Anchor = "NewPos";
    const float MachineWeight = 10, Lead = 0.25f;
    const int EggPage = 5;

    static readonly Vector3 ArenaView = new(0.73f, -2.56f, -12);

    public void HomeTargetGroup()
    {
        if (OnMap(MachinePlace) is { } machine) TargetGroup.Add(machine, MachineWeight);
        AddTeamPlaces();
    }

    public void PreBattleTargetGroup()
    {
        ClearTargetGroup();
        AddTeamPlaces();
    }

    /// <summary>Takes out the places of the map. Members that others added stay.</summary>
    public void ClearTargetGroup()
    {
        if (OnMap(TeamPlaces) is not { } team) return;
        if (OnMap(MachinePlace) is { } machine) TargetGroup.Remove(machine);
        foreach (var place in team.Children) TargetGroup.Remove(place);
    }

    /// <summary>The camera looks a little ahead of the creature, except on the way through the egg thieves' page.</summary>
    public void Add2TargetGroup(Node t, float w, float r, FightStruct fs)
    {
        var group = TargetGroup;
        if (group.Find(t) != null) return;
        var anchor = t.Find(Anchor) ?? new(Anchor) { Parent = t };
        anchor.Position = new(fs.Back2Framedatas is [FrameEnum.SpTaskUI, EggPage] ? 0 : Lead, 0, 0);
        if (group.Find(anchor) == null) group.Add(anchor, w, r);
    }

    public void RemoveFromTargetGroup(Node t) => TargetGroup.Remove(t.Find(Anchor) ?? t);

    /// <summary>In the arena the camera stands still between the two sides.</summary>
    public void ShowArenaCamera()
    {
        var camera = Stage.Camera!;
        camera.Enabled = !isArena;
        if (!isArena) return;
        // A window narrower than 1:2 would cut the outer duellists in half; from much farther away the sky would end.
        float back = Math.Clamp(Stage.Size.Y / Stage.Size.X / 2, 1, 1.2f);
        camera.Node.Position = ArenaView with { Z = ArenaView.Z * back };
    }

    void AddTeamPlaces()
    {
        foreach (var place in OnMap(TeamPlaces)?.Children ?? []) TargetGroup.Add(place);
    }
}
