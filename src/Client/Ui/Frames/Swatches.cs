namespace ZovFramework;

/// <summary>
/// What windows show only once they are filled. The card compiles a program for each kind of paint in each kind of cut-out,
/// and three new ones cost a frame.
/// </summary>
static class Swatches
{
    const float Side = 200;

    static readonly float[] Corners = [0, Side / 4];

    public static IEnumerable<Node> All(Sprite sprite) =>
        from radius in Corners
        from paint in Paints(sprite)
        select new Node("Swatch", At.Centre(Side, Side), new Mask { Radius = radius }, paint.On(At.Fill(-8)));

    static Graphic[] Paints(Sprite sprite) =>
    [
        new Image { Sprite = sprite },
        new Image { Sprite = sprite, Color = Color.White.Fade(0.5f) },
        new Image { Sprite = sprite, Look = Look.Grey },
        new Image { Sprite = sprite, Color = Hues.Dusk, Look = Look.Grey },
        new Image { Sprite = sprite, Color = Hues.Dusk.Fade(0.5f), Look = Look.Grey },
        new RoundFill { Radius = Side / 8, Line = 4 },
        new RoundFill { Radius = Side },
        new Text { Value = "00", Size = Side / 2, Align = 0, AlignY = 0, Shrink = false },
        Wall.Blue,
        new Wall { Color = Color.White.Fade(0.5f) },
        new Daylight { Tint = Hues.Dusk },
    ];
}
