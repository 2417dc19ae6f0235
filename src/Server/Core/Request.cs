namespace Server;

/// <summary>A request whose sender is known. Its number rises within a session, and is 0 when the client sent none.</summary>
sealed record Request(Session Session, long Number, long Now, Fields Body)
{
    public long Player => Session.Player;

    /// <summary>The code of the device's language, 0 when the client did not say.</summary>
    public int DeviceLanguage { get; init; }

    /// <summary>Days change at midnight UTC, as the client's daily counters do.</summary>
    public long Day => Now / TimeSpan.SecondsPerDay;
}
