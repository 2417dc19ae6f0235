/*
 * Pins the scrambling of texts between client and server. Uploads pass through EncodeInterweaved
 * and depend on a player id and a key, while replies pass through ScrambleReply, which takes
 * neither. Fixed results guard the wire form, and round trips guard both directions.
 */
using ZovFramework;

namespace Shared.Tests;

public class ScramblingTests
{
    const string Key = "SampleKey-for-tests";

    /// <summary>
    /// Id, its length, key and its length are joined and dealt out by turns: "ab" and "xyz" make
    /// ab2xyz3, giving a2y3 and bxz. A $ evens out the shorter text.
    /// </summary>
    [Theory]
    [InlineData("10001", Key, "101SmlKyfrtss9", "005apee-o-et1$")]
    [InlineData("ab", "xyz", "a2y3", "bxz$")]
    [InlineData("a", "b", "ab", "11")]
    public void IdAndKeyAreDealtIntoTwoTextsOfOneLength(string gid, string key, string front, string shifts)
    {
        AABB.Interweave(gid, key, out string t1, out string t2);
        Assert.Equal((front, shifts), (t1, t2));
    }

    [Fact]
    public void TheWireFormsStayWhatShippedClientsKnow()
    {
        string upload = AABB.EncodeInterweaved("""many|{"Imainlv":"12","Sgold":"900"}|reason""", "10001", Key);
        // The digest covers the whole upload, so one changed character shows.
        Assert.Equal("9ea455f2d6f1c37873dff3e30db32082", AABB.MD5(upload));
        Assert.Equal("KEMfFR8QJxFbF1dDUFkdCBZWSWJWXUBcVXtVSR0b", AABB.ScrambleReply("""{"result":1,"time":1700000000}"""));
        Assert.Equal("{83,96,107,109,104,96,69,94,113,36,92,100,102,32,102,86,99,99,97}", AABB.Show(AABB.Secret()));
    }

    [Theory]
    [InlineData("")]
    [InlineData("Grüße @ 世界 | 🐸")]
    public void AnyTextComesBackInBothDirections(string text)
    {
        Assert.Equal(text, AABB.DecodeInterweaved(AABB.EncodeInterweaved(text, "7", Key), "7", Key));
        Assert.Equal(text, AABB.UnscrambleReply(AABB.ScrambleReply(text)));
    }

    [Fact]
    public void ADamagedOrForeignUploadDoesNotDecode()
    {
        string upload = AABB.EncodeInterweaved("many|{}", "10001", Key);
        // Covers missing, tiny, negative and too large numbers after the @ (99999999999 exceeds an
        // int), lost or added characters, and an upload for another id of the same length. Each
        // must give null, not an exception.
        string[] bad =
        [
            "", "@", "@1", "@-5", "@99999999999", upload[1..], upload + "@", upload + "@150", upload[..upload.LastIndexOf('@')],
            AABB.EncodeInterweaved("many|{}", "20001", Key),
        ];
        Assert.All(bad, data => Assert.Null(AABB.DecodeInterweaved(data, "10001", Key)));
    }

    [Fact]
    public void TheDigestDependsOnTextAndPlayer() =>
        Assert.Distinct([AABB.GetMD5Verify("{ä}", "1"), AABB.GetMD5Verify("{ö}", "1"), AABB.GetMD5Verify("{ä}", "2")]);
}
