using System.Reflection;

namespace Support;

/// <summary>Rows that a test of a rule sets for itself, so that the balance may change under it. They last until its game is over.</summary>
public static class Planted
{
    static readonly Stack<Action> undo = [];

    /// <summary><c>Planted.Row(FloorFightData.Get(6), row => row.GoldSecond = "18")</c>. Give an array column a new array: rows share theirs.</summary>
    public static void Row<TRow>(TRow row, Action<TRow> change) where TRow : IRow
    {
        foreach (var column in typeof(TRow).GetFields(BindingFlags.Instance | BindingFlags.Public))
        {
            object? before = column.GetValue(row);
            undo.Push(() => column.SetValue(row, before));
        }
        change(row);
    }

    /// <summary>A row that the content does not have.</summary>
    public static void NewRow<TRow>(int key, TRow row) where TRow : Row<int, TRow>
    {
        var table = (Table<int, TRow>)typeof(Row<int, TRow>).GetField("Table", BindingFlags.Static | BindingFlags.NonPublic)!.GetValue(null)!;
        table.Rows.Add(key, row);
        undo.Push(() => table.Rows.Remove(key));
    }

    internal static void Uproot()
    {
        while (undo.TryPop(out var restore)) restore();
    }
}
