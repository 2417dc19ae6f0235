/*
 * Finds or stores a node by walking the tree one segment at a time: in an object a segment is a
 * member's name, in a list an index. Get and Set wrap this walk with conversions between nodes and
 * C# types. Reading gives null where the path ends early, while storing creates missing objects on
 * its way but never lengthens a list.
 */
using System.Runtime.CompilerServices;

namespace ZovFramework;

/// <summary>Reads and writes the nodes of a JSON tree by slash-separated paths.</summary>
public static class JsonTools
{
    public static Json? GetJsonData(Json root, string path)
    {
        if (!path.Contains('/')) return Child(root, path);
        var node = root;
        foreach (string segment in path.Split('/'))
        {
            node = Child(node, segment);
            if (node is null) return null;
        }
        return node;
    }

    public static void SetJsonData(Json root, string path, Json value)
    {
        if (!TryStore(root, path.Split('/'), value)) Log.Debug("数据不存在");
    }

    /// <summary>
    /// The default stands in only for a missing or null node; one of the wrong kind throws an
    /// InvalidCastException.
    /// </summary>
    public static T Get<T>(Json root, string path, T def) => GetJsonData(root, path) is { } node ? Convert<T>(node) : def;

    /// <summary>
    /// Plain and protected values become single nodes, and anything else goes through Json.From. A
    /// null string throws, whereas any other null is stored as an empty node.
    /// </summary>
    public static void Set<T>(Json root, string path, T value) => SetJsonData(root, path, value switch
    {
        int number => number,
        long number => number,
        double number => number,
        float number => (double)number,
        bool truth => truth,
        string text => text,
        Xint number => number.Value,
        Xfloat number => (double)number.Value,
        Xbool truth => truth.Value,
        null when typeof(T) == typeof(string) => throw new ArgumentNullException(nameof(value)),
        _ => Json.From(value),
    });

    public static T Convert<T>(Json node)
    {
        // T is int here, so the sizes match and BitCast avoids boxing. A long node is cut to its
        // low 32 bits: 4294967301 gives 5.
        if (typeof(T) == typeof(int)) return Unsafe.BitCast<int, T>(node.Int);
        if (typeof(T) == typeof(long)) return Unsafe.BitCast<long, T>(node.Long);
        // An integer node throws here, because Real accepts doubles only.
        if (typeof(T) == typeof(double)) return Unsafe.BitCast<double, T>(node.Real);
        if (typeof(T) == typeof(float)) return (T)(object)(float)node.Real;
        if (typeof(T) == typeof(bool)) return (T)(object)node.Bool;
        if (typeof(T) == typeof(string)) return (T)(object)node.Text;
        return typeof(T).IsClass ? node.To<T>() : default!;
    }

    public static bool IsCleaned(Json root, string path) => IsCleaned(GetJsonData(root, path));
    public static bool IsCleaned(Json? node) => node is null or { Kind: JsonKind.Empty } or { Kind: JsonKind.Text, Text: "" };

    /// <summary>
    /// Only List itself counts, not a class derived from it.
    /// </summary>
    public static bool IsList(Type type) => IsMadeFrom(type, typeof(List<>));
    public static bool IsDictionary(Type type) => IsMadeFrom(type, typeof(Dictionary<,>));

    /// <summary>
    /// A text, number or truth has no members and throws. An empty node becomes an object, even on
    /// a mere read.
    /// </summary>
    static Json? Child(Json node, string segment) =>
        node.Kind != JsonKind.List ? node[segment] : Index(node, segment) is { } index ? node[index] : null;

    /// <summary>
    /// In a list of three, 0 to 2 are valid; 3, -1 and names give null.
    /// </summary>
    static int? Index(Json list, string segment) => int.TryParse(segment, out int index) && index >= 0 && index < list.Count ? index : null;

    static bool TryStore(Json node, string[] segments, Json value)
    {
        foreach (string segment in segments[..^1])
        {
            if (Child(node, segment) is { } child) node = child;
            else if (node.Kind == JsonKind.List || int.TryParse(segment, out _)) return false;
            else node = node[segment] = Json.Object();
        }
        if (node.Kind != JsonKind.List) node[segments[^1]] = value;
        else if (Index(node, segments[^1]) is { } index) node[index] = value;
        else return false;
        return true;
    }

    static bool IsMadeFrom(Type type, Type definition) => type.IsConstructedGenericType && type.GetGenericTypeDefinition() == definition;
}
