/*
 * Builds the piece "bgm_fight_5" in G Dorian from tunes in scale degrees, chord rows and step
 * patterns. Compose adds the tracks and then four sections, each taking eight bars of harmony and
 * a tune of the same length. The calls inside a section name their track by string, so track names
 * have to match throughout. The mode's raised sixth, E natural, is what lets C major chords sit
 * under a plain 6.
 */
using Baker.Sound.Instruments;
using Baker.Sound.Score;

namespace Baker.Sound.Music.Fights;

/// <summary>Chapter 5: an old dance that the stones still remember.</summary>
public static class Ruins
{
    /// <summary>
    /// Two motif bars and four new ones, leaving two for each ending. Editing Motif.Crank or
    /// Motif.Steps therefore alters this piece as well.
    /// </summary>
    const string Opening = $"{Motif.Crank} | {Motif.Steps} | 1e 2e 3q 4q. 3e | 2h 7,h | 3e 4e 5q 1'q. 7e | 6e 5e 4q 6h";
    const string Question = $"{Opening} | 5e 4e 3q 4q 2q | 5,e 7,e 1e 7,e 2h";
    const string Answer = $"{Opening} | 5e 4e 3q 2e 3e 2e 7,e | 1h. rq";
    /// <summary>
    /// Follows the chords of section B closely: 5 4 3 5 is D C B flat D over Bb, and 6 5 4 6 is E D
    /// C E over C.
    /// </summary>
    const string Memory = "5q. 4e 3q 5q | 4h 2q 4q | 6q. 5e 4q 6q | 5h 3q 1q | 3q 5q 7q. 5e | 7q 6e 5e 4h | 5q. 4e 2q 5,q | 2q 4q 5h";
    /// <summary>
    /// Starts as the motif at half speed, 1q 2q 3h then 6h., but moves to 4 instead of 5, which is
    /// the C of the chord there. The #7, in the last bar is the F sharp of D/F#.
    /// </summary>
    const string Gate = "1q 2q 3h | 6h. 4q | 3q 2q 1h | 4h. 6q | 5q 7q 3'h | 2'h 1'q 7q | 1'h 5q 3q | 2q #7,q 2h";
    /// <summary>
    /// The rows differ in the last bar alone: Dm holds Question's final 2 (A), Gm holds Answer's
    /// final 1.
    /// </summary>
    const string QuestionChords = "Gm-C F-Dm Gm-C/E F/A Bb/D-Gm C Bb-F Dm", AnswerChords = "Gm-C F-Dm Gm-C/E F/A Bb/D-Gm C Bb-F Gm";

    public static Composition Compose() =>
        new Composition("bgm_fight_5", "G4", Mode.Dorian, 118) { RoomSeconds = 2.2, RoomSize = 1.3 }
        .Track("pan flute", SustainedVoice.PanFlute, 0, 0.12, 0.4)
        .Track("guitar", PluckedString.Guitar, -4, -0.35, 0.2)
        .Track("harp", PluckedString.Harp, -7, 0.4, 0.35)
        .Track("strings", SustainedVoice.Strings, -8, 0, 0.4)
        .Track("bells", StruckBar.TubularBell, -6, -0.2, 0.45)
        .Track("bass", PluckedString.Bass, -4, 0, 0.06)
        .Track("drums", new Drums(), -4, 0, 0.25)
        .Section("A", QuestionChords, s => s
            .Melody("pan flute", Question)
            .Harmony("guitar", "0.12.123", 3, 60)
            .Bass("bass", "R--R--5-")
            .Drums("drums", "dum x..x..x. / tek ....x... / shaker o.o.o.o."))
        .Section("A'", AnswerChords, s => s
            .Melody("pan flute", Answer, 1)
            .Melody("guitar", Answer, 0, 0.9)
            .Harmony("strings", "x-------", 4, 60)
            .Harmony("harp", "0123210.", 3, 64)
            .Bass("bass", "R--R--5-|R--R5-A-")
            .Drums("drums", "taiko x..x..x. / tek ..o.x..o / shaker xoxoxoxo"))
        .Section("B", "Bb F C Gm Bb F Dm Dm", s => s
            .Melody("strings", Memory, 0, 1.1)
            .Harmony("guitar", "01232123", 3, 60)
            .Harmony("bells", "2-------|........", 3, 58, 0.6)
            .Bass("bass", "R---5---|R---5-A-")
            .Drums("drums", "taiko x.....x. / clap ....x... / shaker xoxoxoxo"))
        .Section("C", "Gm C Gm C/E Bb F Gm D/F#", s => s
            .Melody("bells", Gate, 0, 1.05)
            .Melody("pan flute", Gate)
            .Harmony("strings", "X.XX.XX.", 3, 60)
            .Harmony("harp", "01230123", 3, 57)
            .Bass("bass", "R--R--5-|R--R5-A-")
            .Drums("drums", "taiko x..x..x.|x..x..xx / tek ..x..x.x / clap ....x..."));
}
