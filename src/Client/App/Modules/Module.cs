namespace ZovFramework;

/// <summary>A service that <see cref="RootModule"/> makes on first request and keeps until the game restarts.</summary>
public interface BaseModule
{
    /// <summary>Runs once, when the module is already registered and live.</summary>
    void Init();
}

/// <summary>Gives a module its <see cref="Instance"/>.</summary>
public abstract class Module<T> : Component, BaseModule where T : Module<T>, new()
{
    /// <summary>Makes the module if there is none.</summary>
    public static T Instance => RootModule.Instance.GetModule<T>();

    public virtual void Init() { }
}
