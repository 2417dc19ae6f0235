/*
 * Turns a hero's name into a stamp: Of picks one drawing method, and the stamp hands that method
 * the Ink to paint on. The methods work around 0,0 with y growing downward, and they paint back to
 * front, so the order of the chained calls decides what hides what. Sheet, Envelope and Book paint
 * a common base and return the ink, so a picture can go on chaining its own details on top.
 * Pictures that lean are wrapped whole in At, which turns base and details together.
 */
using Baker.Art.Core;
using SkiaSharp;
using static Baker.Art.Core.Shape;
using static Baker.Art.Interface.Hues;

namespace Baker.Art.Interface;

/// <summary>The third piece of each hero's gear, drawn as what its name says.</summary>
static class Keepsakes
{
    /// <summary>
    /// The strings become Tones on assignment. The pictures then use Base for flat marks and Line
    /// or Shade for darker strokes, so changing one string here recolors those as well.
    /// </summary>
    static readonly Tone Paper = "#FFF3D6", Card = "#E0AE72", Crust = "#C9793A", Lilac = "#C6A4F5", Sea = "#3E6FC4";
    static readonly SKColor Writing = Colors.Hex("#8A7AA8");

    /// <summary>
    /// The name is matched at once, so an unknown, differently cased or null name throws here and
    /// not later when the stamp is drawn. A new hero needs an arm in this switch as well as a
    /// drawing method.
    /// </summary>
    public static Stamp Of(string hero) => new(hero switch
    {
        "rhea" => SchoolReport,
        "linnet" => SeedPacket,
        "pepper" => RecipeBook,
        "gruff" => Canary,
        "marlo" => SwimmingBadge,
        "pim" => Parcel,
        "merino" => SmallBell,
        "corky" => SealedLetter,
        "marigold" => WateringCan,
        "mottle" => LavenderBag,
        "vesta" => Matchbox,
        "purl" => BallOfWool,
        "hollis" => EmptyFrame,
        "isolde" => Deck,
        "aurel" => SmudgedOath,
        "snow" => Snowman,
        "shade" => ShoppingList,
        "lumi" => Bookmark,
        "bolt" => Toast,
        "vesper" => PrizeTomato,
        "taper" => Snuffer,
        "fizzle" => Eyebrows,
        "hazel" => TreasureMap,
        "dandy" => Handkerchief,
        "perla" => Pearl,
        "tobi" => PaperShip,
        "orla" => Apology,
        "cato" => Ticket,
        "tilda" => SugarTongs,
        "kitsu" => SmallPrint,
        "melis" => QueensLetter,
        "ribbert" => LipstickMark,
        "gudrun" => Biscuits,
        "faro" => LogBook,
        "quip" => SleepingBell,
        "nyx" => MoonReceipt,
        _ => throw new ArgumentException($"{hero} has no keepsake."),
    });

    /// <summary>
    /// Two lines of writing end at y -12, which leaves room for the face, whose circle starts at y
    /// 4.
    /// </summary>
    static void SchoolReport(Ink ink) => ink.At(0, 0, () => Sheet(ink, lines: 2)
        .Line(Oval(0, 22, 18, 18), Red.Base, 4.5f).Line(Curve("-9 31, 0 25, 9 31"), Red.Base, 4)
        .Mark(Oval(-6, 16, 3, 3).Plus(Oval(6, 16, 3, 3)), Red.Base)
        .Mark(Blob("18 -48!, 38 -48!, 38 -24!, 30 -34"), Crust.Shade), -8);

    static void SeedPacket(Ink ink) => ink.Solid(Box(-34, -46, 68, 90, 6), Paper, 8).Solid(Box(-36, -50, 72, 20, 5), Green, 4)
        .Line(Curve("0 34, 2 18, 0 0"), Green.Shade, 5).Solid(Oval(12, 22, 11, 6, -30), Green, 2, 1, 2.4f)
        .Solid(Cog(0, -4, 7, 20, 14), Pink, 3, 2, 2.6f).Solid(Oval(0, -4, 7, 7), Gold, 2, 1, 2.4f)
        .Solid(Oval(44, 40, 6, 9, 30), Wood, 2, 1).Solid(Oval(-43, 42, 5, 8, -40), Gold, 2, 1);

