/*
 * Enters the small pictures of the game, many of them under several names or in several atlases.
 * Fill begins with Signs, which first puts the basic signs into the "Icons" atlas and then fetches
 * some of them back for smaller copies and second names, so there the adding must come before the
 * lookups. Gear, items, store goods, prizes and the egg tree follow, all made from stamps that are
 * put together from simpler ones.
 */
using Baker.Art.Core;
using Baker.Art.Figures;
using Baker.Art.Interface;
using Baker.Art.Packing;
using SkiaSharp;
using static Baker.Art.Interface.Goods;
using static Baker.Art.Interface.Icons;

namespace Baker.Art.Shelves;

/// <summary>Small square pictures: signs, items, gear, goods of the store, and those that stand inside texts.</summary>
static class IconShelf
{
    /// <summary>The one atlas in which hero and equipment cells look up their pictures by name.</summary>
    public const string HeroItems = "Images/HeroItems", Small = "Images/UI_icon_611";

    /// <summary>
    /// Each name yields three entries: itself and name_small in "Images/items", and icon_name in
    /// "TextIcons".
    /// </summary>
    static readonly (string Name, Stamp Icon)[] Items =
    [
        ("diamond", Diamond), ("dust", Dust), ("gold", GoldCoin), ("box_tin", Tin), ("box_cedar", Basket), ("box_strong", Hamper),
        ("achieve", Find("achievement")), ("battery", Find("battery")), ("exp", Find("exp")), ("hero", Helm), ("egg", Egg), ("map", Find("explore")),
        ("equip", Find("attack")),
        ("parcel_plain", PlainParcel), ("parcel_fine", FineParcel), ("parcel_royal", RoyalParcel), ("screw", Screw), ("rivet", Rivet), ("ember", Ember),
    ];

    static readonly (string Name, Stamp Icon)[] Store =
    [
        ("doorstep", With(Steps, Gift)), ("theatre", Theatre), ("battery", Find("battery")), ("batteries", Find("battery_box")), ("dustjar", Dust),
        ("basket", Basket), ("basket_card", With(Basket, Letter)),
        ("steps", new(ink => ink.Put(Steps, 0, 0).Put(Broom, -30, -26, 0.8f, -18).Put(Dust, 30, -52, 0.46f))),
        ("handful", Three(Diamond)), ("hatful", Heaped(Goods.Hat, Diamond)), ("kettleful", Heaped(Kettle, Diamond)), ("barrowful", Heaped(Barrow, Diamond)),
        ("quiet", With(Theatre, Shot("lullaby"))), ("screws", With(Tin, Screw)), ("rivet", Rivet), ("embers", Three(Ember)), ("plain", PlainParcel),
        ("swap", With(FineParcel, Rivet)), ("sweepings", With(Dust, Screw)), ("eggs", With(Hamper, Egg)), ("fund", With(Find("fund"), Diamond)),
        ("spares", With(Chest, Find("cog"))), ("spares_card", With(Chest, Letter)), ("sorry", With(Letter, Find("health"))),
        ("tab_diamonds", Diamond), ("tab_daily", Find("check_in")), ("tab_workshop", With(Find("cog"), Screw)),
    ];

    /// <summary>The marks of careers and elements, in the order of their numbered names.</summary>
    static readonly string[] Marks =
    [
        "career_knight", "career_ranger", "career_alchemist", "career_berserker", "career_wizard", "career_cleric", "career_gunslinger",
        "element_fire", "element_water", "element_wind", "element_light", "element_dark", "element_physics",
    ];

    public static void Fill(Catalogue catalogue)
    {
        Signs(catalogue);
        Belongings(catalogue);
        foreach (var (name, icon) in Items)
        {
            catalogue.Add(name, Drawing.Of(icon, "items"), "Images/items");
            // The small drawing is made once at 64 pixels and entered twice, so the list and the
            // texts show the same picture.
            var small = catalogue.Add(name + "_small", Drawing.Of(icon, "items", 64), "Images/items");
            catalogue.Add("icon_" + name, small, "TextIcons");
        }
        foreach (string value in (string[])["fight", "health", "attack", "defence"])
            catalogue.Add("icon_" + value, Drawing.Of(Find(value), "items", 64), "TextIcons");
        catalogue.Add("flytext_cri", Drawing.Of(Find("critical"), "items", 64), "TextIcons");
        catalogue.Add("flytext_poison", Drawing.Of(Shot("spore"), "items", 64), "TextIcons");
        // Names that begin with "ta" get 96 pixels instead of 220. At present those are the three
        // tabs, but a new product whose name begins that way would shrink too.
        foreach (var (name, icon) in Store) catalogue.Add(name, Drawing.Of(icon, "store", name.StartsWith("ta") ? 96 : 220), "Images/store");
        Prizes(catalogue);
        EggTree(catalogue);
    }

