/*
 * Maps a bullet's name to the data that says how it is posed and what specks it throws. Shots asks
 * Of for a style whenever it builds a bullet's node tree, and ShotView then reads that style frame
 * by frame. ShotView also calls Find on its own, to learn how a bullet that is still to come will
 * look. The litters are shared by many styles, and the table of styles is built from them once,
 * when the class is first used. Nothing here changes after that, apart from the fresh style made
 * for a bullet without an entry.
 */
using static ZovGame.Manner;

namespace ZovGame;

/// <summary>The style of every bullet. One that is not named here gets a plain one from its flight and its glow.</summary>
static class ShotStyles
{
    /// <summary>
    /// Static fields are set from top to bottom, so these must stay above Named, or its styles
    /// would be built with litters not yet set. The third argument is how far a speck sinks, and
    /// below zero it rises: SpeckView takes Sink * t * t from the height, so in a jet Steam, at
    /// -0.12, ends 0.12 higher than its throw alone would take it. Litters made with new give their
    /// picture's full name, while Of puts "speck_" before it.
    /// </summary>
    static readonly Litter
        Embers = Of("flame", 0.085f, -0.12f, 15, 0xFF6B3D, 0xFFB03D, 0xFFE27A),
        Spray = Of("dot", 0.055f, 0.16f, 0, 0x5CC3F5, 0xC8EEFF, 0xFFFFFF),
        Leaves = Of("leaf", 0.08f, 0.08f, 180, 0x7BDB5A, 0x3CC98A, 0xC6F25A),
        Glints = Of("glint", 0.095f, 0, 40, 0xFFE27A, 0xFFFFFF, 0xFFCB3D),
        Stars = Of("star", 0.085f, 0.08f, 120, 0xFFD84F, 0xFFF3B0),
        Gloom = Of("glint", 0.095f, -0.04f, 40, 0xB68CFF, 0xE6D4FF, 0x9A62F0),
        Frost = Of("glint", 0.08f, 0.06f, 90, 0xFFFFFF, 0xBFE6FF),
        Dust = Of("puff", 0.13f, -0.04f, 30, 0xFFF4DC, 0xF0DDBA),
        Steam = Of("puff", 0.13f, -0.12f, 30, 0xFFFFFF, 0xEAF2FF),
        Rubble = Of("chip", 0.065f, 0.18f, 180, 0xB98A62, 0x8A6A5A, 0xE0C49A),
        Paper = Of("chip", 0.055f, 0.1f, 180, 0xFFFFFF, 0xFFF3D2),
        Wax = Of("dot", 0.06f, 0.16f, 0, 0xFFF3D9, 0xFFB03D),
        Grease = Of("dot", 0.05f, 0.16f, 0, 0xFFD060, 0xF2A62E),
        Ink = Of("dot", 0.06f, 0.16f, 0, 0x4A3F78, 0x6F5CA8),
        Wool = Of("dot", 0.05f, 0.04f, 0, 0xF07AA6, 0xFFFDF6, 0x7FAAE8),
        Fireworks = Of("glint", 0.11f, 0.1f, 90, 0xFF6FB5, 0x6FE0FF, 0xFFE45C, 0x9BF57A),
        Hearts = Of("heart", 0.09f, -0.14f, 20, 0xFF7FA6, 0xFFB0C8),
        Snores = Of("z", 0.085f, -0.16f, 20, 0xFFFFFF, 0xBFD8FF),
        Notes = Of("note", 0.1f, -0.16f, 20, 0xC9A7FF, 0x8FD8FF, 0xFFFFFF),
        Combs = Of("comb", 0.09f, -0.08f, 30, 0xFFC63F, 0xF2A62E),
        Bubbles = new("bubble", 0.1f, -0.16f, 0, Color.White),
        Moths = new("moth", 0.11f, -0.14f, 30, Color.White),
        Laughs = new("giggle", 0.17f, -0.22f, 20, Color.White),
        Feathers = new("feather", 0.12f, 0.1f, 180, Color.White),
        Coins = new("coin", 0.11f, 0.2f, 180, Color.White);

