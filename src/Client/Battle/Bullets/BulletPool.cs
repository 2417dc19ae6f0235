namespace ZovGame;

/// <summary>Keeps idle bullets, switched off under its own node, from shot to shot and from fight to fight.</summary>
public sealed class BulletPool : Module<BulletPool>
{
    /// <summary>What was handed out no more often than this is not worth keeping.</summary>
    const int Rarely = 2;

    readonly Dictionary<int, List<Node>> Objects = [];
    readonly Dictionary<Node, int> usedict = [];

    /// <summary>An active bullet that remembers nothing of its last flight. Null when its template is missing.</summary>
    public Node? Spawn(Node parent, int bulletID)
    {
        var idle = Idle(bulletID);
        Node? node;
        if (idle.Count == 0) node = Create(parent, bulletID);
        else
        {
            node = idle[^1];
            idle.RemoveAt(idle.Count - 1);
            node.Get<BulletTest>()!.GenerateBullet();
            node.Get<Bullet>()!.Reset();
            node.MoveTo(parent);
            node.Active = true;
        }
        if (node != null) Used(node);
        return node;
    }

    public void Recycle(int bulletID, Node node)
    {
        Idle(bulletID).Add(node);
        node.Active = false;
        node.MoveTo(Node);
        if (!int.TryParse(node.Name, out int named) || named != bulletID) node.Name = bulletID.ToString();
    }

    public void Preload(int bulletID, int num)
    {
        while (Idle(bulletID).Count < num && Create(Node, bulletID) is { } node) Recycle(bulletID, node);
    }

    /// <summary>Destroys the idle bullets that were rarely used since the last call.</summary>
    public void ClearUnused()
    {
        for (int i = Node.Children.Count - 1; i >= 0; i--)
            if (usedict.GetValueOrDefault(Node.Children[i]) <= Rarely) Node.Children[i].DestroyNow();
        foreach (var idle in Objects.Values) idle.RemoveAll(static node => node.Gone);
        usedict.Clear();
    }

    public void Clear()
    {
        usedict.Clear();
        ClearUnused();
        Objects.Clear();
    }

    List<Node> Idle(int bulletID) => Objects.TryGetValue(bulletID, out var idle) ? idle : Objects[bulletID] = [];

    Node? Create(Node parent, int bulletID)
    {
        // Bullets that are in the air when a fight is cleared never come back. Each is replaced here, so here it is forgotten.
        foreach (var used in usedict.Keys)
            if (used.Gone) usedict.Remove(used);
        if (ObjTools.CreateFromTemplate(parent, BulletData.Get(bulletID).Prefab) is not { } node) return null;
        node.Get<BulletTest>()!.GenerateBullet();
        node.Get<Bullet>()!.LoadArmature(bulletID);
        return node;
    }

    void Used(Node node) => usedict[node] = usedict.GetValueOrDefault(node) + 1;
}
