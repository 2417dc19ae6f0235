namespace ZovGame;

/// <summary>What a figure needs to fight: a body, a circle to be hit in, and a launcher. The fights are balanced on these numbers.</summary>
public static class FigureBodies
{
    /// <summary>The node of all that is drawn.</summary>
    public const string Picture = "picture";

    /// <summary>Where bullets leave a figure that looks to the right.</summary>
    public static readonly Vector3 Muzzle = new(0.15f, 0.13f, 0);

    const float Mass = 1, Drag = 8;

    /// <summary>All that is drawn moves onto a node of its own, <see cref="Picture"/>; the launcher turns with a node of its own, "aim".</summary>
    public static void Fit(Node figure)
    {
        var drawn = figure.Children.ToArray();
        var picture = new Node(Picture) { Parent = figure };
        foreach (var part in drawn) part.Parent = picture;
        figure.Add(new Body { Mass = Mass, Drag = Drag });
        _ = new Node("box", new Circle { Radius = Radius(figure.Name) }) { Layer = Layers.Creature, Parent = figure };
        _ = new Node("aim", new Node("launcher", new BulletLauncher()) { Position = Muzzle }) { Parent = figure };
    }

    static float Radius(string figure) => figure switch
    {
        "duketumblestone" => 0.21f,
        "kingjelly" or "lordbristleback" or "theauditor" => 0.2f,
        "baronessboil" or "oldmotherrime" => 0.19f,
        "oldbramble" or "countchandelier" or "thenightlibrarian" => 0.18f,
        "admiralsquawk" => 0.17f,
        "mossrock" or "shardback" or "keelrock" or "kilnhead" => 0.12f,
        "boiler" or "scarabox" or "oreling" => 0.11f,
        "tusker" => 0.1f,
        _ => 0.08f,
    };
}
