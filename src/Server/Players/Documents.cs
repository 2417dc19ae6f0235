using System.Globalization;
using System.Text;
using ZovFramework;

namespace Server;

/// <summary>What other players see of one.</summary>
sealed record Profile(string Name, string Icon, int TreeLevel);

/// <summary>Each player's document: texts by key, in the order in which the keys first came. The client owns what they mean.</summary>
sealed class Documents(Database database)
{
    public const string AccountKey = "Sdid";

    const string UploadMark = "many|";
    const string DebugFlag = "IGm";
    const int LongestKey = 128, MostKeys = 20_000, MostBytes = 4 << 20, LongestShownName = 32;

    public object GetAll(Request request)
    {
        var values = database.Rows(
            "SELECT key, value FROM documents WHERE player = ?1 ORDER BY place",
            row => KeyValuePair.Create(row.Text(0), row.Text(1)), request.Player);
        // By its world the client knows what else the device remembers of this player.
        long? world = database.Number("SELECT value FROM world WHERE name = 'id'");
        return new { values = new OrderedDictionary<string, string>(values), time = request.Now, world = $"{world}" };
    }

    /// <summary>The client only asks for numbers this way, and cannot convert an empty text.</summary>
    public object Get(Request request) => new
    {
        value = Read(request.Player, request.Body.Text("target", LongestKey)) is { Length: > 0 } value ? value : "0",
    };

    /// <summary>
    /// Refuses only what is damaged or malformed: the client sends any other refused save again, and can't log in until it is taken.
    /// What a player must be told about a value needs a request of its own.
    /// </summary>
    public object SetMany(Request request)
    {
        string upload = AABB.DecodeInterweaved(request.Body.Text("data", GameServer.LargestBody), $"{request.Player}", AABB.Secret())
            ?? throw new Refusal(Refusal.BadSignature, "The save arrived damaged. The game will log in again.");
        if (!upload.StartsWith(UploadMark, StringComparison.Ordinal)) throw Fields.Bad("save");
        var changes = Fields.Parse(Encoding.UTF8.GetBytes(upload[UploadMark.Length..]), MostBytes).Texts().Take(MostKeys + 1).ToList();
        // Everybody waits while keys are written, so what can never fit is refused first.
        if (changes.Count > MostKeys) throw TooLarge();
        if (changes.Exists(change => change.Name.Length is 0 or > LongestKey)) throw Fields.Bad("key");
        foreach (var (key, value) in changes)
            if (key != DebugFlag && !IsOvertaken(request, key)) Write(request, key, key == AccountKey ? Fingerprint.Of(value) : value);
        return IsOvergrown(request.Player) ? throw TooLarge() : new();
    }

    public int Int(long player, string key) => int.TryParse(Read(player, key), CultureInfo.InvariantCulture, out int number) ? number : 0;

    /// <summary>From here on, uploads that the client sent before this request leave the key alone.</summary>
    public void Write(Request request, string key, string value) => Write(request.Player, key, value, request.Session.Id, request.Number);

    /// <summary>The request that wrote the key last.</summary>
    public string? WriterOf(long player, string key) =>
        database.Text("SELECT session || '/' || number FROM documents WHERE player = ?1 AND key = ?2", player, key);

    public void Introduce(long player, Profile profile)
    {
        Write(player, "SplayerName", profile.Name, 0, 0);
        Write(player, "SiconPath", profile.Icon, 0, 0);
        Write(player, "Iequiptreelv", $"{profile.TreeLevel}", 0, 0);
    }

    /// <summary>Other players' clients load and show these, so they get only a short and readable name, a known face and a level that exists.</summary>
    public Profile ProfileOf(long player) => new(
        NameOf(player) is { Length: > 0 } name ? name : "Player",
        Read(player, "SiconPath") is { } icon && Cast.IsFace(icon) ? icon : "",
        Math.Clamp(Int(player, "Iequiptreelv"), 0, Cast.HighestTreeLevel));

    static Refusal TooLarge() => Refusal.Malformed("The save has grown too large.");

    bool IsOvergrown(long player) => 1 == database.Number(
        "SELECT count(*) > ?2 OR total(octet_length(key) + octet_length(value)) > ?3 FROM documents WHERE player = ?1",
        player, MostKeys, MostBytes);

    string NameOf(long player) =>
        PlayerNames.Readable(string.Concat((Read(player, "SplayerName") ?? "").EnumerateRunes().Take(LongestShownName)));

    string? Read(long player, string key) => database.Text("SELECT value FROM documents WHERE player = ?1 AND key = ?2", player, key);

    bool IsOvertaken(Request request, string key) => request.Number != 0
        && database.Number("SELECT number FROM documents WHERE player = ?1 AND key = ?2 AND session = ?3",
            request.Player, key, request.Session.Id) >= request.Number;

    void Write(long player, string key, string value, long session, long number) => database.Run(
        """
        INSERT INTO documents (player, key, value, session, number) VALUES (?1, ?2, ?3, ?4, ?5)
        ON CONFLICT DO UPDATE SET value = ?3, session = ?4, number = iif(session = ?4, max(number, ?5), ?5)
        """, player, key, value, session, number);
}
