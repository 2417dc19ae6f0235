/*
 * Holds the look of every map as data: each Theme gives a name, twenty colours, and then the
 * choices of shape and the landmark to draw. Scenery and Ridges read these values when they paint;
 * nothing is drawn here. Landmarks are stored as method references and run only when Scenery.Far
 * calls them. Static fields are set in the order of the text, so Meadow has to stay above All and
 * EggTree, which both use it. Everything joins all the themes, and Find looks one up by name.
 */
namespace Baker.Art.World;

/// <summary>The twelve countries on the way home, the arena and the opening.</summary>
public static class Themes
{
    /// <summary>
    /// The colours go by position, in the order of Theme's parameters: three for the sky, the sun,
    /// two for clouds, then land, path, wall, roof and bloom. They are all strings, so two swapped
    /// values still compile and only show in the picture. Only Landmark is set, so the shapes are
    /// the first of each enum (Cotton, Peaks, Round and Path), with a sun and no stars.
    /// </summary>
    public static readonly Theme Meadow = new("Sunny Meadow", "#4DB5F5", "#A5E3FB", "#FFF3D2", "#FFF8DC", "#FFFFFF", "#CFE0FA",
        "#9FBDEB", "#A8DCCB", "#86CFA0", "#62BE6E", "#3F9A72", "#96D768", "#BFE97F", "#5FB564", "#F0D59C", "#FAE6B8", "#CFA469", "#FFF4E0", "#F0705A", "#FF8FB0")
    { Landmark = Landmarks.Windmill };

