/*
 * Builds the piece "bgm_fight_7" in D Dorian, where the tunes borrow notes from outside the mode
 * whenever the chords do. Compose sets swing, room and warmth, declares six tracks, and fills four
 * sections of eight bars that name those tracks. Since tune and harmony are separate strings, an
 * accidental in one has to be kept in line with the chord at the same bar in the other.
 */
using Baker.Sound.Instruments;
using Baker.Sound.Score;

namespace Baker.Sound.Music.Fights;

/// <summary>Chapter 7: tiptoe jazz over the roofs.</summary>
public static class NightCity
{
    /// <summary>
    /// Both bars of the shared motif come first. The rest at the start of bar three counts as an
    /// eighth: re 1e 3e 5e 7q 6q is 1+1+1+1+2+2 = 8.
    /// </summary>
    const string Opening = $"{Motif.Crank} | {Motif.Steps} | re 1e 3e 5e 7q 6q | 5h. rq | 3e 5e 7q 2'q. 1'e | 7e 6e 5q 4h";
    /// <summary>
    /// Accidentals alter the mode's own degrees: 6 is B and 7 is C, so b6 is the B flat of Bbmaj7
    /// and #7 the C sharp of A7.
    /// </summary>
    const string Question = $"{Opening} | 3e 4e 5q b6q 5q | #7,q 2q 5h";
    const string Answer = $"{Opening} | 4q b6e 4e 2q #7,q | 1h. rq";
    const string Neon = "b6q. 5e 4q b6q | 2q. 4e b6h | 5q. 4e 3q 7,q | 1q 3q 5h | 4q. 3e 2q 4q | #7,q 2q 5q. 4e | 3h 1q 5,q | 2q #7,q 5,h";
    /// <summary>
    /// Bar three uses the plain 6 (B) over G7/B and bar five b6 (B flat) over Bbmaj7. Likewise bar
    /// seven has the plain 7 over Dm7 and bar eight #7 over A7, so these chords can't be swapped
    /// without changing the notes.
    /// </summary>
    const string Roofs =
        "1e 3e re 5e re 5e 6e 5e | 7e 5e re 3e 1h | 4e 6e re 1'e re 1'e 7e 6e | 6e 4e re 2e 4h | "
        + "1'q 5e 3e b6q 5q | #7e 5e 4e 2e #7h | 1e 2e 3q 5q 7q | 5q 4q 2q #7,q";
    /// <summary>
    /// The rows agree for six bars, then Bbmaj7 A7 leaves Question waiting while Em7b5-A7 Dm7
    /// brings Answer to rest.
    /// </summary>
    const string QuestionChords = "Dm7-G7 Em7b5-A7 Dm7-G7 Am7 Fmaj7/A Am7-G7 Bbmaj7 A7",
        AnswerChords = "Dm7-G7 Em7b5-A7 Dm7-G7 Am7 Fmaj7/A Am7-G7 Em7b5-A7 Dm7";

    public static Composition Compose() =>
        new Composition("bgm_fight_7", "D5", Mode.Dorian, 120) { Swing = 0.26, RoomSeconds = 1.2, Warmth = 1 }
        .Track("muted trumpet", SustainedVoice.Trumpet, 0, 0.12, 0.3)
        .Track("vibraphone", StruckBar.Vibraphone, -1, -0.25, 0.3)
        .Track("electric piano", new ElectricPiano(), -6, 0.1, 0.15)
        .Track("synth", SustainedVoice.SoftSquare, -5, 0.2, 0.25)
        .Track("bass", PluckedString.Bass, -3, 0, 0.03)
        .Track("drums", new Drums(), -5, 0, 0.12)
        .Section("A", QuestionChords, s => s
            .Melody("vibraphone", Question)
            .Harmony("electric piano", "..x..x..|..x-..x.", 3, 62)
            .Bass("bass", "R-5-8-A-|R-3-5-A-")
            .Drums("drums", "softkick x...x... / snap ..x...x. / ride x.xox.xo"))
        .Section("A'", AnswerChords, s => s
            .Melody("muted trumpet", Answer)
            .Below("vibraphone", Answer, 0, 0.7)
            .Harmony("electric piano", "..x..x..|..x-..x.", 4, 62)
            .Bass("bass", "R-5-8-A-|R-3-5-A-")
            .Drums("drums", "kick x..ox... / brush ..x...x. / ride x.xox.xo / snap ......x."))
        .Section("B", "Gm7 C7 Fmaj7 Bbmaj7 Em7b5 A7 Dm7 A7", s => s
            .Melody("synth", Neon, 0, 1.1)
            .Harmony("electric piano", "x---..x-", 4, 62)
            .Harmony("vibraphone", "....4.3.", 3, 69, 0.6)
            .Bass("bass", "R-3-5-A-")
            .Drums("drums", "kick x..x.... / rim ..x...x. / hat xoxoxoxo"))
        .Section("C", "Dm7 Dm7 G7/B G7 Bbmaj7 A7 Dm7 A7", s => s
            .Melody("muted trumpet", Roofs, 0, 0.95)
            .Melody("synth", Roofs, -1, 0.8)
            .Harmony("electric piano", "x..x..x.", 3, 62)
            .Bass("bass", "R.R5.8A.|R-5-8-A-")
            .Drums("drums", "kick x..x..x. / snare ..x...x.|..x...xo / hat xoxoxoxo / clap ......x."));
}
