/*
 * Builds the piece "bgm_fight_6" by handing note, chord and rhythm strings to a fluent
 * Composition. Compose sets swing and room first, adds the tracks, then fills four sections, each
 * pairing an eight-bar tune with an eight-bar chord row. Sections find their instruments by track
 * name, so those strings must match exactly. A one-bar or two-bar pattern serves the whole
 * section, one character to an eighth.
 */
using Baker.Sound.Instruments;
using Baker.Sound.Score;

namespace Baker.Sound.Music.Fights;

/// <summary>Chapter 6: a hopping jig of wood and breath.</summary>
public static class Forest
{
    /// <summary>
    /// The opening bar comes from the shared motif, so a change to Motif.Crank changes this tune
    /// too. It fills a bar exactly, 1+1+2+3+1 = 8 eighths, and must keep doing so.
    /// </summary>
    const string Opening = $"{Motif.Crank} | 4e 3e 2q 7,h | 1e 3e 5q 6e 5e 3q | 4e 3e 4e 6e 5h | 5e 6e 7q 1'q. 7e | 6e 5e 4q 6h";
    const string Question = $"{Opening} | 7e 6e 5e 4e 2q 4q | 5q 4e 2e 5h";
    const string Answer = $"{Opening} | 7e 6e 5e 4e 2q 4q | 3q 1e 1e 1h";
    const string Glade = "4q. 5e 6q 4q | 5h 3q 5q | 7q. 6e 4q 2q | 4h. rq | 2e 3e 4q 6q. 5e | 6e 5e 3q 1h | 7,e 1e 2q 4q 2q | 5q 4q 2q 5,q";
    /// <summary>
    /// The tune climbs through the chords of section C: 1 3 5 over G, then 7, 2 4 over F, then 4 6
    /// 1' over C, so new chords there need new notes here. The first piece ends with a bar line and
    /// a space; without them bars four and five would run together.
    /// </summary>
    const string Hide =
        "1e re 3e re 5e 6e 5q | 7,e re 2e re 4e 5e 4q | 4e re 6e re 1'e 6e 4q | 5e 4e 3e 2e 1h | "
        + "1'e re 5e re 3e 5e 1'q | 2'e 1'e 7q 4h | 6e 7e 1'q 6q 4q | 2q 4q 5h";
    /// <summary>
    /// The rows differ in the last bar alone, as the tunes do: Dm supports the 5 (D) on which
    /// Question stays open, G the 1 on which Answer rests.
    /// </summary>
    const string QuestionChords = "G-C F G/B C-G Dm/F-G C F Dm", AnswerChords = "G-C F G/B C-G Dm/F-G C F G";

    public static Composition Compose() =>
        new Composition("bgm_fight_6", "G4", Mode.Mixolydian, 128) { Swing = 0.3, RoomSeconds = 1.3 }
        .Track("ocarina", SustainedVoice.Ocarina, 0, 0.1, 0.35)
        .Track("marimba", StruckBar.Marimba, -2, -0.3, 0.2)
        .Track("kalimba", StruckBar.Kalimba, -8, 0.4, 0.25)
        .Track("clarinet", SustainedVoice.Clarinet, -4, 0.25, 0.25)
        .Track("bassoon", SustainedVoice.Bassoon, -6, -0.15, 0.15)
        .Track("bass", PluckedString.Bass, -5, 0, 0.04)
        .Track("drums", new Drums(), -4, 0, 0.15)
        .Section("A", QuestionChords, s => s
            .Melody("ocarina", Question, 1)
            .Harmony("marimba", "0.21.21.", 3, 62)
            .Bass("bass", "R-..5-..|R-5-R-A-")
            .Drums("drums", "softkick x...x... / block ..x..x.. / lowblock ....x..x / shaker xoxoxoxo"))
        .Section("A'", AnswerChords, s => s
            .Melody("ocarina", Answer, 1)
            .Below("clarinet", Answer, 1)
            .Harmony("marimba", "0121.121", 3, 62)
            .Harmony("kalimba", "..3...4.", 3, 67)
            .Harmony("bassoon", "0...2...", 3, 50)
            .Bass("bass", "R-..5-..|R-5-R-A-")
            .Drums("drums", "kick x...x..o / clap ..x...x. / conga x..x.xx. / shaker xoxoxoxo"))
        .Section("B", "C G F C/E Am Em F Dm7", s => s
            .Melody("clarinet", Glade, 0, 1.1)
            .Harmony("kalimba", "01232123", 3, 58)
            .Harmony("bassoon", "x---x---", 2, 50)
            .Bass("bass", "R-----5-|R---5-A-")
            .Drums("drums", "conga x..x..x. / bongo ....x..x / shaker o.o.o.o."))
        .Section("C", "G F C G/B G F C Dm", s => s
            .Melody("marimba", Hide, 1)
            .Melody("ocarina", Hide, 1, 0.8)
            .Harmony("bassoon", "x.x.x.x.", 2, 50)
            .Harmony("kalimba", ".x.x.x.x", 3, 67)
            .Bass("bass", "R-..5-..|R-5-R-A-")
            .Drums("drums", "kick x..xx... / clap ..x...x. / conga xx.x.xxx / block ..x..x.x"));
}
