/*
 * Draws hair in two passes around the skull's centre, so that head and trunk can go between them:
 * Behind lays the large locks, Front the fringe and whatever stands up from the crown. Both choose
 * fixed outlines by the spec's Hair, and Front also by its Fringe. Cap supplies the fringe outline
 * to Front and to the shadow that Faces.DrawSkull paints on the brow, so the two keep the same
 * shape.
 */
using Baker.Art.Core;
using static Baker.Art.Core.Colors;

namespace Baker.Art.Figures;

/// <summary>Hair around the skull's centre: Front lies over the face, Behind is behind the trunk.</summary>
public static class Hairs
{
    /// <summary>
    /// Returns null for a fringe without an outline; callers must test for it and then draw neither
    /// fringe nor shadow.
    /// </summary>
    public static string? Cap(Fringe f) => f switch
    {
        Fringe.Soft =>
            "-88 30!, -97 -14, -74 -72, -12 -98, 54 -84, 88 -38, 90 16!, 76 -12, 64 -4!, 46 -24, 22 -2!, 8 -24, -22 2!, -36 -16, -56 6, -64 42!, -78 26",
        Fringe.Spikes => "-84 38!, -98 -10, -80 -66, -20 -98, 50 -88, 88 -44, 92 8!, 74 -24, 66 0!, 50 -28, 36 2!, 20 -26, 2 4!, -14 -24, -34 8!, -46 -12, -58 14, -62 44!, -74 22",
        Fringe.Part => "-88 48!, -97 -8, -76 -70, -14 -99, 54 -84, 88 -40, 92 30!, 78 14, 66 -22, 36 -52!, 4 -30, -30 -6, -54 12, -66 46!, -78 36",
        Fringe.Blunt => "-90 44!, -97 -10, -74 -72, -12 -98, 54 -84, 88 -38, 93 14, 84 60!, 74 30, 72 -4!, 56 -7, 52 -14!, 46 -6, 12 -5, 6 -13!, 0 -5, -28 -3, -34 -12!, -38 -2, -52 0!, -54 36, -68 72!, -84 50",
        Fringe.Swept => "-86 34!, -98 -12, -76 -72, -14 -99, 56 -86, 90 -36, 94 10, 80 44!, 78 12, 64 -2, 44 -8, 38 -18!, 30 -8, 6 -14, -18 -28, -34 -46!, -42 -18, -58 14, -66 46!, -80 30",
        _ => null,
    };

    public static void Front(Ink ink, FigureSpec spec)
    {
        // Without a cap outline the method ends here, so the spikes, buns and tuft below are left
        // out too.
        if (spec.Hair == Hair.None || Cap(spec.Fringe) is not { } outline) return;
        Tone hair = spec.Colors.Hair;
        using var cap = Shape.Blob(outline);
        ink.Solid(cap, hair, 11, 4);
        // Strands and shine are clipped to the cap, because their ends may run past its jagged
        // lower edge.
        ink.Within(cap, () =>
        {
            ink.Line(Shape.Curve("47 -20, 44 -44, 30 -64"), hair.Shade, 3.5f).Line(Shape.Curve("-34 -14, -42 -40, -36 -60"), hair.Shade, 3.5f)
                .Line(Shape.Curve("70 -22, 72 -40, 64 -58"), hair.Shade, 3.5f);
            ink.Detail(() =>
            {
                foreach (var strand in (string[])["-20 -30, -24 -56, -14 -76", "10 -30, 12 -58, 4 -80", "30 -34, 34 -56, 26 -76", "-56 -20, -60 -44, -50 -62"])
                    ink.Line(Shape.Curve(strand), hair.Shade.Fade(0.7f), 2.2f);
            });
            Ring(ink, hair, -66, -36, 66);
        });
        // The tuft is filled without an outline and then lined along its top only, so no line
        // separates it from the cap below.
        if (spec.Hair is Hair.Spiky or Hair.Mane)
            ink.Solid(Shape.Blob("-40 -84, -26 -112, -4 -124!, -6 -104, 20 -122, 46 -122!, 34 -102, 62 -104!, 50 -78, 0 -66"), hair, 8, 3, line: 0)
               .Line(Shape.Curve("-40 -86!, -26 -112, -4 -124!, -6 -104, 20 -122, 46 -122!, 34 -102, 62 -104!, 54 -84"), hair.Line);
        if (spec.Hair is Hair.Buns)
            foreach (float x in (float[])[-56, 52])
                ink.Solid(Shape.Oval(x, -92, 30, 28), hair, 10, 4).Line(Shape.Curve($"{x - 12} -88, {x} -100, {x + 12} -90"), hair.Shade, 4);
        // The or belongs to the hat pattern, so this reads as Crop and one of the three hats. The
        // tuft rises to y -120, where other headwear may sit.
        if (spec.Hair is Hair.Crop && spec.Hat is Hat.None or Hat.Horns or Hat.Ribbon)
            ink.Solid(Shape.Blob("-10 -92, -2 -116, 22 -120!, 16 -106, 20 -92"), hair, 4, 2);
    }

