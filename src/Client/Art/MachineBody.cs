namespace ZovGame;

/// <summary>
/// The Gildwerk as it is seen, feet on its node: it breathes, blinks and turns its cog, and shows the measures that it is given.
/// </summary>
public sealed class MachineBody : Component
{
    /// <summary>A part of the hull that is off until somebody has something to write on it.</summary>
    public const string Plaque = "plaque";

    const float BlinkEvery = 3.7f, BlinkLasts = 0.14f, HopLasts = 0.36f, PupilsReach = 0.028f;
    /// <summary>How far the coins rise in the dome, in world units.</summary>
    const float CoinsRise = 0.305f;
    /// <summary>Its parts lie behind everybody who stands on the same layer.</summary>
    const int Behind = -100;

    /// <summary>All of it but the shadow. What is hung here hops along.</summary>
    public required Node Hull;

    Dictionary<string, SpriteView> parts = null!;
    /// <summary>The game may run for months, and a float would stand still after six days.</summary>
    double age;
    float hopped = HopLasts, coinsFloor, blinkAge;

    /// <summary>How full of coins the dome is, from 0 to 1.</summary>
    public float Coins { get; set; }
    /// <summary>How much of the smile is golden, from 0 to 1.</summary>
    public float Smile { get; set; }
    /// <summary>How high the mercury stands, from 0 to 1.</summary>
    public float Mercury { get; set; }
    public Color MercuryColor { get; set; } = Color.Hex(0xFF5D4F);
    /// <summary>Where it looks: straight ahead at 0, as far as it can at a length of 1.</summary>
    public Vector2 Gaze { get; set; }
    /// <summary>Keeps its eyes shut.</summary>
    public bool Drowsy { get; set; }
    /// <summary>The lamp is red.</summary>
    public bool Hot { get; set; }
    /// <summary>The speed of cog and breath; 1 at ease.</summary>
    public float Pace { get; set; } = 1;
    /// <summary>It keeps its pace whatever the speed of the game.</summary>
    public bool Real { get; set; }

    float Delta => Real ? Clock.Frame : Clock.Delta;

    protected override Node Tree() => new("machine", this, Art.Shadow(0.98f), Hull = new("hull", [.. Art.Index.Machine.Select(Part)]));

    protected override void WhenCreated()
    {
        parts = Hull.Children.Where(child => child.Get<SpriteView>() != null)
            .ToDictionary(child => child.Name, child => child.Get<SpriteView>()!);
        coinsFloor = Art.Index.Machine.First(place => place.Name == "coins-top").Y;
        Pose();
    }

    protected override void LateInFrame()
    {
        age += Delta * Pace;
        blinkAge = (blinkAge + Delta) % BlinkEvery;
        hopped = Math.Min(hopped + Delta, HopLasts);
        Pose();
    }

    /// <summary>Ducks, jumps and squeezes its eyes shut.</summary>
    public void Hop() => hopped = 0;

    static Node Part(BakedPlace place, int order)
    {
        var assets = Stage.Current.Assets;
        string path = "Machine/" + place.Name;
        var line = assets.Peek<Sprite>(path + "/line") is { } sprite
            ? new SpriteView { Sprite = sprite, Layer = Layers.Creature, Order = Behind - 1 }
            : null;
        return new(place.Name, new SpriteView { Sprite = assets.Sprite(path), Layer = Layers.Creature, Order = Behind + order }, line)
        { Position = new(place.X, place.Y, 0), Active = place.Name != Plaque };
    }

    void Pose()
    {
        float hop = hopped / HopLasts;
        float stretch = 0.012f * (float)Math.Sin(age * 3.2) - 0.14f * MathF.Sin(hop * MathF.Tau * 1.5f) * (1 - hop);
        Hull.Scale = new(1 - stretch * 0.7f, 1 + stretch, 1);
        Hull.Position = new(0, 0.05f * Math.Max(0, -MathF.Sin(hop * MathF.Tau * 1.5f)), 0);
        parts["cog"].Node.Angle = (float)(-age * 50 % 360);

        bool squeezes = hop < 1, blinks = !squeezes && (Drowsy || blinkAge > BlinkEvery - BlinkLasts);
        parts["eyes-squeezed"].Node.Active = squeezes;
        parts["eyes-shut"].Node.Active = blinks;
        parts["eyes-open"].Node.Active = parts["pupils"].Node.Active = !squeezes && !blinks;
        parts["pupils"].Node.Position = parts["eyes-open"].Node.Position + new Vector3(Gaze * PupilsReach, 0);
        parts["lamp"].Node.Active = !Hot;
        parts["lamp-hot"].Node.Active = Hot;

        float level = Math.Clamp(Coins, 0, 1) * CoinsRise;
        var heap = parts["coins"];
        var top = parts["coins-top"].Node;
        heap.Shown = new(1, level / heap.Sprite!.WorldSize.Y);
        top.Position = new(0, coinsFloor + level, 0);
        // The dome narrows towards its top.
        top.Scale = new(new Vector2(1 - 0.42f * MathF.Pow(level / CoinsRise, 3)), 1);
        parts["smile"].Shown = new(Smile, 1);
        parts["mercury"].Shown = new(1, Mercury);
        parts["mercury"].Color = parts["bulb"].Color = MercuryColor;
    }
}