    /// <summary>
    /// Book has painted pages, cover and spine by the time the egg is added, so the egg lies on the
    /// cover.
    /// </summary>
    static void RecipeBook(Ink ink) => Book(ink, Red)
        .Solid(Blob("-14 -6, -4 -24, 18 -22, 28 -4, 16 14, -6 12"), White, 3, 2, 2.6f).Solid(Oval(7, -5, 9, 9), Gold, 3, 2, 2.4f);

    /// <summary>
    /// Perch, tail and beak come first so that the body hides their inner ends. Body and head are
    /// joined by Plus and share one outline; the wing and the eye need to follow.
    /// </summary>
    static void Canary(Ink ink) => ink.Rope(Curve("-40 44, 40 44"), Wood, 8).Solid(Blob("-18 10, -52 8!, -44 28!, -14 30"), Gold, 4)
        .Solid(Blob("30 -28!, 52 -18!, 30 -10!"), Crust, 3, 1).Solid(Oval(0, 10, 32, 29).Plus(Oval(12, -20, 24, 24)), "#FFE15A", 9, 4)
        .Solid(Oval(-8, 14, 17, 11, -20), Gold, 3, 2, 2.6f).Line(Curve("12 -23, 18 -19, 24 -23"), Ink.Outline, 3.5f);

    /// <summary>
    /// The ribbon tails go first because the medal must cover their upper ends.
    /// </summary>
    static void SwimmingBadge(Ink ink) => ink.Solid(Blob("-26 10!, 26 10!, 34 54!, 14 46!, 0 24!, -14 46!, -34 54!"), Red, 5)
        .Solid(Cog(0, -10, 12, 42, 36), Gold, 7, 4).Solid(Oval(0, -10, 27, 27), Blue, 6, 2)
        .Line(Curve("-18 -14, -9 -20, 0 -14, 9 -20, 18 -14"), White.Base, 4.5f).Line(Curve("-16 0, -8 -6, 0 0, 8 -6, 16 0"), White.Base, 4.5f);

    /// <summary>
    /// The bow's loops mirror each other about the upright string at x -8: their centers, -22 and
    /// 6, both lie 14 away. Move all three together.
    /// </summary>
    static void Parcel(Ink ink) => ink.Solid(Box(-46, -28, 92, 72, 8), Card, 9, 4)
        .Line(Curve("-8 -27, -8 43"), Red.Base, 6).Line(Curve("-45 -2, 45 -2"), Red.Base, 6)
        .Rope(Oval(-22, -36, 13, 7, 25), Red, 5).Rope(Oval(6, -36, 13, 7, -25), Red, 5)
        .Solid(Box(6, 12, 32, 22, 3), White, 0, 0, 2.4f).Line(Curve("12 23, 32 23"), Writing);

    static void SmallBell(Ink ink) => ink.At(0, 0, () => Trinkets.Bell(ink, Gold, Red, Crust), 14);

    /// <summary>
    /// The seal sits at 0, 6 to cover the tip of the flap, which Envelope ends at 0, 8.
    /// </summary>
    static void SealedLetter(Ink ink) => ink.At(0, 0, () => Envelope(ink, Paper)
        .Solid(Cog(0, 6, 9, 16, 13), Red, 4, 2).Line(Oval(0, 6, 6, 6), Red.Shade, 3), -10);

    /// <summary>
    /// Handle and spout are painted before the can, which hides where they are attached. The
    /// spout's far end at 42, -16 lies under the gold rose.
    /// </summary>
    static void WateringCan(Ink ink) => ink.Rope(Oval(-26, 2, 20, 24), Green, 8).Solid(Limb(14, 26, 9, 42, -16, 5), Green, 4)
        .Solid(Oval(45, -21, 15, 7, 35), Gold, 3, 2).Solid(Blob("-26 -22!, 16 -22!, 24 42!, -34 42!"), Green, 10, 4)
        .Solid(Oval(-5, -22, 22, 7), Blue, 2, 1).Solid(Cog(-5, 14, 7, 13, 9), Gold, 2, 1, 2.4f);

