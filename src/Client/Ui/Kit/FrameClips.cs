namespace ZovFramework;

/// <summary>
/// How windows come and go. A clip moves a window's child "Panel" and fades its child "Shade"; a window without a panel moves as a whole.
/// </summary>
public static class FrameClips
{
    const string Folder = "Animation/ui/", PanelName = "Panel", ShadeName = "Shade";

    public static void Register(Assets assets)
    {
        Add("page_in", 0.2f, t => new(Alpha: t * 1.6f, Y: -36 * (1 - Eases.OutCubic(t))));
        Add("page_out", 0.1f, t => new(Alpha: 1 - t));
        Add("popup_in", 0.26f, t => new(Alpha: t * 3, Scale: float.Lerp(0.7f, 1, Eases.OutBack(t))));
        Add("popup_out", 0.14f, t => new(Alpha: 1 - t * t, Scale: 1 - 0.14f * t * t));
        Add("sheet_in", 0.3f, t => new(Alpha: t * 3, Y: -520 * (1 - Eases.OutBack(t))));
        Add("sheet_out", 0.18f, t => new(Alpha: 1 - t * t, Y: -420 * t * t));
        Add("banner_in", 0.3f, t => new(Alpha: t * 3, X: -900 * (1 - Eases.OutBack(t))));
        Add("banner_out", 0.2f, t => new(Alpha: 1 - t * t, X: 900 * t * t));
        Add("result_in", 0.5f, t => new(Alpha: t * 4, Scale: float.Lerp(1.35f, 1, Eases.OutBack(t.Between(0, 0.7f)))));
        Add("fade_in", 0.2f, t => new(Alpha: t));
        Add("fade_out", 0.16f, t => new(Alpha: 1 - t));
        Add("notice_out", 0.3f, t => new(Alpha: 1 - t, Y: 120 * t * t));

        void Add(string name, float seconds, Func<float, Pose> pose) => assets.Add(Folder + name,
            new Clip(name, seconds,
                (window, share) => Strike(window, pose(share), name.EndsWith("_in") ? Eases.OutQuad(share) : 1 - share)));
    }

    /// <summary>The part of a window that moves.</summary>
    public static Node Panel(params ReadOnlySpan<Thing?> content) => new(PanelName, [At.Fill(), new Group(), .. content]);

    /// <summary>Dims what lies behind a window and catches every tap on it.</summary>
    public static Button Shade(Action? tapped = null, Color? color = null) =>
        new Button { ShowsState = false, Press = tapped }.On(At.Fill(), new Group(), new RoundFill { Color = color ?? Hues.Shade })
            .Named(ShadeName);

    /// <summary>A ground that fades in place while the panel moves.</summary>
    public static Node Ground(Graphic graphic) => new(ShadeName, At.Fill(), new Group(), graphic);

    /// <summary>For a window with a clip of its own: puts its panel somewhere.</summary>
    public static void Move(Node window, float alpha, float x = 0, float y = 0) => Strike(window, new(alpha, X: x, Y: y), alpha);

    static void Strike(Node window, Pose pose, float shade)
    {
        var panel = Child(window, PanelName) ?? window;
        (panel.Get<Group>() ?? panel.Add<Group>()).Alpha = Math.Clamp(pose.Alpha, 0, 1);
        panel.Scale = new(pose.Scale, pose.Scale, 1);
        panel.Area!.Anchored = new(pose.X, pose.Y);
        Child(window, ShadeName)?.Get<Group>()?.Alpha = shade;
    }

    static Node? Child(Node window, string name)
    {
        for (int i = 0; i < window.Children.Count; i++)
            if (window.Children[i].Name == name) return window.Children[i];
        return null;
    }

    readonly record struct Pose(float Alpha, float Scale = 1, float X = 0, float Y = 0);
}
