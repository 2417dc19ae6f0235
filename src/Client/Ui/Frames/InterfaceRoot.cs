namespace ZovFramework;

/// <summary>Everything that lies over the world, from the back to the front.</summary>
public static class InterfaceRoot
{
    public static Node Tree() => new("Canvas", new Canvas(), new ZovCanvusSettings(),
        new Node("Windows", At.Fill(), new ZovFrameManager()),
        Template.Make<ZovMaskManager>(),
        Template.Make<ZovTouchManager>());
}
