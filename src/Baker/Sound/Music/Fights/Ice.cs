/*
 * Builds the piece "bgm_fight_3" with three beats to the bar, so tunes must add up to six eighths
 * a bar and step patterns have six characters instead of eight. Compose sets the metre before
 * adding tracks and sections. Six sections of eight bars draw on four tunes, with Home and Glide
 * each heard in two of them. Instruments are looked up by the names given to Track, so both places
 * must agree.
 */
using Baker.Sound.Instruments;
using Baker.Sound.Score;

namespace Baker.Sound.Music.Fights;

/// <summary>Chapter 3: a fast skating waltz; the only piece in three.</summary>
public static class Ice
{
    /// <summary>
    /// The family motif lasts eight eighths and can't be inserted here. It's recast instead: 1e 2e
    /// 3q 6q fills the first bar with 1+1+2+2 = 6, and the 5 moves to the next.
    /// </summary>
    const string Theme = "1e 2e 3q 6q | 5q 4e 3e 2q | 2e 3e 4q 7q | 6q 5e 4e 3q | 3e 4e 5q 1'q | 7q 6e 5e 4q | 2q 4q 6q | 5h.";
    /// <summary>
    /// Repeats the first six bars of Theme by hand, so a change there belongs in both. Inside this
    /// class the name means this string, not the class Home.
    /// </summary>
    const string Home = "1e 2e 3q 6q | 5q 4e 3e 2q | 2e 3e 4q 7q | 6q 5e 4e 3q | 3e 4e 5q 1'q | 7q 6e 5e 4q | 4q 6q 2'q | 1'h.";
    /// <summary>
    /// Used in B and B' over the same chords, which are typed out twice; a new harmony has to go
    /// into both sections.
    /// </summary>
    const string Glide = "3h 5q | 7h 5q | 6h 4q | 2h. | 1h 3q | 5q 6q 1'q | 7h 5q | 4e 5e 6q 4q";
    const string Bells = "1h 2q | 3h. | 6h 5q | 4h. | 3q 5q 7q | 6h 2'q | 1'h 5q | 5q 7,q 2q";
    /// <summary>
    /// Ends on G/B C under Theme's 2 4 6 and 5. The sections that play Home spell out their own row
    /// ending G F, because that tune closes on 1, which is F.
    /// </summary>
    const string ThemeChords = "F C/E Em Dm F Em G/B C";

    public static Composition Compose() =>
        new Composition("bgm_fight_3", "F5", Mode.Lydian, 168) { BeatsPerBar = 3, RoomSeconds = 2, RoomSize = 1.2 }
        .Track("celesta", StruckBar.Celesta, 0, 0.1, 0.35)
        .Track("flute", SustainedVoice.Flute, -1, -0.15, 0.35)
        .Track("pizzicato", PluckedString.Pizzicato, -6, -0.3, 0.25)
        .Track("strings", SustainedVoice.Strings, -7, 0, 0.4)
        .Track("glass", StruckBar.GlassBell, -10, 0.4, 0.5)
        .Track("bass", PluckedString.Bass, -4, 0, 0.06)
        .Track("drums", new Drums(), -8, 0, 0.2)
        .Section("A", ThemeChords, s => s
            .Melody("celesta", Theme)
            .Harmony("pizzicato", "..x.x.", 3, 64)
            .Bass("bass", "R-....|R-..A-")
            .Drums("drums", "softkick x..... / sleigh ..x.x."))
        .Section("A'", "F C/E Em Dm F Em G F", s => s
            .Melody("flute", Home)
            .Below("celesta", Home)
            .Harmony("pizzicato", "..x.x.", 3, 64)
            .Harmony("glass", "....4.|..3...", 3, 77)
            .Bass("bass", "R-....|R-..A-")
            .Drums("drums", "softkick x..... / sleigh ooxoxo / brush ..o.o."))
        .Section("B", "Am Am G/B G F/A F6 C G", s => s
            .Melody("strings", Glide, 0, 1.1)
            .Harmony("celesta", "012345", 3, 65, 0.6)
            .Bass("bass", "R-..5-")
            .Drums("drums", "softkick x....o / sleigh xoxoxo"))
        .Section("A''", "F C/E Em Dm F Em G F", s => s
            .Melody("celesta", Home)
            .Melody("flute", Home, 0, 0.8)
            .Harmony("strings", "x-----", 3, 62, 0.7)
            .Harmony("pizzicato", "..x.xx", 3, 64)
            .Bass("bass", "R-..5-|R-..A-")
            .Drums("drums", "kick x..... / snare ..x.x. / sleigh ooxoxo"))
        .Section("C", "F F G G Am G F C/E", s => s
            .Melody("glass", Bells, 0, 1.1)
            .Melody("strings", Bells, -1)
            .Harmony("pizzicato", "012321", 3, 64)
            .Bass("bass", "R-----")
            .Drums("drums", "taiko x..... / sleigh xoxoxo / triangle x.....|......"))
        .Section("B'", "Am Am G/B G F/A F6 C G", s => s
            .Melody("flute", Glide)
            .Melody("strings", Glide, -1)
            .Harmony("celesta", "012345", 3, 65, 0.6)
            .Harmony("pizzicato", "x.x.x.", 3, 64)
            .Bass("bass", "R-..5-|R-5-A-")
            .Drums("drums", "kick x...o. / snare ..x.x.|..x.x.|..x.x.|..xxxx / sleigh xoxoxo"));
}
