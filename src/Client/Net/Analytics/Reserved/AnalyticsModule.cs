// The app services hear of no level.

namespace ZovFramework;

public sealed partial class AnalyticsModule
{
    public void SetMainLevelAccount(string Level) => AppServicesModule.Instance.SetMainlvAccount("u_MainLv", Level);
}
