namespace ZovGame;

/// <summary>Coins tumble out of the machine's slot, bounce once and lie about until they are collected.</summary>
public sealed class MachineCoins : Component
{
    const float Size = 0.118f, Forever = 100_000, Vanishing = 0.25f;
    const int MostLying = 27, FountainCoins = 40;

    static readonly Spread Sideways = (0.1f, 1.5f), Upwards = (1.2f, 1.5f);

    public required Particles Air, Bounce, Floor, Spray;

    public int Count => Air.Count + Bounce.Count + Floor.Count + Spray.Count;

    protected override Node Tree()
    {
        // Only the last twentieth of a life shrinks: one that lies forever never gets there by itself.
        Floor = Coins(new()
        {
            Most = 96,
            Life = Forever,
            Speed = (0.05f, 0.3f),
            Heading = (-40, 10),
            Drag = 5,
            Growth = age => Math.Min(1, (1 - age) * 20),
        }, Layers.Shadow, 1);
        Bounce = Coins(
            new() { Life = 0.22f, Speed = (0.75f, 0.9f), Heading = (45, 90), Gravity = new(0, -7), Spin = (-500, -200), Heir = Floor });
        Air = Coins(
            new() { Life = 0.5f, Gravity = new(0, -7), Spin = (-600, -200), Growth = age => Math.Min(1, 0.4f + age * 4), Heir = Bounce });
        Spray = Coins(
            new() { Life = 2, Speed = (1.2f, 2.6f), Heading = (40, 140), Gravity = new(0, -5.5f), Spin = (-400, 400) }, Layers.Front);
        Air.Node.Position = new(0, 0.09f, 0);
        Spray.Node.Position = new(0, 0.85f, 0);
        return new("coin", this, Air, Bounce, Floor, Spray);
    }

    /// <summary>They fall and lie where the band fights, so for that time they are not seen.</summary>
    protected override void LateInFrame()
    {
        float step = (GameController.Instance.IsFight ? -1 : 1) * Clock.Frame / Vanishing;
        foreach (var coins in (ReadOnlySpan<Particles>)[Air, Bounce, Floor])
        {
            var view = coins.Node.Get<ParticleView>()!;
            view.Color = view.Color.WithAlpha(view.Color.Alpha + step);
        }
    }

    public void Throw(int count)
    {
        foreach (ref var coin in Air.Emit(count)) coin.Velocity = new(Sideways.Pick(Stage.Random), Upwards.Pick(Stage.Random));
        var lying = Floor.Alive;
        foreach (ref var old in lying[..Math.Max(lying.Length - MostLying, 0)])
            if (old.Left > Vanishing)
            {
                old.Life = Vanishing * 20;
                old.Left = Vanishing;
            }
    }

    /// <summary>The dome bursts.</summary>
    public void Fountain() => Spray.Emit(FountainCoins);

    /// <summary>Takes every coin away, lying or flying, and tells where in the world each was.</summary>
    public Vector2[] TakeAll()
    {
        List<Vector2> points = [];
        foreach (var coins in (Particles[])[Floor, Bounce, Air, Spray])
        {
            foreach (var particle in coins.Alive) points.Add(Vector2.Transform(particle.Position, coins.Node.World));
            coins.Clear();
        }
        return [.. points];
    }

    static Particles Coins(Particles coins, string layer = Layers.Creature, int order = MachineEffects.InFront)
    {
        coins.Size = Size;
        return coins.On(new ParticleView { Sprite = Art.Prop("coin"), Layer = layer, Order = order });
    }
}
