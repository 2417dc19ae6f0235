/*
 * Holds the table of all drawn figures and hands out the finished Rig for any of them. A caller
 * takes a spec from the lists, from Find or from In, and passes it to Rig, which builds it once
 * and keeps it. Variants are not stored but computed from Chameleons through Find and In. The
 * order of the static fields matters: Lion copies Heroes[27], so Heroes has to stand above it and
 * Cato has to stay at that index. The static constructor runs after all the field initializers and
 * puts the finishing touch to Bosses.
 */
using System.Collections.Concurrent;
using Baker.Art.Core;
using static Baker.Art.Core.Colors;
using static Baker.Art.Figures.Career;

namespace Baker.Art.Figures;

/// <summary>Everybody who is drawn as a figure, one to a line: the colors and the parts that they are put together from.</summary>
public static class Roster
{
    /// <summary>
    /// Rigs already built, for the life of the program, as nothing here removes an entry. The fine
    /// flag is part of the key because the parts are recorded with it, so one figure can have a
    /// plain and a fine rig side by side. A spec changed through with is a different key and gets
    /// its own rig. Callers share the stored object, and its Parts and Joints can be altered, so a
    /// change made by one would show up for everyone.
    /// </summary>
    static readonly ConcurrentDictionary<(FigureSpec, bool), Rig> Rigs = new();

    /// <summary>
    /// Marks every boss in one place, so a row in the table need not say Boss = true and a new row
    /// can't miss it. This runs once, after all static fields are filled and before anyone outside
    /// can read them. The spread builds the new array in full before it replaces the old one. A
    /// static field that copied an entry of Bosses in its own initializer would still get the spec
    /// without the flag.
    /// </summary>
    static Roster() => Bosses = [.. Bosses.Select(boss => boss with { Boss = true })];

    /// <summary>
    /// Builds a fresh list on each read, with the variants worked out again, so keep the result
    /// when going over it more than once. The order is fixed: heroes in table order, then the lion,
    /// the monsters, their variants and the bosses. Lion is a single spec and so stands without a
    /// spread. A new list of figures has to be added here to be part of it.
    /// </summary>
    public static IEnumerable<FigureSpec> Everyone => [.. Heroes, Lion, .. Monsters, .. Variants, .. Bosses];

    /// <summary>
    /// Pairs each chameleon with each element except its own, which the plain monster already
    /// shows, and except Physics. Jelly is Wind, so Jelly-Fire and Jelly-Dark come out but no
    /// Jelly-Wind. Clinker is Physics itself, so both tests drop the same element and it gets one
    /// variant more than Jelly. The query runs anew each time it is walked through, and a name in
    /// Chameleons that Find doesn't know throws only then, not when the property is read.
    /// </summary>
    public static IEnumerable<FigureSpec> Variants =>
        from name in Chameleons from e in Enum.GetValues<Element>() where e != Find(name).Element && e != Element.Physics select In(Find(name), e);

    /// <summary>
    /// Goes through heroes, monsters and bosses in that order and returns the first exact match,
    /// case included, so a name used twice would hide the later entry. An unknown name throws
    /// InvalidOperationException instead of giving null. Lion and the variants are not searched:
    /// "Cato-lion" and "Jelly-Fire" both throw. Take the first from Lion, and make the second with
    /// In(Find("Jelly"), Element.Fire).
    /// </summary>
    public static FigureSpec Find(string name) => Heroes.Concat(Monsters).Concat(Bosses).First(s => s.Name == name);

    /// <summary>
    /// Returns the stored rig or builds it on first use, by the builder for heroes or the one for
    /// monsters, as IsHero decides. Two threads that ask for the same new key at once may both
    /// build, but only one rig is stored and both receive that one, so a builder must not rely on
    /// running just once. The builders are written with a qualifier because plain Heroes and
    /// Monsters mean the arrays of this class.
    /// </summary>
    public static Rig Rig(FigureSpec spec, bool fine = false) =>
        Rigs.GetOrAdd((spec, fine), key => key.Item1.IsHero ? Figures.Heroes.Build(key.Item1, key.Item2) : Bodies.Monsters.Build(key.Item1, key.Item2));

