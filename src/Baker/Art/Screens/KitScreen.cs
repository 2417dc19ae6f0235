/*
 * Draws a showcase of interface widgets by stretching sprites from the baked "kit" atlas.
 * KitScreen.Draw opens a Slices on that atlas, paints the wall, then places widgets by sprite name
 * and adds the captions as live text. Slices loads the sprite list and the page image once; its
 * Draw looks up a name and copies that sprite field by field. The atlas files must already be in
 * the picture folder when the screen is drawn.
 */
using System.Text.Json;
using Baker.Art.Core;
using Baker.Art.Figures;
using Baker.Art.Interface;
using Baker.Art.Sheets;
using SkiaSharp;
using static Baker.Art.Interface.Kit;
namespace Baker.Art.Screens;

/// Widgets put together from the baked atlas alone, in sizes that were never baked: what the game will do.
public static class KitScreen
{
    public static void Draw(SKCanvas c)
    {
        using var kit = new Slices(Path.Combine(Picture.Folder, "atlas"), "kit");
        Chrome.Wall(c, C("#7FB8D8"), C("#BFE0EC"));
        Core.Type.Draw(c, "Nine-slice kit", 40, 74, 52, Lettering.Title);
        string[] lacquers = ["sun", "sky", "leaf", "coral", "plum", "off", "cream"];
        // Widths grow from 300 to 540 while heights cycle through 96, 100 and 104. The widest
        // button ends at x = 580, short of the pressed ones at 660.
        for (int i = 0; i < 7; i++)
        {
            kit.Draw(c, "button_" + lacquers[i], Box(40, 110 + i * 122, 300 + i * 40, 96 + i % 3 * 4)); kit.Draw(c, "button_" + lacquers[i] + "_pressed", Box(660, 110 + i * 122, 180, 96)); kit.Draw(c, "chip_" + lacquers[i], Box(870, 132 + i * 122, 170, 52));
            Core.Type.Draw(c, lacquers[i], 190 + i * 20, 170 + i * 122, 42, Lettering.Title, Align.Center);
        }
        kit.Draw(c, "panel", Box(40, 1000, 480, 420)); kit.Draw(c, "panel_title", Box(130, 958, 300, 84)); Core.Type.Draw(c, "Panel", 280, 1012, 44, Lettering.Title, Align.Center);
        kit.Draw(c, "well", Box(80, 1070, 400, 100)); kit.Draw(c, "tab_on", Box(80, 1200, 196, 86)); kit.Draw(c, "tab_off", Box(286, 1208, 196, 78));
        kit.Draw(c, "bar_back", Box(84, 1320, 392, 40)); kit.Draw(c, "bar_sky", Box(84, 1320, 250, 40));
        for (int i = 0; i < 5; i++) { kit.Draw(c, $"card_{i}", Box(556 + i % 3 * 168, 1000 + i / 3 * 216, 150, 190)); kit.Draw(c, $"slot_{i}", Box(60 + i * 120, 1474, 100, 100)); }
        kit.Draw(c, "select", Box(898, 1222, 140, 170)); kit.Draw(c, "glass", Box(680, 1470, 360, 110)); kit.Draw(c, "pill", Box(720, 1496, 280, 56));
        kit.Draw(c, "bubble", Box(60, 1620, 330, 120)); kit.Draw(c, "ribbon_coral", Box(430, 1640, 300, 74)); kit.Draw(c, "switch_on", Box(770, 1646, 120, 60)); kit.Draw(c, "switch_off", Box(910, 1646, 120, 60)); kit.Draw(c, "check_on", Box(770, 1740, 56, 56)); kit.Draw(c, "knob", Box(850, 1736, 56, 56)); kit.Draw(c, "ribbon_sky", Box(430, 1750, 170, 52));
    }
}

/// The whole of what a program needs to draw the kit: read the list, cut nine fields, stretch five of them.
public sealed class Slices : IDisposable
{
    readonly SKImage _page;
    /// <summary>
    /// The elements read from the parsed document, so it must stay undisposed while this lookup is
    /// in use. Two sprites with the same name make the constructor throw.
    /// </summary>
    readonly Dictionary<string, JsonElement> _sprites;

    public Slices(string folder, string atlas)
    {
        var root = JsonDocument.Parse(File.ReadAllText(Path.Combine(folder, atlas + ".json"))).RootElement;
        _page = SKImage.FromEncodedData(Path.Combine(folder, atlas + "-1.png"));
        _sprites = root.GetProperty("sprites").EnumerateArray().ToDictionary(s => s.GetProperty("name").GetString()!);
    }

    public void Draw(SKCanvas canvas, string name, SKRect box)
    {
        var s = _sprites[name];
        int N(string key) => s.GetProperty(key).GetInt32();
        int[] Four(string key) => [.. s.GetProperty(key).EnumerateArray().Select(v => v.GetInt32())];
        // Both arrays run left, top, right, bottom. The outset pushes the target beyond the box
        // that the caller asked for.
        int[] cut = Four("slice"), outset = Four("outset");
        float left = box.Left - outset[0], top = box.Top - outset[1], right = box.Right + outset[2], bottom = box.Bottom + outset[3];
        float[] fromX = [N("x"), N("x") + cut[0], N("x") + N("w") - cut[2], N("x") + N("w")], fromY = [N("y"), N("y") + cut[1], N("y") + N("h") - cut[3], N("y") + N("h")];
        // A sprite at x 10, 60 wide, with cuts of 20 has source edges 10, 30, 50, 70. Drawn from
        // 100 to 400 without outset, it gets target edges 100, 120, 380, 400: the ends keep their
        // 20 pixels and the middle grows to 260. The target must be at least as large as its two
        // cuts, since the test below looks at the source fields alone.
        float[] toX = [left, left + cut[0], right - cut[2], right], toY = [top, top + cut[1], bottom - cut[3], bottom];
        for (int row = 0; row < 3; row++)
            for (int column = 0; column < 3; column++)
                if (fromX[column + 1] > fromX[column] && fromY[row + 1] > fromY[row])
                    canvas.DrawImage(_page, new SKRect(fromX[column], fromY[row], fromX[column + 1], fromY[row + 1]), new SKRect(toX[column], toY[row], toX[column + 1], toY[row + 1]), new SKSamplingOptions(SKFilterMode.Linear));
    }

    public void Dispose() => _page.Dispose();
}
