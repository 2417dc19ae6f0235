/*
 * Times single frames in which a label gets new characters. A frame with Latin letters comes
 * first, so that its one-time costs stay out of the first Chinese character. Then come batches
 * from one queue that both letterings share, so no batch is drawn twice.
 */
namespace Benchmarks;

/// <summary>What a text costs whose characters were never drawn before: they are shaped, painted and sent to the card in that frame.</summary>
public static class Letters
{
    const int Chinese = 40, Characters = 100, Texts = 15;

    [Bench("letters")]
    public static IEnumerable<Reading> Measure()
    {
        using var game = Game.Empty();
        var fonts = game.Stage.Fonts = GameFonts.For(Chinese);
        var label = new Text { Wrap = true, Size = 40 }.On(At.Fill());
        _ = new Node("canvas", new Canvas(), label) { Parent = game.Stage.Scene };
        using var driver = new Driver(game);
        driver.Once(() => label.Value = "Warm");
        yield return driver.Time("the first Chinese character, with its font", driver.Once(() => label.Value = "金"));

        // Covers U+4E00 to U+9DFF, as far as the body font has them. Two letterings take 15
        // batches each, so Dequeue throws if there are fewer than 30.
        var unseen = new Queue<char[]>(
            Enumerable.Range(0x4E00, 0x5000).Where(code => fonts.Has(new(code), Style.Body)).Select(code => (char)code).Chunk(Characters));
        foreach (var (name, lettering) in ((string, Lettering)[])[("plain", Lettering.Body), ("edged", Lettering.Edged)])
        {
            label.Lettering = lettering;
            // Sorted, so that index 7 of the 15 times is the median.
            double[] times = [.. Enumerable.Range(0, Texts).Select(_ => driver.Once(() => label.Value = new(unseen.Dequeue()))).Order()];
            yield return driver.Time($"{Characters} unseen characters, {name}", times[Texts / 2]);
        }
    }
}
