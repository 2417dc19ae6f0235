/*
 * Turns one stream in .NET's binary serialization format (NRBF) back into an object. Read decodes
 * all records, refuses foreign classes, picks the expected type that the root matches, and hands
 * both to Make. From there the work recurses: the type of each field, element or type argument
 * says what its record has to become, and a record that doesn't fit ends the reading. The
 * dictionaries carry finished objects and looked-up layouts from one record to the next.
 */
using System.Collections;
using System.Formats.Nrbf;
using System.Reflection;
using System.Reflection.Metadata;
using System.Runtime.CompilerServices;
using System.Runtime.Serialization;

namespace Shared;

/// <summary>
/// Makes objects from the records of one stream. The type that is asked for decides what is made, never a name in the stream.
/// </summary>
sealed class RecordReader(byte[] bytes)
{
    // A run of nulls lets five bytes announce an array of gigabytes.
    const int LongestArray = 1 << 20;

    /// <summary>
    /// The full name of a record's class is looked up here, a generic one by its definition, so one
    /// entry covers dictionaries of whatever arguments. The comparers are listed because written
    /// dictionaries and sets name one, though the reader never makes it.
    /// </summary>
    static readonly HashSet<string> Allowed =
    [
        nameof(Xint), nameof(Xfloat), nameof(Xbool),
        .. Schema.Tables.SelectMany(row => row.GetNestedTypes().Append(row)).Select(type => type.FullName!),
        .. new[]
        {
            "Dictionary`2", "KeyValuePair`2", "HashSet`1",
            "GenericEqualityComparer`1", "EnumEqualityComparer`1", "ObjectEqualityComparer`1",
        }.Select(name => "System.Collections.Generic." + name),
    ];

    // A record that is referred to from several places is one object in all of them.
    readonly Dictionary<object, object> made = [];

    // Records of one layout share one name object, so these two are filled once a layout.
    readonly Dictionary<TypeName, Type> matched = [];
    readonly Dictionary<TypeName, FieldInfo[]> columns = [];

    /// <summary>
    /// The first match in the order of expected wins. A stream of another type ends in
    /// InvalidCastException, which the filter below lets through; decoding errors, missing members
    /// and duplicate keys come out as InvalidDataException.
    /// </summary>
    public object Read(IEnumerable<Type> expected)
    {
        try
        {
            var root = NrbfDecoder.Decode(new MemoryStream(bytes), out var records);
            // This has to come before Make, so that no object is made from a stream that holds a
            // foreign class.
            RefuseForeignClasses([.. records.Values]);
            var type = expected.FirstOrDefault(root.TypeNameMatches)
                ?? throw new InvalidCastException($"The stream holds another type: {root.TypeName.FullName}.");
            return Make(root, type)!;
        }
        catch (Exception error) when (error is SerializationException or EndOfStreamException or NotSupportedException or ArgumentException
            or InvalidOperationException or KeyNotFoundException or FormatException)
        {
            throw new InvalidDataException($"The stream is damaged. {error.Message}", error);
        }
    }

    static void RefuseForeignClasses(SerializationRecord[] records)
    {
        // All other class records repeat the layout of one of these.
        foreach (var record in records)
            if (record is ClassRecord { RecordType: not SerializationRecordType.ClassWithId, TypeName: var name }
                && !Allowed.Contains((name.IsConstructedGenericType ? name.GetGenericTypeDefinition() : name).FullName))
                throw new InvalidDataException($"The stream holds the foreign class {name.FullName}.");
    }

    /// <summary>
    /// The order of the arms counts: an object already made is looked for before its record is
    /// built anew, and is handed out only if it has exactly the type asked for. A null for a value
    /// type, or an int where a long is due, reaches the last arm and throws.
    /// </summary>
    object? Make(object? value, Type type) => value switch
    {
        null when !type.IsValueType => null,
        string when type == typeof(string) => value,
        SerializationRecord when made.TryGetValue(value, out object? known) && known.GetType() == type => known,
        ClassRecord record when Matches(record, type) => made[record] = Make(record, type),
        PrimitiveTypeRecord record => Make(record.Value, type),
        ArrayRecord record when type.IsSZArray => made[record] = Make(record, type),
        _ when value?.GetType() == type => value,
        _ => throw new InvalidDataException($"The stream holds {KindOf(value)} in place of {type.Name}."),
    };

