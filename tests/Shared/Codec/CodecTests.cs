/*
 * Checks the binary codec: round trips, the layout as .NET's own NrbfDecoder sees it, copies,
 * shared lists and damaged input. Write and Read handle single values and dictionaries, and Read
 * also accepts what WriteTable produced. Sharing is where the ways differ: a table may give equal
 * lists as one instance, whereas DeepCopy must keep them apart so that a copy can be changed.
 */
using System.Formats.Nrbf;

namespace Shared.Tests;

public class CodecTests
{
    [Fact]
    public void PreferencesComeBackAsTheyWere()
    {
        static void Survives<T>(T value) where T : notnull => Assert.Equal(value, Codec.Read<T>(Codec.Write(value)));
        Survives(-7);
        Survives(true);
        // 203 characters but 407 bytes in UTF-8, so a length counted in characters, or kept in a
        // single 7-bit group, would fail here.
        Survives("赛季\n" + new string('é', 200));
        Survives(new Dictionary<string, int> { ["begun"] = 1, [""] = -2 });
        Survives(new Dictionary<string, int>());
        Survives(new HashSet<string> { "b", "a" });
        Survives(new HashSet<string>());
        Survives<int[]>([3, 0, 5]);
        // The stored type must be the one asked for; an int is not converted to bool.
        Assert.Throws<InvalidCastException>(() => Codec.Read<bool>(Codec.Write(1)));
    }

    [Fact]
    public void ATableHasTheLayoutThatOtherReadersOfTheFormatExpect()
    {
        Dictionary<FrameData.FrameEnum, FrameData> table = new() { [FrameData.FrameEnum.LotteryFrame] = new() { LayerIndex = 5 } };
        // The decoder hands out names and raw values without creating the recorded types, so the
        // test sees the layout itself and not what Codec.Read makes of it.
        var root = NrbfDecoder.DecodeClassRecord(new MemoryStream(Codec.Write(table)));
        Assert.Equal(["Version", "Comparer", "HashSize", "KeyValuePairs"], root.MemberNames);
        var pair = (ClassRecord)root.GetArrayRecord("KeyValuePairs")!.GetArray(typeof(KeyValuePair<FrameData.FrameEnum, FrameData>[])).GetValue(0)!;
        var key = pair.GetClassRecord("key")!;
        var row = pair.GetClassRecord("value")!;
        Assert.Equal(("FrameData+FrameEnum", 3, "FrameData"), (key.TypeName.FullName, key.GetInt32("value__"), row.TypeName.FullName));
        Assert.Equal("NQ==", row.GetClassRecord("LayerIndex")!.GetString("Xvalue`1+InternalData"));
    }

    [Fact]
    public void ADeepCopySharesNothingNotEvenEqualValues()
    {
        var original = new DropData { DropID = 1, IDArray = [7, 7, null!] };
        var copy = Codec.DeepCopy(original);
        // Both elements hold 7. Changing the first must reach neither the original nor its equal
        // neighbour in the copy.
        copy.IDArray[0].Value = 8;
        Assert.Equal((7, 7), (original.IDArray[0].Value, copy.IDArray[1].Value));
        Assert.Null(copy.IDArray[2]);
        Assert.Null(copy.NumArray);
    }

    [Fact]
    public void ATableSharesEqualListsButACopyOfItsRowDoesNot()
    {
        Xint[][] lists = [[7, 8], [7, 8], [null!], [new(null)], []];
        var table = lists.Index().ToDictionary(list => list.Index, list => new DropData { IDArray = list.Item, NumArray = [7, 8] });
        var rows = Codec.Read<Dictionary<int, DropData>>(Codec.WriteTable(table));
        // One instance serves equal lists even across different rows and different fields.
        Assert.Same(rows[0].IDArray, rows[1].NumArray);

        var copy = Codec.DeepCopy(rows[0]);
        // In the table IDArray and NumArray of this row are the same array; the copy must have
        // split them, or NumArray would now begin with 1.
        copy.IDArray[0] = 1;
        Assert.Equal(7, copy.NumArray[0].Value);
        // A null element prints as "none", an element holding null as "0", and an empty list as
        // nothing, so the three stay distinct after reading.
        Assert.Equal(["7 8", "7 8", "none", "0", ""], rows.Values.Select(row => string.Join(' ', row.IDArray.Select(id => id?.ToString() ?? "none"))));
    }

    [Fact]
    public void NoDamageGivesAnyErrorButTheTwoThatCallersKnow()
    {
        byte[] sound = Codec.WriteTable(
            new Dictionary<int, ItemData> { [1] = new() { Name = "a", MinID = 1, MaxID = 1, IconArray = ["a", "b"] }, [2] = new() });
        for (int place = 0; place < sound.Length; place++)
        {
            // A table cut off at any place, even before its first byte, must give
            // InvalidDataException.
            Assert.Throws<InvalidDataException>(() => Codec.ReadTable(sound[..place]));
            foreach (byte noise in (byte[])[0, 1, 2, 9, 14, 127, 255])
            {
                var error = Record.Exception(() => Codec.Read<Dictionary<int, ItemData>>([.. sound[..place], noise, .. sound[(place + 1)..]]));
                // No error is fine too: the noise may equal the byte it replaces, or merely change
                // a stored value.
                Assert.True(error is null or InvalidDataException or InvalidCastException, $"{noise} at {place}: {error}");
            }
        }
    }
}
