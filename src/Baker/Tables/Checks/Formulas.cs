using System.Text.RegularExpressions;
using ZovGame;

namespace Baker.Tables.Checks;

/// <summary>Finds what the game's evaluator would stumble over or, worse, silently take for 0.</summary>
static class Formulas
{
    /// <summary>A higher level is a slip, and trying every formula up to it would stall the build.</summary>
    public const int HighestLevel = 999;

    /// <summary>What is wrong with the way a formula is written, or null.</summary>
    public static string? Misspelling(string formula, string letters) =>
        !Regex.IsMatch(formula, $@"^([0-9.+\-*/(),{letters}]|(LOG|LN|POW|FLOOR|CEIL)\()+\z")
            ? $"may only hold numbers, + - * / ( ), functions and the letters {letters}"
        : formula.Count('(') != formula.Count(')') ? "has a parenthesis without its partner"
        : Regex.IsMatch(formula, @"[+\-*/]-") ? "has a minus right behind an operator"
        : Regex.IsMatch(formula, @"[0-9.a-z)][a-zA-Z(]|[a-z)][0-9.]") ? "lacks an operator between two values"
        : Regex.IsMatch(formula, @"(?<![A-Z])\(([0-9.]+|[a-z])\)") ? "has a lone value in parentheses, which can count as 0"
        : null;

    /// <summary>
    /// What is wrong with a formula of x, or null: at each level it must give a number in the range, and never less than at the level before.
    /// </summary>
    public static string? Fault(string formula, IEnumerable<int> levels, double least, double most = double.MaxValue)
    {
        if (Misspelling(formula, "x") is { } misspelling) return misspelling;
        double before = double.MinValue;
        foreach (int level in levels)
        {
            double value = Value(formula, level);
            if (!double.IsFinite(value)) return $"gives no number at level {level}";
            if (value < least || value > most) return $"gives {value} at level {level}, which is too {(value < least ? "little" : "much")}";
            if (value < before) return $"falls at level {level}";
            before = value;
        }
        return null;
    }

    /// <summary>Not a number when the evaluator fails.</summary>
    public static double Value(string formula, int x)
    {
        try
        {
            return CalculateTool.CalculateFormula(x, formula, withMathFunc: true);
        }
        catch (FormatException)
        {
            return double.NaN;
        }
    }

    /// <summary>A stat curve with all but the level filled in.</summary>
    public static string Curve(string formula, IEnumerable<float> parameters, float f) =>
        CalculateTool.Substitute(CalculateTool.Substitute(formula, 'a', parameters), 'f', [f]);

    /// <summary>Other numbers would be put into a formula with a sign or an exponent.</summary>
    public static bool CanBeWritten(float parameter) => parameter is 0 or (>= 0.0001f and < 10_000_000);
}
