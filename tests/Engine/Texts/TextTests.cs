using Shared;

namespace Engine.Tests;

public sealed class TextTests : StageTest
{
    static readonly Face[] Faces = [.. new[] { "body", "latin", "thai", "simplified" }.Select(name => new Face(() => Stage.Current.Assets.Find<byte[]>($"Fonts/{name}")!))];

    public TextTests()
    {
        Game.Stage.Assets.Mount(Baked.Resources);
        Game.Stage.Fonts = new(Faces, Faces);
        Game.Stage.Icons = _ => Sprite.Placeholder;
    }

    [Theory]
    [InlineData("ที่นี่", "ทน")]
    [InlineData("Vie\u0323\u0302t", "Viet")]
    [InlineData("<color=#FF0000>gold</color>", "gold")]
    public void MarksAndTagsTakeNoRoom(string text, string bare) => Assert.Equal(Label(bare).Needs.X, Label(text).Needs.X, 1f);

    [Theory]
    [InlineData("one two three", 170, "one two |three")]
    [InlineData("a\n\nb", 999, "a\n|\n|b")]
    [InlineData("金币金币，英雄", 165, "金币金|币，英雄")]
    [InlineData("เครื่องจักรเหรียญทอง", 240, "เครื่องจักร|เหรียญทอง")]
    [InlineData("กระเช้า\u200Bอาทิตย์", 200, "กระเช้า\u200B|อาทิตย์")]
    public void LinesEndWhereTheScriptAllowsIt(string text, float width, string expected)
    {
        var label = Label(text, width, wrap: true);

        var lines = Enumerable.Range(0, text.Length).GroupBy(index => label.Lines.CaretAt(index).Y).Select(line => string.Concat(line.Select(index => text[index])));

        Assert.Equal(expected, string.Join('|', lines));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void ALongWordShrinksInsteadOfRunningOverOrBeingTorn(bool wrap)
    {
        var lines = Label("Heldenausrüstung", 220, wrap).Lines;

        Assert.Equal(1, lines.LineCount);
        Assert.InRange(lines.Width, 200, 220.5f);
    }

    [Fact]
    public void WhatIsNoKnownTagIsText()
    {
        const string Text = "<<color=#00FF00>5</color><b><sprite name=\"coin\">";
        var spans = Markup.Parse(Text);

        Assert.Equal(["<", "5", "<b>"], spans.Take(3).Select(span => Text.Substring(span.Start, span.Length)));
        Assert.Equal([null, Color.Hex(0x00FF00), null, null], spans.Select(span => span.Color));
        Assert.Equal("coin", spans[3].Sprite);
        Assert.Single(Markup.Parse(Markup.Escape(Text)));
    }

    [Fact]
    public void HalfACharacterDoesNoHarm() => Assert.True(Label("a\uD83Db").Needs.X > Label("ab").Needs.X);

    Text Label(string value, float width = 1000, bool wrap = false) =>
        Hang(At.Centre(width, 400), new Text { Value = value, Size = 40, Wrap = wrap }).Get<Text>()!;
}
