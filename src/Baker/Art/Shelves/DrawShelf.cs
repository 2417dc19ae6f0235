/*
 * Draws two capsule machines with their capsules, plinths and card backs, and enters them in one
 * atlas. A machine is made of layers: the dome lies behind the capsules, and Machine paints what
 * lies in front of them. The local AddMachinePart gives these layers one size, foot and scale. The
 * versions for heroes and for gear share their drawing methods and differ in colors, in the crest,
 * and in what a capsule shows.
 */
using Baker.Art.Core;
using Baker.Art.Interface;
using Baker.Art.Packing;
using Baker.Art.World;
using SkiaSharp;
using static Baker.Art.Core.Shape;

namespace Baker.Art.Shelves;

/// <summary>The capsule machines, distant cousins of the Gildwerk, with their plinth in the clouds and the backs of their cards.</summary>
static class DrawShelf
{
    const string Atlas = "Images/draw", Sheet = "draw";
    /// <summary>
    /// At this scale the star's tip, 414 + 30 = 444 above the foot, lies at 730 - 444 * 1.6, about
    /// 20 below the picture's upper edge. A much larger scale would cut it off.
    /// </summary>
    const float MachineScale = 1.6f;

    static readonly Tone Brass = "#F2B64A", Iron = "#4B3D6E", Yolk = "#FFCB3D";
    static readonly Tone[] Shells = ["#FF7466", "#5CC3F5", "#FFCB3D", "#7BD65B", "#B074F5", "#FF8FB0"];

    public static void Fill(Catalogue catalogue)
    {
        // The same oval as the glass that Machine outlines, so both must change together.
        AddMachinePart("dome", new(ink => ink.Solid(Oval(0, -260, 118, 112), "#D8F2FC", 0, 0)));
        AddMachinePart("machine_heroes", Machine("#E8505F", Star(0, -414, 5, 30, 15)));
        AddMachinePart("machine_gear", Machine("#3FA9A0", Cog(0, -414, 8, 28, 20)));
        // The place of a color in Shells becomes the number in the names, so a new order would
        // recolor existing names.
        foreach (var (index, shell) in Shells.Index())
        {
            catalogue.Add($"capsule_heroes_{index}", new(Sheet, 88, 88, canvas => Capsule(canvas, shell, alive: true)), Atlas);
            catalogue.Add($"capsule_gear_{index}", new(Sheet, 88, 88, canvas => Capsule(canvas, shell, alive: false)), Atlas);
        }
        catalogue.Add("plinth_heroes", new(Sheet, 1080, 260, canvas => Plinth(canvas, "#8E6AE8")), Atlas);
        catalogue.Add("plinth_gear", new(Sheet, 1080, 260, canvas => Plinth(canvas, "#5B95DC")), Atlas);
        catalogue.Add("back_0", new(Sheet, 420, 508, canvas => Back(canvas, Skin.Plum.Light, Skin.Plum.Lip)), Atlas);
        catalogue.Add("back_1", new(Sheet, 420, 508, canvas => Back(canvas, SKColor.Parse("#F3C4FF"), SKColor.Parse("#E08BFF"))), Atlas);
        catalogue.Add("back_2", new(Sheet, 420, 508, canvas => Back(canvas, SKColor.Parse("#FFE9A8"), Yolk.Base)), Atlas);

        // All of one size and with their feet at one place, so that they fit onto each other.
        void AddMachinePart(string name, Stamp stamp) =>
            catalogue.Add(name, new(Sheet, 540, 750, canvas => stamp.Draw(canvas, 270, 730, MachineScale)), Atlas);
    }

    /// <summary>Everything that lies in front of the capsules.</summary>
    static Stamp Machine(Tone paint, SKPath crest) => new(ink =>
    {
        // From back to front: the body and the brass band come after the glass and hide its lower
        // edge, which lies at -260 + 112 = -148.
        ink.Solid(Blob("-116 -6, -96 -40, 96 -40, 116 -6, 100 6, -100 6"), Brass, 8, 4)
            .Mark(Blob("58 -344, 92 -300, 102 -244, 88 -244, 78 -296, 46 -332"), SKColors.White.Fade(0.8f))
            .Mark(Oval(-70, -320, 10, 24, 32), SKColors.White.Fade(0.7f))
            .Line(Oval(0, -260, 118, 112), Ink.Outline, 5)
            .Solid(Box(-24, -396, 48, 28, 9), Brass, 6, 4).Solid(crest, "#FFE27A", 6, 4)
            .Solid(Blob("-108 -170, -94 -36, 94 -36, 108 -170, 0 -164"), paint, 20, 6)
            .Solid(Blob("-122 -180, 0 -172, 122 -180, 124 -156, 0 -142, -124 -156"), Brass, 7, 4);
        // Pupils and glints are shifted to the same side in both eyes, so the two look one way.
        // The cheeks are scaled instead, 46 * 1.55 or about 71 to either side, and stay
        // symmetrical.
        foreach (float x in (float[])[-46, 46])
            ink.Solid(Oval(x, -112, 23, 23), "#FFF7EA", 5, 0).Mark(Oval(x + 2, -112, 11, 13), Ink.Outline).Mark(Oval(x + 6, -117, 4, 4.5f), SKColors.White)
                .Mark(Oval(x * 1.55f, -82, 12, 7), SKColor.Parse("#FFB0B8").Fade(0.8f));
        ink.Solid(Blob("-40 -82!, 0 -77, 40 -82!, 28 -54, 0 -46, -28 -54"), Iron, 0, 0).Mark(Oval(0, -56, 17, 8), SKColor.Parse("#FF8FA3"))
            .Solid(Oval(0, -98, 9, 8), Brass, 3, 2)
            .Rope(Curve("106 -112, 134 -112, 140 -140"), Iron, 11).Solid(Oval(141, -150, 15, 15), Yolk, 5, 3);
    });

