namespace ZovFramework;

/// <summary>
/// One of the services that reports are addressed to. None of them is outside the computer: all hand what they get to <see cref="Sink"/>.
/// </summary>
public sealed class AnalyticsService(string name)
{
    public static readonly AnalyticsService First = new("first"), Second = new("second"), App = new("app");

    /// <summary>Null while analytics is switched off.</summary>
    public static Action<AnalyticsEntry>? Sink { get; set; }

    static AnalyticsService() => Boot.Resetting += () => Sink = null;

    public void Send(string operation, string subject = "", IReadOnlyDictionary<string, object>? properties = null) =>
        Sink?.Invoke(new(Stage.Current.Clock.Now, name, operation, subject, properties));
}

/// <summary>One call to a service; the subject of "track" is the name of an event.</summary>
public sealed record AnalyticsEntry(DateTime Time, string Service,
    string Operation, string Subject, IReadOnlyDictionary<string, object>? Properties);
