/*
 * Lists the ordinary monsters and the bosses as FigureSpec data, along with the names of the
 * monsters that change colour by chapter. Each row has to set Body, because the default is Hero
 * and would make IsHero true. The first fourteen monsters come in pairs that share a body and
 * differ by Variant, as Jelly with 0 and Pudding with 1; the later ones have a body to themselves
 * within the list. Chameleons refers to monsters by the exact text of Name, so renaming Wisp, for
 * example, means changing both places, as the compiler does not link them.
 */
namespace Baker.Art.Figures;

public static partial class Roster
{
    /// <summary>Skin is the main mass, Hair the second colour, Cloth the dark one, Trim the spice.</summary>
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
    /// The four colours play the same parts as in Monsters, and Size sets bosses apart, from 1.65
    /// to 2 against the default 1. Three of them reuse a monster's body: King Jelly has the Slime
    /// body with Variant 1, as Pudding does, Old Bramble shares Plant with Snapdaisy, and Count
    /// Chandelier is Variant 1 of the body Glint uses. A change to one of those bodies therefore
    /// reaches both lists. Slug drops spaces and hyphens and lowers the case, so King Jelly becomes
    /// kingjelly and stays distinct from jelly; a new name should be checked for a clash in that
    /// form.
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

    /// <summary>These take the element of the chapter they are met in, and a good part of its colour.</summary>
    public static readonly string[] Chameleons = ["Jelly", "Wisp", "Clinker", "Dustbunny", "Oreling"];
}