    /// <summary>A creature in the colors of a chapter.</summary>
    public static FigureSpec In(FigureSpec spec, Element element)
    {
        // Moves one color toward the element and returns it as a string, the form in which the
        // specs keep their colors. The share sets how far the chroma goes, and the hue goes 0.25
        // further: 0.6 for skin gives 0.85 for the hue, and 0.4 for hair gives 0.65. With a share
        // above 0.75 the hue amount would pass 1.
        string Tint(string hex, float share)
        {
            var from = Oklch.From(Hex(hex));
            // Only the chroma and hue of the element's base color are read below. Its lightness is
            // left out, so a pale creature isn't darkened just because the element's own color is
            // dark.
            var to = Oklch.From(Elements.Tone(element).Base);
            // The chroma is a plain weighted mean: 0.10 moved toward 0.20 with share 0.6 gives
            // 0.04 + 0.12 = 0.16. The hue gets its own amount because a color with chroma under
            // 0.03 is almost grey and its hue angle means next to nothing. Such a color takes the
            // element's hue in full, since a partial turn from an arbitrary angle could end in an
            // unrelated color.
            return from.With(c: from.C * (1 - share) + to.C * share).Toward(to.H, from.C < 0.03f ? 1 : share + 0.25f).Color.ToString();
        }
        // Works on a copy, so the entry in the table keeps its colors. The element goes into the
        // name, as in "Wisp-Fire", which keeps the variants of one creature apart. Only skin and
        // hair are tinted, skin more strongly as it is the main mass. Cloth, trim, body, eyes and
        // the rest carry over unchanged, so the creature stays recognizable in each element.
        return spec with
        {
            Name = $"{spec.Name}-{element}",
            Element = element,
            Colors = spec.Colors with { Skin = Tint(spec.Colors.Skin, 0.6f), Hair = Tint(spec.Colors.Hair, 0.4f) },
        };
    }

    /// <summary>
    /// Skin colors shared by the heroes, given first in their color lists. A change to one recolors
    /// everyone who uses it: Moon, for example, belongs to Mottle, Vesper and Quip. Hollis, Bolt
    /// and Ribbert have skins of their own, written straight into their rows. As constants these
    /// are fixed at compile time, so the Heroes initializer can use them wherever they are
    /// declared.
    /// </summary>
    const string Fair = "#FFE0C7", Peach = "#FFD0AE", Tan = "#E8A97C", Brown = "#B97550", Deep = "#8F5A3F", Moon = "#F8E6F4";

