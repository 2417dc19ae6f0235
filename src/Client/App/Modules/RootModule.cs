namespace ZovFramework;

/// <summary>Owns one module of each class, across all scenes, until the game restarts.</summary>
public sealed class RootModule : Component
{
    /// <summary>True while a restart tears the modules down: asking for one now would bring it back to life.</summary>
    public static bool restartflag;

    static readonly Lock syncRoot = new();
    static RootModule? instance;

    readonly Dictionary<Type, Component> dict = [];
    readonly List<Node> moduleGoList = [];

    /// <summary>The last moment at which a module can still save with the help of the others.</summary>
    public event Action? Restarting;

    public static RootModule Instance => instance.OrNull() ?? Create();
    public static string LoginData { get; set; } = "";

    static RootModule() => Boot.Resetting += () =>
    {
        instance = null;
        restartflag = false;
        LoginData = "";
    };

    /// <summary>Throws all modules away and begins again at the logo. Statics stay as they are.</summary>
    public static void Restart()
    {
        instance.OrNull()?.Restarting?.Invoke();
        restartflag = true;
        NoticeTool.Broadcast(NoticeEnum.BatteryGiftUpdateCancel);
        DestroyInstance();
        ModifyExcelModule.Instance.Clear();
        Stage.Current.Open("logo");
    }

    public static void DestroyInstance()
    {
        if (instance.Exists())
        {
            instance.ClearAllModules();
            instance.Node.DestroyNow();
        }
        instance = null;
        LoginData = "";
    }

    public T GetModule<T>() where T : Component, BaseModule, new()
    {
        if (dict.GetValueOrDefault(typeof(T)).OrNull() is T known) return known;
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

    static RootModule Create()
    {
        lock (syncRoot)
        {
            if (instance.Exists()) return instance;
            Stage.Current.Root.Find(nameof(RootModule))?.DestroyNow();
            instance = new Node(nameof(RootModule)) { Parent = Stage.Current.Kept }.Add<RootModule>();
            restartflag = false;
            return instance;
        }
    }
}
