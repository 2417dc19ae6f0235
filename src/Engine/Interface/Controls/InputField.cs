using System.Globalization;

namespace Engine;

/// <summary>A text that the player writes. Caret and keys move by whole characters, with their marks.</summary>
public class InputField : Control, IKeys, IDrag
{
    int caret, anchor;
    string composing = "", before = "";

    /// <summary>Shows what is written; it has a node of its own.</summary>
    public Text? Label { get; set; }
    /// <summary>Shown while nothing is written.</summary>
    public Graphic? Placeholder { get; set; }
    /// <summary>The most UTF-16 units that can be typed or pasted.</summary>
    public int Limit { get; set; } = 200;
    /// <summary>Enter starts a new line instead of ending the edit.</summary>
    public bool ManyLines { get; set; }

    public string Value
    {
        get;
        set
        {
            if (field == value) return;
            field = value;
            if (!Selected || Math.Max(caret, anchor) > value.Length) caret = anchor = value.Length;
            Show();
            Changed?.Invoke(value);
        }
    } = "";

    public Vector2 CaretOnScreen
    {
        get
        {
            var foot = Label!.CaretAt(caret) + new Vector2(0, Label.Size);
            var area = Label.Node.Area!;
            return Vector2.Transform(area.Corner + new Vector2(foot.X, area.Height - foot.Y), Label.Node.World);
        }
    }

    public event Action<string>? Changed;
    /// <summary>The edit is over. When a press elsewhere ends it, this comes before that press and its click.</summary>
    public event Action<string>? Ended;
    /// <summary>Follows <see cref="Ended"/> when it was the Enter key that ended the edit.</summary>
    public event Action? Entered;

    internal override bool Sinks => false;

    int From => Math.Min(caret, anchor);
    int To => Math.Max(caret, anchor);

    protected internal override void WhenEnabled() => Show();

    protected internal override void WhenSelected()
    {
        before = Value;
        caret = Value.Length;
        anchor = Value.Length;
        Show();
    }

    protected internal override void WhenDeselected()
    {
        if (composing.Length > 0) Type(composing);
        Show();
        Ended?.Invoke(Value);
    }

    /// <summary>Takes the keys, as a press on it does.</summary>
    public void Focus() => Stage.Pointer.Select(this);

    public override void Down(Pointer pointer)
    {
        base.Down(pointer);
        if (Selected && composing.Length == 0) MoveCaret(IndexUnder(pointer), false);
    }

    public void Drag(Pointer pointer)
    {
        if (Selected && composing.Length == 0) MoveCaret(IndexUnder(pointer), true);
    }

    public void Type(string text)
    {
        text = string.Concat(text.ReplaceLineEndings(ManyLines ? "\n" : " ").Where(letter => letter == '\n' || !char.IsControl(letter)));
        var (head, tail) = (Value[..From], Value[To..]);
        text = text[..Boundary(text, Limit - head.Length - tail.Length)];
        composing = "";
        caret = anchor = head.Length + text.Length;
        Value = head + text + tail;
        Show();
    }

    public void Compose(string text)
    {
        if (text.Length > 0 && From < To) Type("");
        composing = text;
        Show();
    }

    public void Press(Key key, bool shift)
    {
        // While characters are put together, the keys belong to the system's list of candidates.
        if (composing.Length > 0) return;
        int previous = Boundary(Value, caret - 1), next = caret + StringInfo.GetNextTextElementLength(Value, caret);
        switch (key)
        {
            case Key.Left: MoveCaret(From < To && !shift ? From : previous, shift); break;
            case Key.Right: MoveCaret(From < To && !shift ? To : next, shift); break;
            case Key.Home: MoveCaret(0, shift); break;
            case Key.End: MoveCaret(Value.Length, shift); break;
            case Key.SelectAll: anchor = 0; MoveCaret(Value.Length, true); break;
            case Key.Backspace: Erase(previous); break;
            case Key.Delete: Erase(next); break;
            case Key.Copy when From < To: Stage.Keyboard.WriteClipboard(Value[From..To]); break;
            case Key.Cut when From < To: Press(Key.Copy, false); Type(""); break;
            case Key.Paste: Type(Stage.Keyboard.ReadClipboard()); break;
            case Key.Enter when ManyLines: Type("\n"); break;
            case Key.Enter: Stage.Pointer.Select(null); Entered?.Invoke(); break;
            case Key.Escape: Value = before; Stage.Pointer.Select(null); break;
        }
    }

    /// <summary>The last place between two characters at or before an index.</summary>
    static int Boundary(string text, int index)
    {
        int at = 0;
        while (at < text.Length)
        {
            int next = at + StringInfo.GetNextTextElementLength(text, at);
            if (next > index) break;
            at = next;
        }
        return at;
    }

    int IndexUnder(Pointer pointer)
    {
        var area = Label!.Node.Area!;
        var local = Label.Node.ToLocal(pointer.Position) - area.Corner;
        return Boundary(Value, Label.IndexAt(local with { Y = area.Height - local.Y }));
    }

    void MoveCaret(int index, bool extend)
    {
        caret = index;
        anchor = extend ? anchor : index;
        Show();
    }

    void Erase(int until)
    {
        if (From == To) anchor = until;
        Type("");
    }

    void Show()
    {
        if (Label is not { Gone: false, Owner: { } node }) return;
        Label.Rich = false;
        Label.Value = Value.Insert(caret, composing);
        Placeholder?.Enabled = Label.Value.Length == 0;
        var mark = node.Get<Caret>() ?? node.Add<Caret>();
        mark.Enabled = Selected;
        if (Selected) mark.Put(caret + composing.Length, From, To + composing.Length, underlined: composing.Length > 0);
    }
}
