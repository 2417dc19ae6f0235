namespace ZovGame;

/// <summary>
/// What bullets leave behind, and what outlasts them: trails, splinters, rings and cracks. None of it touches the rules or their chance.
/// </summary>
public sealed class Flourishes : Module<Flourishes>
{
    /// <summary>A circle on the ground is seen this much lower than wide.</summary>
    public const float Floor = 0.6f;

    const int FiresAtOnce = 8;

    static readonly Color Dusk = Color.Hex(0x2A1B3D), Night = Color.Hex(0x141258, 0.76f);

    readonly Dictionary<string, Sprite> sprites = [];
    readonly Random chance = new(1);
    // By hash: the shots themselves would keep the figures of past fights alive.
    readonly Queue<(int Shot, int Fire)> announced = [];

    public SpeckView Ground { get; } = new() { Layer = Layers.Ground, Order = -1 };
    public SpeckView Trails { get; } = new() { Layer = Layers.Bullet, Order = -1 };
    public SpeckView Air { get; } = new() { Layer = Layers.Bullet };

    /// <summary>A speck or the picture of a bullet.</summary>
    public Sprite this[string name] =>
        sprites.TryGetValue(name, out var known) ? known : sprites[name] = Stage.Assets.Sprite("Bullets/" + name);

    public override void Init()
    {
        Node.Add(Ground);
        Node.Add(Trails);
        Node.Add(Air);
    }

    public float Between(float least, float most) => float.Lerp(least, most, chance.NextSingle());

    /// <summary>True for the first bullet of a fire only.</summary>
    public bool Opens(Bullet bullet)
    {
        var fire = (bullet.StaticCarry.GetHashCode(), bullet.FireID);
        if (announced.Contains(fire)) return false;
        announced.Enqueue(fire);
        if (announced.Count > FiresAtOnce) announced.Dequeue();
        return true;
    }

    /// <summary>One piece of a ribbon that narrows behind its bullet.</summary>
    public void Ribbon(SpeckView layer, Vector2 from, Vector2 to, float width, Color color, float life)
    {
        float length = Vector2.Distance(from, to) * 3 + width;
        layer.Add(new(this["speck_disc"], from, length, color, life) { Flat = width / length, Angle = AngleTools.GetAngle(to - from) });
    }

    /// <summary>One piece that stays behind and drifts.</summary>
    public void Shed(Litter litter, Vector2 at, float scale) => Trails.Add(Piece(litter, at, Somewhere(0.06f), scale, Between(0.3f, 0.45f)));

    /// <summary>Pieces that fly apart.</summary>
    public void Burst(Litter litter, Vector2 at, int count, float reach, float scale = 1)
    {
        float first = Between(0, 360);
        for (int i = 0; i < count; i++)
        {
            var way = AngleTools.Direction(first + 360f * i / count) * reach * Between(0.65f, 1);
            Air.Add(Piece(litter, at, way with { Y = way.Y * 0.75f }, scale, Between(0.3f, 0.4f) + reach / 2));
        }
    }

    /// <summary>Pieces that rise all over a round of the ground, the outer ones later.</summary>
    public void Rise(Litter litter, Vector2 middle, int count, float radius)
    {
        for (int i = 0; i < count; i++)
        {
            // A sunflower's spiral fills a disc evenly.
            float share = MathF.Sqrt((i + 0.5f) / count);
            var at = middle + AngleTools.Direction(i * 137.5f) * new Vector2(1, Floor) * radius * share;
            var piece = Piece(litter, at, default, 1.5f, 0.7f);
            Air.Add(piece with { Course = Course.Linger, Way = new(0, 0.3f), Sink = 0, Delay = share * 0.3f });
        }
    }

    public void Ring(Vector2 at, float radius, Color color, float life = 0.4f) =>
        Ground.Add(new(this["speck_ring"], at, radius * 2, color, life, Course.Swell) { Flat = Floor });

    public void Glow(Vector2 at, float radius, Color color, float life) =>
        Ground.Add(new(this["speck_glow"], at, radius * 2, color, life, Course.Linger) { Flat = Floor });

    public void Crack(Vector2 at, float radius) =>
        Ground.Add(new(this["speck_crack"], at, radius * 2, Dusk.WithAlpha(0.5f), 0.9f, Course.Linger) { Flat = Floor });

    /// <summary>A large picture that hangs in the air before turning rays.</summary>
    public void Emblem(string picture, Vector2 at, float size, Color rays)
    {
        const float Life = 1;
        Trails.Add(new(this["speck_rays"], at, size * 2.3f, rays.WithAlpha(0.8f), Life, Course.Linger) { Turn = 50, Way = new(0, 0.06f) });
        Air.Add(new(this[picture], at, size, Color.White, Life, Course.Linger) { Angle = -8, Turn = 16, Way = new(0, 0.06f) });
    }

    /// <summary>Something large comes down, and its shadow grows where it will land.</summary>
    public void Omen(Sprite picture, Vector2 at, float size, float seconds)
    {
        var height = new Vector2(0, 1.7f);
        Ground.Add(new(this["speck_disc"], at, size, Dusk.WithAlpha(0.45f), seconds, Course.Loom) { Flat = 0.4f });
        Air.Add(new(picture, at + height + new Vector2(0, size * 0.4f), size,
            Color.White, seconds, Course.Plunge)
        { Way = -height, Angle = 20, Turn = -20 });
    }

    /// <summary>The light goes out over the whole field for a moment.</summary>
    public void Blackout(Vector2 at) => Ground.Add(new(this["speck_disc"], at, 12, Night, 0.75f, Course.Linger));

    Vector2 Somewhere(float radius) => new(Between(-radius, radius), Between(-radius, radius));

    Speck Piece(Litter litter, Vector2 at, Vector2 way, float scale, float life)
    {
        var color = litter.Colors[chance.Next(litter.Colors.Length)];
        return new(this[litter.Picture], at, litter.Size * scale * Between(0.75f, 1.2f), color, life)
        {
            Way = way,
            Sink = litter.Sink,
            Angle = Between(-litter.Tumble, litter.Tumble),
            Turn = Between(-litter.Tumble, litter.Tumble),
        };
    }
}
