namespace ZovGame;

/// <summary>A dark field on a paper, in whose light one thing floats.</summary>
public sealed class Vitrine : Component
{
    public required Node Exhibit;

    /// <param name="raised">How far above the middle the thing floats.</param>
    public static Vitrine Of(float height, float raised, Node exhibit, params ReadOnlySpan<Thing?> labels)
    {
        var holder = new Node("Exhibit", At.Fill(), exhibit);
        return new Vitrine { Exhibit = holder }.On([At.Top(height, 0, 44), new RoundFill { Color = Hues.Night, Radius = 32 },
            new Node("Light", At.Fill(), new Mask { Radius = 32 },
                Skin.Glow(At.Centre(1000, 800, 0, raised), Lacquer.Plum.Face),
                Skin.Rays(At.Centre(900, 900, 0, raised), Lacquer.Plum.Light.Fade(0.8f)),
                Skin.Glow(At.Centre(560, 560, 0, raised), Color.White.Fade(0.8f)),
                new Particles
                {
                    Starts = true, Burst = 5, Rate = 5, Field = new(700, height),
                    Life = (1, 1.8f), Speed = (10, 40), Heading = 90, Size = (20, 46), Growth = Eases.Hump,
                    Colors = [Color.White, Hues.PaleGold],
                }.On(At.Centre(0, 0), new ParticleImage { Sprite = Art.Prop("spark") })),
            holder, .. labels]);
    }

    protected override void EachFrame() => Exhibit.Area!.Anchored = new(0, 7 * (float)Math.Sin(Clock.Real * 2.2));
}
