namespace ZovFramework;

/// <summary>
/// The sound of a toggle that the player, and not the code, works. It hears the pointer, as a cell of a list forgets its toggle's listeners.
/// </summary>
public sealed class ToggleSound : Component, IPointer
{
    public string On = "ui_toggle_on", Off = "ui_toggle_off";

    string answer = "";

    /// <summary>Chosen now, since the toggle may hear of the click first. The tab that is open answers with a dull knock.</summary>
    public void Down(Pointer pointer) => answer = Node.Get<Toggle>() switch
    {
        { Interactable: false } => "ui_error",
        { IsOn: true, Group.AllowsNone: false } => "ui_press",
        { IsOn: true } => Off,
        _ => On,
    };

    public void Click(Pointer pointer) => AudioModule.Instance.Sound_Custom(answer);
}
