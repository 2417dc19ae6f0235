using Shared;
using ZovFramework;

/// <summary>
/// A row of a table, and through its statics the table: the public fields are the columns, and the first is the key.
/// Rows are shared; never change one.
/// </summary>
public abstract class Row<TKey, TRow> : IRow where TKey : notnull where TRow : Row<TKey, TRow>
{
    static readonly Table<TKey, TRow> Table = new(TableFiles.Shared, ModifyExcelModule.Instance);

    /// <summary>Every row, in the order of the file.</summary>
    public static Dictionary<TKey, TRow>.ValueCollection All => Table.Rows.Values;

    /// <summary>Null, and a line in the log, when there is no such row.</summary>
    public static TRow? GetData(TKey ID) => Table.Find(ID);

    /// <summary>For a row that must exist, as every row does that another table names.</summary>
    public static TRow Get(TKey ID) => GetData(ID) ?? throw new KeyNotFoundException($"{typeof(TRow).Name} has no row {ID}.");

    /// <summary>Whether the file has the row; nothing is logged.</summary>
    public static bool Has(TKey ID) => Table.Rows.ContainsKey(ID);

    public static List<TKey> GetKeys() => [.. Table.Rows.Keys];

    public static int GetNum() => Table.Rows.Count;

    public static Dictionary<string, string> GetDictionary(TKey key)
    {
        var row = Get(key);
        return Schema.Columns(typeof(TRow)).ToDictionary(column => column.Name, column => $"{column.GetValue(row)}");
    }
}
