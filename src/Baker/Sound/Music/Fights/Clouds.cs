/*
 * Holds four melodies of eight bars in B flat Lydian, and Compose gives each one a section with
 * its own chords and accompaniment. The lead moves from flute to violins to choir and back to
 * violins, and other tracks double it in the second and last sections. Parts find their instrument
 * by track name, so the names must match the declarations.
 */
using Baker.Sound.Instruments;
using Baker.Sound.Score;

namespace Baker.Sound.Music.Fights;

/// <summary>Chapter 8: gliding from island to island.</summary>
public static class Clouds
{
    /// <summary>
    /// Bar 2 rests on degree 4, the E natural that marks Lydian, over a C chord. The last bar stops
    /// on degree 2 over F, which leaves the phrase open.
    /// </summary>
    const string Theme = $"{Motif.Crank} | 4h. 2q | 3e 4e 5q 1'q. 7e | 6h. 5q | 5e 6e 7q 3'q. 2'e | 1'e 7e 6q 4h | 5q. 4e 3q 5q | 2h. rq";
    /// <summary>
    /// Repeats the first six bars of Theme and changes the last two to settle on degree 1 over B
    /// flat. A change to the shared bars has to be made in both strings.
    /// </summary>
    const string Landing = $"{Motif.Crank} | 4h. 2q | 3e 4e 5q 1'q. 7e | 6h. 5q | 5e 6e 7q 3'q. 2'e | 1'e 7e 6q 4h | 7q. 6e 5q 2q | 1h. rq";
    /// <summary>
    /// The strong notes spell the chords of section B: bar 2, 4 6 2', is E, G, C over C/E.
    /// </summary>
    const string Updraft = "6q. 7e 1'q 6q | 4q 6q 2'h | 7q. 6e 4q 2q | 3h 5q 7q | 1'q. 7e 6q 3q | 4e 5e 6q 2'q 6q | 5h 7q 2'q | 5h. rq";
    /// <summary>
    /// The last bar climbs C, F, A, C over the F chord, which pulls back towards B flat.
    /// </summary>
    const string Islands = "3'h. 2'q | 2'q. 1'e 6q 4q | 5q 7q 3'h | 1'q. 7e 6h | 1e 2e 3q 1'q. 7e | 6e 5e 4q 6q 2'q | 7h 5h | 2q 5q 7q 2'q";

    public static Composition Compose() =>
        new Composition("bgm_fight_8", "Bb4", Mode.Lydian, 136) { RoomSeconds = 2.2, RoomSize = 1.3 }
        .Track("flute", SustainedVoice.Flute, 0, 0.12, 0.4)
        .Track("choir", SustainedVoice.Choir, -5, 0, 0.45)
        .Track("violins", SustainedVoice.Strings, -3, -0.15, 0.4)
        .Track("harp", PluckedString.Harp, -6, 0.35, 0.3)
        .Track("glockenspiel", StruckBar.Glockenspiel, -9, -0.35, 0.4)
        .Track("bass", PluckedString.Bass, -4, 0, 0.05)
        .Track("drums", new Drums(), -5, 0, 0.2)
        .Section("A", "Bb-Gm/Bb C Bb/D Gm7 Dm C7 Bb/F F", s => s
            .Melody("flute", Theme)
            .Harmony("harp", "01234321", 3, 62)
            .Harmony("choir", "x-------", 3, 62)
            .Bass("bass", "R---5---|R---5-A-")
            .Drums("drums", "kick x..x.... / brush ....x... / shaker xoxoxoxo"))
        .Section("A'", "Bb-Gm/Bb C Bb/D Gm7 Dm C7 F Bb", s => s
            .Melody("violins", Landing)
            .Melody("flute", Landing, 0, 0.8)
            .Melody("glockenspiel", Landing, 1, 0.6)
            .Harmony("choir", "x-------", 4, 62)
            .Harmony("harp", "01234321", 3, 62)
            .Bass("bass", "R-R-5-R-|R-R-5-A-")
            .Drums("drums", "kick x..x..x. / snare ....x... / hat xoxoxoxo / crash x.......|........|........|........"))
        .Section("B", "Gm C/E Am Dm Gm C F/A F", s => s
            .Melody("choir", Updraft, 0, 1.1)
            .Harmony("harp", "01232123", 3, 65)
            .Harmony("glockenspiel", "....4.3.", 3, 77, 0.7)
            .Bass("bass", "R-----5-|R---5-A-")
            .Drums("drums", "softkick x.....x. / rim ....x... / shaker xoxoxoxo"))
        .Section("C", "Bb C Dm Gm Bb/D C F F", s => s
            .Melody("violins", Islands, 0, 1.05)
            .Melody("flute", Islands)
            .Harmony("choir", "x-------", 4, 62)
            .Harmony("harp", "01234543", 3, 62)
            .Bass("bass", "R-R-5-R-|R-R-5-A-")
            .Drums("drums", "kick x..x..x. / snare ....x...|....x...|....x...|....x.xx / hat xoxoxoxo / crash x.......|........|........|........"));
}
