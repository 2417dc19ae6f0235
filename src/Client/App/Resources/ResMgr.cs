namespace KastFramework;

/// <summary>Knows every record that some loader holds, and runs the loads that take more than a frame.</summary>
public sealed class ResMgr : SceneSingleton<ResMgr>
{
    /// <summary>This game always opens real bundle files.</summary>
    public static bool IsSimulationModeLogic => false;

    /// <summary>By name, oldest first.</summary>
    public OrderedDictionary<string, Res> SharedLoadedReses { get; } = [];
}
