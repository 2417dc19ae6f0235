/*
 * Marks the Text on its own node, which must exist because all positions and the line height come
 * from it. Put stores indices into the shown text and restarts the blink, EachFrame switches the
 * line on and off by the clock, and Draw paints the marked range before the line.
 */
using SkiaSharp;

namespace Engine;

/// <summary>The blinking line in the text of its node, with the selection or the underlined characters that are being put together.</summary>
sealed class Caret : Graphic
{
    const float Width = 4, Blink = 0.53f;

    static readonly SKPaint Paint = new();

    (int At, int From, int To, bool Underlined) marks;
    bool lit;
    double since;

    public Caret() => Catches = false;

    Text Label => Node.Get<Text>()!;

    /// <summary>
    /// Lit for the first half of each 1.06 period since the last Put.
    /// </summary>
    protected internal override void EachFrame() => Change(ref lit, (Clock.Real - since) % (2 * Blink) < Blink);

    public void Put(int at, int from, int to, bool underlined)
    {
        marks = (at, from, to, underlined);
        lit = true;
        since = Clock.Real;
        Changed();
    }

    protected internal override SKRect Reach(Vector2 size) => SKRect.Inflate(Label.Reach(size), Width, 0);

    protected internal override void Draw(SKCanvas canvas, Vector2 size)
    {
        float height = Label.Lines.Height / Label.Lines.LineCount;
        Paint.Color = (marks.Underlined ? Label.Color : Lacquer.Sky.Face.Fade(0.4f)).Fade(DrawState.Opacity);
        for (int i = marks.From; i < marks.To; i++)
        {
            // A character whose end falls on another line gets no box.
            var (from, to) = (Label.CaretAt(i), Label.CaretAt(i + 1));
            if (from.Y == to.Y)
                canvas.DrawRect(new SKRect(from.X, marks.Underlined ? from.Y + height - Width : from.Y, to.X, from.Y + height), Paint);
        }
        if (!lit) return;
        var top = Label.CaretAt(marks.At);
        Paint.Color = Label.Color.Fade(DrawState.Opacity);
        canvas.DrawRect(top.X - Width / 2, top.Y, Width, height, Paint);
    }
}