    /// <summary>The band of light that makes a flat shape read as hair.</summary>
    static void Ring(Ink ink, Tone hair, float left, float y, float right)
    {
        // Two arcs with a gap read as a shine. For -66, -36 and 66 the first ends at x -6.6 and
        // the second starts at 14.5.
        ink.Line(Shape.Curve($"{left} {y - 4}, {left * 0.55f} {y - 24}, {left * 0.1f} {y - 31}"), hair.Light.Fade(0.85f), 8);
        ink.Line(Shape.Curve($"{right * 0.22f} {y - 31}, {right * 0.45f} {y - 28}"), hair.Light.Fade(0.85f), 8);
    }

    public static void Behind(Ink ink, FigureSpec spec)
    {
        Tone hair = spec.Colors.Hair;
        // The copy has its base moved 45 percent towards the shade, so back hair looks deeper than
        // the fringe; the spec's own tone stays unchanged.
        hair = hair with { Base = hair.Base.Mix(hair.Shade, 0.45f) };
        void Lock(string p, float depth = 12) => ink.Solid(Shape.Blob(p), hair, depth, 3);
        // Styles without a case, such as None and Buns, draw nothing here; buns are made wholly in
        // Front.
        switch (spec.Hair)
        {
            case Hair.Bob: Lock("-60 -70, 60 -70, 92 -10, 96 44, 74 72!, 40 60, 0 66, -48 66, -84 76!, -104 40, -94 -20"); break;
            case Hair.Long:
                Lock("-60 -70, 60 -70, 92 -10, 88 60, 74 120!, 50 104, 34 142!, 6 120, -22 152!, -44 126, -74 146!, -92 104, -108 112!, -100 40, -94 -20");
                ink.Line(Shape.Curve("-84 50, -82 90, -72 120"), hair.Line, 3).Line(Shape.Curve("-50 70, -48 100, -40 122"), hair.Line, 3);
                break;
            case Hair.TwinTails:
                Lock("-70 -50, -108 -72, -146 -50, -156 10, -142 64, -118 98!, -118 56, -100 70!, -98 20, -84 -14", 14);
                Lock("68 -52, 100 -74, 132 -54, 140 0, 128 50, 108 84!, 106 44, 90 54!, 90 10, 78 -14", 14);
                // The ties come after the tails to hide where they begin.
                foreach (float x in (float[])[-80, 78]) ink.Solid(Shape.Oval(x, -46, 13, 15), spec.Colors.Trim, 5, 2);
                break;
            case Hair.Ponytail:
                Lock("-44 -74, -84 -120, -132 -136, -186 -184!, -186 -126, -206 -76, -196 -24, -170 4, -154 42!, -134 4, -104 -8, -74 -30", 15);
                // Two lighter patches, the smaller on top, give the tail its glow. The first is
                // mixed from the hair colour; the second is a fixed yellow whatever the hair.
                ink.Mark(Shape.Blob("-84 -76, -126 -108, -170 -142!, -170 -98, -182 -58, -160 -16!, -140 -44, -108 -48"),
                    hair.Base.Mix(Hex("#FFC04D"), 0.55f));
                ink.Mark(Shape.Blob("-96 -70, -126 -88, -150 -98!, -150 -74, -154 -50!, -132 -62"), Hex("#FFD36B"));
                ink.Solid(Shape.Oval(-76, -72, 15, 17), spec.Colors.Trim, 5, 2);
                break;
            case Hair.Spiky: Lock("-40 -80, -84 -90, -116 -84!, -98 -58, -130 -40!, -104 -22, -126 8!, -96 10, -106 44!, -60 40, 40 40, 90 20"); break;
            case Hair.Mane:
                Lock("-30 -90, -80 -104!, -84 -84, -124 -72!, -110 -48, -144 -20!, -114 -8, -140 40!, -104 36, -112 84!, -72 64, -50 92!, 0 70, 60 82!, 74 52, 104 54!, 92 16, 112 -10!, 90 -40");
                break;
            case Hair.Fluffy:
                Lock("-50 -80, -96 -76, -112 -38, -126 0, -108 36, -98 70, -58 76, -20 84, 30 76, 70 76, 98 52, 96 14, 108 -20, 88 -62, 40 -90");
                break;
            case Hair.Crop: Lock("-70 -50, -94 -20, -92 26, -70 46!, -20 40, 60 20, 70 -40"); break;
        }
    }
}
