/*
 * Holds the melodies of a theme in E Phrygian and a rolling figure for the harp, which Compose
 * sets in four sections of eight bars. Melodies are written in plain quarters and eighths, while
 * the harp and drums use twelve steps to the bar, which gives the triplet feel. Tracks are named
 * first and sections address them by those names.
 */
using Baker.Sound.Instruments;
using Baker.Sound.Score;

namespace Baker.Sound.Music.Fights;

/// <summary>Chapter 9: lanterns in dark water, in rolling triplets.</summary>
public static class DeepSea
{
    /// <summary>
    /// Bar 2 leans on degree 2, F natural, before falling to 1; that half step above E is what
    /// marks Phrygian.
    /// </summary>
    const string Opening = $"{Motif.Crank} | 4e 3e 2q 1h | 3e 4e 5q 7q. 5e | 4h. 6q | 5q. 6e 7q 5q | 6h 4q 2q";
    /// <summary>
    /// Ends on 7, 3 and 5, the notes D, G and B of the closing G chord, so the phrase stays open.
    /// </summary>
    const string Question = $"{Opening} | 4e 5e 6q 4q 2q | 7,q 3q 5h";
    /// <summary>
    /// Ends on degree 1 over two bars of Em, so section A' needs its own last chords.
    /// </summary>
    const string Answer = $"{Opening} | 3q. 2e 1q 7,q | 1h. rq";
    /// <summary>
    /// Ends on degrees 4 and 2 over F, a half step above the Em that opens section C.
    /// </summary>
    const string Current = "4q. 5e 6q 4q | 5h 3q 1q | 2q 4q 6q. 5e | 7h 5h | 1'q. 7e 6q 4q | 5q 3q 1h | 2e 3e 4q 6q 4q | 4q 2h rq";
    const string Lantern = "1h 5h | 6h 4h | 5q 7q 1'h | 6h. 4q | 3q 6q 1'h | 7q. 6e 4q 2q | 5q 3q 1q 5,q | 1h. rq";
    /// <summary>
    /// Twelve steps make three for each of the four beats; a string of another length would no
    /// longer line up with the twelve-step drum patterns.
    /// </summary>
    const string Wave = "012321432321";

    public static Composition Compose() =>
        new Composition("bgm_fight_9", "E4", Mode.Phrygian, 116) { Swing = 0.33, RoomSeconds = 2.4, RoomSize = 1.35, Warmth = 1.5 }
        .Track("clarinet", SustainedVoice.Clarinet, 0, 0.12, 0.4)
        .Track("vibraphone", StruckBar.Vibraphone, -2, -0.2, 0.4)
        .Track("harp", PluckedString.Harp, -6, 0.35, 0.35)
        .Track("pad", SustainedVoice.Pad, -8, 0, 0.4)
        .Track("choir", SustainedVoice.Choir, -5, 0, 0.5)
        .Track("bass", PluckedString.Bass, -4, 0, 0.06)
        .Track("drums", new Drums(), -5, 0, 0.3)
        .Section("A", "Em-C/E Fmaj7 G Am G F/A F/A G", s => s
            .Melody("clarinet", Question, 1)
            .Harmony("harp", Wave, 3, 60)
            .Harmony("pad", "x-------", 4, 57)
            .Bass("bass", "R-----5-")
            .Drums("drums", "softkick x..x..x..x.. / bubble .....x.....o / shaker x.ox.ox.ox.o"))
        .Section("A'", "Em-C/E Fmaj7 G Am G F/A Em Em", s => s
            .Melody("vibraphone", Answer, 1)
            .Melody("clarinet", Answer, 0, 0.8)
            .Harmony("harp", Wave, 3, 64)
            .Harmony("pad", "x-------", 4, 57)
            .Bass("bass", "R--R--5-|R--R--A-")
            .Drums("drums", "taiko x....xx..... / rim ......x..... / shaker x.ox.ox.ox.o / drop .....o..x..."))
        .Section("B", "Am Em F G/B Am Em F/A F", s => s
            .Melody("choir", Current, 1, 1.05)
            .Harmony("vibraphone", "0--2--1--2--", 3, 62, 0.7)
            .Harmony("harp", Wave, 3, 60)
            .Bass("bass", "R-----5-|R---5-A-")
            .Drums("drums", "softkick x.....x..... / bubble ........o..x / triangle x...........|............"))
        .Section("C", "Em F/A Em F C/E Dm Em/G Em", s => s
            .Melody("clarinet", Lantern, 1)
            .Below("choir", Lantern, 1, 0.8)
            .Harmony("harp", Wave, 3, 64)
            .Harmony("pad", "x-------", 4, 57)
            .Bass("bass", "R--R--5-|R--R--A-")
            .Drums("drums", "taiko x....xx..... / tom .........x.x / snare ......x..... / shaker x.ox.ox.ox.o"));
}
