/*
 * Shows the way into the game, and what is seen when it is slow or fails. Each method starts a
 * game, may disturb it, and leaves the timing to After.
 */
namespace Support;

static class LoginScreens
{
    [Screen("logo")]
    static Game Logo(Sitting _) => After(0.8f, Game.Launch());

    [Screen("login")]
    static Game Login(Sitting _) => After(2.8f, Game.Launch());

    [Screen("login-failed")]
    static Game LoginFailed(Sitting _)
    {
        var game = Game.Launch();
        // The fault is set before any time runs, so it is waiting when the login asks.
        game.Server.Spoil("user/getall", Faults.Result(0));
        return After(3, game);
    }

    [Screen("no-connection")]
    static Game NoConnection(Sitting _)
    {
        var game = Game.Start();
        game.Server.Stop();
        // The request must follow the stop, or the server could still answer it.
        ServerModule.Instance.GetServerTime(null);
        return After(2, game);
    }

    [Screen("curtain")]
    static Game Theatre(Sitting _)
    {
        var game = Game.Start();
        PuppetTheatre.Instance.Show(nameof(AdReason.Store));
        return After(3, game);
    }

    static Game After(float seconds, Game game)
    {
        game.Run(seconds);
        return game;
    }
}
