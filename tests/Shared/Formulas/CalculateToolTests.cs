/*
 * Pins the results of the formula evaluator, in which x stands for the number passed beside the
 * formula. The first group goes through CalculateFormula with functions switched on, the second
 * calls CalcMathFunc directly to see it throw; the rest cover conversion to whole amounts and
 * picking a digit.
 */
using ZovGame;

namespace Shared.Tests;

public class CalculateToolTests
{
    /// <summary>
    /// LOG takes its base first: LOG(POW(2,2),POW(4,3)) is LOG(4,64) = 3. Results come rounded to
    /// six decimals, since LN(10) must equal 2.302587 exactly. CEIL(0-0.5) and LOG(10,0.9999999)
    /// are zero or barely below it, and must still work behind a plus.
    /// </summary>
    [Theory]
    [InlineData("12", 12)]
    [InlineData("2+3*4", 14)]
    [InlineData("10-4-3", 3)]
    [InlineData("10-4+3", 9)]
    [InlineData("8/4/2", 1)]
    [InlineData("2*3/4", 1.5)]
    [InlineData("(5)", 0)]
    [InlineData("(5)+0", 5)]
    [InlineData("-5", -5)]
    [InlineData("(-5)*2", -10)]
    [InlineData("1 + 2", 0)]
    [InlineData("2*y", 0)]
    [InlineData("LOG(2,8)", 3)]
    [InlineData("POW(2,LOG(2,8))", 8)]
    [InlineData("LOG(POW(2,2),POW(4,3))", 3)]
    [InlineData("FLOOR(FLOOR(2.5)+0.5)", 2)]
    [InlineData("CEIL(2.1)", 3)]
    [InlineData("1+CEIL(0-0.5)", 1)]
    [InlineData("1+LOG(10,0.9999999)", 1)]
    [InlineData("LN(1)", 0)]
    [InlineData("LN(x)", 2.302587)]
    [InlineData("POW(x,0.5)", 3.162278)]
    public void FormulasOfTen(string formula, double value) => Assert.Equal(value, CalculateTool.CalculateFormula(10, formula, withMathFunc: true));

    [Theory]
    [InlineData("2*-3")]
    [InlineData("+2*3")]
    [InlineData("2+")]
    [InlineData("1.2.3+1")]
    [InlineData("FLOOR(2")]
    public void BrokenFormulasFail(string formula) => Assert.Throws<FormatException>(() => CalculateTool.CalcMathFunc(formula));

    [Fact]
    public void AmountsAreCutTowardZeroAndMustBeFinite()
    {
        // 2.9 becomes 2 and -2.9 becomes -2, where rounding would give 3 and -3.
        Assert.Equal((2, -2), ((int)CalculateTool.Calculate2BigInt(2, "x+0.9"), (int)CalculateTool.Calculate2BigInt(-2, "x-0.9")));
        Assert.Throws<OverflowException>(() => CalculateTool.Calculate2BigInt(0, "1/x"));
    }

    /// <summary>
    /// Place 1 is the last digit, so place 3 of 12345 is 3; place 0 and places beyond the number
    /// give 0.
    /// </summary>
    [Theory]
    [InlineData(0, 0)]
    [InlineData(1, 5)]
    [InlineData(3, 3)]
    [InlineData(8, 0)]
    public void DigitsCountFromTheRight(int place, int digit) => Assert.Equal(digit, CalculateTool.FindNum(12345, place));
}
