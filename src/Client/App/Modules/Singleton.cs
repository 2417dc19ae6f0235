using System.Reflection;

namespace KastFramework;

/// <summary>One plain object for the whole process, built by its private constructor.</summary>
public abstract class Singleton<T> where T : Singleton<T>
{
    protected static T? mInstance;

    public static T Instance => mInstance ??= (T)Constructor.Invoke(null);

    static ConstructorInfo Constructor =>
        typeof(T).GetConstructor(BindingFlags.Instance | BindingFlags.NonPublic, Type.EmptyTypes)
        ?? throw new InvalidOperationException("Non-public ctor() not found!");

    static Singleton() => Boot.Resetting += () => mInstance = null;
}
