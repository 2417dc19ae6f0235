namespace Client.Tests;

public sealed class JsonTests
{
    [Theory]
    [InlineData("2147483647", JsonKind.Int)]
    [InlineData("2147483648", JsonKind.Long)]
    [InlineData("639348336000000001", JsonKind.Long)]
    [InlineData("120.0", JsonKind.Real)]
    [InlineData("0.30000000000000004", JsonKind.Real)]
    [InlineData("1E+300", JsonKind.Real)]
    [InlineData("\"\\\"Zoë\\\" <金>\\n\"", JsonKind.Text)]
    [InlineData("[\"\",null,[]]", JsonKind.List)]
    [InlineData("{\"z\":true,\"a\":{}}", JsonKind.Object)]
    [InlineData("", JsonKind.Empty)]
    public void ATextKeepsItsKindAndComesBackUnchanged(string text, JsonKind kind)
    {
        var node = Json.Parse(text);
        Assert.Equal((kind, text), (node.Kind, node.ToString()));
    }

    [Theory]
    [InlineData("{\"a\":")]
    [InlineData("1e999")]
    [InlineData("\"\\ud800\"")]
    public void WhateverCannotBeReadFailsInOneWay(string text) => Assert.ThrowsAny<System.Text.Json.JsonException>(() => Json.Parse(text));

    [Fact]
    public void IntegersConvertIntoEachOtherAndIntoNothingElse()
    {
        Assert.Equal(5, JsonTools.Convert<int>((1L << 32) + 5));
        Assert.Equal(-1L, JsonTools.Convert<long>(-1));
        Assert.Throws<InvalidCastException>(() => JsonTools.Convert<double>(1));
        Assert.Throws<InvalidCastException>(() => JsonTools.Convert<int>(1.0));
        Assert.Throws<InvalidCastException>(() => JsonTools.Convert<int>(true));
        Assert.Throws<InvalidCastException>(() => JsonTools.Convert<string>(1));
    }

    [Theory]
    [InlineData("{}", "a/b/c", """{"a":{"b":{"c":9}}}""")]
    [InlineData("{}", "a/3/c", """{"a":{}}""")]
    [InlineData("""{"a":1,"b":2}""", "a", """{"a":9,"b":2}""")]
    [InlineData("""{"a":[1,2,3]}""", "a/2", """{"a":[1,2,9]}""")]
    [InlineData("""{"a":[1,2,3]}""", "a/3", """{"a":[1,2,3]}""")]
    [InlineData("""{"a":[1,2,3]}""", "a/-1", """{"a":[1,2,3]}""")]
    [InlineData("""{"a":[{}]}""", "a/x/b", """{"a":[{}]}""")]
    [InlineData("""{"a":[{}]}""", "a/0/b", """{"a":[{"b":9}]}""")]
    public void WritingMakesMissingObjectsButNoListElements(string before, string path, string after)
    {
        var root = Json.Parse(before);
        JsonTools.Set(root, path, 9);
        Assert.Equal(after, root.ToString());
    }

    [Theory]
    [InlineData("list/1", 8)]
    [InlineData("list/2", -1)]
    [InlineData("list/x", -1)]
    [InlineData("nothing", -1)]
    [InlineData("missing/deep", -1)]
    public void ReadingGivesTheDefaultWhereThereIsNoNode(string path, int value) =>
        Assert.Equal(value, JsonTools.Get(Json.Parse("""{"list":[7,8],"nothing":null}"""), path, -1));

    [Fact]
    public void ARecordIgnoresUnknownMembersAndStoresNothingThatItComputes()
    {
        var stack = Json.Parse("""{"ID":2000,"id":1,"Value":99,"extra":[1]}""").To<ItemObj>();
        Assert.Equal("""{"ID":2000,"_value":0}""", Json.From(stack).ToString());
    }
}