    static string KindOf(object? value) => (value as SerializationRecord)?.TypeName.FullName ?? value?.GetType().Name ?? "null";

    /// <summary>
    /// Names are compared until a layout finds its type; afterwards only that type fits. TryAdd
    /// returns true here, as the lookup has just missed.
    /// </summary>
    bool Matches(ClassRecord record, Type type) =>
        matched.TryGetValue(record.TypeName, out var known)
            ? known == type
            : record.TypeNameMatches(type) && matched.TryAdd(record.TypeName, type);

    object Make(ClassRecord record, Type type) =>
        type.IsAssignableTo(typeof(IProtected)) ? MakeProtected(record, type)
        : type.IsAssignableTo(typeof(IRow)) ? MakeRow(record, type)
        : type.IsEnum ? Enum.ToObject(type, record.GetInt32("value__"))
        : type.IsAssignableTo(typeof(IDictionary)) ? MakeDictionary(record, type)
        : MakeSet(record, type);

    static IProtected MakeProtected(ClassRecord record, Type type)
    {
        string? stored = record.HasMember(RecordWriter.StoredForm) ? record.GetString(RecordWriter.StoredForm) : null;
        return type == typeof(Xint) ? new Xint(stored) : type == typeof(Xfloat) ? new Xfloat(stored) : new Xbool(stored);
    }

    object MakeRow(ClassRecord record, Type type)
    {
        // Rows have no constructor worth compiling.
        object row = RuntimeHelpers.GetUninitializedObject(type);
        // Members without a public field of that name drop out here. Fields that the stream
        // doesn't name keep zero or null, as no constructor or initializer has run.
        if (!columns.TryGetValue(record.TypeName, out var given))
            columns[record.TypeName] = given = [.. record.MemberNames.Select(type.GetField).OfType<FieldInfo>()];
        foreach (var column in given) column.SetValue(row, Make(record.GetRawValue(column.Name), column.FieldType));
        return row;
    }

    IDictionary MakeDictionary(ClassRecord record, Type type)
    {
        var dictionary = (IDictionary)Activator.CreateInstance(type)!;
        var arguments = type.GenericTypeArguments;
        // An empty dictionary is written without KeyValuePairs, so asking for them would fail.
        if (record.GetInt32("HashSize") == 0) return dictionary;
        foreach (object? entry in Elements(record.GetArrayRecord("KeyValuePairs"),
            typeof(KeyValuePair<,>).MakeGenericType(arguments).MakeArrayType()))
        {
            var pair = entry as ClassRecord ?? throw new InvalidDataException("The stream lacks a pair.");
            // A null or duplicate key throws an ArgumentException, which Read reports as damage.
            dictionary.Add(Make(pair.GetRawValue("key"), arguments[0])!, Make(pair.GetRawValue("value"), arguments[1]));
        }
        return dictionary;
    }

    /// <summary>
    /// An empty set is written without Elements. Duplicates merge silently, unlike the keys of a
    /// dictionary.
    /// </summary>
    object MakeSet(ClassRecord record, Type type) => record.HasMember("Elements")
        ? Activator.CreateInstance(type, [Make(record.GetRawValue("Elements"), type.GenericTypeArguments[0].MakeArrayType())])!
        : Activator.CreateInstance(type)!;

    Array Make(ArrayRecord record, Type type)
    {
        var elements = Elements(record, type);
        // GetArray gives numbers and strings ready for use, an int[] for instance; class elements
        // come as records that still have to be made one by one.
        if (elements is not SerializationRecord?[] records) return elements;
        var array = Array.CreateInstanceFromArrayType(type, records.Length);
        var element = type.GetElementType()!;
        for (int i = 0; i < records.Length; i++) array.SetValue(Make(records[i], element), i);
        return array;
    }

    /// <summary>
    /// The length is checked before GetArray sets aside memory for it. The pattern takes one
    /// dimension of up to 1,048,576 elements; null or a second dimension throws.
    /// </summary>
    static Array Elements(ArrayRecord? record, Type type) => record is { Lengths: [<= LongestArray] }
        ? record.GetArray(type)
        : throw new InvalidDataException($"The stream holds no sound {type.Name}.");
}
