/*
 * Gives the shared base class an int: its invariant text for storing, the parser for reading it
 * back, and operators that compare and count on the plain number. An int is encoded on the way in,
 * while a string must already be encoded. Arithmetic leaves its operand alone and encodes the
 * result in a new object.
 */
using System.Globalization;

/// <summary>A protected integer.</summary>
public sealed class Xint : Xvalue<int>, IFormattable
{
    public Xint(int value) => Value = value;

    public Xint(string? stored) => Internal = stored;

    public static implicit operator Xint(int value) => new(value);
    /// <summary>
    /// The string is the stored form: "5" is no valid Base64, so it gives zero and not five.
    /// </summary>
    public static implicit operator Xint(string stored) => new(stored);
    public static Xint operator ++(Xint input) => Increment(input, 1);
    public static Xint operator --(Xint input) => Increment(input, -1);
    public static bool operator ==(Xint? left, Xint? right) => Equals(left, right);
    public static bool operator !=(Xint? left, Xint? right) => !Equals(left, right);

    // Without these, a comparison with a plain value would protect it first.
    public static bool operator ==(Xint left, int right) => left.Equals(right);
    public static bool operator !=(Xint left, int right) => !left.Equals(right);
    public static bool operator ==(int left, Xint right) => right.Equals(left);
    public static bool operator !=(int left, Xint right) => !right.Equals(left);

    public static Xint Increment(Xint input, int increment) => new(input.Value + increment);

    /// <summary>
    /// Text such as "5.0" or "2147483648" throws here, and Decode turns that into zero.
    /// </summary>
    public override int ConvertFromString(string strvalue) => int.Parse(strvalue, CultureInfo.InvariantCulture);

    public override string ConvertToString(int value) => value.ToString(CultureInfo.InvariantCulture);

    public override bool Equals(object? other) => base.Equals(other);

    public override int GetHashCode() => base.GetHashCode();

    public string ToString(string? format) => ToString(format, null);

    public string ToString(IFormatProvider? provider) => ToString(null, provider);

    public string ToString(string? format, IFormatProvider? provider) => Value.ToString(format, provider ?? CultureInfo.InvariantCulture);
}
