/*
 * Builds the piece "bgm_fight_4" in D minor. Compose sets room and warmth, registers the tracks,
 * and adds four eight-bar sections that pass tunes, chord rows and rhythms to those tracks by
 * name. The natural seventh (C) and the raised one (C sharp) both occur, depending on the chord,
 * so tunes and chord rows must be changed together. Longer drum patterns joined by bar lines
 * spread a figure over two or four bars.
 */
using Baker.Sound.Instruments;
using Baker.Sound.Score;

namespace Baker.Sound.Music.Fights;

/// <summary>Chapter 4: a stomping march of small, angry brass.</summary>
public static class Volcano
{
    const string Opening = $"{Motif.Crank} | {Motif.Steps} | 1e 1e 3q 5q. 3e | 4e 3e 4q 6h | 1'e 7e 6q 5q. 4e | 3e 4e 5q 3h";
    /// <summary>
    /// #7, is the C sharp below the tonic, the third of the A chord that ends QuestionChords. A
    /// plain 7 would give C and clash with it.
    /// </summary>
    const string Question = $"{Opening} | 6q 5e 4e 2q 4q | #7,q 2e 3e 5h";
    const string Answer = $"{Opening} | 2e 3e 4q 2q #7,q | 1q 1e 1e 1h";
    /// <summary>
    /// Holds both sevenths: 7 over the C chord in bar two, #7 over A7 in bar eight.
    /// </summary>
    const string Lava = "6q. 5e 6q 1'q | 7q. 6e 4q 2q | 3q 5q 1'q. 7e | 5h. rq | 4e 5e 6q 1'q. 6e | 5e 4e 3q 5h | 4q 6q 2'q 6q | #7q 5q 2q #7,q";
    /// <summary>
    /// The first two bars are the motif at half speed, 1+1+2+3+1 eighths becoming 2+2+4 and 6+2.
    /// They're typed out, so an edit to Motif.Crank won't carry over.
    /// </summary>
    const string Eruption = "1q 2q 3h | 6h. 5q | 4q 5q 6h | 5h #7q 2'q | 1'q 2'q 3'h | 1'h 6h | 4q 2q 6q 4q | #7,q 2q 5h";
    /// <summary>
    /// Seven bars in, the rows split: Gm-Em7b5 A stops on the fifth chord for Question, Em7b5-A7 Dm
    /// packs the same move into one bar and lands on D for Answer.
    /// </summary>
    const string QuestionChords = "Dm-Bb/D C-A7 Dm Gm Bb-Dm F/A Gm-Em7b5 A", AnswerChords = "Dm-Bb/D C-A7 Dm Gm Bb-Dm F/A Em7b5-A7 Dm";

    public static Composition Compose() =>
        new Composition("bgm_fight_4", "D4", Mode.Aeolian, 148) { RoomSeconds = 1.4, Warmth = 1 }
        .Track("trumpet", SustainedVoice.Trumpet, 0, 0.1, 0.3)
        .Track("violins", SustainedVoice.Violin, -2, -0.05, 0.35)
        .Track("horn", SustainedVoice.Horn, -2, -0.25, 0.35)
        .Track("bassoon", SustainedVoice.Bassoon, -4, 0.3, 0.2)
        .Track("strings", SustainedVoice.Spiccato, -6, -0.1, 0.25)
        .Track("bass", PluckedString.Bass, -4, 0, 0.04)
        .Track("drums", new Drums(), -3, 0, 0.18)
        .Section("A", QuestionChords, s => s
            .Melody("horn", Question, 0, 1.1)
            .Melody("bassoon", Question, 0, 0.9)
            .Harmony("strings", "x.xxx.xx", 3, 55)
            .Bass("bass", "R-R-5-R-")
            .Drums("drums", "taiko x..x..x. / rim ..x...x. / hat xoxoxoxo"))
        .Section("A'", AnswerChords, s => s
            .Melody("trumpet", Answer, 1)
            .Below("horn", Answer, 1)
            .Harmony("strings", "xxxxxxxx", 3, 62)
            .Bass("bass", "R-R-5-R-|R-R-5-A-")
            .Drums("drums", "taiko x..x..x. / snare ..x...x.|..x..xxx / hat xoxoxoxo / anvil x.......|........"))
        .Section("B", "Bb/D C Dm Dm Gm Dm/F Em7b5 A7", s => s
            .Melody("horn", Lava, 0, 1.1)
            .Harmony("bassoon", "0.1.2.1.", 3, 50)
            .Harmony("strings", "x-------", 3, 56)
            .Bass("bass", "R-----5-|R---R-A-")
            .Drums("drums", "taiko x....x.. / tom ......xx / shaker xoxoxoxo"))
        .Section("C", "Dm Bb Gm/Bb A Dm Bb Em7b5 A7", s => s
            .Melody("violins", Eruption, 1)
            .Melody("trumpet", Eruption)
            .Below("horn", Eruption)
            .Harmony("strings", "01210121", 3, 55)
            .Harmony("bassoon", "X.X.X.X.", 2, 50)
            .Bass("bass", "R-R-R-R-|R-R-5-A-")
            .Drums("drums", "taiko x.xx..x. / snare ..x...x.|..x...x.|..x...x.|x.xxxxxx / crash x.......|........ / anvil ....x..."));
}