    /// <summary>
    /// The keys are the names of baked bullets, without the path of their templates. A key written
    /// twice raises no error, and the later entry wins. The manner decides which settings count:
    /// ShotView reads Ribbon and Sheds only for what flies, and Heavy only for what is put down.
    /// Sheds is the distance between two dropped specks, and Ribbon the seconds a streak lasts.
    /// More than four Pieces make a flying bullet burst even if it struck nothing, so "bottle" with
    /// 7 does and "drop" with 3 does not.
    /// </summary>
    static readonly Dictionary<string, ShotStyle> Named = new()
    {
        // Blows.
        ["slash_fire"] = new(Slash, Embers),
        ["slash_light"] = new(Slash, Glints),
        ["slash_dark"] = new(Slash, Gloom) { Pieces = 2 },
        ["slash_wind"] = new(Slash, Leaves) { Pieces = 3 },
        ["claw_gold"] = new(Slash, Glints) { Pieces = 2 },
        ["claw_lion"] = new(Slash, Embers) { Pieces = 3 },
        ["blink"] = new(Slash, Gloom) { Scale = 1.6f, Emblem = "slash_dark" },
        ["anchor"] = new(Slash, Spray) { Pieces = 2, Scale = 0.85f },
        ["bite"] = new(Snap, Frost) { Scale = 0.75f, Pieces = 0 },
        ["claw"] = new(Snap, Glints) { Scale = 0.75f, Pieces = 2 },
        ["gauntlet"] = new(Point, Gloom) { Scale = 0.7f, Ribbon = 0.14f },
        ["thump"] = new(Thump, Dust) { Scale = 0.7f },
        ["bump"] = new(Thump, Dust) { Scale = 0.6f, Pieces = 3 },
        ["thump_big"] = new(Thump, Rubble) { Heavy = true, Pieces = 8 },
        ["slam"] = new(Thump, Rubble) { Heavy = true, Scale = 0.7f, Pieces = 10 },
        ["flop"] = new(Thump, Spray) { Heavy = true, Pieces = 20, Scale = 1.1f },
        ["waxburst"] = new(Thump, Wax) { Scale = 0.8f, Pieces = 6 },

        // What comes out of the ground, or lies on it.
        ["flamewheel"] = new(Sprout, Embers) { Scale = 1.5f },
        ["campfire"] = new(Sprout, Embers) { Scale = 1.1f },
        ["footprint"] = new(Sprout, Embers) { Scale = 0.75f },
        ["lampfire"] = new(Sprout, Embers) { Scale = 0.85f },
        ["prong"] = new(Sprout, Spray) { Scale = 1.25f },
        ["court"] = new(Sprout, Glints) { Scale = 2.1f, Pieces = 2 },
        ["bigstar"] = new(Sprout, Stars) { Pieces = 3 },
        ["spring"] = new(Sprout, Stars),
        ["shard"] = new(Sprout, Frost) { Scale = 1.25f },
        ["rime"] = new(Sprout, Frost) { Scale = 1.35f, Pieces = 2 },
        ["root"] = new(Sprout, Rubble) { Scale = 1.2f, Pieces = 3 },
        ["bramble"] = new(Sprout, Leaves) { Scale = 1.15f, Pieces = 3 },
        ["lullaby"] = new(Sprout, Notes) { Scale = 0.8f, Pieces = 2, Emblem = "lullaby" },
        ["net"] = new(Lie, Wool) { Scale = 1.5f, Pieces = 8, Emblem = "yarn" },
        ["petallight"] = new(Lie, Glints) { Scale = 0.34f, Pieces = 4, Emblem = "petallight" },
        ["teapuddle"] = new(Lie, Steam) { Pieces = 2 },
        ["inkpool"] = new(Lie, Ink),
        ["blessing"] = new(Wave, Glints) { Pieces = 14 },
        ["tide"] = new(Wave, Bubbles) { Pieces = 14 },
        ["honeyring"] = new(Wave, Combs) { Pieces = 26, Emblem = "bee" },
        ["roar"] = new(Wave, Embers) { Heavy = true, Scale = 1.7f, Pieces = 16, Emblem = "claw_lion" },
        ["belldome"] = new(Dome, Bubbles) { Scale = 0.56f, Pieces = 16 },

        // What falls.
        ["armour"] = new(Fall, Dust) { Scale = 1.15f },
        ["waxdrop"] = new(Fall, Wax) { Emblem = "candle" },
        ["acornrain"] = new(Fall, Leaves) { Pieces = 3, Emblem = "acornrain" },
        ["moon"] = new(Fall, Stars) { Heavy = true, Pieces = 14, Blackout = true },
        ["chandelier"] = new(Fall, Glints) { Heavy = true, Pieces = 12 },
        ["ledger"] = new(Fall, Coins) { Heavy = true, Pieces = 8 },

        ["steam"] = new(Jet, Steam) { Pieces = 16, Emblem = "teapot" },
        ["beam"] = new(Beam, Glints) { Pieces = 4, Blackout = true },

        // What is thrown.
        ["egg"] = new(Lob, Grease),
        ["yarn"] = new(Lob, Wool) { Ribbon = 0.3f },
        ["teacup"] = new(Lob, Grease),
        ["lantern"] = new(Lob, Embers) { Sheds = 0.16f },
        ["brick"] = new(Lob, Rubble),
        ["ore"] = new(Lob, Rubble),
        ["teapot"] = new(Lob, Rubble) { Scale = 0.8f },
        ["bottle"] = new(Lob, Spray) { Sheds = 0.14f, Pieces = 7 },
        ["wax"] = new(Point, Embers) { Sheds = 0.1f },
        ["junk"] = new(Spin, Stars)
        {
            Ribbon = 0.08f,
            Guises = ["junk", "mitten", "nut", "teacup", "cork", "card", "candle", "coin", "broadside"],
        },
        ["cork"] = new(Spin, Dust) { Ribbon = 0.08f, Pieces = 2 },
        ["acorn"] = new(Spin, Leaves) { Pieces = 2 },
        ["card"] = new(Spin, Paper) { Ribbon = 0.08f },
        ["page"] = new(Spin, Paper) { Ribbon = 0.1f },
        ["word"] = new(Spin, Paper) { Ribbon = 0.14f },
        ["bill"] = new(Spin, Paper),
        ["joke"] = new(Float, Laughs) { Scale = 1.5f, Sheds = 0.13f, Pieces = 7, Emblem = "joke" },
        ["sun"] = new(Spin, Glints) { Sheds = 0.12f },
        ["scythe"] = new(Spin, Gloom) { Ribbon = 0.16f },
        ["flake"] = new(Spin, Frost) { Sheds = 0.2f, Strays = 0.16f, Emblem = "flake" },
        ["sparkle"] = new(Spin, Fireworks) { Scale = 0.8f, Sheds = 0.16f, Pieces = 3 },
        ["petal"] = new(Spin, Embers) { Pieces = 2 },
        ["coin"] = new(Spin, Glints) { Ribbon = 0.08f },

        // What is shot.
        ["arrow"] = new(Point, Leaves) { Scale = 1.35f, Ribbon = 0.1f, Pieces = 2 },
        ["seed"] = new(Point, Leaves) { Ribbon = 0.08f, Sheds = 0.3f, Strays = 0.05f },
        ["match"] = new(Point, Embers) { Scale = 1.25f, Sheds = 0.14f, Strays = 0.07f },
        ["rocket"] = new(Point, Fireworks) { Scale = 1.25f, Ribbon = 0.16f, Sheds = 0.16f, Pieces = 12 },
        ["noon"] = new(Point, Glints) { Ribbon = 0.2f, Pieces = 1, Emblem = "sun" },
        ["courtfly"] = new(Point, Glints) { Scale = 1.3f, Ribbon = 0.16f },
        ["foxfire"] = new(Point, Leaves) { Ribbon = 0.28f, Pieces = 3 },
        ["lightsout"] = new(Point, Feathers) { Scale = 2.4f, Ribbon = 0.45f, Sheds = 0.2f, Pieces = 8, Blackout = true },
        ["feather"] = new(Point, Gloom) { Scale = 1.3f, Ribbon = 0.1f },
        ["bullet_dark"] = new(Point, Gloom) { Ribbon = 0.2f },
        ["gust"] = new(Point, Snores) { Sheds = 0.2f, Pieces = 2, Strays = 0.06f },
        ["oil"] = new(Point, Grease) { Scale = 0.75f, Ribbon = 0.16f, Emblem = "nut" },
        ["drop"] = new(Point, Spray) { Ribbon = 0.08f, Pieces = 3 },
        ["fat"] = new(Point, Grease) { Scale = 0.6f, Pieces = 0 },
        ["snowball"] = new(Point, Frost) { Ribbon = 0.08f },
        ["ink"] = new(Point, Ink) { Sheds = 0.14f },
        ["ember"] = new(Sprout, Embers) { Scale = 1.3f, Pieces = 2 },
        ["candle"] = new(Spin, Wax) { Scale = 1.2f, Pieces = 3, Rains = true },
        ["boil"] = new(Point, Steam) { Sheds = 0.2f, Pieces = 3, Rains = true },
        ["hail"] = new(Point, Frost) { Ribbon = 0.08f, Rains = true },
        ["tongue"] = new(Point, Spray) { Pieces = 1 },
        ["broadside"] = new(Point, Spray) { Scale = 1.2f, Sheds = 0.3f },
        ["carrier"] = new(Spin, Glints) { Ribbon = 0.2f, Sheds = 0.1f, Pieces = 6, Herald = true },

        // What floats, flutters, hops or ploughs.
        ["plate"] = new(Float, Hearts) { Scale = 1.45f, Sheds = 0.12f, Emblem = "plate" },
        ["letter"] = new(Float, Spray) { Sheds = 0.14f, Pieces = 2 },
        ["achoo"] = new(Float, Steam) { Pieces = 1, Ribbon = 0.16f, Emblem = "achoo" },
        ["bubble"] = new(Float, Spray) { Pieces = 7 },
        ["boat"] = new(Float, Spray) { Scale = 1.2f, Sheds = 0.1f },
        ["sporeheal"] = new(Float, Hearts) { Sheds = 0.16f },
        ["whistle"] = new(Float, Notes) { Pieces = 2 },
        ["moth"] = new(Flutter, Moths) { Scale = 1.2f, Sheds = 0.22f, Pieces = 3, Emblem = "moth" },
        ["bee"] = new(Flutter, Combs) { Scale = 1.15f, Pieces = 2 },
        ["chapter"] = new(Flutter, Paper) { Scale = 1.2f, Sheds = 0.16f },
        ["sheep"] = new(Hop, Steam) { Scale = 1.35f },
        ["crownjelly"] = new(Hop, Gloom),
        ["cat"] = new(Hop, Gloom) { Scale = 0.7f },
        ["fin"] = new(Plough, Spray) { Scale = 1.25f, Ribbon = 0.5f, Sheds = 0.03f, Pieces = 12 },
        ["flood"] = new(Plough, Spray) { Scale = 1.15f, Ribbon = 0.45f, Sheds = 0.08f, Pieces = 8 },
        ["tuskwave"] = new(Plough, Rubble) { Sheds = 0.07f },
    };

