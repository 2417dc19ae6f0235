using System.Text.Json;
using System.Text.Json.Nodes;

namespace Server;

/// <summary>Keeps what the server gives, numbered, until the player's document says that the client has taken it.</summary>
sealed class Grants(Database database, Documents documents)
{
    const string LastTaken = "ILastGrant";
    // A client takes each grant before it asks for the next; only one that never takes any piles them up.
    const int MostOwed = 20;

    /// <summary>Stores the answer as a grant, unless it is empty, and adds its number and all that is owed.</summary>
    public Func<Request, object> Giving(string kind, Func<Request, object> answer) => Listing(request =>
    {
        var reply = Members(answer(request));
        if (reply.Count > 0) reply["grant"] = Store(request, kind, reply);
        return reply;
    });

    /// <summary>Adds what is still owed, oldest first.</summary>
    public Func<Request, object> Listing(Func<Request, object> answer) => request =>
    {
        var reply = Members(answer(request));
        var owed = database.Rows(
            "SELECT number, kind, time, goods FROM grants WHERE player = ?1 AND number > ?2 ORDER BY number",
            row => new { number = row.Long(0), kind = row.Text(1), time = row.Long(2), goods = JsonNode.Parse(row.Text(3)) },
            request.Player, documents.Int(request.Player, LastTaken));
        // By its balance the client tells whether the price is still taken. An upload may have brought the same one by chance.
        var paid = owed.LastOrDefault(grant => (int?)grant.goods?["diamond_usage"] > 0)?.goods;
        if (paid?["writer"] is { } writer && (string?)writer != documents.WriterOf(request.Player, HeroDraws.Balance))
            paid.AsObject().Remove(HeroDraws.Balance);
        reply["grants"] = JsonSerializer.SerializeToNode(owed);
        return reply;
    };

    static JsonObject Members(object reply) => reply as JsonObject ?? JsonSerializer.SerializeToNode(reply)!.AsObject();

    long Store(Request request, string kind, JsonObject goods)
    {
        long taken = documents.Int(request.Player, LastTaken);
        long number = Math.Max(taken, database.Number("SELECT max(number) FROM grants WHERE player = ?1", request.Player) ?? 0) + 1;
        database.Run("DELETE FROM grants WHERE player = ?1 AND number <= ?2", request.Player, Math.Max(taken, number - MostOwed));
        database.Run("INSERT INTO grants VALUES (?1, ?2, ?3, ?4, ?5)", request.Player, number, kind, request.Now, goods.ToJsonString());
        return number;
    }
}