    /// <summary>
    /// Twelve themes, the first being the same object as Meadow. A choice left out falls back to
    /// the first value of its enum: Lantern Ruins names no Ridge and gets Peaks, and its Stars flag
    /// makes the snow on them faint. Sunless makes Scenery skip both halo and disc. Midnight
    /// Library sets it together with Stars, so it has a night sky without a sun. readonly guards
    /// the array itself, not its entries.
    /// </summary>
    public static readonly Theme[] All =
    [
        Meadow,
        new("Lantern Ruins", "#2C2466", "#8A4F9E", "#FFB08A", "#FFE9C4", "#B77FC0", "#7A54A0",
            "#6A559E", "#655C9E", "#4F5590", "#4A6391", "#364678", "#5C8296", "#7FA8A4", "#3E5A82", "#B9A0B4", "#CFB9C4", "#7E6790", "#E8D2D8", "#7A4A8E",
            "#FFD36B") { Growth = Growth.Lantern, Ground = Ground.Slabs, Landmark = Landmarks.FallenTower, Stars = true },
        new("Saltglass Harbour", "#2F9CE0", "#8FDDF5", "#FFF6DC", "#FFFBE8", "#FFFFFF", "#BFE0F2",
            "#7FC3DE", "#7FD0DE", "#4FB9D0", "#3FB8A8", "#2A8A94", "#8ED8C8", "#C2EFD6", "#4FA8A8", "#F7E2AE", "#FFF1CE", "#DDB878", "#FFFDF6", "#FF8F7A",
            "#FF8F7A") { Sky = Sky.Sails, Ridge = Ridge.Sea, Growth = Growth.Bottle, Landmark = Landmarks.BottleLight },
        new("Kettle Springs", "#4A7FC4", "#B9D8EE", "#FFE2C4", "#FFF3DC", "#FFFFFF", "#D6D8F0",
            "#C98A78", "#D89A7E", "#C47A62", "#D8643A", "#9A4038", "#E0A07A", "#F2C09A", "#B86A58", "#F2D8BE", "#FCE9D4", "#C99A80", "#F6E2C8", "#D8643A",
            "#3FC7BE") { Sky = Sky.Steam, Ridge = Ridge.Mesas, Growth = Growth.Pipe, Landmark = Landmarks.Geysers },
        new("Whistlewood", "#3E8F78", "#A8D69A", "#FFF0B0", "#FFF6CE", "#F4FFD8", "#BEE3A8",
            "#7FB48A", "#8CC08A", "#5F9F70", "#5FA24F", "#3C7448", "#86BE5A", "#B4DC74", "#4E8C50", "#DCC48E", "#EBD9AC", "#A8865A", "#B08A64", "#6B4A3A",
            "#FFE27F") { Ridge = Ridge.Trunks, Growth = Growth.Fern, Landmark = Landmarks.OrganTree },
        new("Clockfall", "#5A6FC0", "#B8C4F0", "#FFE9C0", "#FFF8DC", "#FFF9EC", "#D8CCE8",
            "#A89AC8", "#C8B49A", "#B89A74", "#D8A24A", "#8A6A5A", "#E2CDA0", "#F4E4BE", "#B0947A", "#F4E6C8", "#FFF5E0", "#C4A888", "#FFF3D9", "#B0608A",
            "#F2B64A") { Sky = Sky.Cogs, Ridge = Ridge.Works, Growth = Growth.Cog, Ground = Ground.Slabs, Landmark = Landmarks.FallenClock },
        new("Mitten Pass", "#5A8FD8", "#BBDCF8", "#FFEFE6", "#FFFBF0", "#FFFFFF", "#CFDDF6",
            "#A9C4EE", "#C9DDF6", "#B2CDF0", "#5F9AA8", "#3F6F8E", "#E6F0FC", "#FFFFFF", "#B4CCEC", "#D6E2F4", "#EAF2FC", "#A4BCE0", "#FFF4E8", "#E0608C",
            "#E0608C") { Sky = Sky.Streaks, Growth = Growth.Fir, Ground = Ground.Snow, Landmark = Landmarks.FrozenBell },
        new("Teapot Dunes", "#F08A6A", "#FFC48E", "#FFEBC0", "#FFF6D8", "#FFE6C8", "#F2B898",
            "#E09A7A", "#F0B482", "#E6A068", "#6FBF9A", "#3F8F7A", "#F2CB8C", "#FCE0AC", "#D49A62", "#F8DCA8", "#FFECC8", "#D8A86C", "#F4D9A8", "#B5613F",
            "#FF7F9A") { Sky = Sky.Streaks, Ridge = Ridge.Dunes, Growth = Growth.Cactus, Landmark = Landmarks.SunkenTeapot },
        new("Midnight Library", "#1E1838", "#3F3068", "#7A5A8E", "#FFE9A8", "#E8DCC0", "#B8A490",
            "#4A3A6E", "#54427A", "#443468", "#8A5A5E", "#5A3A52", "#5A4580", "#7A62A0", "#3C2E60", "#9A7A9E", "#B294B2", "#5E4878", "#E8DCC0", "#B0485E",
            "#FFC84A")
            {
                Sky = Sky.Pages,
                Ridge = Ridge.Shelves,
                Growth = Growth.Books,
                Ground = Ground.Carpet,
                Landmark = Landmarks.ReadingLamp,
                Sunless = true,
                Stars = true,
            },
        new("Cloud Orchard", "#58B8F8", "#A5E3FB", "#F4FBFF", "#FFFBE8", "#FFFFFF", "#CDE4FA",
            "#B4D6F6", "#D2EAFC", "#BCDCF8", "#7BD65B", "#46A868", "#E4F4FE", "#FFFFFF", "#A8D0F2", "#F3F0FA", "#FFFFFF", "#C4CCEC", "#FFF4E8", "#FF7466",
            "#FF7466") { Sky = Sky.Balloons, Ridge = Ridge.Islands, Growth = Growth.Balloon, Ground = Ground.Snow, Landmark = Landmarks.FloatingOrchard },
        new("Glitter Mines", "#241B30", "#3E2E50", "#6A4A78", "#FFE08A", "#5A4668", "#3E3050",
            "#4A3A5E", "#584570", "#483860", "#9A62F0", "#5E3AA0", "#5E4E72", "#7A6890", "#40324E", "#9C8698", "#B6A2AE", "#5E4A66", "#E8C27A", "#7A5AA8",
            "#FFCB3D") { Sky = Sky.Cave, Ridge = Ridge.Cave, Growth = Growth.Crystal, Ground = Ground.Planks, Landmark = Sites.SleepingVein, Sunless = true },
        new("The First Forge", "#3F4A86", "#C47A8E", "#FFDFA0", "#FFF3C8", "#E6B4B0", "#A8809E",
            "#7A6A98", "#8A7090", "#6E5A80", "#E88A4A", "#8A4A5A", "#8C8098", "#AFA2B4", "#665A7A", "#C8B4B4", "#DCCBC6", "#8E7A88", "#F2DCC0", "#5A5478",
            "#FF8A4D") { Sky = Sky.Smoke, Ridge = Ridge.Chimneys, Growth = Growth.Anvil, Ground = Ground.Slabs, Landmark = Sites.Forge },
    ];

