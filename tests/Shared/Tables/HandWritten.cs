/*
 * Builds a serialized dictionary of two suits by hand, as input for the tests of tables. Suits
 * lists the records in stream order and Bytes turns them into binary. Records refer to others by
 * number, often before these appear: suit 9 points at array 8, whose four entries are record 10,
 * two nulls and record 11. Both suits share text 9, and SuitData is described twice with different
 * columns.
 */
namespace Shared.Tests;

/// <summary>A file of suits, record by record, arranged in all the ways that our own writer does not use.</summary>
static class HandWritten
{
    /// <summary>
    /// The width matters as much as the value: these codes are single bytes, whereas the uncast
    /// numbers in Suits go out as four-byte ints, so the count after Nulls needs its cast.
    /// </summary>
    const byte Header = 0, SameClass = 1, SystemClass = 4, Class = 5, Text = 6, Array = 7, Typed = 8, Reference = 9, End = 11, Library = 12, Nulls = 13;
    const byte IsPrimitive = 0, IsText = 1, IsObject = 2, IsSystemClass = 3, IsClass = 4, Int32 = 8, OneDimension = 0;
    /// <summary>
    /// SuitData is said to live in an assembly called Elsewhere, yet the tests expect rows of the
    /// program's own SuitData.
    /// </summary>
    const string Arguments = "[[System.Int32, mscorlib, Version=4.0.0.0],[SuitData, Elsewhere, Version=0.0.0.0]]";
    const string Pair = "System.Collections.Generic.KeyValuePair`2" + Arguments;

    /// <summary>Suit 9 has all columns and one too many; suit <paramref name="secondKey"/> has only its name.</summary>
    public static byte[] Suits(int secondKey = 4, string extraClass = "Xbool", string attributeClass = "Xint") => Bytes(
        Header, 1, -1, 1, 0,
        SystemClass, 1, "System.Collections.Generic.Dictionary`2" + Arguments, 4, "Version", "Comparer", "HashSize", "KeyValuePairs",
        IsPrimitive, IsObject, IsPrimitive, IsSystemClass, Int32, Int32, Pair + "[]", 2, Reference, 2, 3, Reference, 3,
        SystemClass, 2, "System.Collections.Generic.GenericEqualityComparer`1[[System.Int32, mscorlib]]", 0,
        Array, 3, OneDimension, 1, 2, IsSystemClass, Pair,
        SystemClass, -4, Pair, 2, "key", "value", IsPrimitive, IsObject, Int32, 9, Reference, 6,
        SameClass, -5, -4, secondKey, Reference, 7,
        Library, 20, "Elsewhere, Version=0.0.0.0",
        Class, 6, "SuitData", 4, "AttrArray", "Retired", "Name", "SuitID", IsObject, IsObject, IsText, IsObject, 20,
        Reference, 8, Reference, 12, Text, 9, "Sunday best", Typed, Int32, 9,
        Class, 7, "SuitData", 1, "Name", IsText, 20, Reference, 9,
        Array, 8, OneDimension, 1, 4, IsClass, attributeClass, 20, Reference, 10, Nulls, (byte)2, Reference, 11,
        Class, 10, attributeClass, 1, "Xvalue`1+InternalData", IsText, 20, Text, 13, "NQ==",
        SameClass, 11, 10, Reference, 13,
        Class, 12, extraClass, 0, 20,
        End);

    /// <summary>
    /// A part must be a byte, int or string: its boxed type picks the overload, and a string gets
    /// its length in front.
    /// </summary>
    static byte[] Bytes(params object[] parts)
    {
        var stream = new MemoryStream();
        using var writer = new BinaryWriter(stream);
        foreach (object part in parts)
            switch (part)
            {
                case byte code: writer.Write(code); break;
                case int number: writer.Write(number); break;
                case string text: writer.Write(text); break;
            }
        return stream.ToArray();
    }
}
