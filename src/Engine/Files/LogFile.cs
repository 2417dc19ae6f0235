namespace Engine;

/// <summary>Writes the <see cref="Log"/> of one run to a file of its own, and clears away those of old runs.</summary>
public sealed class LogFile : IDisposable
{
    const int RunsKept = 10, MostCharacters = 4_000_000;

    readonly Lock gate = new();
    readonly string file;
    string? last;
    int written;

    public LogFile(string folder)
    {
        file = Path.Combine(folder, $"{DateTime.UtcNow:yyyy-MM-dd-HHmmss-fff}.log");
        Try(() =>
        {
            Directory.CreateDirectory(folder);
            foreach (string old in Directory.GetFiles(folder, "*.log").OrderDescending().Skip(RunsKept - 1)) File.Delete(old);
            File.WriteAllText(file, "");
        });
        Log.Written += Write;
    }

    public void Dispose() => Log.Written -= Write;

    void Write(LogLevel level, string line)
    {
        lock (gate)
        {
            // A handler that throws does so sixty times a second.
            if (line == last || written > MostCharacters) return;
            last = line;
            written += line.Length;
            Try(() => File.AppendAllText(file, $"{DateTime.UtcNow:HH:mm:ss.fff} {level,-7} {line}\n"));
        }
    }

    static void Try(Action work)
    {
        try { work(); }
        catch (Exception error) when (Disk.Refused(error)) { Console.Error.WriteLine($"The log could not be written: {error.Message}"); }
    }
}
