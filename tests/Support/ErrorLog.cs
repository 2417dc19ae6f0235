namespace Support;

/// <summary>Collects the errors that are logged while it lives.</summary>
public sealed class ErrorLog : IDisposable
{
    public ErrorLog() => Log.Written += Note;

    public List<string> Lines { get; } = [];

    public void Dispose() => Log.Written -= Note;

    void Note(LogLevel level, string line)
    {
        if (level == LogLevel.Error) Lines.Add(line);
    }
}