    static void Capsule(SKCanvas canvas, Tone shell, bool alive)
    {
        // Moves the origin to the middle of the 88 pixels; the Restore below undoes it for
        // whatever is drawn next.
        canvas.Save();
        canvas.Translate(44, 44);
        canvas.DrawCircle(0, 0, 41, Ink.Fill(Ink.Outline));
        canvas.DrawCircle(0, 0, 35.5f, Ink.Fill(SKColor.Parse("#F6FBFF")));
        // Angles run clockwise from the right, and the fill ends at a straight chord. From 12 to
        // 168 degrees the chord lies 35.5 * sin 12, about 7, below the middle, which leaves room
        // for the eyes; from 0 to 180 it halves the capsule.
        canvas.DrawArc(new(-35.5f, -35.5f, 35.5f, 35.5f), alive ? 12 : 0, alive ? 156 : 180, useCenter: false, Ink.Fill(shell.Base));
        if (alive)
            foreach (float x in (float[])[-11, 11]) canvas.DrawOval(x, -7, 4.4f, 6, Ink.Fill(Ink.Outline));
        else
        {
            canvas.DrawPath(Cog(0, 0, 7, 19, 13), Ink.Fill(Iron.Base));
            canvas.DrawCircle(0, 0, 6, Ink.Fill(Yolk.Base));
        }
        canvas.Restore();
    }

    /// <summary>Its top, on which one stands, is 90 below the picture's upper edge.</summary>
    static void Plinth(SKCanvas canvas, Tone tone)
    {
        // The upper discs are centered at Floor - 6 = 90. All heights count from here, so the
        // plinth and its clouds move together.
        const float Floor = 96;
        SKColor glow = tone.Base, pale = glow.Mix(SKColors.White, 0.62f), deep = glow.Mix(Skin.Night, 0.55f);
        foreach (var (x, y, width, seed) in ((float, float, float, int)[])[(130, 24, 210, 5), (950, 20, 220, 9), (310, 78, 170, 14), (790, 82, 190, 17)])
            Puff.Draw(canvas, x, Floor + y, width, width * 0.38f, 6, seed, pale.Mix(SKColors.White, 0.5f), pale.Mix(glow, 0.35f), pale.Mix(SKColors.White, 0.75f));
        canvas.DrawOval(540, Floor + 30, 292, 70, Ink.Fill(Skin.Ink.Fade(0.25f)));
        // From the bottom up: each disc hides most of the one before, and what still shows becomes
        // outline, side and rim. The first is 6 larger each way than the second, for the outline.
        foreach (var (y, across, down, color) in ((float, float, float, SKColor)[])
            [(20, 272, 66, Skin.Ink), (16, 266, 60, deep), (-6, 266, 60, glow), (-8, 242, 51, pale), (-6, 236, 47, glow.Mix(pale, 0.5f))])
            canvas.DrawOval(540, Floor + y, across, down, Ink.Fill(color));
    }

    static void Back(SKCanvas canvas, SKColor line, SKColor cog)
    {
        canvas.DrawPath(Box(10, 10, 400, 488, 48), Ink.Fill(Ink.Outline));
        canvas.DrawPath(Box(20, 20, 380, 468, 40), Ink.Fill(Skin.Plum.Lip));
        // It is 18 shorter than the layer beneath, which shows as a lip along the lower edge.
        canvas.DrawPath(Box(20, 20, 380, 450, 40), Ink.Fill(Skin.Plum.Lip.Mix(Skin.Plum.Light, 0.45f)));
        canvas.DrawPath(Box(46, 46, 328, 398, 26), Ink.Stroke(line, 9));
        foreach (float x in (float[])[90, 330])
            foreach (float y in (float[])[92, 398]) canvas.DrawPath(Star(x, y, 4, 24, 7), Ink.Fill(line));
        // Centered on the face, 20 + 450 / 2 = 245, and not on the whole picture, whose middle is
        // 254.
        canvas.DrawPath(Cog(210, 245, 9, 112, 86), Ink.Fill(cog));
        canvas.DrawPath(Star(210, 247, 5, 58, 28), Ink.Fill(line.Mix(SKColors.White, 0.6f)));
    }
}
