namespace ZovFramework;

/// <summary>A window that is the whole screen, on a wall of its own.</summary>
public abstract class Page : ZovFrame
{
    /// <summary>The room that the two bars take.</summary>
    public const float TopBar = 170, Navigation = 210;

    public required TextEx title;

    /// <summary>
    /// The content has all the room below the title, down to the lower edge; above a navigation bar keep <see cref="Navigation"/> free.
    /// </summary>
    protected Node Frame(Wall wall, string titleKey, params ReadOnlySpan<Thing?> content) => new(GetType().Name, this, At.Fill(),
        FrameClips.Ground(wall),
        FrameClips.Panel(title = Skin.Title(titleKey, 66, At.Top(96, TopBar, 40), align: 0),
            new Node("Content", [At.Inset(top: TopBar + 112), .. content])));
}
