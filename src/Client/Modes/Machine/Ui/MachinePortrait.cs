/*
 * Builds a decorated scene around a MachineBody for other windows to place. Scene sets up the
 * body, then layers a coloured backdrop, masked rays, a hill, one particle emitter and the
 * machine, with the optional extra on top. The hot flag picks colours, pace, mercury and smoke or
 * coins together. Once enabled, the component makes the body hop at intervals.
 */
namespace ZovGame;

/// <summary>The machine inside a window, before turning rays: hopping in a fountain of coins, or steaming with heat.</summary>
public sealed class MachinePortrait : Component
{
    const float Feet = 34, Height = 400;

    public required MachineBody Body;

    /// <param name="beside">What else stands in the scene; with it the machine steps to the left.</param>
    public static MachinePortrait Scene(Area at, bool hot, Thing? beside = null)
    {
        var body = Template.Make<MachineBody>();
        body.Coins = 1;
        body.Smile = 1;
        body.Mercury = hot ? 1 : 0.3f;
        body.Hot = hot;
        body.Pace = hot ? 6 : 2;
        // Rays, emitter and machine share this x, so they move as one: with something beside,
        // coins rise at -120 and smoke at -270.
        float x = beside == null ? 0 : -120;
        return new MachinePortrait { Body = body }.On(at,
            new RoundFill { Color = Color.Hex(hot ? 0xFFB98Au : 0x8FD8F8u), Radius = 36, Line = 5 },
            new Node("View", At.Fill(), new Mask { Radius = 36 },
                Skin.Rays(At.Spot(Anchor.Bottom, 1300, 1300, x: x, y: 210), Hues.Cream.Fade(0.8f)),
                new Node("Hill", At.Spot(Anchor.Bottom, 900, 300, y: -60),
                    new RoundFill { Color = Color.Hex(hot ? 0xF0D59Cu : 0x96D768u), Radius = 150 }),
                hot ? Emitter("puff", x - 150, 270, Smoke()) : Emitter("coin", x, 290, Coins()),
                Skin.Machine(body, At.Spot(Anchor.Bottom, Height, Height, x: x, y: Feet + Height / 2))),
            beside);
    }

    /// <summary>
    /// Body.Hot is read once here, so it has to be set before enabling; a later change does not
    /// alter the interval.
    /// </summary>
    protected override void WhenEnabled() => Every(Body.Hot ? 1.3f : 2.2f, Body.Hop, first: 0.3f);

    static Particles Smoke() => new()
    {
        Rate = 7,
        Life = (0.8f, 1.1f),
        Speed = (190, 280),
        Heading = (85, 120),
        Size = (80, 130),
        Spin = (-50, 50),
        Growth = Eases.OutCubic,
    };

    static Particles Coins() => new()
    {
        Rate = 18,
        Life = 1.6f,
        Speed = (380, 640),
        Heading = (35, 145),
        Gravity = new(0, -900),
        Size = (42, 56),
        Spin = (-300, 300),
    };

    /// <summary>
    /// Changes the particles it is given, which is harmless to other scenes because Smoke and Coins
    /// make a new set at each call.
    /// </summary>
    static Node Emitter(string sprite, float x, float y, Particles particles)
    {
        particles.Starts = true;
        return new(sprite, At.Spot(Anchor.Bottom, 0, 0, x: x, y: y), particles, new ParticleImage { Sprite = Art.Prop(sprite) });
    }
}