    /// <summary>
    /// Kept out of All, so code that walks through the twelve does not meet it; Everything adds it.
    /// It is the only theme here with the Stands ridge and the Ring ground. The gate paints with
    /// its own fixed colours, so a change to Wall or Roof here does not reach it.
    /// </summary>
    public static readonly Theme Arena = new("Arena", "#3F8FE0", "#A4D6F8", "#FFF0D0", "#FFF8DC", "#FFFFFF", "#CFE0FA",
        "#A9B8E0", "#D8C4B4", "#C8A894", "#E0608C", "#8A3F6E", "#E8CFA4", "#F8E6C4", "#C09A74", "#F6DFB0", "#FFEECB", "#D2A870", "#FFF4E0", "#7A63B8", "#FFCB3D")
    { Ridge = Ridge.Stands, Growth = Growth.Banner, Ground = Ground.Ring, Landmark = Sites.ArenaGate };

    /// <summary>One morning the machine left: its outline is still in the wall.</summary>
    public static readonly Theme Opening = new("First Morning", "#6A7FD8", "#F0B4C0", "#FFEBC0", "#FFF6D0", "#FFE9E0", "#E0B0CC",
        "#B4A4D8", "#B8CFB4", "#94BE98", "#7ABF78", "#4A8F78", "#A8D47A", "#D2EC96", "#68AC74", "#F4DCAA", "#FDEBC8", "#D0A878", "#FFF4E0", "#E87A6A", "#FFD84F")
    { Landmark = Sites.EmptyShed };

    /// <summary>The dust tower at sunset, when its floors are swept.</summary>
    public static readonly Theme Tower = new("Tower", "#5A54B8", "#D8A0CC", "#FFE2B0", "#FFF3C8", "#FFE0D8", "#D0A0CC",
        "#A08CCC", "#B49CC8", "#9884B8", "#E8B04A", "#9A6A6A", "#B4A0C8", "#D4C4E0", "#8472A8", "#E8D4C4", "#F6E8DA", "#B098A8", "#F4E3D8", "#7A63B8", "#FFCB3D")
    { Sky = Sky.Streaks, Ridge = Ridge.Mesas, Growth = Growth.Banner, Ground = Ground.Slabs, Landmark = Sites.DustTower };

    /// <summary>
    /// Stars without Sunless gives a sky with both stars and a sun. With the Islands ridge, Tree
    /// also colours the tops of the islands and CloudShade the shade of the cloud banks. Roof
    /// colours the mends on the ladder.
    /// </summary>
    public static readonly Theme Ladder = new("Ladder", "#2C3A8E", "#7F9AE8", "#FFE0EC", "#FFFBE8", "#F4ECFF", "#B8B4F0",
        "#A4ACEC", "#C4C8F6", "#B0B4F0", "#FF9FC0", "#B0609A", "#DCDCFA", "#F8F4FF", "#A8A8E8", "#F0E6F8", "#FFFAFF", "#C0B4E4", "#FFF4E8", "#FF8FB0", "#FFD36B")
    { Ridge = Ridge.Islands, Growth = Growth.Balloon, Ground = Ground.Snow, Landmark = Sites.EndlessLadder, Stars = true };

    /// <summary>
    /// with makes a copy and leaves Meadow as it is. Whatever is not listed follows Meadow: a new
    /// Grass there changes this map too, while a new Tree does not. Name has to differ, or Find
    /// would return Meadow for both. Slug is worked out from the new name and gives eggtree.
    /// </summary>
    public static readonly Theme EggTree = Meadow with
    {
        Name = "Egg Tree",
        SkyTop = "#52C0D8",
        SkyMid = "#B8F0E8",
        Tree = "#FFA8C4",
        TreeShade = "#D8709E",
        Bloom = "#FFF7EA",
        Landmark = Sites.EggTree,
    };

    /// <summary>
    /// Built anew on each read: the twelve of All and then the five others, seventeen in all. As a
    /// property it runs after the static fields are set, so its place in the class does not matter.
    /// A new theme outside All must be added here, or Find will not see it.
    /// </summary>
    public static IEnumerable<Theme> Everything => [.. All, Arena, Opening, Tower, Ladder, EggTree];

    /// <summary>
    /// Compares the full Name with case and spaces, not the Slug: "Egg Tree" is found, while
    /// "eggtree" makes First throw an InvalidOperationException. If two themes shared a name, the
    /// earlier one in Everything would win.
    /// </summary>
    public static Theme Find(string name) => Everything.First(theme => theme.Name == name);
}
