using System.Security.Cryptography;
using System.Text;

namespace Server;

readonly record struct Session(long Id, long Player);

/// <summary>Tokens, of which only digests are kept. A player plays in one place: the first use of a token ends all older ones.</summary>
sealed class Sessions(Database database)
{
    const int MostWaiting = 8, TokenLength = 64;

    public static byte[] Digest(string secret) => SHA256.HashData(Encoding.UTF8.GetBytes(secret));

    /// <summary>Ends no session in use: a login that was sent twice may arrive long after the game has begun.</summary>
    public string Begin(long player)
    {
        string token = RandomNumberGenerator.GetHexString(TokenLength, lowercase: true);
        database.Run("INSERT INTO sessions (player, digest) VALUES (?1, ?2)", player, Digest(token));
        database.Run(
            "DELETE FROM sessions WHERE id IN (SELECT id FROM sessions WHERE player = ?1 AND NOT used ORDER BY id DESC LIMIT -1 OFFSET ?2)",
            player, MostWaiting);
        return token;
    }

    public bool Knows(string? token) => database.Number("SELECT 1 FROM sessions WHERE digest = ?1", Digest(token ?? "")) != null;

    public Session Resume(string? token)
    {
        var found = database.Rows(
            "SELECT id, player, used FROM sessions WHERE digest = ?1",
            row => (new Session(row.Long(0), row.Long(1)), row.Bool(2)), Digest(token ?? ""));
        if (found is not [var (session, used)])
            throw new Refusal(Refusal.LogInAgain, "Your visit has ended, or goes on somewhere else. The game will log in again.");
        if (used) return session;
        database.Run("DELETE FROM sessions WHERE player = ?1 AND id < ?2", session.Player, session.Id);
        database.Run("UPDATE sessions SET used = 1 WHERE id = ?1", session.Id);
        return session;
    }
}
