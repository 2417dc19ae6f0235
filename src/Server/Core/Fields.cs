/*
 * Wraps a JSON object and hands out its members as typed, bounded values. Parse makes the
 * outermost one, and Objects makes nested ones. The readers that take a name fetch the element
 * through Member or List, then check its kind and range. Nothing is checked before it is read, so
 * a bad member that no handler asks for goes unnoticed.
 */
using System.Text.Json;

namespace Server;

/// <summary>A JSON object from outside: each member is checked for type and size as it is read, and a bad one refuses the request.</summary>
readonly struct Fields(JsonElement members)
{
    /// <summary>Reads the object at the start; an upload has its reason behind it.</summary>
    public static Fields Parse(ReadOnlySpan<byte> json, int largest)
    {
        // Counts bytes, before any parsing is done.
        if (json.Length > largest) throw Refusal.Malformed("The request is too large.");
        try
        {
            var reader = new Utf8JsonReader(json);
            // ParseValue stops after one complete value, so bytes behind the object are left
            // unread and cause no error.
            return Object(JsonElement.ParseValue(ref reader), "request");
        }
        catch (JsonException)
        {
            throw Refusal.Malformed("The request could not be read.");
        }
    }

    public int Int(string name, int least = int.MinValue, int most = int.MaxValue) => Whole(Member(name), name, least, most);

    public long Long(string name) =>
        Member(name) is { ValueKind: JsonValueKind.Number } value && value.TryGetInt64(out long number) ? number : throw Bad(name);

    public bool Bool(string name) => Member(name) is { ValueKind: JsonValueKind.True or JsonValueKind.False } value
        ? value.GetBoolean()
        : throw Bad(name);

    public string Text(string name, int longest = 256)
    {
        string text = Written(Member(name), name);
        // An empty text is refused just like a missing one.
        return text.Length > 0 && text.Length <= longest ? text : throw Bad(name);
    }

    /// <summary>
    /// Negative numbers are refused here, unlike in Int with its default bounds.
    /// </summary>
    public int[] Ints(string name, int longest) => [.. List(name, longest).Select(item => Whole(item, name, 0, int.MaxValue))];

    public Fields[] Objects(string name, int longest) => [.. List(name, longest).Select(item => Object(item, name))];

    /// <summary>
    /// Lazy: a broken name or a value that is no string refuses the request only when the caller
    /// enumerates that far.
    /// </summary>
    public IEnumerable<(string Name, string Text)> Texts() =>
        members.EnumerateObject().Select(member => (Decoded(() => member.Name), Written(member.Value, "value")));

    public static Refusal Bad(string name) => Refusal.Malformed($"The {name} is missing or not as it should be.");

    JsonElement Member(string name)
    {
        // A lambda inside a struct cannot capture the struct's own state, hence the local copy.
        var all = members;
        // A missing member becomes a default element of kind Undefined, which fails the kind
        // checks of the callers.
        return Decoded(() => all.TryGetProperty(name, out var value) ? value : default);
    }

    JsonElement.ArrayEnumerator List(string name, int longest) =>
        Member(name) is { ValueKind: JsonValueKind.Array } list && list.GetArrayLength() <= longest ? list.EnumerateArray() : throw Bad(name);

    static Fields Object(JsonElement value, string name) => value.ValueKind == JsonValueKind.Object ? new(value) : throw Bad(name);

    /// <summary>
    /// TryGetInt32 fails on 1.5 and on 3000000000, so fractions and overflow are refused, not
    /// rounded or cut.
    /// </summary>
    static int Whole(JsonElement value, string name, int least, int most) =>
        value.ValueKind == JsonValueKind.Number && value.TryGetInt32(out int number) && number >= least && number <= most
            ? number
            : throw Bad(name);

    /// <summary>
    /// GetString is passed uncalled, so that its exception arises inside Decoded.
    /// </summary>
    static string Written(JsonElement value, string name) =>
        value.ValueKind == JsonValueKind.String ? Decoded(value.GetString)! : throw Bad(name);

    // The parser lets broken UTF-8 and half a surrogate pair pass, and throws only when the text is looked at.
    static T Decoded<T>(Func<T> read)
    {
        try
        {
            return read();
        }
        catch (InvalidOperationException)
        {
            throw Refusal.Malformed("The request holds a broken text.");
        }
    }
}
