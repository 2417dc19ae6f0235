namespace ZovGame;

/// <summary>Stands on every bullet template: wires the bullet together, and keeps its particles in line with its picture.</summary>
public sealed class BulletTest : Component
{
    const float BoxDepth = 58.24f;

    Particles[]? ps;
    Node? spritePoint;

    Node? SpritePoint => spritePoint ??= Node.Find("spritepoint");

    public void GenerateBullet()
    {
        var bullet = Node.Get<Bullet>() ?? Node.Add<Bullet>();
        bullet.rigid = Node.Get<Body>() ?? Node.Add<Body>();
        bullet.rigid.Gravity = 0;
        bullet.launcher = Node.Get<BulletLauncher>() ?? Node.Add<BulletLauncher>();
        bullet.boxtrans ??= Node.Find("box")!;
        bullet.boxtrans.Position = bullet.boxtrans.Position with { Z = BoxDepth };
        bullet.spritepoint = SpritePoint!;
        bullet.animator = Node.Get<Animator>();
        foreach (var emitter in ps ??= [.. Node.AllBelow<Particles>()])
        {
            emitter.Angle = 0;
            emitter.Rewind();
        }
    }

    /// <summary>New particles leave turned as the picture is. The dark ball's never turn.</summary>
    public void SetRotation()
    {
        if (ps == null || SpritePoint is not { } sprite || Node.Name is "4134" or "bullet_bullet_dark" or "bullet_bullet_dark(Clone)") return;
        foreach (var emitter in ps)
        {
            emitter.Angle = AngleTools.GetAngle(sprite.World.X);
            emitter.Stop();
            emitter.Play();
        }
    }
}
