namespace ZovFramework;

/// <summary>Makes, copies, finds and pools nodes.</summary>
public static class ObjTools
{
    static readonly Dictionary<string, Queue<Node>> _fightObjPoolDict = [];

    static ObjTools() => Boot.Resetting += ClearFightGoPool;

    /// <summary>A fresh tree at the parent's origin, or at the scene's without a parent. Null when there is no such template.</summary>
    public static Node? CreateFromTemplate(Node? parent, string pathOrName, string? bundleName = null)
    {
        var cache = CacheModule.Instance;
        var template = string.IsNullOrEmpty(bundleName)
            ? cache.LoadResources<Template>(pathOrName)
            : cache.LoadAsset<Template>(bundleName, pathOrName);
        if (template != null) return Place(template.Make(), parent);
        Log.Error("未发现Prefab" + pathOrName);
        return null;
    }

    /// <summary>The same, but it takes the oldest recycled node of this path when there is one.</summary>
    public static Node? CreateFightObject(Node? parent, string pathOrName, string? bundleName = null)
    {
        if (!_fightObjPoolDict.TryGetValue(pathOrName, out var free)) _fightObjPoolDict[pathOrName] = free = new(capacity: 32);
        return free.TryDequeue(out var node) && node.Exists() ? Place(node, parent) : CreateFromTemplate(parent, pathOrName, bundleName);
    }

    public static void RecycleFightGoToPool(string pathOrName, Node go)
    {
        if (_fightObjPoolDict.TryGetValue(pathOrName, out var free)) free.Enqueue(go);
        else Log.Debug("该路径下还没Instantiate过prefab");
    }

    /// <summary>Forgets the pooled nodes; they go with their parents.</summary>
    public static void ClearFightGoPool() => _fightObjPoolDict.Clear();

    public static Node? FindChild(Node trans, string name) => trans.Find(name);

    public static void ClearChild(Node transform)
    {
        foreach (var child in transform.Children.Reverse()) child.Destroy();
    }

    public static Node CopyObject(Node? parent, Node template)
    {
        var copy = template.Copy(parent.OrNull() ?? Stage.Current.Scene);
        if (parent.Exists()) copy.Layer = parent.Layer;
        return copy;
    }

    public static Vector2 Worldpos2UIpos(Vector3 worldpos) =>
        (Stage.Current.Camera ?? throw new InvalidOperationException("The stage has no camera.")).Screen(worldpos);

    /// <summary>For rows, protected values, plain values and collections of them.</summary>
    public static T DeepCopy<T>(T obj) => Codec.DeepCopy(obj);

    /// <summary>Takes over what a template may set.</summary>
    public static void CopyValues<T>(T from, T to) where T : Component => to.CopyFrom(from);

    static Node Place(Node node, Node? parent)
    {
        parent ??= node.Parent ?? Stage.Current.Scene;
        node.Scale = Vector3.One;
        // A widget's place is counted from its parent, so it can only be set there; all else is in place before it wakes.
        if (node.Area == null) node.Position = default;
        node.Parent = parent;
        if (node.Area != null) node.Position = default;
        return node;
    }
}