    /// <summary>In the order of their ids, 6001 to 6036.</summary>
    public static readonly FigureSpec[] Heroes =
    [
        new("Rhea", Element.Fire, new(Peach, "#E8452F", "#7A2E4D", "#FFB23E", "#C3C9E4")) { Career = Berserker, Hair = Hair.Ponytail, Fringe = Fringe.Spikes, Hat = Hat.Horns, Outfit = Outfit.Armor, Weapon = Weapon.Greatsword, Eyes = Eyes.Keen, Brow = Brow.Cross, Mouth = Mouth.Fang, Extra = Extra.Plaster, Stance = Stance.Mighty, Look = 20 },
        new("Linnet", Element.Wind, new(Fair, "#F7C65B", "#3E9E6E", "#F4EBC8")) { Career = Ranger, Hair = Hair.TwinTails, Hat = Hat.Sprout, Weapon = Weapon.Bow, Mouth = Mouth.Open, Extra = Extra.Freckles, Stance = Stance.March, Look = 22 },
        new("Pepper", Element.Fire, new(Brown, "#4A2A3A", "#FFF3E2", "#E6483D")) { Career = Cleric, Hair = Hair.Fluffy, Hat = Hat.Chef, Outfit = Outfit.Overalls, Weapon = Weapon.Pan, Eyes = Eyes.Happy, Mouth = Mouth.Grin, Stance = Stance.Proud, Look = 8, Girth = 1.15f },
        new("Gruff", Element.Wind, new(Tan, "#B5522B", "#4C6E8C", "#D8A24A", "#AEBBD0")) { Career = Knight, Hair = Hair.Mane, Fringe = Fringe.Swept, Hat = Hat.MinerLamp, Outfit = Outfit.Armor, Weapon = Weapon.Hammer, Eyes = Eyes.Sleepy, Brow = Brow.Bold, Mouth = Mouth.Beard, Stance = Stance.Shoulder, Look = 10, Girth = 1.38f, Legs = 0.62f, Cheeks = 1.14f },
        new("Marlo", Element.Water, new(Fair, "#3F6FD8", "#5C86A8", "#F3F7FF")) { Career = Berserker, Hair = Hair.Crop, Hat = Hat.SharkHood, Outfit = Outfit.Parka, Back = Back.Fin, Weapon = Weapon.Trident, Eyes = Eyes.Keen, Mouth = Mouth.Teeth, Stance = Stance.Crouch, Look = 18, Legs = 0.8f },
        new("Pim", Element.Wind, new(Deep, "#3A2A2E", "#E9B949", "#5BB36B")) { Career = Gunslinger, Hair = Hair.Crop, Fringe = Fringe.None, Hat = Hat.Cap, Outfit = Outfit.Overalls, Back = Back.Parcels, Weapon = Weapon.Blaster, Eyes = Eyes.Wide, Mouth = Mouth.Tongue, Stance = Stance.March, Look = 20, Legs = 0.82f },
        new("Merino", Element.Light, new(Fair, "#FFF6E6", "#9FB2D8", "#FFF3E2", "#C3C9E4")) { Career = Knight, Hat = Hat.Wool, Hair = Hair.None, Fringe = Fringe.None, Outfit = Outfit.Armor, Weapon = Weapon.Hammer, Eyes = Eyes.Sleepy, Mouth = Mouth.Pout, Look = 10, Stance = Stance.Slouch, Girth = 1.25f, Legs = 0.75f },
        new("Corky", Element.Water, new(Tan, "#2F7E8C", "#4FB7B0", "#F4E3C3")) { Career = Ranger, Hair = Hair.Bob, Fringe = Fringe.Swept, Hat = Hat.Cork, Back = Back.Bottles, Weapon = Weapon.Bow, Eyes = Eyes.Keen, Brow = Brow.Cross, Mouth = Mouth.Pout, Stance = Stance.Proud, Look = 24 },
        new("Marigold", Element.Light, new(Brown, "#6B3F2A", "#F7B733", "#5DBB63")) { Career = Wizard, Hair = Hair.None, Fringe = Fringe.None, Hat = Hat.Sunflower, Outfit = Outfit.Dress, Weapon = Weapon.SunStaff, Eyes = Eyes.Happy, Mouth = Mouth.Smile, Stance = Stance.Proud, Look = 14 },
        new("Mottle", Element.Dark, new(Moon, "#B9A7D6", "#6F5C93", "#F2DDF8")) { Career = Cleric, Hair = Hair.Crop, Fringe = Fringe.Soft, Hat = Hat.Feelers, Outfit = Outfit.Robe, Back = Back.MothWings, Weapon = Weapon.Book, Eyes = Eyes.Wide, Brow = Brow.Worried, Mouth = Mouth.Smile, Stance = Stance.Float, Look = 12 },
        new("Vesta", Element.Fire, new(Peach, "#D8362F", "#C98F5A", "#F4E3C3")) { Career = Ranger, Fringe = Fringe.None, Hat = Hat.MatchHead, Back = Back.Scarf, Weapon = Weapon.Bow, Eyes = Eyes.Round, Brow = Brow.Bold, Mouth = Mouth.Grin, Stance = Stance.Ready, Look = 24, Girth = 0.8f, Legs = 1.25f, Head = 0.92f },
        new("Purl", Element.Water, new(Fair, "#DDE6F5", "#5F8FD0", "#E0608C")) { Career = Alchemist, Hair = Hair.Buns, Fringe = Fringe.None, Hat = Hat.Bobble, Outfit = Outfit.Parka, Weapon = Weapon.Needle, Eyes = Eyes.None, Mouth = Mouth.Smirk, Extra = Extra.Wrinkles, Stance = Stance.Slouch, Look = 14, Legs = 0.75f, Girth = 1.1f },
        new("Hollis", Element.Dark, new("#241B38", "#2A2140", "#5A5478", "#9A62F0", "#8E96B8")) { Career = Knight, Fringe = Fringe.None, Hat = Hat.EmptyHood, Outfit = Outfit.Armor, Back = Back.Cape, Weapon = Weapon.Sword, Eyes = Eyes.Lights, Mouth = Mouth.None, Stance = Stance.Shy, Girth = 1.15f, Legs = 1.1f },
        new("Isolde", Element.Light, new(Peach, "#8C4A2F", "#3B5BA8", "#FFE3A1")) { Career = Berserker, Hair = Hair.Long, Fringe = Fringe.Swept, Hat = Hat.Crown, Outfit = Outfit.Robe, Back = Back.Cape, Weapon = Weapon.Sword, Eyes = Eyes.Keen, Brow = Brow.Raised, Mouth = Mouth.Smirk, Stance = Stance.Proud, Look = 24, Legs = 1.12f },
        new("Aurel", Element.Light, new(Tan, "#F6E7B0", "#F4F1FA", "#4F74D9", "#F2F0FF")) { Career = Knight, Hair = Hair.Crop, Fringe = Fringe.Swept, Hat = Hat.WingedHelm, Outfit = Outfit.Armor, Back = Back.Cape, Weapon = Weapon.Hammer, Eyes = Eyes.Round, Brow = Brow.Bold, Mouth = Mouth.Smile, Stance = Stance.Mighty, Look = 12, Girth = 1.2f, Legs = 1.14f },
        new("Snow", Element.Water, new(Fair, "#BFE6FF", "#F6F7FF", "#6FB7F2")) { Career = Gunslinger, Hair = Hair.Crop, Hat = Hat.BunnyHood, Outfit = Outfit.Parka, Weapon = Weapon.Blaster, Mouth = Mouth.Open, Look = 14, EyeSize = 1.14f, Legs = 0.72f, Stance = Stance.Ready },
        new("Shade", Element.Dark, new(Peach, "#514880", "#5A4C92", "#E0608C")) { Career = Berserker, Hair = Hair.Spiky, Fringe = Fringe.Swept, Hat = Hat.CatEars, Back = Back.Scarf, Weapon = Weapon.Dagger, Eyes = Eyes.Keen, Mouth = Mouth.Calm, Extra = Extra.Scar, Stance = Stance.Crouch, Look = 28, Girth = 0.94f },
        new("Lumi", Element.Light, new(Fair, "#FF9FBF", "#FFF6E8", "#FFC84A")) { Career = Cleric, Hair = Hair.Buns, Fringe = Fringe.Part, Hat = Hat.Halo, Outfit = Outfit.Dress, Back = Back.Wings, Weapon = Weapon.Book, Eyes = Eyes.Shut, Mouth = Mouth.Smile, Stance = Stance.Float, Look = 10 },
        new("Bolt", Element.Light, new("#F2B33D", "#F2B33D", "#3F8FA6", "#FFE1A0", "#B9C7DD")) { Career = Alchemist, Fringe = Fringe.None, Hat = Hat.Goggles, Outfit = Outfit.Overalls, Back = Back.Pack, Weapon = Weapon.Wrench, Eyes = Eyes.Visor, Stance = Stance.Cheer, Girth = 1.15f, Legs = 0.8f, Cheeks = 1.08f },
        new("Vesper", Element.Dark, new(Moon, "#8E3A6C", "#4A3F78", "#F2DDF8")) { Career = Alchemist, Hair = Hair.TwinTails, Fringe = Fringe.Blunt, Hat = Hat.Ribbon, Outfit = Outfit.Dress, Weapon = Weapon.Scythe, Eyes = Eyes.Sleepy, Mouth = Mouth.Calm, Stance = Stance.Slouch, Look = 8 },
        new("Taper", Element.Fire, new(Fair, "#C9783F", "#33406E", "#FFF3D9")) { Career = Wizard, Hair = Hair.Crop, Fringe = Fringe.Part, Hat = Hat.Candle, Outfit = Outfit.Coat, Weapon = Weapon.Snuffer, Eyes = Eyes.Dot, Brow = Brow.Raised, Mouth = Mouth.Smirk, Extra = Extra.Glasses, Stance = Stance.Ready, Look = 18, Girth = 0.9f, Legs = 1.1f },
        new("Fizzle", Element.Fire, new(Tan, "#FF5FA2", "#3B4A9E", "#FFD84F")) { Career = Gunslinger, Hair = Hair.Crop, Fringe = Fringe.Spikes, Hat = Hat.Rockets, Outfit = Outfit.Coat, Weapon = Weapon.Rocket, Eyes = Eyes.Wink, Mouth = Mouth.Teeth, Extra = Extra.Plaster, Stance = Stance.Mighty, Look = 18 },
        new("Hazel", Element.Wind, new(Peach, "#A8622F", "#6E8F3F", "#F4E3C3")) { Career = Berserker, Hair = Hair.Crop, Fringe = Fringe.Soft, Hat = Hat.Acorn, Back = Back.SquirrelTail, Weapon = Weapon.Dagger, Eyes = Eyes.Round, Mouth = Mouth.Teeth, Extra = Extra.Freckles, Stance = Stance.Crouch, Look = 24, Legs = 0.85f, Cheeks = 1.08f },
        new("Dandy", Element.Wind, new(Fair, "#FFFFFF", "#7DBE5A", "#C9A7F0")) { Career = Alchemist, Fringe = Fringe.None, Hat = Hat.Dandelion, Outfit = Outfit.Robe, Weapon = Weapon.Fan, Eyes = Eyes.Shut, Brow = Brow.Worried, Mouth = Mouth.Open, Stance = Stance.Shy, Look = 16, Girth = 0.85f, Legs = 1.1f },
        new("Perla", Element.Water, new(Brown, "#FF8F7A", "#5CC7B8", "#FFF3E2")) { Career = Cleric, Hair = Hair.Long, Fringe = Fringe.Part, Hat = Hat.Shell, Outfit = Outfit.Dress, Weapon = Weapon.Book, Eyes = Eyes.Sleepy, Mouth = Mouth.Smile, Stance = Stance.Proud, Look = 10 },
        new("Tobi", Element.Water, new(Fair, "#5A3A2E", "#FFD84F", "#3F6FD8")) { Career = Wizard, Hair = Hair.Spiky, Fringe = Fringe.Soft, Hat = Hat.PaperBoat, Outfit = Outfit.Parka, Weapon = Weapon.Flag, Eyes = Eyes.Wide, Mouth = Mouth.Grin, Stance = Stance.Cheer, Look = 18, Legs = 0.7f },
        new("Orla", Element.Dark, new(Tan, "#3E2F55", "#6B5A8E", "#F4E3C3")) { Career = Ranger, Hair = Hair.None, Fringe = Fringe.None, Hat = Hat.OwlHood, Back = Back.Cape, Weapon = Weapon.Bow, Eyes = Eyes.Sleepy, Brow = Brow.Worried, Mouth = Mouth.Calm, Stance = Stance.Slouch, Look = 14 },
        new("Cato", Element.Fire, new(Tan, "#FFB13B", "#C23B3B", "#FFE6B8")) { Career = Knight, Hair = Hair.Mane, Fringe = Fringe.Spikes, Outfit = Outfit.Coat, Back = Back.LionTail, Weapon = Weapon.Sword, Mouth = Mouth.Fang, Brow = Brow.Bold, Stance = Stance.Shoulder, Look = 20, Legs = 1.15f },
        new("Tilda", Element.Fire, new(Fair, "#D8643A", "#2F8F8C", "#F2C28A", "#E3B261")) { Career = Alchemist, Hair = Hair.Bob, Fringe = Fringe.Part, Hat = Hat.Kettle, Outfit = Outfit.Coat, Weapon = Weapon.Ladle, Eyes = Eyes.Sleepy, Brow = Brow.Raised, Mouth = Mouth.Smirk, Extra = Extra.Monocle, Stance = Stance.Proud, Look = 12, Girth = 1.12f },
        new("Kitsu", Element.Wind, new(Fair, "#F08A3C", "#FFF2E0", "#2FA98C")) { Career = Wizard, Hair = Hair.Bob, Fringe = Fringe.Part, Hat = Hat.FoxEars, Outfit = Outfit.Robe, Back = Back.FoxTail, Weapon = Weapon.Fan, Mouth = Mouth.Cat, Eyes = Eyes.Happy, Extra = Extra.Paint, Stance = Stance.Ready, Look = 26 },
        new("Melis", Element.Wind, new(Deep, "#5A3A2B", "#FFCF5C", "#6FB7F2")) { Career = Cleric, Hair = Hair.TwinTails, Fringe = Fringe.Soft, Hat = Hat.Beehive, Outfit = Outfit.Dress, Weapon = Weapon.Dipper, Eyes = Eyes.Wide, Brow = Brow.Worried, Mouth = Mouth.Pout, Stance = Stance.Shy, Look = 14 },
        new("Ribbert", Element.Water, new("#8FD16B", "#5FB04A", "#B5324A", "#FFD84F")) { Career = Berserker, Fringe = Fringe.None, Hat = Hat.FrogHood, Outfit = Outfit.Coat, Back = Back.Cape, Weapon = Weapon.Tongue, Eyes = Eyes.Dot, Mouth = Mouth.Tongue, Stance = Stance.Crouch, Look = 14, Legs = 0.9f, Cheeks = 1.1f },
        new("Gudrun", Element.Water, new(Fair, "#DDE6F5", "#2F5E9E", "#E0A13C", "#E0A13C")) { Career = Knight, Hair = Hair.None, Fringe = Fringe.Part, Hat = Hat.DivingBell, Outfit = Outfit.Armor, Back = Back.Pack, Weapon = Weapon.Anchor, Eyes = Eyes.Keen, Brow = Brow.Bold, Mouth = Mouth.Calm, Extra = Extra.Glasses | Extra.Wrinkles, Stance = Stance.Mighty, Look = 16, Legs = 0.72f, Girth = 1.4f },
        new("Faro", Element.Light, new(Brown, "#FFFFFF", "#D8434A", "#FFFDF6")) { Career = Gunslinger, Hair = Hair.Crop, Fringe = Fringe.None, Hat = Hat.Lighthouse, Outfit = Outfit.Coat, Weapon = Weapon.Lamp, Eyes = Eyes.Dot, Brow = Brow.Bold, Mouth = Mouth.Moustache, Stance = Stance.Ready, Look = 12, Legs = 1.18f, Girth = 0.95f },
        new("Quip", Element.Dark, new(Moon, "#3E2F55", "#7A3FB8", "#A6E22E")) { Career = Alchemist, Hair = Hair.None, Fringe = Fringe.None, Hat = Hat.Jester, Weapon = Weapon.Cards, Eyes = Eyes.Wink, Mouth = Mouth.Grin, Extra = Extra.Paint, Stance = Stance.Cheer, Look = 20, Girth = 0.9f, Legs = 1.1f },
        new("Nyx", Element.Dark, new(Fair, "#CFC6F2", "#5B3F9E", "#FF8FB8")) { Career = Wizard, Hair = Hair.Long, Fringe = Fringe.Blunt, Hat = Hat.Witch, Outfit = Outfit.Dress, Weapon = Weapon.MoonStaff, Eyes = Eyes.Sleepy, Mouth = Mouth.Cat, Stance = Stance.Float, Look = 20 },
    ];

