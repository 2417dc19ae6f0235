/*
 * Draws a head as layered vector shapes in coordinates whose origin is the skull's centre, with y
 * growing downwards. DrawSkull lays the base, the fringe's shadow, blush, nose and skin marks;
 * Draw then adds eyes, brows, worn extras and mouth, so the skull has to come first or it would
 * cover them. Nothing is kept between calls: FigureSpec and Mood decide the picture, and the order
 * of the ink calls decides what lies on top. Beard and Moustache are separate layers for the
 * caller to place.
 */
using Baker.Art.Core;
using SkiaSharp;
using static Baker.Art.Core.Colors;

namespace Baker.Art.Figures;

/// <summary>Skull and features, around the skull's centre. The figure's Look shifts the features: 0 is a front view, 30 nearly a profile.</summary>
public static class Faces
{
    /// <summary>
    /// Closed outline as x y pairs, from the crown at y -78 round to the chin at y 69. The feature
    /// offsets here, the fringes in Hairs and the hats are plain numbers in the same frame, so a
    /// new outline does not move them along.
    /// </summary>
    public const string Skull = "0 -78, 54 -62, 79 -18, 76 26, 48 58, 10 69, -34 62, -70 36, -81 -8, -56 -60";
    static readonly SKColor Blush = Hex("#FF7A7A"), Gum = Hex("#6B2338"), TongueRed = Hex("#FF7F86");

    public static void DrawSkull(Ink ink, FigureSpec spec)
    {
        Tone skin = spec.Colors.Skin;
        using var skull = Shape.Blob(Skull);
        // The skull itself stays in place whatever Look is; only the features painted on it slide
        // sideways.
        ink.Solid(skull, skin, depth: 10, rim: 0);
        // The fringe throws a shadow on the brow.
        if (spec.Hair != Hair.None && Hairs.Cap(spec.Fringe) is { } fringe)
            ink.Within(skull, () => ink.Mark(Shape.Blob(fringe).Moved(-3, 9), skin.Shade.Fade(0.7f)));
        // Look is added to the x of each feature. With Look 30 the left cheek moves from -50 to
        // -20 and the right one from 47 to 77, where the clip to the skull trims it.
        float x = spec.Look;
        if (spec.Eyes != Eyes.Lights)
            ink.Within(skull, () => ink.Mark(Shape.Oval(x - 50, 36, 15, 9), Blush.Fade(0.34f)).Mark(Shape.Oval(x + 47, 34, 11, 9), Blush.Fade(0.34f)));
        ink.Detail(() => ink.Line(Shape.Curve($"{x + 4} 27, {x + 9} 30, {x + 5} 33"), skin.Shade, 3.4f));
        Marks(ink, spec, x, skin);
    }

    static void Marks(Ink ink, FigureSpec spec, float x, Tone skin)
    {
        // Extra is a set of flags, so one face can carry several marks at once, and later ones lie
        // over earlier ones.
        bool Has(Extra e) => spec.Extra.HasFlag(e);
        if (Has(Extra.Freckles))
            foreach (var (dx, dy) in ((int, int)[])[(-52, 28), (-42, 34), (-56, 37), (42, 28), (52, 34)])
                ink.Mark(Shape.Oval(x + dx, dy, 3, 2.8f), skin.Shade.Mix(Gum, 0.3f));
        if (Has(Extra.Plaster))
            ink.At(x - 46, 36,
                () => ink.Mark(Shape.Box(-15, -6, 30, 12, 6), Hex("#FFF3DC")).Mark(Shape.Box(-5, -6, 10, 12, 1), Hex("#F2B98C")), -24);
        if (Has(Extra.Scar)) ink.Line(Shape.Curve($"{x + 20} -26, {x + 30} 0, {x + 28} 34"), skin.Shade.Mix(Gum, 0.35f), 4);
        // A triangle on each cheek: the upper corners are 9 to either side of 52, while the tip is
        // at 48, so both tips lean 4 units towards the nose.
        if (Has(Extra.Paint))
            foreach (int s in (int[])[-1, 1]) ink.Mark(Shape.Blob($"{x + s * 52 - 9} 26!, {x + s * 52 + 9} 26!, {x + s * 48} 52!"), spec.Accent.Base);
        if (Has(Extra.Wrinkles))
            ink.Line(Shape.Curve($"{x - 50} 20, {x - 56} 26, {x - 50} 34"), skin.Shade, 3)
                .Line(Shape.Curve($"{x + 48} 20, {x + 54} 26, {x + 48} 34"), skin.Shade, 3);
    }

