/*
 * Draws the cards of the explore hub, the paper and the ticket of the challenges, and the parts of
 * towers, and enters them in one atlas spread over four sheets. Fill passes a theme to Card and a
 * tone of stone to Storey and Gate, so that one method serves several pictures. The masonry rests
 * on shared helpers: Wall and Cornice lay the stone, Arch and Pane shape the openings. Storey and
 * Lights have one size and share Windows and Pane, so that lit windows fall exactly on dark ones.
 */
using Baker.Art.Core;
using Baker.Art.Interface;
using Baker.Art.Packing;
using Baker.Art.World;
using SkiaSharp;
using static Baker.Art.Core.Shape;
using static Baker.Art.Interface.Hues;

namespace Baker.Art.Shelves;

/// <summary>The cards of the explore hub, the paper and tickets of the challenges, and the masonry of the four towers.</summary>
static class ExploreShelf
{
    const string Atlas = "Images/explore", Cards = "explore_cards", Posters = "explore_posters", Masonry = "explore_towers";
    /// <summary>A sheet of its own, which few players ever need.</summary>
    const string Summit = "explore_roof";
    const int CardWidth = 1000, CardHeight = 172, StoreyWidth = 880, StoreyHeight = 320;

    static readonly Tone Parchment = "#FBEBC8", Lamplight = "#FFD86B";
    /// <summary>
    /// The centers of the windows, which divide the 880 of a storey into four equal parts. Storey
    /// and Lights both read them.
    /// </summary>
    static readonly float[] Windows = [220, 440, 660];

    static readonly (string Name, string Theme)[] Views =
    [
        ("boss", "Kettle Springs"), ("tower_dust", "Lantern Ruins"), ("egg_thieves", "Saltglass Harbour"), ("dispatch", "Sunny Meadow"),
        ("ladder", "Cloud Orchard"), ("arena", "Arena"), ("explore", "Whistlewood"),
    ];

    static readonly (string Name, Tone Stone)[] Towers =
        [("tower_dust", "#B7A6D6"), ("tower_fire", "#F08A62"), ("tower_wind", "#8FD49A"), ("tower_water", "#6FC0E8")];

    /// <summary>
    /// The notches are cut out before the shape is drawn, so its outline follows them.
    /// </summary>
    static readonly Stamp Ticket = new(ink => ink
        .Solid(Box(-52, -32, 104, 64, 8).Less(Oval(-54, 0, 11, 11)).Less(Oval(54, 0, 11, 11)), Red, 6, 3)
        .Line(Box(-34, -20, 68, 40, 6), White.Base, 3).Mark(Star(0, 1, 5, 16, 7), Gold.Light));

    public static void Fill(Catalogue catalogue)
    {
        foreach (var (name, theme) in Views) catalogue.Add("card_" + name, new(Cards, CardWidth, CardHeight, canvas => Card(canvas, theme)), Atlas);
        catalogue.Add("wanted", new(Posters, 840, 660, Wanted), Atlas);
        catalogue.Add("ticket", new(Posters, 168, 114, canvas => Ticket.Draw(canvas, 84, 57, 1.42f)), Atlas);
        catalogue.Add("piggy", Drawing.Of(Icons.Find("fund"), Masonry, 340), Atlas);
        catalogue.Add("clouds", new(Masonry, 1120, 280, Clouds), Atlas);
        catalogue.Add("roof", new(Summit, 960, 380, Roof), Atlas);
        // Holds windows and no stone, so one picture serves all four towers.
        catalogue.Add("lights", new(Masonry, StoreyWidth, StoreyHeight, Lights), Atlas);
        foreach (var (name, stone) in Towers)
        {
            catalogue.Add(name, new(Masonry, StoreyWidth, StoreyHeight, canvas => Storey(canvas, stone)), Atlas);
            catalogue.Add(name + "_gate", new(Masonry, 960, 380, canvas => Gate(canvas, stone)), Atlas);
        }
    }

