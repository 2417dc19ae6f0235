/*
 * Writes an object and all it holds as one stream in .NET's binary serialization format, which
 * RecordReader reads back. Write puts out the header and the library, then the root, and
 * WriteValue and WriteClass call each other down through its members. Arrays met on the way are
 * only referred to by id and queued; Write empties the queue before it ends the stream. The fields
 * lastId, layouts and written keep the ids given so far, so an instance serves for a single
 * stream.
 */
using System.Collections;
using System.Formats.Nrbf;
using System.Text.Json;

namespace Shared;

/// <summary>Writes one stream. Class layouts and equal texts are given once and referred to afterwards.</summary>
/// <param name="shareEqual">So are equal protected values and equal lists of them, which are then one object to the reader.</param>
sealed class RecordWriter(bool shareEqual)
{
    /// <summary>
    /// RecordReader looks for this same name and passes null on when it is missing, so a change
    /// here makes older streams lose their values.
    /// </summary>
    public const string StoredForm = "Xvalue`1+InternalData";

    /// <summary>
    /// Ids count up from 1, so the first record to take one is the root that the header announces.
    /// The library's id lies at the far end, out of their way.
    /// </summary>
    const int Root = 1, Library = int.MaxValue;
    const string OurLibrary = "Shared", SystemLibrary = "mscorlib";

    static readonly Dictionary<Type, byte> Primitives =
        new() { [typeof(bool)] = 1, [typeof(double)] = 6, [typeof(int)] = 8, [typeof(long)] = 9, [typeof(float)] = 11 };

    readonly BinaryWriter output = new(new MemoryStream());
    /// <summary>
    /// The count belongs to the key because an empty collection has one member less: a dictionary
    /// has 3 or 4, and each layout needs its own id.
    /// </summary>
    readonly Dictionary<(string Name, int Members), int> layouts = [];
    readonly Dictionary<(Type Type, string? Text), int> written = [];
    readonly Queue<(int Id, Array Array)> arrays = [];
    int lastId;

    public byte[] Write(object root)
    {
        Begin(SerializationRecordType.SerializedStreamHeader, Root, -1, 1, 0);
        Begin(SerializationRecordType.BinaryLibrary, Library);
        output.Write(OurLibrary);
        // Whichever branch runs, the root takes id 1. A bare primitive has no record of its own,
        // so it is wrapped in a class with one member.
        if (root is Array array) arrays.Enqueue((++lastId, array));
        else if (root.GetType().IsPrimitive) WriteClass(NameOf(root.GetType()), isOurs: false, new Member("m_value", root.GetType(), root));
        else WriteValue(root, root.GetType());
        // The format lets a class stand inside another record, but not an array.
        while (arrays.TryDequeue(out var next)) WriteArray(next.Id, next.Array);
        Begin(SerializationRecordType.MessageEnd);
        return ((MemoryStream)output.BaseStream).ToArray();
    }

    void WriteValue(object? value, Type type)
    {
        switch (value)
        {
            case null: Begin(SerializationRecordType.ObjectNull); break;
            // Primitives go out without a record or id, as the layout or the head of the array has
            // already given their type.
            case bool flag: output.Write(flag); break;
            case int number: output.Write(number); break;
            case long number: output.Write(number); break;
            case float number: output.Write(number); break;
            case double number: output.Write(number); break;
            // This arm has to stand before those for texts and arrays. A new value fails the test
            // but is noted by it, and a later arm then writes it in full.
            case string or IProtected or IProtected[] when (shareEqual || value is string) && IsRepeated(value, out int id):
                Begin(SerializationRecordType.MemberReference, id);
                break;
            case string text:
                Begin(SerializationRecordType.BinaryObjectString, ++lastId);
                output.Write(text);
                break;
            case Array array:
                // The reference goes out before the array it points to, which Write adds later
                // under this id.
                arrays.Enqueue((++lastId, array));
                Begin(SerializationRecordType.MemberReference, lastId);
                break;
            case Comparer comparer: WriteClass(comparer.Name, isOurs: false); break;
            default: WriteClass(NameOf(type), IsOurs(type), MembersOf(value, type)); break;
        }
    }

    /// <summary>A value that is new is noted under the id that its record is about to get.</summary>
    bool IsRepeated(object value, out int id)
    {
        var key = (value.GetType(), value switch
        {
            IProtected stored => stored.Internal,
            IProtected[] list => JsonSerializer.Serialize(list),
            _ => (string)value,
        });
        // With lastId at 7 a new value is noted as 8, so the caller must write it before anything
        // else takes an id.
        return written.TryGetValue(key, out id) || !written.TryAdd(key, lastId + 1);
    }

    /// <summary>
    /// RecordReader asks for several of these members by name, among them value__, HashSize and
    /// Elements, so the names must agree on both sides.
    /// </summary>
    static Member[] MembersOf(object value, Type type) => value switch
    {
        IProtected stored => [new(StoredForm, typeof(string), stored.Internal)],
        IRow => [.. Schema.Columns(type).Select(column => new Member(column.Name, column.FieldType, column.GetValue(value)))],
        Enum => [new("value__", typeof(int), Convert.ToInt32(value))],
        _ when Is(type, typeof(KeyValuePair<,>)) => [Property(value, "Key"), Property(value, "Value")],
        _ when Is(type, typeof(Dictionary<,>)) =>
            Collection(value, "HashSize", "KeyValuePairs", typeof(KeyValuePair<,>).MakeGenericType(type.GenericTypeArguments)),
        _ when Is(type, typeof(HashSet<>)) => Collection(value, "Capacity", "Elements", type.GenericTypeArguments[0]),
        _ => throw new NotSupportedException($"A {type.Name} can't be written."),
    };

