namespace ZovFramework;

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
