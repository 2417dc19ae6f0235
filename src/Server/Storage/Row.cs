/*
 * Holds no values itself: each call asks the shared reader, so a Row kept past the reader's next
 * step no longer shows its old row.
 */
using System.Text.Json;
using Microsoft.Data.Sqlite;

namespace Server;

/// <summary>The current row of a query, by column number.</summary>
readonly struct Row(SqliteDataReader reader)
{
    public int Int(int column) => reader.GetInt32(column);

    public long Long(int column) => reader.GetInt64(column);

    public bool Bool(int column) => reader.GetBoolean(column);

    public string Text(int column) => reader.GetString(column);

    /// <summary>
    /// The column holds a JSON array as text: NULL gives null, [] an empty array.
    /// </summary>
    public T[]? List<T>(int column) => reader.IsDBNull(column) ? null : JsonSerializer.Deserialize<T[]>(Text(column));
}
