/*
 * Turns scenery layers, film frames, bullets, machine parts and small props into drawings and
 * registers them in the catalogue. Maps, Films, Shots and Machine also return records with the
 * numbers that go with the pictures, such as places, durations and radii; Props only fills the
 * catalogue. The drawings are added while the result arrays are being built, so a call matters for
 * its side effect as well as its result. Pixel sizes are paired with a number of pixels per unit,
 * so a picture keeps its world size at whatever resolution it is drawn.
 */
using Baker.Art.Core;
using Baker.Art.Effects;
using Baker.Art.Packing;
using Baker.Art.World;
using SkiaSharp;

namespace Baker.Art.Shelves;

/// <summary>What stands and flies in the world besides figures.</summary>
static class WorldShelf
{
    public static BakedMap[] Maps(Catalogue catalogue) => [.. Themes.Everything.Select(theme => new BakedMap(theme.Slug,
        [.. new Scenery(theme).Layers.Select(layer =>
    {
        string map = "Maps/" + theme.Slug;
        // Width and height are cut to whole pixels. PixelsPerUnit below uses the same layer.Scale,
        // so a finer scale gives a sharper layer and not a larger one.
        catalogue.Add(layer.Name, new Drawing($"{map}/{layer.Name}", (int)(layer.Area.Width * layer.Scale), (int)(layer.Area.Height * layer.Scale), canvas =>
        {
            canvas.Scale(layer.Scale);
            // Takes effect on a point before the scale above, so the upper left corner of the area
            // lands on pixel 0, 0.
            canvas.Translate(-layer.Area.Left, -layer.Area.Top);
            layer.Draw(canvas);
        })
        { Pivot = default, PixelsPerUnit = Stage.Unit * layer.Scale }, map);
        // A share of 1 gives a drift of 0 and leaves the layer at its plain x; a share of 0.4
        // gives 0.6 and takes 0.6 of Stage.HomeX off it.
        float drift = 1 - layer.Share;
        return new BakedLayer(layer.Name, Stage.Left + layer.Area.Left / Stage.Unit - Stage.HomeX * drift, Stage.Top - layer.Area.Top / Stage.Unit,
            drift, layer.Share > 1);
    })]))];

    public static BakedFilm[] Films(Catalogue catalogue) => [.. Clips.All.Select(film =>
    {
        string path = "Films/" + film.Name;
        // A film of size 0.5 gets 190 pixels, or 380 per unit; one of size 1 stops at 220 pixels
        // and so has only 220 per unit.
        int side = (int)MathF.Min(film.Size * 380, 220);
        // With 10 frames the phase passed to Draw runs from 0.03 to 0.93, so neither 0 nor 1 is
        // ever drawn.
        foreach (int frame in Enumerable.Range(0, film.Frames))
            catalogue.Add($"{frame}", new Drawing(path, side, side, canvas => film.Draw(canvas, side / 2f, side / 2f, side, (frame + 0.3f) / film.Frames))
            { PixelsPerUnit = side / film.Size }, path);
        return new BakedFilm(film.Name, film.Seconds, film.Loops, film.Size, film.Behind);
    })];

    public static BakedBullet[] Shots(Catalogue catalogue) => [.. Bullets.All.Select(bullet =>
    {
        const float Margin = 1.1f;
        // Size 0.3 asks for 120 pixels, is raised to 124 and becomes 137 with the margin. Painting
        // at side / Margin and counting the margin in PixelsPerUnit keeps the world size right
        // when a clamp applies.
        int side = (int)MathF.Ceiling(Math.Clamp(bullet.Size * 400, 124, bullet.Radius < 1 ? 280 : 420) * Margin);
        // All do not fit on one page, and small ones fly in crowds: each change of the page would be a draw call.
        string sheet = side > 256 ? "bullets-large" : "bullets";
        catalogue.Add(bullet.Key, new Drawing(sheet, side, side, canvas => bullet.Paint(canvas, side / 2f, side / 2f, 0, side / Margin))
        { PixelsPerUnit = side / (bullet.Size * Margin) }, "Bullets");
        // The mask drops the alpha byte and leaves red, green and blue.
        return new BakedBullet(bullet.Key, bullet.Flight, bullet.Radius, bullet.Reach, (uint)Colors.Hex(bullet.Glow) & 0xFFFFFF);
    })];

