namespace ZovFramework;

/// <summary>Owns one module of each class, across all scenes, until the game restarts.</summary>
public sealed class RootModule : Component
{
    /// <summary>True from the call for a restart until the next game has its first module.</summary>
    public static bool restartflag;

    static readonly Lock syncRoot = new();
    static RootModule? instance;

    readonly Dictionary<Type, Component> dict = [];
    readonly List<Node> moduleGoList = [];

    /// <summary>The last moment at which a module can still save with the help of the others.</summary>
    public event Action? Restarting;

    public static RootModule Instance => instance is { Node.Gone: false } ? instance : Create();
    public static string LoginData { get; set; } = "";

    static RootModule() => Boot.Resetting += () =>
    {
        instance = null;
        restartflag = false;
        LoginData = "";
    };

    /// <summary>Ends the scene and all modules before the next frame, and begins again at the logo. Statics stay as they are.</summary>
    public static void Restart()
    {
        restartflag = true;
        NoticeTool.Broadcast(NoticeEnum.BatteryGiftUpdateCancel);
        Stage.Current.Post(BeginAnew);
    }

    public static void DestroyInstance()
    {
        // First all modules together: until the last has gone, each still finds the others.
        instance?.Node.DestroyNow();
        instance?.ClearAllModules();
        instance = null;
        LoginData = "";
    }

    public T GetModule<T>() where T : Component, BaseModule, new()
    {
        if (dict.GetValueOrDefault(typeof(T)) is T { Node.Gone: false } known) return known;
        var module = new Node(typeof(T).Name) { Parent = Node }.Add<T>();
        moduleGoList.Add(module.Node);
        dict[typeof(T)] = module;
        module.Init();
        return module;
    }

    public void ClearAllModules()
    {
        foreach (var node in moduleGoList) node.Destroy();
        dict.Clear();
        moduleGoList.Clear();
    }

    static void BeginAnew()
    {
        // The modules last: a window that closes may need any of them, and some still save what it was about.
        Stage.Current.Scene.DestroyNow();
        instance?.Restarting?.Invoke();
        DestroyInstance();
        ModifyExcelModule.Instance.Clear();
        Stage.Current.Open("logo");
    }

    static RootModule Create()
    {
        lock (syncRoot)
        {
            if (instance is { Node.Gone: false }) return instance;
            Stage.Current.Root.Find(nameof(RootModule))?.DestroyNow();
            instance = new Node(nameof(RootModule)) { Parent = Stage.Current.Kept }.Add<RootModule>();
            restartflag = false;
            return instance;
        }
    }
}
