/// <summary>The channel that this build is published in, with its addresses and the account for feedback mail.</summary>
public static partial class ChannelConfigs
{
    public const string ChannelSign = "GooglePlay";
    public const int ChannelID = 0;

    public static readonly string[] AdUnitIDArray = [];

    /// <summary>
    /// Computed at each read, so these follow the settings that Boot.Prepare last put in
    /// Settings.Current; a static field would keep the first ones.
    /// </summary>
    public static string link => Settings.Current.StorePage;
    public static string UserReviewsLink => link;
    public static string mailhost => Settings.Current.MailHost;
    public static string mailFrom => Settings.Current.MailFrom;
    public static string mailFromPassword => Settings.Current.MailPassword;
    public static string mailTo => Settings.Current.MailTo;

    public static string OSSPath => $"{Settings.Current.DownloadBase}/{ChannelSign}/Android";
    public static string PlayerPropertyUrl => Settings.Current.RemoteConfig + "/cfg/update";
    /// <summary>
    /// Appended to the whole address, so it ends in "/cfg/update_ack" and adds no further path
    /// segment.
    /// </summary>
    public static string PlayerPropertyAck => PlayerPropertyUrl + "_ack";
}
