/*
 * Builds the piece "bgm_fight_1" in C from degree-and-length tunes, chord rows and step patterns.
 * Compose creates the composition, registers six tracks, then adds four eight-bar sections whose
 * calls pick a track by name. The first two sections share an opening and part ways in their last
 * two bars. Answer also serves another piece, so its degrees must make sense in a different key.
 */
using Baker.Sound.Instruments;
using Baker.Sound.Score;

namespace Baker.Sound.Music.Fights;

/// <summary>Chapter 1: a village-fair polka.</summary>
public static class Meadow
{
    /// <summary>
    /// Six bars, with the shared motif in bars one and five. The endings must add exactly two bars
    /// to match their eight-bar chord rows.
    /// </summary>
    const string Opening = $"{Motif.Crank} | 4e 3e 2e 4e 5q 5,q | 1e 2e 3q 5e 6e 5e 3e | 2e 3e 4e 2e 5h | {Motif.Crank} | 4e 5e 6e 7e 1'q 6q";
    const string Question = $"{Opening} | 5e 6e 5e 3e 2q 4q | 2q 7,e 1e 2h";
    /// <summary>
    /// Public because Forge plays it in F. Being a constant built from constants, it's fixed at
    /// compile time, and a change to its length would also put it out of step with Forge's Home
    /// section.
    /// </summary>
    public const string Answer = $"{Opening} | 5e 6e 5e 3e 2e 3e 4e 2e | 1q 3e 5e 1'h";
    const string Road = "6q. 7e 1'q 6q | 5q. 3e 3h | 4e 5e 6q 1'q 6q | 5h 3q 5q | 4q. 5e 6q 4q | 3q 6q 5q 3q | 4e 5e 6e 4e 1'q 6q | 5q 5e 6e 7q 2'q";
    /// <summary>
    /// Bars one, three and five carry the motif's shape down a step at a time: 6 7 1' 4' 3', then 5
    /// 6 7 3' 2', then 4 5 6 2' 1'. The chords F, Em and Dm descend with it.
    /// </summary>
    const string Chase =
        "6e 7e 1'q 4'q. 3'e | 2'e 1'e 7q 2'h | 5e 6e 7q 3'q. 2'e | 1'e 7e 6q 1'h | 4e 5e 6q 2'q. 1'e | 7e 6e 5q 7q 2'q | 3'q. 2'e 1'q 5q | 1'h 5q 5,q";
    /// <summary>
    /// The G under Question's final 2 (D) leaves the phrase open; G7 C closes Answer on 1.
    /// </summary>
    const string QuestionChords = "C-F Dm-G C Dm/F-G C-F F C/E-Dm G", AnswerChords = "C-F Dm-G C Dm/F-G C-F F C/E-G7 C";

    public static Composition Compose() =>
        new Composition("bgm_fight_1", "C5", Mode.Ionian, 140) { RoomSeconds = 1.2 }
        .Track("whistle", SustainedVoice.Whistle, 0, 0.1, 0.3)
        .Track("fiddle", SustainedVoice.Violin, -3, -0.3, 0.3)
        .Track("accordion", SustainedVoice.Accordion, -8, 0.35, 0.2)
        .Track("ukulele", PluckedString.Ukulele, -8, -0.45, 0.15)
        .Track("bass", PluckedString.Bass, -4, 0, 0.04)
        .Track("drums", new Drums(), -5, 0, 0.12)
        .Section("A", QuestionChords, s => s
            .Melody("whistle", Question)
            .Harmony("ukulele", ".x.x.x.x", 3, 67)
            .Bass("bass", "R-..5-..|R-5-R-A-")
            .Drums("drums", "kick x...x... / snare ..x...x. / tambourine .o.o.o.o"))
        .Section("A'", AnswerChords, s => s
            .Melody("whistle", Answer)
            .Below("fiddle", Answer)
            .Harmony("accordion", ".x.x.x.x", 3, 64)
            .Harmony("ukulele", ".xxx.xxx", 3, 64)
            .Bass("bass", "R-..5-..|R-5-R-A-")
            .Drums("drums", "kick x...x... / snare ..x...xo / tambourine xoxoxoxo / crash x.......|........|........|........"))
        .Section("B", "Am Em F/A C Dm Am7/C F G", s => s
            .Melody("fiddle", Road, 0, 1.1)
            .Harmony("accordion", "x-----x-", 3, 62)
            .Harmony("ukulele", "01230123", 3, 67)
            .Bass("bass", "R---5---|R-5-R-A-")
            .Drums("drums", "kick x..x.... / rim ..x...x. / shaker xoxoxoxo"))
        .Section("C", "F G Em Am Dm G C C-G/B", s => s
            .Melody("whistle", Chase)
            .Below("fiddle", Chase)
            .Harmony("accordion", ".x.x.x.x", 3, 64)
            .Harmony("ukulele", ".xxx.xxx", 3, 67)
            .Bass("bass", "R-5-R-5-|R-5-R-A-")
            .Drums("drums", "kick x.x.x.x. / snare ..x...x.|..x...x.|..x...x.|..x.xxxx / tambourine xoxoxoxo / crash x.......|........|........|........"));
}
