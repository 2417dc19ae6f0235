/*
 * Turns a dry sound into its echo alone, as a new waveform of the same length. Process builds a
 * new Room for each call, so nothing rings over from one sound to another. In Room.Run the input
 * passes a pre-delay and a high-pass, the eight lines are read, damped and tapped for the output,
 * and their mixture goes back into them with the new input.
 */
namespace Baker.Sound.Core;

/// <summary>Small feedback-delay-network room: eight damped lines, mixed by a Hadamard matrix, gently modulated.</summary>
public sealed class Reverb(double seconds, double damping = 5200, double size = 1, double preDelay = 0.012)
{
    /// <summary>
    /// In samples, before scaling. There must be eight, since the arrays, loops and matrix of Room
    /// count on it.
    /// </summary>
    static readonly int[] BaseLengths = [1031, 1327, 1523, 1871, 2053, 2311, 2539, 2803];

    public Waveform Process(Waveform dry, bool loop)
    {
        var room = new Room(seconds, damping, size, preDelay);
        if (loop)
        {
            int settle = Math.Min(dry.Length, Waveform.Samples(seconds * 1.6));
            // The output is thrown away; what stays is the ringing in the room, which then runs
            // over into the start of the loop.
            room.Run(dry.Left[^settle..], dry.Right[^settle..]);
        }
        var (left, right) = room.Run(dry.Left, dry.Right);
        return new Waveform(left, right);
    }

    /// <summary>The delay lines of one run, with what still rings in them.</summary>
    sealed class Room
    {
        readonly float[][] lines;
        readonly int[] cursor = new int[8];
        readonly double[] gain = new double[8], low = new double[8];
        readonly float[] preLeft, preRight;
        readonly double dampCoefficient;
        readonly Biquad cutLeft = Biquad.HighPass(220), cutRight = Biquad.HighPass(220);
        int preCursor;
        long time;

        public Room(double seconds, double damping, double size, double preDelay)
        {
            // The 24 extra samples leave room for the read point, which wanders 2 to 14 samples
            // ahead of the cursor.
            lines = BaseLengths.Select(l => new float[(int)(l * size) + 24]).ToArray();
            // Sets the decay to 60 dB in the given seconds: a line of 0.05 s in a room of 2 s gets
            // 0.841, and 40 rounds of that leave a thousandth.
            for (int i = 0; i < 8; i++) gain[i] = Math.Pow(10, -3.0 * lines[i].Length / Waveform.Rate / seconds);
            int pre = Math.Max(1, Waveform.Samples(preDelay));
            (preLeft, preRight) = (new float[pre], new float[pre]);
            dampCoefficient = 1 - Math.Exp(-2 * Math.PI * damping / Waveform.Rate);
        }

        public (float[], float[]) Run(float[] inLeft, float[] inRight)
        {
            int count = inLeft.Length;
            float[] outLeft = new float[count], outRight = new float[count];
            Span<double> taps = stackalloc double[8];
            for (int n = 0; n < count; n++, time++)
            {
                // Read before the slot is overwritten, so it still holds the input from one
                // pre-delay ago.
                double left = cutLeft.Next(preLeft[preCursor]), right = cutRight.Next(preRight[preCursor]);
                preLeft[preCursor] = inLeft[n];
                preRight[preCursor] = inRight[n];
                if (++preCursor == preLeft.Length) preCursor = 0;

                for (int i = 0; i < 8; i++)
                {
                    var line = lines[i];
                    double drift = 8 + 6 * Triangle(time * (0.31 + 0.07 * i) / Waveform.Rate + i * 0.125);
                    int whole = (int)drift;
                    int at = cursor[i] + whole;
                    if (at >= line.Length) at -= line.Length;
                    int next = at + 1 == line.Length ? 0 : at + 1;
                    double tap = line[at] + (line[next] - line[at]) * (drift - whole);
                    // A low-pass on each round, so high tones die away sooner than low ones.
                    low[i] += dampCoefficient * (tap - low[i]);
                    taps[i] = low[i] * gain[i];
                }
                outLeft[n] = (float)(taps[0] - taps[2] + taps[4] - taps[6]) * 0.5f;
                outRight[n] = (float)(taps[1] - taps[3] + taps[5] - taps[7]) * 0.5f;
                // Spreads each line over all eight without changing the total energy, so only gain
                // and damping set the decay.
                Hadamard(taps);
                for (int i = 0; i < 8; i++)
                {
                    // The tiny constant keeps fading values out of the denormal range, where many
                    // processors are slow.
                    lines[i][cursor[i]] = (float)(taps[i] + ((i & 1) == 0 ? left : right) * 0.5 + 1e-18);
                    if (++cursor[i] == lines[i].Length) cursor[i] = 0;
                }
            }
            return (outLeft, outRight);
        }

        /// <summary>
        /// Runs from 1 at phase 0 down to -1 at 0.5 and back.
        /// </summary>
        static double Triangle(double phase) => 4 * Math.Abs(phase - Math.Floor(phase) - 0.5) - 1;

        static void Hadamard(Span<double> v)
        {
            for (int step = 1; step < 8; step *= 2)
                for (int i = 0; i < 8; i += step * 2)
                    for (int j = i; j < i + step; j++) (v[j], v[j + step]) = (v[j] + v[j + step], v[j] - v[j + step]);
            // This is one over the square root of 8: a single 1 becomes eight values of 0.354 in
            // size, whose squares again add up to 1.
            for (int i = 0; i < 8; i++) v[i] *= 0.35355339;
        }
    }
}
