/*
 * Builds the piece "bgm_fight_12", which runs through ten sections totalling 40 bars: eight each
 * for Ember, Bellows, Home and Fire, and five single bars plus a three-bar Climb between them.
 * Compose declares the tracks and adds the sections in order; the five single bars share their
 * accompaniment through Remember. The Home section borrows its tune from Meadow, so an edit there
 * is heard here as well. Track names tie sections and Remember to the instruments.
 */
using Baker.Sound.Instruments;
using Baker.Sound.Score;

namespace Baker.Sound.Music.Fights;

/// <summary>
/// The last country: the first meadow's tune in the key of home. It wakes at half its pace, remembers the lands on the way, each with its
/// own mode and instrument, and dances at last, with its slow self in the brass below.
/// </summary>
public static class Forge
{
    /// <summary>
    /// The first two bars are Motif.Crank with each length doubled: 1e 2e 3q 6q. 5e becomes 1q 2q
    /// 3h and 6h. 5q, one bar stretched to two. It's written out by hand, so a change to the motif
    /// doesn't reach it.
    /// </summary>
    const string Ember = "1q 2q 3h | 6h. 5q | 4q 3q 2q 4q | 5h 5,h | 1q 2q 3h | 5q 6q 5q 3q | 2q 3q 4q 2q | 5h. rq";
    const string Bellows = "1q 2q 3h | 6h. 5q | 4q 5q 6q 7q | 1'h 6h | 5q 6q 5q 3q | 2q 3q 4q 2q | 1h 3q 5q | 1'h. rq";
    /// <summary>
    /// Three bars to match the three chords Gm7 C7 C7. With the five single-bar sections before it,
    /// it completes a group of eight bars.
    /// </summary>
    const string Climb = "4'e 3'e 2'q 1'e 7e 6q | 5e 6e 7e 1'e 2'q 4'q | 2'q 7q 5q rq";
    /// <summary>
    /// Sounds together with Ember in the Fire section, so each bar has to agree with Ember's bar as
    /// well as with EmberChords.
    /// </summary>
    const string Sparks =
        "1'e 5e 6e 5e 3'q 1'q | 4'e 3'e 2'e 1'e 6q 1'q | 2'e 4'e 3'e 2'e 6q 2'q | 2'e 7e 5e 7e 2'q 7q | "
        + "1'e 2'e 3'e 1'e 5'q 3'q | 5'e 4'e 3'e 2'e 1'q 3'q | 4'e 3'e 2'e 4'e 6'q 2'q | 5'e 4'e 2'e 7e 5q rq";
    /// <summary>
    /// Serves both Ember and Fire. It closes on C, the fifth of the key, under Ember's final 5, so
    /// the harmony stays open and leans back towards F.
    /// </summary>
    const string EmberChords = "F Bb/F Gm C F F/A Gm/Bb C";

