namespace ZovFramework;

/// <summary>The line around a field: blue while the keyboard writes into it, pale blue under the pointer.</summary>
public sealed class FocusLine : Component
{
    protected override void LateInFrame()
    {
        var control = Node.Get<Control>()!;
        var ground = Node.Get<RoundFill>()!;
        (ground.Line, ground.LineColor) = control.Selected
            ? (7, Lacquer.Sky.Face)
            : (4, control.Hovered ? Lacquer.Sky.Light : Lacquer.Sand.Lip);
    }
}