    static void Signs(Catalogue catalogue)
    {
        foreach (var (name, icon) in All.Concat(Badges.All)) catalogue.Add(name, Drawing.Of(icon, "icons"), "Icons");
        // Lower case matters, because Marks spells the element names that way when it looks them
        // up below.
        foreach (var element in Enum.GetValues<Element>())
            catalogue.Add($"element_{element}".ToLowerInvariant(), new("icons", 128, 128, canvas => Cards.Emblem(canvas, 64, 60, 50, element)), "Icons");
        // The clip keeps x 0 to 64 of 128, the left half. The star is looked up only when this
        // picture is painted, so it must be in the catalogue by then.
        catalogue.Add("star_half", new("icons", 128, 128, canvas =>
        {
            canvas.ClipRect(new SKRect(0, 0, 64, 128));
            catalogue["Icons", "star"].Paint(canvas);
        }), "Icons");
        // The position in Marks becomes the number: careers take icons_0 to icons_6 and elements
        // icons_7 to icons_12. An entry put in the middle would shift all the later ones.
        foreach (var (number, mark) in Marks.Index()) catalogue.Add($"icons_{number}", Shrunk(catalogue["Icons", mark], 56), HeroItems);
        // Ranks count from 1 and include the last. The drawing itself is reused, in two atlases at
        // once.
        for (int rank = 1; rank <= Badges.Ranks; rank++)
            catalogue.Add($"iconbadge_{rank}", catalogue["Icons", $"arena_{rank}"], "Images/Arena", "Images/Arena/iconbadge");
        catalogue.Add("star_great", Drawing.Of(Find("star"), "star", 520), "Icons");
        catalogue.Add("add", Shrunk(catalogue["Icons", "plus"], 88), "Images");
        // These are second names for signs that already exist, with nothing drawn anew.
        catalogue.Add("icon_treasure_chest", catalogue["Icons", "box_idle_1"], "Images/homeUI_cut");
        catalogue.Add("icon_diamond_top", catalogue["Icons", "diamond"], "Images/homeUI_cut");
        catalogue.Add("icon_badge", catalogue["Icons", "achievement"], "Images/homeUI_cut");
    }

    static void Belongings(Catalogue catalogue)
    {
        foreach (var (name, icon) in Gear.All) Add("equip_" + name, icon);
        // The index starts at 0 but the names at 1, so the first heirloom is heirloom_element_1.
        foreach (var (index, icon) in ElementHeirlooms.Index()) Add($"heirloom_element_{index + 1}", icon);
        foreach (var (index, icon) in CareerHeirlooms.Index()) Add($"heirloom_career_{index + 1}", icon);
        // Shield and helm are put in after the swords and so lie over them.
        Stamp three = new(ink => ink.Put(Swords, 0, -22, 1.2f).Put(Shield, -36, 30, 0.7f, -14).Put(Helm, 36, 32, 0.7f, 12));
        catalogue.Add("belongings", Drawing.Of(three, "store", 300), "Images/unlock");

        // Stamps the same recipe again without its glow, and enters the result in both atlases
        // where gear is looked up.
        void Add(string name, Stamp icon) => catalogue.Add(name, Drawing.Of(new(icon.Recipe, glows: false), "gear", 120), Small, HeroItems);
    }

    /// <summary>Diamonds in growing heaps, and a heap of gold.</summary>
    static void Prizes(Catalogue catalogue)
    {
        // The order sets the number, from ui_shop_gemcut_0 for a single diamond to
        // ui_shop_gemcut_5 for the barrow, so the heaps must stay sorted by size.
        foreach (var (size, heap) in ((Stamp[])[Diamond, With(Diamond, Diamond), Three(Diamond), Heaped(Goods.Hat, Diamond), Heaped(Kettle, Diamond),
            Heaped(Barrow, Diamond)]).Index())
            catalogue.Add($"ui_shop_gemcut_{size}", Drawing.Of(heap, "items", 144), "Images/ui_shop_gemcut", "Images");
        catalogue.Add("UI_cut_520_gold2", Drawing.Of(Three(GoldCoin), "items", 144), "Images/luckydraw");
    }

    static void EggTree(Catalogue catalogue)
    {
        // The index picks the tree part and the leaf's color as well as the name, so the lists
        // must keep the same order: roots are part 0 with a green leaf. That makes nine tree
        // pictures and three leaves.
        foreach (var (part, name) in ((string[])["roots", "branches", "crown"]).Index())
        {
            for (int eggs = 1; eggs <= 3; eggs++) catalogue.Add($"{name}_{eggs}", Drawing.Of(TreePart(part, eggs), "eggtree", 160), "Images/eggtree");
            catalogue.Add($"leaf_{part}", Drawing.Of(Leaf(((Tone[])[Hues.Green, "#4FBDB4", Hues.Gold])[part]), "eggtree"), "Images/eggtree");
        }
    }

    /// <summary>
    /// Paints the icon again at a smaller scale, on the same sheet: 128 to 56 pixels gives 0.4375.
    /// Without the cast, whole-number division would give 0. The scale comes from the width alone,
    /// so the icon has to be square to fit.
    /// </summary>
    static Drawing Shrunk(Drawing icon, int side) => new(icon.Sheet, side, side, canvas =>
    {
        canvas.Scale(side / (float)icon.Width);
        icon.Paint(canvas);
    });
}
