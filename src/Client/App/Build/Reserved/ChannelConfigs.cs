// Names and switches of the build that turn nothing.

public static partial class ChannelConfigs
{
    public const string ChannelName = "GooglePlay";
    public const string AnalyticsAppID = "6D1C0A7E52B94F38A1E4C7905B3D82F6";
    public const string AdAppKey = "", AdAppID = "", AdUnitID = "", SecondAdNetworkID = "";
    public const bool NeedShowLogin = false;
    public const bool BanAd = false;
}

public static class VersionConfig
{
    public static readonly int bundleVersion = 3;
}
