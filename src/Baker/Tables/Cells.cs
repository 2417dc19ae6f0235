/*
 * Turns a cell's text into a value of the column's type, or throws a FormatException; Parse picks
 * the reader by type, and List calls it back for each entry of an array.
 */
using System.Globalization;
using System.Text.RegularExpressions;

namespace Baker.Tables;

/// <summary>Reads what designers write into a cell. Stricter than the game, which would take a slip for a zero.</summary>
static class Cells
{
    /// <summary>
    /// \z rather than $, which would let a line break at the end through. Thirty digits before the
    /// point stay far below float's limit of about 3.4e38, so none parses to infinity.
    /// </summary>
    static readonly Regex Whole = new(@"^-?[0-9]+\z"), Real = new(@"^-?[0-9]{1,30}(\.[0-9]+)?\z");

    /// <exception cref="FormatException">With words for the designer.</exception>
    public static object Parse(string cell, Type type) => type switch
    {
        _ when type == typeof(string) => cell,
        _ when type == typeof(int) => Integer(cell),
        _ when type == typeof(long) => Whole.IsMatch(cell) && long.TryParse(cell, out long number) ? number : throw IsNo(cell, "whole number"),
        _ when type == typeof(Xint) => new Xint(Integer(cell)),
        _ when type == typeof(Xfloat) => Real.IsMatch(cell) ? new Xfloat(float.Parse(cell, CultureInfo.InvariantCulture)) : throw IsNo(cell, "plain number"),
        _ when type == typeof(Xbool) => bool.TryParse(cell, out bool flag) ? new Xbool(flag) : throw IsNo(cell, "flag (true or false)"),
        { IsEnum: true } => Enum.IsDefined(type, cell) ? Enum.Parse(type, cell) : throw IsNo(cell, $"member of {type.Name}"),
        _ => List(cell == "" ? [] : cell.Split('|'), type.GetElementType()!),
    };

    /// <summary>
    /// The pattern turns away spaces and a leading plus, which TryParse would take; TryParse then
    /// turns away overflow such as 2147483648.
    /// </summary>
    static int Integer(string cell) => Whole.IsMatch(cell) && int.TryParse(cell, out int number) ? number : throw IsNo(cell, "whole number of 32 bits");

    static Array List(string[] entries, Type element)
    {
        var list = Array.CreateInstance(element, entries.Length);
        for (int i = 0; i < entries.Length; i++) list.SetValue(Parse(entries[i], element), i);
        return list;
    }

    static FormatException IsNo(string cell, string what) => new($"\"{cell}\" is no {what}");
}
