/*
 * Builds the piece "bgm_home" in F from tunes, chord rows and step patterns. Compose sets swing,
 * loudness and room, registers nine tracks, then adds five sections of eight bars, 40 in all.
 * Return and its chords are used twice, with other instruments the second time, so an edit to them
 * is heard in both places. Sections reach tracks by name only, and each tune must keep the length
 * of its chord row.
 */
using Baker.Sound.Instruments;
using Baker.Sound.Score;

namespace Baker.Sound.Music;

/// <summary>Home by the coin machine: the family tune, gently swung.</summary>
public static class Home
{
    /// <summary>
    /// The last bar, 2q 7,e 1e 2h, stops on 2 (G) over C7 and so asks for an answer, which Return
    /// gives.
    /// </summary>
    const string Theme = $"{Motif.Crank} | {Motif.Steps} | 1e 2e 3q 5q. 3e | 2e 3e 4q 2h | 3e 4e 5q 1'q. 7e | 6e 5e 4q 2h | 5e 4e 3q 2q 4q | 2q 7,e 1e 2h";
    /// <summary>
    /// The first five bars repeat Theme word for word and aren't shared through a constant, so
    /// change both together. Bar six climbs to 2' where Theme falls back to 2.
    /// </summary>
    const string Return = $"{Motif.Crank} | {Motif.Steps} | 1e 2e 3q 5q. 3e | 2e 3e 4q 2h | 3e 4e 5q 1'q. 7e | 6e 7e 1'q 2'q 1'q | 6q 5e 4e 3q 2q | 1h rh";
    /// <summary>
    /// Bar six lies over D7/F#, whose F sharp is outside the key. The tune there uses only 6, 5 and
    /// 3 (D, C and A), so it needs no accidental; a 1 would put F against F sharp.
    /// </summary>
    const string Bridge = "6h 5q 3q | 5q. 3e 3h | 4e 5e 6q 1'q 6q | 5h. rq | 2e 3e 4q 6q. 5e | 6q 5e 6e 3h | 4q 2q 4q 6q | 5q 4q 2q 7,q";
    /// <summary>
    /// Recalls only the motif's first three notes, 1e 2e 3q, after a half rest. The rest keeps the
    /// bar full: 4+1+1+2 = 8 eighths.
    /// </summary>
    const string Nap = "rh 1e 2e 3q | 5h. rq | rh 4e 5e 6q | 5h. rq | rh 1e 2e 3q | 7h. rq | 6q. 5e 4h | 2h 5q 7,q";
    const string ThemeChords = "F-Bb Gm-C F-Am Gm-C7 F/A-Bb Bb-Gm7 F/A-Gm C7";
    /// <summary>
    /// In the last bar, F-C7, the tune's 1h ends on the F half and its rest leaves the C7 half to
    /// the accompaniment, which leads on to what follows.
    /// </summary>
    const string ReturnChords = "F-Bb Gm-C F-Am Gm-C7 F/A-Bb Bb-Gm7 Gm7-C7 F-C7";

    public static Composition Compose() =>
        new Composition("bgm_home", "F4", Mode.Ionian, 108) { Swing = 0.16, Loudness = -20, RoomSeconds = 1.3 }
        .Track("music box", StruckBar.MusicBox, 0, 0.12, 0.35)
        .Track("flute", SustainedVoice.Flute, -1, -0.15, 0.35)
        .Track("clarinet", SustainedVoice.Clarinet, -5, 0.3, 0.3)
        .Track("accordion", SustainedVoice.Accordion, -9, -0.35, 0.2)
        .Track("ukulele", PluckedString.Ukulele, -7, 0.4, 0.18)
        .Track("harp", PluckedString.Harp, -9, -0.4, 0.35)
        .Track("strings", SustainedVoice.Strings, -11, 0, 0.4)
        .Track("bass", PluckedString.Bass, -4, 0, 0.05)
        .Track("drums", new Drums(), -9, 0, 0.15)
        .Section("A", ThemeChords, s => s
            .Melody("music box", Theme, 1)
            .Harmony("ukulele", "..x.x.x.|..x.xxx.", 3, 67)
            .Bass("bass", "R---5---|R---5-A-")
            .Drums("drums", "softkick x...x... / brush ..x...x. / gear .......o"))
        .Section("A'", ReturnChords, s => s
            .Melody("flute", Return, 1)
            .Below("clarinet", Return, 1)
            .Harmony("ukulele", "..x.x.x.|..x.xxx.", 3, 67)
            .Harmony("harp", "0-1-2-3-", 3, 60)
            .Bass("bass", "R---5---|R---5-A-")
            .Drums("drums", "softkick x...x... / brush ..x...x. / shaker oxoxoxox / gear .......o"))
        .Section("B", "Dm7 Am Bb/D F Gm D7/F# Gm C7", s => s
            .Melody("clarinet", Bridge, 0, 1.1)
            .Harmony("strings", "x-------", 4, 55)
            .Harmony("harp", "01234321", 3, 57)
            .Harmony("music box", "......6.|....5.4.", 3, 69, 0.6)
            .Bass("bass", "R-----5-")
            .Drums("drums", "softkick x....... / rim ....o... / shaker o.o.o.o."))
        .Section("Nap", "Bbmaj7 Am7 Gm7 C7sus4 Bbmaj7 Am7 Gm7 C7", s => s
            .Melody("flute", Nap, 1, 0.8)
            .Harmony("harp", "01234321", 3, 57, 0.9)
            .Harmony("strings", "x-------", 4, 57, 0.8)
            .Bass("bass", "R-------")
            .Drums("drums", "tock o...o... / tick ..o...o. / gear .......o"))
        .Section("A''", ReturnChords, s => s
            .Melody("music box", Return, 1)
            .Melody("flute", Return, 0, 0.7)
            .Below("clarinet", Return)
            .Harmony("accordion", "x---x---", 3, 62)
            .Harmony("ukulele", "..x.x.x.|..x.xxx.", 3, 67)
            .Bass("bass", "R---5---|R-3-5-A-")
            .Drums("drums", "softkick x...x..o / brush ..x...x. / shaker oxoxoxox / triangle x.......|........ / gear .......o"));
}
