/*
 * Lists the sounds of special skills, mixing noise sweeps, drums, short runs of notes and babbled
 * voices. Each entry keeps a recipe that makes its layers when it is run with a Random. Regular
 * sequences are computed from an index, while scattered ones are left to Patter, which gets the
 * same Random as the other layers. Within a recipe the start times carry the story, so layers that
 * form one blow have to be moved together.
 */
using Baker.Sound.Instruments;
using static Baker.Sound.Effects.Beats;
using static Baker.Sound.Effects.Tuned;
using static Baker.Sound.Instruments.Strokes;

namespace Baker.Sound.Effects;

/// <summary>What the special skills of heroes and bosses sound like: fire, water, wind, and things that fall.</summary>
public static class Specials
{
    /// <summary>
    /// special_stomp steps at 0.08, 0.28, 0.48 and 0.68 s, its metal alternating between 520 and
    /// 610 Hz through i % 2. special_blades lets each ring follow its swish by 0.03 s. In both, the
    /// cast to Layer[] tells SelectMany the type of the inner list. The rockets of special_firework
    /// start at 700, 820 and 940 Hz but all end on 2100. The first sheep lasts 4 * 0.075 + 0.03 =
    /// 0.33 s, so the second, at 0.42 s, answers instead of overlapping. In special_roar the size
    /// 0.75 lowers the vowel resonances by a quarter, for a bigger throat.
    /// </summary>
    public static IEnumerable<Effect> All =>
    [
        new("special_blaze", Level.Event, 0.12, r =>
            [new(Air(300, 1900, 0.8, 0.14, 0.16, r)), new(Tone(190, 90, 0.1, 0.14, 0.3), 0, -4), .. Patter(r, "snap rim", 7, 0.5, -13)]),
        new("special_splash", Level.Event, 0.18, r =>
            [new(Tone(240, 90, 0.04, 0.08), 0, -3), new(Air(2600, 700, 0.7, 0.02, 0.17, r)), .. Patter(r, "bubble drop", 7, 0.55, -6)]),
        new("special_wave", Level.Event, 0.25, r =>
            [new(Air(450, 2000, 0.6, 0.25, 0.2, r)), .. Run(PluckedString.Harp, "D4 A4 D5 F5", 0.05, 0.08, -4), .. Patter(r, "bubble", 4, 0.6, -10)]),
        new("special_frost", Level.Event, 0.3, r =>
            [new(Air(800, 2200, 2, 0.2, 0.22, r), 0, -3), .. Patter(r, "sleigh", 4, 0.6, -8), .. Run(StruckBar.GlassBell, "A6 F6 D6 C6 A5", 0, 0.1, -3)]),
        new("special_boom", Level.Highlight, 0.25, r =>
            [new(Tone(220, 70, 0.08, 0.2, 0.2)), new(Drums.Hit("taiko")),
                new(Air(1200, 300, 0.7, 0.002, 0.14, r), 0, -2), .. Patter(r, "lowblock tock", 5, 0.5, -12)]),
        new("special_stomp", Level.Event, 0.15, _ =>
            [.. Enumerable.Range(0, 4).SelectMany(i =>
                (Layer[])[new(Drums.Hit("tom"), 0.08 + i * 0.2), new(Metal(520 + i % 2 * 90, 0.06), 0.08 + i * 0.2, -6)])]),
        new("special_clatter", Level.Event, 0.1, r => Patter(r, "block gear tock bongo rim lowblock", 14, 0.85, 0)),
        new("special_firework", Level.Event, 0.25, r =>
            [.. Enumerable.Range(0, 3).Select(i => new Layer(Tone(700 + i * 120, 2100, 0.16, 0.09), i * 0.25, -4)),
                .. Patter(r, "snap clap", 9, 1, -5)]),
        new("special_kettle", Level.Event, 0.15, r => [new(Air(2200, 3400, 1, 0.03, 0.16, r)), Note(SustainedVoice.Whistle, "D6", 0.04, -5, 0, 0.3)]),
        new("special_foghorn", Level.Event, 0.3, _ =>
            [Note(SustainedVoice.Horn, "D3", seconds: 0.36), Note(SustainedVoice.Bassoon, "A3", 0, -3, 0.2, 0.36)]),
        new("special_lullaby", Level.Event, 0.3, _ => [.. Run(StruckBar.MusicBox, "A5 F5 A5 F5 D5", 0, 0.15)]),
        new("special_gloom", Level.Event, 0.35, r =>
            [new(Drums.Hit("tock"), 0, -2), new(Air(3000, 400, 2, 0.02, 0.16, r), 0.02, -2),
                .. Run(StruckBar.Vibraphone, "A4 F4 D4", 0.05, 0.07, -3)]),
        new("special_blades", Level.Event, 0.15, r =>
            [.. Enumerable.Range(0, 5).SelectMany(i =>
                (Layer[])[new(Air(800, 2200, 1.4, 0.03, 0.02, r), i * 0.11), new(Metal(1000 + i * 110, 0.06), i * 0.11 + 0.03, -6)])]),
        new("special_shine", Level.Event, 0.3, r =>
            [.. Run(StruckBar.Glockenspiel, "F5 A5 C6 F6", 0, 0.05),
                Note(SustainedVoice.Choir, "F5", 0, -5, 0, 0.5), .. Sparkle(r, 0.2, 0.4, 6, -9)]),
        new("special_gust", Level.Event, 0.15, r =>
            [new(Air(500, 2400, 2.2, 0.12, 0.16, r)), .. Run(SustainedVoice.PanFlute, "D5 G5 A5", 0, 0.08, -5, 0.1)]),
        new("special_roar", Level.Highlight, 0.2, r => [new(Babble.Say("oa ao", [43, 40], 0.26, 0.75)),
            new(Tone(150, 85, 0.3, 0.2, 0.6), 0, -3), new(Air(900, 400, 1, 0.05, 0.2, r), 0, -4)]),
        new("special_sheep", Level.Event, 0.12, _ =>
            [new(Babble.Say("ea e e e", [65, 65, 64, 64], 0.075)), new(Babble.Say("ea e e e", [69, 69, 68, 67], 0.07), 0.42, -2, 0.4)]),
        new("special_giggle", Level.Event, 0.15, _ =>
            [new(Babble.Say("a a a a ai", [72, 69, 67, 65, 69], 0.09)), new(Drums.Hit("tambourine"), 0, -8)]),
        new("special_sneeze", Level.Event, 0.15, r => [new(Air(3400, 1100, 0.9, 0.004, 0.1, r)), new(Babble.Say("iu", [69], 0.24), 0.05, -1)]),
        new("special_snore", Level.Event, 0.12, r =>
            [new(Babble.Say("ou", [36], 0.4)), new(Air(500, 1800, 1.5, 0.15, 0.12, r), 0, -4), new(Tone(1300, 700, 0.2, 0.1), 0.45, -8)]),
    ];
}