    /// <summary>Cato after his roar: played with idle_2, run_2 and attack_2.</summary>
    public static readonly FigureSpec Lion = Heroes[27] with
    {
        Name = "Cato-lion",
        Colors = new("#F6BC62", "#F0802E", "#C23B3B", "#FFE6B8"),
        Hat = Hat.LionMane,
        Hair = Hair.None,
        Fringe = Fringe.None,
        Weapon = Weapon.Claws,
        Eyes = Eyes.Keen,
        Brow = Brow.Cross,
        Mouth = Mouth.Fang,
        Extra = Extra.Whiskers | Extra.Muzzle,
        Stance = Stance.Crouch,
        Girth = 1.35f,
        Legs = 1.05f,
        Size = 1.08f,
        Look = 14,
    };

    /// <summary>Skin is the main mass, Hair the second color, Cloth the dark one, Trim the spice.</summary>
    public static readonly FigureSpec[] Monsters =
    [
        new("Jelly", Element.Wind, new("#7ED957", "#2F9E63", "#2B6B4B", "#FFFFFF")) { Body = Body.Slime },
        new("Pudding", Element.Fire, new("#FFB84D", "#FFF0D0", "#8A4A2A", "#FFFFFF")) { Body = Body.Slime, Variant = 1, Eyes = Eyes.Sleepy },
        new("Tusker", Element.Fire, new("#C9764E", "#FFB99A", "#5C3347", "#FFFFFF")) { Body = Body.Beast, Eyes = Eyes.Keen },
        new("Frostfang", Element.Water, new("#8DB7E8", "#DDF1FF", "#3E4F86", "#FFFFFF")) { Body = Body.Beast, Variant = 1, Eyes = Eyes.Keen },
        new("Chirp", Element.Light, new("#FFD84F", "#FF9E3D", "#7A4A2A", "#FF7A3D")) { Body = Body.Bird },
        new("Hoot", Element.Dark, new("#8A6BC9", "#5B428F", "#3A2A5F", "#FFB03D")) { Body = Body.Bird, Variant = 1 },
        new("Mossrock", Element.Wind, new("#A9A3B5", "#78C257", "#3B3350", "#FFFFFF")) { Body = Body.Golem },
        new("Shardback", Element.Water, new("#6C7FB8", "#A9C6F5", "#2C2A52", "#FFFFFF")) { Body = Body.Golem, Variant = 1 },
        new("Wisp", Element.Water, new("#E6F3FF", "#9CC7F2", "#3E4F86", "#FFFFFF")) { Body = Body.Ghost },
        new("Lampwick", Element.Fire, new("#D9C8F5", "#6A4A9E", "#3A2A5F", "#FFFFFF")) { Body = Body.Ghost, Variant = 1, Eyes = Eyes.Keen },
        new("Snapdaisy", Element.Fire, new("#FF7FA6", "#FFD36B", "#7A2F5A", "#5DBB63")) { Body = Body.Plant, Eyes = Eyes.Keen },
        new("Capling", Element.Dark, new("#E8503F", "#FFF3E0", "#7A2F3A", "#7BCB5A")) { Body = Body.Plant, Variant = 1 },
        new("Clinker", Element.Physics, new("#E0A13C", "#B9C7DD", "#5A5478", "#FFFFFF")) { Body = Body.Machine },
        new("Boiler", Element.Fire, new("#5FA8A0", "#E3B261", "#5A4A66", "#FFFFFF")) { Body = Body.Machine, Variant = 1 },
        new("Puddle", Element.Water, new("#7CC8F0", "#F25F8A", "#2C5E8F", "#FFFFFF")) { Body = Body.Puddle, Eyes = Eyes.Dot },
        new("Gullet", Element.Water, new("#F4F7FF", "#8FA0BD", "#4A5A7A", "#F2A13C")) { Body = Body.Gull, Eyes = Eyes.Wide },
        new("Keelrock", Element.Water, new("#7A8FA3", "#E8553F", "#2F3E55", "#FFFFFF")) { Body = Body.Keelrock },
        new("Kilnhead", Element.Fire, new("#B5613F", "#FFC04D", "#4A2A33", "#FFFFFF")) { Body = Body.Kiln },
        new("Tumble", Element.Wind, new("#C9B26A", "#8FA24F", "#5A4A2F", "#FFFFFF")) { Body = Body.Tumble, Eyes = Eyes.Wide },
        new("Whistler", Element.Wind, new("#E4FAEF", "#3CA87A", "#2F5A4A", "#FFFFFF")) { Body = Body.Whistler, Eyes = Eyes.Happy },
        new("Dustbunny", Element.Physics, new("#B8AFC6", "#F4E3C3", "#5A5070", "#FFFFFF")) { Body = Body.Dustbunny, Eyes = Eyes.Wide },
        new("Tick", Element.Light, new("#F7D15C", "#FFFDF6", "#6B4A8E", "#F26B5A")) { Body = Body.Clock },
        new("Glint", Element.Light, new("#FFF3D9", "#FFC84A", "#8A6A3F", "#FFFFFF")) { Body = Body.Chandelier, Eyes = Eyes.Sleepy },
        new("Mitten", Element.Water, new("#E0608C", "#F4F7FF", "#7A2F5A", "#FFFFFF")) { Body = Body.Mitten, Eyes = Eyes.Keen },
        new("Cactling", Element.Fire, new("#6FBF5A", "#FF8FB8", "#2F6B3F", "#D87A4A")) { Body = Body.Cactus, Eyes = Eyes.Happy },
        new("Scarabox", Element.Fire, new("#C98A4A", "#3FA7A3", "#4A3050", "#FFC63F")) { Body = Body.Chest, Eyes = Eyes.Keen },
        new("Blot", Element.Dark, new("#4A3F78", "#F4F7FF", "#1E1833", "#FFFFFF")) { Body = Body.Blot, Eyes = Eyes.Wide },
        new("Bookmoth", Element.Dark, new("#F4E9CE", "#7A5A8E", "#4A3A5E", "#E0608C")) { Body = Body.Bookmoth, Eyes = Eyes.Wide },
        new("Cumulamb", Element.Wind, new("#FFFFFF", "#9CC7F2", "#6A7FB0", "#FFFFFF")) { Body = Body.Cloudlamb, Eyes = Eyes.Dot },
        new("Oreling", Element.Physics, new("#6B5A7A", "#FFCB3D", "#33283F", "#FFFFFF")) { Body = Body.Oreling, Eyes = Eyes.Keen },
        new("Tallyman", Element.Light, new("#5A6690", "#C9CED9", "#2A2F45", "#FFCB3D")) { Body = Body.Clerk },
        new("Pincers", Element.Fire, new("#7F6A8A", "#FF8A3D", "#33283F", "#FFFFFF")) { Body = Body.Tongs },
    ];

