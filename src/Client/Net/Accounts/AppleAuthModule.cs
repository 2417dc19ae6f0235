/*
 * Puts an optional platform sign-in service behind callbacks that also answer when there is none.
 * Platform must be set before InitSDKWithRevokedCallback, which copies it to manager; the checks
 * and sign-ins use only that copy. With a service, answers arrive during EachFrame; without one,
 * they come at once, inside the caller's own call.
 */
namespace ZovGame;

public enum CredentialState { Revoked, Authorized, NotFound, Transferred }

/// <summary>The sign-in that a platform has built in. It calls back inside <see cref="Deliver"/> only; an empty error is a success.</summary>
public interface ICredentialService
{
    event Action<string> Revoked;

    void Deliver();
    void GetState(string userId, Action<string?, CredentialState> result);
    void QuickSignIn(AppleAuthModule.LoginResult result);
    void SignIn(AppleAuthModule.LoginResult result);
}

/// <summary>
/// Signs in through the platform's own service. A desktop has none, and every attempt answers <see cref="Auth.NotAvailable"/>.
/// </summary>
public sealed class AppleAuthModule : Module<AppleAuthModule>
{
    public delegate void LoginResult(string? error, string userID);

    public const string AppleUserIdKey = "AppleUserId";

    ICredentialService? manager;

    public static ICredentialService? Platform { get; set; }
    public bool IsCurrentPlatformSupported => Platform != null;

    /// <summary>
    /// After a reset Platform has to be set again before the next initialisation, or Apple sign-in
    /// counts as unsupported.
    /// </summary>
    static AppleAuthModule() => Boot.Resetting += () => Platform = null;

    /// <summary>
    /// The service answers only inside Deliver, so without this call each frame its callbacks would
    /// never run.
    /// </summary>
    protected override void EachFrame() => manager?.Deliver();

    public void InitSDKWithRevokedCallback(Action<string> callback)
    {
        manager = Platform;
        if (manager is not { } service) return;
        service.Revoked += callback;
        // Takes the handler off the captured service, which stays the right one even if manager
        // has been replaced since.
        OnceDisabled(() => service.Revoked -= callback);
    }

    public void CheckCredentialStatusForUserId(string appleUserId, Action<bool> callback)
    {
        if (manager == null) callback(false);
        else manager.GetState(appleUserId, (error, state) =>
        {
            if (!string.IsNullOrEmpty(error)) Log.Warning($"Error while trying to get credential state {error}");
            // An error, or a state other than Authorized, gives false, and AccountModule then
            // tries to sign in again.
            callback(string.IsNullOrEmpty(error) && state == CredentialState.Authorized);
        });
    }

    public void QuickSign(LoginResult result) => Attempt(manager == null ? null : manager.QuickSignIn, "Quick Login Failed ", result);

    public void Sign(LoginResult result) => Attempt(manager == null ? null : manager.SignIn, "Sign in with Apple failed ", result);

    void Attempt(Action<LoginResult>? signIn, string warning, LoginResult result)
    {
        if (signIn == null) result(Auth.NotAvailable, "");
        else signIn((error, user) =>
        {
            bool signedIn = string.IsNullOrEmpty(error);
            if (signedIn) Stage.Preferences.SetText(AppleUserIdKey, user);
            else Log.Warning(warning + error);
            // A failure passes on an empty user, whatever the service gave along with its error.
            result(error, signedIn ? user : "");
        });
    }
}
