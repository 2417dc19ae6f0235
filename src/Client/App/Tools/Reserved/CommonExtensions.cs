// Nothing in the game is loosely typed.

using System.Globalization;
using System.Reflection;
using Loose = System.Collections.Generic.Dictionary<string, object?>;

namespace ZovGame;

/// <summary>Typed reads from loosely typed data, where a missing key gives zero, false or something empty.</summary>
public static class CommonExtensions
{
    /// <summary>
    /// Numbers in text are read and written alike on every device: "1.5" is one and a half even
    /// where the language uses a decimal comma.
    /// </summary>
    static readonly CultureInfo Plain = CultureInfo.InvariantCulture;

    public static int Int(this Loose from, string key) => ToInt(from.GetValueOrDefault(key));
    public static long Long(this Loose from, string key) => Convert.ToInt64(from.GetValueOrDefault(key), Plain);
    public static double Double(this Loose from, string key) => Convert.ToDouble(from.GetValueOrDefault(key), Plain);
    public static float Float(this Loose from, string key) => Convert.ToSingle(from.GetValueOrDefault(key), Plain);
    /// <summary>
    /// A number is true unless it is 0, but text must spell True or False; "1" throws a
    /// FormatException.
    /// </summary>
    public static bool Bool(this Loose from, string key) => Convert.ToBoolean(from.GetValueOrDefault(key), Plain);
    public static string String(this Loose from, string key) => ToText(from.GetValueOrDefault(key));
    /// <summary>
    /// A dictionary that is found is the stored one, so changes to it reach the source; the empty
    /// one for a missing key is new and attached to nothing.
    /// </summary>
    public static Loose Dict(this Loose from, string key) => ToDict(from.GetValueOrDefault(key));
    public static List<object?> List(this Loose from, string key) => ToList(from.GetValueOrDefault(key));

    public static List<string> SL(this Loose from, string key) => from.List(key).ConvertAll(ToText);
    public static List<int> IL(this Loose from, string key) => from.List(key).ConvertAll(ToInt);
    public static List<Loose> DL(this Loose from, string key) => from.List(key).ConvertAll(ToDict);
    public static List<int> GetIL(this object? obj) => ToList(obj).ConvertAll(ToInt);

    /// <summary>Fills the public fields that are named like the keys.</summary>
    public static T ToObject<T>(this Loose source) where T : class, new()
    {
        var made = new T();
        // Keys without a public field of exactly that name are skipped, and fields without a key
        // keep what the constructor gave them. A null for a number field throws.
        foreach (var (name, value) in source)
            if (typeof(T).GetField(name) is { } field) field.SetValue(made, Convert.ChangeType(value, field.FieldType, Plain));
        return made;
    }

    /// <summary>
    /// Reads properties, while ToObject fills fields, so an object with only public fields gives an
    /// empty dictionary.
    /// </summary>
    public static Loose AsDictionary(this object source, BindingFlags bindingAttr = BindingFlags.Public | BindingFlags.Instance) =>
        source.GetType().GetProperties(bindingAttr).ToDictionary(property => property.Name, property => property.GetValue(source));

    /// <summary>Makes a rectangle higher by this much.</summary>
    public static void SetHeight(this Area rt, float AddNumber) => rt.SizeDelta += new Vector2(0, AddNumber);

    /// <summary>
    /// Null gives 0. Fractions round to the nearest whole number and halves to the even one: 2.5
    /// gives 2, 3.5 gives 4. Text such as "2.5" throws.
    /// </summary>
    static int ToInt(object? value) => Convert.ToInt32(value, Plain);
    static string ToText(object? value) => Convert.ToString(value, Plain) ?? "";
    static Loose ToDict(object? value) => value as Loose ?? [];
    /// <summary>
    /// Only this exact list type passes; an array or a List&lt;int&gt; comes back as a new empty
    /// list.
    /// </summary>
    static List<object?> ToList(object? value) => value as List<object?> ?? [];
}
