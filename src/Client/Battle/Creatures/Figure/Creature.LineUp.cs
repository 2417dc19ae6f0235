/*
 * Builds the display figure of a hero in a slot: the public methods find or make the slot's holder
 * under the given parent, and InitFake hangs figure, star ring and overlay on it. The arena pair
 * also records the holder in FakeArenaParentList by slot and mirrors it.
 */
namespace ZovGame;

// The figures that stand in line outside a fight, each on a holder that its slot keeps. They need neither body nor rules.
public sealed partial class Creature
{
    public static Node CreateEmptyBPoint(Node parent, int birthindex, Vector3 pos) => Holder(parent, $"bpoint{birthindex}", pos);

    public static Node CreateEmptyArenaBPoint(Node parent, int birthindex, Vector3 pos)
    {
        var holder = GameController.Instance.FakeArenaParentList[birthindex] = Holder(parent, $"birth_{birthindex}", pos);
        holder.Scale = new(-1, 1, 1);
        return holder;
    }

    public static Node? CreateCreatureFake(Node parent, RealHeroData hero, int birthindex, Vector3 pos) =>
        InitFake(CreateEmptyBPoint(parent, birthindex, pos), hero, birthindex, rival: false);

    public static Node? CreateArenaCreatureFake(Node parent, RealHeroData hero, int birthindex, Vector3 pos) =>
        InitFake(CreateEmptyArenaBPoint(parent, birthindex, pos), hero, birthindex, rival: true);

    static Node Holder(Node parent, string name, Vector3 pos)
    {
        // A second call for the slot only moves the holder it finds; what already hangs there is
        // left alone.
        var holder = parent.Children.FirstOrDefault(child => child.Name == name) ?? new(name) { Parent = parent };
        holder.WorldPosition = pos;
        return holder;
    }

    static Node? InitFake(Node holder, RealHeroData hero, int birthindex, bool rival)
    {
        // Without a figure the result is null, but the holder stays in place.
        if (ObjTools.CreateFromTemplate(holder, CreatureData.Get(hero.c).PrefabPath) is not { } figure) return null;
        figure.Add(new Antics { Slot = birthindex, Ring = ObjTools.CreateFromTemplate(figure, UITools.StarBottomCircle(hero.s)) });
        var overlay = ObjTools.CreateFromTemplate(figure.Find("uipoint"), "Prefabs/ui/FakeCreatureUI")!;
        overlay.WorldPosition = figure.WorldPosition;
        // The mirrored holder would turn the overlay's text round; -1 times -0.01 gives 0.01
        // again.
        overlay.Scale = new(rival ? -0.01f : 0.01f, 0.01f, 1);
        overlay.Get<FakeCreatureUI>()!.Init(hero.id, birthindex, rival ? hero : null);
        return figure;
    }
}