    public static void Draw(Ink ink, FigureSpec spec, Mood mood)
    {
        // The iris follows the figure's palette: hair shade, moved 55 percent towards the accent.
        SKColor iris = Tone.Of(spec.Colors.Hair).Shade.Mix(spec.Accent.Base, 0.55f);
        // A visor replaces the whole face. It has its own mouth line, so brows, extras and the
        // spec's mouth are skipped.
        if (spec.Eyes == Eyes.Visor) { Visor(ink, spec, mood); return; }
        // Past a Look of 8 either way, turn narrows the right eye to suggest perspective: Look 30
        // gives (30 - 8) * 0.1 = 2.2, so its half width falls from 12.6 to 10.4 before EyeSize
        // scales it.
        float x = spec.Look, k = spec.EyeSize, turn = MathF.Max(0, MathF.Abs(x) - 8) * 0.1f;
        // Lamp eyes also end the face here, without brows, extras or mouth.
        if (spec.Eyes == Eyes.Lights) { Lights(ink, x, spec.Accent, mood); return; }
        if (spec.Eyes != Eyes.None)
        {
            // Eye has no case for Wink, so it is split here: the left eye is passed as Shut and
            // the right one as Round. The last argument is the side, -1 left and 1 right, which
            // mirrors slants and lashes.
            Eye(ink, x - 29, 13, 12.6f * k, 18 * k, iris, spec.Eyes == Eyes.Wink ? Eyes.Shut : spec.Eyes, mood, -1);
            Eye(ink, x + 29, 13, (12.6f - turn) * k, 17.8f * k, iris, spec.Eyes == Eyes.Wink ? Eyes.Round : spec.Eyes, mood, 1);
            Brows(ink, spec, x, mood);
        }
        if (spec.Extra.HasFlag(Extra.Glasses))
            foreach (int s in (int[])[-1, 1])
                ink.Line(Shape.Oval(x + s * 29, 15, 23, 22), Ink.Outline, 4.6f).Mark(Shape.Oval(x + s * 29 + 8, 6, 4, 7, 30), SKColors.White.Fade(0.6f));
        // The rims are 23 wide around x - 29 and x + 29, so they end 6 from the middle; a bridge
        // from -7 to 7 just overlaps both.
        if (spec.Extra.HasFlag(Extra.Glasses)) ink.Line(Shape.Curve($"{x - 7} 12, {x} 9, {x + 7} 12"), Ink.Outline, 4.6f);
        if (spec.Extra.HasFlag(Extra.Monocle))
            ink.Line(Shape.Oval(x + 29, 13, 22, 23), Hex("#F2B64A"), 5)
                .Line(Shape.Curve($"{x + 44} 30, {x + 50} 52, {x + 44} 66"), Hex("#F2B64A"), 3);
        // i takes only -1 and 1. The two whiskers of a side start at y 33 and 39 and end at 27 and
        // 45, so they fan outwards.
        if (spec.Extra.HasFlag(Extra.Whiskers))
            foreach (int s in (int[])[-1, 1])
                for (int i = -1; i < 2; i += 2) ink.Line(Shape.Curve($"{x + s * 44} {36 + i * 3}, {x + s * 66} {36 + i * 9}"), Ink.Outline, 3);
        // The muzzle covers y 25 to 59 and the mouth sits at 42, so it must be painted before
        // DrawMouth.
        if (spec.Extra.HasFlag(Extra.Muzzle))
            ink.Mark(Shape.Oval(x - 11, 42, 21, 17), Hex("#FFEBC8")).Mark(Shape.Oval(x + 15, 42, 20, 17), Hex("#FFEBC8"))
                .Mark(Shape.Blob($"{x - 10} 22, {x + 14} 22, {x + 2} 36"), Hex("#7A3038"));
        DrawMouth(ink, x + 3, 42, spec.Mouth, mood);
    }

