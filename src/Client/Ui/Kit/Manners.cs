namespace ZovFramework;

/// <summary>The sounds of a press. A control that is grey answers with a low note and shakes its head.</summary>
public sealed class KeySound : ButtonSound
{
    bool refused;

    public KeySound() => (PressDownEventKey, PressUpEventKey) = ("ui_press", "ui_release");

    public override void Down(Pointer pointer)
    {
        refused = Node.Get<Control>() is { Interactable: false };
        if (refused) Refuse(); else base.Down(pointer);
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

/// <summary>Slides the knob of a switch to where its toggle stands.</summary>
public sealed class SwitchKnob : Component
{
    const float Seconds = 0.14f;

    public required Node Knob;
    public required Group Lit;

    float? way;

    protected override void WhenDisabled() => way = null;

    protected override void LateInFrame()
    {
        bool on = Node.Get<Toggle>()!.IsOn;
        way = Math.Clamp(way + (on ? Clock.Frame : -Clock.Frame) / Seconds ?? (on ? 1 : 0), 0, 1);
        Lit.Alpha = Eases.InOut(way.Value);
        Knob.Area!.AnchorMin = Knob.Area.AnchorMax = new(Lit.Alpha, 0.5f);
    }
}

/// <summary>The line around a field: blue while the keyboard writes into it, pale blue under the pointer.</summary>
public sealed class FocusLine : Component
{
    protected override void LateInFrame()
    {
        var (control, ground) = (Node.Get<Control>()!, Node.Get<RoundFill>()!);
        (ground.Line, ground.LineColor) = control.Selected ? (7, Lacquer.Sky.Face) : (4, control.Hovered ? Lacquer.Sky.Light : Lacquer.Sand.Lip);
    }
}

/// <summary>Shows how far the scroll around it has come, for as long as that moves.</summary>
public sealed class ScrollThumb : Component
{
    const float Stays = 0.9f, Fades = 0.3f, Shortest = 0.08f;

    float offset, rested;

    protected override void WhenStarted() => Node.MoveToEnd();

    protected override void LateInFrame()
    {
        var scroll = Node.Parent!.Get<Scroll>()!;
        (rested, offset) = (scroll.Offset == offset ? rested + Clock.Frame : 0, scroll.Offset);
        Node.Get<Graphic>()!.CrossFade(scroll.Range > 0 ? 1 - rested.Between(Stays, Stays + Fades) : 0, 0);
        if (scroll.Range <= 0) return;
        float length = Math.Max(Shortest, 1 - scroll.Range / scroll.Content!.Height), low = scroll.Position * (1 - length);
        (Node.Area!.AnchorMin, Node.Area.AnchorMax) = (new(1, low), new(1, low + length));
    }
}
