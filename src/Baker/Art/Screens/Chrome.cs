/*
 * Paints onto the caller's canvas in fixed coordinates for a page 1080 wide and 1920 high, and
 * keeps nothing between calls. Whatever is drawn later covers what is there, so a page calls Wall
 * (or paints its own ground) first and puts the two bars over it. The names and amounts in the
 * bars are literals.
 */
using Baker.Art.Core;
using Baker.Art.Figures;
using Baker.Art.Interface;
using SkiaSharp;
using static Baker.Art.Interface.Kit;
namespace Baker.Art.Screens;

/// What all pages share: the bar on top, the pages at the bottom, the quiet ground of full-screen windows.
public static class Chrome
{
    /// <summary>
    /// Searches four lists in turn and the first match wins. A name that is in none of them makes
    /// First throw.
    /// </summary>
    public static Stamp Icon(string name) => Icons.Wealth.Concat(Icons.Boxes).Concat(Icons.Places).Concat(Icons.Tools).First(i => i.Name == name).Icon;

    public static void Top(SKCanvas c, bool veil = true)
    {
        // The blue fades out at y = 210; pages with a ground of their own pass false.
        if (veil) using (var blue = new SKPaint { Shader = SKShader.CreateLinearGradient(new(0, 0), new(0, 210), [C("#1D2F86").Fade(0.55f), C("#1D2F86").Fade(0)], SKShaderTileMode.Clamp) }) c.DrawRect(0, 0, 1080, 210, blue);
        Glass(c, Box(92, 38, 246, 94), 26, 0.78f);
        Core.Type.Draw(c, "Mira", 158, 76, 33, Lettering.Title);
        Icon("attack").Fit(c, 172, 106, 34);
        Core.Type.Draw(c, "184.5K", 194, 117, 29, new Lettering(Face.Display, C("#FFE9A8")));
        Plate(c, Box(28, 28, 114, 114), 34, Skin.Plum, 6);
        // Save and Restore keep the portrait's clip from cutting off everything drawn after it.
        c.Save(); c.ClipPath(Shape.Box(32, 32, 106, 102, 30), antialias: true); Cards.Portrait(c, Box(32, 34, 106, 102), Roster.Find("Kitsu")); c.Restore();
        Currency(c, 366, 56, 214, Icons.GoldCoin, "1.28M", false);
        Currency(c, 606, 56, 214, Icons.Diamond, "3,450");
        Small(c, 888, 84, Icon("store"), true);
        Small(c, 1002, 84, Icon("settings"));
    }

    /// <summary>
    /// Here x and y are the middle of the button, not its corner.
    /// </summary>
    static void Small(SKCanvas c, float x, float y, Stamp icon, bool dot = false)
    {
        Plate(c, Box(x - 46, y - 46, 92, 92), 30, new Paint(Skin.Cream, Skin.SandEdge, SKColors.White), 8);
        icon.Fit(c, x, y - 5, 68);
        if (dot) RedDot(c, x + 40, y - 40);
    }

    /// Five pages; the open one stands out of the bar.
    public static void Bottom(SKCanvas c, int open)
    {
        const float top = 1716;
        NavigationBar(c, Box(0, top, 1080, 204));
        (string, string)[] pages = [("Home", "home"), ("Heroes", "heroes"), ("Star-up", "star_up"), ("Draw", "draw"), ("Explore", "explore")];
        for (int i = 0; i < 5; i++)
        {
            // Five columns of 216 fill the 1080: page 3 is centred on 756.
            float x = 108 + i * 216;
            // The open plate starts 34 above the bar and ends at 1932, below the page, so its
            // lower edge is not seen. Separators stand left of a page, except on either side of
            // the open one: with page 3 open only 1 and 2 get one.
            if (i == open) Plate(c, Box(x - 104, top - 34, 208, 250), 36, Skin.Plum, 10);
            else if (i > 0 && i != open + 1) c.DrawRect(x - 109, top + 34, 3, 120, Ink.Fill(Skin.Ink.Fade(0.35f)));
            Icon(pages[i].Item2).Fit(c, x, top + (i == open ? 50 : 66), i == open ? 132 : 96);
            Core.Type.Draw(c, pages[i].Item1, x, top + 158, i == open ? 37 : 31, i == open ? Lettering.Title : new Lettering(Face.Display, C("#CFC2EC")), Align.Center);
            if (i is 1 or 3 && i != open) RedDot(c, x + 54, top + 26, i == 3 ? "2" : null);
        }
    }

    /// A calm patterned wall behind lists and shops.
    public static void Wall(SKCanvas c, SKColor top, SKColor low, Action<float, float>? mark = null)
    {
        using var paint = new SKPaint { Shader = SKShader.CreateLinearGradient(new(0, 0), new(0, 1920), [top, low], SKShaderTileMode.Clamp) };
        c.DrawRect(0, 0, 1080, 1920, paint);
        for (int i = 0; i < 90; i++)
        {
            // Seven marks to a row, odd rows shifted by 90: mark 8 is column 1 of row 1, at 250,
            // 190.
            float x = i % 7 * 180 + i / 7 % 2 * 90 - 20, y = i / 7 * 150 + 40;
            if (mark != null) mark(x, y); else c.DrawPath(Shape.Star(x, y, 4, 22, 9), Ink.Fill(SKColors.White.Fade(0.07f)));
        }
    }
}
