namespace Engine;

/// <summary>The mouse or a finger: finds what lies under it and tells it.</summary>
public sealed class Pointer(Stage stage, int id = 0)
{
    /// <summary>Real seconds within which a second press at the same place belongs to a double click.</summary>
    public const double DoubleClick = 0.35;

    /// <summary>A press that wanders less than this share of the screen's height is still a tap.</summary>
    const float Slack = 0.01f;

    readonly Hits hits = new(stage);
    readonly List<Component> held = [];
    Node? heldNode, hovered;
    Component? dragged;
    (Node? Node, Vector2 At, double Time) last;
    bool inWindow;

    /// <summary>Runs what a click on a button does, or leaves it. Without one every click counts.</summary>
    public Action<Button, Action>? Gate { get; set; }
    public int Id => id;
    /// <summary>In screen pixels from the lower left corner.</summary>
    public Vector2 Position { get; private set; }
    /// <summary>Where the last press began.</summary>
    public Vector2 Start { get; private set; }
    /// <summary>True for as long as it is down.</summary>
    public bool Held { get; private set; }
    /// <summary>True in the frame in which it went down.</summary>
    public bool Pressed { get; private set; }
    /// <summary>True in the frame in which it was let go.</summary>
    public bool Released { get; private set; }
    public bool Dragging { get; private set; }
    /// <summary>The control that was pressed last; a press beside all controls selects none.</summary>
    public Control? Selected { get; private set; }

    public void Press(Vector2 at)
    {
        Cancel();
        stage.Keyboard.Focus = null;
        Position = at;
        Start = at;
        Held = true;
        Pressed = true;
        inWindow = true;
        var under = Again(at, Hit(at)?.Node);
        heldNode = Nearest<IPointer>(under)?.Node;
        Hover(heldNode);
        Select(Nearest<Control>(under) is Control { Interactable: true } control ? control : null);
        dragged = Nearest<IDrag>(under);
        Tell<IDrag>(dragged, static (part, pointer) => part.Touch(pointer));
        if (heldNode == null) return;
        held.AddRange(heldNode.Parts.Where(part => part is IPointer && part.Live));
        foreach (var part in held.ToArray()) Tell<IPointer>(part, static (part, pointer) => part.Down(pointer));
    }

    public void Move(Vector2 to)
    {
        Position = to;
        inWindow = true;
        if (dragged is not { Live: true }) return;
        if (!Dragging && (dragged.Node == heldNode || Vector2.Distance(to, Start) > Slack * stage.Size.Y)) BeginDrag();
        if (Dragging) Tell<IDrag>(dragged, static (part, pointer) => part.Drag(pointer));
    }

    public void Release(Vector2 at)
    {
        if (!Held) return;
        if (at != Position) Move(at);
        if (!Released) hits.ForgetAnswers();
        Released = true;
        var clicked = Nearest<IPointer>(Hit(at)?.Node)?.Node == heldNode ? heldNode : null;
        Cancel();
        TellAll(clicked, static (part, pointer) => part.Click(pointer));
    }

    /// <summary>Ends a press without a click, as when the window loses the focus.</summary>
    public void Cancel()
    {
        Held = false;
        LetGo();
        if (Dragging) Tell<IDrag>(dragged, static (part, pointer) => part.EndDrag(pointer));
        Dragging = false;
        dragged = null;
    }

    /// <summary>The pointer left the window: nothing is hovered until it moves again.</summary>
    public void Exit() => inWindow = false;

    /// <summary>Notches away from the player and to the right count positive.</summary>
    public void Wheel(Vector2 notches) => Tell<IWheel>(Nearest<IWheel>(Hit(Position)?.Node), (part, _) => part.Wheel(notches));

    /// <summary>The one selected so far hears of it first.</summary>
    public void Select(Control? control)
    {
        if (Selected == control) return;
        var old = Selected;
        Selected = null;
        Tell<Control>(old, static (part, _) => part.WhenDeselected());
        Selected = control is { Live: true } ? control : null;
        Tell<Control>(Selected, static (part, _) => part.WhenSelected());
    }

    public Graphic? Hit(Vector2 at) => hits.At(at);

    /// <summary>Widgets move under a pointer that rests, so what it hovers is looked up in every frame.</summary>
    internal void BeginFrame() => Hover(inWindow && (!Dragging || heldNode != null) ? Nearest<IPointer>(Hit(Position)?.Node)?.Node : null);

    internal void EndFrame()
    {
        Pressed = false;
        Released = false;
        hits.ForgetAnswers();
    }

    /// <summary>A key that closes its window with the first press of a double click must not pass the second on to what lay behind.</summary>
    Node? Again(Vector2 at, Node? under)
    {
        var node = Nearest<IPointer>(under)?.Node;
        if (node?.Parent?.Get<Sides>() is { } sides) node = sides.Node;
        bool repeats = stage.Clock.Real - last.Time < DoubleClick && Vector2.Distance(at, last.At) < Slack * stage.Size.Y;
        if (repeats && last.Node != null && last.Node != node) return null;
        last = (node, at, stage.Clock.Real);
        return under;
    }

    void BeginDrag()
    {
        for (var outer = dragged; outer != null; outer = Nearest<IDrag>(outer.Node.Parent))
            if (((IDrag)outer).Follows(Position - Start))
            {
                dragged = outer;
                break;
            }
        Dragging = true;
        if (dragged!.Node != heldNode) LetGo();
        Tell<IDrag>(dragged, static (part, pointer) => part.BeginDrag(pointer));
    }

    void LetGo()
    {
        Component[] parts = [.. held];
        held.Clear();
        heldNode = null;
        foreach (var part in parts) Tell<IPointer>(part, static (part, pointer) => part.Up(pointer));
    }

    void Hover(Node? node)
    {
        if (hovered == node) return;
        var old = hovered;
        hovered = node;
        TellAll(old, static (part, pointer) => part.Leave(pointer));
        TellAll(node, static (part, pointer) => part.Enter(pointer));
    }

    void TellAll(Node? node, Action<IPointer, Pointer> call)
    {
        foreach (var part in node?.Parts.ToArray() ?? [])
            if (part.Live) Tell(part, call);
    }

    void Tell<T>(Component? part, Action<T, Pointer> call)
    {
        if (part is not ({ Gone: false } and T listener)) return;
        try { call(listener, this); }
        catch (Exception error) { stage.Report(error); }
    }

    static Component? Nearest<T>(Node? node)
    {
        for (; node != null; node = node.Parent)
            foreach (var part in node.Parts)
                if (part is T && part.Live) return part;
        return null;
    }
}
