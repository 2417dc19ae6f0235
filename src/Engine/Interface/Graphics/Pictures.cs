using SkiaSharp;

namespace Engine;

/// <summary>How widgets put a sprite into a rectangle.</summary>
static class Pictures
{
    const int MostFilters = 512;

    static readonly SKPaint Shared = new();
    static readonly Dictionary<(Color, SKBlendMode, Look?), SKColorFilter> Filters = [];

    /// <summary>A paint that is good until the next call.</summary>
    public static SKPaint Paint(Color tint, Look? look, SKBlendMode blend = SKBlendMode.Modulate)
    {
        var solid = tint with { A = 255 };
        Shared.Color = Color.White with { A = tint.A };
        Shared.ColorFilter = solid == Color.White && blend == SKBlendMode.Modulate ? look?.Filter : Filter(solid, blend, look);
        return Shared;
    }

    /// <summary>The box with the sprite's shadow and line around it.</summary>
    public static SKRect Grown(Sprite sprite, SKRect box)
    {
        var outset = sprite.Outset;
        var scale = Scale(sprite, box);
        return new(box.Left - outset.Left * scale.X, box.Top - outset.Top * scale.Y,
            box.Right + outset.Right * scale.X, box.Bottom + outset.Bottom * scale.Y);
    }

    /// <summary>Neighbouring pieces share their edges and are not smoothed there, so no seam shows at any scale.</summary>
    public static void Draw(SKCanvas canvas, Sprite sprite, SKRect box, SKPaint paint)
    {
        var rim = sprite.Slice;
        var scale = Scale(sprite, box);
        var to = Grown(sprite, box);
        ReadOnlySpan<float> u = [sprite.X, sprite.X + rim.Left, sprite.X + sprite.Width - rim.Right, sprite.X + sprite.Width];
        ReadOnlySpan<float> v = [sprite.Y, sprite.Y + rim.Top, sprite.Y + sprite.Height - rim.Bottom, sprite.Y + sprite.Height];
        ReadOnlySpan<float> x = [to.Left, to.Left + rim.Left * scale.X, to.Right - rim.Right * scale.X, to.Right];
        ReadOnlySpan<float> y = [to.Top, to.Top + rim.Top * scale.Y, to.Bottom - rim.Bottom * scale.Y, to.Bottom];
        for (int row = 0; row < 3; row++)
            for (int column = 0; column < 3; column++)
                if (x[column] < x[column + 1] && y[row] < y[row + 1])
                {
                    SKRect from = new(u[column], v[row], u[column + 1], v[row + 1]);
                    SKRect piece = new(x[column], y[row], x[column + 1], y[row + 1]);
                    // A middle with too little room is cut short:
                    // squeezed, it would be read from a blurrier copy of the sheet than its neighbours.
                    if (rim.Left + rim.Right > 0) from.Right = Math.Min(from.Right, from.Left + piece.Width / scale.X);
                    if (rim.Top + rim.Bottom > 0) from.Bottom = Math.Min(from.Bottom, from.Top + piece.Height / scale.Y);
                    canvas.DrawImage(sprite.Sheet.Image, from, piece, Sheet.Smooth, paint);
                }
    }

    /// <summary>Rims keep their size until they meet, then shrink alike, so corners stay round. An axis without rims stretches.</summary>
    static Vector2 Scale(Sprite sprite, SKRect box)
    {
        var rim = sprite.Slice;
        var outset = sprite.Outset;
        var size = new Vector2(box.Width, box.Height);
        var rims = new Vector2(rim.Left + rim.Right, rim.Top + rim.Bottom);
        var inside = rims - new Vector2(outset.Left + outset.Right, outset.Top + outset.Bottom);
        float shrunk = Math.Min(inside.X > size.X ? size.X / inside.X : 1, inside.Y > size.Y ? size.Y / inside.Y : 1);
        var stretched = size / sprite.NativeSize;
        return new(rims.X > 0 ? shrunk : stretched.X, rims.Y > 0 ? shrunk : stretched.Y);
    }

    static SKColorFilter Filter(Color color, SKBlendMode blend, Look? look)
    {
        if (Filters.TryGetValue((color, blend, look), out var known)) return known;
        if (Filters.Count == MostFilters) Filters.Clear();
        var tint = SKColorFilter.CreateBlendMode(color, blend);
        return Filters[(color, blend, look)] = look == null ? tint : SKColorFilter.CreateCompose(look.Filter, tint);
    }
}
