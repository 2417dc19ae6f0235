namespace ZovFramework;

/// <summary>Sounds for the two ends of a press on its node. An empty key is silent.</summary>
public class ButtonSound : Component, IPointer
{
    public string PressDownEventKey = "", PressUpEventKey = "";

    public virtual void Down(Pointer pointer) => AudioModule.Instance.Sound_Custom(PressDownEventKey);

    public virtual void Up(Pointer pointer) => AudioModule.Instance.Sound_Custom(PressUpEventKey);
}
