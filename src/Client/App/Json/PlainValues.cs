/*
 * Lets JsonRecords store protected values as bare numbers or truths: Write unwraps the value and
 * passes it back to the serializer, and Read wraps it again according to the requested type.
 */
using System.Text.Json;
using System.Text.Json.Serialization;

namespace ZovFramework;

/// <summary>In JSON a protected value of the tables is the plain number or truth that it stands for.</summary>
sealed class PlainValues : JsonConverter<IProtected>
{
    public static object Unwrap(object value) => value switch
    {
        Xint number => number.Value,
        Xfloat number => number.Value,
        Xbool truth => truth.Value,
        _ => value,
    };

    public override bool CanConvert(Type type) => type.IsAssignableTo(typeof(IProtected));

    /// <summary>
    /// Another protected type needs a case here and in Unwrap, or it would be read as an Xbool.
    /// </summary>
    public override IProtected Read(ref Utf8JsonReader reader, Type type, JsonSerializerOptions options) =>
        type == typeof(Xint) ? new Xint(reader.GetInt32())
        : type == typeof(Xfloat) ? new Xfloat(reader.GetSingle())
        : new Xbool(reader.GetBoolean());

    public override void Write(Utf8JsonWriter writer, IProtected value, JsonSerializerOptions options) =>
        JsonSerializer.Serialize(writer, Unwrap(value), options);
}
