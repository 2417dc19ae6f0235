/*
 * Fills the catalogue with the frames of cards and slots and with portraits, and enters many of
 * them under several names. The kit's pieces go in first, because the bars and Frames look them up
 * there and add the same drawings again under other names. In Frames the index of a grade picks
 * the kit's piece, while the table supplies the numbers for the names. Portraits enters each
 * figure twice, small and tall, and has to run before the last entry, which borrows the first
 * hero's icon.
 */
using Baker.Art.Core;
using Baker.Art.Figures;
using Baker.Art.Interface;
using Baker.Art.Packing;
using SkiaSharp;
using static Baker.Art.Shelves.IconShelf;

namespace Baker.Art.Shelves;

/// <summary>The widgets' bodies, the frames of cards in their six grades, and the portraits that go between field and rim.</summary>
static class CardShelf
{
    const string Creatures = "Images/l_icon/creature_icon", Battle = "Images/PreBattleFrame";

    /// <summary>The numbers in the names of each grade's pictures, from grey to the brightest.</summary>
    static readonly (int Reward, int Avatar, int Card, int Line, int Battle)[] Grades =
        [(71, 5, 3, 3, 4), (34, 1, 5, 4, 1), (169, 2, 6, 5, 2), (170, 3, 4, 2, 5), (72, 4, 2, 1, 3), (197, 6, 1, 0, 0)];
    /// <summary>
    /// The position counts, not just the content: it picks the slot of the kit, so a row must not
    /// be moved.
    /// </summary>
    static readonly (string Item, int Gear)[] Qualities = [("grey", 16), ("blue", 17), ("purple", 18), ("yellow", 22)];

    public static void Fill(Catalogue catalogue)
    {
        foreach (var piece in Pieces.All) catalogue.Add(piece.Name, Of(piece), "Kit");
        catalogue.Add("home_progress_bar_0", catalogue["Kit", "bar_sky"], "Images/progress");
        catalogue.Add("home_progress_bar_1", catalogue["Kit", "bar_leaf"], "Images/progress");
        catalogue.Add("bg_horizontal_bar", catalogue["Kit", "glass"], "Images/homeUI_cut");
        catalogue.Add("bg_horizontal_bar_vip", catalogue["Kit", "glass_gold"], "Images/homeUI_cut");
        Frames(catalogue);
        // The sheet's name also decides which atlases a portrait enters, as Portraits builds their
        // paths from it.
        foreach (var (sheet, figures) in ((string, FigureSpec[])[])[("icon_hero", Roster.Heroes), ("icon_monster", Roster.Monsters), ("icon_boss", Roster.Bosses)])
            foreach (var figure in figures)
                Portraits(catalogue, sheet, figure.Slug, (canvas, box) => Portrait.Draw(canvas, box, figure));
        // The index starts at 0 but the names at 1, so the single heap is dust1 and the three are
        // dust3.
        foreach (var (index, heap) in ((Stamp[])[Icons.Dust, Goods.With(Icons.Dust, Icons.Dust), Goods.Three(Icons.Dust)]).Index())
            Portraits(catalogue, "icon_monster", $"dust{index + 1}", (canvas, box) => heap.Fit(canvas, box.MidX, box.MidY, box.Width * 0.74f));
        // The face of a rival who has not chosen one.
        catalogue.Add("icon_essac", catalogue[Small, "icon_" + Roster.Heroes[0].Slug], Creatures, HeroItems, Creatures + "/icon_hero");
    }

    static Drawing Of(Piece piece) => new("kit", piece.FullWidth, piece.FullHeight, piece.Draw) { Slice = piece.Slice, Outset = piece.Outset };

    static void Frames(Catalogue catalogue)
    {
        // Grade 0, for example, enters slot_0 as bg_UI_cut_520_71 and card_0 as bg_herocard_L3.
        // The names with grade + 1 simply count from 1 and do not use the table.
        foreach (var (grade, number) in Grades.Index())
        {
            var (slot, slotRim, card, cardRim) = (Kit("slot"), Kit("slot_rim"), Kit("card"), Kit("card_rim"));
            catalogue.Add($"bg_UI_cut_520_{number.Reward}", slot, HeroItems);
            catalogue.Add($"bg_avatar_{number.Avatar}", slotRim, HeroItems);
            catalogue.Add($"bg_avatar_{number.Avatar}_1", slot, HeroItems);
            catalogue.Add($"herocard_L{number.Card}", cardRim, HeroItems);
            catalogue.Add($"herocard_L{number.Card}_1", cardRim, HeroItems);
            catalogue.Add($"bg_herocard_L{number.Card}", card, HeroItems);
            catalogue.Add($"bg_herocard_line_{number.Line}", BattleShelf.Outline(grade), HeroItems);
            catalogue.Add($"battle_herocard_{number.Battle}", card, Battle, Battle + "/battle_herocard");
            catalogue.Add($"bg_hsr{grade + 1}", card, "Images/heroItemBG/SR");
            catalogue.Add($"bg_bbr{grade + 1}", slot, "Images/battleBtnBG/r");
            catalogue.Add($"bg_bbsr{grade + 1}", slot, "Images/battleBtnBG/sr");

            Drawing Kit(string name) => catalogue["Kit", $"{name}_{grade}"];
        }
        // L2 is the number of grade 4, and the loop above must have entered it already.
        catalogue.Add("herocard_L_1", catalogue[HeroItems, "herocard_L2_1"], HeroItems);
        // The last row gives slot_3 to the yellow item and slot_4 to gear 22. With six grades in
        // the kit, the table may grow to five rows.
        foreach (var (quality, name) in Qualities.Index())
        {
            catalogue.Add("icon_bg_" + name.Item, catalogue["Kit", $"slot_{quality}"], HeroItems);
            // The plainest gear is already rare, so it begins at blue.
            catalogue.Add($"UI_CUT_weapon_{name.Gear}", catalogue["Kit", $"slot_{quality + 1}"], HeroItems);
        }
    }

    /// <summary>A square one for slots, and a tall one with room for the hat for cards; neither has a ground.</summary>
    static void Portraits(Catalogue catalogue, string sheet, string name, Action<SKCanvas, SKRect> paint)
    {
        string[] atlases = [HeroItems, Creatures, $"{Creatures}/{sheet}", .. sheet == "icon_hero" ? [Creatures + "/icon_hero_bottom"] : (string[])[]];
        catalogue.Add("icon_" + name, new(sheet, 176, 176, canvas => Rounded(canvas, SKRect.Create(176, 176), 34)), [Small, .. atlases]);
        // The box begins at 60 while the clip in Rounded begins at 0, so a hat can rise into the
        // upper 60 pixels and the lower corners are still rounded.
        catalogue.Add("big_" + name, new(sheet, 192, 290, canvas => Rounded(canvas, SKRect.Create(0, 60, 192, 230), 24)), atlases);

        // Or the corners would stick out from under the rim.
        void Rounded(SKCanvas canvas, SKRect box, float radius)
        {
            canvas.ClipPath(Shape.Box(0, 0, box.Right, box.Bottom, radius), antialias: true);
            paint(canvas, box);
        }
    }
}
