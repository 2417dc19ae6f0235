using Baker.Art.Core;

namespace Baker.Art.Figures;

// The wardrobe that figures are put together from. A figure that names no choice gets the first.
public enum Element { Fire, Water, Wind, Light, Dark, Physics }
public enum Career { None, Knight, Berserker, Cleric, Alchemist, Wizard, Ranger, Gunslinger }
public enum Hair { None, Crop, Spiky, Bob, Long, TwinTails, Ponytail, Buns, Fluffy, Mane }
public enum Fringe { Soft, Spikes, Part, Blunt, Swept, None }
public enum Hat
{
    None, Witch, Hood, WingedHelm, Crown, Goggles, Chef, Horns, CatEars, FoxEars, BunnyHood, SharkHood, Halo, Sprout, Ribbon, Beret, Cap,
    MinerLamp, Wool, Cork, Sunflower, Feelers, MatchHead, Bobble, EmptyHood, Candle, Rockets, Acorn, Dandelion, Shell, PaperBoat, OwlHood, Kettle, Beehive,
    FrogHood, DivingBell, Lighthouse, Jester, LionMane,
}
public enum Outfit { Tunic, Dress, Armor, Robe, Coat, Overalls, Parka }
public enum Back { None, Cape, Scarf, FoxTail, Wings, Pack, Fin, Parcels, MothWings, SquirrelTail, Bottles, LionTail }
public enum Weapon
{
    None, Sword, Greatsword, Staff, Bow, Blaster, Hammer, Dagger, Scythe, Trident, Pan, Book, Fan, Wrench,
    Needle, Ladle, Anchor, Lamp, Cards, Claws, Rocket, MoonStaff, SunStaff, Snuffer, Flag, Dipper, Tongue,
}
public enum Eyes { Round, Keen, Sleepy, Dot, Visor, Shut, Happy, Wide, Lights, Wink, None }
public enum Brow { None, Soft, Bold, Worried, Raised, Cross }
public enum Mouth { Smile, Grin, Cat, Calm, Beard, Open, Smirk, Fang, Pout, Teeth, Tongue, Moustache, None }
[Flags] public enum Extra { None, Freckles = 1, Glasses = 2, Monocle = 4, Plaster = 8, Whiskers = 16, Scar = 32, Paint = 64, Wrinkles = 128, Muzzle = 256 }
/// <summary>How somebody stands when nothing happens: half of a character is in it.</summary>
public enum Stance { Ready, Proud, Shoulder, Crouch, Shy, Float, March, Cheer, Slouch, Mighty }
public enum Body
{
    Hero, Slime, Beast, Bird, Golem, Ghost, Plant, Machine,
    Puddle, Gull, Keelrock, Kiln, Tumble, Whistler, Dustbunny, Clock, Chandelier, Mitten, Cactus, Chest, Blot, Bookmoth, Cloudlamb, Oreling, Clerk, Tongs,
    Admiral, Stove, ForestBoar, NightcapWolf, Teapot, Librarian, Scales,
}

/// <summary>The colors of a figure, as hex texts.</summary>
public sealed record Colors(string Skin, string Hair, string Cloth, string Trim, string Metal = "#C9D3E6");

/// <summary>One figure. Everything that tells it from the others is here; the parts follow from it.</summary>
public sealed record FigureSpec(string Name, Element Element, Colors Colors)
{
    public Body Body { get; init; } = Body.Hero;
    public Career Career { get; init; }
    public Hair Hair { get; init; }
    public Fringe Fringe { get; init; }
    public Hat Hat { get; init; }
    public Outfit Outfit { get; init; }
    public Back Back { get; init; }
    public Weapon Weapon { get; init; }
    public Eyes Eyes { get; init; }
    public Brow Brow { get; init; }
    public Mouth Mouth { get; init; }
    public Extra Extra { get; init; }
    public Stance Stance { get; init; }
    /// <summary>Where the face points: 0 to the camera, 16 three-quarter, 30 nearly in profile.</summary>
    public float Look { get; init; } = 16;
    public float EyeSize { get; init; } = 1;
    /// <summary>Build: 1 is the normal hero. Legs make tall and small people, girth makes slim and stout ones, cheeks a broad skull.</summary>
    public float Legs { get; init; } = 1;
    public float Girth { get; init; } = 1;
    public float Head { get; init; } = 1;
    public float Cheeks { get; init; } = 1;
    public float Size { get; init; } = 1;
    /// <summary>Picks a variant of a monster's body (horns, shell, petals and so on).</summary>
    public int Variant { get; init; }
    public bool Boss { get; init; }

    public bool IsHero => Body == Body.Hero;
    public string Slug => Name.ToLowerInvariant().Replace(" ", "").Replace("-", "");
    public Tone Accent => Elements.Tone(Element);
}

/// <summary>The color of each element.</summary>
public static class Elements
{
    public static readonly string[] Hexes = ["#FF6B3D", "#37A8F5", "#3CC98A", "#FFCB3D", "#9A62F0", "#8C9BB8"];
    public static Tone Tone(Element e) => Hexes[(int)e];
}
