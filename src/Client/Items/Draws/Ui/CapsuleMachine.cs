/*
 * Builds a machine filled with capsules and moves it by formula. Make stacks the capsules between
 * the dome and the front picture, and EachFrame works out each pose afresh from the clock and the
 * time of the last Rattle. Nothing accumulates, so a new rattle in the middle of an old one simply
 * starts again at full strength.
 */
namespace ZovGame;

/// <summary>The machine that heroes or gear come out of. Its capsules fidget, and tumble when it is rattled.</summary>
public sealed class CapsuleMachine : Component
{
    const int Colors = 6;
    const float RattleSeconds = 0.9f, Spacing = 72, RowHeight = 60, LowestRow = 322;

    /// <summary>
    /// Capsules per row, from the lowest up, 18 in all. A row is centred: three capsules stand at x
    /// = -72, 0 and 72.
    /// </summary>
    static readonly int[] Rows = [3, 4, 5, 4, 2];

    public required Node[] Capsules;

    /// <summary>
    /// So far in the past that the machine starts at rest, with wild at 0.
    /// </summary>
    double rattledAt = double.MinValue;

    /// <param name="kind">"heroes" or "gear".</param>
    /// <param name="feet">A place of no size on which it stands.</param>
    public static CapsuleMachine Make(string kind, Area feet)
    {
        List<Node> seats = [];
        foreach (var (row, count) in Rows.Index())
            for (int i = 0; i < count; i++)
                seats.Add(new("Seat", At.Centre(0, 0, (i - (count - 1) / 2f) * Spacing, LowestRow + (row - 0.6f) * RowHeight),
                    Skin.Picture(DrawSkin.Sprite($"capsule_{kind}_{(i * 5 + row * 2) % Colors}"), At.Centre(82, 82))));
        // The seats hold the places and their pictures move, so EachFrame can set offsets from
        // zero without knowing the row.
        return new CapsuleMachine { Capsules = [.. seats.Select(seat => seat.Children[0])] }
            .On([feet, Part("dome"), .. seats, Part($"machine_{kind}")]);

        static Image Part(string name) => Skin.Picture(DrawSkin.Sprite(name), At.Centre(540, 750, y: 355));
    }

    protected override void EachFrame()
    {
        // The hourly wrap keeps the float fine enough for smooth sines. The variable wild falls
        // from 1 to 0 in 0.9 seconds, so it is 0.5 after 0.45.
        float time = (float)(Clock.Real % 3600), wild = 1 - (float)Math.Min((Clock.Real - rattledAt) / RattleSeconds, 1);
        float squash = 0.012f * MathF.Sin(time * 2.2f) + 0.06f * wild * MathF.Sin(time * 30);
        Node.Scale = new(1 + squash, 1 - squash, 1);
        Node.Angle = 3 * wild * MathF.Sin(time * 23);
        for (int i = 0; i < Capsules.Length; i++)
        {
            // The high power leaves a short hop at the sine's peak: 0.9 already gives about 0.015.
            // Max cuts the negative half, which an even power would turn into a second hop.
            float fidget = MathF.Pow(Math.Max(0, MathF.Sin(time * 1.3f + i * 2.4f)), 40);
            Capsules[i].Area!.Anchored = new(0, 10 * fidget + 26 * wild * MathF.Abs(MathF.Sin(time * 13 + i * 1.7f)));
            Capsules[i].Angle = (14 + 60 * wild) * MathF.Sin(time * (0.6f + i % 3 * 0.2f) + i * 1.9f);
        }
    }

    public void Rattle()
    {
        rattledAt = Clock.Real;
        AudioModule.Instance.Sound_Custom("capsule_rattle");
    }
}
