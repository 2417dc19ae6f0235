/*
 * Tests measuring, line breaking, markup and the drawing of letters with the real fonts. Most
 * tests hang a Text of size 40 through Label and look at its size or its lines; LinesOf turns the
 * layout back into a string with a bar between lines. The constructor must mount the assets before
 * a face is used, since faces read their bytes only on demand.
 */
using Shared;

namespace Engine.Tests;

public sealed class TextTests : StageTest
{
    /// <summary>
    /// Shared by all tests, though each has its own stage: FaceOf looks up the current stage only
    /// when the bytes are needed.
    /// </summary>
    static readonly Face[] Faces = [.. new[] { "body", "latin", "thai", "simplified" }.Select(FaceOf)];

    public TextTests()
    {
        Game.Stage.Assets.Mount(Baked.Resources);
        Game.Stage.Fonts = new(Faces, Faces);
        Game.Stage.Icons = _ => Sprite.Placeholder;
    }

    /// <summary>
    /// Vowel signs, tone marks and combining accents sit above or below their letter, so the text
    /// must be as wide as its bare letters, to within 1.
    /// </summary>
    [Theory]
    [InlineData("ที่นี่", "ทน")]
    [InlineData("Vie\u0323\u0302t", "Viet")]
    [InlineData("<color=#FF0000>gold</color>", "gold")]
    public void MarksAndTagsTakeNoRoom(string text, string bare) => Assert.Equal(Label(bare).Needs.X, Label(text).Needs.X, 1f);

    /// <summary>
    /// A bar in the expected text marks where a new line begins. Spaces, line feeds and zero-width
    /// spaces stay at the end of the line they close, so the empty line of "a\n\nb" holds just its
    /// line feed.
    /// </summary>
    [Theory]
    [InlineData("one two three", 170, "one two |three")]
    [InlineData("a\n\nb", 999, "a\n|\n|b")]
    [InlineData("its -wal", 110, "its |-wal")]
    [InlineData("Check-in", 130, "Check-|in")]
    [InlineData("金币金币，英雄", 165, "金币金|币，英雄")]
    [InlineData("このチームが順位を守る", 290, "このチームが|順位を守る")]
    [InlineData("金貨とダイヤモンド", 250, "金貨と|ダイヤモンド")]
    [InlineData("毎日のお茶", 170, "毎日の|お茶")]
    [InlineData("あいうえきょう", 210, "あいうえ|きょう")]
    [InlineData("เครื่องจักรเหรียญทอง", 240, "เครื่องจักร|เหรียญทอง")]
    [InlineData("กระเช้า\u200Bอาทิตย์", 200, "กระเช้า\u200B|อาทิตย์")]
    [InlineData("ที่\u200Bระหว่าง", 135, "ที่\u200B|ระหว่าง")]
    [InlineData("คณะ\u200Bเรา\u200Bเอง ดู\u200Bจบ", 250, "คณะ\u200Bเรา\u200Bเอง |ดู\u200Bจบ")]
    public void LinesEndWhereTheScriptAllowsIt(string text, float width, string expected) => Assert.Equal(expected, LinesOf(Label(text, width, wrap: true)));

    /// <summary>
    /// The first text breaks after its sentence although more would fit. In the second, a break
    /// after "Oh," would leave a stub, so the line goes on.
    /// </summary>
    [Theory]
    [InlineData("I get on with all. From afar.", 470, "I get on with all. |From afar.")]
    [InlineData("Oh, one two three four five", 470, "Oh, one two |three four five")]
    [InlineData("金币金币。金币金币金币。", 370, "金币金币。|金币金币金币。")]
    public void BalancedLinesEndWithAPhraseUnlessThatLeavesAStub(string text, float width, string expected)
    {
        var label = Label(text, width, wrap: true);
        label.Balanced = true;
        Assert.Equal(expected, LinesOf(label));
    }

    [Theory]
    [InlineData("a", 1)]
    [InlineData("ä", 3)]
    [InlineData("Ü", 3)]
    [InlineData("ê", 2)]
    [InlineData("î", 2)]
    public void AccentsOfHeavyLettersStandFree(string letter, int pieces)
    {
        // Swelling makes the strokes heavier, which could close the gap between a letter and its
        // accent.
        Game.Stage.Fonts = new(Faces, [FaceOf("display").Swelled(0.062f)]);
        Game.Stage.Resize(new(120));
        Hang(new Canvas { Design = new(120) }, new RoundFill { Color = Color.Hex(0) },
            new Text { Value = letter, Size = 80, Lettering = Lettering.Display }.On(At.Fill()));

        using var picture = Game.Pixels();
        HashSet<(int X, int Y)> lit =
            [.. from x in Enumerable.Range(0, 120) from y in Enumerable.Range(0, 120) where picture.GetPixel(x, y).Red > 60 select (x, y)];

        // Counts connected pieces: Erase is true only for the first pixel of a piece and removes
        // the rest with it, so "ä" gives a body and two dots, 3. It runs over a copy because the
        // set shrinks meanwhile.
        Assert.Equal(pieces, lit.ToArray().Count(Erase));

        bool Erase((int X, int Y) at)
        {
            if (!lit.Remove(at)) return false;
            // Only the four direct neighbours belong together; pixels that touch at a corner count
            // as separate pieces.
            foreach (var (x, y) in new[] { (1, 0), (-1, 0), (0, 1), (0, -1) }) Erase((at.X + x, at.Y + y));
            return true;
        }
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
        // Holds a stray bracket, a known tag around "5", an unknown tag and an icon. Four spans
        // must come out, and the colour must end with its tag.
        const string Text = "<<color=#00FF00>5</color><b><sprite name=\"coin\">";
        var spans = Markup.Parse(Text);

        Assert.Equal(["<", "5", "<b>"], spans.Take(3).Select(span => Text.Substring(span.Start, span.Length)));
        Assert.Equal([null, Color.Hex(0x00FF00), null, null], spans.Select(span => span.Color));
        Assert.Equal("coin", spans[3].Sprite);
    }

    /// <summary>
    /// "reddish" begins with a known name but isn't one, so the whole tag stays as text.
    /// </summary>
    [Theory]
    [InlineData("<color=red>9</color>", "9", true)]
    [InlineData("<color=reddish>9", "<color=reddish>9", false)]
    public void AColorCanBeNamed(string text, string shown, bool colored)
    {
        var span = Assert.Single(Markup.Parse(text));
        Assert.Equal((shown, colored), (text.Substring(span.Start, span.Length), span.Color != null));
    }

    /// <summary>
    /// A lone surrogate must neither throw nor vanish: the text is wider than without it, so
    /// something stands in its place.
    /// </summary>
    [Fact]
    public void HalfACharacterDoesNoHarm() => Assert.True(Label("a\uD83Db").Needs.X > Label("ab").Needs.X);

    static Face FaceOf(string name) => new(() => Stage.Current.Assets.Find<byte[]>($"Fonts/{name}")!);

    /// <summary>
    /// Letters whose carets have the same height form a line. GroupBy keeps the order of first
    /// appearance, so lines come out in reading order.
    /// </summary>
    static string LinesOf(Text label) =>
        string.Join('|', label.Value.Index().GroupBy(letter => label.Lines.CaretAt(letter.Index).Y)
            .Select(line => string.Concat(line.Select(letter => letter.Item))));

    Text Label(string value, float width = 1000, bool wrap = false) =>
        Hang(At.Centre(width, 400), new Text { Value = value, Size = 40, Wrap = wrap }).Get<Text>()!;
}
