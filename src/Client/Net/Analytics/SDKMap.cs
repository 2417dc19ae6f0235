namespace ZovFramework;

/// <summary>Chooses the adapters that stand behind the interfaces of analytics and of plays.</summary>
public static class SDKMap
{
    public static iAnalytics Analytics => AppServicesModule.Instance;
    public static iAd Ad => AdSdkModule.Instance;
}
