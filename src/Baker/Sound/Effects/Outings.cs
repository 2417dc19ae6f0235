/*
 * Describes the sounds of travelling, errands, eggs and the shop as recipes that are run later
 * with a Random. Most are written out layer by layer, with times chosen so that a lead-in ends
 * where its impact starts. The two errand tunes share March, which derives timing, loudness and
 * side from the step number.
 */
using Baker.Sound.Instruments;
using static Baker.Sound.Effects.Beats;
using static Baker.Sound.Effects.Tuned;
using static Baker.Sound.Instruments.Strokes;

namespace Baker.Sound.Effects;

/// <summary>Out and about: the road, locks and towers, errands, the egg tree, the shop and the list of tasks.</summary>
public static class Outings
{
    /// <summary>
    /// egg_wobble places knock i at 1.5 * sqrt((i + 0.5) / 14) s, so the knocks crowd together: the
    /// first two come at 0.28 and 0.49 s, the last two at 1.42 and 1.47 s, while the level climbs
    /// from -9 to about 0 dB. In ticket_tear the minus binds before %, giving 0, -1, -2, 0 and so
    /// on, and the random delay of up to 0.006 s stays below the spacing of 0.016 s, so the rips
    /// keep their order. paper_shuffle moves from -0.4 through 0 to 0.4.
    /// </summary>
    public static IEnumerable<Effect> All =>
    [
        new("band_ready", Level.Button, 0.1, _ => [.. Roll("snare", 3, 0.15, -7, -5), new(Drums.Hit("tom"), 0.16), Note(PluckedString.Pizzicato, "D4", 0.16)]),
        new("hero_steps_in", Level.Button, 0.04, _ => [.. Run(PluckedString.Pizzicato, "C5 F5", 0, 0.07), new(Tone(210, 120, 0.02, 0.03), 0.07, -4)]),
        new("hero_steps_out", Level.Tick, 0.04, _ => Run(PluckedString.Pizzicato, "F5 C5", 0, 0.07)),
        new("road_onward", Level.Event, 0.18, _ =>
        [
            .. Run(SustainedVoice.Flute, "F5 G5 A5", 0, 0.09, -2, 0.08), Note(SustainedVoice.Flute, "C6", 0.27, -1, 0, 0.32),
            .. Run(PluckedString.Ukulele, "F4 A4 C5 F5", 0.27, 0.018, -4, 0.5), new(Drums.Hit("tambourine"), 0.27, -11),
        ]),
        new("ground_cracks", Level.Event, 0.15, r =>
            [new(Tone(220, 110, 0.2, 0.16, 0.6), 0, -3), new(Air(1500, 350, 0.8, 0.01, 0.16, r)), .. Patter(r, "lowblock rim conga", 9, 0.6, -2)]),
        new("band_lands", Level.Event, 0.1, r =>
            [new(Drums.Hit("tom")), new(Metal(440, 0.07), 0.01, -2), new(Tone(240, 470, 0.08, 0.06), 0.1, -2), .. Patter(r, "gear conga", 4, 0.4, -4)]),
        new("lock_rattle", Level.Button, 0.06, _ => [.. Roll("gear", 9, 0.66, -12, -3), .. Roll("lowblock", 9, 0.66, -10, 0)]),
        new("lock_open", Level.Event, 0.18, r =>
        [
            new(Drums.Hit("rim"), 0, -3), new(Metal(880, 0.05), 0.03, -4), new(Tone(300, 700, 0.06, 0.06), 0.03, -3),
            .. Run(StruckBar.MusicBox, "C5 G5 C6 F6", 0.1, 0.06, -1), .. Sparkle(r, 0.3, 0.25, 4, -13),
        ]),
        new("tower_bell", Level.Event, 0.25, _ => [Note(new StruckBar { Partials = StruckBar.TubularBell.Partials, Ring = 0.5 }, "C5"),
            Note(new StruckBar { Partials = StruckBar.TubularBell.Partials, Ring = 0.5 }, "F5", 0.24, 0, 0.2)]),
        new("ticket_tear", Level.Button, 0.03, r =>
            Enumerable.Range(0, 12).Select(i => new Layer(Air(900 + 70 * i, 1100 + 80 * i, 1.2, 0.001, 0.007, r), 0.016 * i + r.NextDouble() * 0.006, -i % 3))),
        new("paper_shuffle", Level.Tick, 0.04, r =>
            Enumerable.Range(0, 3).Select(i => new Layer(Air(800, 2000 + 200 * i, 1, 0.035, 0.02, r), 0.08 * i, 0, 0.4 * (i - 1)))),
        // The party whistles the motif as it marches off to the right, and its end when it comes back.
        new("errand_leaves", Level.Button, 0.1, _ => March(["F5", "G5", "A5", "D6", "C6"], homewards: false)),
        new("errand_returns", Level.Button, 0.1, _ => March(["D6", "C6", "A5", "G5", "F5"], homewards: true)),
        // A knock for each time that the egg tips over to a side.
        new("egg_wobble", Level.Button, 0.05, _ => Enumerable.Range(0, 14).Select(i =>
            new Layer(Drums.Hit(i % 2 == 0 ? "block" : "lowblock", variant: i), 1.5 * Math.Sqrt((i + 0.5) / 14), 0.7 * i - 9, i % 2 == 0 ? -0.3 : 0.3))),
        new("egg_hatch", Level.Event, 0.12, r =>
        [
            new(Air(2200, 1500, 1.4, 0.001, 0.012, r), 0, -2), new(Air(1700, 1300, 1.2, 0.001, 0.02, r), 0.05, -2), new(Tone(420, 760, 0.03, 0.03), 0.08, -2),
            .. Run(StruckBar.Celesta, "F5 A5 C6", 0.1, 0.05, -3), new(Tone(1100, 1760, 0.03, 0.025), 0.34, -2), new(Tone(1100, 1760, 0.03, 0.035), 0.48, -2),
        ]),
        new("egg_tumble", Level.Button, 0.1, _ =>
            [new(Tone(1050, 260, 0.3, 0.2), 0, -2), new(Drums.Hit("drop"), 0.42, -2), Note(SustainedVoice.Bassoon, "D3", 0.44, -1, 0, 0.2)]),
        new("tree_grows", Level.Event, 0.2, r =>
        [
            new(Air(600, 2400, 0.8, 0.25, 0.1, r), 0, -9), .. Run(StruckBar.Marimba, "F4 G4 A4 C5 D5 F5 G5 A5", 0, 0.045, -2),
            .. Run(SustainedVoice.Ocarina, "D6 C6", 0.38, 0.17, -2, 0.18),
        ]),
        new("shop_bell", Level.Button, 0.12, r =>
            [new(Drums.Hit("gear"), 0, -3), new(Air(500, 900, 1, 0.03, 0.03, r), 0.02, -5), .. Run(StruckBar.Glockenspiel, "A6 A6", 0.09, 0.08)]),
        new("cloth_pull", Level.Event, 0.18, r =>
            [new(Air(400, 2200, 0.9, 0.12, 0.06, r), 0, -2), .. Chord(SustainedVoice.Accordion, "G4 C5", 0.12, -4, 0.08),
                .. Chord(SustainedVoice.Accordion, "F4 A4 F5", 0.26, -3, 0.4), new(Drums.Hit("triangle"), 0.26, -14)]),
        new("task_stamp", Level.Button, 0.05, r =>
            [new(Tone(380, 190, 0.015, 0.035)), new(Drums.Hit("rim"), 0, -3), new(Air(700, 2400, 1, 0.2, 0.025, r), 0.06, -6, 0.4)]),
    ];

