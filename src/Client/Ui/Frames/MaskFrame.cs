namespace ZovFramework;

/// <summary>Covers the screen behind a window and catches every tap there.</summary>
public sealed class MaskFrame : Component
{
    /// <summary>A tap closes every window of the kind that the mask lies in.</summary>
    public bool clickToHide;

    protected override void WhenCreated()
    {
        Node.Area!.Stretch();
        if (clickToHide && Node.GetAbove<ZovFrame>() is { } frameParent)
            (Node.Get<Button>() ?? Node.Add(new Button { ShowsState = false })).Clicked += () => ZovFrame.HideFrame(frameParent.FrameEnum);
    }
}
