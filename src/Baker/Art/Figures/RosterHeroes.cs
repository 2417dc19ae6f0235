/*
 * Builds the table of playable heroes as plain data, one FigureSpec for each, plus one changed
 * form made from an entry of that table. Place in the array carries meaning: index 0 stands for id
 * 6001 and index 35 for 6036, so inserting, removing or sorting rows shifts the ids of the heroes
 * behind them. A row states only what differs from the defaults in FigureSpec; Linnet names no
 * Outfit or Fringe and so gets Tunic and Soft, the first values of those enums. None of the rows
 * sets Body, which leaves it at Hero and keeps IsHero true.
 */
using static Baker.Art.Figures.Career;

namespace Baker.Art.Figures;

public static partial class Roster
{
    /// <summary>
    /// Skin colours shared between heroes, passed as the first argument of Colors, so changing one
    /// repaints each hero that names it: Brown alone covers Pepper, Marigold, Perla and Faro.
    /// Hollis, Bolt and Ribbert give their own hex text instead. Being constants, these do not
    /// depend on initialization order, but the two static fields below do. Static fields are set in
    /// textual order within a file, so Heroes has to stay above Lion, which copies Heroes[27]. That
    /// index is Cato, id 6028; if rows move, Lion silently copies somebody else, including the
    /// Element, Career, Outfit and Back it does not override.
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
        Colours = new("#F6BC62", "#F0802E", "#C23B3B", "#FFE6B8"),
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
}
