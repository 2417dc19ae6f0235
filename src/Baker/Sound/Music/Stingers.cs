/*
 * Builds one-shot pieces as call chains: a Composition with its key, tempo and tail, then its
 * tracks, then one section that writes the parts. Tracks must come before Section, because Section
 * runs its callback at once and looks each track up by name. Within the callback the first Melody
 * call decides who leads the mix, and Below or a later Melody makes a helper. Loops is false
 * throughout, so Performer adds TailSeconds after the last beat and trims the end.
 */
using Baker.Sound.Instruments;
using Baker.Sound.Score;

namespace Baker.Sound.Music;

/// <summary>Short pieces that play once.</summary>
public static class Stingers
{
    /// <summary>
    /// Three bars at 108 bpm last 6.7 s, and the tail brings the buffer to 9.7 s. The flute rests
    /// for six beats and then answers as a helper, since the music box has the first Melody call.
    /// Motif.Crank has to fill exactly one bar, or the melody no longer fits the chords.
    /// </summary>
    public static Composition Login() =>
        new Composition("bgm_login", "F4", Mode.Ionian, 108) { Loops = false, Loudness = -18, RoomSeconds = 2, TailSeconds = 3 }
        .Track("music box", StruckBar.MusicBox, 0, 0.1, 0.4)
        .Track("flute", SustainedVoice.Flute, -3, -0.2, 0.4)
        .Track("harp", PluckedString.Harp, -5, -0.3, 0.4)
        .Track("strings", SustainedVoice.Strings, -7, 0, 0.45)
        .Track("bass", PluckedString.Bass, -6, 0, 0.1)
        .Section("All", "F-Bb Gm7-C7 Fadd9", s => s
            .Melody("music box", $"{Motif.Crank} | 4e 3e 2q 5q 7q | 1'w", 1)
            .Melody("flute", "rw | rh 5q 7q | 1'h. rq")
            .Harmony("harp", "01234543|01232345|01234567", 3, 62)
            .Harmony("strings", "x---x---|x---x---|x-------", 3, 60)
            .Bass("bass", "R---R---|R---R---|R-------"));

    /// <summary>
    /// The second bar gives C7 a single beat, which degrees 7 and 2' (E and G) fill, and the tune
    /// lands on F one beat later. Kick, snare and crash have their accent on that same third step,
    /// so moving the landing means changing the melody, chords and drums together. The horn gets
    /// the trumpet's own text, because Below works out the lower notes itself.
    /// </summary>
    public static Composition Win() =>
        new Composition("bgm_win", "F4", Mode.Ionian, 138)
        { Loops = false, Loudness = -16, RoomSeconds = 1.8, TailSeconds = 2.5 }
        .Track("trumpet", SustainedVoice.Trumpet, 0, 0.1, 0.35)
        .Track("horn", SustainedVoice.Horn, -3, -0.2, 0.35)
        .Track("glockenspiel", StruckBar.Glockenspiel, -5, 0.3, 0.4)
        .Track("harp", PluckedString.Harp, -5, -0.3, 0.35)
        .Track("bass", PluckedString.Bass, -5, 0, 0.1)
        .Track("drums", new Drums(), -4, 0, 0.25)
        .Section("All", "F-F-Bb-Bb C7-F-F-F", s => s
            .Melody("trumpet", $"{Motif.Crank} | 7e 2'e 1'h.")
            .Below("horn", $"{Motif.Crank} | 7e 2'e 1'h.")
            .Melody("glockenspiel", "rw | rq 1'e 2'e 3'e 6'e 5'q", 0)
            .Harmony("harp", "x...x...|x.x-----", 3, 60)
            .Bass("bass", "R-R-R-R-|R-R-----")
            .Drums("drums", "kick x.x.x...|x.X..... / snare ..x...xx|xxX..... / crash ........|..X....."));

    /// <summary>
    /// The sign in #7, raises the Aeolian seventh from C to C#, the third of the A7 beneath it. The
    /// tune then comes home to D over Bb instead of D minor, and the piece closes on Fadd9. The
    /// strings' single bar of pattern serves both bars.
    /// </summary>
    public static Composition Defeat() =>
        new Composition("bgm_defeat", "D4", Mode.Aeolian, 100)
        { Loops = false, Loudness = -18, RoomSeconds = 2, TailSeconds = 2.5 }
        .Track("clarinet", SustainedVoice.Clarinet, 0, 0.1, 0.35)
        .Track("bassoon", SustainedVoice.Bassoon, -4, -0.2, 0.3)
        .Track("music box", StruckBar.MusicBox, -4, 0.25, 0.5)
        .Track("strings", SustainedVoice.Strings, -7, 0, 0.4)
        .Track("pizzicato", PluckedString.Pizzicato, -5, -0.1, 0.3)
        .Section("All", "Dm-A7 Bb-Fadd9", s => s
            .Melody("clarinet", "5e 4e 3q 2q #7,q | 1h rh")
            .Below("bassoon", "5e 4e 3q 2q #7,q | 1h rh")
            .Harmony("strings", "x---x---", 3, 52)
            .Harmony("pizzicato", "x...x...|x...x...", 3, 53)
            .Melody("music box", "rw | rh 3e 4e 5q", 1));

    /// <summary>Heroes and machine drop to the next stage: the steps of the motif tumble through two octaves.</summary>
    public static Composition GoDown() =>
        new Composition("bgm_go_down", "F4", Mode.Ionian, 150) { Loops = false, Loudness = -17, RoomSeconds = 1.6, TailSeconds = 1.6 }
        .Track("harp", PluckedString.Harp, 0, -0.25, 0.35)
        .Track("music box", StruckBar.MusicBox, -2, 0.25, 0.4)
        .Track("pizzicato", PluckedString.Pizzicato, -3, 0, 0.25)
        .Track("bass", PluckedString.Bass, -5, 0, 0.1)
        .Track("drums", new Drums(), -6, 0, 0.25)
        .Section("All", "Bb-C F", s => s
            .Melody("harp", "5''s 3''s 2''s 1''s 6's 5's 3's 2's 1's 6s 5s 3s 2s 1s 6,s 5,s | 1,q 5,e 1h re")
            .Melody("music box", "5''e 2''e 6'e 3'e 1'e 5e 2e 6,e | 1q 5e 1'h re")
            .Harmony("pizzicato", "....|x.x.....", 3, 60)
            .Bass("bass", "........|R-.5R---")
            .Drums("drums", "softkick ........|x..x.... / block ........|..x..... / triangle ........|...x...."));
}
