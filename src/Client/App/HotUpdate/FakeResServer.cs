/*
 * Runs a download as a coroutine: IncrementDownloadRes starts it, and the outer loop takes the
 * names in order and waits a frame for each progress value that Fetch yields. Fetch passes the
 * finished bytes to Store, which checks and writes them. Errors travel as strings, with null for
 * success, and reach the caller through downloadError.
 */
namespace KastFramework;

/// <summary>Downloads bundles, one after another, and writes none whose MD5 is not the published one.</summary>
public sealed partial class FakeResServer : SceneSingleton<FakeResServer>
{
    const float Limit = 5;

    /// <summary>"0/2(40%)" during a download; null before the first, empty after it.</summary>
    public string? processText;

    public void IncrementDownloadRes(List<string> AssetBundleNames, Action downloadDone, Action<string> downloadError) =>
        Run(DoIncrementDownloadRes(AssetBundleNames, downloadDone, downloadError));

    IEnumerator<Wait> DoIncrementDownloadRes(List<string> names, Action downloadDone, Action<string> downloadError)
    {
        // Read once, so the whole run goes by the same configuration and published version.
        var config = IncrementHotUpdateMgr.Instance.Config;
        var published = IncrementHotUpdateMgr.Instance.UpdatedResVersion;
        // Comes last, so it is fetched after the other bundles. The list is the caller's own and
        // grows by this entry.
        names.Add(ResKitUtil.GetPlatformName());
        for (int i = 0; i < names.Count; i++)
            foreach (float progress in Fetch(config, names[i], published, config.HotUpdateAssetBundlesFolder, downloadError))
            {
                // The first number counts the bundles already dealt with, and the cast cuts
                // decimals off: the second of two at 0.999 shows "1/2(99%)".
                processText = $"{i}/{names.Count}({(int)(progress * 100)}%)";
                yield return Wait.Frame;
            }
        processText = "";
        downloadDone();
    }

    /// <summary>Gives the progress for as long as the bundle is under way.</summary>
    IEnumerable<float> Fetch(HotUpdateConfig config, string name, ResVersion published, string folder, Action<string> failed)
    {
        // The name goes into both the address and the file path, so it is checked before either is
        // built.
        if (!ResVersion.IsPlainName(name))
        {
            failed($"\"{name}\" is no name for a bundle.");
            yield break;
        }
        var call = WebCall.Get($"{config.RemoteAssetBundleURLBase}/{Uri.EscapeDataString(name)}", Limit).Send(this);
        while (!call.Done) yield return call.Progress;
        // Store runs only after a successful call; otherwise the call's own error is reported.
        if ((call.Succeeded ? Store(call.Bytes, published.MD5Of(name), folder + name) : call.Error) is { } error) failed(error);
        else Log.Debug("完成");
    }

    /// <summary>What went wrong, or null.</summary>
    static string? Store(byte[] bytes, string? md5, string file)
    {
        // Compared before the file is touched, so a damaged download leaves the earlier bundle in
        // place. Case is ignored because MD5Stream gives upper-case digits.
        if (md5 != null && !md5.Equals(FileMD5Tools.MD5Stream(new MemoryStream(bytes)), StringComparison.OrdinalIgnoreCase))
            return $"{Path.GetFileName(file)} arrived damaged.";
        // Only the exceptions that Disk.Refused accepts become a message; others go on up.
        try
        {
            Disk.Replace(file, stream => stream.Write(bytes));
            return null;
        }
        catch (Exception error) when (Disk.Refused(error))
        {
            return error.Message;
        }
    }
}