    static void LavenderBag(Ink ink)
    {
        // The upright sprig is last in the list so that it overlaps the two leaning ones. They
        // turn about 0, -4, near the neck of the bag.
        foreach (float angle in (float[])[-26, 26, 0]) ink.At(0, -4, () => ink.Solid(Oval(0, -32, 8, 19), Purple, 4, 2), angle);
        // Painted after the sprigs, because the bag has to cover their lower ends: the upright one
        // reaches down to y -17 and the bag opens at -22.
        ink.Solid(Blob("-20 -22!, 20 -22!, 12 -6!, 38 20, 30 46, -30 46, -38 20, -12 -6!"), Lilac, 10, 4).Rope(Curve("-15 -6, 15 -6"), White, 6);
    }

    /// <summary>
    /// The match goes first so that the box, which starts at y -6, hides the lower end of the
    /// stick.
    /// </summary>
    static void Matchbox(Ink ink) => ink.Solid(Limb(-4, 0, 5, 26, -32, 5), Paper, 2, 1)
        .Solid(Blob("32 -60!, 44 -38, 34 -24, 20 -28, 19 -42"), Red, 3, 2).Mark(Oval(31, -35, 6, 8), Gold.Base)
        .Solid(Box(-46, -6, 84, 52, 6), Gold, 7, 3).Mark(Box(-42, 30, 76, 12, 3), Leather.Base).Mark(Oval(-4, 12, 20, 11), Red.Base);

    static void BallOfWool(Ink ink)
    {
        // The same path fills the ball and limits the strands, so moving or resizing it keeps both
        // in step.
        var ball = Oval(-6, -4, 40, 40);
        ink.Rope(Curve("0 30, 24 44, 44 30, 52 46"), Pink, 6).Solid(ball, Pink, 11, 4).Within(ball, () =>
        {
            // Every strand lies 13 further right and 13 higher than the one before, from an offset
            // of -10, 8 to 29, -31. Strands run past the ball, and Within cuts them at its edge.
            for (int turn = 0; turn < 4; turn++) ink.Line(Curve("-46 -22, -20 -12, -4 8, 0 40").Moved(turn * 13 - 10, 8 - turn * 13), Pink.Line);
        });
    }

    /// <summary>
    /// The dark opening is inset by 15 on all four sides, which gives the frame an even width. The
    /// cord comes first so that the frame covers its ends.
    /// </summary>
    static void EmptyFrame(Ink ink) => ink.Rope(Curve("-20 -30, 0 -52!, 20 -30"), Steel, 4).Solid(Box(-44, -32, 88, 80, 8), Gold, 7, 4)
        .Solid(Box(-29, -17, 58, 50, 4), Dark, 0, 0).Line(Curve("-18 8, -2 -8"), Shine.Fade(0.4f), 4);

    static void Deck(Ink ink)
    {
        // The cards turn about 0, 44, a point 6 below their lower edge, so they spread like a held
        // hand. These two lie behind the white card, which is turned by 18.
        foreach (float angle in (float[])[-30, -8]) ink.At(0, 44, () => ink.Solid(Box(-27, -84, 54, 78, 7), Sea, 5), angle);
        // The heart is moved by -45 because that is the middle of the card, which runs from -84 to
        // -6.
        ink.At(0, 44, () => ink.Solid(Box(-27, -84, 54, 78, 7), White, 5).Mark(Heart.Moved(0, -45), Red.Base), 18);
    }

