/*
 * Describes a slow layer as data: Layer declares the tracks with their instruments, then two
 * sections that address those tracks by name. The melodies use only degrees 1, 2, 3 and 5, which
 * in D Aeolian are D, E, F and A; any other degree would break the fit with the fight themes.
 */
using Baker.Sound.Instruments;
using Baker.Sound.Score;

namespace Baker.Sound.Music;

/// <summary>Plays on top of any fight theme: no pulse, and only D, E, F and A, which all their modes share.</summary>
public static class Boss
{
    /// <summary>
    /// Every part in a section has five bars to match its five chords, so a bar must be added or
    /// removed everywhere at once.
    /// </summary>
    public static Composition Layer() =>
        new Composition("bgm_boss", "D4", Mode.Aeolian, 60)
        { Loudness = -21, RoomSeconds = 2.6, RoomSize = 1.35, Warmth = 2 }
        .Track("tremolo strings", SustainedVoice.TremoloStrings, 0, 0, 0.35)
        .Track("high strings", SustainedVoice.TremoloStrings, -6, 0.2, 0.5)
        .Track("horns", SustainedVoice.Horn, -5, -0.2, 0.4)
        .Track("bells", StruckBar.TubularBell, -7, 0.2, 0.5)
        .Track("rumble", new Drums(), -5, 0, 0.3)
        .Section("Breath in", "D5 D5 D5 D5 D5", s => s
            .Melody("tremolo strings", "1w | 2w | 3w | 2w | 1w", -1)
            .Melody("high strings", "5h 5h | ~h 5h | ~h 1'h | ~h 5h | ~h 5h")
            .Melody("horns", "rw | rh 1h | 2w | rw | rh 5,h", -1)
            .Melody("bells", "1w | rw | rw | rh 5h | rw")
            .Drums("rumble", "swell ....|....|..x.|....|...."))
        .Section("Breath out", "D5 D5 D5 D5 D5", s => s
            .Melody("tremolo strings", "3w | 2w | 1w | 3w | 2w", -1)
            .Melody("high strings", "5h 1'h | ~h 2'h | ~h 1'h | ~h 5h | ~h 5h")
            .Melody("horns", "3w | 2w | 1w | rw | 2h 5,h", -1)
            .Melody("bells", "rw | 3w | rw | rh 1h | rw")
            .Drums("rumble", "swell ....|..x.|....|....|..x."));
}
