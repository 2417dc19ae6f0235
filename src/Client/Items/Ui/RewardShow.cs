namespace ZovGame;

/// <summary>A fixed row of rewards inside another window.</summary>
public sealed class RewardShow : Component
{
    public required Node iconloadertemp;

    /// <param name="align">0 puts the cells to the left, 1 to the right.</param>
    public static RewardShow Make(Area at, float cell = 120, float align = 0.5f)
    {
        var template = IconLoader.Nameless(At.Centre(cell, cell)).Node;
        template.Active = false;
        return new RewardShow { iconloadertemp = template }.On(at, new Stack { Across = true, Align = align, Gap = cell / 5 }, template);
    }

    public void Init(List<ItemObj> itemList)
    {
        iconloadertemp.Active = false;
        foreach (var stack in itemList)
        {
            var cell = ObjTools.CopyObject(Node, iconloadertemp);
            cell.Active = true;
            cell.Get<IconLoader>()!.Init(stack, true);
        }
    }

    public void Reset(List<ItemObj> itemList)
    {
        while (Node.Children.Count > 1) Node.Children[^1].DestroyNow();
        Init(itemList);
    }

    public Vector2 GetItemSize() => iconloadertemp.Area!.Size;
}
