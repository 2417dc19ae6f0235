/*
 * Sends malformed, oversized and out-of-range requests and checks that the server answers with a
 * result code instead of failing or half obeying. The table of requests feeds one theory, while
 * the signed uploads have their own, because there the stored document must also stay as it was.
 * The last tests cover request numbers and the length of a board.
 */
namespace Server.Tests;

public class HostileInputTests
{
    /// <summary>
    /// An entry for a defending lineup that the rows below spoil in one respect at a time: another
    /// id, or five entries at once.
    /// </summary>
    const string Hero = """{"id":6001,"lv":1,"star":1,"equip1":0,"equip2":0,"equip3":0,"artifact1":0,"artifact2":0,"od":1,"pos":1}""";

    /// <summary>
    /// Path, body and expected code. The body is an object because one row needs raw bytes: 0xFF
    /// never occurs in UTF-8, so no string could carry it. 4294967297 is 2^32 + 1, which would pass
    /// for a single draw if it were cut to 32 bits.
    /// </summary>
    public static TheoryData<string, object, int> Requests => new()
    {
        { "../../etc/passwd", "{}", -3 },
        { "time", "", -3 },
        { "time", "[]", -3 },
        { "time", "{\"a\":", -3 },
        { "time", $"{{\"a\":{new string('[', 5000)}", -3 },
        { "time", $"{{\"a\":\"{new string('x', 70_000)}\"}}", -3 },
        { "user/login", "{}", -4001 },
        { "user/login", """{"Sdid":""}""", -4001 },
        { "user/login", """{"Sdid":7}""", -4001 },
        { "user/getall", "null", -4001 },
        { "user/get", """{"target":"\ud800"}""", -3 },
        { "user/get", """{"target\ud800":"a"}""", -3 },
        { "user/get", (byte[])[.. "{\"target\":\""u8, 0xFF, .. "\"}"u8], -3 },
        { "user/setmany", """{"data":{}}""", -3 },
        { "user/setmany", """{"data":"@1@2@three"}""", -3002 },
        { "user/bind_fb", """{"fbid":"somebody's device","sdid":"device"}""", -3 },
        { "user/mail_operate", """{"operation":"BURN","target":[1]}""", -3 },
        { "user/mail_operate", """{"operation":"USE","target":["1"]}""", -3 },
        { "user/card/draw", """{"times":10,"free":true}""", -3 },
        { "user/card/draw", """{"times":-1,"free":false}""", -3 },
        { "user/card/draw", """{"times":1.5,"free":false}""", -3 },
        { "user/card/draw", """{"times":4294967297,"free":false}""", -3 },
        { "user/card/draw", """{"times":1,"free":"true"}""", -3 },
        { "user/tower_score_set", """{"tower":"Universal","score":1,"hero_id":[],"hero_lv":[]}""", -3 },
        { "user/tower_score_set", """{"tower":"Fire","score":2147483647,"hero_id":[],"hero_lv":[]}""", -3 },
        { "user/tower_rank_get", """{"tower":"' OR 1=1 --"}""", -3 },
        { "tower_top", """{"tower":"Fire","start":0,"end":3,"show_team":true}""", -3 },
        { "pvp/top", """{"start":5,"end":4}""", -3 },
        { "pvp/defend", """{"Spowerdefence":"lots","Lineup":[]}""", -3 },
        { "pvp/defend", """{"Spowerdefence":"1","Lineup":[null]}""", -3 },
        { "pvp/defend", $$"""{"Spowerdefence":"1","Lineup":[{{Hero.Replace("6001", "6301")}}]}""", -3 },
        { "pvp/defend", $$"""{"Spowerdefence":"1","Lineup":[{{string.Join(',', Enumerable.Repeat(Hero, 5))}}]}""", -3 },
        { "pvp/battle/upload", """{"result":1}""", -3 },
        { "pvp/claim", """{"season":-1}""", -2 },
        { "error", """{"code":-21}""", -21 },
    };

    /// <summary>
    /// With discovery enumeration off, the rows are read when the test runs, so the huge bodies
    /// need not be serialised into test cases.
    /// </summary>
    [Theory, MemberData(nameof(Requests), DisableDiscoveryEnumeration = true)]
    public void ABadRequestGetsACodeAndASentence(string path, object body, int code)
    {
        using var world = new World();
        var reply = world.Login().Ask(path, body);
        Assert.Equal(code, reply.Int("result"));
        // A capital, 10 to 100 characters and a full stop, so 12 to 102 in all.
        Assert.Matches(@"^[A-Z].{10,100}\.$", reply.Text("detail"));
    }

    /// <summary>
    /// The signature is good, so the refusal has to come from the content. Most rows also carry a
    /// sound Sgold of 2, which must not slip through.
    /// </summary>
    [Theory]
    [InlineData("""few|{"Sgold":"2"}""")]
    [InlineData("""many|["Sgold"]""")]
    [InlineData("""many|{"Sgold":"2",""")]
    [InlineData("""many|{"Sgold":"2","Oteam":[1]}""")]
    [InlineData("""many|{"Sgold":"2","Sname":null}""")]
    [InlineData("""many|{"Sgold":"2","":"x"}""")]
    [InlineData("""many|{"Sgold":"2","S\udc00":"x"}""")]
    public void AWellSignedUploadWithAFlawIsRefusedWhole(string upload)
    {
        using var world = new World();
        var player = world.Login();
        player.Save(new { Sgold = "1" });
        Assert.Equal(-3, player.Result("user/setmany", player.Sign(upload)));
        // Comparing all the values shows both that Sgold kept its 1 and that no other key was
        // added.
        Assert.Equal(["1"], player.Document().Values);
    }

    [Fact]
    public void ARequestNumberMustBeANumberAndBelongToOneRequest()
    {
        using var world = new World();
        var player = world.Login();
        player.Get("user/card/draw", new { times = 1, free = true }, number: 1);
        // Number 1 already belongs to the draw, so another path may not use it.
        Assert.Equal([-3, -3], [player.Result("pvp/rankup", number: 1), player.Result("time", number: -1)]);
    }

    [Fact]
    public void ABoardIsNeverLongerThanAHundredPlaces()
    {
        using var world = new World();
        // An end beyond the board is cut to 100 places, not refused.
        Assert.Equal(100, world.Login().Get("pvp/top", new { start = 1, end = int.MaxValue }).List("rankers").Length);
    }
}
