// Version files, which only an update of all bundles at once reads.

using System.Text.Json;

namespace KastFramework;

public partial class HotUpdateConfig
{
    public virtual string HotUpdateResVersionFilePath => HotUpdateAssetBundlesFolder + ResVersion.FileName;
    public virtual string LocalResVersionFilePath => LocalAssetBundlesFolder + ResVersion.FileName;
    public virtual string RemoteResVersionURL => RemoteAssetBundleURLBase + ResVersion.FileName;

    public virtual ResVersion? LoadHotUpdateAssetBundlesFolderResVersion() =>
        File.Exists(HotUpdateResVersionFilePath) ? ResVersion.Parse(File.ReadAllText(HotUpdateResVersionFilePath)) : null;

    /// <summary>A build that ships no version file has version 0.</summary>
    public virtual IEnumerator<Wait> GetStreamingAssetResVersion(Action<ResVersion> getResVersion) =>
        NetTools.Get(LocalResVersionFilePath, call => getResVersion(call.Succeeded ? ResVersion.Parse(call.Text) : new()));

    /// <summary>When no version arrives, that is logged and nobody is called.</summary>
    public virtual IEnumerator<Wait> RequestRemoteResVersion(Action<ResVersion> onResDownloaded) => NetTools.Get(RemoteResVersionURL, call =>
    {
        if (Read(call) is { } version) onResDownloaded(version);
    });

    static ResVersion? Read(WebCall call)
    {
        try
        {
            if (call.Succeeded) return ResVersion.Parse(call.Text);
            Log.Error(call.Error);
        }
        catch (JsonException error)
        {
            Log.Error(error.Message);
        }
        return null;
    }
}
