using Baker.Art.Figures;
using Baker.Art.Packing;
using SkiaSharp;

namespace Baker.Art.Shelves;

/// <summary>Everybody as a cut-out figure, the heroes once more in fine detail, and everybody as a few whole frames for windows.</summary>
static class FigureShelf
{
    /// <summary>World units for one unit of a figure's drawing.</summary>
    const float Unit = 0.0015f;
    // On the screen a unit is 0.58 pixels; the rest is room for large windows.
    const float Scale = 0.75f, FineScale = 1.6f;
    const int FramesPerSecond = 30;

    static readonly (string Name, float Seconds, bool Loops)[] Clips =
        [("idle", 1.6f, true), ("run", 0.5f, true), ("attack", 0.6f, false), ("special", 1f, false), ("hit", 0.25f, false), ("die", 0.8f, false)];
    static readonly Joint[] Joints = Enum.GetValues<Joint>();

    public static string[] Fill(Catalogue catalogue)
    {
        (string Name, FigureSpec Spec, bool Fine)[] wanted =
            [
                .. Roster.Everyone.Select(spec => (spec.Slug, spec, false)),
                .. Roster.Heroes.Append(Roster.Lion).Select(spec => ("big/" + spec.Slug, spec, true)),
            ];
        foreach (var (name, rig, fine) in wanted.AsParallel().AsOrdered().Select(one => (one.Name, Roster.Rig(one.Spec, one.Fine), one.Fine)))
        {
            Cut(catalogue, "Figures/" + name, rig, (fine ? FineScale : Scale) * MathF.Max(1, rig.Spec.Size * 0.7f));
            catalogue.Note("Rigs/" + name, Describe(rig));
        }
        foreach (var spec in Roster.Heroes.Concat(Roster.Monsters).Concat(Roster.Bosses)) Frames(catalogue, Roster.Rig(spec));
        return [.. wanted.Select(one => one.Name)];
    }

    /// <summary>Each part twice: the picture, and the dark silhouette at half the size, as it has no detail to lose.</summary>
    static void Cut(Catalogue catalogue, string path, Rig rig, float scale)
    {
        foreach (var part in rig.Parts)
        {
            var bounds = part.Bounds.IsEmpty ? new SKRect(-90, -130, 110, 60) : part.Bounds;
            Add(part.Name, part.Front, scale);
            if (part.Only == null) Add(part.Name + "/line", part.Back, scale / 2);

            void Add(string name, SKPicture picture, float size) =>
                catalogue.Add(name, Drawing.Around(bounds, size, Unit * rig.Spec.Size, path, canvas => canvas.DrawPicture(picture)), path);
        }
    }

    static BakedFigure Describe(Rig rig)
    {
        float unit = Unit * rig.Spec.Size;
        Joint[] joints = [.. Joints.Where(rig.Joints.ContainsKey).OrderBy(Depth)];
        return new(-rig.Bounds(Pose.Rest).Top * Unit, rig.ShadowWidth * 2 * unit,
            [.. joints.Select(joint => rig.Joints[joint]).Select(at => new BakedJoint(joints.IndexOf(at.Parent), at.X * unit, -at.Y * unit, -at.Angle))],
            [.. rig.Parts.Select(part => new BakedPart(part.Name, joints.IndexOf(part.Joint), part.Only is { } mood ? 1 << (int)mood : -1,
                (int)part.Grip, part.Arm))],
            [.. Clips.Select(clip => Sample(clip.Name, clip.Seconds, clip.Loops))]);

        int Depth(Joint joint) => joint == Joint.Root ? 0 : 1 + Depth(rig.Joints[joint].Parent);

        BakedMotion Sample(string clip, float seconds, bool loops)
        {
            int last = (int)MathF.Ceiling(seconds * FramesPerSecond);
            Pose[] poses = [.. Enumerable.Range(0, last + 1).Select(frame => Motions.Play(clip, frame / (float)last, rig.Spec))];
            var moves = from pose in poses
                        from joint in joints
                        let move = pose[joint]
                        from number in (float[])[-move.Angle, move.X * unit, -move.Y * unit, move.ScaleX, move.ScaleY]
                        select MathF.Round(number, 4);
            return new(clip, seconds, loops, [.. moves], [.. poses.Select(pose => new BakedBearing(1 << (int)pose.Mood, (int)pose.Grip, pose.ReachBack))]);
        }
    }

    /// <summary>Four frames of standing, and for heroes six of an attack; all of one size, with the pivot between the feet.</summary>
    static void Frames(Catalogue catalogue, Rig rig)
    {
        string path = "Ase/" + rig.Spec.Slug;
        Pose[] poses = [.. Strip("idle", 4), .. Strip("attack", rig.Spec.IsHero ? 6 : 0)];
        var bounds = poses.Select(rig.Bounds).Aggregate(SKRect.Union);
        foreach (var (frame, pose) in poses.Index())
            catalogue.Add($"{frame}", Drawing.Around(bounds, 0.6f, Unit, path, canvas => rig.Draw(canvas, 0, 0, 1, pose)), path);

        IEnumerable<Pose> Strip(string clip, int count) => Enumerable.Range(0, count).Select(frame => Motions.Play(clip, frame / (float)count, rig.Spec));
    }
}
