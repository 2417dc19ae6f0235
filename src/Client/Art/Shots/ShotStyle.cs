namespace ZovGame;

/// <summary>How a bullet's picture moves.</summary>
public enum Manner
{
    // In the air.
    Point, Spin, Float, Flutter, Lob, Hop, Plough,
    // Where it is put.
    Slash, Snap, Sprout, Fall, Thump, Lie, Wave, Dome, Beam, Jet,
}

/// <summary>Small things that a bullet sheds or bursts into.</summary>
/// <param name="Sink">How far they fall in their life; below 0 they rise.</param>
/// <param name="Tumble">Degrees by which they may be turned.</param>
public sealed record Litter(string Picture, float Size, float Sink, float Tumble, params Color[] Colors);

/// <summary>All that is seen of a kind of bullet besides its picture.</summary>
public sealed record ShotStyle(Manner Manner, Litter Litter)
{
    public float Scale { get; init; } = 1;
    /// <summary>Seconds for which a ribbon stays behind it.</summary>
    public float Ribbon { get; init; }
    /// <summary>It drops a piece of litter each time it has flown this far.</summary>
    public float Sheds { get; init; }
    /// <summary>How far its picture may stray from its path, so that a dense stream does not look like a rope.</summary>
    public float Strays { get; init; }
    /// <summary>How many pieces it bursts into.</summary>
    public int Pieces { get; init; } = 4;
    /// <summary>Put down without a speed, it falls from the sky.</summary>
    public bool Rains { get; init; }
    /// <summary>It cracks the ground and shakes the camera.</summary>
    public bool Heavy { get; init; }
    /// <summary>Pictures that it takes in turn instead of its own.</summary>
    public string[] Guises { get; init; } = [];
    /// <summary>It only carries its follow-up to the target, and looks like a small one.</summary>
    public bool Herald { get; init; }
    /// <summary>The picture that hangs over the place where a special's fire of these bullets begins.</summary>
    public string? Emblem { get; init; }
    /// <summary>As part of a special, it puts the light out.</summary>
    public bool Blackout { get; init; }

    /// <summary>What stands on the ground takes its place among the figures.</summary>
    public string Layer => Manner switch
    {
        Manner.Lie or Manner.Wave => Layers.Ground,
        Manner.Thump when Heavy => Layers.Shadow,
        Manner.Sprout or Manner.Plough => Layers.Creature,
        _ => Layers.Bullet,
    };
}
