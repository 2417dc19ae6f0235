namespace ZovGame;

/// <summary>The templates of bullets: a collider, a shadow, and a picture that a <see cref="ShotView"/> brings to life.</summary>
public static class Shots
{
    public const string Templates = "SkillEffectRes/bullet_";

    /// <summary>The length of "hit" is a rule of the fight: a bullet goes on hitting for that long.</summary>
    static readonly MotionSet Motions = new("fly",
        new Clip("fly", 0.6f, static (node, _) => Show(node, 1)),
        new Clip("hit", 0.2f, static (node, share) => Show(node, 1 - share * share)));

    /// <summary>The kind of bullet that a fire launches, if any.</summary>
    public static BakedBullet? Of(FireData fire)
    {
        if (fire.BulletID < 1) return null;
        var name = BulletData.Get(fire.BulletID).Prefab.AsSpan(Templates.Length);
        foreach (var baked in Art.Index.Bullets)
            if (name.SequenceEqual(baked.Name)) return baked;
        return null;
    }

    internal static void Register(Assets assets)
    {
        foreach (var baked in Art.Index.Bullets) assets.Add(Templates + baked.Name, () => Tree(baked, ShotStyles.Of(baked)));
    }

    static Node Tree(BakedBullet baked, ShotStyle style)
    {
        Collider shape = baked.Reach > 0 ? new Capsule { Radius = baked.Radius, Length = baked.Reach } : new Circle { Radius = baked.Radius };
        var picture = new SpriteView { Sprite = Art.Picture("Bullets/" + baked.Name), Layer = style.Layer };
        var shadow = new SpriteView { Sprite = Art.Picture("Bullets/speck_disc"), Layer = Layers.Shadow, Color = Color.None };
        return new("bullet_" + baked.Name,
            new Animator { Motions = Motions },
            new BulletTest(),
            new ShotView { Baked = baked, Style = style, Picture = picture, Shadow = shadow },
            new Node("box", shape) { Layer = Layers.Bullet },
            new Node("spritepoint", new Node("pose", new Node("picture", picture))),
            new Node("shadow", shadow));
    }

    static void Show(Node bullet, float alpha) => bullet.Get<ShotView>()!.Picture.Color = Color.White.WithAlpha(alpha);
}
