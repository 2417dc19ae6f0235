/*
 * Paints the store from back to front as a still picture with fixed goods and prices. Draw lays
 * down the wall, then Keeper adds the shelves, the shopkeeper and the counter, and Awning covers
 * the top and adds the title and the purse. Tabs, the special offer and six diamond packs follow
 * on top of the counter and the wall. The helpers share no state but the canvas, so the order of
 * the calls decides what hides what.
 */
using Baker.Art.Core;
using Baker.Art.Figures;
using Baker.Art.Interface;
using SkiaSharp;
using static Baker.Art.Interface.Kit;
using static Baker.Art.Screens.Chrome;
namespace Baker.Art.Screens;

/// A market stall: striped awning on top, goods on paper cards below.
public static class StoreScreen
{
    public static void Draw(SKCanvas c)
    {
        Wall(c, C("#FFB98A"), C("#FFE6B8"), (x, y) => c.DrawPath(Shape.Blob($"{x} {y - 22}!, {x + 22} {y}!, {x} {y + 22}!, {x - 22} {y}!"), Ink.Fill(SKColors.White.Fade(0.12f))));
        Keeper(c);
        Awning(c);
        Tabs(c, Box(32, 596, 1016, 90), 0, "Diamonds", "Boxes", "Offers", "Fund");
        Offer(c);
        string[] packs = ["60", "330", "700", "1,480", "3,900", "8,200"], price = ["$0.99", "$4.99", "$9.99", "$19.99", "$49.99", "$99.99"];
        // The index picks amount, price and the size of the heap together. Three packs fit in a
        // row, 14 pixels apart; pack 4 lands in the second column of the second row, at x = 378, y
        // = 1450.
        for (int i = 0; i < 6; i++) Pack(c, Box(40 + i % 3 * 338, 1030 + i / 3 * 420, 324, 392), i, packs[i], price[i]);
    }

    static void Keeper(SKCanvas c)
    {
        using (var shade = new SKPaint { Shader = SKShader.CreateLinearGradient(new(0, 150), new(0, 560), [C("#7A4A5E"), C("#B87A6A")], SKShaderTileMode.Clamp) }) c.DrawRect(0, 130, 1080, 420, shade);
        foreach (float y in (float[])[300, 430]) c.DrawRect(0, y, 1080, 14, Ink.Fill(C("#5A3A4E")));
        string[] shelf = ["box_idle_1", "egg", "battery", "gift", "dust", "egg_gold", "battery_big", "box_idle_3", "key"];
        // Five goods stand on the upper board and four on the lower, which is shifted by 20.
        // Centres at 262 and 392 lie 38 above the boards at 300 and 430, half of the size 76, so
        // the goods rest on the wood.
        for (int i = 0; i < 9; i++) { float x = 70 + i % 5 * 92 + (i > 4 ? 20 : 0); Icon(shelf[i]).Fit(c, x, i < 5 ? 262 : 392, 76); }
        var keeper = Roster.Find("Pim");
        Roster.Rig(keeper).Draw(c, 800, 640, 1.02f, Motions.Play("idle", 0.3f, keeper), flip: true, shadow: false);
        // The counter must follow the keeper, whose drawing point at y = 640 lies behind it. The
        // wood starts 6 pixels below the dark band and covers the rest of it, which leaves a thin
        // outline on the edge.
        c.DrawRect(0, 540, 1080, 26, Ink.Fill(Skin.Ink)); c.DrawRect(0, 546, 1080, 500, Ink.Fill(C("#C98A5A"))); c.DrawRect(0, 546, 1080, 9, Ink.Fill(C("#EBB482")));
        // Mirroring turns the box from -634 to -430 into 430 to 634, with the bubble's shape
        // flipped. The words are drawn after the restore, so they read the right way round,
        // centred at 532.
        c.Save(); c.Scale(-1, 1); Bubble(c, Box(-634, 216, 204, 84)); c.Restore(); Core.Type.Draw(c, "All fresh.", 532, 268, 31, Lettering.Body, Align.Center, 176);
    }

    static void Awning(SKCanvas c)
    {
        for (int i = 0; i < 9; i++)
        {
            // Nine stripes of 120 fill the 1080 pixels. They start above the canvas, which keeps
            // their top outline out of sight.
            using var stripe = Shape.Blob($"{i * 120} -10!, {i * 120 + 120} -10!, {i * 120 + 120} 140!, {i * 120 + 104} 172, {i * 120 + 60} 188, {i * 120 + 16} 172, {i * 120} 140!");
            Tone t = i % 2 == 0 ? "#F26B5A" : "#FFF7EA";
            c.DrawPath(stripe.Moved(0, 10), Ink.Fill(Skin.Ink.Fade(0.28f))); c.DrawPath(stripe, Ink.Fill(t.Base));
            // Clipping makes the darker band follow the scalloped hem. The outline comes last and
            // covers the clipped edge.
            c.Save(); c.ClipPath(stripe, antialias: true); c.DrawRect(i * 120, 120, 120, 80, Ink.Fill(t.Shade.Fade(0.5f))); c.Restore();
            c.DrawPath(stripe, Ink.Stroke(Skin.Ink, 5));
        }
        Plate(c, Box(30, 32, 92, 92), 30, Skin.Plum, 8); Icon("close").Fit(c, 76, 74, 46);
        Core.Type.Draw(c, "Store", 150, 100, 66, Lettering.Title);
        Currency(c, 560, 50, 220, Icons.GoldCoin, "1.28M", false); Currency(c, 816, 50, 220, Icons.Diamond, "3,450", false);
    }

