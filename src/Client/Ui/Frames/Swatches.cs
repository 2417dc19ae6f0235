namespace ZovFramework;

/// <summary>
/// What windows show only once they are filled. The card compiles a program for each kind of paint in each kind of cut-out,
/// and three new ones cost a frame.
/// </summary>
static class Swatches
{
    const float Side = 200;

    /// <summary>Square corners, round ones, and those that are a hair from round.</summary>
    static readonly (float Radius, float Squeeze)[] Cuts = [(0, 1), (Side / 4, 1), (Side / 4, 0.99f)];

    public static IEnumerable<Node> All(Sprite sprite) =>
        from cut in Cuts
        from paint in Paints(sprite)
        select new Node("Swatch", At.Centre(Side, Side), new Mask { Radius = cut.Radius }, paint.On(At.Fill(-8)))
        {
            Scale = new(1, cut.Squeeze, 1),
        };

    static Graphic[] Paints(Sprite sprite) =>
    [
        new Image { Sprite = sprite },
        new Image { Sprite = sprite, Color = Color.White.Fade(0.5f) },
        new Image { Sprite = sprite, Look = Look.Grey },
        new Image { Sprite = sprite, Color = Hues.Dusk, Look = Look.Grey },
        new RoundFill { Radius = Side / 8, Line = 4 },
        new RoundFill { Radius = Side },
        new Text { Value = "00", Size = Side / 2, Align = 0, AlignY = 0, Shrink = false },
        Wall.Blue,
        new Daylight { Tint = Hues.Dusk },
    ];
}