    static void Brows(Ink ink, FigureSpec spec, float x, Mood mood)
    {
        if (spec.Brow == Brow.None || mood == Mood.Hurt) return;
        SKColor c = Tone.Of(spec.Colors.Hair).Line.Mix(Ink.Outline, 0.4f);
        // A positive slope lowers the inner ends and lifts the outer ones: Cross, with 8, moves
        // them 6.4 each way and frowns, while a negative slope gives a worried tilt. A negative
        // lift moves the whole brow up.
        var (width, slope, lift) = spec.Brow switch
        {
            Brow.Bold => (9f, 3f, 0f),
            Brow.Worried => (5f, -7f, -2f),
            Brow.Raised => (5f, -2f, -6f),
            Brow.Cross => (8f, 8f, 3f),
            _ => (5f, 0f, 0f),
        };
        foreach (int s in (int[])[-1, 1])
        {
            // Raised lifts the right brow by another 7, so it sits at y -25 and the left one at
            // -18.
            float up = spec.Brow == Brow.Raised && s == 1 ? -7 : 0, cx = x + s * 29, y = -12 + lift + up;
            ink.Line(Shape.Curve($"{cx - s * 13} {y + slope * 0.8f}, {cx} {y - 3}, {cx + s * 13} {y - slope * 0.8f}"), c, width);
        }
    }

    /// <summary>
    /// Draws one eye around (x, y) with half axes rx and ry. Mood is tested before kind, so Hurt
    /// and Blink override any style, and each special style returns before the general eye with
    /// iris and lid is built.
    /// </summary>
    public static void Eye(Ink ink, float x, float y, float rx, float ry, SKColor iris, Eyes kind, Mood mood, int side)
    {
        var dark = Ink.Outline;
        if (mood == Mood.Hurt)
        {
            // The tip of the wedge points away from the nose: d is 9 for the left eye, giving a
            // "<", and -9 for the right, giving a ">".
            float d = side * -9;
            ink.Line(Shape.Curve($"{x + d} {y - 9}!, {x - d} {y + 1}!, {x + d} {y + 11}!"), dark, 5);
            return;
        }
        if (mood == Mood.Blink || kind is Eyes.Shut)
        {
            ink.Line(Shape.Curve($"{x - rx - 2} {y + 2}, {x} {y + 9}, {x + rx + 2} {y + 2}"), dark, 5);
            return;
        }
        if (kind == Eyes.Happy)
        {
            ink.Line(Shape.Curve($"{x - rx - 1} {y + 8}, {x} {y - 6}, {x + rx + 1} {y + 8}"), dark, 5.6f);
            return;
        }
        if (kind == Eyes.Dot)
        {
            ink.Mark(Shape.Oval(x, y + 2, rx * 0.66f, ry * 0.66f), dark).Mark(Shape.Oval(x + 2, y - 3, 3.2f, 3.8f), SKColors.White);
            return;
        }
        if (kind == Eyes.Wide)
        {
            using var white = Shape.Oval(x, y - 1, rx * 1.28f, ry * 1.08f);
            ink.Mark(white, SKColors.White).Line(white, dark, 4.2f).Mark(Shape.Oval(x + 3, y + 1, rx * 0.62f, ry * 0.6f), dark)
                .Mark(Shape.Oval(x + 6, y - 5, 3.4f, 4), SKColors.White);
            return;
        }
        using var eye = Shape.Oval(x, y, rx, ry);
        // The lid is the height at which the eye is cut off. For y 13 and ry 18 it is about 1.8
        // for Keen and 8 for Sleepy; other styles get -7, just above the oval's top at -5, so
        // nothing is lost.
        float lid = kind switch { Eyes.Keen => y - ry * 0.62f, Eyes.Sleepy => y - ry * 0.28f, _ => y - ry - 2 };
        float slope = kind == Eyes.Keen ? side * -4.5f : kind == Eyes.Sleepy ? side * 2 : 0;
        // The cutting shape reaches 30 to each side and 40 down, so an EyeSize above roughly 2.2
        // would lose the eye's lower edge. Round skips the cut, and open is then the very same
        // path object as eye.
        using var open =
            kind == Eyes.Round ? eye : eye.And(Shape.Blob($"{x - 30} {lid - slope}!, {x + 30} {lid + slope}!, {x + 30} {y + 40}!, {x - 30} {y + 40}!"));
        ink.Mark(open, dark);
        // The clip is needed because the iris is centred low and reaches 1.18 ry below the middle,
        // past the rim of the oval.
        ink.Within(open, () =>
        {
            ink.Mark(Shape.Oval(x, y + ry * 0.52f, rx * 0.86f, ry * 0.66f), iris);
            ink.Mark(Shape.Oval(x, y + ry * 0.84f, rx * 0.66f, ry * 0.36f), iris.Mix(SKColors.White, 0.5f));
            ink.Mark(Shape.Oval(x, y - ry * 0.1f, rx * 0.45f, ry * 0.42f), dark);
        });
        // The highlight shrinks with a narrow eye: an rx of 10.4 scales it by 0.87. Styles with a
        // lid get a smaller one that also sits lower.
        float spark = (kind == Eyes.Round ? 1 : 0.78f) * MathF.Min(1, rx / 12);
        ink.Mark(Shape.Oval(x + 4, y - ry * (kind == Eyes.Round ? 0.42f : 0.22f), 4.8f * spark, 6 * spark), SKColors.White)
            .Mark(Shape.Oval(x - 4.5f, y + ry * 0.42f, 2.6f, 3), SKColors.White.Fade(0.9f));
        float top = kind == Eyes.Round ? y - ry : lid;
        // The cut tilts by slope over 30 units, but the lash ends only rx + 2 from the middle, so
        // it takes just 0.6 of that slope.
        string lash = kind == Eyes.Round
            ? $"{x - rx - 1} {y - ry * 0.5f}, {x - rx * 0.4f} {top}, {x + rx * 0.5f} {top}, {x + rx + 1} {y - ry * 0.45f}"
            : $"{x - rx - 2} {top - slope * 0.6f + 1}, {x} {top - 1}, {x + rx + 2} {top + slope * 0.6f + 1}";
        ink.Line(Shape.Curve(lash), dark, 5.2f);
        ink.Detail(() => ink.Line(Shape.Curve($"{x + side * (rx - 1)} {y - ry * 0.6f}, {x + side * (rx + 7)} {y - ry * 0.9f}"), dark, 3.4f));
    }