    static Member Property(object pair, string name)
    {
        var property = pair.GetType().GetProperty(name)!;
        return new(name.ToLowerInvariant(), property.PropertyType, property.GetValue(pair));
    }

    static Member[] Collection(object collection, string sizeName, string itemsName, Type itemType)
    {
        // The copy gets the runtime item type, because WriteArray takes the name and kind of the
        // elements from the array itself.
        var items = new ArrayList(((IEnumerable)collection).Cast<object>().ToList()).ToArray(itemType);
        var key = collection.GetType().GenericTypeArguments[0];
        var comparer = new Comparer($"System.Collections.Generic.{(key.IsEnum ? "Enum" : "Generic")}EqualityComparer`1[{ArgumentName(key)}]");
        Member[] head = [new("Version", typeof(int), 0), new("Comparer", typeof(object), comparer), new(sizeName, typeof(int), items.Length)];
        // The reader takes a HashSize of 0, or missing Elements, as the mark of an empty
        // collection.
        return items.Length == 0 ? head : [.. head, new(itemsName, items.GetType(), items)];
    }

    void WriteClass(string name, bool isOurs, params Member[] members)
    {
        if (layouts.TryGetValue((name, members.Length), out int layout)) Begin(SerializationRecordType.ClassWithId, ++lastId, layout);
        else
        {
            var kind = isOurs ? SerializationRecordType.ClassWithMembersAndTypes : SerializationRecordType.SystemClassWithMembersAndTypes;
            Begin(kind, ++lastId);
            // The id is noted before the member values are written, since these take further ids
            // and may use this same layout.
            layouts[(name, members.Length)] = lastId;
            output.Write(name);
            output.Write(members.Length);
            foreach (var member in members) output.Write(member.Name);
            // The format wants all names, then all kinds, then all details, hence the separate
            // loops. The values follow in the same order.
            foreach (var member in members) output.Write((byte)KindOf(member.Type));
            foreach (var member in members) WriteDetails(member.Type);
            if (isOurs) output.Write(Library);
        }
        foreach (var member in members) WriteValue(member.Value, member.Type);
    }

    void WriteArray(int id, Array array)
    {
        var element = array.GetType().GetElementType()!;
        if (element == typeof(string)) Begin(SerializationRecordType.ArraySingleString, id, array.Length);
        else if (element.IsPrimitive) Begin(SerializationRecordType.ArraySinglePrimitive, id, array.Length);
        else
        {
            const byte singleDimension = 0;
            Begin(SerializationRecordType.BinaryArray, id);
            output.Write(singleDimension);
            output.Write(array.Rank);
            output.Write(array.Length);
            output.Write((byte)KindOf(element));
        }
        WriteDetails(element);
        // Elements that are arrays themselves join the queue that Write is still emptying.
        foreach (object? value in array) WriteValue(value, element);
    }

    void WriteDetails(Type type)
    {
        var kind = KindOf(type);
        if (kind is Kind.Primitive or Kind.PrimitiveArray) output.Write(Primitives[type.GetElementType() ?? type]);
        if (kind is Kind.SystemClass or Kind.Class) output.Write(NameOf(type));
        if (kind is Kind.Class) output.Write(Library);
    }

    void Begin(SerializationRecordType record, params ReadOnlySpan<int> numbers)
    {
        output.Write((byte)record);
        foreach (int number in numbers) output.Write(number);
    }

    /// <summary>
    /// The order counts: without its own line string[] would end as SystemClass. An array belongs
    /// to the assembly of its element, so an array of our rows is of the kind Class.
    /// </summary>
    static Kind KindOf(Type type) =>
        type.IsPrimitive ? Kind.Primitive
        : type == typeof(string) ? Kind.String
        : type == typeof(object) ? Kind.Object
        : type == typeof(string[]) ? Kind.StringArray
        : type.GetElementType() is { IsPrimitive: true } ? Kind.PrimitiveArray
        : IsOurs(type) ? Kind.Class : Kind.SystemClass;

    /// <summary>
    /// A dictionary from int to string becomes
    /// System.Collections.Generic.Dictionary`2[[System.Int32, mscorlib],[System.String, mscorlib]].
    /// FullName would put the runtime's own assembly names and versions between the brackets.
    /// </summary>
    static string NameOf(Type type) =>
        type.IsArray ? NameOf(type.GetElementType()!) + "[]"
        : type.IsGenericType ? $"{type.Namespace}.{type.Name}[{string.Join(',', type.GenericTypeArguments.Select(ArgumentName))}]"
        : type.FullName!;

    static string ArgumentName(Type type) => $"[{NameOf(type)}, {(IsOurs(type) ? OurLibrary : SystemLibrary)}]";

    static bool IsOurs(Type type) => type.Assembly == typeof(Codec).Assembly;

    static bool Is(Type type, Type generic) => type.IsGenericType && type.GetGenericTypeDefinition() == generic;

    /// <summary>
    /// The place of each name is the byte that goes into the stream, so ObjectArray has to keep its
    /// place though KindOf doesn't return it.
    /// </summary>
    enum Kind : byte { Primitive, String, Object, SystemClass, Class, ObjectArray, StringArray, PrimitiveArray }

    /// <summary>
    /// Type is the declared one, which fills the layout even when Value is null.
    /// </summary>
    readonly record struct Member(string Name, Type Type, object? Value);

    sealed record Comparer(string Name);
}
