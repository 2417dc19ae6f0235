using System.Text.Json;

namespace ZovGame;

/// <summary>Turns what the art baker made into things of the game, under the resource paths that the tables name.</summary>
public static class Art
{
    static readonly ArtIndex Nothing = new([], [], [], [], []);
    static ArtIndex? index;

    /// <summary>The same for every stage of a process, so it is read once. Empty when the art is not baked.</summary>
    public static ArtIndex Index => (index ??= Read<ArtIndex>(Assets, ArtIndex.Path)) ?? Nothing;

    static Assets Assets => Stage.Current.Assets;

    public static void Register(Stage stage)
    {
        stage.Icons = name => stage.Assets.Sprite("TextIcons/" + name);
        if (Index == Nothing) return;
        Cast.Register(stage.Assets);
        Maps.Register(stage.Assets);
        Films.Register(stage.Assets);
        Shots.Register(stage.Assets);
    }

    public static Sprite? Picture(string path) => Assets.Sprite(path);

    /// <summary>A sign of the interface, such as "gold", "settings" or "career_knight".</summary>
    public static Sprite? Icon(string name) => Assets.Sprite("Icons/" + name);

    /// <summary>The body of a widget, such as "button_sun" or "panel".</summary>
    public static Sprite? Kit(string name) => Assets.Sprite("Kit/" + name);

    /// <summary>A small thing of the world: "shadow", "coin", "spark", "puff" or "glow".</summary>
    public static Sprite? Prop(string name) => Assets.Sprite("Props/" + name);

    /// <summary>A shadow on the floor.</summary>
    public static Node Shadow(float width) =>
        new("shadow", new SpriteView { Sprite = Prop("shadow"), Size = Prop("shadow")?.WorldSize * width, Layer = Layers.Shadow });

    internal static T? Read<T>(Assets assets, string path) where T : class =>
        assets.Find<byte[]>(path) is { } json ? JsonSerializer.Deserialize<T>(json) : null;
}