    /// <summary>
    /// The smear is painted over the signature. The two rods come last, since they have to cover
    /// the sheet's upper and lower edges at y -48 and 48.
    /// </summary>
    static void SmudgedOath(Ink ink) => Sheet(ink, lines: 3).Line(Curve("-24 28, -16 16, -14 30, -4 22, 4 26"), Sea.Base, 4)
        .Mark(Oval(12, 24, 16, 9, -20).Plus(Oval(26, 10, 4, 4)), Sea.Base.Fade(0.7f))
        .Solid(Box(-44, -54, 88, 16, 8), Card, 4).Solid(Box(-44, 40, 88, 16, 8), Card, 4);

    /// <summary>
    /// The scarf spans y -2 to 9 and hides the place where head and body overlap, so it must follow
    /// both. The hat comes after the head for the same reason.
    /// </summary>
    static void Snowman(Ink ink) => ink.Solid(Oval(0, 24, 33, 28), White, 9, 3).Solid(Oval(0, -18, 25, 23), White, 6, 3)
        .Solid(Box(-24, -2, 48, 11, 5), Red, 3, 2).Solid(Blob("-20 -34!, -14 -56!, 14 -56!, 20 -34!"), Blue, 4)
        .Mark(Oval(-8, -22, 3.5f, 3.5f).Plus(Oval(10, -22, 3.5f, 3.5f)).Plus(Oval(2, 22, 4, 4)).Plus(Oval(2, 35, 4, 4)), Ink.Outline)
        .Solid(Blob("1 -18!, 30 -11!, 1 -9!"), "#FF8A3D", 0, 0, 2.2f);

    static void ShoppingList(Ink ink) => ink.At(0, 0, () =>
    {
        // No ready-made writing here: the three rows below take its place.
        Sheet(ink, lines: 0);
        // Rows lie 26 apart. The oval takes y directly, while tick and tail are written as fixed
        // points around 0 and have to be moved by the same y to stay in their row.
        foreach (float y in (float[])[-26, 0, 26])
            ink.Line(Curve("-27 0, -22 6!, -13 -7").Moved(0, y), Green.Shade, 4)
                .Mark(Oval(8, y, 13, 7).Plus(Blob("16 0!, 29 -8!, 29 8!").Moved(0, y)), Blue.Base);
    }, 8);

    static void Bookmark(Ink ink) => ink.At(0, 0, () => ink.Rope(Curve("0 -38, 10 -54, 28 -44"), Gold, 5).Solid(Limb(29, -42, 5, 33, -22, 8), Gold, 3, 2)
        .Solid(Blob("-20 -42!, 18 -42!, 18 52!, -1 34!, -20 52!"), Pink, 7, 4).Mark(Star(-1, -8, 5, 13, 6), White.Base), 18);

    static void Toast(Ink ink)
    {
        // Joining box and oval gives one outline without a seam. The crumb is this same path at
        // 0.8 of its size, so a change to the slice carries over to it.
        var slice = Box(-34, -20, 68, 66, 9).Plus(Oval(0, -22, 45, 23));
        ink.Solid(slice, Crust, 6, 3).Mark(slice.Scaled(0.8f, 0.8f), Colors.Hex("#F8D592")).Solid(Box(-13, -12, 26, 22, 5).Turned(14), "#FFE869", 4, 2, 2.6f);
    }

    static void PrizeTomato(Ink ink) => ink.Solid(Oval(-4, 0, 44, 38), Red, 11, 4).Solid(Star(-4, -34, 5, 22, 8), Green, 3, 2)
        .Solid(Blob("18 26!, 40 26!, 46 56!, 29 48!, 12 56!"), Blue, 3, 2).Solid(Cog(29, 22, 9, 18, 14), Gold, 3, 2).Mark(Oval(-26, -10, 5, 9, 30), Shine);

    /// <summary>
    /// Candle, wick and the lowest point of the cone line up at x -20. The cone comes last to cover
    /// the start of the handle.
    /// </summary>
    static void Snuffer(Ink ink) => ink.Rope(Curve("-20 -22, -4 -36, 46 -46"), Gold, 7).Solid(Limb(24, -42, 7, 50, -47, 8), Red, 3, 2)
        .Solid(Box(-32, 30, 24, 24, 4), White, 4).Line(Curve("-20 30, -20 22"), Ink.Outline, 4)
        .Solid(Blob("-26 -26!, -14 -26!, 6 14!, -20 18, -46 14!"), Gold, 8, 3);

