using System.Diagnostics;

namespace ZovFramework;

/// <summary>Owns the player's document, which the server keeps, and the local one, which never leaves the device.</summary>
public sealed partial class CoreDataModule : Module<CoreDataModule>
{
    /// <summary>Real seconds after which the device keeps an upload that is still not accepted.</summary>
    const float KeepAfter = 1;

    public static bool DataInited;
    public string Gid = "";

    readonly List<string> serversave_dirtykeys = [];
    Json temp_json = Json.Object();
    Json serversave_json = new();
    string serversave_md5 = "";
    (string Text, string Gid, string Md5) digested;
    UnsavedChanges unsaved = null!;
    bool closing;
    int doors;

    /// <summary>Values from the server have come in, and the local document was emptied.</summary>
    public event Action? LocalEmptied;
    /// <summary>These keys and texts are about to go up together.</summary>
    public event Action<IReadOnlyDictionary<string, string>>? Uploading;

    /// <summary>The top-level keys that the next sync sends, in the order of their first write.</summary>
    public IReadOnlyList<string> DirtyKeys => serversave_dirtykeys;
    /// <summary>How often something was written.</summary>
    public int Writes { get; private set; }
    /// <summary>How often something was taken from the player: a number has fallen, or a record has gone.</summary>
    public int Losses { get; private set; }
    /// <summary>Whether writes are let in.</summary>
    public bool IsOpen => doors > 0;
    public string ServerText => serversave_json.ToString();

    static CoreDataModule() => Boot.Resetting += () => DataInited = false;

    protected override void WhenCreated() => unsaved = new(Stage.Preferences);

    protected override void WhenApp(AppChange change)
    {
        if (closing |= change == AppChange.Quits) unsaved.Keep();
    }

    protected override void WhenDestroyed() => unsaved.Keep();

    public T Get<T>(string key, T def, bool isserver = true) => JsonTools.Get(Document(isserver), key, def);

    public void Set<T>(string key, T value, bool isserver = true)
    {
        if (isserver) NoteWrite(key, value);
        JsonTools.Set(Document(isserver), key, value);
    }

    public bool Have(string key, bool isserver = true) => JsonTools.GetJsonData(Document(isserver), key) is not null;
    public bool IsCleaned(string key, bool isserver = true) => Have(key, isserver) && JsonTools.IsCleaned(Document(isserver), key);

    /// <summary>Whether the server is known to hold what the document has under this key.</summary>
    public bool IsStored(string key) => unsaved.StoredText(key) == serversave_json[key]?.TextForm;

    /// <summary>Deletes a record. Its key stays and holds the empty text, which is how the server learns of it.</summary>
    public void Clear(string key) => Set(key, "");

    /// <summary>The members of a family of keys that are not cleaned, by what follows the family's name.</summary>
    public Dictionary<string, T> GetAll<T>(string keyStart, bool isserver = true) =>
        Family(keyStart, isserver).ToDictionary(member => member.Key[keyStart.Length..], member => JsonTools.Convert<T>(member.Value!));

    public int CountAll(string keyStart, bool isserver = true) => Family(keyStart, isserver).Count();

    /// <summary>
    /// Loads a whole document and adds what this device had kept because the server had not confirmed it.
    /// One with a bad value throws a <see cref="FormatException"/> and changes nothing.
    /// </summary>
    /// <param name="replaced">By their key, texts that the server has replaced itself and that this device may still know.</param>
    /// <returns>The keys of what the device had kept.</returns>
    public List<string> SetRoot(string rootjsonstr, ILookup<string, string>? replaced = null)
    {
        serversave_json = StoredValues.ReadAll(rootjsonstr);
        var kept = unsaved.Restore(serversave_json, Gid, replaced);
        SendAgainLater(kept);
        ChangedByServer();
        DataInited = true;
        return kept;
    }

    public void SetSingleData(string key, string valuestr)
    {
        Hear(key, valuestr);
        ChangedByServer();
    }

    /// <summary>Takes over a value that the server has written itself, and leaves the local document as it is.</summary>
    public void Hear(string key, string valuestr)
    {
        if (StoredValues.Read(key, valuestr) is { } node) unsaved.ChangedByServer(key, (serversave_json[key] = node).TextForm);
        GenerateMd5();
    }

