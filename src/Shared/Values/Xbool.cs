/// <summary>A protected truth value.</summary>
public sealed class Xbool : Xvalue<bool>
{
    public Xbool(bool value) => Value = value;

    public Xbool(string? stored) => Internal = stored;

    public static implicit operator Xbool(bool value) => new(value);
    public static implicit operator Xbool(string stored) => new(stored);
    // Plain, or every "if (!flag)" would protect a value only to read it again.
    public static bool operator !(Xbool input) => !input.Value;
    public static bool operator ==(Xbool? left, Xbool? right) => Equals(left, right);
    public static bool operator !=(Xbool? left, Xbool? right) => !Equals(left, right);

    // Without these, a comparison with a plain value would protect it first.
    public static bool operator ==(Xbool left, bool right) => left.Equals(right);
    public static bool operator !=(Xbool left, bool right) => !left.Equals(right);
    public static bool operator ==(bool left, Xbool right) => right.Equals(left);
    public static bool operator !=(bool left, Xbool right) => !right.Equals(left);

    public override bool ConvertFromString(string strvalue) => bool.Parse(strvalue);

    public override string ConvertToString(bool value) => value.ToString();

    public override bool Equals(object? other) => base.Equals(other);

    public override int GetHashCode() => base.GetHashCode();

    public string ToString(IFormatProvider? provider) => Value.ToString(provider);
}
