/*
 * Stands between a recycling list and its cells. Init makes this the list's source and builds it;
 * the list then asks for cells, has them filled by index and hands them back. Returned cells wait
 * switched off in a pool, and a new copy is made only when that is empty.
 */
namespace ZovGame;

/// <summary>A cell of a recycling list.</summary>
public interface VirtualListItem
{
    void Init(int index);
}

/// <summary>Serves the recycling list on its node with copies of one cell, and keeps those that come back.</summary>
public sealed class InitVirtualScroll : Component, ICells
{
    const string NoItem = "gameObject has no VirtualListItem component!";

    public required Node item;

    readonly Stack<Node> pool = [];

    public void Init(int totalCount)
    {
        var list = Node.Get<RecyclingList>()!;
        // Set before Build, so that the list has its source when it builds.
        list.Source = this;
        Log.Debug("InitVirtualScroll Init");
        list.Build(totalCount);
    }

    public Node GetObject(int index)
    {
        if (!pool.TryPop(out var cell))
        {
            cell = item.Copy(Node);
            if (cell.Get<VirtualListItem>() == null) Log.Error(NoItem);
        }
        cell.Active = true;
        return cell;
    }

    public void ReturnObject(Node cell)
    {
        // Called while the cell is still active, before it is put away.
        cell.Call("ScrollCellReturn");
        cell.Active = false;
        cell.Parent = Node;
        pool.Push(cell);
    }

    public void ProvideData(Node cell, int index)
    {
        if (cell.Get<VirtualListItem>() is { } filled) filled.Init(index);
        else Log.Error(NoItem);
    }

    Node ICells.GetCell(int index) => GetObject(index);
    void ICells.Fill(Node cell, int index) => ProvideData(cell, index);
    void ICells.Return(Node cell) => ReturnObject(cell);
}
