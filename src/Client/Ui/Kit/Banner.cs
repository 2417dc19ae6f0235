namespace ZovFramework;

/// <summary>A band right across the screen that announces something. Taps go through it.</summary>
public abstract class Banner : ZovFrame
{
    const float Tilt = 4, Overhang = -120;

    /// <summary>How far up the screen its middle lies, from 0 to 1.</summary>
    protected virtual float Altitude => 0.62f;

    /// <summary>The content lies on the band, whose ends are out of sight.</summary>
    protected Node Frame(Lacquer lacquer, float height, params ReadOnlySpan<Thing?> content)
    {
        var band = new Area { AnchorMin = new(0, Altitude), AnchorMax = new(1, Altitude), SizeDelta = new(0, height) };
        return new(GetType().Name, this, At.Fill(), FrameClips.Panel(new Node("Band",
            [band, new Plate { Lacquer = lacquer, Radius = 12, Lip = 14, Catches = false }.On(At.Inset(Overhang, 0, Overhang)), .. content])
        { Angle = Tilt }));
    }
}
