using System.Text.Json;

namespace ZovFramework;

/// <summary>Keeps reports as lines of JSON. A full file replaces the one that was full before it, so there are never more than two.</summary>
public sealed class AnalyticsFile(string folder, long limit = 2_000_000) : IDisposable
{
    static readonly JsonSerializerOptions Options =
        new(JsonSerializerDefaults.Web) { IncludeFields = true, Converters = { new PlainValues() } };

    readonly string current = Path.Combine(folder, "analytics.jsonl"), previous = Path.Combine(folder, "analytics.old.jsonl");
    FileStream? file;

    public void Write(AnalyticsEntry entry)
    {
        try
        {
            file ??= new(current, FileMode.Append, FileAccess.Write, FileShare.Read, bufferSize: 0);
            file.Write([.. JsonSerializer.SerializeToUtf8Bytes(entry, Options), (byte)'\n']);
            if (file.Position < limit) return;
            Dispose();
            File.Move(current, previous, overwrite: true);
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException or NotSupportedException or ArgumentException)
        {
            // Neither a full disk nor a value without a JSON form may stop the action that reports.
            Log.Warning($"The report {entry.Subject} was not kept: {error.Message}");
        }
    }

    public void Dispose()
    {
        file?.Dispose();
        file = null;
    }
}
