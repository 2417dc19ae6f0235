namespace Engine;

/// <summary>What wants to hear of the pointer on its node or on a graphic below it. All of them on the nearest such node hear it.</summary>
public interface IPointer
{
    void Enter(Pointer pointer) { }
    void Leave(Pointer pointer) { }
    void Down(Pointer pointer) { }
    /// <summary>Always to the one that got the down, wherever the pointer is by then, and also when it was switched off meanwhile.</summary>
    void Up(Pointer pointer) { }
    void Click(Pointer pointer) { }
}

/// <summary>What can be dragged. A drag that begins on another widget inside it ends that widget's press without a click.</summary>
public interface IDrag
{
    /// <summary>The pointer went down on it or inside it; a drag may follow.</summary>
    void Touch(Pointer pointer) { }
    /// <summary>Whether a drag in this direction is for it rather than for one further out.</summary>
    bool Follows(Vector2 way) => true;
    void BeginDrag(Pointer pointer) { }
    void Drag(Pointer pointer);
    void EndDrag(Pointer pointer) { }
}

/// <summary>What the wheel turns while the pointer is over it.</summary>
public interface IWheel
{
    void Wheel(Vector2 notches);
}

/// <summary>
/// Lets points through that lie inside the graphic of its node. Asked once a frame, and only when nothing above caught the point.
/// </summary>
public interface IHitFilter
{
    bool Catches(Vector2 screen);
}
