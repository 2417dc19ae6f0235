using System.Globalization;
using System.Text.Json;

namespace Engine;

/// <summary>Numbers and texts by key that outlast a run. A change is seen at once and reaches the disk within a second.</summary>
public sealed class Preferences
{
    readonly Dictionary<string, string> values = [];
    readonly string? file;
    bool changed, failing;

    /// <summary>Kept in memory only. Hand it to a second stage to close the game and start it again.</summary>
    public Preferences() { }

    public Preferences(string file)
    {
        this.file = file;
        if (File.Exists(file)) Load(file);
    }

    public IEnumerable<string> Keys => values.Keys;

    public bool Has(string key) => values.ContainsKey(key);

    public string GetText(string key, string otherwise = "") => values.GetValueOrDefault(key, otherwise);

    public int GetInt(string key, int otherwise = 0) =>
        int.TryParse(GetText(key), CultureInfo.InvariantCulture, out int value) ? value : otherwise;

    public float GetFloat(string key, float otherwise = 0) =>
        float.TryParse(GetText(key), CultureInfo.InvariantCulture, out float value) ? value : otherwise;

    public void SetText(string key, string value)
    {
        changed |= values.GetValueOrDefault(key) != value;
        values[key] = value;
    }

    public void SetInt(string key, int value) => SetText(key, value.ToString(CultureInfo.InvariantCulture));

    public void SetFloat(string key, float value) => SetText(key, value.ToString(CultureInfo.InvariantCulture));

    public void Delete(string key) => changed |= values.Remove(key);

    public void DeleteAll()
    {
        changed |= values.Count > 0;
        values.Clear();
    }

    /// <summary>Writes what changed. False when the disk refused: the old file is still whole, and the next call tries again.</summary>
    public bool Save()
    {
        if (!changed || file == null) return true;
        try
        {
            Disk.Replace(file, Write);
            changed = failing = false;
        }
        catch (Exception error) when (Disk.Refused(error))
        {
            if (!failing) Log.Error($"The preferences could not be saved: {error.Message}");
            failing = true;
        }
        return !failing;
    }

    void Load(string file)
    {
        try
        {
            using var json = JsonDocument.Parse(File.ReadAllBytes(file));
            foreach (var entry in json.RootElement.EnumerateObject()) values[entry.Name] = entry.Value.ToString();
        }
        catch (Exception error) when (error is JsonException or InvalidOperationException)
        {
            // The next save would wipe out what a person might still rescue.
            File.Move(file, file + ".broken", overwrite: true);
            Log.Error($"The preferences were unreadable and are set aside: {error.Message}");
        }
    }

    void Write(Stream stream)
    {
        using var json = new Utf8JsonWriter(stream, new() { Indented = true });
        json.WriteStartObject();
        foreach (var (key, value) in values) json.WriteString(key, value);
        json.WriteEndObject();
    }
}
