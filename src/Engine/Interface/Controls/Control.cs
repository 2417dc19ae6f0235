namespace Engine;

/// <summary>
/// A widget that the player works. It is drawn sunk while it is pressed, lit while it is hovered, ringed while it has
/// the keys' focus, and grey while it is not interactable.
/// </summary>
public abstract class Control : Component, IPointer
{
    /// <summary>Grey and deaf when false. A control that is not <see cref="Component.Enabled"/> is deaf and keeps its colors.</summary>
    public bool Interactable { get; set; } = true;
    /// <summary>The same for a while, whatever its owner says: what it has started is still under way.</summary>
    public bool Busy { get; set; }
    /// <summary>False for one that never changes its looks, such as a backdrop that closes its window.</summary>
    public bool ShowsState { get; set; } = true;

    public bool Hovered { get; private set; }
    public bool Held { get; private set; }
    public bool Selected => Owner?.Stage?.Pointer.Selected == this;
    public bool Focused => Owner?.Stage?.Keyboard.Focus == this;

    /// <summary>Whether it gives way under a press.</summary>
    internal virtual bool Sinks => true;

    protected bool Usable => Interactable && !Busy && Live;

    protected internal override void WhenDisabled()
    {
        Hovered = false;
        Held = false;
        if (Selected) Stage.Pointer.Select(null);
    }

    public virtual void Enter(Pointer pointer) => Hovered = true;
    public virtual void Leave(Pointer pointer) => Hovered = false;
    public virtual void Down(Pointer pointer) => Held = Usable;
    public virtual void Up(Pointer pointer) => Held = false;
    public virtual void Click(Pointer pointer) { }

    protected internal virtual void WhenSelected() { }
    protected internal virtual void WhenDeselected() { }
}