    static void Offer(SKCanvas c)
    {
        var r = Box(40, 716, 1000, 284);
        Plate(c, r, 44, new Paint("#8E6AE8", "#5A3AA8", "#C0A2FF"), 12);
        // The hero's drawing point at y = 1082 lies below the plate, so this clip cuts the figure
        // off at 988. The discount ribbon rises above the plate and has to wait for the restore.
        c.Save(); c.ClipPath(Shape.Box(r.Left, r.Top, r.Width, r.Height - 12, 44), antialias: true);
        // Steps of 0.45 radians take 14 rays once round, as 14 * 0.45 = 6.3; each is 0.2 wide,
        // which leaves gaps between them.
        for (int i = 0; i < 14; i++) { float a = i * 0.45f; c.DrawPath(Shape.Blob($"230 870!, {230 + MathF.Cos(a) * 900} {870 + MathF.Sin(a) * 900}!, {230 + MathF.Cos(a + 0.2f) * 900} {870 + MathF.Sin(a + 0.2f) * 900}!"), Ink.Fill(SKColors.White.Fade(0.09f))); }
        var hero = Roster.Find("Tilda"); Roster.Rig(hero).Draw(c, 214, 1082, 0.92f, Motions.Play("idle", 0.2f, hero), shadow: false);
        c.Restore();
        Core.Type.Draw(c, "Tilda's Tea Set", 410, 788, 50, Lettering.Title);
        Stamp[] goods = [Icon("ticket_hero"), Icons.Diamond, Icon("battery_big")]; string[] many = ["10", "600", "5"];
        for (int i = 0; i < 3; i++) Cards.Slot(c, Box(412 + i * 124, 822, 108, 108), goods[i], i + 1, many[i]);
        Button(c, Box(790, 832, 222, 124), "$4.99", Skin.Sun, 48);
        Ribbon(c, Box(838, 700, 190, 66), Skin.Coral); Core.Type.Draw(c, "-60%", 933, 747, 42, Lettering.Title, Align.Center);
        Icon("clock").Fit(c, 430, 962, 38); Core.Type.Draw(c, "1 day 4 h", 458, 973, 29, new Lettering(Face.Text, C("#F0E6FF")));
    }

    static void Pack(SKCanvas c, SKRect r, int size, string amount, string price)
    {
        Panel(c, r, 38);
        var field = Box(r.Left + 20, r.Top + 20, r.Width - 40, 196);
        c.DrawPath(Shape.Box(field.Left, field.Top, field.Width, field.Height, 26), Ink.Fill(C("#C8EBFA")));
        // The heap grows with the price.

        int rows = size switch { 0 => 1, 1 => 2, 2 => 2, 3 => 3, 4 => 3, _ => 4 };
        // Gems shrink as the heap gets taller, so that four rows still fit the field: 96, 78, 78,
        // 62, 62 and 52 pixels for sizes 0 to 5.
        float gem = size == 0 ? 96 : size < 3 ? 78 : size == 5 ? 52 : 62;
        if (size >= 4) Icon("box_idle_3").Fit(c, field.MidX, field.Bottom - 66, 150);
        // Rows go from top to bottom so that lower gems overlap those behind. Each row holds one
        // gem fewer than the one beneath it, and size 2 adds one to each row, giving heaps of 1,
        // 3, 5, 6, 6 and 10. Subtracting half the last index centres a row: two gems of 78 sit
        // about 32 left and right of the middle. From size 4 on, the heap is raised by 46 in front
        // of the box.
        for (int row = rows - 1; row >= 0; row--)
            for (int i = 0; i <= rows - 1 - row + (size == 2 ? 1 : 0); i++)
                Icons.Diamond.Fit(c, field.MidX + (i - (rows - 1 - row + (size == 2 ? 1 : 0)) / 2f) * gem * 0.82f, field.Bottom - 46 - row * gem * 0.52f - (size >= 4 ? 46 : 0), gem);
        Core.Type.Draw(c, amount, r.MidX, r.Top + 266, 46, new Lettering(Face.Display, Skin.Word), Align.Center);
        Button(c, Box(r.Left + 34, r.Bottom - 104, r.Width - 68, 80), price, size == 3 ? Skin.Sun : Skin.Leaf, 38);
        if (size < 3) { Ribbon(c, Box(r.Left - 6, r.Top - 12, 150, 50), Skin.Coral); Core.Type.Draw(c, "First ×2", r.Left + 69, r.Top + 23, 27, Lettering.Title with { EdgeWidth = 0.12f }, Align.Center); }
        if (size == 3) { Ribbon(c, Box(r.Left - 6, r.Top - 12, 150, 50), Skin.Sky); Core.Type.Draw(c, "Popular", r.Left + 69, r.Top + 23, 27, Lettering.Title with { EdgeWidth = 0.12f }, Align.Center); }
    }
}
