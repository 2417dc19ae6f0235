// The game downloads nothing but bundles, which have a way of their own.

namespace ZovFramework;

/// <summary>Downloads a file to a path of this device.</summary>
public sealed class WexelServerModule : Module<WexelServerModule>
{
    public void DownloadBundle(string path, string savepath, Action onFinish, Action onError) =>
        Run(RequestRemoteBundle(path, savepath, onFinish, onError));

    static IEnumerator<Wait> RequestRemoteBundle(string path, string savepath, Action onFinish, Action onError)
    {
        Log.Debug(path);
        return NetTools.Get(path, call =>
        {
            if (call.Succeeded) Disk.Replace(savepath, stream => stream.Write(call.Bytes));
            else Log.Error(call.Error);
            (call.Succeeded ? onFinish : onError)();
        });
    }
}
