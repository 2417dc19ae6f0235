namespace ZovFramework;

/// <summary>The sounds of a press. A control that is grey answers with a low note and shakes its head.</summary>
public sealed class KeySound : ButtonSound
{
    bool refused;

    public KeySound()
    {
        PressDownEventKey = "ui_press";
        PressUpEventKey = "ui_release";
    }

    public override void Down(Pointer pointer)
    {
        refused = Node.Get<Control>() is { Interactable: false };
        if (refused) Refuse();
        else base.Down(pointer);
    }

    public override void Up(Pointer pointer)
    {
        if (!refused) base.Up(pointer);
    }

    protected override void WhenDisabled()
    {
        if (refused) Node.Angle = 0;
    }

    void Refuse()
    {
        AudioModule.Instance.Sound_Custom("ui_error");
        this.Tween(0.3f, share => Node.Angle = 3 * MathF.Sin(share * MathF.Tau * 2) * (1 - share), real: true);
    }
}
