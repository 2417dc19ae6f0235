using Baker.Art.Core;
using SkiaSharp;

namespace Baker.Art.Figures;

/// <summary>The joints that every body shares, so that one animation plays on all of them.</summary>
public enum Joint { Root, Hip, Torso, Head, Cape, HairBack, FarArm, FarHand, OffHand, NearArm, NearHand, Held, FarLeg, NearLeg, Tail }

/// <summary>A face can be swapped while the rest of the part list stays.</summary>
public enum Mood { Open, Blink, Hurt }

/// <summary>One cut-out on its joint, as picture and as silhouette; some show only in one mood or grip.</summary>
public sealed record Part(string Name, Joint Joint, SKPicture Front, SKPicture Back, SKRect Bounds, Mood? Only = null, Grip Grip = Grip.Any)
{
    public bool Arm => Joint is Joint.Held or Joint.NearHand or Joint.NearArm;
}

/// <summary>Where a joint rests on its parent.</summary>
public readonly record struct Placing(Joint Parent, float X, float Y, float Angle = 0);

/// <summary>Parts in drawing order and where each joint sits on its parent.</summary>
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

    /// <summary>Two passes: first all dark silhouettes, then all pictures. So the outer line is thick and unbroken, and lines between parts stay thin.</summary>
    public void Draw(SKCanvas canvas, float x, float y, float scale, Pose pose)
    {
        canvas.Save();
        canvas.Translate(x, y);
        canvas.Scale(scale * Spec.Size);
        Pass(canvas, pose, part => part.Back);
        Pass(canvas, pose, part => part.Front);
        canvas.Restore();
    }

    /// <summary>What a pose covers, at scale 1.</summary>
    public SKRect Bounds(Pose pose) =>
        SKMatrix.CreateScale(Spec.Size, Spec.Size)
            .MapRect(Order(pose).Where(p => !p.Bounds.IsEmpty).Select(p => Place(p.Joint, pose).MapRect(p.Bounds)).Aggregate(SKRect.Union));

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

    IEnumerable<Part> Order(Pose pose)
    {
        var parts = Parts.Where(p => (p.Only == null || p.Only == pose.Mood) && (p.Grip & pose.Grip) != 0);
        return pose.ReachBack ? parts.OrderBy(p => p.Arm ? 0 : 1) : parts;
    }
}
