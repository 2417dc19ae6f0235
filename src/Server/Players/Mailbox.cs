/*
 * Keeps letters as rows of the mails table and gives out their goods once. Display lists a
 * player's letters, newest first; Operate marks letters as used and returns what they held, or
 * deletes used ones. Routes wraps Operate in Grants.Giving, so a reply with goods is also stored
 * as a numbered grant.
 */
namespace Server;

/// <summary>Each player's letters. The client grants what they hold, once the server has agreed.</summary>
sealed class Mailbox(Database database, Documents documents)
{
    const int WelcomeDiamonds = 300, MostAtOnce = 1000;

    public void Welcome(long player) => database.Run(
        "INSERT INTO mails (player, title, body, item, amount) VALUES (?1, 'mail_welcome_title', 'mail_welcome_text', ?2, ?3)",
        player, Rules.Diamond, WelcomeDiamonds);

    public object Display(Request request)
    {
        int chosen = documents.Int(request.Player, "ILanguage");
        // Documents.Int gives 0 for a missing or unreadable key, so 0 counts as no choice.
        int language = chosen != 0 ? chosen : request.DeviceLanguage;
        var detail = database.Rows("SELECT id, title, body, item, amount, used FROM mails WHERE player = ?1 ORDER BY id DESC", row => new
        {
            Title = Rules.Text(row.Text(1), language),
            Desc = Rules.Text(row.Text(2), language),
            DropID = row.Int(3),
            DropNum = row.Int(4),
            MailID = row.Int(0),
            Minversion = "",
            Beforetime = "",
            READ = row.Bool(5),
            USED = row.Bool(5),
            DELETE = false,
        }, request.Player);
        return new { detail };
    }

    public object Operate(Request request)
    {
        int[] mails = request.Body.Ints("target", MostAtOnce);
        switch (request.Body.Text("operation"))
        {
            case "USE":
                // On success the client grants every listed letter, so that one spent reward must stop them all;
                // result 0 does that without a tip.
                if (mails.Any(mail => !Use(request.Player, mail))) throw new Refusal(0, "One of these letters was opened before.");
                // GoodsOf doesn't check the owner; it relies on Use having matched each id to this
                // player.
                var letters = mails.SelectMany(GoodsOf).ToList();
                return letters.Count > 0 ? new { letters } : new object();
            case "DELETE":
                // Unused letters and other players' ids match no row and are passed over in
                // silence.
                foreach (int mail in mails) database.Run("DELETE FROM mails WHERE player = ?1 AND id = ?2 AND used", request.Player, mail);
                return new();
            default:
                throw Fields.Bad("operation");
        }
    }

    /// <summary>
    /// True when one row changed: once for a letter with goods, each time for one without (item
    /// below 1). If a rewarded letter 5 is listed twice, the second call changes nothing and
    /// Operate refuses the list; marks already set are undone only by a surrounding transaction.
    /// </summary>
    bool Use(long player, int mail) =>
        database.Run("UPDATE mails SET used = 1 WHERE player = ?1 AND id = ?2 AND (NOT used OR item < 1)", player, mail) == 1;

    IEnumerable<object> GoodsOf(int mail) => database.Rows(
        "SELECT item, amount FROM mails WHERE id = ?1 AND item > 0",
        row => new { MailID = mail, DropID = row.Int(0), DropNum = row.Int(1) }, mail);
}
