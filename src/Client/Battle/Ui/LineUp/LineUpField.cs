namespace ZovGame;

/// <summary>
/// Keeps the field behind the line-up in step with the team: figures, marks on empty places, and the glow of four in harmony.
/// </summary>
sealed class LineUpField(List<int> team)
{
    readonly List<Node> marks = [];
    int[] standing = [.. team];
    bool? wasHarmony;

    static GameController World => GameController.Instance;

    /// <summary>Somebody else has put the figures of this team on their places.</summary>
    public void Stands(List<int> team) => standing = [.. team];

    /// <param name="cardOf">The screen pixel of a hero's card, out of which he hops.</param>
    public void Show(List<int> team, bool harmony, Func<int, Vector2?> cardOf)
    {
        foreach (var (slot, id) in team.Index())
        {
            if (id == standing[slot]) continue;
            if (id == 0) SendOff(slot);
            else Bring(id, slot, cardOf(id));
        }
        Stands(team);
        Clear();
        foreach (var (id, place) in team.Zip(World.OnMap(GameController.TeamPlaces)?.Children ?? []))
        {
            if (id == 0) Mark(SlotLight.Mark(default), place);
            else if (harmony) Mark(Radiance(), place);
        }
        if (harmony && wasHarmony == false) AudioModule.Instance.Sound_Custom("harmony");
        wasHarmony = harmony;
    }

    public void Clear()
    {
        foreach (var mark in marks) mark.OrNull()?.Destroy();
        marks.Clear();
    }

    static Node Radiance() => new("Harmony",
        new Node("Rays", Films.Make("ready")) { Position = new(0, 0.3f, 0), Scale = new(1.3f, 1.3f, 1) });

    static void SendOff(int slot)
    {
        if (World.FakeCreatueList[slot].OrNull() is { } figure)
        {
            var chest = figure.WorldPosition + new Vector3(0, 0.25f, 0);
            var puff = new Node("Puff", Films.Make("smoke")) { Position = chest, Parent = World.roomobj };
            World.After(1, puff.Destroy, real: true);
        }
        World.ClearFake(slot);
    }

    static void Bring(int hero, int slot, Vector2? card)
    {
        World.CreateFake(hero, slot, ishand: true);
        World.ActiveFakeBtn(FrameEnum.PreBattleFrame);
        if (card is { } pixel) World.FakeCreatueList[slot]?.Get<Antics>()!.HopFrom(World.Stage.Camera!.World(pixel));
    }

    void Mark(Node mark, Node place)
    {
        mark.Position = place.WorldPosition with { Z = 0 };
        mark.Parent = World.roomobj;
        marks.Add(mark);
    }
}
