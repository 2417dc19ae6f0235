// Nothing asks for these.

using System.Numerics;

namespace ZovGame;

public static partial class CalculateTool
{
    /// <summary>
    /// The last argument turns the letter f into 1.
    /// </summary>
    public static double CalculateFormula(int x, int formulaid, Xfloat[] parameters, bool withMathFunc) =>
        CalculateFormula(x, formulaid, [.. Xfloat.ConvertArray(parameters)], withMathFunc, 1);

    /// <summary>
    /// Letters are filled from a on; an x in the formula is left as it is.
    /// </summary>
    public static double CalculateFormula(int formulaid, float[] parameters, bool withMathFunc) =>
        Evaluate(Substitute(Formula(formulaid), 'a', parameters), withMathFunc);

    public static BigInteger Calculate2BigInt(int formulaid, float[] parameters) => new(CalculateFormula(formulaid, parameters, true));

    /// <summary>The n-th decimal digit from the right.</summary>
    public static int FindNum(int num, int n)
    {
        int power = (int)Math.Pow(10, n);
        // For 1234 and n = 2 the power is 100, and 34 * 10 / 100 gives 3. The last digit has n =
        // 1.
        return num % power * 10 / power;
    }
}
