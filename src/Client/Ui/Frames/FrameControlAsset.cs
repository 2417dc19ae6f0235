namespace ZovFramework;

public enum timeline_frame_Behavior { show, hide, hide_all }

/// <summary>A moment in a cut-scene at which a window opens or closes.</summary>
public sealed record FrameControlAsset(string frameEnumStr, timeline_frame_Behavior behavior)
{
    public FrameControlBehaviour CreatePlayable() => new(frameEnumStr, behavior);
}

public sealed record FrameControlBehaviour(string frameEnumStr, timeline_frame_Behavior behavior)
{
    public void OnBehaviourPlay()
    {
        if (!Enum.IsDefined(typeof(FrameEnum), frameEnumStr)) return;
        var kind = Enum.Parse<FrameEnum>(frameEnumStr);
        switch (behavior)
        {
            case timeline_frame_Behavior.show: ZovFrame.ShowFrame(kind); break;
            case timeline_frame_Behavior.hide: ZovFrame.HideFrame(kind); break;
            case timeline_frame_Behavior.hide_all: ZovFrame.HideAllFrame(); break;
        }
    }
}
