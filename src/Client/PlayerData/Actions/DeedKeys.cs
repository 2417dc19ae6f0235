namespace ZovGame;

/// <summary>
/// Keeps a key deaf while its deed is under way. One that asks something first, takes something from the player or has goods to show
/// is so until it is saved, every other for the length of a double click.
/// </summary>
public sealed class DeedKeys(EventModule actions, CoreDataModule document)
{
    /// <summary>Real seconds.</summary>
    const float GreyAfter = 0.6f;

    readonly Dictionary<Button, Deed> deeds = [];
    Deed? running;

    double Now => actions.Clock.Real;

    public void Click(Button key, Action click)
    {
        if (deeds.ContainsKey(key)) return;
        var deed = new Deed(Now);
        var (writes, losses, waiting) = (document.Writes, document.Losses, actions.Waiting);
        Go(deed, click);
        // Nobody knows yet what one that waits will take.
        deed.IsLong = deed.Questions > 0 || document.Losses > losses || actions.Waiting > waiting;
        if (deed.IsLong || document.Writes > writes) deeds[key] = deed;
    }

    /// <summary>For a deed that must ask something before it writes. What this returns goes on with it; call it once, whatever the answer.</summary>
    public Action<Action> Ask()
    {
        if (running is not { } deed) return static rest => rest();
        deed.Questions++;
        return rest =>
        {
            deed.Questions--;
            Go(deed, rest);
        };
    }

    public void EachFrame()
    {
        foreach (var (key, deed) in deeds.ToArray())
        {
            if (deed.Questions == 0 && !deed.HadItsTurn) NoteUpload(deed);
            bool isOut = deed.Questions > 0 || (deed.IsLong ? !IsSaved(deed) : Now - deed.Since < Pointer.DoubleClick);
            key.Busy = isOut && Now - deed.Since > GreyAfter;
            if (!isOut) deeds.Remove(key);
        }
    }

    /// <summary>While others wait it may be one of them, and its upload is still to come.</summary>
    void NoteUpload(Deed deed)
    {
        deed.HadItsTurn = !actions.AnyWaits;
        deed.Upload = ServerModule.Instance.DocumentRequests;
        deed.Sent = Now;
    }

    /// <summary>Its own upload is answered, or never will be. The answers to older and newer ones say nothing about it.</summary>
    bool IsSaved(Deed deed) =>
        deed.HadItsTurn && (ServerModule.Instance.DocumentReplies >= deed.Upload || Now - deed.Sent > EventModule.SyncLimit);

    void Go(Deed deed, Action part)
    {
        var outer = running;
        running = deed;
        try { part(); }
        finally { running = outer; }
    }

    sealed record Deed(double Since)
    {
        public bool IsLong;
        /// <summary>How many are still to be answered.</summary>
        public int Questions;
        public bool HadItsTurn;
        /// <summary>The number of its upload among the requests for the document, and when it was sent.</summary>
        public int Upload;
        public double Sent;
    }
}
