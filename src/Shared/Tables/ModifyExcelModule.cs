/*
 * Makes changed copies of table rows from the overrides in ModifyExcelData. GetModifyedData looks
 * in the cache under a lock, and on a miss hands the override to Derive, which finds the
 * underlying row, copies it and lets Apply and Parse write one column for each step. An override
 * that can't be applied travels up as an OverrideException, which GetModifyedData logs; whoever
 * calls Derive directly has to catch it. The constructor takes its sources as delegates, and
 * Instance ties them to the real tables.
 */
using System.Globalization;
using Shared;

namespace ZovFramework;

/// <summary>
/// Builds and keeps the rows that <see cref="ModifyExcelData"/> derives from others; an unsound override is logged and gives no row.
/// Unlike other modules it is no component, since the server asks it too.
/// </summary>
public sealed class ModifyExcelModule(Func<int, ModifyExcelData?> overrides, Func<Type, int, object?> fileRow, Action<string> logError)
{
    readonly Lock gate = new();
    /// <summary>
    /// Keyed by the id of the override, whatever table the row belongs to. Failures aren't stored,
    /// so an unsound override is tried and logged again at each request.
    /// </summary>
    readonly Dictionary<int, object> modifiedcache = [];

    /// <summary>
    /// Has is asked before Get because Get throws for an unknown id, while here an id without an
    /// override is an ordinary case that yields null.
    /// </summary>
    public static ModifyExcelModule Instance { get; } =
        new(id => ModifyExcelData.Has(id) ? ModifyExcelData.Get(id) : null, FileRow, text => TableFiles.Shared.LogError(text));

    public object? GetModifyedData(int id)
    {
        // Held during Derive too, so two threads that ask for one id get the same object, and the
        // dictionary is not read while it is written.
        lock (gate)
        {
            if (modifiedcache.TryGetValue(id, out object? row)) return row;
            if (overrides(id) is not { } change) return null;
            try
            {
                return modifiedcache[id] = Derive(change);
            }
            catch (OverrideException error)
            {
                logError($"Override {id} gives no row. {error.Message}");
                return null;
            }
        }
    }

    /// <summary>Only tables with whole numbers for keys have overrides.</summary>
    public object? GetModifyedData(Enum key) => null;
    public object? GetModifyedData(string key) => null;
    public object? GetModifyedData(float key) => null;

    /// <summary>
    /// Rows handed out earlier stay as they are; the next request for an id builds a new object.
    /// </summary>
    public void Clear()
    {
        lock (gate) modifiedcache.Clear();
    }

    /// <summary>Follows a chain of overrides down to a row of the file, and applies them to a copy of that.</summary>
    public object Derive(ModifyExcelData change)
    {
        var table = Schema.Tables.FirstOrDefault(row => row.Name == change.Data && Schema.Columns(row)[0].FieldType == typeof(int))
            ?? throw new OverrideException(nameof(change.Data), $"{change.Data} is no table with numbers for keys.");
        var chain = new Stack<ModifyExcelData>([change]);
        object? row = fileRow(table, change.Key);
        while (row == null)
        {
            // A key that the file lacks is taken as the id of another override. Say override 9002
            // has key 9001, and 9001 has key 100, a row of the file: the chain then holds both.
            var below = overrides(chain.Peek().Key);
            if (below?.Data != change.Data) throw new OverrideException(nameof(change.Key), $"{change.Data} has no row {chain.Peek().Key}.");
            // Without this, two overrides that name each other would keep the loop going for ever.
            if (chain.Contains(below)) throw new OverrideException(nameof(change.Key), "It is derived from itself.");
            chain.Push(below);
            row = fileRow(table, below.Key);
        }
        // Rows of the file are shared, so the changes must go to a copy. Its key column keeps the
        // file row's number unless a step changes it.
        row = Codec.DeepCopy(row);
        // A stack is read from the last push back, so the override nearest the file goes first and
        // the requested one last, which wins when both set the same column.
        foreach (var step in chain) Apply(step, row);
        return row;
    }

    static object? FileRow(Type table, int key)
    {
        // Has and Get are statics of the generic base, and GetMethod on the table's own type would
        // not find inherited statics.
        var family = typeof(Row<,>).MakeGenericType(typeof(int), table);
        return family.GetMethod(nameof(ItemData.Has))!.Invoke(null, [key]) is true
            ? family.GetMethod(nameof(ItemData.Get))!.Invoke(null, [key])
            : null;
    }

    void Apply(ModifyExcelData change, object row)
    {
        var column = row.GetType().GetField(change.Name ?? "")
            ?? throw new OverrideException(nameof(change.Name), $"{change.Data} has no column {change.Name}.");
        object? value = Parse(change.Value, column.FieldType.GetElementType() ?? column.FieldType, out bool supported);
        // The work goes on after this line: value is null, and reflection writes that as the
        // column type's default, such as 0 for a long.
        if (!supported) logError($"{change.Data}.{change.Name}不支持的类型{column.FieldType.FullName}");
        if (!column.FieldType.IsArray) column.SetValue(row, value);
        else if (column.GetValue(row) is Array array && change.ArrayIndex >= 0 && change.ArrayIndex < array.Length)
            array.SetValue(value, change.ArrayIndex.Value);
        else throw new OverrideException(nameof(change.ArrayIndex), $"{change.Name} has no entry {change.ArrayIndex}.");
    }

    static object? Parse(string text, Type type, out bool supported)
    {
        // For an array column, type is that of one entry. A further IProtected type needs an arm
        // of its own below, since the last arm makes an Xbool of whatever is left.
        supported = type == typeof(string) || type == typeof(int) || type.IsAssignableTo(typeof(IProtected));
        try
        {
            return Type.GetTypeCode(type) switch
            {
                _ when !supported => null,
                TypeCode.String => text,
                TypeCode.Int32 => int.Parse(text, CultureInfo.InvariantCulture),
                _ when type == typeof(Xint) => new Xint(int.Parse(text, CultureInfo.InvariantCulture)),
                _ when type == typeof(Xfloat) => new Xfloat(float.Parse(text, CultureInfo.InvariantCulture)),
                _ => (object)new Xbool(bool.Parse(text)),
            };
        }
        catch (Exception error) when (error is FormatException or OverflowException or ArgumentNullException)
        {
            throw new OverrideException(nameof(ModifyExcelData.Value), $"\"{text}\" is no {type.Name}.");
        }
    }
}

/// <summary>An override that can't be applied, and its column that is to blame.</summary>
public sealed class OverrideException(string column, string message) : Exception(message)
{
    /// <summary>
    /// Names a column of ModifyExcelData, such as Key or Value, not one of the table being changed.
    /// </summary>
    public string Column => column;
}