    /// <summary>
    /// Rows leave out the Boss flag, which the static constructor adds to all of them. Some bosses
    /// reuse the body of a common monster: King Jelly has the same Slime body and variant as
    /// Pudding, and Old Bramble shares Plant with Snapdaisy. Size is what makes them large:
    /// Rig.Draw multiplies the caller's scale by it, so King Jelly at scale 0.5 is drawn at 0.5 * 2
    /// = 1, and Rig.Bounds grows by the same factor. Names must differ from those of heroes and
    /// monsters, or Find returns the other figure.
    /// </summary>
    public static readonly FigureSpec[] Bosses =
    [
        new("King Jelly", Element.Dark, new("#B06BE8", "#7A3FB8", "#3A2A5F", "#FFFFFF")) { Body = Body.Slime, Variant = 1, Eyes = Eyes.Keen, Size = 2 },
        new("Old Bramble", Element.Wind, new("#FF9A4D", "#FFE08A", "#7A2F5A", "#4FA65E")) { Body = Body.Plant, Eyes = Eyes.Keen, Size = 1.8f },
        new("Admiral Squawk", Element.Water, new("#F4F7FF", "#3F6FD8", "#2C3E6E", "#F2A13C")) { Body = Body.Admiral, Eyes = Eyes.Keen, Size = 1.8f },
        new("Baroness Boil", Element.Fire, new("#D8643A", "#F2C28A", "#5A3A4A", "#FFFFFF")) { Body = Body.Stove, Eyes = Eyes.Sleepy, Size = 1.7f },
        new("Lord Bristleback", Element.Wind, new("#8A5A3F", "#6FA24F", "#4A2A33", "#F2C2A0")) { Body = Body.ForestBoar, Eyes = Eyes.Keen, Size = 1.8f },
        new("Old Mother Rime", Element.Water, new("#EAF4FF", "#6F8FD0", "#2C3E6E", "#FFFFFF")) { Body = Body.NightcapWolf, Eyes = Eyes.Sleepy, Size = 1.8f },
        new("Count Chandelier", Element.Light, new("#E9DDF7", "#F2B64A", "#6A4A7E", "#FFFFFF")) { Body = Body.Chandelier, Variant = 1, Eyes = Eyes.Keen, Size = 1.75f },
        new("Duke Tumblestone", Element.Fire, new("#D89A5A", "#F4D9A8", "#6B3F2A", "#FFFFFF")) { Body = Body.Teapot, Eyes = Eyes.Keen, Size = 1.7f },
        new("The Night Librarian", Element.Dark, new("#6B52A0", "#E8DCC0", "#2A1F45", "#F2B64A")) { Body = Body.Librarian, Eyes = Eyes.Wide, Size = 1.75f },
        new("The Auditor", Element.Light, new("#9FA8BD", "#FFCB3D", "#2F3550", "#FFFFFF")) { Body = Body.Scales, Eyes = Eyes.Keen, Size = 1.65f },
    ];

    /// <summary>These take the element of the chapter they are met in, and a good part of its color.</summary>
    public static readonly string[] Chameleons = ["Jelly", "Wisp", "Clinker", "Dustbunny", "Oreling"];
}
