/*
 * Parses text with JsonDocument and copies it into a Json tree, and writes a tree back through a
 * Utf8JsonWriter; both directions recurse node by node. Reading sorts numbers into int, long and
 * double, and writing keeps reals recognisable, so a real does not return as an integer. Utf8 is
 * the common base of writing: Write decodes its bytes to a string, while Json.To hands them
 * straight to JsonRecords.
 */
using System.Buffers;
using System.Text;
using System.Text.Encodings.Web;
using System.Text.Json;

namespace ZovFramework;

/// <summary>Turns JSON trees into compact text and back.</summary>
static class JsonText
{
    /// <summary>
    /// The writer does not check the structure, so Write itself must close each object and list
    /// that it opens. The relaxed encoder leaves most non-ASCII letters unescaped.
    /// </summary>
    static readonly JsonWriterOptions Compact = new() { Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping, SkipValidation = true };

    public static Json Read(string text)
    {
        // JsonDocument would throw on an empty text; this mirrors Write, which gives one for an
        // empty node.
        if (text.Length == 0) return new();
        using var document = JsonDocument.Parse(Encoding.UTF8.GetBytes(text));
        try
        {
            return Read(document.RootElement) ?? new();
        }
        // Well-formed, yet no value: half a surrogate pair, a number beyond all doubles.
        catch (Exception error) when (error is InvalidOperationException or ArgumentOutOfRangeException)
        {
            // Callers thus need to catch only one exception type for bad text.
            throw new JsonException(error.Message, error);
        }
    }

    public static string Write(Json node) => node.Kind == JsonKind.Empty ? "" : Encoding.UTF8.GetString(Utf8(node));

    public static ReadOnlySpan<byte> Utf8(Json node)
    {
        var bytes = new ArrayBufferWriter<byte>();
        // Disposing the writer flushes it, so the block must end before the bytes are read.
        using (var writer = new Utf8JsonWriter(bytes, Compact)) Write(writer, node);
        return bytes.WrittenSpan;
    }

    /// <summary>
    /// The order of the number cases decides the kind: 3 becomes an int, 3000000000 a long, 3.0 a
    /// double. 1e999 turns into infinity, which the conversion to Json rejects.
    /// </summary>
    static Json? Read(JsonElement element) => element.ValueKind switch
    {
        JsonValueKind.Object => ReadObject(element),
        JsonValueKind.Array => Json.List(element.EnumerateArray().Select(Read)),
        JsonValueKind.String => element.GetString()!,
        JsonValueKind.Number when element.TryGetInt32(out int small) => small,
        JsonValueKind.Number when element.TryGetInt64(out long large) => large,
        JsonValueKind.Number => element.GetDouble(),
        JsonValueKind.True or JsonValueKind.False => element.GetBoolean(),
        _ => (Json?)null,
    };

    static Json ReadObject(JsonElement element)
    {
        var node = Json.Object();
        // When a name occurs twice, the last value wins.
        foreach (var member in element.EnumerateObject()) node[member.Name] = Read(member.Value);
        return node;
    }

    static void Write(Utf8JsonWriter writer, Json? node)
    {
        switch (node?.Kind)
        {
            case JsonKind.Text: writer.WriteStringValue(node.Text); break;
            case JsonKind.Int or JsonKind.Long: writer.WriteNumberValue(node.Long); break;
            // WriteNumberValue would write 2.0 as 2, hence the raw text.
            case JsonKind.Real: writer.WriteRawValue(RealText(node.Real)); break;
            case JsonKind.Bool: writer.WriteBooleanValue(node.Bool); break;
            case JsonKind.List:
                writer.WriteStartArray();
                foreach (var item in node.Items) Write(writer, item);
                writer.WriteEndArray();
                break;
            case JsonKind.Object:
                writer.WriteStartObject();
                foreach (var (name, member) in node.Members)
                {
                    writer.WritePropertyName(name);
                    Write(writer, member);
                }
                writer.WriteEndObject();
                break;
            // Null members and empty nodes both end up here, so an empty node inside a tree is
            // read back as null.
            default: writer.WriteNullValue(); break;
        }
    }

    // A whole real number keeps its point, or it would come back as an integer.
    static string RealText(double real)
    {
        string text = real.ToString("R");
        // 2 becomes 2.0, while 1E+16 stays as it is, since its exponent already keeps Read from
        // taking it for an integer.
        return text.AsSpan().ContainsAny('.', 'E') ? text : text + ".0";
    }
}