    /// <summary>It fades with the distance.</summary>
    static IEnumerable<Layer> March(string[] tune, bool homewards)
    {
        // Seconds per footstep; the whistle and the drums both count in it, which keeps them
        // together.
        const double Step = 0.15;
        // The footstep on which each note falls: 0, 0.15, 0.3, 0.6 and 1.05 s. Zip stops at the
        // shorter list, so a sixth note in the tune would be dropped silently.
        int[] steps = [0, 1, 2, 4, 7];
        // Distance from 0 (here) towards 1 (far away). Leaving, it grows from 0 to 8/9 over the
        // nine steps; coming home, it shrinks from 1 to 1/9. The divisor is 9.0 because
        // whole-number division would give 0 on every step.
        double Far(int step) => homewards ? 1 - step / 9.0 : step / 9.0;

        // Distance lowers the note by up to 6 dB and moves it to the side. When leaving, the last
        // note on step 7 has Far = 0.78, so it plays at -4.7 dB and 0.54 to the right. Notes from
        // step 4 on last 0.3 s, as the gaps are longer there.
        foreach (var (step, note) in steps.Zip(tune))
            yield return Note(SustainedVoice.Whistle, note, step * Step, -6 * Far(step), 0.7 * Far(step), step < 4 ? 0.12 : 0.3);
        // The walking beat goes on under the tune for all nine steps and one step past the last
        // note. It loses more with distance than the whistle does, reaching -12 dB on the last
        // step out. The step number as variant gives each stroke its own noise.
        for (int step = 0; step < 9; step++)
            yield return new(Drums.Hit(step % 2 == 0 ? "conga" : "brush", variant: step), step * Step, -4 - 9 * Far(step), 0.7 * Far(step));
    }
}
