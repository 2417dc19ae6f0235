namespace ZovGame;

/// <summary>The countries as templates: layers that slide past each other, and the places where everybody stands.</summary>
public static class Maps
{
    public const string Templates = "Prefabs/map/map_";

    /// <summary>The corners of the ground, which no fighter leaves.</summary>
    public static readonly Vector2 FieldFrom = new(-0.9f, -3.75f), FieldTo = new(2.1f, -1.75f);

    // The fights are balanced on these places.
    public static readonly Vector2 Machine = new(0.62f, -1.66f);
    static readonly Vector2 BirthBox = new(0.16f);
    public static readonly Vector2[] Team = [new(0.54f, -2.42f), new(0.20f, -3.14f), new(0.00f, -1.98f), new(-0.30f, -2.70f)];
    static readonly Vector2[] Enemies = [new(1.08f, -2.22f), new(1.00f, -3.00f),
        new(1.50f, -1.90f), new(1.16f, -3.62f), new(1.52f, -3.30f), new(1.42f, -2.62f)];
    static readonly Vector2[] ArenaTeam = [.. Team.Select(place => place with { X = place.X - 0.25f })];
    static readonly Vector2[] Rivals = [.. ArenaTeam.Select(place => place with { X = 2 * 0.73f - place.X })];

    /// <summary>The template of the country in which a main level lies.</summary>
    public static string Of(FloorFightData level) => Of(level.MapID, level.ThemeID);

    /// <summary>The template of a map, which may depend on the theme.</summary>
    public static string Of(int map, int theme) => ZZZ_MapData.Get(ItemTools.IsIndexID(map) ? IDTools.IndexFinal(map, theme) : map).Prefab;

    /// <summary>A small square view of that country.</summary>
    public static Sprite? Stamp(FloorFightData level) => Stage.Current.Assets.Sprite("Images/themes/" + Of(level)[Templates.Length..]);

    internal static void Register(Assets assets)
    {
        foreach (var map in Art.Index.Maps) assets.Add(Templates + map.Name, () => Tree(map, assets.Find<Atlas>("Maps/" + map.Name)!));
    }

    static Node Tree(BakedMap map, Atlas pictures)
    {
        var (team, enemies) = map.Name == "arena" ? (ArenaTeam, Rivals) : (Team, Enemies);
        return new("map_" + map.Name,
            new Node("layers",
                [new Backdrop { Pictures = pictures }, .. map.Layers.Select((layer, order) => Place(layer.Name, new(layer.X, layer.Y),
                    new SpriteView { Sprite = pictures[layer.Name], Drift = layer.Drift,
                        Layer = layer.InFront ? Layers.Front : Layers.Map, Order = order }))]),
            new Node("event",
                Place("machineplace", Machine),
                new Node("playerbirth", [.. team.Select((at, slot) => Place($"birth_{slot}", at))]),
                new Node("enimybirth",
                    [.. enemies.Select((at, slot) => Place($"birth_{slot}", at, new Box { Size = BirthBox, Enabled = false }))])));
    }

    static Node Place(string name, Vector2 at, Component? part = null) => new(name, part) { Position = new(at, 0) };
}

/// <summary>Frees a map's pictures when it is gone, unless the same country has been built anew: each takes over 20 MB.</summary>
public sealed class Backdrop : Component
{
    public required Atlas Pictures;

    protected override void WhenDestroyed()
    {
        if (!Stage.Scene.AllBelow<Backdrop>().Any(other => other != this && other.Pictures == Pictures)) Pictures.Unload();
    }
}
