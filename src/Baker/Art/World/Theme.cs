namespace Baker.Art.World;

// The shapes that a country chooses from. One that names no choice gets the first.
public enum Sky { Cotton, Streaks, Sails, Steam, Cogs, Pages, Balloons, Cave, Smoke }
public enum Ridge { Peaks, Sea, Mesas, Trunks, Works, Dunes, Shelves, Islands, Cave, Chimneys, Stands }
public enum Growth { Round, Lantern, Bottle, Pipe, Fern, Cog, Fir, Cactus, Books, Balloon, Crystal, Anvil, Banner }
public enum Ground { Path, Slabs, Planks, Carpet, Snow, Ring }

/// <summary>The whole look of a map: twenty colors, five choices of shape and a landmark.</summary>
public sealed record Theme(string Name, string SkyTop, string SkyMid, string SkyLow, string Sun, string Cloud, string CloudShade,
    string Mountain, string Far, string Mid, string Tree, string TreeShade, string Grass, string GrassLight, string GrassDark,
    string Path, string PathLight, string PathEdge, string Wall, string Roof, string Bloom)
{
    public Sky Sky { get; init; }
    public Ridge Ridge { get; init; }
    public Growth Growth { get; init; }
    public Ground Ground { get; init; }
    public Action<Wash>? Landmark { get; init; }
    public bool Stars { get; init; }
    public bool Sunless { get; init; }
    public string Slug => Name.ToLowerInvariant().Replace(" ", "");
}
