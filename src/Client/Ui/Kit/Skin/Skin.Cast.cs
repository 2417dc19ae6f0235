namespace ZovFramework;

// Heroes, films and the machine, alive in a window.
public static partial class Skin
{
    /// <summary>
    /// Somebody of the <see cref="Cast"/>, alive, feet on the lower edge of a place of fixed height.
    /// Its <c>Node.GetBelow&lt;Animator&gt;()</c> plays other motions.
    /// </summary>
    public static Showcase Figure(string name, Area at, string motion = "idle")
    {
        var figure = Cast.Make(name);
        if (figure.Get<Animator>() is { Motions: { } motions } animator) animator.Motions = motions with { First = motion };
        return Showcase(figure, 0.64f, at);
    }

    public static Showcase Figure(CreatureData creature, Area at) => Figure(Path.GetFileName(creature.PrefabPath), at);

    /// <summary>One of the <see cref="Films"/>, in the middle of its place. It plays whenever its node is switched on.</summary>
    public static Showcase Film(string name, Area at) =>
        Showcase(Films.Make(name), Art.Index.Films.FirstOrDefault(film => film.Name == name)?.Size ?? 1, at, 0.5f);

    public static Showcase Machine(MachineBody body, Area at) => Showcase(body.Node, 1.25f, at);

    /// <param name="units">World units that the height of the place shows.</param>
    /// <param name="level">Where in that height the thing has its origin.</param>
    public static Showcase Showcase(Node thing, float units, Area at, float level = 0)
    {
        thing.Get<Animator>()?.Real = true;
        var stand = new Node("Stand", At.Spot(new(0.5f, level), 0, 0), thing) { Scale = new(new Vector2(at.SizeDelta.Y / units), 1) };
        return new Showcase { Stand = stand }.On(at, stand);
    }
}
