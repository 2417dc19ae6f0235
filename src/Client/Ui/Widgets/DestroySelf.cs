namespace ZovGame;

/// <summary>What the last event of a clip calls to end the thing that it moved.</summary>
public sealed class DestroySelf : Component
{
    public void DestroyMySelf() => Node.Destroy();

    public void WarningFrameClose() => ZovFrame.HideFrame(FrameEnum.WarningFrame);
}
