using Baker.Art.Core;
using Baker.Art.Figures;
namespace Baker.Art.Interface;

/// The keepsakes in their standard colours, for statistics and lists.
public static partial class Icons
{
    static Stamp Trinket(string name, Tone main, Tone trim, Tone gem) => new(ink => Trinkets.Draw(ink, Array.IndexOf(Trinkets.Names, name), main, trim, gem));

    public static readonly Stamp
        Ring = Trinket("ring", Hues.Red, Hues.Gold, Hues.Red), Amulet = Trinket("amulet", Hues.Green, Hues.Gold, Hues.Green), Boots = Trinket("boots", Hues.Leather, Hues.White, Hues.Gold), Gloves = Trinket("gloves", Hues.Leather, Hues.Gold, Hues.Blue),
        Belt = Trinket("belt", Hues.Leather, Hues.Gold, Hues.Red), Cloak = Trinket("cloak", Hues.Purple, Hues.White, Hues.Gold), Orb = Trinket("orb", Hues.Pink, Hues.Gold, Hues.Purple), Feather = Trinket("feather", Hues.Green, Hues.Gold, Hues.Gold),
        Shield = Trinket("shield", Hues.Blue, Hues.Gold, Hues.White), Potion = Trinket("potion", Hues.Red, Hues.Wood, Hues.Red),
        Helm = new(ink => ink.Solid(Shape.Blob("-8 -34, -20 -56, 4 -62, 40 -56, 54 -32!, 34 -38, 12 -30"), Hues.Red, 7, 4)
            .Solid(Shape.Blob("-40 32!, -45 -6, -28 -36, 0 -44, 28 -36, 45 -6, 40 32!, 22 44!, 20 14, 14 2!, 4 0, 0 20!, -4 0, -14 2!, -20 14, -22 44!"), Hues.Steel, 11, 5)
            .Solid(Shape.Blob("-44 -8, -24 -16, 0 -18, 24 -16, 44 -8, 44 4, 24 -4, 0 -6, -24 -4, -44 4"), Hues.Gold, 4, 2));
}
