namespace ZovGame;

/// <summary>What all figures of all fights share: the painted digits, the numbers in the air and the tints.</summary>
public sealed class FightLooks : Module<FightLooks>
{
    const string Digits = "+0123456789,.KMGBT";
    const float DigitSize = 72;

    /// <summary>How far to the side numbers fly, in turn: each as far as can be from the two before it.</summary>
    static readonly float[] Lanes = [0.45f, 1.2f, -0.2f, 0.8f, 0.1f];

    readonly Dictionary<Color, Look> flashes = [];
    int lane;

    /// <summary>White, to be colored.</summary>
    public GlyphSheet Plain => field ??= new(Stage.Fonts, Digits, DigitSize, Lettering.Edged);
    public GlyphSheet Golden => field ??= new(Stage.Fonts, Digits, DigitSize, Lettering.Edged with { Low = Color.Hex(0xFFB060) });

    internal List<FlyText> Flying { get; } = [];

    public float NextLane() => Lanes[lane = (lane + 1) % Lanes.Length];

    public Look Flash(Color color) => flashes.TryGetValue(color, out var look) ? look : flashes[color] = Look.Flash(color);

    internal static void Register(Assets assets)
    {
        Farewells.Register(assets);
        SkillFlag.Register(assets);
        assets.Add(CreatureTopbar.HeroPath, () => CreatureTopbar.Make("topbar", Color.Hex(0x8BE05A)));
        assets.Add(CreatureTopbar.EnemyPath, () => CreatureTopbar.Make("topbar_enemy", Color.Hex(0xFF6F61)));
        Color hurt = Color.Hex(0xFFB0A0), healed = Color.Hex(0x9BF56E);
        assets.Add("Prefabs/font/fly_damage", () => FlyText.Make("fly_damage", Color.White, onHero: hurt, size: 0.74f));
        assets.Add("Prefabs/font/fly_heal", () => FlyText.Make("fly_heal", healed, onHero: healed, size: 0.74f, lead: "+"));
        assets.Add("Prefabs/font/fly_small", () => FlyText.Make("fly_small", Color.Hex(0xFFB36B), onHero: hurt, size: 0.54f));
    }
}
