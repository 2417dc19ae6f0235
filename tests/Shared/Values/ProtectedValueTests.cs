/*
 * Checks the number and flag types that keep their value as Base64 text: what they read from a
 * stored form, what they write, and how they count and compare. Stored builds such a form
 * independently of the types under test.
 */
using System.Text;

namespace Shared.Tests;

public class ProtectedValueTests
{
    [Theory]
    [InlineData("MQ==", 1)]
    [InlineData("IDE=", 1)]
    [InlineData("LTE=", -1)]
    [InlineData("MjE0NzQ4MzY0OA==", 0)]
    [InlineData("1", 0)]
    [InlineData("", 0)]
    [InlineData(null, 0)]
    public void AStoredFormReadsAsItsNumberOrAsZeroAndIsKept(string? stored, int number)
    {
        var value = new Xint(stored);
        Assert.Equal((number, stored), (value.Value, value.Internal));
        // Two of the forms above both read as 1, so equality, order and hash must go by the number
        // and not by the stored text.
        Assert.True(value == new Xint(number) && value.CompareTo(new Xint(number)) == 0 && value.GetHashCode() == number);
    }

    [Theory]
    [InlineData(0.5f, "0.5", 0.5f)]
    [InlineData(1f, "1", 1f)]
    [InlineData(0.0001f, "0.0001", 0.0001f)]
    [InlineData(0.00001f, "1E-05", 0.00001f)]
    [InlineData(1e8f, "1E+08", 1e8f)]
    [InlineData(1.23456789f, "1.234568", 1.234568f)]
    [InlineData(float.NaN, "NaN", float.NaN)]
    public void ARealKeepsSevenDigits(float given, string written, float read)
    {
        Xfloat value = given;
        Assert.Equal((Stored(written), written, written), (value.Internal, value.ToString(), $"{value}"));
        // This holds for NaN too, where two plain floats would be unequal.
        Assert.True(value == read);
    }

    /// <summary>
    /// 1E+50 lies beyond the range of a float and is expected as 0, not as infinity; the flag
    /// tolerates blanks around its word.
    /// </summary>
    [Theory]
    [InlineData("abc", 0, false)]
    [InlineData("1E+50", 0, false)]
    [InlineData("1,000.5", 1000.5f, false)]
    [InlineData("yes", 0, false)]
    [InlineData(" true ", 0, true)]
    public void OtherTextsReadAsFarAsTheyFit(string written, float real, bool flag) =>
        Assert.Equal((real, flag), (new Xfloat(Stored(written)).Value, new Xbool(Stored(written)).Value));

    [Fact]
    public void CountingUpWrapsAndLeavesTheOperandAlone()
    {
        Xint value = int.MaxValue, before = value++;
        Assert.Equal((int.MaxValue, int.MinValue), (before.Value, value.Value));
    }

    [Fact]
    public void OnlyItsOwnKindCanBeCompared()
    {
        Xint five = 5;
        // The casts pick the overload for object: null sorts before any number, and a boxed int is
        // accepted as its own kind.
        Assert.Equal((1, -1), (five.CompareTo((object?)null), five.CompareTo((object)7)));
        Assert.Equal("Argument must be int", Assert.Throws<ArgumentException>(() => five.CompareTo((object)"5")).Message);
        Assert.False(five.Equals(new Xfloat(5)));
    }

    static string Stored(string written) => Convert.ToBase64String(Encoding.ASCII.GetBytes(written));
}
