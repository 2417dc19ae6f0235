// The game only signs in.

namespace ZovGame;

public static partial class Auth
{
    public static string GetUserID() => Plugin?.UserId ?? "";

    public static bool HaveToken() => Plugin?.HasToken ?? false;

    public static void Logout() => Plugin?.Logout();
}