    /// <summary>
    /// Mouth.None wins over every mood. Hurt turns any other mouth into a small round one, and
    /// Blink leaves the mouth as it is.
    /// </summary>
    static void DrawMouth(Ink ink, float x, float y, Mouth mouth, Mood mood)
    {
        if (mouth == Mouth.None) return;
        if (mood == Mood.Hurt) { ink.Mark(Shape.Oval(x, y + 3, 7, 8), Gum); return; }
        void Curve(string p, float w = 3.8f) => ink.Line(Shape.Curve(p), Gum, w);
        switch (mouth)
        {
            case Mouth.Grin or Mouth.Open or Mouth.Teeth:
                float tall = mouth == Mouth.Open ? 16 : 12;
                // The tongue is centred on the lower edge, so the clip leaves only its upper part.
                // The outline comes last to cover the cut edges of teeth and tongue.
                using (var open =
                    Shape.Blob($"{x - 13} {y - 5}!, {x} {y - 3}, {x + 13} {y - 6}!, {x + 9} {y + tall - 4}, {x - 1} {y + tall}, {x - 10} {y + tall - 5}"))
                    ink.Mark(open, mouth == Mouth.Teeth ? SKColors.White : Gum).Within(open, () =>
                    {
                        if (mouth == Mouth.Teeth)
                            ink.Line(Shape.Curve($"{x - 14} {y + 2}, {x + 14} {y + 1}"), Gum, 2.4f).Line(Shape.Curve($"{x} {y - 8}, {x} {y + 12}"), Gum, 2.4f);
                        else ink.Mark(Shape.Oval(x, y + tall, 9, 6), TongueRed);
                    }).Line(open, Gum, 2.8f);
                break;
            case Mouth.Cat: Curve($"{x - 11} {y - 2}, {x - 6} {y + 4}, {x} {y - 2}!, {x + 6} {y + 4}, {x + 11} {y - 2}", 3.6f); break;
            case Mouth.Calm: Curve($"{x - 6} {y + 1}, {x + 6} {y}"); break;
            case Mouth.Smirk: Curve($"{x - 9} {y + 2}, {x + 2} {y + 3}, {x + 12} {y - 6}"); break;
            case Mouth.Pout: Curve($"{x - 7} {y + 4}, {x} {y - 2}, {x + 7} {y + 4}"); break;
            case Mouth.Fang:
                Curve($"{x - 10} {y - 2}, {x} {y + 4}, {x + 10} {y - 3}");
                // The fang's line runs along its two lower sides only, leaving the top open to the
                // lip.
                ink.Mark(Shape.Blob($"{x + 2} {y + 2}!, {x + 9} {y}!, {x + 6} {y + 10}!"), SKColors.White)
                    .Line(Shape.Curve($"{x + 2} {y + 3}!, {x + 6} {y + 10}!, {x + 9} {y}!"), Gum, 2);
                break;
            case Mouth.Tongue:
                ink.Mark(Shape.Oval(x + 5, y + 6, 6, 8), TongueRed).Line(Shape.Oval(x + 5, y + 6, 6, 8), Gum, 2.4f);
                // The lip follows the tongue so that it crosses over the tongue's upper end.
                Curve($"{x - 10} {y - 2}, {x} {y + 2}, {x + 12} {y - 3}");
                break;
            default: Curve($"{x - 9} {y - 2}, {x} {y + 4}, {x + 9} {y - 3}"); break;
        }
    }

