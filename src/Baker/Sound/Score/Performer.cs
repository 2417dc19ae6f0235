/*
 * Renders a composition to a finished waveform. Perform takes the tracks one by one: Record plays
 * the notes, the line is set to its level, RideFader lifts or lowers it where it carries a melody,
 * and it joins both the dry mix and the reverb send. One reverb serves all tracks, and Master then
 * sets the final loudness and peaks. A looping piece keeps its exact length and wraps around its
 * end, while others get a tail.
 */
using Baker.Sound.Core;

namespace Baker.Sound.Score;

/// <summary>Plays a composition: notes to tracks, tracks to a levelled mix, mix to a finished master.</summary>
public sealed class Performer(Composition piece)
{
    /// <summary>
    /// Bench is the loudness of a track at level 0. The other two are offsets from it for sections
    /// where a track leads or helps.
    /// </summary>
    const double Bench = -22, Tune = 1.5, SecondVoice = -4;

    readonly double secondsPerBeat = 60 / piece.Tempo;
    /// <summary>
    /// Rendered notes of the current track, keyed by rounded length and force, so that near-equal
    /// notes share one rendering.
    /// </summary>
    readonly Dictionary<(int pitch, int length, int force, int variant, int slur), Waveform> played = [];

    public Waveform Perform()
    {
        int length = Waveform.Samples(piece.Seconds + (piece.Loops ? 0 : piece.TailSeconds));
        Waveform mix = new(length), send = new(length);
        foreach (var track in piece.Tracks)
        {
            // The key doesn't name the instrument, so notes kept from the last track would sound
            // on this one.
            played.Clear();
            var line = Record(track, length);
            line.Filter(piece.Loops, () => Biquad.HighPass(track.Instrument.LowCut));
            double loudness = Loudness.Integrated(line);
            // Bringing an all but silent line up to level would take an enormous gain.
            if (loudness < -90) continue;
            // A track at level -5 that measures -30 is raised by 3 dB, to -27.
            line.Scale(Decibel.ToGain(Bench + track.Level - loudness));
            // Must follow the scaling, as it measures the levelled line, and precede the send, so
            // that the reverb follows the fader.
            RideFader(track, line);
            mix.Add(line);
            send.Add(line, gain: track.Room);
        }
        mix.Add(new Reverb(piece.RoomSeconds, size: piece.RoomSize).Process(send, piece.Loops), gain: 1.1);
        return Master(mix);
    }

    /// <summary>Whoever has the tune in a section is brought up front there, and its helpers step back, as an engineer would do.</summary>
    void RideFader(Track track, Waveform line)
    {
        foreach (var section in piece.Sections.Where(s => s.Leads(track.Name) != null))
        {
            int start = Waveform.Samples(section.Start * secondsPerBeat),
                end = Math.Min(line.Length, Waveform.Samples((section.Start + section.Beats) * secondsPerBeat));
            double loudness = Loudness.Integrated(new Waveform(line.Left[start..end], line.Right[start..end]));
            // The target ignores Track.Level: a leader goes to -20.5 and a helper to -26, so a
            // helper at -25 drops 1 dB. The clamp keeps a sparse section from being blown up.
            double gain = Decibel.ToGain(Math.Clamp(Bench + (section.Leads(track.Name) == true ? Tune : SecondVoice) - loudness, -8, 12));
            int ramp = Waveform.Samples(0.05);
            for (int i = start - ramp; i < end; i++)
            {
                // Fades in during the 50 ms before the section and out during its last 50 ms, so
                // that the gain never jumps.
                double part = Math.Min(1, Math.Min(i - start + ramp, end - i) / (double)ramp);
                // A section at beat 0 starts its ramp at negative positions, which land at the end
                // of the line, where a loop leads back into it.
                int at = (i + line.Length) % line.Length;
                line.Left[at] *= (float)(1 + (gain - 1) * part);
                line.Right[at] *= (float)(1 + (gain - 1) * part);
            }
        }
    }

    Waveform Record(Track track, int length)
    {
        var line = new Waveform(length);
        // Seeding from the letters makes each rendering of a piece repeat the same small
        // deviations.
        var human = new Random(track.Name.Sum(c => c) + piece.Key.Sum(c => c));
        int turn = 0;
        foreach (var note in track.Notes.OrderBy(n => n.Beat))
        {
            double velocity = Math.Clamp(note.Velocity + (human.NextDouble() - 0.5) * 0.08, 0.1, 1);
            // Between 2.8 ms early and 5.2 ms late.
            double late = (human.NextDouble() - 0.35) * 0.008;
            double seconds = Math.Max(0.05, note.Length * secondsPerBeat);
            // The variant cycles through three, so quick repeats of a note don't sound identical.
            var id = (note.Pitch, (int)Math.Round(seconds * 50), (int)Math.Round(velocity * 12), turn++ % 3, note.Slur);
            if (!played.TryGetValue(id, out var sound))
                played[id] = sound = track.Instrument.Play(note.Pitch, seconds, velocity, turn % 3, note.Slur);
            double at = piece.TimeOf(note.Beat) + late;
            // In a loop a note that comes early at beat 0 wraps to the end; otherwise it is held
            // at 0.
            line.Add(sound, Math.Max(piece.Loops ? -1 : 0, at), pan: track.Pan + track.Instrument.PanOf(note.Pitch), wrap: piece.Loops);
        }
        return line;
    }

    Waveform Master(Waveform mix)
    {
        mix.Filter(piece.Loops, () => Biquad.HighPass(52), () => Biquad.HighPass(45));
        mix.Balance(piece.Loops, piece.Warmth).Widen(0.6, piece.Loops);
        // Gives the compressor the same input level for each piece, whatever its own Loudness asks
        // for.
        mix.Scale(Decibel.ToGain(-18 - Loudness.Integrated(mix)));
        mix.Compress(-19, 1.8, piece.Loops);
        // Only one-shots are trimmed, since a loop must keep its length. It happens before the
        // last measurement, so that the level is set on what remains.
        if (!piece.Loops) mix = mix.TrimEnd(-58);
        mix.Scale(Decibel.ToGain(piece.Loudness - Loudness.Integrated(mix)));
        // Comes last, because the scaling before it can raise the peaks.
        return mix.Limit(-2);
    }
}
