using System.Text.Json;
using System.Text.Json.Serialization;
using System.Text.Json.Serialization.Metadata;

namespace ZovFramework;

/// <summary>Maps records to JSON text and back, by the exact names of their public fields and settable properties.</summary>
static class JsonRecords
{
    static readonly JsonSerializerOptions Options = new()
    {
        IncludeFields = true,
        Converters = { new PlainValues() },
        TypeInfoResolver = new DefaultJsonTypeInfoResolver { Modifiers = { LeaveOutComputed } },
    };

    public static string Write<T>(T record) => JsonSerializer.Serialize(record, Options);

    public static T Read<T>(ReadOnlySpan<byte> text) => JsonSerializer.Deserialize<T>(text, Options)!;

    /// <summary>Writes and reads an empty record of each kind on the side: the first time costs a frame or two.</summary>
    public static Task Rehearse(IEnumerable<Type> kinds) => Task.Run(() =>
    {
        foreach (var kind in kinds) JsonSerializer.Deserialize(Write(Activator.CreateInstance(kind)), kind, Options);
    });

    // What a record works out from the tables is no part of what is stored, unless it says so.
    static void LeaveOutComputed(JsonTypeInfo type)
    {
        if (type.Kind != JsonTypeInfoKind.Object) return;
        foreach (var computed in type.Properties.Where(IsComputed).ToList()) type.Properties.Remove(computed);
    }

    static bool IsComputed(JsonPropertyInfo member) =>
        member.Set is null && member.AttributeProvider?.IsDefined(typeof(JsonIncludeAttribute), false) != true;
}
