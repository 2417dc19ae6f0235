/*
 * Lays the letters out once by their sprites' widths, then moves them in each frame by the time
 * since enabling, so each enabling replays the entrance.
 */
namespace ZovGame;

/// <summary>The game's name. Its letters spring up one after the other and sway; the dot of the i is a coin that flips.</summary>
public sealed class Wordmark : Component
{
    /// <summary>The pictures have a margin, and neighbours share their dark line.</summary>
    const float Overlap = 0.05f, Size = 0.97f;

    public required Node Row, Dot;

    double born;

    protected override Node Tree()
    {
        Row = new("Row");
        float x = 0;
        foreach (char name in "Gildwerk")
        {
            var sprite = TitleSky.Picture($"{name}");
            _ = new Node($"{name}", new SpriteView { Sprite = sprite, Layer = Layers.Top })
            {
                Position = new(x + sprite.PivotX / sprite.PixelsPerUnit, 0, 0),
                Parent = Row,
            };
            x += sprite.WorldSize.X - Overlap;
        }
        // The loop takes off one overlap too many. Two letters of width 1 leave x at 1.9, but the
        // row is 1.95 wide.
        Row.Position = new(-(x + Overlap) / 2 * Size, 0, 0);
        Row.Scale = new(Size, Size, 1);
        // Child 1 is the i, so the dot grows and tilts with it.
        Dot = new("Dot", new SpriteView { Sprite = TitleSky.Picture("dot"), Layer = Layers.Top, Order = 1 }) { Parent = Row.Children[1] };
        return new("Wordmark", this, new ViewFit(), Row);
    }

    protected override void WhenEnabled()
    {
        born = Clock.Real;
        // Shrinks the letters to nothing at once, before they could show at full size.
        EachFrame();
    }

    protected override void EachFrame()
    {
        double time = Clock.Real - born;
        float age = (float)time;
        for (int i = 0; i < Row.Children.Count; i++)
        {
            var letter = Row.Children[i];
            // The last letter is grown at 0.665 seconds, before the first toss at 0.75. Off runs
            // from -1 to 1 over eight letters, for the arch and the tilt.
            float grown = Eases.OutBack(age.Between(0.05f + i * 0.045f, 0.35f + i * 0.045f)), off = i / 3.5f - 1;
            letter.Position = letter.Position with { Y = 0.09f * (1 - off * off) + 0.018f * (float)Math.Sin(time * 3 - i * 0.7) };
            letter.Scale = new(grown, grown, 1);
            letter.Angle = -6 * off;
        }
        float toss = ((float)(time % 2.2)).Between(0.75f, 1.35f);
        Dot.Position = new(0, 0.45f + 0.24f * Eases.Hump(toss), 0);
        Dot.Scale = new(1, MathF.Cos(toss * MathF.Tau), 1);
    }
}
