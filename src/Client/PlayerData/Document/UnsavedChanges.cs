using System.Text.Json;

namespace ZovFramework;

/// <summary>
/// The uploads that the server has not accepted yet. The device keeps them over a restart or a quit, and the next load puts them back,
/// unless the server's document has gone another way since.
/// </summary>
sealed class UnsavedChanges(Preferences preferences)
{
    /// <summary>How the preference begins that holds them. The player's id follows.</summary>
    public const string Preference = "Unsaved";

    /// <summary>The texts that the server is known to hold.</summary>
    readonly Dictionary<string, string?> stored = [];
    readonly List<Dictionary<string, string>> uploads = [];
    string entry = "";

    public string? StoredText(string key) => stored.GetValueOrDefault(key);

    public void Add(Dictionary<string, string> upload)
    {
        uploads.Add(upload);
        // A copy that knows nothing of it would take a value that has come back to its old text for one that never left it.
        if (preferences.Has(entry)) Keep();
    }

    public void Accepted(Dictionary<string, string> upload)
    {
        foreach (var (key, text) in upload) stored[key] = text;
        // What is left before it was refused, and is out of date as far as it has the same keys.
        foreach (var done in uploads.Take(uploads.IndexOf(upload) + 1))
            foreach (string key in upload.Keys.ToList()) done.Remove(key);
        uploads.RemoveAll(waiting => waiting.Count == 0);
        if (preferences.Has(entry)) Keep();
    }

    public void ChangedByServer(string key, string text) => stored[key] = text;

    public void Abandon()
    {
        uploads.Clear();
        Keep();
    }

    /// <summary>Brings the device's copy up to date, on the disk at once.</summary>
    public void Keep()
    {
        if (entry == "" || (uploads.Count == 0 && !preferences.Has(entry))) return;
        // For each key the text that the server had, null for none, and then every text that was sent.
        var histories = uploads.SelectMany(upload => upload).GroupBy(change => change.Key, change => change.Value)
            .ToDictionary(texts => texts.Key, texts => (List<string?>)[StoredText(texts.Key), .. texts]);
        if (histories.Count == 0) preferences.Delete(entry);
        else preferences.SetText(entry, Json.From(histories).ToString());
        preferences.Save();
    }

    /// <summary>
    /// Writes what the device has kept for this player into a freshly loaded document, whether the server has it or not, and gives its keys.
    /// </summary>
    public List<string> Restore(Json document, string gid, ILookup<string, string>? replaced)
    {
        Keep();
        entry = Preference + gid;
        stored.Clear();
        foreach (var (key, node) in document.Members) stored[key] = node?.TextForm;

        var kept = Kept(replaced);
        foreach (var (key, node) in kept) document[key] = node;
        uploads.Clear();
        if (kept.Count > 0) Add(kept.ToDictionary(change => change.Key, change => change.Value.TextForm));
        Keep();
        return [.. kept.Keys];
    }

    /// <summary>All or nothing: a price must not come back without what it bought.</summary>
    Dictionary<string, Json> Kept(ILookup<string, string>? replaced)
    {
        if (!preferences.Has(entry)) return [];
        try
        {
            if (Json.Parse(preferences.GetText(entry)).To<Dictionary<string, List<string?>>>() is not { } histories
                || histories.Values.Any(texts => texts is not [_, .., not null]))
                return GiveUp("they are incomplete");
            if (histories.Any(key => !key.Value.Contains(StoredText(key.Key)) && replaced?[key.Key].Any(key.Value.Contains) != true))
                return GiveUp("the game went on somewhere else");
            return histories.ToDictionary(key => key.Key, key => StoredValues.Read(key.Key, key.Value[^1]!) ?? key.Value[^1]!);
        }
        catch (Exception error) when (error is JsonException or FormatException)
        {
            return GiveUp("they cannot be read");
        }
    }

    static Dictionary<string, Json> GiveUp(string why)
    {
        Log.Note($"The changes that this device had kept are dropped: {why}.");
        return [];
    }
}