    /// <summary>Dusk falls from the left, where the words stand.</summary>
    static void Card(SKCanvas canvas, string theme)
    {
        // The window has the card's proportions, so nothing is distorted. The multiplication must
        // come before the division, as 172 / 1000 between integers is 0.
        new Scenery(Themes.Find(theme)).View(canvas, SKRect.Create(0, 900, Stage.Width, Stage.Width * CardHeight / CardWidth), CardWidth);
        using var dusk = new SKPaint();
        // The shade thins slowly up to x = 550, then is gone by 840; the last 160 pixels show the
        // scenery unchanged.
        dusk.Shader = SKShader.CreateLinearGradient(new(0, 0), new(CardWidth, 0),
            [Skin.Night.Fade(0.92f), Skin.Night.Fade(0.66f), Skin.Night.Fade(0)], [0, 0.55f, 0.84f], SKShaderTileMode.Clamp);
        canvas.DrawRect(0, 0, CardWidth, CardHeight, dusk);
    }

    static void Wanted(SKCanvas canvas)
    {
        using var sheet = Blob("22 26!, 420 18, 816 28!, 812 250!, 796 264!, 814 278!, 818 586!, 770 634!, 420 640, 24 632!, 28 470!, 44 458!, 26 444!");
        canvas.DrawPath(sheet.Moved(6, 14), Ink.Fill(Ink.Outline.Fade(0.25f)));
        canvas.DrawPath(sheet, Ink.Fill(Parchment.Shade));
        // Cut to the torn sheet, so the lighter middle cannot spill over its edge; the darker
        // paper remains as a border.
        canvas.DrawPath(Box(36, 34, 764, 584, 60).And(sheet), Ink.Fill(Parchment.Base));
        canvas.DrawPath(sheet, Ink.Stroke(Ink.Outline, 6));
        // The triangle shares the slanted edge from 818 586 to 770 634 with the sheet and points
        // inward, so it looks like a folded corner.
        new Stamp(ink => ink.Solid(Blob("818 586!, 770 634!, 766 582!"), Parchment.Light, 0, 0).Solid(Oval(420, 32, 15, 15), Steel, 5, 3)).Draw(canvas, 0, 0);
    }

    static void Clouds(SKCanvas canvas)
    {
        using SKPath far = Bank(y: 104, first: 30, size: 66), middle = Bank(y: 160, first: 100, size: 56), near = Bank(y: 216, first: 20, size: 36);
        // The shadow comes first, so the banks hide all but its lower edge. It ends at 216 + 52 +
        // 12 = 280 at most, just the picture's height.
        canvas.DrawPath(near.Moved(0, 12), Ink.Fill(Ink.Outline.Fade(0.2f)));
        canvas.DrawPath(far, Ink.Fill(SKColor.Parse("#BCCDF6")));
        canvas.DrawPath(middle, Ink.Fill(SKColor.Parse("#E2EAFD")));
        canvas.DrawPath(near, Ink.Fill(SKColor.Parse("#D4E0FA")));
        // What the bank shares with its copy, moved up and left, turns white; a strip of the
        // bluish tone is left below and on the right.
        canvas.DrawPath(near.And(near.Moved(-6, -16)), Ink.Fill(SKColors.White));

        // Starts from a flat strip, which closes the gaps low down, and joins 14 puffs to it; the
        // first begins left of the picture and the last lies past its right edge.
        static SKPath Bank(float y, float first, float size) => Enumerable.Range(-1, 14).Aggregate(Box(0, y - 14, 1120, 44, 0), (bank, puff) =>
        {
            // Varies the size by 0 to 16 without chance, so each run gives the same clouds: puffs
            // -1, 0, 1 and 2 add 0, 8, 16 and 4.
            float radius = size + (puff + 1) * 37 % 5 * 4;
            return bank.Plus(Oval(first + puff * (size + 62), y, radius + 26, radius));
        });
    }

