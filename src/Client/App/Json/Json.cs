using System.Collections;

namespace ZovFramework;

public enum JsonKind { Empty, Object, List, Text, Int, Long, Real, Bool }

/// <summary>A node of a JSON tree that keeps its members in order and 32-bit, 64-bit and real numbers apart.</summary>
public sealed class Json : IEnumerable<Json?>
{
    object? value;

    /// <summary>An empty node. It turns into an object or a list when it is first used as one: <c>new Json { ["result"] = 1 }</c>.</summary>
    public Json() { }

    Json(object value) => this.value = value;

    public JsonKind Kind => value switch
    {
        null => JsonKind.Empty,
        string => JsonKind.Text,
        int => JsonKind.Int,
        long => JsonKind.Long,
        double => JsonKind.Real,
        bool => JsonKind.Bool,
        List<Json?> => JsonKind.List,
        _ => JsonKind.Object,
    };

    public int Int => unchecked((int)Long);
    public long Long => value is int small ? small : As<long>();
    public double Real => As<double>();
    public bool Bool => As<bool>();
    public string Text => As<string>();

    /// <summary>The content of a text, and the JSON of anything else.</summary>
    public string TextForm => value as string ?? ToString();

    public int Count => Kind == JsonKind.List ? Items.Count : Members.Count;
    public OrderedDictionary<string, Json?> Members => Container<OrderedDictionary<string, Json?>>();
    public List<Json?> Items => Container<List<Json?>>();

    /// <summary>A member that is missing and one that holds JSON's null both read as null.</summary>
    public Json? this[string name]
    {
        get => Members.GetValueOrDefault(name);
        set => Members[name] = value;
    }

    public Json? this[int index]
    {
        get => Items[index];
        set => Items[index] = value;
    }

    public static implicit operator Json(int value) => new(value);
    public static implicit operator Json(long value) => new(value);
    public static implicit operator Json(bool value) => new(value);
    public static implicit operator Json(string value) => new(value ?? throw new ArgumentNullException(nameof(value)));

    public static implicit operator Json(double value) =>
        double.IsFinite(value) ? new(value) : throw new ArgumentOutOfRangeException(nameof(value), "JSON has no form for this number.");

    public static Json Object() => new(new OrderedDictionary<string, Json?>());
    public static Json List(params IEnumerable<Json?> items) => new(items.ToList());

    /// <summary>The empty text gives an empty node; anything that is not JSON throws a <see cref="System.Text.Json.JsonException"/>.</summary>
    public static Json Parse(string text) => JsonText.Read(text);

    /// <summary>The tree of a record, list or dictionary: public fields and settable properties, by name.</summary>
    public static Json From<T>(T record) => Parse(JsonRecords.Write(record));

    /// <summary>A new record, list or dictionary. Missing members keep their defaults, unknown ones are ignored.</summary>
    public T To<T>() => JsonRecords.Read<T>(JsonText.Utf8(this));

    public bool Has(string name) => this[name] is not null;
    public void Add(Json? item) => Items.Add(item);

    /// <summary>Compact JSON; an empty node gives the empty text.</summary>
    public override string ToString() => JsonText.Write(this);

    public IEnumerator<Json?> GetEnumerator() => Items.GetEnumerator();
    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();

    T Container<T>() where T : new()
    {
        value ??= new T();
        return As<T>();
    }

    T As<T>() => value is T fitting
        ? fitting
        : throw new InvalidCastException($"A JSON node of the kind {Kind} cannot be read as {typeof(T).Name}.");
}
