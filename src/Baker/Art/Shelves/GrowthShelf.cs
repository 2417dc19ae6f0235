/*
 * Paints the scenery for two places where heroes improve, a curtained stage and a campfire, and
 * ten small star cards. Fill puts them all on the "growth" sheet, with the origin at the middle of
 * the top edge, so x runs to both sides and y runs down. Stage and curtains share one canvas size
 * and so line up when laid over each other. In each recipe the order of the calls is the order of
 * depth, from back to front.
 */
using Baker.Art.Core;
using Baker.Art.Interface;
using Baker.Art.Packing;
using SkiaSharp;
using static Baker.Art.Core.Colors;
using static Baker.Art.Core.Shape;
using static Baker.Art.Interface.Hues;

namespace Baker.Art.Shelves;

/// <summary>Where heroes grow: the little stage of the star-up and the campfire of the resonance. In pixels of the canvas.</summary>
static class GrowthShelf
{
    static readonly Tone Velvet = "#D8425A", Boards = "#E0A465", Cloth = "#3D3C8C", Bark = "#8A5540", Cut = "#F0C68A", Stone = "#8E86AE";
    /// <summary>By half the stored star.</summary>
    static readonly Tone[] StarCards = ["#7FA3C8", "#4AA3F0", "#9A62F0", "#F5862E", "#F2627A", "#3CCFC0"];

    public static void Fill(Catalogue catalogue)
    {
        Add("Growth", "stage", 1016, 660, Stage);
        Add("Growth", "curtains", 1016, 660, Curtains);
        Add("Growth", "beam", 480, 470, Beam);
        Add("Growth", "stool", 180, 160, Stool);
        Add("Growth", "camp", 1016, 620, Camp);
        Add("Growth", "firewood", 260, 110, Firewood);
        Add("Growth", "flame", 170, 230, Flame);
        Add("Growth", "log", 236, 90, Log);
        for (int star = 1; star <= 10; star++) Add("Images/HeroManageUI", $"icon_card_{star}", 60, 72, Card(star));

        void Add(string atlas, string name, int width, int height, Action<Ink> draw) =>
            catalogue.Add(name, new("growth", width, height, canvas => new Stamp(draw).Draw(canvas, width / 2f, 0)), atlas);
    }

    /// <summary>A painted night with a cardboard moon, the boards, and the apron below them.</summary>
    static void Stage(Ink ink)
    {
        // The backdrop is 1040 wide on a canvas of 1016, so its side edges fall outside the
        // picture.
        ink.Mark(Box(-520, 0, 1040, 420, 0), Cloth.Base).Glow(0, 330, 460, Hex("#9A62F0"), 0.7f);
        foreach (var (x, y, size) in ((float, float, float)[])[(-330, 150, 24), (-215, 205, 17), (205, 190, 20), (385, 215, 15)])
            ink.Line(Curve($"{x} 0, {x} {y}"), White.Base.Fade(0.35f), 2.5f).Solid(Star(x, y, 5, size, size * 0.5f), Gold, 3, 2, outline: false);
        // Less bites a smaller circle out of the upper right of the disc, which leaves a crescent.
        ink.Line(Curve("300 0, 300 120"), White.Base.Fade(0.35f), 2.5f)
            .Solid(Oval(300, 152, 40, 40).Less(Oval(320, 140, 34, 34)), "#FFF0B8", 5, 2, outline: false);
        // The remainder varies the heights in a fixed way: hills 0, 1 and 2 get 66, 73 and 94.
        // Squaring keeps the remainder from going negative left of the middle.
        for (int hill = -4; hill <= 4; hill++) ink.Mark(Oval(hill * 130 + 40, 400, 110, 66 + hill * hill * 7 % 30), Hex("#5A4FB0"));
        for (int hill = -4; hill <= 4; hill++) ink.Mark(Oval(hill * 140 - 30, 410, 100, 44 + hill * hill * 5 % 22), Hex("#6F62C8"));

        // Must follow the hills, as the boards and then the apron hide the lower halves of their
        // ovals.
        ink.Solid(Box(-520, 396, 1040, 96, 0), Boards, 0, 5);
        // The lines fan out towards the viewer, 84 apart at the back and 108 at the front. Plank 0
        // runs from x 42 to 54 and plank -1 from -42 to -54.
        for (int plank = -5; plank <= 5; plank++) ink.Line(Curve($"{plank * 84 + 42} 399, {plank * 108 + 54} 490"), Boards.Shade, 3.5f);
        ink.Solid(Box(-520, 490, 1040, 190, 0), "#6B3F63", 0, 0).Solid(Box(-520, 480, 1040, 20, 0), Gold, 5, 3);
        // The box ends at y 486, so just the upper half of each oval is left as the hood of a
        // footlight.
        foreach (int x in (int[])[-440, -150, 150, 440])
            ink.Glow(x, 462, 70, Hex("#FFE9A8"), 0.7f).Solid(Oval(x, 484, 28, 26).And(Box(x - 30, 450, 60, 36, 0)), Gold, 5, 3)
                .Solid(Star(x, 580, 4, 24, 8), "#9A6490", 0, 0, outline: false);
    }

