namespace Engine;

/// <summary>Tells of clicks, and of the two ends of a press.</summary>
public class Button : Control
{
    bool pushed;

    /// <summary>A method of a component in the same tree; copied with the tree. Listeners of <see cref="Clicked"/> are not.</summary>
    public Action? Press { get; set; }

    public event Action? Clicked;
    public event Action? Pushed;
    /// <summary>Follows every <see cref="Pushed"/>, whatever became of the pointer or the button in between.</summary>
    public event Action? LetGo;

    /// <summary>Removes all listeners of <see cref="Clicked"/>.</summary>
    public void Forget() => Clicked = null;

    public override void Down(Pointer pointer)
    {
        base.Down(pointer);
        pushed = Usable;
        if (pushed) Pushed?.Invoke();
    }

    public override void Up(Pointer pointer)
    {
        base.Up(pointer);
        if (!pushed) return;
        pushed = false;
        LetGo?.Invoke();
    }

    public override void Click(Pointer pointer)
    {
        if (!Usable) return;
        if (pointer.Gate is { } gate) gate(this, Run);
        else Run();
    }

    void Run()
    {
        Press?.Invoke();
        Clicked?.Invoke();
    }
}
