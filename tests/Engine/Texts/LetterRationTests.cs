/*
 * Tests how a LetterRation spreads costly new letters over several pictures. PicturesFor plays the
 * part of the drawing: it starts picture after picture, offers the waiting texts each time and
 * counts until all were admitted. The ration keeps what it has learnt between calls, so their
 * order within a test matters.
 */
using Shared;

namespace Engine.Tests;

public sealed class LetterRationTests : StageTest
{
    readonly LetterRation ration = new();
    readonly Fonts fonts;

    public LetterRationTests()
    {
        Game.Stage.Assets.Mount(Baked.Resources);
        Face[] faces = [new(() => Game.Stage.Assets.Find<byte[]>("Fonts/body")!)];
        fonts = new(faces, faces);
    }

    [Fact]
    public void AWindowOfNewLettersTakesSeveralPicturesAndOnlyOneOnceTheyAreKnown()
    {
        TextLayout[] texts = [.. Enumerable.Range(30, 20).Select(size => Edged("gold gold gold gold gold", size))];

        Assert.InRange(PicturesFor(texts), 3, texts.Length);
        Assert.Equal(1, PicturesFor(texts));
        ration.Forget();
        Assert.True(PicturesFor(texts) > 1);
    }

    /// <summary>
    /// These 480 large letters are refused in the first picture and let in with the second, or they
    /// would wait for ever.
    /// </summary>
    [Fact]
    public void ATextDearerThanAnyPictureStillComesInTheSecond() =>
        Assert.Equal(2, PicturesFor(Edged(string.Concat(Enumerable.Repeat("abcdefghijkl", 40)), 40)));

    TextLayout Edged(string text, float size) => new(new(fonts, text, Style.Display), Lettering.Edged, size);

    int PicturesFor(params TextLayout[] texts)
    {
        List<TextLayout> waiting = [.. texts];
        // Stops at 100, so a ration that admits nothing fails the test instead of looping
        // endlessly.
        int pictures = 0;
        // A picture in which nothing waits, as before any window.
        for (ration.NextPicture(); waiting.Count > 0 && pictures < 100; pictures++)
        {
            ration.NextPicture();
            waiting.RemoveAll(ration.Admits);
        }
        return pictures;
    }
}
