/*
 * Builds the piece "bgm_fight_11" in A minor from eight-bar tunes and chord rows. Compose adds the
 * tracks, then four sections; in the first two the glass answers the main tune inside its rests,
 * and in the last two voices play the same phrase a bar apart. These strings depend on each other
 * bar by bar, so moving a rest or a bar in one means checking its partner.
 */
using Baker.Sound.Instruments;
using Baker.Sound.Score;

namespace Baker.Sound.Music.Fights;

/// <summary>Low brass at work underground, where every phrase has its echo and every king his twin.</summary>
public static class Mines
{
    /// <summary>
    /// The half-bar rests in bars two and four leave room for Echo, which plays only there.
    /// </summary>
    const string Opening = $"{Motif.Crank} | 5h rh | 2e 3e 4q 7q. 6e | 5h rh | 3e 4e 5q 1'q. 7e | 6e 5e 4q 6h";
    /// <summary>
    /// The sharp raises the mode's own seventh: 7 is G in A minor, so #7 is the G sharp of the
    /// closing E7 chord.
    /// </summary>
    const string Question = $"{Opening} | 5e 4e 3e 2e 1q 3q | #7,q 2q 5h";
    const string Answer = $"{Opening} | 5e 4e 3q 2q #7,q | 1h. rq";
    /// <summary>
    /// A whole rest fills each silent bar, which keeps the line at eight bars. Bar two, for
    /// example, is rh 3e 6e 5q = 4+1+1+2 eighths.
    /// </summary>
    const string Echo = "rw | rh 3e 6e 5q | rw | rh 5e 7e 5q | rw | rw | rw | rw";
    const string Vein = "6h 5q 4q | 5h. 3q | 4q 6q 1'q. 7e | 5h. rq | 6q 1'q 3'h | 2'q. 1'e 7h | 6q 4q 1q 4q | 2q 5q #7h";
    /// <summary>
    /// Five bars that must sound well against themselves one bar late. While one voice plays bar
    /// two, the other plays bar one, so each bar has to fit its neighbours and the chords of both
    /// places.
    /// </summary>
    const string Round = "1'q 5e 3e 4q 2q | 3q 5q 7h | 5e 6e 5e 3e 2q 4q | 3'q 1'q 2'h | 1'q 6q 7q 2'q";
    /// <summary>
    /// Both voices come to eight bars: Twin is 5+3, OtherTwin is 1 of rest + 5 + 2. Removing the
    /// rest would put the voices in unison and leave the second one a bar short.
    /// </summary>
    const string Twin = $"{Round} | 3'e 1'e 6q 7h | 4'q 1'q 2'q #7q | 5h. rq", OtherTwin = $"rw | {Round} | 6q 4q 5h | 2q #7,q 5,h";

    public static Composition Compose() =>
        new Composition("bgm_fight_11", "A3", Mode.Aeolian, 100) { Swing = 0.12, RoomSeconds = 2.4, RoomSize = 1.35 }
        .Track("horn", SustainedVoice.Horn, 0, -0.12, 0.35)
        .Track("bassoon", SustainedVoice.Bassoon, -3, 0.2, 0.2)
        .Track("trumpet", SustainedVoice.Trumpet, -1, 0.15, 0.35)
        .Track("glass", StruckBar.GlassBell, -5, 0.4, 0.6)
        .Track("celesta", StruckBar.Celesta, -3, -0.1, 0.45)
        .Track("pizzicato", PluckedString.Pizzicato, -7, -0.4, 0.25)
        .Track("strings", SustainedVoice.Strings, -9, 0, 0.4)
        .Track("bass", PluckedString.Bass, -4, 0, 0.05)
        .Track("drums", new Drums(), -3, 0, 0.25)
        .Section("A", "Am-F Am G C C-Am Dm Am-F E7", s => s
            .Melody("horn", Question)
            .Melody("bassoon", Question, 0, 0.8)
            .Melody("glass", Echo, 2, 0.9)
            .Bass("bass", "R---5---|R-5-R-A-")
            .Drums("drums", "taiko x..x.... / anvil ..x...x. / gear .......o"))
        .Section("A'", "Am-F Am G C C-Am Dm Am-E7 Am", s => s
            .Melody("trumpet", Answer, 1)
            .Melody("horn", Answer)
            .Melody("glass", Echo, 2, 0.9)
            .Harmony("pizzicato", "x.x.x.xx", 3, 57)
            .Bass("bass", "R-R-5-R-|R-R-5-A-")
            .Drums("drums", "taiko x..x..x. / anvil ..x...x.|..x..xx. / shaker xoxoxoxo"))
        .Section("B", "F C/E Dm Am/C F/A G/B Dm E7", s => s
            .Melody("celesta", Vein, 1)
            .Harmony("strings", "x-------", 4, 57)
            .Harmony("bassoon", "0---....", 2, 45)
            .Bass("bass", "R-----5-")
            .Drums("drums", "softkick x....... / swell ....x...|........ / drop ......o.|...o...."))
        .Section("C", "Am-G Am-G Am-G Am-G F-G F-G Dm-E7 E7", s => s
            .Melody("trumpet", Twin, 1)
            .Melody("horn", OtherTwin)
            .Harmony("strings", "x---x---", 3, 54)
            .Harmony("pizzicato", "x.xxx.xx", 3, 57)
            .Bass("bass", "R-R-R-R-|R-R-R-A-")
            .Drums("drums", "taiko x.xx..x. / snare ..x...x.|..x...x.|..x...x.|..x.xxxx / anvil ..x...x. / crash x.......|........|........|........"));
}
