namespace Engine;

/// <summary>The calls that are under way. Their limits run on the stage's clock, and they end in the order in which they were sent.</summary>
public sealed class Web
{
    readonly List<WebCall> calls = [];

    /// <summary>Without one every call but that for a file ends as a network error.</summary>
    public IWire? Wire { get; set; }
    public bool Busy => calls.Count > 0;

    internal void Watch(WebCall call) => calls.Add(call);

    internal Task<WebAnswer> Carry(Transfer transfer)
    {
        if (!transfer.Address.IsFile) return Wire?.Carry(transfer) ?? throw new IOException("There is no network");
        string file = transfer.Address.LocalPath;
        return Task.FromResult<WebAnswer>(File.Exists(file) ? new(200, File.ReadAllBytes(file)) : new(404, []));
    }

    /// <summary>What a callback sends joins the end of the list and waits for the next frame.</summary>
    internal void Deliver(Stage stage)
    {
        int count = calls.Count, kept = 0;
        for (int i = 0; i < count; i++)
            if (calls[i].Advance(stage)) calls[kept++] = calls[i];
        calls.RemoveRange(kept, count - kept);
    }
}
