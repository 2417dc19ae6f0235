/*
 * Builds one crowded scene and measures a frame of it, first without drawing, then through a
 * driver. Fill puts figures, bullets, numbers, hits and sparks under one node and returns the
 * fighters, whose touch counters Measure reads after the frames have run. The load stays steady
 * because each Flier sends its bullet back to its shooter once a second and off in a new
 * direction.
 */
namespace Benchmarks;

/// <summary>The busiest fight: 40 running figures, 600 bullets with triggers, 60 flying numbers, hits and sparks, on a map beside the machine.</summary>
public static class Fight
{
    const int Figures = 40, Bullets = 600, Numbers = 60, Hits = 20, Fountains = 5;

    [Bench("fight")]
    public static IEnumerable<Reading> Measure()
    {
        using var game = WorldScreens.Home("sunnymeadow");
        var stage = game.Stage;
        var fighters = Fill(stage);
        game.Run(3);
        var frame = Reading.Measure(game.Frame);
        yield return new("a frame without drawing", frame.Milliseconds, "ms", 1);
        yield return new("allocated in it", frame.Bytes, "bytes", 0);
        // Touches add up over the whole run, so they are divided by the clock's frame count; the
        // cast keeps the fraction.
        yield return new("touches a frame", fighters.Sum(fighter => fighter.Touches) / (double)stage.Clock.Frames, "");

        using var driver = new Driver(game);
        var drawing = driver.Measure(between: game.Frame);
        yield return driver.Time("drawing up to the driver", drawing.Milliseconds, 2);
        yield return driver.Garbage("allocated in it", drawing.Bytes);
        yield return new("draw calls", stage.Painter.Quads.Calls, "");
    }

    static List<Fighter> Fill(Stage stage)
    {
        var units = new Node("units") { Parent = stage.Scene };
        var glyphs = new GlyphSheet(stage.Fonts, "0123456789", 56);
        var fighters = new List<Fighter>();
        foreach (var (i, name) in Art.Index.Figures.Take(Figures).Index())
        {
            var figure = Cast.Make(name);
            figure.Add(new Body { Drag = 8 });
            fighters.Add(figure.Add<Fighter>());
            _ = new Node("box", new Circle { Radius = 0.08f }) { Layer = Layers.Creature, Parent = figure };
            // The second argument runs from 0 to 0.975, with 0.25 for figure 10. Without the cast,
            // integer division would give each figure 0.
            Hang(figure, i, 5).Get<Animator>()!.Play("run", i / (float)Figures);
        }
        var small = Art.Index.Bullets.Where(bullet => stage.Assets.Sprite("Bullets/" + bullet.Name).WorldSize.X < 0.3f).ToArray();
        for (int i = 0; i < Bullets; i++)
        {
            var bullet = stage.Assets.Find<Template>(Shots.Templates + small[i % small.Length].Name)!.Make();
            // Bullet 300 belongs to figure 20 and waits half a second. These waits spread the 600
            // restarts over a second instead of one frame. The index needs all 40 figures to
            // exist.
            bullet.Add(new Flier { Body = bullet.Add(new Body { Kind = BodyKind.Kinematic }), From = fighters[i % Figures].Node, Left = i / (float)Bullets });
            bullet.Parent = units;
        }
        // The scale falls from 1.5 at share 0 to 0.5 at share 1. All numbers use this one set.
        var rise = new MotionSet("fly", new Clip("fly", 0.7f, static (node, share) => node.Scale = new(new Vector2(1.5f - share), 1), loop: true));
        for (int i = 0; i < Numbers; i++)
            Hang(new("number", new NumberView { Glyphs = glyphs, Value = $"{i * 37 + 100}", Layer = Layers.Top }, new Animator { Motions = rise }), i, 8);
        for (int i = 0; i < Hits; i++) Hang(Films.Make(i % 2 == 0 ? "burn" : "might"), i * 2, 5);
        for (int i = 0; i < Fountains; i++)
            Hang(new("sparks", new Particles { Starts = true, Rate = 60, Speed = (0.2f, 0.8f), Size = 0.08f },
                new ParticleView { Sprite = Art.Prop("spark"), Layer = Layers.Top }), i * 9, 5);
        return fighters;

        Node Hang(Node node, int index, int columns)
        {
            // Index 10 in 8 columns is column 2 of row 1: x = -0.6 + 0.55 = -0.05 and y = -1.9 -
            // 0.28 = -2.18. The row relies on integer division.
            node.Position = new(-0.6f + index % columns * 2.2f / columns, -1.9f - index / columns * 0.28f, 0);
            node.Parent = units;
            return node;
        }
    }

    sealed class Fighter : Component
    {
        public long Touches { get; private set; }

        protected override void WhenTouched(Collider other) => Touches++;
    }

    /// <summary>Flies for a second, is switched off as a pool would, and starts again from its shooter.</summary>
    sealed class Flier : Component
    {
        public required Body Body;
        public required Node From;
        public float Left;

        protected override void EachFrame()
        {
            if ((Left -= Clock.Delta) > 0) return;
            // Sine and cosine of one random angle give a velocity of length 1 in any direction.
            var (sin, cos) = MathF.SinCos(Stage.Random.NextSingle() * MathF.Tau);
            Node.Active = false;
            Left = 1;
            // Moved while switched off. Shooter and bullet have the same parent, so the position
            // can be taken over as it is.
            Node.Position = From.Position;
            Node.Active = true;
            Body.Velocity = new(cos, sin);
        }
    }
}
