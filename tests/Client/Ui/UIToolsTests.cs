/*
 * Checks the helpers that turn numbers into text, measure names and write the path of a node.
 * Separators depend on the current language, so the language test switches it before formatting.
 */
namespace Client.Tests;

public class UIToolsTests
{
    /// <summary>
    /// From "aa" on, each unit is a thousand times the last: 10^19 is "10 aa", so "aa" is 10^18;
    /// "az" lies 25 units higher at 10^93, and "ba" follows at 10^96. Digits beyond the unit are
    /// cut: 999999 gives "999 K".
    /// </summary>
    [Theory]
    [InlineData(0, 0, "0")]
    [InlineData(1, 0, "1 ")]
    [InlineData(9999, 0, "9,999 ")]
    [InlineData(10000, 0, "10 K")]
    [InlineData(999999, 0, "999 K")]
    [InlineData(1, 6, "1,000 K")]
    [InlineData(9999999, 0, "9 M")]
    [InlineData(1, 18, "1,000 T")]
    [InlineData(1, 19, "10 aa")]
    [InlineData(1, 94, "10 az")]
    [InlineData(1, 97, "10 ba")]
    public void BigNumbersKeepTwoToFourDigits(int digits, int zeros, string text)
    {
        using var game = Game.Empty();

        Assert.Equal(text, UITools.ShowBigNumber(digits * BigInteger.Pow(10, zeros)));
    }

    /// <summary>
    /// Rounding keeps up to two decimals on small values and writes no thousands separator; cutting
    /// drops the fraction and does write one.
    /// </summary>
    [Theory]
    [InlineData(1234.9, "1235", "1,234")]
    [InlineData(12.7, "13", "12")]
    [InlineData(0.456, "0.46", "0")]
    public void PlainNumbersAreRoundedOrCut(double value, string rounded, string cut)
    {
        using var game = Game.Empty();

        Assert.Equal((rounded, cut), (UITools.ShowNumber(value), UITools.ShowIntNumber(value)));
    }

    /// <summary>
    /// The escapes are the no-break space and its narrow form, which can't be told from a plain
    /// space by eye.
    /// </summary>
    [Theory]
    [InlineData("ja", "2,278 K", "0.46", "12.5%")]
    [InlineData("de", "2.278 K", "0,46", "12,5\u00A0%")]
    [InlineData("fr", "2\u00A0278 K", "0,46", "12,5\u202F%")]
    public void NumbersHaveTheSeparatorsOfTheLanguage(string language, string big, string small, string share)
    {
        const int AttackBonus = 2;
        using var game = Game.Empty();

        LocalModule.Instance.SetDicByLanguage(Sitting.Languages[language]);

        Assert.Equal((big, small), (UITools.ShowBigNumber(2_278_000), UITools.ShowNumber(0.456)));
        Assert.Contains(share, AttribTools.GetAttrDescWithParam(AttackBonus, 0.125f, ""));
    }

    /// <summary>
    /// "Bo勇者" is 1 + 1 + 2 + 2 = 6. Kana and Hangul count one each, and the emoji counts two
    /// because it takes two UTF-16 units.
    /// </summary>
    [Theory]
    [InlineData("Bo勇者", 6)]
    [InlineData("かな한", 3)]
    [InlineData("😀", 2)]
    public void OnlyIdeographsCountDouble(string name, int length) => Assert.Equal(length, UITools.GetStringLen(name));

    /// <summary>
    /// A layer's name is left out of the path, while any other top node, like "Canvas", is kept.
    /// </summary>
    [Theory]
    [InlineData("layer2", "Bag/Close")]
    [InlineData("Canvas", "Canvas/Bag/Close")]
    public void ATriggerPathBeginsBelowTheLayerOrTheScene(string top, string path)
    {
        using var game = Game.Empty();
        var close = new Node("Close");
        new Node(top, new Node("Bag", close)).Parent = game.Stage.Scene;
        Assert.Equal(path, UITools.GetTriggerPath(close));
    }
}
