namespace Client.Tests;

public sealed class GameFontsTests
{
    [Fact]
    public void EveryCharacterOfEveryTextHasAGlyph()
    {
        using var game = Game.Empty();
        string content = Path.Combine(Baked.Folder, "..", "content");
        string[] files = [Path.Combine(content, "texts.csv"), .. Directory.GetFiles(Path.Combine(content, "languages"), "*.csv")];

        var missing = files.SelectMany(file => File.ReadAllText(file).EnumerateRunes()).Distinct()
            .Where(rune => !System.Text.Rune.IsControl(rune) && !Enum.GetValues<Style>().All(style => game.Stage.Fonts.Has(rune, style)));

        Assert.Empty(missing);
    }
}
