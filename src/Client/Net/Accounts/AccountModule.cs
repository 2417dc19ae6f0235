/*
 * Keeps one account id in local storage and tells its kind by prefix: fb_, ap_, or none for the
 * device. At login SyncAccountID settles which id goes on to its callback, and an Apple id is
 * first confirmed through AppleAuthModule. A Facebook sign-in enters through SignNewAccount, is
 * bound on the server, passes through the BINDING_ACCOUNT event and only then is stored. Binding
 * and signing out both end by offering a restart.
 */
namespace ZovGame;

/// <summary>Keeps the account id that decides which player the server hands out. A new one takes effect at the next login.</summary>
public sealed class AccountModule : Module<AccountModule>
{
    public enum AccountPlatform { Device, Facebook, Apple }

    /// <summary>
    /// These are stored as part of the id, so with another spelling the ids already saved would
    /// count as device ids.
    /// </summary>
    const string FbPrefix = "fb_", ApPrefix = "ap_";
    /// <summary>
    /// Masked shows a quarter of the id, up to this many characters: 12 give 3, 24 or more give 6,
    /// and 3 give none.
    /// </summary>
    const int ShownOfId = 6;

    public string AccountID => GetSdid();
    public bool HaveSdid => StorageModule.HasStruct(StorageKey.AccountID);
    public bool SupportAppleAccount => AppleAuthModule.Instance.IsCurrentPlatformSupported;

    static string DeviceId => ZovExtern.DeviceBundleID();

    public override void Init() => AppleAuthModule.Instance.InitSDKWithRevokedCallback(RevokeCall);

    public static bool IsFBAccount(string? id) => id?.StartsWith(FbPrefix, StringComparison.Ordinal) == true;

    public static bool IsAppleAccount(string? id) => id?.StartsWith(ApPrefix, StringComparison.Ordinal) == true;

    /// <summary>
    /// Whatever lacks both prefixes counts as a device id, null and the empty string too.
    /// </summary>
    public static bool IsDeviceID(string? id) => !IsFBAccount(id) && !IsAppleAccount(id);

    public static string ConvertID2Sdid(AccountPlatform platform, string id) =>
        platform switch { AccountPlatform.Apple => ApPrefix + id, AccountPlatform.Facebook => FbPrefix + id, _ => id };

    /// <summary>Whoever knows an id can log in with it, so a screen shows only its end: enough to tell accounts apart.</summary>
    public static string Masked(string id) => "…" + id[^Math.Min(ShownOfId, id.Length / 4)..];

    /// <summary>
    /// Falls back to the device id when nothing is stored, so HaveSdid alone tells a saved id from
    /// the fallback.
    /// </summary>
    public string GetSdid() => StorageModule.LoadStructDef(StorageKey.AccountID, DeviceId);

    public void SaveSdid(string sdid) => StorageModule.SaveStruct(StorageKey.AccountID, sdid);

    public void DelSdid() => StorageModule.RemoveStorage(StorageKey.AccountID);

    /// <summary>
    /// A stored id without a prefix is not passed on as it stands: the present DeviceId goes in its
    /// place.
    /// </summary>
    public void SyncAccountID(Action<string> next)
    {
        string id = StringConfig.SDID = GetSdid();
        if (HaveSdid && IsAppleAccount(id)) Confirm(id, next);
        else next(IsFBAccount(id) ? id : DeviceId);
    }

    public void SignNewAccount(string newSdid, string func)
    {
        if (func == "FBLogin") Bind(newSdid);
        if (func == "Logout") SignOut();
    }

    public void RevokeCall(string text)
    {
        if (!IsAppleAccount(AccountID)) return;
        AnalyticsModule.Instance.ReportEvent(EventReport.EventEnum.E_ACCOUNT_LOGOUT_START, "AccountModule/RevokeCall");
        SignNewAccount(DeviceId, "AppleRevoke");
    }

    /// <summary>The stored credential, else a quick sign-in, else a full one, else back to the device.</summary>
    void Confirm(string id, Action<string> next)
    {
        var service = AppleAuthModule.Instance;
        // The service knows the user without the prefix: ap_123 is asked for as 123.
        service.CheckCredentialStatusForUserId(id[ApPrefix.Length..], valid =>
        {
            if (valid) next(id);
            else service.QuickSign(Accept(otherwise: () => service.Sign(Accept(otherwise: GiveUp))));
        });

        AppleAuthModule.LoginResult Accept(Action otherwise) => (error, user) =>
        {
            if (!string.IsNullOrEmpty(error))
            {
                otherwise();
                return;
            }
            SaveSdid(ApPrefix + user);
            next(ApPrefix + user);
        };

        void GiveUp()
        {
            DelSdid();
            next(DeviceId);
        }
    }

    /// <summary>
    /// The stored id changes only in the last callback, so a refused binding leaves the old account
    /// in place.
    /// </summary>
    void Bind(string newSdid) => ServerModule.Instance.BindFBGid(DeviceId, newSdid, reply =>
    {
        if (reply.IsAccepted) EventModule.Instance.HandleEvent(EventEnum.BINDING_ACCOUNT, newSdid, () =>
        {
            SaveSdid(newSdid);
            OfferRestart("account_connected");
        });
    });

    [Handles(EventEnum.BINDING_ACCOUNT)]
    static int BINDING_ACCOUNT(object[] objs)
    {
        // The order of objs is the one in which Bind passes them: the new id, then the callback
        // that saves it.
        CoreDataModule.Instance.Set(DataModule.Key_sdid, Fingerprint.Of((string)objs[0]));
        EventModule.Instance.SyncData((Action)objs[1]);
        return 0;
    }

    void SignOut()
    {
        StorageModule.RemoveStorage(StorageKey.FBUID);
        SaveSdid(DeviceId);
        EventModule.Instance.InOneUpload(() => CoreDataModule.Instance.Set(DataModule.Key_sdid, Fingerprint.Of(DeviceId)));
        OfferRestart("account_quit");
    }

    static void OfferRestart(string text) => ZovFrame.ShowTips("TIPS", text, new ButtonData("OK", RootModule.Restart), null);
}
