namespace KastFramework;

/// <summary>One component outside the modules: the one that is on the stage already, or a new one that survives scenes and restarts.</summary>
public abstract class SceneSingleton<T> : Component where T : SceneSingleton<T>, new()
{
    protected static T? mInstance;

    public static T Instance => mInstance = mInstance.OrNull() ?? Find() ?? Create();

    static SceneSingleton() => Boot.Resetting += () => mInstance = null;

    protected override void WhenDestroyed() => mInstance = null;

    static T? Find() => Stage.Current.Root.AllBelow<T>().FirstOrDefault(part => part.Node.ActiveInTree);

    static T Create()
    {
        var node = Stage.Current.Root.Find(typeof(T).Name) ?? new Node(typeof(T).Name);
        node.Parent = Stage.Current.Kept;
        return node.Add<T>();
    }
}
