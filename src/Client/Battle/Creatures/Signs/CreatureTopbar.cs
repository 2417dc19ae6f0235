namespace ZovGame;

/// <summary>The health bar at a figure's feet. It shows for a while after each change, and what was lost melts away behind it.</summary>
public sealed class CreatureTopbar : Component
{
    public const string HeroPath = "Prefabs/topbar", EnemyPath = "Prefabs/topbar_enemy";

    /// <summary>The loss stands this long, then melts by that share of the bar in a second.</summary>
    const float LossStands = 0.25f, MeltSpeed = 1.2f;
    const float Below = -0.065f, LeavesIn = 0.12f;

    public required Node hpgo;
    public required SpriteView hp, lost;

    float _hpmax, age;

    /// <summary>Nobody is named on the field, so it is kept and not drawn.</summary>
    public string Name { get; set; } = "";
    public float HpMax { set => _hpmax = value; }

    public float Hp
    {
        set
        {
            hp.Shown = new(_hpmax > 0 ? value / _hpmax : 0, 1);
            // The bar of the fallen leaves as soon as it has run empty.
            age = value > 0 ? 0 : ConfigInGame.HpShowTime - Poise.BurstsAfter - LeavesIn;
            hpgo.Scale = Vector3.One;
            hpgo.Active = Enabled = true;
        }
    }

    protected override void LateInFrame()
    {
        age += Clock.Frame;
        float left = ConfigInGame.HpShowTime - age;
        if (age > LossStands) lost.Shown = new(Math.Max(hp.Shown.X, lost.Shown.X - MeltSpeed * Clock.Frame), 1);
        if (left < LeavesIn) hpgo.Scale = new(1, Math.Max(left, 0) / LeavesIn, 1);
        if (left <= 0) hpgo.Active = Enabled = false;
    }

    internal static Node Make(string name, Color color)
    {
        var hp = Strip("health_fill", color);
        var lost = Strip("health_fill", Color.Hex(0xFFF3D6));
        var bar = new Node("hpgo", Strip("health_trough", Color.White), lost, hp) { Position = new(0, Below, 0), Active = false };
        return new(name, new CreatureTopbar { hpgo = bar, hp = hp, lost = lost, Enabled = false }, bar);
    }

    /// <summary>It lies among the figures, so that it covers the face of nobody who stands in front.</summary>
    static SpriteView Strip(string picture, Color color) => new() { Sprite = Art.Prop(picture), Color = color, Layer = Layers.Creature };
}