    /// <summary>
    /// The right brow is the left one mirrored and raised by 6 to 10 units, which gives the uneven
    /// look. The pencil's parts share one At, so they turn as one; its tip and barrel meet at x
    /// -26.
    /// </summary>
    static void Eyebrows(Ink ink) => ink.Solid(Blob("-50 -14!, -34 -38, -6 -32!, -8 -20!, -30 -24"), Leather, 3, 2)
        .Solid(Blob("50 -24!, 34 -48, 6 -38!, 8 -26!, 30 -34"), Leather, 3, 2)
        .At(0, 20, () => ink.Solid(Blob("-26 -10!, -26 10!, -50 0!"), Paper, 0, 0).Mark(Blob("-40 -4!, -40 4!, -50 0!"), Ink.Outline)
            .Solid(Box(-26, -10, 60, 20, 2), Gold, 4, 2).Solid(Box(32, -10, 16, 20, 5), Pink, 3, 2), 16);

    /// <summary>
    /// The map has three panels, 32 wide, folded at x -16 and 16. The faint mark shades the middle
    /// one and keeps 2 units clear of its upper and lower edge.
    /// </summary>
    static void TreasureMap(Ink ink) => ink.Solid(Blob("-48 -32!, -16 -42!, 16 -32!, 48 -42!, 48 32!, 16 42!, -16 32!, -48 42!"), Paper, 7)
        .Mark(Blob("-16 -40!, 16 -30!, 16 40!, -16 30!"), Card.Base.Fade(0.4f)).Line(Curve("-36 24, -24 -8, -4 14, 14 -2"), Leather.Base, 4)
        .Line(Curve("20 -24, 38 -6"), Red.Base, 7).Line(Curve("38 -24, 20 -6"), Red.Base, 7).Mark(Oval(-34, -18, 8, 8), Green.Base);

    static void Handkerchief(Ink ink)
    {
        var cloth = Blob("0 -50!, 22 -20, 52 2!, 24 22, 4 52!, -20 24, -52 6!, -26 -18");
        // Dots near the corners of the grid would fall outside the cloth, so they are drawn within
        // its path.
        ink.Solid(cloth, Red, 8, 4).Within(cloth, () =>
        {
            // The remainder gives the column and the whole division gives the row: dot 7 is column
            // 2, row 1, at 0, -20. Turned then swings that point about 0,0, which sets the grid
            // diagonally like the cloth.
            for (int dot = 0; dot < 25; dot++) ink.Mark(Oval(dot % 5 * 20 - 40, dot / 5 * 20 - 40, 5, 5).Turned(45), White.Base);
        });
    }

    static void Pearl(Ink ink) => ink.Solid(Blob("0 22!, -44 -8, -34 -36, -14 -38!, 0 -48, 14 -38!, 34 -36, 44 -8"), Pink, 8, 4)
        .Solid(Oval(0, 28, 46, 18), Pink, 7, 3).Solid(Oval(0, 6, 22, 22), White, 7, 3).Mark(Oval(-7, -2, 5, 6), SKColors.White);

    /// <summary>
    /// The waves come last and lie over the bottom of the hull at y 40, so the ship seems to float.
    /// </summary>
    static void PaperShip(Ink ink) => ink.Rope(Curve("0 -20, 0 -54"), Wood, 4).Solid(Blob("2 -56!, 30 -47!, 2 -38!"), Red, 2, 1)
        .Solid(Blob("0 -30!, 28 14!, -28 14!"), White, 7).Solid(Blob("-54 0!, 0 14!, 54 0!, 32 40!, -32 40!"), White, 8)
        .Rope(Curve("-44 44, -22 38, 0 45, 22 38, 44 44"), Blue, 7);

