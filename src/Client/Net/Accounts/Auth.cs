namespace ZovGame;

/// <summary>A sign-in that comes with the build. It may answer on any thread.</summary>
public interface ISignInPlugin
{
    string UserId { get; }
    bool HasToken { get; }

    void Login(Auth.LoginResult listener);
    void Logout();
}

/// <summary>The bridge to the sign-in plugin. A desktop build has none, and a sign-in answers <see cref="NotAvailable"/>.</summary>
public static partial class Auth
{
    public delegate void LoginResult(string? error, string userID);

    public const string NotAvailable = "not available";

    static readonly LoginResult listenerAdapter = (error, userID) => Stage.Current.Post(() => Answer(error, userID));
    static LoginResult? rescall;

    public static ISignInPlugin? Plugin { get; set; }

    static Auth() => Boot.Resetting += () =>
    {
        Plugin = null;
        rescall = null;
    };

    public static void Login(LoginResult result)
    {
        rescall = result;
        if (Plugin == null) listenerAdapter(NotAvailable, "");
        else Plugin.Login(listenerAdapter);
    }

    /// <summary>The callback is let go: it holds its window, and through that the whole scene, even after a restart.</summary>
    static void Answer(string? error, string userID)
    {
        var asker = rescall;
        rescall = null;
        asker?.Invoke(error, userID);
    }
}