    /// <summary>
    /// Gives null for a name without an entry, and ShotView relies on that: it then shows the
    /// bullet's own picture on a herald, and lets no omen fall. Call Of where a style is needed in
    /// any case. The style returned is the one in the table, shared by all bullets of that name.
    /// </summary>
    public static ShotStyle? Find(string name) => Named.GetValueOrDefault(name);

    /// <summary>
    /// Never gives null. Shots calls it for each tree it builds, so two bullets without an entry
    /// get equal styles but not the same object.
    /// </summary>
    public static ShotStyle Of(BakedBullet baked)
    {
        // An entry wins outright, and the baked flight and glow are then not looked at here.
        // "ember" therefore sprouts from the ground, whatever its Flight says.
        if (Find(baked.Name) is { } style) return style;
        // The bare Point, Spin and Float are manners, brought in by the static using above, while
        // Flight.Point and Flight.Spin belong to the baked data. A flight other than these two
        // floats, so a newly added one still gets a picture that moves.
        var manner = baked.Flight switch { Flight.Point => Point, Flight.Spin => Spin, _ => Float };
        // The specks alternate between the bullet's glow and white. A floating bullet gets a
        // Ribbon of 0, which ShotView takes as no streak, and the others one of 0.08 seconds. With
        // 3 pieces it stays below the limit for bursting on a miss, so it bursts only when it is
        // spent, over 0.12 + 0.02 * 3 = 0.18.
        return new(manner, Of("dot", 0.05f, 0.1f, 0, baked.Glow, 0xFFFFFF)) { Ribbon = manner == Float ? 0 : 0.08f, Pieces = 3 };
    }

    /// <summary>
    /// Turns "dot" into the picture "speck_dot", and each 0xRRGGBB number into a Color. Give at
    /// least one colour: ShotView picks them by i % Colors.Length, which throws for an empty list.
    /// With three colours, the specks 1, 2, 3 and 4 of a jet take the second, third, first and
    /// second.
    /// </summary>
    static Litter Of(string speck, float size, float sink, float tumble, params uint[] colors) =>
        new("speck_" + speck, size, sink, tumble, Array.ConvertAll(colors, static rgb => Color.Hex(rgb)));
}
