/*
 * Works out formulas held as text. Letters are first replaced with numbers, then ExpandFunctions
 * swaps each function call for its result, and ExpresstionClass computes the arithmetic that is
 * left. The arguments of a function go through CalcMathFunc again, so calls may nest. When
 * withMathFunc is false, the text goes straight to the arithmetic.
 */
using System.Globalization;
using System.Numerics;

namespace ZovGame;

/// <summary>Evaluates the formulas of the tables: numbers take the place of the letters, then results that of the functions.</summary>
public static partial class CalculateTool
{
    /// <summary>The base of LN: six digits, not the exact constant.</summary>
    public const float e = 2.71828f;

    /// <summary>
    /// LOG takes the base first: LOG(2,8) is 3.
    /// </summary>
    static readonly (string Opening, Func<string, double> Value)[] Functions =
    [
        ("LOG(", inner => OfTwo(inner, (basis, value) => Math.Log(value, basis))),
        ("LN(", inner => Math.Log(CalcMathFunc(inner), e)),
        ("POW(", inner => OfTwo(inner, Math.Pow)),
        ("FLOOR(", inner => Math.Floor(CalcMathFunc(inner))),
        ("CEIL(", inner => Math.Ceiling(CalcMathFunc(inner))),
    ];

    public static double CalculateFormula(int x, string formula, bool withMathFunc) =>
        Evaluate(formula.Replace("x", x.ToString(CultureInfo.InvariantCulture)), withMathFunc);

    /// <summary>
    /// The parameters fill a, b, c and so on before f has its turn, so a sixth one takes the letter
    /// f and the argument f finds none left.
    /// </summary>
    public static double CalculateFormula(int x, int formulaid, List<float> parameters, bool withMathFunc, float f) =>
        CalculateFormula(x, Substitute(Substitute(Formula(formulaid), 'a', parameters), 'f', [f]), withMathFunc);

    public static double CalculateFormulaXYZ(int formulaid, float[] parameters, bool withMathFunc) =>
        Evaluate(Substitute(Formula(formulaid), 'x', parameters), withMathFunc);

    /// <summary>
    /// BigInteger drops the fraction, so 7.9 becomes 7, and throws an OverflowException for
    /// infinity or NaN.
    /// </summary>
    public static BigInteger Calculate2BigInt(int x, string formula) => new(CalculateFormula(x, formula, true));

    public static BigInteger CalculateCE(int formulaid, float[] parameters) => new(CalculateFormulaXYZ(formulaid, parameters, true));

    /// <summary>Puts the parameters in the place of the letters, from <paramref name="first"/> on through the alphabet.</summary>
    public static string Substitute(string formula, char first, IEnumerable<float> parameters)
    {
        // With the parameters 2 and 0.5 from the letter a on, a*b+a becomes 2*0.5+2.
        foreach (float parameter in parameters)
            formula = formula.Replace($"{first++}", parameter.ToString("G7", CultureInfo.InvariantCulture));
        return formula;
    }

    public static double CalcMathFunc(string str) => CalcByDataTable(ExpandFunctions(str));

    public static double CalcByDataTable(string expression) => ExpresstionClass.ExpValue(expression);

    /// <summary>What stands between a function's parentheses; <paramref name="endIndex"/> becomes the place of the closing one.</summary>
    public static string getCutStr(string str, int startIndex, ref int endIndex, int startLength)
    {
        // In FLOOR(7/2)+1, with startIndex 0 and startLength 6, endIndex becomes 9 and 7/2 is
        // returned.
        endIndex = IndexOutsideParentheses(str, startIndex + startLength, ')');
        return endIndex >= 0 ? str[(startIndex + startLength)..endIndex] : throw new FormatException($"A function is not closed in {str}");
    }

    /// <summary>
    /// Commas of inner calls don't count: in POW(2,3),2 the result is 8, not 5.
    /// </summary>
    public static int getMidCommainIndex(string cutstr) => Math.Max(0, IndexOutsideParentheses(cutstr, 0, ','));

    static string Formula(int id) => MathFormulaData.Get(id).Formula;

    static double Evaluate(string text, bool withMathFunc) => withMathFunc ? CalcMathFunc(text) : CalcByDataTable(text);

    static string ExpandFunctions(string text)
    {
        foreach (var (opening, value) in Functions)
            for (int start, end = 0; (start = text.IndexOf(opening, StringComparison.Ordinal)) >= 0;)
            {
                double result = value(getCutStr(text, start, ref end, opening.Length));
                // Equal calls are replaced together, and each round removes at least one, so the
                // loop ends.
                text = text.Replace(text[start..(end + 1)], Written(result));
            }
        return text;
    }

    /// <summary>Zero has no sign here: behind an operator the arithmetic could not read one.</summary>
    static string Written(double value)
    {
        // F6 writes no exponent, which the arithmetic could not read. Anything finer than six
        // decimals is lost: -0.0000004 comes out as 0.000000.
        string text = value.ToString("F6", CultureInfo.InvariantCulture);
        return text == "-0.000000" ? text[1..] : text;
    }

    static double OfTwo(string arguments, Func<double, double, double> function)
    {
        int comma = getMidCommainIndex(arguments);
        return function(CalcMathFunc(arguments[..comma]), CalcMathFunc(arguments[(comma + 1)..]));
    }

    /// <summary>
    /// The sign is tested before the depth changes, so a search for the closing parenthesis stops
    /// at the first unmatched one: in (1+2)*3) that is index 7, not 4. The result is -1 if there is
    /// none.
    /// </summary>
    static int IndexOutsideParentheses(string text, int from, char wanted)
    {
        for (int i = from, depth = 0; i < text.Length; i++)
        {
            if (depth == 0 && text[i] == wanted) return i;
            depth += text[i] switch { '(' => 1, ')' => -1, _ => 0 };
        }
        return -1;
    }
}