    static void Curtains(Ink ink)
    {
        // Only the left curtain is described; the second pass mirrors it for the right side.
        foreach (bool flip in (bool[])[false, true])
            ink.At(0, 0, () =>
            {
                var drape = Blob("-530 -10!, -352 -10!, -376 140, -462 296!, -444 390, -432 482!, -530 482!");
                ink.Solid(drape, Velvet, 12, 4).Within(drape, () =>
                {
                    // Folds lie 42 apart at the top but only 14 apart at y 296, where the gold
                    // band gathers the cloth.
                    foreach (int fold in (int[])[0, 1, 2])
                        ink.Line(Curve($"{-392 - fold * 42} 0, {-410 - fold * 36} 140, {-476 - fold * 14} 296, {-458 - fold * 22} 482"), Velvet.Shade, 7);
                });
                ink.Solid(Limb(-520, 288, 10, -460, 300, 10), Gold, 4, 2).Solid(Blob("-462 304!, -450 346!, -476 346!"), Gold, 4, 2);
            }, flip: flip);
        // Swags are 192 wide and stand 170 apart, so each overlaps the one before. The gold oval
        // reaches 12 lower than the velvet one and shows as a hem. They come last to cover the
        // tops of both curtains.
        for (int swag = -3; swag <= 3; swag++)
            ink.Solid(Oval(swag * 170, 14, 98, 62), Gold, 4, 2).Solid(Oval(swag * 170, 4, 96, 60), Velvet, 12, 0)
                .Line(Curve($"{swag * 170 - 58} 14, {swag * 170} 34, {swag * 170 + 58} 14"), Velvet.Shade, 5);
    }

    static void Beam(Ink ink)
    {
        // Three cones lie over each other, so the light grows stronger towards the middle. Plus
        // joins cone and floor spot into one shape, which keeps their overlap from being painted
        // twice.
        foreach (int reach in (int[])[220, 180, 140])
            ink.Mark(Blob($"{-reach / 4} 0!, {reach / 4} 0!, {reach} 436!, {-reach} 436!").Plus(Oval(0, 436, reach, reach / 7f)), Hex("#FFE9A8").Fade(0.16f));
    }

    static void Stool(Ink ink) =>
        ink.Solid(Limb(-36, 44, 9, -56, 142, 8), Wood, 4, 2).Solid(Limb(36, 44, 9, 56, 142, 8), Wood, 4, 2).Solid(Box(-46, 98, 92, 12, 4), Wood, 3, 2)
            .Solid(Box(-68, 14, 136, 40, 20), Velvet, 9, 4);

