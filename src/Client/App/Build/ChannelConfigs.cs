/// <summary>The channel that this build is published in, with its addresses and the account for feedback mail.</summary>
public static class ChannelConfigs
{
    public const string ChannelSign = "GooglePlay";
    public const int ChannelID = 0;
    public const string ChannelName = "GooglePlay";
    public const string AnalyticsAppID = "6D1C0A7E52B94F38A1E4C7905B3D82F6";
    /// <summary>Empty: the theatre needs no network.</summary>
    public const string AdAppKey = "", AdAppID = "", AdUnitID = "", SecondAdNetworkID = "";
    public const bool NeedShowLogin = false;
    public const bool BanAd = false;

    public static readonly string[] AdUnitIDArray = [];

    public static string link => Settings.Current.StorePage;
    public static string UserReviewsLink => link;
    public static string mailhost => Settings.Current.MailHost;
    public static string mailFrom => Settings.Current.MailFrom;
    public static string mailFromPassword => Settings.Current.MailPassword;
    public static string mailTo => Settings.Current.MailTo;

    public static string OSSPath => $"{Settings.Current.DownloadBase}/{ChannelSign}/Android";
    public static string PlayerPropertyUrl => Settings.Current.RemoteConfig + "/cfg/update";
    public static string PlayerPropertyAck => PlayerPropertyUrl + "_ack";
}
