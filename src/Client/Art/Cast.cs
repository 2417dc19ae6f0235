using System.Runtime.InteropServices;

namespace ZovGame;

/// <summary>
/// Heroes, monsters and bosses as figures that look to the right, feet on their node. A name is that of the creature's template ("rhea"),
/// with "big/" before it for a hero in fine detail,
/// or with an element behind it for a monster that takes on a country's colors ("jellyfire").
/// </summary>
public static class Cast
{
    public const string Templates = "Animation/ani_prefabs/", MotionSets = "Animation/motions/", Sheets = "Sheets/Figures/";
    /// <summary>Stands behind the name of each motion of a second body.</summary>
    public const string SecondBody = "_2";

    /// <summary>Who changes into another body. Its motions are states of the same set.</summary>
    static readonly Dictionary<string, string> SecondBodies = new() { ["cato"] = "catolion", ["big/cato"] = "big/catolion" };

    /// <summary>A figure that stands and breathes.</summary>
    public static Node Make(string name) => Stage.Current.Assets.Find<Template>(Templates + name)?.Make() ?? new(name);

    internal static void Register(Assets assets)
    {
        foreach (string name in Art.Index.Figures)
        {
            var body = new Lazy<Puppet>(() => Load(assets, name));
            assets.AddLater(MotionSets + name, () => new MotionSet("idle", [.. body.Value.Clips(""), .. SecondClips(assets, name)]));
            assets.Add(Templates + name, () => Tree(name, body.Value, assets.Find<MotionSet>(MotionSets + name)));
        }
    }

    static Node Tree(string name, Puppet puppet, MotionSet? motions)
    {
        var shadow = Art.Shadow(puppet.Baked.Shadow);
        float height = puppet.Baked.Height;
        return new(name, new Animator { Motions = motions },
            new Node("flipX",
                shadow,
                new Node("body", new FigureView { Figure = puppet.Figure, Shadow = shadow, Layer = Layers.Creature }),
                Point("frontpoint", height * 0.4f),
                Point("backpoint", height * 0.4f)),
            Point("toppoint", height),
            Point("bottompoint", 0),
            Point("uipoint", height * 0.7f));

        static Node Point(string name, float y) => new(name) { Position = new(0, y, 0) };
    }

    static IEnumerable<Clip> SecondClips(Assets assets, string name) =>
        SecondBodies.TryGetValue(name, out string? second) ? Load(assets, second).Clips(SecondBody) : [];

    static Puppet Load(Assets assets, string name)
    {
        var baked = Art.Read<BakedFigure>(assets, "Rigs/" + name)!;
        var sprites = assets.Find<Atlas>("Figures/" + name)!;
        var joints = baked.Joints.Select(joint => new Joint(joint.Parent, joint.X, joint.Y, joint.Angle));
        var parts = baked.Parts.Select(part =>
            new FigurePart(part.Joint, sprites[part.Name]!, sprites[part.Name + "/line"], part.Moods, part.Grips, part.Arm));
        return new(baked, new([.. joints], [.. parts]));
    }

    sealed record Puppet(BakedFigure Baked, Figure Figure)
    {
        public IEnumerable<Clip> Clips(string ending) =>
            from motion in Baked.Motions
            let frames = Array.ConvertAll(motion.Frames, frame => new PoseFrame(frame.Mood, frame.Grip, frame.ArmBehind))
            let moves = MemoryMarshal.Cast<float, Move>(motion.Moves).ToArray()
            select new PoseTrack(Figure, moves, frames).ToClip(motion.Name + ending, motion.Seconds, motion.Loops);
    }
}
