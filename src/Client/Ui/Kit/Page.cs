namespace ZovFramework;

/// <summary>A window that is the whole screen, on a wall of its own.</summary>
public abstract class Page : ZovFrame
{
    /// <summary>The room that the two bars take.</summary>
    public const float TopBar = 170, Navigation = 210;

    public required TextEx title;

    /// <summary>The content has all the room below the title, down to the lower edge; above a navigation bar keep <see cref="Navigation"/> free.</summary>
    protected Node Frame(Wall wall, string titleKey, params ReadOnlySpan<Thing?> content) => new(GetType().Name, this, At.Fill(),
        FrameClips.Ground(wall),
        FrameClips.Panel(title = Skin.Title(titleKey, 66, At.Top(96, TopBar, 40), align: 0), new Node("Content", [At.Inset(top: TopBar + 112), .. content])));
}

/// <summary>A band right across the screen that announces something. Taps go through it.</summary>
public abstract class Banner : ZovFrame
{
    const float Tilt = 4, Overhang = -120;

    /// <summary>The content lies on the band, whose ends are out of sight.</summary>
    protected Node Frame(Lacquer lacquer, float height, params ReadOnlySpan<Thing?> content)
    {
        var band = new Area { AnchorMin = new(0, 0.62f), AnchorMax = new(1, 0.62f), SizeDelta = new(0, height) };
        return new(GetType().Name, this, At.Fill(), FrameClips.Panel(new Node("Band",
            [band, new Plate { Lacquer = lacquer, Radius = 12, Lip = 14, Catches = false }.On(At.Inset(Overhang, 0, Overhang)), .. content])
        { Angle = Tilt }));
    }
}
