/*
 * Shows the sign-in buttons and turns a successful answer into a prefixed account id for
 * AccountModule. Apple goes through AppleAuthModule and Facebook through Auth, and both come back
 * to SignedIn.
 */
using static ZovGame.AccountModule;

namespace ZovGame;

/// <summary>The account panel: two ways to sign in, and one back to the device.</summary>
public sealed class FBAuthUI : Component
{
    public required Button btnapple, btnfb, btnlogout;

    /// <summary>
    /// The offsets step by 160 for keys of 130, which leaves gaps of 30; the last ends at 320 + 130
    /// = 450, the panel's height.
    /// </summary>
    protected override Node Tree() => new("Account", this, At.Centre(520, 450),
        btnapple = Skin.Key($"{AccountPlatform.Apple}", Lacquer.Sky, At.Top(130)),
        btnfb = Skin.Key($"{AccountPlatform.Facebook}", Lacquer.Sky, At.Top(130, 160)),
        btnlogout = Skin.Key("login_quit", Lacquer.Coral, At.Top(130, 320)));

    protected override void WhenCreated()
    {
        btnapple.Clicked += () => AppleAuthModule.Instance.Sign((error, id) => SignedIn(AccountPlatform.Apple, "AppleLogin", error, id));
        btnfb.Clicked += () => Auth.Login((error, id) => SignedIn(AccountPlatform.Facebook, "FBLogin", error, id));
        btnlogout.Clicked += () => AccountModule.Instance.SignNewAccount(ZovExtern.DeviceBundleID(), "Logout");
    }

    protected override void WhenEnabled()
    {
        Refresh();
        this.Listen(NoticeEnum.ACCOUNT_CHANGED, Refresh);
    }

    void Refresh()
    {
        btnapple.Node.Active = AccountModule.Instance.SupportAppleAccount;
        // Signing out is offered only while the stored id bears a prefix.
        btnlogout.Node.Active = !IsDeviceID(AccountModule.Instance.AccountID);
    }

    static void SignedIn(AccountPlatform platform, string func, string? error, string id)
    {
        // An answer with an error or without a user id leaves the account as it was.
        if (string.IsNullOrEmpty(error) && !string.IsNullOrEmpty(id))
            AccountModule.Instance.SignNewAccount(ConvertID2Sdid(platform, id), func);
    }
}
