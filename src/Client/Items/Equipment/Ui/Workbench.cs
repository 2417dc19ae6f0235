namespace ZovGame;

/// <summary>A workbench under a lamp, on which a piece is shown and hammered.</summary>
public sealed class Workbench : Component
{
    public const float Height = 430;
    /// <summary>How far above the lower edge things stand on the bench.</summary>
    public const float Surface = 104;

    const int Blows = 3;
    const float Raised = -42, Down = 52, Impact = 0.6f;

    public required Node Lamp, Work, Hammer;
    public required Particles Sparks;
    public required Rays Glory;

    /// <param name="work">What stands on the bench and gives under the blows.</param>
    /// <param name="x">Where the blows fall, from the middle.</param>
    public static Workbench Make(Area at, Node work, float x = 0, params ReadOnlySpan<Thing?> labels)
    {
        var bench = new Workbench
        {
            Lamp = new("Lamp", At.Spot(Anchor.Top, 0, 0, x: x, y: 40),
                Skin.Picture(Art.Picture("Bench/lamp"), At.Centre(560, 420, y: -210))),
            Work = new("Work", At.Spot(Anchor.Bottom, 0, 0, y: Surface), work),
            Hammer = new("Hammer", At.Spot(Anchor.Bottom, 0, 0, x: x + 200, y: 250),
                Skin.Picture(Art.Picture("Bench/hammer"), At.Centre(150, 240, y: 90)))
            { Active = false },
            Glory = Skin.Rays(At.Spot(Anchor.Bottom, 900, 900, x: x, y: 210), Hues.PaleGold),
            Sparks = new Particles
            {
                Life = (0.4f, 0.9f),
                Speed = (400, 1000),
                Heading = (10, 170),
                Gravity = new(0, -1500),
                Size = (26, 58),
                Growth = static age => 1 - age * age,
                Colors = [Color.White, Lacquer.Sun.Light, Lacquer.Sun.Lip],
            }.On(At.Spot(Anchor.Bottom, 0, 0, x: x + 40, y: 300), new ParticleImage { Sprite = Art.Prop("spark") }),
        };
        bench.Glory.Node.Active = false;
        var wall = Skin.Picture(Art.Picture("Bench/wall"), At.Spot(Anchor.Bottom, 1000, 440, y: 220));
        return bench.On([at, new RoundFill { Color = Hues.Night, Radius = 32, Line = 5 },
            new Node("View", At.Fill(), new Mask { Radius = 32 }, wall, bench.Glory, bench.Lamp, bench.Work, bench.Hammer),
            bench.Sparks, .. labels]);
    }

    protected override void EachFrame() => Lamp.Angle = 2.5f * (float)Math.Sin(Clock.Real * 1.4);

    /// <summary>Three blows of the hammer, each a little harder. New ones cut the last ones short.</summary>
    public void Strike(float secondsABlow, Action? then = null)
    {
        StopAll();
        Hammer.Active = true;
        int struck = 0;
        this.Tween(Blows * secondsABlow, share =>
        {
            float swing = share * Blows % 1;
            float rebound = swing.Between(Impact, 1);
            Hammer.Angle = float.Lerp(Raised, Down, swing < Impact ? MathF.Pow(swing / Impact, 3) : 1 - Eases.OutQuad(rebound));
            Work.Scale = new(1 + 0.06f * Eases.Hump(rebound), 1 - 0.14f * Eases.Hump(rebound), 1);
            if (share * Blows < struck + Impact) return;
            Sparks.Emit(6 * ++struck);
            AudioModule.Instance.Sound_Custom($"anvil_{struck}");
        }, then: () =>
        {
            Hammer.Active = false;
            then?.Invoke();
        }, real: true);
    }

    /// <summary>Rays come up behind the work, and stay.</summary>
    public void Shine()
    {
        Glory.Node.Active = true;
        Sparks.Emit(28);
        this.Tween(0.5f, share => Work.Area!.Anchored = new(0, Surface + 50 * share), Eases.Hump, real: true);
    }
}
