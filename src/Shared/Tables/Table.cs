using ZovFramework;

namespace Shared;

/// <summary>The rows of one table: read at first use, kept until an update replaces them, safe to ask from any thread.</summary>
public sealed class Table<TKey, TRow> where TKey : notnull where TRow : class, IRow
{
    readonly TableFiles files;
    readonly ModifyExcelModule overrides;
    readonly Lock loading = new();
    Dictionary<TKey, TRow>? rows;

    // What other threads read before the source's own thread came.
    // Kept apart, or the server could pin the client to tables older than a hot update.
    Dictionary<TKey, TRow>? shipped;

    public Dictionary<TKey, TRow> Rows => Volatile.Read(ref rows) ?? (files.BelongsToAnotherThread ? Load(ref shipped) : Load(ref rows));

    public Table(TableFiles files, ModifyExcelModule overrides)
    {
        this.files = files;
        this.overrides = overrides;
        files.Forgetting += Forget;
    }

    public TRow? Find(TKey key) => Rows.TryGetValue(key, out var row) ? row : Miss(key);

    void Forget()
    {
        lock (loading) rows = null;
        overrides.Clear();
    }

    Dictionary<TKey, TRow> Load(ref Dictionary<TKey, TRow>? kept)
    {
        lock (loading)
        {
            try
            {
                if (kept == null) Volatile.Write(ref kept, Codec.Read<Dictionary<TKey, TRow>>(files.Read(typeof(TRow).Name)));
                return kept;
            }
            catch (Exception error)
            {
                // Only the first caller gets the error; to all later ones the table is empty.
                kept = [];
                files.LogError($"The table {typeof(TRow).Name} can't be read and stays empty. {error.Message}");
                throw;
            }
        }
    }

    TRow? Miss(TKey key)
    {
        if (key is int id && overrides.GetModifyedData(id) is { } derived) return derived as TRow;
        files.LogError($"在表格 {typeof(TRow).Name}中没有找到ID{key}");
        return null;
    }
}