    /// <summary>The next load brings the server's document and nothing else.</summary>
    public void AbandonUnsaved() => unsaved.Abandon();

    /// <summary>Lets writes in until what this returns has been called. Only <see cref="EventModule"/> asks for it, and sees to the upload.</summary>
    public Action Open()
    {
        doors++;
        return () => doors--;
    }

    /// <summary>Takes the document as it is now for a known state.</summary>
    public void GenerateMd5(bool isserver = true)
    {
        if (isserver) serversave_md5 = Digest();
    }

    public bool Verify(bool isserver = true) => !isserver || serversave_md5 == Digest();

    /// <summary>Uploads the changed keys. It ends in the server's reply or, when there will be none, in <paramref name="failed"/>.</summary>
    public void SyncData(string reason, Action<Json> callback, Action? failed = null) =>
        Sync(callback, failed, (payload, answered, lost) => ServerModule.Instance.SetValue(Gid, payload, reason, answered, lost));

    /// <summary>The same, with a waiting window when the reply is slow.</summary>
    public void SyncData_v2(string reason, Action<Json> callback, Action? failed = null) =>
        Sync(callback, failed, (payload, answered, lost) => ServerModule.Instance.SetMany(payload, reason, answered, lost));

    void NoteWrite<T>(string key, T value)
    {
        RequireOpenDoor(key);
        Writes++;
        if (IsLoss(JsonTools.GetJsonData(serversave_json, key), value)) Losses++;
        string top = key.Split('/')[0];
        if (!serversave_dirtykeys.Contains(top)) serversave_dirtykeys.Add(top);
    }

    /// <summary>A player's game goes on, and loads the document anew at the next deed.</summary>
    [Conditional("DEBUG")]
    void RequireOpenDoor(string key)
    {
        if (!IsOpen) throw new InvalidOperationException($"{key} is written outside an action and EventModule.InOneUpload, and would be lost.");
    }

    static bool IsLoss<T>(Json? before, T value) => value switch
    {
        int number => before is { Kind: JsonKind.Int } && number < before.Int,
        "" => !JsonTools.IsCleaned(before),
        string text when BigInteger.TryParse(text, out var sum) => BigInteger.TryParse(before?.TextForm, out var old) && sum < old,
        _ => false,
    };

    Json Document(bool isserver) => isserver ? serversave_json : temp_json;

    IEnumerable<KeyValuePair<string, Json?>> Family(string keyStart, bool isserver) =>
        Document(isserver).Members.Where(member =>
            member.Key.StartsWith(keyStart, StringComparison.Ordinal) && !JsonTools.IsCleaned(member.Value));

    void ChangedByServer()
    {
        temp_json = Json.Object();
        GenerateMd5();
        LocalEmptied?.Invoke();
    }

    // Nearly every check meets the document as the last sync left it, and comparing is much cheaper than scrambling.
    string Digest()
    {
        string text = ServerText;
        if ((text, Gid) != (digested.Text, digested.Gid)) digested = (text, Gid, AABB.GetMD5Verify(text, Gid));
        return digested.Md5;
    }

    void Sync(Action<Json> callback, Action? failed, Action<Json, Action<Json>, Action> send)
    {
        GenerateMd5();
        // A key that a reload took away has no value to send.
        var sent = serversave_dirtykeys.FindAll(serversave_json.Has);
        serversave_dirtykeys.Clear();
        if (sent.Count == 0)
        {
            callback(new Json { ["result"] = 1 });
            return;
        }
        var upload = sent.ToDictionary(key => key, key => serversave_json[key]!.TextForm);
        Uploading?.Invoke(upload);
        unsaved.Add(upload);
        if (closing) unsaved.Keep();
        else After(KeepAfter, unsaved.Keep, real: true);
        send(Json.From(upload), Answered, Lost);

        void Answered(Json reply)
        {
            if (reply.IsAccepted) unsaved.Accepted(upload);
            else Refused();
            callback(reply);
        }

        void Lost()
        {
            Refused();
            failed?.Invoke();
        }

        void Refused()
        {
            SendAgainLater(sent);
            // Uploads that wait behind it may be accepted, and hold the price of what it had bought.
            unsaved.Keep();
        }
    }

    void SendAgainLater(List<string> keys) => serversave_dirtykeys.InsertRange(0, keys.Except(serversave_dirtykeys).ToList());
}
