/*
 * Builds the nodes and motions for the effects around the machine's body. Each factory returns a
 * new node, or the component on it that its caller drives. The motion sets are shared by the nodes
 * that play them, so a pose keeps nothing between frames and works out place, angle, scale or
 * alpha from the clip's share alone. Batteries, their light, smoke and steam start inactive and
 * need switching on, while the click light is active but transparent until its flash is played.
 */
namespace ZovGame;

/// <summary>What moves around the machine's body: its labour, smoke, steam, flashes and the battery. Places count from its feet.</summary>
static class MachineEffects
{
    public const string Flash = "temperature_light";
    /// <summary>Orders among the figures: just behind the machine's body, and before it but behind the heroes.</summary>
    public const int Behind = -110, InFront = -50;

    /// <summary>
    /// The angle fits OutOfSocket: an upright battery turned by -38 degrees points along (0.62,
    /// 0.79). Change one and the other must follow, or the battery slides in askew.
    /// </summary>
    const float SocketAngle = -38, BatterySize = 0.34f;

    /// <summary>
    /// OutOfSocket is a direction of length 1, not a place, so a factor on it is a plain distance
    /// from Socket.
    /// </summary>
    static readonly Vector2 Socket = new(0.39f, 0.68f), OutOfSocket = new(0.62f, 0.79f), Funnel = new(-0.47f, 0.74f);
    static readonly Color Spark = Color.Hex(0xC8FF8A);

    /// <summary>One turn of the bar: it springs back from the coins it has just laid, then swells with the next.</summary>
    public static readonly MotionSet Work = new("work", new Clip("work", 1, (node, share) =>
    {
        float relief = share.Between(0, 0.22f);
        // Both ends of the turn give 0.045, at share 0 from the cosine and at share 1 from the
        // quadratic, so turns join without a jump.
        float swell = 0.045f * Eases.InQuad(share.Between(0.55f, 1)) + 0.045f * MathF.Cos(relief * 9) * (1 - relief);
        node.Scale = new(1 + swell, 1 - swell, 1);
    }));

    static readonly MotionSet Inserting = Once("kuangji_battery_in", 0.7f, (node, share) =>
    {
        // Three steps follow each other: it spins into view until 0.4, is pushed home from 0.5 to
        // 0.68, then rings.
        float arrived = Eases.OutBack(share.Between(0, 0.4f));
        float pushed = Eases.InQuad(share.Between(0.5f, 0.68f));
        float jolt = share.Between(0.68f, 1);
        // The battery waits 0.28 outside the socket. The sine starts at 0 just as the push ends,
        // so the jolt sets in smoothly, and its factor has died away by the end.
        float distance = 0.28f * (1 - pushed) + 0.03f * MathF.Sin(jolt * 9) * (1 - jolt);
        Put(node, Socket + OutOfSocket * distance, SocketAngle + 200 * (1 - arrived), arrived * float.Lerp(1.35f, 1, pushed));
    });

    static readonly MotionSet Ejecting = Once("kuangji_battery_out", 1.1f, (node, share) =>
    {
        float flight = share.Between(0, 0.62f), hop = share.Between(0.62f, 0.8f);
        // The falling term takes it from 0.68 down to 0.04 above the feet, and the first hump
        // bends that into an arc. The hop then carries it from 0.75 to 0.82 sideways.
        var place = Socket + new Vector2(0.36f * flight + 0.07f * hop, 0.62f * Eases.Hump(flight) - 0.64f * flight + 0.07f * Eases.Hump(hop));
        // It shrinks to nothing in the last 15 percent, so no battery is left lying when the clip
        // ends.
        Put(node, place, float.Lerp(SocketAngle, -450, flight), 1 - Eases.InQuad(share.Between(0.85f, 1)));
    });

    /// <summary>
    /// The event finds its method by name, so a node with this motion needs a Machine_light beside
    /// its animator. At 0 in a looping clip it sounds once per pulse, every 0.8 seconds.
    /// </summary>
    static readonly MotionSet Glowing = new("kuangji_light",
        new Clip("kuangji_light", 0.8f, (node, share) => Shine(node, 0.45f + 0.4f * Eases.Hump(share)), loop: true)
        { Events = { new(0, nameof(Machine_light.Sound)) } });

    /// <summary>
    /// The flash ends at alpha 0, the same value that "dark" holds, so going back to rest shows no
    /// step.
    /// </summary>
    static readonly MotionSet Flashing = new("dark",
        new Clip("dark", 0, (node, _) => Shine(node, 0)), new Clip(Flash, 0.3f, (node, share) => Shine(node, 1 - share)));

    public static Animator BatteryIn() => Battery("batteryin", Inserting, null).Get<Animator>()!;

    public static Node BatteryOut() => Battery("batteryout", Ejecting, Look.Grey);

