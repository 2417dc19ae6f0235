using Baker.Art.Core;
using Baker.Art.Interface;
using Baker.Art.Packing;
using SkiaSharp;
using static Baker.Art.Shelves.IconShelf;

namespace Baker.Art.Shelves;

/// <summary>What lies on the large cards besides frame and portrait, and the grass and the fan of the beaten band.</summary>
static class BattleShelf
{
    const string Battle = "Images/PreBattleFrame";
    const int CardWidth = 200, CardHeight = 244, Rim = 9;

    public static void Fill(Catalogue catalogue)
    {
        var (plain, golden) = (Foot(golden: false), Foot(golden: true));
        foreach (var (number, foot) in ((Drawing[])[golden, plain, plain, golden]).Index()) catalogue.Add($"cardmask_{number}", foot, HeroItems);
        catalogue.Add("battle_herocard_mask_0", golden, Battle, Battle + "/battle_herocard_mask");
        catalogue.Add("battle_herocard_mask_1", plain, Battle, Battle + "/battle_herocard_mask");
        catalogue.Add("laurel", Drawing.Of(new(Laurel, weight: 0.8f), "kit", 104), "Kit");
        catalogue.Add("half_step", Drawing.Of(new(HalfStep), "kit", 56), "Kit");
        catalogue.Add("fan", Drawing.Of(new(Fan), "kit", 190), "Kit");
        catalogue.Add("grass", new("kit", 920, 110, canvas => new Stamp(Grass).Draw(canvas, 460, 70)), "Kit");
    }

    /// <summary>A halo in the grade's color, which stands out round a card.</summary>
    public static Drawing Outline(int grade)
    {
        const int Reach = 24, Side = 100;
        return new("kit", Side + 2 * Reach, Side + 2 * Reach, canvas =>
        {
            using var halo = Ink.Fill(Skin.Rarity[grade].Light);
            halo.MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Solid, 5);
            canvas.DrawPath(Shape.Box(Reach - 9, Reach - 9, Side + 18, Side + 18, 35), halo);
        })
        { Slice = new(64, 64, 64, 64), Outset = new(Reach, Reach, Reach, Reach) };
    }

    /// <summary>Shades the lower end of a portrait, so that what is written there can be read.</summary>
    static Drawing Foot(bool golden) => new("kit", CardWidth, CardHeight, canvas =>
    {
        var dark = golden ? Skin.Ink.Mix(Skin.Coral.Lip, 0.4f) : Skin.Ink;
        using var shade = new SKPaint
        {
            IsAntialias = true,
            Shader = SKShader.CreateLinearGradient(new(0, 158), new(0, 222), [dark.Fade(0), dark.Fade(0.88f)], SKShaderTileMode.Clamp),
        };
        canvas.DrawPath(Shape.Box(Rim - 2, Rim, CardWidth - 2 * Rim + 4, CardHeight - 2 * Rim + 2, 19), shade);
        if (!golden) return;
        foreach (var (x, y, size) in ((float, float, float)[])[(24, 150, 10), (178, 132, 12), (166, 162, 7)])
            canvas.DrawPath(Shape.Star(x, y, 4, size, size / 3), Ink.Fill(Skin.Sun.Light));
    });

    /// <summary>For a card's lower left corner: it grows up the side.</summary>
    static void Laurel(Ink ink)
    {
        foreach (var (x, y, lean) in ((float, float, float)[])[(-22, -36, 4), (-29, -8, -28), (-24, 18, -48), (-8, 38, -76)])
            ink.Solid(Shape.Oval(x, y, 10, 20, lean), Hues.Gold, 5, 2);
        ink.Solid(Shape.Oval(10, 42, 9, 9), Hues.Red, 3, 2);
    }

    /// <summary>A large leaf on its stalk, which points down.</summary>
    static void Fan(Ink ink)
    {
        ink.Solid(Shape.Box(-5, 10, 10, 70, 5), Hues.Wood, 3, 2)
            .Solid(Shape.Blob("0 -78!, 34 -52, 46 -10, 28 22, 0 24!, -28 22, -46 -10, -34 -52"), Hues.Green, 10, 4)
            .Line(Shape.Curve("0 22, 0 -60"), Hues.Green.Shade, 4);
        foreach (int y in (int[])[-30, -8, 14]) ink.Line(Shape.Curve($"-24 {y - 20}!, 0 {y}!, 24 {y - 20}!"), Hues.Green.Shade, 3);
    }

    /// <summary>High enough to hide the legs of those who sit in it. All blades lean one way.</summary>
    static void Grass(Ink ink)
    {
        var bank = Shape.Box(-446, -26, 892, 60, 26);
        for (int blade = 0; blade < 29; blade++)
        {
            int x = -420 + blade * 30, tip = -42 - blade * 7 % 17;
            bank = bank.Plus(Shape.Blob($"{x - 16} -14!, {x - 6} -32, {x + 10} {tip}!, {x + 10} -30, {x + 16} -14!"));
        }
        ink.Solid(bank, Hues.Green, 8, 3);
    }

    static void HalfStep(Ink ink) => ink.Solid(Shape.Box(-30, -11, 60, 22, 8).Plus(Shape.Box(-11, -30, 22, 60, 8)), Hues.Gold, 7, 3);
}