    /// <summary>
    /// The Home section's chords are Meadow's AnswerChords moved from C to F: C-F Dm-G becomes F-Bb
    /// Gm-C, and C/E-G7 becomes F/A-C7. Degrees fit any key, but chord names don't, so a change to
    /// the harmony in Meadow must be transposed here by hand.
    /// </summary>
    public static Composition Compose() =>
        new Composition("bgm_fight_12", "F4", Mode.Ionian, 132) { RoomSeconds = 1.7, RoomSize = 1.15 }
        .Track("horn", SustainedVoice.Horn, 0, -0.15, 0.35)
        .Track("trumpet", SustainedVoice.Trumpet, -1, 0.15, 0.35)
        .Track("whistle", SustainedVoice.Whistle, 0, 0.1, 0.3)
        .Track("fiddle", SustainedVoice.Violin, -3, -0.3, 0.3)
        .Track("pan flute", SustainedVoice.PanFlute, 0, 0.2, 0.4)
        .Track("reed", SustainedVoice.Reed, 0, -0.2, 0.35)
        .Track("flute", SustainedVoice.Flute, 0, 0.3, 0.4)
        .Track("ocarina", SustainedVoice.Ocarina, 0, -0.3, 0.35)
        .Track("music box", StruckBar.MusicBox, -8, 0.35, 0.4)
        .Track("strings", SustainedVoice.Strings, -7, 0, 0.4)
        .Track("accordion", SustainedVoice.Accordion, -8, 0.35, 0.2)
        .Track("ukulele", PluckedString.Ukulele, -8, -0.45, 0.15)
        .Track("bass", PluckedString.Bass, -4, 0, 0.04)
        .Track("drums", new Drums(), -5, 0, 0.15)
        .Section("Ember", EmberChords, s => s
            .Melody("horn", Ember)
            .Harmony("strings", "x-------", 4, 53)
            .Harmony("music box", "..3...4.", 3, 77)
            .Bass("bass", "R-------|R---5---")
            .Drums("drums", "softkick x....... / anvil ....x..."))
        .Section("Bellows", "F Bb/F Bb-C F/A-Bb F/C Gm-C7 F F", s => s
            .Melody("trumpet", Bellows)
            .Melody("fiddle", Bellows, 1, 0.8)
            .Melody("horn", Bellows)
            .Harmony("strings", "x-------", 4, 53)
            .Harmony("ukulele", ".0.1.2.1", 3, 55)
            .Bass("bass", "R---5---|R---R-A-")
            .Drums("drums", "taiko x..x.... / anvil ....x... / shaker o.o.o.o.|o.o.o.o.|o.o.o.o.|oxoxoxox"))
        .Section("Ruins", "Gm-C", s => Remember(s, "pan flute", "2e 3e 4q 7q. 6e"))
        .Section("Dunes", "Am-F", s => Remember(s, "reed", "3e 4e 5q 1'q. 7e"))
        .Section("Clouds", "Bb-Gm", s => Remember(s, "flute", "4e 5e 6q 2'q. 1'e"))
        .Section("Woods", "C-F/A", s => Remember(s, "ocarina", "5e 6e 7q 3'q. 2'e"))
        .Section("Springs", "Dm-Bb", s => Remember(s, "trumpet", "6e 7e 1'q 4'q. 3'e"))
        .Section("Climb", "Gm7 C7 C7", s => s
            .Melody("fiddle", Climb)
            .Below("trumpet", Climb)
            .Harmony("accordion", "x---x---", 3, 57)
            .Bass("bass", "R-R-5-R-|R-R-R-R-")
            .Drums("drums", "kick x...x...|x.x.x.x.|x.x.x... / snare ..x...x.|..x.xxxx|xxxxxx.."))
        .Section("Home", "F-Bb Gm-C F Gm/Bb-C F-Bb Bb F/A-C7 F", s => s
            .Melody("whistle", Meadow.Answer, 1)
            .Below("fiddle", Meadow.Answer, 1)
            .Harmony("accordion", ".x.x.x.x", 3, 64)
            .Harmony("ukulele", ".xxx.xxx", 3, 64)
            .Harmony("horn", "x-------", 3, 53)
            .Bass("bass", "R-..5-..|R-5-R-A-")
            .Drums("drums", "kick x...x... / snare ..x...xo / tambourine xoxoxoxo / anvil ....x... / crash x.......|........|........|........"))
        .Section("Fire", EmberChords, s => s
            .Melody("whistle", Sparks)
            .Melody("trumpet", Ember)
            .Melody("horn", Ember)
            .Harmony("ukulele", ".xxx.xxx", 3, 55)
            .Harmony("strings", "x-------", 4, 53)
            .Bass("bass", "R-5-R-5-|R-5-R-A-")
            .Drums("drums", "kick x.x.x.x. / snare ..x...x. / tambourine xoxoxoxo / anvil x...x... / crash x.......|........|........|........"));

    /// <summary>
    /// Fills a one-bar section with a given singer and line over a fixed backing. The callers pass
    /// the motif's shape one degree higher each time, 2 3 4 7 6, then 3 4 5 1' 7, up to 6 7 1' 4'
    /// 3', which colours each bar with another mode without leaving F major. It returns nothing, so
    /// the chained calls must change the section they are given.
    /// </summary>
    static void Remember(Section land, string singer, string line) => land
        .Melody(singer, line)
        .Harmony("strings", "x---x---", 4, 55)
        .Harmony("music box", "0.1.2.1.", 3, 86)
        .Bass("bass", "R---R-A-")
        .Drums("drums", "kick x...x... / rim ..x...x. / tick xoxoxoxo");
}
