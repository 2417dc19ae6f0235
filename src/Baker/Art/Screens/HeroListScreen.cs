/*
 * Paints the collection page: wall, top bar, heading and filters, then a grid of sixteen cards,
 * with the page bar last. The grid runs longer than its space and is cut by a clip that Draw sets
 * around it.
 */
using Baker.Art.Core;
using Baker.Art.Figures;
using Baker.Art.Interface;
using SkiaSharp;
using static Baker.Art.Interface.Kit;
using static Baker.Art.Screens.Chrome;
namespace Baker.Art.Screens;

public static class HeroListScreen
{
    const int Known = 15;

    public static void Draw(SKCanvas c)
    {
        Wall(c, C("#6A86D8"), C("#B8C8F4"));
        Top(c, false);
        Header(c);
        Filters(c);
        // The fourth row ends at 1798, so the clip cuts it at 1716, where the page bar begins.
        c.Save(); c.ClipRect(new SKRect(0, 462, 1080, 1716));
        Grid(c);
        c.Restore();
        Bottom(c, 1);
    }

    static void Header(SKCanvas c)
    {
        Core.Type.Draw(c, "Heroes", 44, 238, 68, Lettering.Title);
        Glass(c, Box(290, 190, 168, 58), 29, 0.55f);
        Core.Type.Draw(c, $"{Known} / 36", 374, 232, 36, new Lettering(Face.Display, C("#FFE9A8")), Align.Center);
        Button(c, Box(800, 178, 236, 88), "Album", Skin.Sky, 38, icon: Icon("heroes"));
        Button(c, Box(548, 178, 236, 88), "Power", new Paint(Skin.Plum.Face, Skin.Plum.Lip, Skin.Plum.Light), 36, icon: Icon("chevron_down"));
    }

    /// Elements are round, careers six-sided; the chosen one wears the gold ring.
    static void Filters(SKCanvas c)
    {
        Panel(c, Box(32, 292, 1016, 152), 36);
        // The gold disc has to be drawn before its emblem, which leaves only a ring of it showing.
        // The index is cast straight to Element, so values 0 to 4 must exist.
        for (int i = 0; i < 5; i++) { if (i == 1) c.DrawCircle(92 + i * 82, 366, 41, Ink.Fill(Skin.Sun.Face)); Cards.Emblem(c, 92 + i * 82, 364, 29, (Element)i); }
        c.DrawRect(480, 322, 5, 88, Ink.Fill(Skin.SandEdge));
        int n = 0;
        // Skip(1) leaves out the career with the lowest value.
        foreach (var career in Enum.GetValues<Career>().Skip(1)) Badges.Career(career).Fit(c, 534 + n++ * 76, 365, 66);
    }

    static void Grid(SKCanvas c)
    {
        // True sorts above false, so water heroes lead within their rarity. The loop below reads
        // sixteen entries and throws if the roster yields fewer.
        var heroes = Roster.Heroes.OrderByDescending(h => h.Rarity).ThenByDescending(h => h.Element == Element.Water).Take(10).Concat(Roster.Heroes.Where(h => h.Rarity < 2).Take(6)).ToArray();
        for (int i = 0; i < 16; i++)
        {
            int row = i / 4;
            var r = Box(46 + i % 4 * 252, 530 + row * 330, 230, 278);
            // Falls by one every two cards and stops at 2: card 0 gets 7, card 5 gets 5, card 10
            // and later 2.
            Cards.Hero(c, r, heroes[i], heroes[i].Rarity + 1, Math.Max(2, 7 - i / 2), 96 - i * 4, of: heroes[i].Rarity == 2 ? 10 : heroes[i].Rarity == 1 ? 8 : 6);
            if (i < 4) { Plate(c, Box(r.Left - 8, r.Bottom - 112, 58, 50), 16, Skin.Leaf, 5, shadow: false); Icon("team").Fit(c, r.Left + 21, r.Bottom - 90, 42); }
            if (i is 1 or 6) RedDot(c, r.Right - 2, r.Top + 72);
        }
    }
}
