namespace ZovGame;

/// <summary>How a speck's size, place and strength go over its life.</summary>
public enum Course
{
    /// <summary>Slows down and shrinks to nothing.</summary>
    Shrink,
    /// <summary>Grows quickly, then slowly, and fades.</summary>
    Swell,
    /// <summary>Pops up, stays, and fades at the end.</summary>
    Linger,
    /// <summary>Speeds up, and is gone when it arrives.</summary>
    Plunge,
    /// <summary>Grows and darkens: the shadow of what plunges.</summary>
    Loom,
}

/// <summary>A picture whose whole life is settled when it is thrown, so nothing has to move it.</summary>
/// <param name="Size">Its width in the world.</param>
public record struct Speck(Sprite Sprite, Vector2 From, float Size, Color Color, float Life, Course Course = Course.Shrink)
{
    /// <summary>How far it gets.</summary>
    public Vector2 Way;
    /// <summary>How far it sinks on top of that, as thrown things do.</summary>
    public float Sink;
    /// <summary>Its height as a share of its natural one: less for what lies on the ground.</summary>
    public float Flat = 1;
    public float Angle, Turn;
    public float Delay;
    internal double Born;
}

/// <summary>Shows specks in one layer of the world. When there are too many, the oldest make room.</summary>
public sealed class SpeckView : ComposedView
{
    const int Most = 1024;

    readonly Speck[] specks = new Speck[Most];
    int next;
    double lastEnd;

    public void Add(in Speck speck)
    {
        ref var kept = ref specks[next];
        next = (next + 1) % Most;
        kept = speck;
        kept.Born = Clock.Game + speck.Delay;
        lastEnd = Math.Max(lastEnd, kept.Born + speck.Life);
    }

    protected override void Compose(Quads quads, in Matrix3x2 canvas)
    {
        double now = Clock.Game;
        if (now >= lastEnd) return;
        for (int i = 0; i < Most; i++)
        {
            ref readonly var speck = ref specks[(next + i) % Most];
            double age = now - speck.Born;
            if (age >= 0 && age < speck.Life) Draw(quads, canvas, speck, (float)age / speck.Life);
        }
    }

    static void Draw(Quads quads, in Matrix3x2 canvas, in Speck speck, float t)
    {
        var (size, alpha, way) = speck.Course switch
        {
            Course.Shrink => (1 - t * t, 1, Eases.OutQuad(t)),
            Course.Swell => (0.2f + 0.8f * Eases.OutCubic(t), 1 - Eases.InQuad(t.Between(0.35f, 1)), Eases.OutQuad(t)),
            Course.Linger => (Eases.OutBack(t.Between(0, 0.2f)), 1 - t.Between(0.7f, 1), t),
            Course.Plunge => (1, t.Between(0, 0.15f), t * t),
            _ => (0.3f + 0.7f * t, t, 0f),
        };
        float scale = size * speck.Size / speck.Sprite.WorldSize.X;
        var place = Matrix3x2.CreateScale(scale, scale * speck.Flat) * AngleTools.AngleToRotation(speck.Angle + speck.Turn * t);
        place.Translation = speck.From + speck.Way * way - new Vector2(0, speck.Sink * t * t);
        quads.Stand(speck.Sprite, place * canvas, speck.Color.Fade(alpha));
    }
}