    /// <summary>The machine in parts, so that it can jump, turn its cog and fill up.</summary>
    public static BakedPlace[] Machine(Catalogue catalogue) => [.. GoldMachine.Parts.Select(part =>
    {
        const float Scale = 1.3f, Unit = 1 / 367f;
        var ink = new Ink();
        part.Draw(ink);
        var (front, back) = ink.Finish();
        // Front and line use the same bounds, scale and unit, so the two pictures lie exactly on
        // each other.
        catalogue.Add(part.Name, Drawing.Around(ink.Bounds, Scale, Unit, "machine", canvas => canvas.DrawPicture(front)), "Machine");
        if (!ink.Body.IsEmpty)
            catalogue.Add(part.Name + "/line", Drawing.Around(ink.Bounds, Scale, Unit, "machine", canvas => canvas.DrawPicture(back)), "Machine");
        // Canvas y grows downward, hence the sign: the lamp at -346 ends up 0.94 above the feet.
        return new BakedPlace(part.Name, part.X * Unit, -part.Y * Unit);
    })];

    /// <summary>The shadow, one world unit wide, and the grains that particles throw.</summary>
    public static void Props(Catalogue catalogue)
    {
        // On the bullets' sheet, so that a bullet and its trail are one draw call.
        foreach (var (name, pixels, draw) in Specks.All)
            catalogue.Add("speck_" + name, new Drawing("bullets", pixels, pixels, canvas =>
            {
                canvas.Translate(pixels / 2f, pixels / 2f);
                // Specks are drawn in a square 100 units wide around 0, 0, whatever their pixel
                // size.
                canvas.Scale(pixels / 100f);
                draw(canvas);
            }), "Bullets");
        // The wide oval measures 124 across, which the unit of 1 / 124 turns into 1. The bounds
        // leave at least 18 units around it for the blur to run out.
        catalogue.Add("shadow", Drawing.Around(new(-80, -34, 80, 34), 1.5f, 1 / 124f, "props", canvas =>
        {
            using var soft = Ink.Fill(Ink.Outline.Fade(0.34f));
            soft.MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 4);
            canvas.DrawOval(0, 0, 62, 15, soft);
            canvas.DrawOval(0, 0, 43, 9, Ink.Fill(Ink.Outline.Fade(0.22f)));
        }), "Props");
        Tone gold = "#FFC63F";
        Grain("coin", new(ink => ink.Solid(Shape.Oval(0, 0, 20, 20), gold, 6, 3).Line(Shape.Oval(0, 0, 12, 12), gold.Shade, 3)
            .Mark(Shape.Oval(6, -7, 4, 5, 40), SKColors.White)));
        Grain("spark", new(ink => ink.Mark(Shape.Star(0, 0, 4, 30, 9), SKColors.White)));
        var puff = Shape.Oval(-10, 6, 17, 15).Plus(Shape.Oval(12, 6, 16, 14)).Plus(Shape.Oval(0, -8, 18, 17));
        Grain("puff", new(ink => ink.Solid(puff, "#FFFDF6", 7, 0, 0), weight: 0.3f));
        catalogue.Add("glow", new Drawing("props", 128, 128, canvas => Marks.Halo(canvas, 64, 64, 63, SKColors.White, 1)), "Props");
        catalogue.Add("confetti", new Drawing("props", 28, 44, canvas => canvas.DrawRoundRect(2, 2, 24, 40, 3, 3, Ink.Fill(SKColors.White))), "Props");

        void Grain(string name, Stamp stamp) => catalogue.Add(name, Drawing.Of(stamp, "props", 56), "Props");
    }
}
