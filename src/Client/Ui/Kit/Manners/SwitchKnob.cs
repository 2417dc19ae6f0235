/*
 * Moves a share between 0 and 1 towards the toggle's state each frame and derives both light and
 * knob position from it.
 */
namespace ZovFramework;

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
        // While way is null the sum is null too, so the knob starts at its end without sliding.
        // Later a frame of 0.07 seconds moves it by half.
        way = Math.Clamp(way + (on ? Clock.Frame : -Clock.Frame) / Seconds ?? (on ? 1 : 0), 0, 1);
        Lit.Alpha = Eases.InOut(way.Value);
        Knob.Area!.AnchorMin = Knob.Area.AnchorMax = new(Lit.Alpha, 0.5f);
    }
}
