namespace Engine;

/// <summary>What keys mean to a text or a button. The window knows which ones do that on its system.</summary>
public enum Key { Left, Right, Home, End, Backspace, Delete, Enter, Escape, Tab, Space, SelectAll, Copy, Cut, Paste }

/// <summary>A widget that is written into while it is the selected one.</summary>
public interface IKeys
{
    /// <summary>The screen pixel at the foot of the caret.</summary>
    Vector2 CaretOnScreen { get; }

    void Type(string text);
    void Compose(string text);
    void Press(Key key, bool shift);
}

/// <summary>Hands what the window hears of the keys to the selected widget. Tab selects the next one; Enter and Space click it.</summary>
public sealed class Keyboard(Stage stage)
{
    public Func<string> ReadClipboard { get; set; } = () => "";
    public Action<string> WriteClipboard { get; set; } = _ => { };

    /// <summary>The control to which Tab has led, until something is clicked or selected in another way.</summary>
    public Control? Focus { get => field == stage.Pointer.Selected ? field : null; internal set; }
    /// <summary>True while a widget waits for text.</summary>
    public bool Wanted => stage.Pointer.Selected is IKeys;
    /// <summary>Where the system shows its list of candidates, in screen pixels from the lower left corner.</summary>
    public Vector2 Caret => (stage.Pointer.Selected as IKeys)?.CaretOnScreen ?? default;

    public void Type(string text) => Tell(keys => keys.Type(text));

    /// <summary>The characters that are being put together and are not typed yet; empty when that ends.</summary>
    public void Compose(string text) => Tell(keys => keys.Compose(text));

    public void Press(Key key, bool shift = false)
    {
        if (key == Key.Tab) Lead(TabOrder.Next(stage, backwards: shift));
        else if (Wanted) Tell(keys => keys.Press(key, shift));
        else if (key is Key.Enter or Key.Space && Focus is { } control && TabOrder.CanReach(control)) Click(control);
    }

    void Lead(Control? control)
    {
        stage.Pointer.Select(control);
        Focus = control;
    }

    /// <summary>With the pointer itself, so that sounds, locks and whatever watches for clicks know no difference.</summary>
    void Click(Control control)
    {
        var middle = control.Node.Area!.Middle;
        stage.Pointer.Press(middle);
        stage.Pointer.Release(middle);
        stage.Pointer.Exit();
        Focus = control;
    }

    void Tell(Action<IKeys> call)
    {
        if (stage.Pointer.Selected is IKeys keys and Component part) stage.Guard(part, _ => call(keys));
    }
}
