/*
 * Stores replies by session and request number, so that a repeated request is answered without
 * running again. Find comes first; only when it gives null is the request run and its reply handed
 * to Keep.
 */
namespace Server;

/// <summary>The latest replies to a session's requests that must not happen twice.</summary>
sealed class Receipts(Database database)
{
    const int Kept = 100;

    public string? Find(Request request, string path)
    {
        long session = request.Session.Id;
        long number = request.Number;
        var receipts = database.Rows(
            "SELECT path, reply FROM receipts WHERE session = ?1 AND number = ?2",
            row => (Path: row.Text(0), Reply: row.Text(1)), session, number);
        if (receipts is [var receipt])
            return receipt.Path == path ? receipt.Reply : throw Refusal.Malformed("The request number belongs to another request.");
        // With 100 newer receipts stored, this one may have been deleted, so its absence no longer
        // proves that the request is new.
        bool forgotten = database.Number("SELECT count(*) FROM receipts WHERE session = ?1 AND number > ?2", session, number) >= Kept;
        return forgotten ? throw new Refusal(Refusal.AlreadyTaken, "This request is too old to be answered.") : null;
    }

    public string Keep(Request request, string path, string reply)
    {
        database.Run("INSERT INTO receipts VALUES (?1, ?2, ?3, ?4)", request.Session.Id, request.Number, path, reply);
        // The offset finds the 101st highest number. With fewer rows the subquery is null and
        // nothing is deleted.
        database.Run(
            """
            DELETE FROM receipts
            WHERE session = ?1 AND number <= (SELECT number FROM receipts WHERE session = ?1 ORDER BY number DESC LIMIT 1 OFFSET ?2)
            """,
            request.Session.Id, Kept);
        return reply;
    }
}