    /// <summary>Rows of round tiles up to a pennant.</summary>
    static void Roof(SKCanvas canvas)
    {
        const int Course = 44, Tile = 64;
        using var cone = Blob("480 96!, 660 250, 944 372!, 16 372!, 300 250");
        // The pole reaches down to 120 and the roof's tip is at 96, so the roof, drawn later,
        // covers the pole's foot.
        new Stamp(ink => ink.Solid(Blob("484 12!, 610 40!, 484 70!"), Gold, 5, 3).Solid(Box(473, 10, 14, 110, 6), Wood, 0, 0)).Draw(canvas, 0, 0);
        canvas.DrawPath(cone, Ink.Fill(Red.Base));
        canvas.Save();
        canvas.ClipPath(cone, antialias: true);
        // Odd rows are shifted left by 1 * 64 / 2 = 32. Sixteen tiles then still reach 1024 - 32 =
        // 992, past the picture's 960.
        for (int row = 0; row < 7; row++)
            for (int tile = 0; tile < 16; tile++)
                canvas.DrawArc(SKRect.Create(tile * Tile - row % 2 * Tile / 2, 80 + row * Course, Tile, 70), 0, 180, false, Ink.Stroke(Red.Shade, 5));
        // Subtracting a copy moved 110 to the left leaves only the right side, which is shaded.
        canvas.DrawPath(cone.Less(cone.Moved(-110, 0)), Ink.Fill(Red.Line.Fade(0.24f)));
        canvas.Restore();
        // Drawn after the clip is lifted, or the outer half of the line would be cut away.
        canvas.DrawPath(cone, Ink.Stroke(Ink.Outline, 6));
    }

    static void Storey(SKCanvas canvas, Tone stone)
    {
        Wall(canvas, SKRect.Create(20, 0, StoreyWidth - 40, StoreyHeight), stone);
        Cornice(canvas, SKRect.Create(4, 3, StoreyWidth - 8, 24), stone);
        foreach (float x in Windows)
        {
            canvas.DrawPath(Arch(x, 150, 60, 136), Ink.Fill(stone.Light));
            canvas.DrawPath(Arch(x, 150, 60, 136), Ink.Stroke(Ink.Outline, 5));
            canvas.DrawPath(Pane(x), Ink.Fill(Skin.Night));
            // The sill starts at 280, where the pane ends, and hides the lower edge of the frame
            // at 286.
            Cornice(canvas, SKRect.Create(x - 74, 280, 148, 18), stone);
        }
    }

    static void Lights(SKCanvas canvas)
    {
        foreach (float x in Windows)
        {
            using var halo = new SKPaint();
            // The center at 210 is also that of the pane's round top, 164 + 46.
            halo.Shader = SKShader.CreateRadialGradient(new(x, 210), 110, [Lamplight.Light.Fade(0.9f), Lamplight.Light.Fade(0)], SKShaderTileMode.Clamp);
            canvas.DrawCircle(x, 210, 110, halo);
            canvas.DrawPath(Pane(x), Ink.Fill(Lamplight.Base));
            canvas.DrawPath(Oval(x, 250, 34, 46).And(Pane(x)), Ink.Fill(Lamplight.Light));
            canvas.DrawLine(x, 164, x, 278, Ink.Stroke(Wood.Shade, 6));
            canvas.DrawLine(x - 44, 216, x + 44, 216, Ink.Stroke(Wood.Shade, 6));
            // Comes last, so that it covers the ends of the bars.
            canvas.DrawPath(Pane(x), Ink.Stroke(Ink.Outline, 4));
        }
    }