    /// <summary>Its sky is left open, for the window to color.</summary>
    static void Camp(Ink ink)
    {
        // Fixed arithmetic scatters the stars, so they fall in the same places each time. Star 3
        // lands at x -490 + 187 = -303 and y 20 + 57 = 77.
        for (int star = 0; star < 26; star++)
            ink.Mark(Star(-490 + star * 389 % 980, 20 + star * star * 53 % 210, 4, 6 + star % 3 * 4, 2.5f), White.Base.Fade(0.45f + star % 2 * 0.4f));
        ink.Glow(400, 86, 110, Hex("#FFF0B8"), 0.4f).Mark(Oval(400, 86, 40, 40).Less(Oval(420, 74, 35, 35)), Hex("#FFF0B8"));
        for (int fir = -7; fir <= 7; fir++) Fir(ink, fir * 76 + 20, 330, 110 + Math.Abs(fir) * 9 + fir * fir * 13 % 40, Hex("#34407E"));
        // Height grows with the distance from the middle, from about 149 at x -310 to 235 at -490,
        // which frames the clearing. The meadow drawn next covers the feet.
        foreach (int x in (int[])[-490, -400, -310, 330, 420, 500]) Fir(ink, x, 350, Math.Abs(x) * 0.48f, Hex("#27506A"));
        var meadow = Blob("-520 336!, -200 316, 200 316, 520 336!, 520 630!, -520 630!");
        ink.Mark(meadow, Hex("#356B68")).Within(meadow, () =>
        {
            // Goes from the widest pool of firelight to the narrowest, as a wide one drawn later
            // would hide the others.
            foreach (var (reach, color) in ((float, string)[])[(520, "#4F7F62"), (400, "#7C955C"), (270, "#BFA862"), (160, "#EDBE6C")])
                ink.Mark(Oval(0, 470, reach, reach * 0.29f), Hex(color));
        });
        foreach (var (x, y) in ((float, float)[])[(-470, 590), (-210, 596), (190, 590), (470, 596), (-450, 380), (456, 390)])
            ink.Mark(Blob($"{x - 16} {y}!, {x - 20} {y - 22}!, {x - 6} {y - 10}!, {x} {y - 30}!, {x + 7} {y - 10}!, {x + 21} {y - 20}!, {x + 16} {y}!"),
                Hex("#2A5758"));
        ink.Put(Goods.Kettle, 112, 560, 0.6f);
    }

    static void Fir(Ink ink, float x, float foot, float height, SKColor color)
    {
        for (int tier = 0; tier < 3; tier++)
        {
            // Each tier starts 0.27 of the height above the last and is 0.48 tall, so tiers
            // overlap and the top one ends at 1.02 of the height.
            int low = (int)(foot - height * 0.27f * tier), tip = (int)(low - height * 0.48f), half = (int)(height * (0.32f - 0.07f * tier));
            ink.Mark(Blob($"{x - half} {low}!, {x} {tip}!, {x + half} {low}!"), color);
        }
    }

    static void Firewood(Ink ink)
    {
        ink.Solid(Limb(-66, 62, 16, 54, 30, 14), Bark, 6, 3).Solid(Limb(66, 62, 16, -54, 30, 14), Bark, 6, 3);
        // The outer stones come first, so the middle one lies in front. The square lifts the outer
        // ones: y is 64, 76 and 80 from outside to inside.
        foreach (int stone in (int[])[-2, 2, -1, 1, 0]) ink.Solid(Oval(stone * 45, 80 - stone * stone * 4, 27, 19), Stone, 7, 3);
    }

    static void Flame(Ink ink)
    {
        var tongue = Blob("4 10!, 30 66, 44 96!, 58 70!, 74 150, 48 204, 0 216, -50 202, -74 150, -56 92!, -38 112!, -26 60");
        // Scaling pulls the inner flame towards the origin at the top, and its foot rises from 216
        // to about 151. Moving it by 62 afterwards brings the foot back to about 213.
        ink.Solid(tongue, "#FF6B3D", 0, 0, outline: false)
            .Mark(tongue.Scaled(0.72f, 0.7f).Moved(0, 62), Hex("#FFB23F")).Mark(Blob("0 128!, 28 182, 0 210, -28 182"), Hex("#FFF3B8"));
    }

    static void Log(Ink ink) =>
        ink.Solid(Box(-108, 12, 204, 66, 30), Bark, 12, 4).Line(Curve("-84 34, -50 31, -20 35"), Bark.Shade, 4)
            .Line(Curve("-30 56, 10 53, 48 57"), Bark.Shade, 4)
            .Solid(Oval(86, 45, 22, 33), Cut, 4, 2).Line(Oval(86, 45, 10, 17), Cut.Shade, 3.5f);

    /// <summary>
    /// Halving drops the remainder: star 1 takes color 0, stars 2 and 3 color 1, star 10 color 5.
    /// As a parameter, star is kept separately for each card, while the variable of the calling
    /// loop would be shared by all of them.
    /// </summary>
    static Action<Ink> Card(int star) => ink => ink.Solid(Box(-22, 8, 44, 56, 9), StarCards[star / 2], 7, 3).Mark(Star(0, 36, 5, 16, 8), White.Base);
}
