namespace KastFramework;

/// <summary>Anything that counts who holds it.</summary>
public interface IRefCounter
{
    int RefCount { get; }

    void Retain(object? refOwner = null);
    void Release(object? refOwner = null);
}

/// <summary>A count that tells when it falls to zero.</summary>
public class SimpleRC : IRefCounter
{
    public int RefCount { get; private set; }

    public void Retain(object? refOwner = null) => RefCount++;

    public void Release(object? refOwner = null)
    {
        RefCount--;
        if (RefCount == 0) OnZeroRef();
    }

    protected virtual void OnZeroRef() { }
}
