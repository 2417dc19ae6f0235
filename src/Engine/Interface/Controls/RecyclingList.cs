namespace Engine;

/// <summary>Lends a list its cells and fills them.</summary>
public interface ICells
{
    /// <summary>An active cell with an area; all are of one size.</summary>
    Node GetCell(int index);
    void Fill(Node cell, int index);
    void Return(Node cell);
}

/// <summary>
/// A list or grid of any length that holds only the cells that can be seen. It makes its own content.
/// </summary>
public class RecyclingList : Scroll
{
    /// <summary>Badges and shadows stand out of a cell, so it is there a little before it can be seen.</summary>
    const float Early = 60;

    readonly List<Node> cells = [];
    int first;
    Vector2? cell;
    // The cell that was measured; it is the next to be filled, so that no cell goes back unfilled.
    Node? sample;

    public ICells? Source { get; set; }
    /// <summary>Cells side by side, in the middle of the list. A single one keeps what its anchors say.</summary>
    public int Columns { get; set; } = 1;
    public Vector2 Gap { get; set; } = new(16);
    public Margins Padding { get; set; }
    /// <summary>Each cell lies on top of the later ones, so that what stands out above a cell passes behind the row before it.</summary>
    public bool EarlierOnTop { get; set; }

    public int Count { get; private set; }
    /// <summary>The cells that it holds now, in the order of their entries.</summary>
    public IReadOnlyList<Node> Cells => cells;

    float Step => (cell ?? default)[Axis] + Gap[Axis];

    protected internal override void WhenCreated()
    {
        MakeContent();
        base.WhenCreated();
    }

    internal override void Arrange() => Cover();

    /// <summary>Starts over at the first entry. The cells that can be seen are filled before it returns.</summary>
    public void Build(int count)
    {
        while (cells.Count > 0) Return(cells.Count - 1);
        Resize(count);
        Offset = 0;
        Cover();
    }

    /// <summary>Stays where it is, as far as the new count allows, and fills its cells again.</summary>
    public void Refresh(int count)
    {
        bool shorter = count < Count;
        Resize(count);
        if (shorter && Offset > Range) Offset = Range;
        Cover(refill: true);
    }

    /// <summary>Brings the row of an entry to the start, as far as the list goes.</summary>
    public void ScrollTo(int index, float seconds = 0)
    {
        Glide(index / Columns * Step, seconds);
        Cover();
    }

    void MakeContent() => Content ??= new Node("Content", Across ? At.Left(0) : At.Top(0)) { Parent = Node }.Area;

    void Resize(int count)
    {
        MakeContent();
        Count = count;
        if (count > 0 && cell == null)
        {
            sample = Source!.GetCell(0);
            sample.Parent = Content!.Node;
            cell = sample.Area!.Size;
        }
        Content!.Resize(Axis, Math.Max(0, (count + Columns - 1) / Columns * Step - Gap[Axis]) + Padding.Sum[Axis]);
    }

    void Cover(bool refill = false)
    {
        float start = Offset - Padding.Before[Axis];
        int from = Math.Clamp((int)MathF.Floor((start - Early) / Step) * Columns, 0, Count);
        int end = Math.Clamp((int)MathF.Ceiling((start + View.Size[Axis] + Early) / Step) * Columns, from, Count);
        while (cells.Count > 0 && first + cells.Count > end) Return(cells.Count - 1);
        for (; cells.Count > 0 && first < from; first++) Return(0);
        if (cells.Count == 0) first = from;
        for (int i = 0; refill && i < cells.Count; i++) Source!.Fill(cells[i], first + i);

        bool before = first > from, after = first + cells.Count < end;
        while (first > from) Take(0, --first);
        while (first + cells.Count < end) Take(cells.Count, first + cells.Count);
        if (EarlierOnTop ? after : before)
            foreach (var held in EarlierOnTop ? cells.AsEnumerable().Reverse() : cells) held.MoveToEnd();
    }

    void Take(int slot, int index)
    {
        var node = sample ?? Source!.GetCell(index);
        int cross = 1 - Axis;
        sample = null;
        cells.Insert(slot, node);
        node.Parent = Content!.Node;
        node.MoveToEnd();
        Arrangement.Put(node.Area!, Axis, Padding.Before[Axis] + index / Columns * Step);
        float side = (index % Columns - (Columns - 1) / 2f) * (cell!.Value + Gap)[cross] + Padding.Before[cross] - Padding.Sum[cross] / 2;
        if (Columns > 1) node.Area!.Pin(cross, 0.5f, Across ? -side : side);
        Source!.Fill(node, index);
    }

    void Return(int slot)
    {
        var node = cells[slot];
        cells.RemoveAt(slot);
        Source!.Return(node);
    }
}
