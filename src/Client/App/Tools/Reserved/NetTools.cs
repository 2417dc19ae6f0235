// What the game fetches has ways of its own: bundles, and the server.

using KastFramework;

namespace ZovFramework;

/// <summary>Routines that fetch something from the web.</summary>
public static class NetTools
{
    const float ContentLimit = 30;

    /// <summary>Hands over true and the text, or false and what went wrong.</summary>
    public static IEnumerator<Wait> GetRemoteContent(string url, Action<bool, string> delegatecall)
    {
        LogModule.LogScreen("下载" + url);
        return Get(url, call => delegatecall(call is { HttpError: false, NetworkError: false }, call switch
        {
            { HttpError: true } => $"httperror|{call.Error}|{call.Status}|{url}",
            { NetworkError: true } => $"networkerror|{call.Error}|{call.Status}|{url}",
            _ => call.Text,
        }), ContentLimit);
    }

    /// <summary>Hands over the call when it has ended, well or badly.</summary>
    public static IEnumerator<Wait> Get(string url, Action<WebCall> done, float limit = float.PositiveInfinity)
    {
        // The routine may run on any component, so the call belongs to one that outlives them all.
        var call = WebCall.Get(url, limit).Send(ResMgr.Instance);
        yield return Wait.Until(() => call.Done);
        done(call);
    }
}
