namespace ZovGame;

/// <summary>What both scenes are made of: words that pop up, sounds, and the ways in which a body gives.</summary>
static class Stagecraft
{
    const float PopsIn = 0.28f, FadesOut = 0.2f;
    /// <summary>World units for each unit of a word that stands in the world.</summary>
    const float WordScale = 1 / 385f;

    /// <summary>The whole screen, beneath the windows and the guide.</summary>
    public static Node Overlay(params ReadOnlySpan<Thing?> content) =>
        new("Overlay", [new Canvas { Order = -1 }, new ZovCanvusSettings(), .. content]);

    /// <summary>Something that stays unseen until its <see cref="Sign"/> comes.</summary>
    public static Node Signboard(string name, Area at, params ReadOnlySpan<Thing?> content) =>
        new(name, [at, new Group { Clickable = false }, .. content]) { Active = false };

    /// <summary>A noise, written in gold beside whoever makes it.</summary>
    public static Node Shout(string name, string key, float size, Vector2 place, float angle)
    {
        var word = Skin.Title(key, size, At.Fill());
        word.Color = Color.Hex(0xFFF3A0);
        word.Lettering = word.Lettering with { Low = Color.Hex(0xFFB62E) };
        return new("shout", At.Centre(0, 0), new WorldCanvas { Layer = Layers.Top }, Signboard(name, At.Centre(size * 5, size * 1.6f), word))
        {
            Position = new(place, 0),
            Scale = new(WordScale),
            Angle = angle,
        };
    }

    public static Track Sign(string name, float from, float to) => On(name, Cue.Pose(from, to, (sign, share) =>
    {
        float length = to - from, time = share * length;
        sign.Active = share < 1;
        sign.Scale = new(new(0.6f + 0.4f * Eases.OutBack(time.Between(0, PopsIn))), 1);
        sign.Get<Group>()!.Alpha = time.Between(0, PopsIn / 3) - time.Between(length - FadesOut, length);
    }));

    public static Track On(string path, params Cue[] cues) => new(path, cues) { Path = path };

    public static Cue Sound(float at, string key) => Cue.Call(at, _ => AudioModule.Instance.Sound_Custom(key));

    public static Cue Walk(float from, float to, Vector2 start, Vector2 goal) =>
        Cue.Pose(from, to, (walker, share) => walker.Position = new(Vector2.Lerp(start, goal, share), 0));

    /// <summary>Taller and thinner above 0, flatter and wider below.</summary>
    public static void Stretch(Node body, float by, float size = 1) => body.Scale = new(size * (1 - 0.7f * by), size * (1 + by), 1);

    /// <summary>Swings between -1 and 1, and dies away.</summary>
    public static float Ringing(float share, float swings) => MathF.Sin(share * MathF.Tau * swings) * (1 - share);

    public static MachineBody BodyOf(Node machine) => machine.GetBelow<MachineBody>()!;

    /// <summary>The machine jumps and rocks on its feet.</summary>
    public static Cue[] Hiccup(float at, float strength) =>
    [
        Cue.Call(at, machine => BodyOf(machine).Hop()),
        Cue.Pose(at, at + 0.45f + 0.15f * strength, (machine, share) =>
        {
            machine.Angle = 4.5f * strength * Ringing(share, 2.5f);
            Stretch(machine, 0.07f * strength * Ringing(share, 2));
        }),
    ];
}
