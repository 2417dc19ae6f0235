/*
 * Keeps a number or flag in two forms, the encoded text and the decoded value, for subclasses that
 * say how the type is written and parsed. Both ways in end in the Internal setter, which sets the
 * two fields together, so they cannot drift apart. Setting Value to 5 stores "NQ==" and then
 * decodes that again, so readers see what the text can hold and not the number as given.
 */
using System.Text;

/// <summary>What the codec needs of any protected value.</summary>
public interface IProtected
{
    string? Internal { get; }
}

/// <summary>A value that is stored as the Base64 of its written form. It is decoded when it is written, so reading it costs nothing.</summary>
public abstract class Xvalue<T> : IProtected, IComparable, IComparable<Xvalue<T>>, IEquatable<Xvalue<T>>
    where T : struct, IComparable<T>, IEquatable<T>
{
    string? InternalData;
    T plain;

    /// <summary>Zero when the stored form is not sound.</summary>
    public T Value
    {
        get => plain;
        set => Internal = Encrypt(ConvertToString(value));
    }

    public string? Internal
    {
        get => InternalData;
        set
        {
            InternalData = value;
            // The subclass constructors get here too, so ConvertFromString must not rely on fields
            // that a constructor has yet to set.
            plain = Decode(value);
        }
    }

    public static implicit operator T(Xvalue<T> value) => value.plain;

    public static string Encrypt(string value) => Convert.ToBase64String(Encoding.ASCII.GetBytes(value));

    public static string Decrypt(string value) => Encoding.ASCII.GetString(Convert.FromBase64String(value));

    public static string TableToEncrypt(string tablevalue) => Encrypt(tablevalue);

    public static T[] ConvertArray(Xvalue<T>[] array) => Array.ConvertAll(array, value => value.plain);

    public override bool Equals(object? other) => other is T value ? Equals(value) : Equals(other as Xvalue<T>);

    public bool Equals(Xvalue<T>? other) => other is not null && Equals(other.plain);

    public bool Equals(T other) => plain.Equals(other);

    /// <summary>
    /// Follows the value, so an object must not change while it is a key in a dictionary or set.
    /// </summary>
    public override int GetHashCode() => plain.GetHashCode();

    public override string ToString() => ConvertToString(plain);

    public int CompareTo(object? other) => other switch
    {
        null => 1,
        T value => CompareTo(value),
        Xvalue<T> value => CompareTo(value.plain),
        _ => throw new ArgumentException($"Argument must be {GetType().Name[1..]}"),
    };

    public int CompareTo(Xvalue<T>? other) => other is null ? 1 : CompareTo(other.plain);

    public int CompareTo(T other) => plain.CompareTo(other);

    public abstract T ConvertFromString(string strvalue);

    public abstract string ConvertToString(T value);

    /// <summary>
    /// Null and text that cannot be decoded or parsed give the default, while Internal still
    /// returns the text as it was given.
    /// </summary>
    T Decode(string? stored)
    {
        try
        {
            return stored == null ? default : ConvertFromString(Decrypt(stored));
        }
        catch (Exception error) when (error is FormatException or OverflowException)
        {
            return default;
        }
    }
}
