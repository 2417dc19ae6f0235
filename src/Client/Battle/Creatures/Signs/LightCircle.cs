namespace ZovGame;

/// <summary>
/// The light under a hero in his cut-in: rings that open on the floor, a beam, and sparks. It moves in real time, as all else stands.
/// </summary>
[Template(Path)]
public sealed class LightCircle : Component
{
    public const string Path = "SkillEffectRes/MagicAura_Blue";

    const int RingCount = 3, SparkCount = 10;
    /// <summary>The life of a ring or a spark, in seconds.</summary>
    const float Life = 0.6f;
    /// <summary>A circle on the floor is seen this flat.</summary>
    const float Flat = 0.36f;

    public required SpriteView Beam, Seal;
    public required SpriteView[] Rings, Sparks;

    Color inner, outer;
    float age;

    protected override Node Tree()
    {
        Beam = Light("light_beam", Layers.Shadow);
        Seal = Light("light_seal", Layers.Shadow);
        Rings = [.. Enumerable.Range(0, RingCount).Select(_ => Light("light_ring", Layers.Shadow))];
        Sparks = [.. Enumerable.Range(0, SparkCount).Select(_ => Light("spark", Layers.Bullet))];
        var floor = new Node("floor", [Seal, .. Rings]) { Scale = new(1, Flat, 1) };
        return new("MagicAura_Blue", [this, Beam, floor, .. Sparks]) { Active = false };
    }

    protected override void LateInFrame()
    {
        age += Clock.Frame * (ConfigInGame.DoubleSpeed ? 2 : 1);
        float opened = age.Between(0, 0.22f);
        Seal.Node.Scale = new(Eases.OutBack(opened));
        Seal.Node.Angle = age * 120;
        Seal.Color = inner.Mix(Color.White, 0.45f);
        Beam.Node.Scale = new(1.3f - 0.3f * opened, Eases.OutCubic(opened), 1);
        Beam.Color = inner.Mix(Color.White, 0.25f);

        for (int i = 0; i < RingCount; i++)
        {
            float life = LifeOf(i, RingCount);
            Rings[i].Node.Scale = new(0.5f + 1.3f * Eases.OutQuad(life));
            Rings[i].Color = ColorAt(life);
        }
        for (int i = 0; i < SparkCount; i++)
        {
            float life = LifeOf(i, SparkCount);
            var (sin, cos) = MathF.SinCos(i * 2.4f);
            Sparks[i].Node.Position = new(0.3f * cos, 0.3f * Flat * sin + 0.7f * life, 0);
            Sparks[i].Node.Scale = new(Eases.Hump(life) * 0.8f);
            Sparks[i].Color = ColorAt(life).Mix(Color.White, 0.6f);
        }
    }

    public void Shine(Color innerColor, Color outerColor)
    {
        (inner, outer) = (innerColor, outerColor);
        age = 0;
        Node.Active = true;
    }

    static SpriteView Light(string picture, string layer)
    {
        var view = new SpriteView { Sprite = Art.Prop(picture), Color = Color.None, Layer = layer, Order = 2 }.On();
        view.Node.Layer = Layers.Role;
        return view;
    }

    /// <summary>From 0 to 1, again and again; those of a kind are born one after the other.</summary>
    float LifeOf(int number, int count) => Math.Max(age / Life - (float)number / count, 0) % 1;

    Color ColorAt(float life)
    {
        var color = life < 0.65f ? inner.Mix(outer, life.Between(0.04f, 0.65f)) : outer.Mix(Color.Black, life.Between(0.65f, 1));
        return color.WithAlpha(life.Between(0, 0.06f) - life.Between(0.65f, 1));
    }
}

/// <summary>The point from which the cut-in looks at its hero.</summary>
[Template(Path)]
public sealed class RoleCamera : Component
{
    public const string Path = "Prefabs/ui/RoleCamera";
}
