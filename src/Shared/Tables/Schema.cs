using System.Reflection;

namespace Shared;

/// <summary>Marks the row classes, whatever their key.</summary>
public interface IRow;

/// <summary>The tables and their columns, as the row classes declare them.</summary>
public static class Schema
{
    /// <summary>Reads a table if nobody has yet, and counts its rows.</summary>
    public static int Load(Type table) =>
        (int)typeof(Row<,>).MakeGenericType(Columns(table)[0].FieldType, table).GetMethod("GetNum")!.Invoke(null, null)!;

    public static IReadOnlyList<Type> Tables =>
        field ??= [.. typeof(IRow).Assembly.GetTypes().Where(type => type.IsSealed && type.IsAssignableTo(typeof(IRow)))];

    public static FieldInfo[] Columns(Type row) =>
        [.. row.GetFields(BindingFlags.Public | BindingFlags.Instance).OrderBy(column => column.MetadataToken)];

    /// <summary>What a table's file holds: a dictionary from key to row.</summary>
    public static Type RootOf(Type row) => typeof(Dictionary<,>).MakeGenericType(Columns(row)[0].FieldType, row);
}
