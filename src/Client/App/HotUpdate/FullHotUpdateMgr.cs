namespace KastFramework;

/// <summary>Whose bundles are in force: nothing was ever downloaded, the downloads are newer, or the shipped ones have caught up.</summary>
public enum FullHotUpdateState { NeverUpdate, Updated, Overrided }

/// <summary>Updates all bundles at once, by swapping their folder. The game never does, so the shipped ones stay in force.</summary>
public sealed partial class FullHotUpdateMgr : SceneSingleton<FullHotUpdateMgr>
{
    public FullHotUpdateState State { get; private set; }
    public HotUpdateConfig Config { get; } = HotUpdateStaticConfig.MgrAssetBundlesConfig;
}
