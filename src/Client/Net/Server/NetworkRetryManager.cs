namespace ZovFramework;

public enum RetryKeys { NETWORK_RETRY }

/// <summary>Counts who waits under a key, and calls back when the first one comes and when the last one goes.</summary>
public sealed class NetworkRetryManager
{
    readonly Dictionary<RetryKeys, int> _retryRefNumDict = [];
    readonly Dictionary<RetryKeys, Action?> _retryRefFirstCBDict = [], _retryRefLastCBDict = [];

    public static NetworkRetryManager Instance { get; } = new();

    public void AddRefOnce(RetryKeys key, bool invokeFirstCB, Action? firstCB, Action? lastCB)
    {
        if (GetRefHoldingNum(key) < 1)
        {
            RegRef(key, firstCB, lastCB);
            if (invokeFirstCB) _retryRefFirstCBDict[key]?.Invoke();
        }
        _retryRefNumDict[key]++;
    }

    public void RegRef(RetryKeys key, Action? firstCB, Action? lastCB)
    {
        _retryRefFirstCBDict[key] = firstCB;
        _retryRefLastCBDict[key] = lastCB;
        _retryRefNumDict.TryAdd(key, 0);
    }

    public void DelRefOnce(RetryKeys key)
    {
        if (!_retryRefNumDict.ContainsKey(key) || --_retryRefNumDict[key] > 0) return;
        _retryRefLastCBDict[key]?.Invoke();
        RegRef(key, null, null);
        _retryRefNumDict[key] = 0;
    }

    /// <summary>-1 for a key that was never used.</summary>
    public int GetRefHoldingNum(RetryKeys key) => _retryRefNumDict.GetValueOrDefault(key, -1);

    /// <summary>Drops the references that a destroyed module still held, without calling it.</summary>
    public void Forget(RetryKeys key)
    {
        RegRef(key, null, null);
        _retryRefNumDict.Remove(key);
    }
}
