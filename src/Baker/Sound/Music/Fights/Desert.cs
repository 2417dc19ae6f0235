/*
 * Builds the piece "bgm_fight_2" from text: tunes written as scale degrees with note lengths,
 * chord rows, and step patterns. Compose declares the tracks first, then four sections that refer
 * to them by name, so a renamed track must be renamed in each section that plays it, and the
 * compiler won't catch a miss. Tunes and chord rows are separate strings of eight bars, and the
 * two given to a section have to stay equally long.
 */
using Baker.Sound.Instruments;
using Baker.Sound.Score;

namespace Baker.Sound.Music.Fights;

/// <summary>Chapter 2: a caravan with oud, reed pipe and hand drums.</summary>
public static class Desert
{
    /// <summary>
    /// Six bars shared by both endings, which add two each. A bar holds eight eighths: 3e 4e 5q* 5e
    /// 6e 5e 4e counts 1+1+2+1+1+1+1, the star adding no length.
    /// </summary>
    const string Opening = $"{Motif.Crank} | 4e 3e 2q 1h | 3e 4e 5q* 5e 6e 5e 4e | 3e 2e 3q 1h | 4e 5e 6q 1'q. 7e | 6e 5e 4q 2h";
    const string Question = $"{Opening} | 7q 6e 5e 4q 2q | 4q 2e 1e 2h";
    const string Answer = $"{Opening} | 2q 4e 2e 1e 2e 3e 2e | 1h. rq";
    /// <summary>
    /// The flat is relative to the mode: in A Phrygian dominant 3 is C sharp, so b3 in bar four is
    /// the C natural of the F chord beneath it.
    /// </summary>
    const string Dune = "4q. 5e 6q 4q | 2'q. 1'e 7h* | 5q. 6e 7q 5q | 6h b3q 6q | 2'q. 1'e 7q 6q | 7q 6e 5e 4q 2q | 3e 4e 5e 6e 5q 3q | 1h 5q 5q";
    const string Mirage = "1q. 2e 3h | 6h. 5q | 4q. 3e 2h | 4h 6h | 7e 6e 5e 4e 2q 4q | 7q 2q 4h | 3e 2e 3e 4e 5q 3q | 1h. rq";
    /// <summary>
    /// A hyphen splits one bar between two chords, so Gm-A is a single bar. The rows part only at
    /// the end: Bb carries the 2 that closes Question, A the 1 that closes Answer.
    /// </summary>
    const string QuestionChords = "A-Dm Bb-A A A Dm/F Bb Gm Bb", AnswerChords = "A-Dm Bb-A A A Dm/F Bb Gm-A A";

    public static Composition Compose() =>
        new Composition("bgm_fight_2", "A4", Mode.PhrygianDominant, 122) { RoomSeconds = 1.1 }
        .Track("oud", PluckedString.Oud, 0, -0.12, 0.2)
        .Track("reed", SustainedVoice.Reed, -1, 0.15, 0.35)
        .Track("harp", PluckedString.Harp, -8, 0.45, 0.3)
        .Track("strings", SustainedVoice.Strings, -10, 0, 0.35)
        .Track("bass", PluckedString.Bass, -4, 0, 0.04)
        .Track("drums", new Drums(), -4, 0, 0.15)
        .Section("A", QuestionChords, s => s
            .Melody("oud", Question)
            .Harmony("harp", "....x-..", 3, 64)
            .Bass("bass", "R--R-.5-")
            .Drums("drums", "dum x...x... / tek .x.x..x. / ka ..o..o.o / triangle ....o..."))
        .Section("A'", AnswerChords, s => s
            .Melody("reed", Answer)
            .Melody("oud", Answer, -1, 0.8)
            .Harmony("strings", "x-------", 3, 62)
            .Harmony("harp", "0.12.123", 3, 64)
            .Bass("bass", "R--R-.5-|R--R5-A-")
            .Drums("drums", "dum x...x..o / tek .x.x..xx / ka o.o.oo.o / tambourine ..x...x."))
        .Section("B", "Dm Gm C F Bb Gm A A", s => s
            .Melody("reed", Dune)
            .Harmony("strings", "x-------", 4, 60)
            .Harmony("oud", "0.1.2.1.", 3, 57, 0.7)
            .Bass("bass", "R-----5-|R---5-A-")
            .Drums("drums", "dum x..x.... / ka ..o...oo / shaker xoxoxoxo"))
        .Section("C", "A Dm Bb Bb Gm Gm A A", s => s
            .Melody("reed", Mirage)
            .Below("oud", Mirage, 0, 0.8)
            .Harmony("harp", "01230123", 3, 57)
            .Harmony("strings", "X.XX.X.X", 3, 60)
            .Bass("bass", "R--R-.5-|R--R5-A-")
            .Drums("drums", "dum x.x.x... / tek .x.x.xx.|.x.x.xxx / clap ....x... / tambourine xoxoxoxo"));
}
