using Microsoft.Data.Sqlite;

namespace Server;

/// <summary>The one connection, opened on first use. Statements are fixed texts, prepared once; values go in as ?1, ?2 and so on.</summary>
sealed class Database(string? path, Action<Exception> failed) : IDisposable
{
    readonly Dictionary<string, SqliteCommand> prepared = [];
    SqliteConnection? connection;
    bool disposed;

    bool InTransaction => !disposed && connection != null && SQLitePCL.raw.sqlite3_get_autocommit(connection.Handle) == 0;

    /// <summary>All of the work or none of it. Nested, a refusal undoes only the inner work; any other failure undoes it all.</summary>
    public T Transact<T>(Func<T> work)
    {
        // The write lock comes first: one who has read can no longer wait for it, should another program write to the file meanwhile.
        bool nested = InTransaction;
        Run(nested ? "SAVEPOINT work" : "BEGIN IMMEDIATE");
        try
        {
            var outcome = work();
            Run(nested ? "RELEASE work" : "COMMIT");
            return outcome;
        }
        catch (Refusal) when (nested)
        {
            Run("ROLLBACK TO work; RELEASE work");
            throw;
        }
        catch
        {
            // A full disk or the like may have ended the transaction already.
            if (InTransaction) Run("ROLLBACK");
            throw;
        }
    }

    /// <summary>Gives the number of rows changed.</summary>
    public int Run(string sql, params ReadOnlySpan<object?> values) => Bind(sql, values).ExecuteNonQuery();

    public long? Number(string sql, params ReadOnlySpan<object?> values) => Bind(sql, values).ExecuteScalar() as long?;

    public string? Text(string sql, params ReadOnlySpan<object?> values) => Bind(sql, values).ExecuteScalar() as string;

    public List<T> Rows<T>(string sql, Func<Row, T> read, params ReadOnlySpan<object?> values)
    {
        using var reader = Bind(sql, values).ExecuteReader();
        var rows = new List<T>();
        while (reader.Read()) rows.Add(read(new(reader)));
        return rows;
    }

    public void Dispose()
    {
        disposed = true;
        foreach (var command in prepared.Values) command.Dispose();
        connection?.Dispose();
    }

    SqliteCommand Bind(string sql, ReadOnlySpan<object?> values)
    {
        ObjectDisposedException.ThrowIf(disposed, this);
        if (!prepared.TryGetValue(sql, out var command))
        {
            prepared[sql] = command = new(sql, connection ??= Open());
            for (int i = 1; i <= values.Length; i++) command.Parameters.Add(new() { ParameterName = $"?{i}" });
        }
        for (int i = 0; i < values.Length; i++) command.Parameters[i].Value = values[i] ?? DBNull.Value;
        return command;
    }

    SqliteConnection Open()
    {
        if (path != null) return new WorldFile(path, failed).Open();
        var memory = WorldFile.Connect(":memory:");
        memory.Open();
        using var schema = new SqliteCommand(Schema.Script, memory);
        schema.ExecuteNonQuery();
        return memory;
    }
}
