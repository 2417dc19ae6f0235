namespace Engine;

/// <summary>What the program has to say to its developers.</summary>
public static class Log
{
    /// <summary>Switches <see cref="Debug"/> and <see cref="Warning"/> on and off; notes and errors are always written.</summary>
    public static bool DebugEnabled { get; set; } = true;

    public static event Action<LogLevel, string>? Written;

    public static void Debug(string line) => Write(LogLevel.Debug, line);
    public static void Warning(string line) => Write(LogLevel.Warning, line);
    /// <summary>No fault, but worth knowing about every run.</summary>
    public static void Note(string line) => Write(LogLevel.Note, line);
    public static void Error(string line) => Write(LogLevel.Error, line);

    static void Write(LogLevel level, string line)
    {
        if (DebugEnabled || level >= LogLevel.Note) Written?.Invoke(level, line);
    }
}

public enum LogLevel { Debug, Warning, Note, Error }
