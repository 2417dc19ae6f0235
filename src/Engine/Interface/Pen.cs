/*
 * Visit turns a node's scale, angle and place into a matrix and hands it to Content, which paints
 * the node's graphics, then the focus ring, then the children, each through Visit again. Pen is a
 * value, so a changed clip, opacity or look reaches only the branch it is passed to. The same walk
 * serves a canvas or a DrawSummary, and what is skipped for one by size, opacity or clip is
 * skipped for the other. Canvas saves made for masks must be undone in step with the walk.
 */
using SkiaSharp;

namespace Engine;

/// <summary>
/// Walks a tree of widgets in drawing order, and draws what can be seen. With a summary in place of a canvas it notes what it would draw.
/// </summary>
/// <param name="Clip">What can be seen, in the pixels that the matrices lead to.</param>
readonly record struct Pen(SKCanvas? Canvas, DrawSummary? DrawSummary, SKRect Clip, float Opacity = 1, Look? Look = null)
{
    static readonly Look Lit = Look.Flash(Color.White.Fade(0.12f)), Dimmed = Look.Flash(Lacquer.Ink.Fade(0.15f));
    /// <summary>
    /// Shared by all pens and set anew before each stroke, so two threads must not draw rings at
    /// once.
    /// </summary>
    static readonly SKPaint RingPaint = new() { IsAntialias = true, Style = SKPaintStyle.Stroke };

    /// <summary>Draws a whole tree; the matrix leads from the world to the screen's pixels, y downwards.</summary>
    public static void Draw(Node root, SKCanvas canvas, in Matrix3x2 screen, float opacity = 1)
    {
        int depth = canvas.Save();
        // Visit applies the root's own place itself, so the walk starts from its parent's world.
        // RestoreToCount also undoes mask clips left behind when a Draw throws.
        try { new Pen(canvas, null, canvas.DeviceClipBounds, opacity).Visit(root, (root.Parent?.World ?? Matrix3x2.Identity) * screen); }
        finally { canvas.RestoreToCount(depth); }
    }

    public static SKMatrix ToSkia(in Matrix3x2 m) => new(m.M11, m.M21, m.M31, m.M12, m.M22, m.M32, 0, 0, 1);

    /// <summary>
    /// The upright box around a transformed rectangle: one of 4 by 2 turned by 90 degrees has half
    /// extents (1, 2), so it comes out 2 wide and 4 high.
    /// </summary>
    public static SKRect Bounds(SKRect rect, in Matrix3x2 m)
    {
        var middle = Vector2.Transform(new(rect.MidX, rect.MidY), m);
        var half = (Vector2.Abs(new(m.M11, m.M12)) * rect.Width + Vector2.Abs(new(m.M21, m.M22)) * rect.Height) / 2;
        return new(middle.X - half.X, middle.Y - half.Y, middle.X + half.X, middle.Y + half.Y);
    }

    /// <summary>Draws a node with all below it, where the matrix puts the node's own space.</summary>
    public void Content(Node node, Matrix3x2 at)
    {
        var control = node.Get<Control>() is { Live: true, ShowsState: true } found ? found : null;
        bool pressed = control is { Sinks: true, Held: true, Hovered: true };
        bool off = control is { Interactable: false } or { Busy: true };
        var plate = control == null ? null : node.Get<Plate>();
        // Without a plate the whole widget shrinks about its middle; with one, only the children
        // sink, further down.
        if (pressed && plate == null && node.Area is { } whole) at = Matrix3x2.CreateScale(0.95f, whole.Corner + whole.Size / 2) * at;

        // An inherited look wins over the press and hover tints, and a graphic's own look wins
        // over both. The tints stay on this node's graphics, since children get the pen's look
        // instead.
        var look = off ? plate == null ? Look.Grey : Look
            : pressed ? Look ?? (plate == null ? Dimmed : null)
            : Look ?? (control is { Sinks: true, Hovered: true } ? Lit : null);
        foreach (var part in node.Parts)
            if (part is Graphic { Live: true } graphic) Paint(graphic, at, new(Opacity * graphic.Fade, graphic.Look ?? look, pressed, off));

        if (control is { Focused: true }) Ring(node.Area!, at);

        var pen = this;
        var mask = node.Get<Mask>() is { Live: true } live ? live : null;
        // Narrow returns false before it saves the canvas, so leaving here needs no Restore.
        if (mask != null && !Narrow(mask, at, out pen)) return;
        if (off) pen = pen with { Look = Look.Grey };
        // Comes after the mask is set, so the children move and the mask's edge stays.
        if (pressed && plate != null) at = Matrix3x2.CreateTranslation(0, -plate.Lip * 0.8f) * at;
        foreach (var child in node.Below) pen.Visit(child, at);
        if (mask != null) Canvas?.Restore();
    }

    void Visit(Node node, in Matrix3x2 around)
    {
        if (!node.ActiveInTree || node.Scale.X == 0 || node.Scale.Y == 0) return;
        var scale = node.Scale;
        var place = node.Position;
        var (sin, cos) = node.Angle == 0 ? (0, 1) : MathF.SinCos(float.DegreesToRadians(node.Angle));
        // Scales, turns, then moves: with scale 2, angle 90 and place (10, 0), the point (1, 0)
        // lands on (10, 2).
        var at = new Matrix3x2(cos * scale.X, sin * scale.X, -sin * scale.Y, cos * scale.Y, place.X, place.Y) * around;
        if (node.Get<Group>() is not { Live: true } group) Content(node, at);
        else if (group.Alpha > 0)
        {
            var pen = this with { Opacity = Opacity * Math.Min(group.Alpha, 1), Look = group.Look ?? Look };
            // A picture drawn by the group replaces the walk below it; a summary has no canvas and
            // always walks on.
            if (Canvas == null || !group.DrawPicture(pen, at, around)) pen.Content(node, at);
        }
    }

    bool Narrow(Mask mask, in Matrix3x2 at, out Pen inside)
    {
        var area = mask.Node.Area!;
        var sheet = Sheet(area, at);
        // For a turned mask this box is larger than the mask; the exact cut is made on the canvas.
        inside = this with { Clip = SKRect.Intersect(Clip, Bounds(SKRect.Create(area.Width, area.Height), sheet)) };
        if (inside.Clip.IsEmpty) return false;
        // Moving a mask changes pixels even when no graphic moved, so it goes into the print.
        DrawSummary?.Note(HashCode.Combine(sheet, area.Size, mask.Radius));
        if (Canvas == null) return true;
        Canvas.Save();
        mask.Clip(Canvas, area.Size, sheet);
        return true;
    }

    void Paint(Graphic graphic, in Matrix3x2 at, DrawState state)
    {
        if (graphic.Node.Area is not { Size: { X: >= 0, Y: >= 0 } size } area || state.Opacity <= 0) return;
        var sheet = Sheet(area, at);
        var reach = Bounds(graphic.Reach(size), sheet);
        // A graphic whose Fetch returns false is left out of the summary too, so the print changes
        // once it can be drawn.
        if (!reach.IntersectsWith(Clip) || !graphic.Fetch()) return;
        DrawSummary?.Note(HashCode.Combine(graphic, graphic.Version, sheet, size, state), SKRect.Intersect(reach, Clip));
        if (Canvas == null) return;
        graphic.DrawState = state;
        // Replaces the canvas matrix instead of adding to it, as the sheet already leads all the
        // way to pixels.
        Canvas.SetMatrix(ToSkia(sheet));
        graphic.Draw(Canvas, size);
    }

    /// <summary>Light on dark, so that it shows on paper and over the world alike.</summary>
    void Ring(Area area, in Matrix3x2 at)
    {
        // The dark stroke covers 5 to 21 units outside the rectangle, and the light one on top of
        // it 9 to 17.
        const float Beyond = 13, Width = 16;
        var sheet = Sheet(area, at);
        var ring = SKRect.Inflate(SKRect.Create(area.Width, area.Height), Beyond, Beyond);
        DrawSummary?.Note(HashCode.Combine(sheet, ring), SKRect.Intersect(Bounds(SKRect.Inflate(ring, Width, Width), sheet), Clip));
        if (Canvas == null) return;
        Canvas.SetMatrix(ToSkia(sheet));
        float radius = Beyond + (area.Node.Get<Plate>()?.Radius ?? Plate.RadiusFor(area.Height));
        foreach (var (color, width) in (ReadOnlySpan<(Color, float)>)[(Lacquer.Ink, Width), (Lacquer.Sky.Light, Width / 2)])
        {
            RingPaint.Color = color.Fade(Opacity);
            RingPaint.StrokeWidth = width;
            Canvas.DrawRoundRect(ring, radius, radius, RingPaint);
        }
    }

    /// <summary>The space that a graphic paints in: y downwards from its upper left corner.</summary>
    static Matrix3x2 Sheet(Area area, in Matrix3x2 at) => new Matrix3x2(1, 0, 0, -1, area.Corner.X, area.Corner.Y + area.Height) * at;
}

/// <summary>What a walk would have drawn: how much, where, and a fingerprint of all that decides its pixels.</summary>
sealed class DrawSummary
{
    /// <summary>
    /// Depends on the order of the notes, and HashCode is seeded per process, so prints compare
    /// only within one run.
    /// </summary>
    public int Print { get; private set; }
    public int Graphics { get; private set; }
    public SKRect Bounds { get; private set; }

    public void Clear()
    {
        Print = 0;
        Graphics = 0;
        Bounds = default;
    }

    public void Note(int print) => Print = HashCode.Combine(Print, print);

    public void Note(int print, SKRect reach)
    {
        Note(print);
        // The first reach replaces the empty bounds; a union with them would stretch the box to
        // the corner at 0, 0.
        Bounds = Graphics++ == 0 ? reach : SKRect.Union(Bounds, reach);
    }
}