    static void Gate(SKCanvas canvas, Tone stone)
    {
        Wall(canvas, SKRect.Create(44, 0, 872, 360), stone);
        Cornice(canvas, SKRect.Create(28, 3, 904, 24), stone);
        canvas.DrawPath(Arch(480, 104, 136, 246), Ink.Fill(stone.Light));
        canvas.DrawPath(Arch(480, 104, 136, 246), Ink.Stroke(Ink.Outline, 5));
        canvas.DrawPath(Arch(480, 128, 112, 222), Ink.Fill(Wood.Base));
        // The gaps between planks are cut to the door's arch, or the outer ones would stick out
        // beside its round top.
        for (int plank = -2; plank <= 2; plank++)
            canvas.DrawPath(Box(478 + plank * 44, 120, 5, 240, 0).And(Arch(480, 128, 112, 222)), Ink.Fill(Wood.Shade));
        canvas.DrawPath(Arch(480, 128, 112, 222), Ink.Stroke(Ink.Outline, 5));
        canvas.DrawCircle(546, 262, 16, Ink.Stroke(Gold.Base, 7));
        // Lies over the lower ends of the door at 350 and of the wall at 360, and closes both.
        Cornice(canvas, SKRect.Create(14, 342, 932, 32), stone);
    }

    /// <summary>Round like a tower: light on the left, shade on the right.</summary>
    static void Wall(SKCanvas canvas, SKRect wall, Tone stone)
    {
        // Courses and shading count from y = 0 and not from the wall's top, so a wall has to begin
        // at 0.
        const int Course = 53, Brick = 120;
        canvas.Save();
        canvas.ClipRect(wall);
        canvas.DrawRect(wall, Ink.Fill(stone.Base));
        // A height of 320 takes seven courses, the last from 318. Bricks start at -1, because odd
        // rows are shifted right by 60 and would leave a gap on the left.
        for (int row = 0; row * Course < wall.Height; row++)
            for (int brick = -1; brick * Brick < wall.Width; brick++)
            {
                using var block = Box(wall.Left + brick * Brick + row % 2 * Brick / 2 + 3, row * Course + 3, Brick - 6, Course - 6, 10);
                // A fixed pattern in place of chance. The added 5 keeps brick -1 from giving a
                // negative number: in row 0 it gets 0 and is dark, while brick 0 gets 5 and is
                // faint. Picks 1 and 2 are the bright ones.
                int pick = (row * 7 + brick * 5 + 5) % 9;
                canvas.DrawPath(block, Ink.Fill(pick == 0 ? stone.Shade.Fade(0.55f) : stone.Light.Fade(pick < 3 ? 0.6f : 0.22f)));
            }
        canvas.DrawRect(wall.Left + 22, 0, 36, wall.Height, Ink.Fill(SKColors.White.Fade(0.18f)));
        canvas.DrawRect(wall.Right - 96, 0, 96, wall.Height, Ink.Fill(stone.Line.Fade(0.24f)));
        canvas.DrawRect(wall.Left, 24, wall.Width, 16, Ink.Fill(stone.Line.Fade(0.24f)));
        canvas.Restore();
        // Only the sides are outlined, and outside the clip, so the line keeps its full width and
        // no line is drawn along the top or bottom.
        foreach (float x in (float[])[wall.Left, wall.Right]) canvas.DrawLine(x, 0, x, wall.Bottom, Ink.Stroke(Ink.Outline, 6));
    }

    static void Cornice(SKCanvas canvas, SKRect ledge, Tone stone)
    {
        canvas.DrawRoundRect(ledge, 9, 9, Ink.Fill(stone.Light));
        canvas.DrawRoundRect(ledge, 9, 9, Ink.Stroke(Ink.Outline, 5));
    }

    /// <summary>
    /// Storey paints this shape dark and Lights paints it lit; both must go through here to stay
    /// aligned.
    /// </summary>
    static SKPath Pane(float x) => Arch(x, 164, 46, 116);

    /// <summary>
    /// The height includes the round top: a pane from 164 with height 116 has its circle centered
    /// at 210 and ends at 280. The height must exceed the radius, or no straight part is left.
    /// </summary>
    static SKPath Arch(float x, float top, float radius, float height) =>
        Oval(x, top + radius, radius, radius).Plus(Box(x - radius, top + radius, 2 * radius, height - radius, 0));
}