    /// <summary>
    /// Three lines of writing end at y 2, which leaves the space around y 26 free for the heart.
    /// </summary>
    static void Apology(Ink ink) => Sheet(ink, lines: 3).Mark(Heart.Scaled(0.8f, 0.8f).Moved(-12, 26), Pink.Base)
        .Solid(Blob("14 34!, 20 0, 54 -32!, 52 4"), Wood, 5, 3).Line(Curve("10 42, 28 8, 46 -16"), Wood.Line, 4);

    /// <summary>
    /// The two ovals are centered on the short edges, so Less takes a half circle of radius 10 from
    /// each. The inner frame starts at x -33 and 33, clear of the notches that reach to 42.
    /// </summary>
    static void Ticket(Ink ink) => ink.At(0, 0, () => ink.Solid(Box(-52, -28, 104, 56, 7).Less(Oval(-52, 0, 10, 10)).Less(Oval(52, 0, 10, 10)), Red, 7, 4)
        .Line(Box(-33, -17, 66, 34, 4), White.Base).Mark(Star(0, 1, 5, 14, 6), Gold.Base), -20);

    /// <summary>
    /// The sugar cube is painted first so that the tips of the tongs overlap its sides and seem to
    /// grip it.
    /// </summary>
    static void SugarTongs(Ink ink) => ink.At(0, 0, () => ink.Solid(Box(-15, 22, 30, 30, 5), White, 6)
        .Rope(Curve("-20 34, -24 8, -12 -40, 0 -50, 12 -40, 24 8, 20 34"), Steel, 9)
        .Solid(Oval(-21, 36, 7, 13), Steel, 3, 2).Solid(Oval(21, 36, 7, 13), Steel, 3, 2), 35);

    static void SmallPrint(Ink ink)
    {
        Sheet(ink, lines: 0);
        // Ten thin lines, 8 apart, run from y -36 to 36 and so stay inside the sheet, which ends
        // at 48.
        for (int line = 0; line < 10; line++) ink.Line(Curve("-27 -36, 27 -36").Moved(0, line * 8), Writing, 2);
        // The lens is filled and hides the fine lines beneath it. The two lines added on top are 5
        // wide instead of 2, so they look magnified.
        ink.Solid(Limb(28, 24, 6, 50, 48, 7), Red, 3, 2).Solid(Oval(14, 8, 25, 25), Gold, 3, 2).Solid(Oval(14, 8, 17, 17), "#DDF3FA", 0, 0, 2.4f)
            .Line(Curve("4 3, 24 3"), Writing, 5).Line(Curve("4 14, 20 14"), Writing, 5);
    }

    /// <summary>
    /// The crown's base at y -30 rests on the envelope's upper edge at -32, so it must be painted
    /// after the envelope.
    /// </summary>
    static void QueensLetter(Ink ink) => Envelope(ink, Gold).Solid(Star(0, 8, 3, 15, 15), Crust, 3, 2)
        .Solid(Blob("-22 -30!, -28 -58!, -12 -47!, 0 -62!, 12 -47!, 28 -58!, 22 -30!"), Gold, 5, 3).Mark(Oval(0, -40, 4, 4), Red.Base);

    static void LipstickMark(Ink ink) => ink.At(0, 0, () => ink
        .Solid(Blob("-52 0!, -20 -28, 0 -19!, 20 -28, 52 0!, 26 28, -26 28"), "#F0467A", 8, 4)
        .Mark(Blob("-42 0!, 0 -4, 42 0!, 0 8"), Ink.Outline).Mark(Oval(-12, 17, 9, 3.5f), Shine), -14);

    static void Biscuits(Ink ink)
    {
        // The biscuit at 14, -14 is painted first, and the one at -12, 12 then covers part of it.
        foreach (float shift in (float[])[14, -12])
            ink.At(shift, -shift, () =>
            {
                ink.Solid(Cog(0, 0, 14, 36, 32), Card, 7, 3);
                // Five holes at 72 degrees complete the circle. Turned moves each one around 0,0
                // at a distance of 16, and the surrounding At carries them to their biscuit.
                for (int hole = 0; hole < 5; hole++) ink.Mark(Oval(0, 16, 3.5f, 3.5f).Turned(hole * 72), Card.Line);
            });
    }

