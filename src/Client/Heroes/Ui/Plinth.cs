/*
 * Puts a creature's figure on an oval stand and lets it hop or leap. Show swaps the figure and
 * fits its size; Hop and Ring animate whichever figure is there. The figure hangs below Feet, so a
 * hop moves and stretches Feet and leaves the scale that Show gave the figure alone. Disc and
 * LightRing paint the stand and the ring of light with Skia from their own properties.
 */
using SkiaSharp;

namespace ZovGame;

/// <summary>A hero, alive, on a round stand in the color of his element, before a pale sun.</summary>
public sealed class Plinth : Component
{
    const float Size = 640, Floor = 70, FigureHeight = 540, HopHeight = 64, HopSeconds = 0.2f, LeapSeconds = 1;

    /// <summary>Whose hat rises higher is shown smaller: his motto stands above it.</summary>
    const float Headroom = 500;

    /// <summary>
    /// Indexed by CreatureData.Element, so the order matters and only 0 to 6 have a color.
    /// </summary>
    static readonly Lacquer[] Elements = [Lacquer.Plum, Lacquer.Coral, Lacquer.Leaf, Lacquer.Sky, Lacquer.Sun, Lacquer.Plum, Lacquer.Sand];

    public required Node Feet;
    public required Disc Stand;
    public required LightRing Light;
    public required Particles Sparks;

    int shown;
    /// <summary>
    /// The latest hop, kept so that the next one can stop it.
    /// </summary>
    Routine? hop;

    /// <summary>For a square place; the stand lies at its lower edge.</summary>
    public static Plinth Make(Area at)
    {
        var plinth = new Plinth
        {
            Feet = new("Feet", At.Spot(Anchor.Bottom, 0, 0, y: Floor)),
            Stand = new Disc().On(At.Spot(Anchor.Bottom, 540, 140, y: Floor - 10)),
            Light = new LightRing().On(At.Centre(1100, 1100)),
            Sparks = new Particles
            {
                Life = (0.5f, 0.9f),
                Speed = (900, 1700),
                Heading = (35, 145),
                Drag = 2.5f,
                Field = new(420, 20),
                Size = (36, 76),
                Spin = (-160, 160),
                Colors = [Color.White, Lacquer.Sun.Face, Lacquer.Sun.Face.WithAlpha(0)],
            }.On(At.Spot(Anchor.Bottom, 0, 0, y: Floor), new ParticleImage { Sprite = Art.Prop("spark") }),
        };
        // The parts are laid out for 640 by 640 and scaled together: a place 320 high gives 320 /
        // 640 = 0.5. Only the height is taken, which is why the place should be square.
        var body = new Node("Body", At.Centre(Size, Size), Skin.Rays(At.Centre(1300, 1300), Hues.Cream.Fade(0.4f)),
            Sun(660, 0.16f), Sun(580, 0.24f), Sun(500, 0.9f), plinth.Stand, plinth.Sparks, plinth.Feet, plinth.Light)
        { Scale = new(new Vector2(at.SizeDelta.Y / Size), 1) };
        return plinth.On(at, body);

        static Node Sun(float size, float alpha) =>
            new("Sun", At.Centre(size, size, y: 10), new RoundFill { Color = Hues.Cream.Fade(alpha), Radius = size, Catches = false });
    }

    public void Show(CreatureData creature)
    {
        // Showing the same creature again leaves its figure and running animation untouched.
        if (shown == creature.ID) return;
        shown = creature.ID;
        Stand.Lacquer = Elements[creature.Element];
        // The old figure must go before the new one joins Feet, or both would stand there. At the
        // first call there is none.
        Feet.GetBelow<Showcase>()?.Node.Destroy();
        string name = Path.GetFileName(creature.PrefabPath);
        var at = At.Spot(Anchor.Bottom, FigureHeight, FigureHeight, y: FigureHeight / 2);
        var figure = Skin.Figure(creature.isHero ? "big/" + name : name, at);
        // The figure's height on the stand, taken from the point named toppoint in its first
        // child. A figure without that point fails here.
        float height = figure.Stand.Children[0].Find("toppoint")!.Position.Y * figure.Stand.Scale.Y;
        // Only shrinks: a height of 625 gives 500 / 625 = 0.8, while 400 would give 1.25 and is
        // held at 1.
        figure.Stand.Scale *= Math.Min(1, Headroom / height);
        figure.Node.Parent = Feet;
    }

