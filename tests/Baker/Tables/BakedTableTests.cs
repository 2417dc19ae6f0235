/*
 * Reads baked tables back and checks their cells, the cost of a look-up and the results of stored
 * formulas. The first test bakes from the content files and compares both sides as lines of text,
 * and the others ask the game's own classes.
 */
using System.Collections;
using System.Text.Json;
using Baker.Tables;
using ZovGame;

namespace Baker.Tests;

/// <summary>The tables as the build has baked them, asked as the game asks.</summary>
public class BakedTableTests
{
    [Fact]
    public void EveryTableComesBackWithEveryCellInItsOrder()
    {
        var content = new Content(TableBaker.ReadFile);
        // Zip stops at the shorter side and pairs by position, so the count guards against an
        // empty or shortened schema that would pass unnoticed.
        Assert.Equal(109, Schema.Tables.Count);
        foreach (var (table, file) in Schema.Tables.Zip(TableBaker.Bake(content)))
            Assert.Equal(Spelled(content[table]), Spelled((IDictionary)Codec.ReadTable(file.Bytes)));
    }

    [Fact]
    public void ALookUpAndItsValuesAllocateNothing()
    {
        static float Read() => CreatureData.GetData(6001)!.HPScale + Con.Float(Con.HitEnergy)
            + (FrameData.Get(FrameData.FrameEnum.HomeUI).LayerIndex == 1 ? 1 : 0);
        // The first call pays for loading and compiling, so that the second one is measured alone.
        float first = Read();
        long before = GC.GetAllocatedBytesForCurrentThread();
        float second = Read();
        long after = GC.GetAllocatedBytesForCurrentThread();
        Assert.Equal((first, before), (second, after));
    }

    [Fact]
    public void StoredFormulasTakeTheirLettersInOrder()
    {
        Assert.Equal("a*POW(b,x-1)*f", MathFormulaData.Get(1).Formula);
        Assert.Equal(2.5 * 8 * 3, CalculateTool.CalculateFormula(4, 1, [2.5f, 2], true, 3));
        // The sixth entry, 7, is the f of the formula and takes precedence over the 3 that filled
        // in above: 2.5 * 2^3 * 7 = 140.
        Assert.Equal(2.5 * 8 * 7, CalculateTool.CalculateFormula(4, 1, [2.5f, 2, 0, 0, 0, 7], true, 3));
        Assert.Equal((int)(100 * 1.03 * 1.45 * 1.2), (int)CalculateTool.CalculateCE(Con.Int(Con.FormulaID_CE), [1, 3, 2]));
    }

    /// <summary>
    /// One line per cell, with key and column, so a failed comparison points at the cell; the order
    /// of rows counts as well.
    /// </summary>
    static IEnumerable<string> Spelled(IDictionary table) =>
        from key in table.Keys.Cast<object>()
        let row = table[key]!
        from column in Schema.Columns(row.GetType())
        select $"{key} {column.Name} {JsonSerializer.Serialize(column.GetValue(row))}";
}
