using SkiaSharp;

namespace Baker.Art.Core;

/// <summary>The few letters that pictures hold, as pen strokes, so that art needs no font.</summary>
public static class Letters
{
    static readonly Dictionary<char, (float Width, string[] Strokes)> Hand = new()
    {
        ['A'] = (44, ["4 20!, 22 -22!, 40 20!", "11 8!, 33 8!"]),
        ['a'] = (36, ["27 2, 17 -6, 6 3, 7 15, 17 19, 27 11", "28 -6!, 28 19!"]),
        ['h'] = (34, ["6 -21!, 6 19!", "6 4, 16 -6, 26 1, 27 19"]),
        ['z'] = (38, ["5 -14!, 33 -14!, 5 16!, 33 16!"]),
        ['?'] = (32, ["3 -12, 15 -22, 28 -14, 24 -2, 16 6", "16 21!, 16 22!"]),
        ['!'] = (16, ["9 -21!, 8 5!", "8 18!, 8 19!"]),
    };

    /// <summary>An open line around 0, 0, about 40 units high, to be stroked.</summary>
    public static SKPath Write(string text)
    {
        using var line = new SKPathBuilder();
        float x = -text.Sum(letter => Hand[letter].Width) / 2;
        foreach (var (width, strokes) in text.Select(letter => Hand[letter]))
        {
            foreach (string stroke in strokes) line.AddPath(Shape.Curve(stroke).Moved(x, 0));
            x += width;
        }
        return line.Detach();
    }
}
