namespace ZovGame;

/// <summary>How icons make their entrance: the greater the reward, the longer and the brighter.</summary>
public static class IconClips
{
    /// <summary>By quality.</summary>
    public static readonly string[] Paths = ["Animation/icon/plain", "Animation/icon/fine", "Animation/icon/grand"];

    public static readonly Clip[] Entrances = [Pop("plain", 0.4f, 0.6f, 6), Pop("fine", 0.6f, 1, 14), Pop("grand", 0.9f, 1.5f, 28)];

    /// <summary>The states of an icon in the reward window.</summary>
    public static readonly MotionSet Reward = new("rest", new Clip("rest", 0, static (_, _) => { }), Shown(), Pop("fast", 0.3f, 0, 4))
    {
        Triggers = { ["StartPlay"] = "show", ["FastPlay"] = "fast" },
    };

    public static void Register(Assets assets)
    {
        foreach (var (path, clip) in Paths.Zip(Entrances)) assets.Add(path, clip);
    }

    static Clip Shown()
    {
        var clip = Pop("show", 0.6f, 1.2f, 16);
        clip.Events.Add(new(0.5f, nameof(AnimEventHandler.OnAnimRun)));
        return clip;
    }

    static Clip Pop(string name, float seconds, float flash, int sparks) =>
        new(name, seconds, (node, share) => Pose(node.Get<Slot>()!, share, flash))
        { Events = { new(0.08f, nameof(Slot.Sparkle), sparks) } };

    /// <summary>It shoots past its size and swings back, like something soft that was thrown.</summary>
    static void Pose(Slot slot, float share, float flash)
    {
        float left = MathF.Pow(1 - share, 3);
        float size = 1 - left * MathF.Cos(share * 11);
        float squash = 0.16f * left * MathF.Sin(share * 16);
        slot.Face.Scale = new(size * (1 - squash), size * (1 + squash), 1);
        slot.Face.Angle = -26 * flash * left * MathF.Cos(share * 8);
        var rays = slot.Flash!;
        float reach = flash * Eases.OutCubic(share);
        rays.Node.Active = share < 1 && reach > 0;
        rays.Node.Scale = new(reach, reach, 1);
        rays.Color = Hues.PaleGold.WithAlpha(1 - share * share);
    }
}
