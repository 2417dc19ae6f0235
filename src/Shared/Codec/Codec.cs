using System.Collections;
using System.Diagnostics.CodeAnalysis;

namespace Shared;

/// <summary>
/// Turns values into [MS-NRBF] streams and back: numbers, texts, protected values, rows, and arrays, dictionaries and sets of them.
/// A broken stream or one with any other class is an <see cref="InvalidDataException"/>; a root of another type an
/// <see cref="InvalidCastException"/>.
/// </summary>
public static class Codec
{
    public static byte[] Write(object value) => new RecordWriter(shareEqual: false).Write(value);

    /// <summary>Nobody changes a table's rows, so they share their equal values: the file is smaller, and read faster.</summary>
    public static byte[] WriteTable(IDictionary rows) => new RecordWriter(shareEqual: true).Write(rows);

    public static T Read<T>(byte[] bytes) => (T)new RecordReader(bytes).Read([typeof(T)]);

    /// <summary>Reads the file of any table.</summary>
    public static object ReadTable(byte[] bytes) => new RecordReader(bytes).Read(Schema.Tables.Select(Schema.RootOf));

    [return: NotNullIfNotNull(nameof(value))]
    public static T DeepCopy<T>(T value) => value == null ? value : (T)new RecordReader(Write(value)).Read([value.GetType()]);
}
