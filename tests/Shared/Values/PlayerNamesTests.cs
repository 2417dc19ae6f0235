/*
 * Pins down PlayerNames.Readable by examples: four marks stacked on a letter shrink to two, marks
 * without a letter go, and a name of blanks becomes empty.
 */
namespace Shared.Tests;

public class PlayerNamesTests
{
    [Theory]
    [InlineData("Élodie", "Élodie")]
    [InlineData("พี่น้อง", "พี่น้อง")]
    [InlineData("Mo\u0301\u0302\u0303\u0304b", "Mo\u0301\u0302b")]
    [InlineData("\u0301 \u0301x", " x")]
    [InlineData("Mo\u202E\u200Bb 🐸", "Mob ")]
    [InlineData(" \u2003\u3000", "")]
    [InlineData("\u3164\u115F", "")]
    public void OnlyWhatOthersCanReadIsLeftOfAName(string name, string readable) =>
        Assert.Equal(readable, PlayerNames.Readable(name));
}