    /// <summary>
    /// The beard does not follow Look and spreads over the area of the mouth, so it brings a mouth
    /// line of its own; the moustache part is laid over that last.
    /// </summary>
    public static void Beard(Ink ink, Tone hair) =>
        ink.Solid(Shape.Blob("-66 10, -40 30, -14 34, 18 24, 48 34, 70 24, 90 2, 96 56, 66 92, 24 122!, -26 112, -72 78"), hair, 13, 4)
           .Line(Shape.Curve("-30 60, -24 84"), hair.Shade, 4).Line(Shape.Curve("50 58, 46 82"), hair.Shade, 4).Line(Shape.Curve("12 70, 14 98"), hair.Shade, 4)
           .Line(Shape.Curve("2 44, 18 50, 34 43"), Gum, 4)
           .Solid(Shape.Blob("16 26, -4 24, -26 38!, -4 42, 16 36, 36 42, 58 36!, 38 23"), hair, 5, 3);

    public static void Moustache(Ink ink, Tone hair, float x) =>
        ink.Solid(Shape.Blob($"{x} 32, {x - 20} 30, {x - 44} 42!, {x - 18} 50, {x} 42, {x + 18} 50, {x + 44} 40!, {x + 20} 30"), hair, 4, 3);

    static void Lights(Ink ink, float x, Tone glow, Mood mood)
    {
        // Only Open shows lit lamps. Blink puts the curve's middle at 12, level with its ends, for
        // a flat line; any other mood lifts it to 0, for an arch.
        foreach (int s in (int[])[-1, 1])
            if (mood == Mood.Open)
                ink.Glow(x + s * 26, 10, 40, glow.Base, 0.7f).Mark(Shape.Oval(x + s * 26, 10, 13, 16), glow.Light)
                    .Mark(Shape.Oval(x + s * 26 + 2, 7, 7, 9), SKColors.White);
            else ink.Line(Shape.Curve($"{x + s * 26 - 12} 12, {x + s * 26} {(mood == Mood.Blink ? 12 : 0)}, {x + s * 26 + 12} 12"), glow.Light, 6);
    }

    static void Visor(Ink ink, FigureSpec spec, Mood mood)
    {
        // The screen spans x -42 to 70 and is fixed, so Look has no effect on a visor face.
        using var screen = Shape.Box(-42, -20, 112, 66, 26);
        ink.Solid(screen, "#33294F", 0, 0, 4);
        var glow = spec.Accent.Light.Mix(Hex("#8FF5FF"), 0.7f);
        foreach (float x in (float[])[-10, 42])
            if (mood == Mood.Open) ink.Mark(Shape.Box(x - 8, 0, 16, 24, 8), glow);
            else ink.Line(Shape.Curve($"{x - 9} 14, {x} {(mood == Mood.Blink ? 14 : 4)}, {x + 9} 14"), glow, 5);
        ink.Line(Shape.Curve("10 32, 16 36, 22 32"), glow, 4);
        // The streak of light starts outside the screen at x -64; the clip trims it, and being
        // last it also crosses the lit eyes.
        ink.Within(screen, () => ink.Mark(Shape.Blob("-40 -20!, -6 -20!, -30 46!, -64 46!"), SKColors.White.Fade(0.10f)));
    }
}
