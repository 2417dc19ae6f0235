using System.Security.Cryptography;

namespace Server;

/// <summary>Leads from a device or a sign-in to its player. Such an id is as good as a password, so only its digest is kept.</summary>
sealed class Accounts(Database database, Sessions sessions, Mailbox mailbox, ServerOptions options)
{
    public object Login(Request request)
    {
        string account = request.Body.Text("Sdid");
        long player = PlayerOf(account) ?? Create(account);
        return new { gid = $"{player}", token = sessions.Begin(player) };
    }

    /// <summary>A sign-in that has a player already keeps it: the client then logs in with it and is back in the old game.</summary>
    public object Bind(Request request)
    {
        string signIn = request.Body.Text("fbid");
        if (PlayerOf(request.Body.Text("sdid")) != request.Player)
            throw new Refusal(Refusal.NotAllowed, "This device belongs to another player.");
        if (!signIn.StartsWith("fb_", StringComparison.Ordinal) && !signIn.StartsWith("ap_", StringComparison.Ordinal))
            throw Fields.Bad("fbid");
        Link(signIn, request.Player);
        return new();
    }

    public object Remove(Request request)
    {
        if (options.RemovalCode == "") throw new Refusal(Refusal.NotAllowed, "This server does not remove players.");
        if (!CryptographicOperations.FixedTimeEquals(Sessions.Digest(request.Body.Text("auth")), Sessions.Digest(options.RemovalCode)))
            throw new Refusal(Refusal.NotAllowed, "The removal code is wrong.");
        if (request.Body.Text("gid") != $"{request.Player}") throw new Refusal(Refusal.NotAllowed, "Players can only remove themselves.");
        database.Run("DELETE FROM players WHERE id = ?1", request.Player);
        return new();
    }

    long? PlayerOf(string account) => database.Number("SELECT player FROM accounts WHERE digest = ?1", Sessions.Digest(account));

    long Create(string account)
    {
        if (options.OneDevice && database.Number("SELECT 1 FROM accounts LIMIT 1") != null)
            throw new Refusal(Refusal.Quit, "This device has no player here");
        long player = database.Number("INSERT INTO players DEFAULT VALUES RETURNING id")!.Value;
        Link(account, player);
        mailbox.Welcome(player);
        return player;
    }

    void Link(string account, long player) =>
        database.Run("INSERT OR IGNORE INTO accounts VALUES (?1, ?2)", Sessions.Digest(account), player);
}
