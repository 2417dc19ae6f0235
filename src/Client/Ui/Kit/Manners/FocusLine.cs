namespace ZovFramework;

/// <summary>The line around a field: blue while the keyboard writes into it, pale blue under the pointer.</summary>
public sealed class FocusLine : Component
{
    protected override void LateInFrame()
    {
        var control = Node.Get<Control>()!;
        var ground = Node.Get<RoundFill>()!;
        var resting = control.Hovered ? Lacquer.Sky.Light : Lacquer.Sand.Lip;
        ground.Line = control.Selected ? 7 : 4;
        ground.LineColor = control.Selected ? Lacquer.Sky.Face : resting;
    }
}
