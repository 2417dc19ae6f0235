namespace ZovFramework;

/// <summary>The sound of a toggle that the player, and not the code, has switched.</summary>
public sealed class ToggleSound : Component, IPointer
{
    public string On = "ui_toggle_on", Off = "ui_toggle_off";

    bool clicked;

    protected override void WhenCreated() => Node.Get<Toggle>()!.Changed += on =>
    {
        if (clicked) AudioModule.Instance.Sound_Custom(on ? On : Off);
    };

    protected override void LateInFrame() => clicked = false;

    public void Up(Pointer pointer) => clicked = true;
}
