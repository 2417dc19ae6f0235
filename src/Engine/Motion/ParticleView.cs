/*
 * Both classes draw the living particles of the Particles on their own node by chaining three
 * matrices: sprite to unit height, unit to particle, particle to target. ParticleView adds them to
 * the painter's quads in the world, while ParticleImage draws on a canvas as a Graphic and so must
 * also report its reach and its changes. Without a sprite or particles neither draws anything.
 */
using SkiaSharp;

namespace Engine;

/// <summary>Shows the particles of its node in the world. A particle's size is its height in world units.</summary>
public sealed class ParticleView : Visual
{
    public Sprite? Sprite { get; set; }

    internal override void Draw(Painter painter, in Matrix3x2 screen)
    {
        if (Sprite is not { } sprite || Node.Get<Particles>() is not { } particles) return;
        // Makes the sprite one unit high and turns its y axis over; a sprite of 128 by 64 becomes
        // 2 by 1.
        var unit = Matrix3x2.CreateScale(1f / sprite.Height, -1f / sprite.Height);
        var around = Node.World * screen;
        foreach (ref readonly var particle in particles.Alive)
            painter.Quads.Add(sprite, unit * particles.Place(particle) * around, particles.ColorOf(particle).Fade(Color.Alpha));
    }
}

/// <summary>Shows the particles of its node in a window, around its pivot. A particle's size is its height in canvas units.</summary>
public sealed class ParticleImage : Graphic
{
    /// <summary>
    /// One batch shared by all images, so each Draw must flush what it began before another starts.
    /// </summary>
    static readonly Quads Quads = new();
    int shown;

    public ParticleImage() => Catches = false;

    public Sprite? Sprite { get; set; }

    protected internal override void LateInFrame()
    {
        int count = Node.Get<Particles>()?.Count ?? 0;
        // Counting the last frame's particles too gives one more redraw after the last has gone,
        // which wipes it away.
        if (count + shown > 0) Changed();
        shown = count;
    }

    protected internal override SKRect Reach(Vector2 size)
    {
        // Particles may fly outside the rectangle, and the pen skips a graphic whose reach misses
        // the clip.
        var reach = base.Reach(size);
        if (Node.Get<Particles>() is not { } particles) return reach;
        foreach (ref readonly var particle in particles.Alive)
        {
            var at = Vector2.Transform(particle.Position, FromPivot(size));
            reach.Union(SKRect.Create(at.X - particle.Size, at.Y - particle.Size, particle.Size * 2, particle.Size * 2));
        }
        return reach;
    }

    protected internal override void Draw(SKCanvas canvas, Vector2 size)
    {
        if (Sprite is not { } sprite || Node.Get<Particles>() is not { Count: > 0 } particles) return;
        var unit = Matrix3x2.CreateScale(1f / sprite.Height, -1f / sprite.Height);
        var around = FromPivot(size);
        Quads.Begin(canvas);
        foreach (ref readonly var particle in particles.Alive)
            Quads.Add(sprite, unit * particles.Place(particle) * around, particles.ColorOf(particle).Fade(Shown.Alpha));
        Quads.Flush();
    }

    /// <summary>
    /// Puts the origin at the pivot with y upwards: size 200 by 100 and pivot (0.5, 0) give (100,
    /// 100), the middle of the lower edge.
    /// </summary>
    Matrix3x2 FromPivot(Vector2 size) => new(1, 0, 0, -1, Node.Area!.Pivot.X * size.X, (1 - Node.Area.Pivot.Y) * size.Y);
}
