/*
 * Gives the shared base class a float: the text that is stored, the way back from it, and
 * operators that let the wrapper be used like a number. A float passes through Value, so it is
 * written with seven digits, encoded and parsed again; 16777216 becomes 1.677722E+07 and reads as
 * 16777220. A string is taken as the encoded form, not as the text of a number.
 */
using System.Globalization;

/// <summary>A protected real number; it keeps seven significant digits.</summary>
public sealed class Xfloat : Xvalue<float>, IFormattable
{
    public Xfloat(float value) => Value = value;

    public Xfloat(string? stored) => Internal = stored;

    public static implicit operator Xfloat(float value) => new(value);
    public static implicit operator Xfloat(string stored) => new(stored);
    public static Xfloat operator ++(Xfloat input) => Increment(input, 1);
    public static Xfloat operator --(Xfloat input) => Increment(input, -1);
    public static bool operator ==(Xfloat? left, Xfloat? right) => Equals(left, right);
    public static bool operator !=(Xfloat? left, Xfloat? right) => !Equals(left, right);

    // Without these, a comparison with a plain value would protect it first.
    public static bool operator ==(Xfloat left, float right) => left.Equals(right);
    public static bool operator !=(Xfloat left, float right) => !left.Equals(right);
    public static bool operator ==(Xfloat left, int right) => left.Equals((float)right);
    public static bool operator !=(Xfloat left, int right) => !left.Equals((float)right);
    public static bool operator ==(float left, Xfloat right) => right.Equals(left);
    public static bool operator !=(float left, Xfloat right) => !right.Equals(left);

    /// <summary>
    /// Returns a new object, so after x++ other references to the old one keep their number.
    /// </summary>
    public static Xfloat Increment(Xfloat input, float increment) => new(input.Value + increment);

    public override float ConvertFromString(string strvalue)
    {
        // "1E39" parses to infinity and has digits, so it throws and Decode makes it zero; the
        // text "Infinity" has no digit and stays infinite.
        float value = float.Parse(strvalue, CultureInfo.InvariantCulture);
        // The parser rounds a number beyond the range to infinity instead of refusing it.
        return float.IsInfinity(value) && strvalue.Any(char.IsAsciiDigit) ? throw new OverflowException() : value;
    }

    public override string ConvertToString(float value) => value.ToString("G7", CultureInfo.InvariantCulture);

    public override bool Equals(object? other) => base.Equals(other);

    public override int GetHashCode() => base.GetHashCode();

    public string ToString(string? format) => ToString(format, null);

    public string ToString(IFormatProvider? provider) => ToString(null, provider);

    /// <summary>
    /// Nulls fall back to seven digits and the invariant culture, so the machine's culture does not
    /// move the decimal point.
    /// </summary>
    public string ToString(string? format, IFormatProvider? provider) =>
        Value.ToString(format ?? "G7", provider ?? CultureInfo.InvariantCulture);
}
