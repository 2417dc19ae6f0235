namespace Engine;

/// <summary>What keys mean to a text. The window knows which ones do that on its system.</summary>
public enum Key { Left, Right, Home, End, Backspace, Delete, Enter, Escape, SelectAll, Copy, Cut, Paste }

/// <summary>A widget that is written into while it is the selected one.</summary>
public interface IKeys
{
    /// <summary>The screen pixel at the foot of the caret.</summary>
    Vector2 CaretOnScreen { get; }

    void Type(string text);
    void Compose(string text);
    void Press(Key key, bool shift);
}

/// <summary>Hands what the window hears of the keys to the selected widget.</summary>
public sealed class Keyboard(Stage stage)
{
    public Func<string> ReadClipboard { get; set; } = () => "";
    public Action<string> WriteClipboard { get; set; } = _ => { };

    /// <summary>True while a widget waits for text.</summary>
    public bool Wanted => stage.Pointer.Selected is IKeys;
    /// <summary>Where the system shows its list of candidates, in screen pixels from the lower left corner.</summary>
    public Vector2 Caret => (stage.Pointer.Selected as IKeys)?.CaretOnScreen ?? default;

    public void Type(string text) => Tell(keys => keys.Type(text));

    /// <summary>The characters that are being put together and are not typed yet; empty when that ends.</summary>
    public void Compose(string text) => Tell(keys => keys.Compose(text));

    public void Press(Key key, bool shift = false) => Tell(keys => keys.Press(key, shift));

    void Tell(Action<IKeys> call)
    {
        if (stage.Pointer.Selected is IKeys keys and Component part) stage.Guard(part, _ => call(keys));
    }
}
