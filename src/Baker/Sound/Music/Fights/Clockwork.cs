/*
 * Holds the melodies of a fast A harmonic minor theme as strings, and Compose sets them over
 * chords in four sections of eight bars. Tracks are declared first and sections then refer to them
 * by name, so the names must match. Several tracks share one melody string, so an edit to it
 * changes them together.
 */
using Baker.Sound.Instruments;
using Baker.Sound.Score;

namespace Baker.Sound.Music.Fights;

/// <summary>Chapter 10: inside the great clock; the family tune wound up tight.</summary>
public static class Clockwork
{
    /// <summary>
    /// Six bars shared by Question and Answer, with the two motifs filling the first two; each of
    /// the endings adds the last two bars.
    /// </summary>
    const string Opening = $"{Motif.Crank} | {Motif.Steps} | 1e 2e 3e 4e 5e 4e 3e 1e | 2e 4e 3e 2e 7,h | 3e 4e 5q 1'q. 7e | 6e 5e 4q 6h";
    const string Question = $"{Opening} | 5e 4e 3e 1e 2q 4q | 7,q 2e 4e 5h";
    /// <summary>
    /// Closes on degree 1 over Am, where Question stops on degree 5 over E7 and so leaves the
    /// phrase open.
    /// </summary>
    const string Answer = $"{Opening} | 5e 4e 3e 1e 2e 4e 2e 7,e | 1q 5,e 5,e 1h";
    /// <summary>
    /// In harmonic minor, plain 7 is G sharp. The b7 gives the G natural that the C chords in bars
    /// 2 and 6 need, while bar 8 keeps 7 for E7.
    /// </summary>
    const string Pendulum = "6q. 5e 6q 1'q | b7q. 6e 5h | 4q 6q 1'q. 6e | 5h 3q 1q | 6e 5e 4e 3e 1q 3q | 5e b7e 5e 3e 5h | 4e 6e 4e 2e 4q 6q | 5q 7q 2'q 7q";
    /// <summary>
    /// The same care applies here: b7 sounds over G and C in bars 2 and 3, and plain 7 over E7 in
    /// bars 6 and 8.
    /// </summary>
    const string Springs =
        "4e 5e 6q 1'q. 6e | b7e 6e 4q 2q b7,q | 3e 4e 5q b7q. 5e | 6e 5e 3q 1h | 2e 3e 4q 6q. 4e | 5e 4e 2q 7,h | 1e 2e 3q 5q 1'q | 7q 5q 2q 7,q";
    /// <summary>
    /// The two progressions differ only in bars 7 and 8, just where Question and Answer part, so
    /// melody and chords must change together.
    /// </summary>
    const string QuestionChords = "Am-F/A Bm7b5-E7 Am E7/G# Am-Am/C Dm Am/E-Bm7b5 E7", AnswerChords = "Am-F/A Bm7b5-E7 Am E7/G# Am-Am/C Dm Am/E-E7 Am";

    public static Composition Compose() =>
        new Composition("bgm_fight_10", "A4", Mode.HarmonicMinor, 152) { RoomSeconds = 1.3 }
        .Track("music box", StruckBar.MusicBox, 0, 0.15, 0.3)
        .Track("clarinet", SustainedVoice.Clarinet, -1, -0.15, 0.3)
        .Track("violins", SustainedVoice.Violin, -2, 0.1, 0.3)
        .Track("pizzicato", PluckedString.Pizzicato, -5, -0.35, 0.2)
        .Track("horn", SustainedVoice.Horn, -7, 0.3, 0.3)
        .Track("bells", StruckBar.TubularBell, -10, -0.3, 0.4)
        .Track("bass", PluckedString.Bass, -4, 0, 0.04)
        .Track("drums", new Drums(), -4, 0, 0.15)
        .Section("A", QuestionChords, s => s
            .Melody("music box", Question, 1)
            .Harmony("pizzicato", "..x...x.|..x..xx.", 3, 64)
            .Bass("bass", "R-..5-..|R-5-R-A-")
            .Drums("drums", "tick x...x... / tock ..x...x. / softkick x...x... / gear .......x"))
        .Section("A'", AnswerChords, s => s
            .Melody("clarinet", Answer)
            .Melody("music box", Answer, 1, 0.7)
            .Harmony("pizzicato", "0.2.1.2.", 3, 64)
            .Harmony("horn", "x-------", 2, 57)
            .Bass("bass", "R-5-R-5-|R-5-R-A-")
            .Drums("drums", "kick x...x..o / snare ..x...x. / tick xoxoxoxo / gear ...x...x"))
        .Section("B", "F C Dm Am/C F C Bm7b5 E7", s => s
            .Melody("violins", Pendulum, 0, 1.05)
            .Harmony("music box", "01232123", 3, 76, 0.55)
            .Harmony("bells", "3-------|........", 3, 57)
            .Harmony("horn", "x---x---", 3, 57)
            .Bass("bass", "R---5---|R-5-R-A-")
            .Drums("drums", "kick x..x.... / tock ..x...x. / tick x.x.x.x. / anvil ....o..."))
        .Section("C", "Dm G C F Bm7b5 E7 Am E7", s => s
            .Melody("violins", Springs)
            .Below("clarinet", Springs)
            .Melody("music box", Springs, 1, 0.7)
            .Harmony("pizzicato", "x.xxx.xx", 3, 64)
            .Harmony("horn", "x-------", 3, 57)
            .Bass("bass", "R-5-R-5-|R-5-R-A-")
            .Drums("drums",
                "kick x.x.x.x. / snare ..x...x.|..x...x.|..x...x.|..xxxxxx / tick xoxoxoxo / gear ...x...x / crash x.......|........|........|........"));
}
