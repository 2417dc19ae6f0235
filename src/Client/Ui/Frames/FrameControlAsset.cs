/*
 * Opens or closes windows at moments of a cut-scene. The asset holds a window's name and what to
 * do with it, and hands both to the behaviour that it creates, which acts when its clip begins to
 * play.
 */
namespace ZovFramework;

public enum timeline_frame_Behavior { show, hide, hide_all }

/// <summary>A moment in a cut-scene at which a window opens or closes.</summary>
public sealed class FrameControlAsset(string frameEnumStr, timeline_frame_Behavior behavior) : ClipAsset
{
    public override FrameControlBehaviour CreatePlayable() => new(frameEnumStr, behavior);
}

public sealed class FrameControlBehaviour(string frameEnumStr, timeline_frame_Behavior behavior) : ClipBehaviour
{
    public override void OnBehaviourPlay()
    {
        // Enum.Parse would throw on an unknown name, so such a clip does nothing. The check is
        // case-sensitive and applies to hide_all too.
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
