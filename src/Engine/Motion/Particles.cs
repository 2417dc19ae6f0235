namespace Engine;

/// <summary>One particle. Its place counts from the node of its <see cref="Particles"/>.</summary>
public struct Particle
{
    public Vector2 Position, Velocity;
    public float Angle, Spin, Size, Life, Left;

    /// <summary>How much of its life has passed, from 0 to 1.</summary>
    public readonly float Age => 1 - Left / Life;
}

/// <summary>A value that chance picks between two bounds.</summary>
public readonly record struct Spread(float Least, float Most)
{
    public static implicit operator Spread(float exactly) => new(exactly, exactly);
    public static implicit operator Spread((float Least, float Most) bounds) => new(bounds.Least, bounds.Most);

    public float Pick(Random chance) => Least + (Most - Least) * chance.NextSingle();
}

/// <summary>
/// Throws particles and moves them in game time. A <see cref="ParticleView"/> or <see cref="ParticleImage"/> on its node shows them.
/// </summary>
public sealed class Particles : Component
{
    Particle[] particles = [];
    float owed;

    public int Most { get; set; } = 64;
    /// <summary>Particles a second while it plays.</summary>
    public float Rate { get; set; }
    /// <summary>Particles at once when it begins to play.</summary>
    public int Burst { get; set; }
    /// <summary>Plays whenever it becomes live.</summary>
    public bool Starts { get; set; }
    public Spread Life { get; set; } = 1;
    public Spread Speed { get; set; } = 0;
    /// <summary>The way in which a particle leaves, in degrees.</summary>
    public Spread Heading { get; set; } = (0, 360);
    public Spread Size { get; set; } = 1;
    public Spread Angle { get; set; } = 0;
    public Spread Spin { get; set; } = 0;
    /// <summary>Width and height of the field in which particles are born.</summary>
    public Vector2 Field { get; set; }
    public Vector2 Gravity { get; set; }
    /// <summary>Share of the speed that is lost in a second.</summary>
    public float Drag { get; set; }
    /// <summary>A particle's size over its life, as a factor.</summary>
    public Ease? Growth { get; set; }
    /// <summary>Colors that a particle passes through.</summary>
    public Color[] Colors { get; set; } = [Color.White];
    /// <summary>The age, from 0 to 1, at which a particle has each of its colors. Without them the steps are even.</summary>
    public float[]? ColorAges { get; set; }
    /// <summary>Gets one particle wherever one of these has lived its life.</summary>
    public Particles? Heir { get; set; }

    public bool Playing { get; private set; }
    public int Count { get; private set; }
    /// <summary>The living particles, to read and to change. One with no time left is gone in the next frame.</summary>
    public Span<Particle> Alive => particles.AsSpan(0, Count);

    protected internal override void WhenEnabled()
    {
        if (Starts) Play();
    }

    protected internal override void WhenDisabled()
    {
        Stop();
        Clear();
    }

    internal override void Animate()
    {
        float delta = Clock.Delta;
        int kept = 0;
        foreach (ref var particle in Alive)
        {
            if ((particle.Left -= delta) <= 0)
            {
                Bequeath(particle);
                continue;
            }
            particle.Velocity = (particle.Velocity + Gravity * delta) / (1 + Drag * delta);
            particle.Position += particle.Velocity * delta;
            particle.Angle += particle.Spin * delta;
            particles[kept++] = particle;
        }
        Count = kept;
        if (!Playing) return;
        owed += Rate * delta;
        Emit((int)owed);
        owed %= 1;
    }

    public void Play()
    {
        Playing = true;
        Emit(Burst);
    }

    /// <summary>Throws no more; those that fly live on.</summary>
    public void Stop() => Playing = false;

    /// <summary>Puts its playing time back to 0: the next one is thrown a whole interval from now.</summary>
    public void Rewind() => owed = 0;

    public void Clear() => Count = 0;

    /// <summary>Throws particles now, as many as there is room for, and gives the new ones.</summary>
    public Span<Particle> Emit(int count)
    {
        if (particles.Length < Most) Array.Resize(ref particles, Most);
        var born = particles.AsSpan(Count, Math.Clamp(count, 0, Math.Max(Most - Count, 0)));
        foreach (ref var particle in born) particle = Born(Stage.Random);
        Count += born.Length;
        return born;
    }

    /// <summary>From a particle's own space, in which its picture is one unit high, to the node's.</summary>
    internal Matrix3x2 Place(in Particle particle) =>
        Matrix3x2.CreateScale(particle.Size * (Growth?.Invoke(particle.Age) ?? 1))
        * Matrix3x2.CreateRotation(float.DegreesToRadians(particle.Angle))
        * Matrix3x2.CreateTranslation(particle.Position);

    internal Color ColorOf(in Particle particle)
    {
        for (int i = 1; i < Colors.Length; i++)
            if (particle.Age < AgeOf(i)) return Colors[i - 1].Mix(Colors[i], particle.Age.Between(AgeOf(i - 1), AgeOf(i)));
        return Colors[^1];
    }

    float AgeOf(int color) => ColorAges?[color] ?? color / (Colors.Length - 1f);

    void Bequeath(in Particle particle)
    {
        if (Heir is { Live: true } && Heir.Emit(1) is [_] born)
            born[0].Position += Heir.Node.ToLocal(Vector2.Transform(particle.Position, Node.World));
    }

    Particle Born(Random chance)
    {
        var (sin, cos) = MathF.SinCos(float.DegreesToRadians(Heading.Pick(chance)));
        float life = Life.Pick(chance);
        return new()
        {
            Position = Field * new Vector2(chance.NextSingle() - 0.5f, chance.NextSingle() - 0.5f),
            Velocity = new Vector2(cos, sin) * Speed.Pick(chance),
            Angle = Angle.Pick(chance),
            Spin = Spin.Pick(chance),
            Size = Size.Pick(chance),
            Life = life,
            Left = life,
        };
    }
}
