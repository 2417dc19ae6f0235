// The published version comes with the login.

using KastFramework;

namespace ZovGame;

public sealed partial class PimseyHotUpdateConfig
{
    public override string RemoteResVersionURL => $"{RemoteAssetBundleURLBase}/{ResVersion.FileName}";
}