    /// <summary>Short enough to land before the next level of a held key.</summary>
    public void Hop()
    {
        // Two hops at once would both write the position and scale of Feet.
        hop?.Stop();
        Sparks.Emit(8);
        hop = this.Tween(HopSeconds, share =>
        {
            // A parabola: 0 at the start, 1 halfway, 0 at the end. At the top Feet stands at 70 +
            // 64 = 134 and is scaled to 0.95 by 1.07; at the end it is back at 70 and 1.
            float lift = 4 * share * (1 - share);
            Feet.Area!.Anchored = new(0, Floor + HopHeight * lift);
            Feet.Scale = new(1 - 0.05f * lift, 1 + 0.07f * lift, 1);
        }, real: true);
    }

    /// <summary>A ring of light leaves the hero, who leaps for joy.</summary>
    public void Ring(float delay = 0) => After(delay, () =>
    {
        // Looked up after the delay, so the figure that leaps is the one standing there by then.
        var figure = Feet.GetBelow<Animator>();
        figure?.Play("special");
        Sparks.Emit(24);
        // Show may replace the figure during this second, so it goes through OrNull before it is
        // sent back to idle.
        this.Tween(LeapSeconds, share => Light.Share = share, Eases.OutCubic, then: () => figure.OrNull()?.Play("idle"), real: true);
    }, real: true);

    public sealed class Disc : Graphic
    {
        /// <summary>
        /// Shared by all discs, so the color has to be set before each oval.
        /// </summary>
        static readonly SKPaint Paint = new() { IsAntialias = true };

        public Disc() => Catches = false;

        public Lacquer Lacquer { get; set => Change(ref field, value); } = Lacquer.Sky;

        protected override void Draw(SKCanvas canvas, Vector2 size)
        {
            // Painted from back to front, each oval over the last. The shift between 14 and -10
            // gives the stand its thickness.
            Oval(Lacquer.Ink, inset: 0, down: 14);
            Oval(Lacquer.Ink, inset: 0, down: -10);
            Oval(Lacquer.Lip, inset: 6, down: 14);
            Oval(Lacquer.Face, inset: 6, down: -10);
            Oval(Hues.Cream, inset: 17, down: -11);
            Oval(Lacquer.Light, inset: 21, down: -10);

            void Oval(Color color, float inset, float down)
            {
                Paint.Color = color.Fade(Shown.A);
                // The 14 taken from the half height makes room for the shift down. In a box 140
                // high the lowest oval has its centre at 84 and a radius of 56, and so ends
                // exactly at 140.
                canvas.DrawOval(size.X / 2, size.Y / 2 + down, size.X / 2 - inset * 1.4f, size.Y / 2 - 14 - inset, Paint);
            }
        }
    }

    public sealed class LightRing : Graphic
    {
        static readonly SKPaint Paint = new() { IsAntialias = true, Style = SKPaintStyle.Stroke };

        public LightRing() => Catches = false;

        /// <summary>How far it has spread; at 0 and at 1 it is not seen.</summary>
        public float Share { get; set => Change(ref field, value); }

        protected override void Draw(SKCanvas canvas, Vector2 size)
        {
            if (Share is <= 0 or >= 1) return;
            Band(Lacquer.Sun.Face.Fade(0.35f), 150);
            Band(Lacquer.Sun.Face, 90);
            Band(Color.White, 50);

            // The band thins as the circle grows from a fifth of the half width to all of it. In a
            // box 1100 wide, at a share of 0.5, the radius is 550 * 0.6 = 330 and the outer band
            // 75 wide.
            void Band(Color color, float width)
            {
                Paint.Color = color.Fade(Shown.A);
                Paint.StrokeWidth = width * (1 - Share);
                canvas.DrawCircle(size.X / 2, size.Y / 2, size.X / 2 * float.Lerp(0.2f, 1, Share), Paint);
            }
        }
    }
}