    /// <summary>
    /// The glow must sit on the animator's own node, for Shine looks for the sprite there. Its
    /// order of -111 puts it behind the battery too, which has -110.
    /// </summary>
    public static Animator BatteryLight() =>
        new Node("batterylight", new Animator { Motions = Glowing }, new Machine_light(), Glow(0.75f, Spark, Behind - 1),
            Emitter("sparks", "spark", InFront, default,
                new()
                {
                    Rate = 9,
                    Life = (0.3f, 0.55f),
                    Speed = (0.4f, 0.8f),
                    Heading = (-20, 130),
                    Size = (0.07f, 0.13f),
                    Growth = Eases.Hump,
                    Colors = [Spark],
                }))
        { Position = new(Socket, 0), Active = false }.Get<Animator>()!;

    /// <summary>
    /// Stays active, unlike the battery's light: its alpha alone hides it, so a press only has to
    /// play Flash.
    /// </summary>
    public static Animator ClickLight() =>
        new Node("clicklight", new Animator { Motions = Flashing },
            Glow(0.62f, Color.Hex(0xFFF0B8), InFront))
        { Position = new(-0.4f, 0.32f, 0) }.Get<Animator>()!;

    /// <summary>
    /// The last color is transparent, so a puff fades out instead of vanishing at the end of its
    /// life.
    /// </summary>
    public static Node Smoke(bool big) => Hidden(Emitter(big ? "smokebig" : "smokelittle", "puff", Behind, Funnel, new()
    {
        Rate = big ? 4 : 2.2f,
        Life = (1.2f, 1.6f),
        Speed = big ? (0.5f, 0.7f) : (0.3f, 0.4f),
        Heading = (85, 108),
        Drag = 0.5f,
        Angle = (-30, 30),
        Spin = (-40, 40),
        Size = big ? (0.26f, 0.36f) : (0.16f, 0.22f),
        Growth = Billow,
        Colors = [big ? Color.Hex(0xFFDCC8) : Color.White, Color.White, Color.White, Color.White.WithAlpha(0)],
    }));

    /// <summary>A jet from under the collar, to the left for -1 and to the right for 1.</summary>
    public static Node Steam(int side) =>
        Hidden(Emitter(side < 0 ? "smokesideleft" : "smokesideright", "puff", Behind, new(side * 0.32f, 0.52f), new()
        {
            Rate = 16,
            Life = (0.4f, 0.55f),
            Speed = (1.1f, 1.5f),
            Heading = side < 0 ? (168, 186) : (-6, 12),
            Drag = 2.5f,
            Gravity = new(0, 0.9f),
            Angle = (0, 360),
            Size = (0.14f, 0.2f),
            Growth = Billow,
            Colors = [Color.White, Color.Hex(0xFFE0EE), Color.Hex(0xFFC4E0, 0)],
        }));

    /// <summary>What a sneeze blows over the land.</summary>
    public static Particles GoldDust() => Emitter("dust", "spark", InFront, new(0, 0.3f), new()
    {
        Life = (0.8f, 1.8f),
        Speed = (1.2f, 4),
        Heading = (-35, 215),
        Drag = 3.5f,
        Gravity = new(0.35f, -0.25f),
        Size = (0.08f, 0.2f),
        Spin = (-160, 160),
        Growth = age => 1 - age * age,
        Colors = [Color.White, Color.Hex(0xFFD23F), Color.Hex(0xFFB02E)],
    }).Get<Particles>()!;

    static MotionSet Once(string state, float seconds, Action<Node, float> pose) => new(state, new Clip(state, seconds, pose));

    static void Put(Node node, Vector2 place, float angle, float scale)
    {
        node.Position = new(place, 0);
        node.Angle = angle;
        node.Scale = new(scale, scale, 1);
    }

    /// <summary>
    /// Changes the alpha and keeps the color. The node itself must carry a SpriteView, or this
    /// throws.
    /// </summary>
    static void Shine(Node node, float alpha) => node.Get<SpriteView>()!.Color = node.Get<SpriteView>()!.Color.WithAlpha(alpha);

    /// <summary>
    /// Puffs start at 0.3 of their size and end at 1.2, growing fastest at first.
    /// </summary>
    static float Billow(float age) => 0.3f + 0.9f * Eases.OutCubic(age);

    static Node Battery(string name, MotionSet motions, Look? look) => Hidden(new(name, new Animator { Motions = motions },
        new SpriteView { Sprite = Art.Icon("battery"), Size = new(BatterySize), Layer = Layers.Creature, Order = Behind, Look = look }));

    static SpriteView Glow(float size, Color color, int order) =>
        new() { Sprite = Art.Prop("glow"), Size = new(size), Color = color, Layer = Layers.Creature, Order = order };

    /// <summary>
    /// The given particles become a component of the new node, so each call needs an instance of
    /// its own.
    /// </summary>
    static Node Emitter(string name, string sprite, int order, Vector2 place, Particles particles)
    {
        particles.Starts = true;
        return new(name, particles,
            new ParticleView { Sprite = Art.Prop(sprite), Layer = Layers.Creature, Order = order })
        { Position = new(place, 0) };
    }

    static Node Hidden(Node node)
    {
        node.Active = false;
        return node;
    }
}
