using Baker.Art.Core;
using SkiaSharp;
namespace Baker.Art.Figures;

/// The joints that every body shares, so that one animation plays on all of them.
public enum Joint { Root, Hip, Torso, Head, Cape, HairBack, FarArm, FarHand, OffHand, NearArm, NearHand, Held, FarLeg, NearLeg, Tail }

/// A face can be swapped while the rest of the part list stays.
public enum Mood { Open, Blink, Hurt }

public sealed record Part(string Name, Joint Joint, SKPicture Front, SKPicture Back, SKRect Bounds, Mood? Only = null, Grip Grip = Grip.Any);

public readonly record struct Placing(Joint Parent, float X, float Y, float Angle = 0);

/// Parts in drawing order and where each joint sits on its parent.
public sealed class Rig(FigureSpec spec, bool fine = false)
{
    public FigureSpec Spec { get; } = spec;
    public List<Part> Parts { get; } = [];
    public Dictionary<Joint, Placing> Joints { get; } = new() { [Joint.Root] = new(Joint.Root, 0, 0) };
    public float ShadowWidth { get; set; } = 62;

    public void Put(Joint j, Joint parent, float x, float y, float angle = 0) => Joints[j] = new(parent, x, y, angle);

    public void Add(string name, Joint joint, Action<Ink> draw, Mood? only = null, Grip grip = Grip.Any)
    {
        var ink = new Ink { Fine = fine };
        draw(ink);
        var (front, back) = ink.Finish();
        if (!ink.Bounds.IsEmpty || only != null) Parts.Add(new(name, joint, front, back, ink.Bounds, only, grip));
    }

    public SKMatrix Place(Joint j, Pose pose)
    {
        var at = Joints[j];
        var move = pose[j];
        var local = SKMatrix.CreateTranslation(at.X + move.X, at.Y + move.Y)
            .PreConcat(SKMatrix.CreateRotationDegrees(at.Angle + move.Angle))
            .PreConcat(SKMatrix.CreateScale(move.ScaleX, move.ScaleY));
        return j == Joint.Root ? local : Place(at.Parent, pose).PreConcat(local);
    }

    /// Two passes: first all dark silhouettes, then all pictures. So the outer line is thick and unbroken, and lines between parts stay thin.
    /// A flash colours the pictures only: the line stays and the figure still reads.
    public void Draw(SKCanvas canvas, float x, float y, float scale, Pose? pose = null, bool flip = false, bool shadow = true, SKColor? flash = null)
    {
        pose ??= Pose.Rest;
        canvas.Save();
        canvas.Translate(x, y);
        if (shadow) ContactShadow(canvas, scale, pose);
        canvas.Scale((flip ? -scale : scale) * Spec.Size, scale * Spec.Size);
        Pass(canvas, pose, part => part.Back);
        using var tint = flash is { } c ? new SKPaint { ColorFilter = SKColorFilter.CreateBlendMode(c, SKBlendMode.SrcATop) } : null;
        if (tint != null) canvas.SaveLayer(tint);
        Pass(canvas, pose, part => part.Front);
        if (tint != null) canvas.Restore();
        canvas.Restore();
    }

    void Pass(SKCanvas canvas, Pose pose, Func<Part, SKPicture> layer)
    {
        foreach (var part in Order(pose))
        {
            canvas.Save();
            var m = Place(part.Joint, pose);
            canvas.Concat(in m);
            canvas.DrawPicture(layer(part));
            canvas.Restore();
        }
    }

    public IEnumerable<Part> Order(Pose pose)
    {
        var parts = Parts.Where(p => (p.Only == null || p.Only == pose.Mood) && (p.Grip & pose.Grip) != 0);
        return pose.ReachBack ? parts.OrderBy(p => p.Joint is Joint.Held or Joint.NearHand or Joint.NearArm ? 0 : 1) : parts;
    }

    void ContactShadow(SKCanvas canvas, float scale, Pose pose)
    {
        float w = ShadowWidth * scale * Spec.Size * (1 + pose[Joint.Root].Y / 300);
        using var soft = new SKPaint { Color = Ink.Outline.Fade(0.34f), IsAntialias = true, MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 5 * scale) };
        canvas.DrawOval(pose[Joint.Root].X * scale, 0, w, w * 0.24f, soft);
        using var core = new SKPaint { Color = Ink.Outline.Fade(0.30f), IsAntialias = true };
        canvas.DrawOval(pose[Joint.Root].X * scale, 0, w * 0.7f, w * 0.15f, core);
    }
}
