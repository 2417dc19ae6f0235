using System.Text.Json;

namespace ZovFramework;

/// <summary>The server keeps every value as a text; the first letter of its key tells what the text stands for.</summary>
static class StoredValues
{
    public static Json ReadAll(string document)
    {
        var all = Json.Object();
        foreach (var (key, stored) in Guarded("The document", () => Json.Parse(document).Members))
            all[key] = stored is null ? null : Read(key, stored.TextForm) ?? stored;
        return all;
    }

    /// <summary>Null for a key of no known letter.</summary>
    public static Json? Read(string key, string text)
    {
        var node = Guarded(key, () => Convert(key.FirstOrDefault(), text));
        if (node is null) Log.Debug("未解析" + key);
        return node;
    }

    static Json? Convert(char letter, string text) => letter switch
    {
        'S' => text,
        'O' or 'A' => Json.Parse(text),
        // A cleared number must not make the whole document unreadable.
        'I' or 'L' or 'D' or 'B' when text == "" => new Json(),
        'I' => int.Parse(text),
        'L' => long.Parse(text),
        'D' => double.Parse(text),
        'B' => bool.Parse(text),
        _ => (Json?)null,
    };

    static T Guarded<T>(string what, Func<T> read)
    {
        try
        {
            return read();
        }
        catch (Exception error)
            when (error is FormatException or OverflowException or JsonException or InvalidCastException or ArgumentException)
        {
            throw new FormatException($"{what} cannot be read: {error.Message}", error);
        }
    }
}
