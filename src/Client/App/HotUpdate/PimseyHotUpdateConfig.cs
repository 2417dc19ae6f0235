using KastFramework;

namespace ZovGame;

/// <summary>Where this game's bundles are published: one folder for each version of the app.</summary>
public sealed partial class PimseyHotUpdateConfig : HotUpdateConfig
{
    public override string RemoteAssetBundleURLBase => $"{ChannelConfigs.OSSPath}/{Stage.Current.Device.Version}";
}