    /// <summary>
    /// The anchor stands on x 6, close to the middle of the cover to the right of the spine line at
    /// -26.
    /// </summary>
    static void LogBook(Ink ink) => Book(ink, Sea).Line(Oval(6, -26, 5, 5), Gold.Base, 4).Line(Curve("6 -20, 6 14"), Gold.Base, 5)
        .Line(Curve("-3 -12, 15 -12"), Gold.Base, 4).Line(Curve("-12 2, -5 12, 6 15, 17 12, 24 2"), Gold.Base, 5);

    static void SleepingBell(Ink ink) => ink.Rope(Oval(-8, -32, 9, 9), Purple, 6).Solid(Oval(-8, 10, 38, 38), Gold, 10, 4)
        .Line(Curve("-30 2, -22 8, -14 2"), Ink.Outline, 4).Line(Curve("-2 2, 6 8, 14 2"), Ink.Outline, 4)
        .Mark(Oval(-8, 26, 6, 6).Plus(Box(-11, 26, 6, 21, 2)), Ink.Outline).Rope(Curve("28 -48, 48 -48!, 28 -26!, 48 -26"), White, 6);

    /// <summary>
    /// The lower edge switches between y 52 and 44 every 10 units, like torn paper. The moon is a
    /// disc with a smaller disc, shifted up and to the right, cut out of it.
    /// </summary>
    static void MoonReceipt(Ink ink) => ink.At(0, 0, () => ink
        .Solid(Blob("-30 -50!, 30 -50!, 30 52!, 20 44!, 10 52!, 0 44!, -10 52!, -20 44!, -30 52!"), White, 6)
        .Solid(Oval(0, -22, 18, 18).Less(Oval(10, -28, 15, 15)), Gold, 2, 1, 2.4f)
        .Line(Curve("-19 8, 19 8"), Writing).Line(Curve("-19 19, 19 19"), Writing).Line(Curve("2 32, 19 32"), Purple.Base, 5), 10);

    /// <summary>
    /// Centered near 0,0 so that callers can scale and move it. Each read calls Blob again.
    /// </summary>
    static SKPath Heart => Blob("0 17!, -17 -2, -10 -14, 0 -7!, 10 -14, 17 -2");

    /// <summary>
    /// Paints paper that spans -37 to 37 and -48 to 48, with writing from the top down. The lines
    /// lie 14 apart from y -26, so 3 lines end at 2, and more than 6 would run off the sheet. Zero
    /// leaves it blank. Callers place their details below the last line.
    /// </summary>
    static Ink Sheet(Ink ink, int lines)
    {
        ink.Solid(Box(-37, -48, 74, 96, 5), Paper, 7);
        for (int line = 0; line < lines; line++) ink.Line(Curve("-24 -26, 22 -26").Moved(0, line * 14), Writing, 4);
        return ink;
    }

    /// <summary>
    /// Both flap edges meet at 0, 8. Callers put their seal there, so moving this point means
    /// moving the seals too.
    /// </summary>
    static Ink Envelope(Ink ink, Tone paper) => ink.Solid(Box(-48, -32, 96, 68, 6), paper, 7).Line(Curve("-45 -28, 0 8!, 45 -28"), paper.Line);

    /// <summary>
    /// The pages are painted first and reach y 48, while the cover ends at 34, so a white strip of
    /// 14 stays visible below it.
    /// </summary>
    static Ink Book(Ink ink, Tone cover) => ink.Solid(Box(-38, 20, 76, 28, 8), White, 4).Solid(Box(-40, -48, 80, 82, 7), cover, 8, 4)
        .Line(Curve("-26 -46, -26 32"), cover.Line, 4);
}
