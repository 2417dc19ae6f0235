/*
 * Maps world units to canvas pixels for one camera, so that screens can place scenery, figures,
 * bullets and films in map coordinates. The camera centre lands in the middle of the canvas, and
 * the visible height in units fixes the scale. Later calls paint over earlier ones, so Ground
 * belongs first.
 */
using Baker.Art.Core;
using Baker.Art.Effects;
using Baker.Art.Figures;
using Baker.Art.World;
using SkiaSharp;
namespace Baker.Art.Screens;

/// A camera over a map: translates world units into the 1080 x 1920 canvas and stands things on the ground.
public sealed class View(SKCanvas canvas, Theme theme, float x, float y, float unitsHigh)
{
    public View(SKCanvas canvas, Theme theme) : this(canvas, theme, Stage.Home.X, Stage.Home.Y, Stage.HomeHeight) { }

    public SKCanvas Canvas => canvas;
    public float Pixels { get; } = 1920 / unitsHigh;
    /// A hero's 290 units are 0.436 world units.
    public float Scale => Pixels * 0.0015f;

    /// <summary>
    /// World y points up and canvas y down, hence the minus. With the centre at (0.5, -2.55) and 5
    /// units high, a unit is 384 pixels and (0.98, -2.62) lands near (724, 987).
    /// </summary>
    public SKPoint At(float wx, float wy) => new(540 + (wx - x) * Pixels, 960 - (wy - y) * Pixels);

    public void Ground() => new Scenery(theme).View(canvas, x, y, unitsHigh);

    public void Machine(float fill, float heat) { var p = At(Stage.Machine.X, Stage.Machine.Y); GoldMachine.At(fill, heat).Stand(canvas, p.X, p.Y, Pixels / 385 * 1.05f); }

    public void Stand(FigureSpec spec, float wx, float wy, string clip, float t, bool flip = false, bool struck = false)
    {
        var p = At(wx, wy);
        Roster.Rig(spec).Draw(canvas, p.X, p.Y, Scale * (spec.Boss ? 1.05f : 1), Motions.Play(clip, t, spec), flip, flash: struck ? SKColors.White.Fade(0.6f) : null);
    }

    public void Shoot(string bullet, float wx, float wy, float degrees = 0)
    {
        var p = At(wx, wy); var b = Bullets.Find(bullet);
        b.Paint(canvas, p.X, p.Y, degrees, b.Size * Pixels);
    }

    /// Beams are stretched from their start to their length.
    public void Beam(string bullet, float wx, float wy, float degrees, float length)
    {
        var p = At(wx, wy);
        // The scale applies before the turn, so the stretch runs along the beam and its thickness
        // stays the same at each length. Drawing at 56, half of 112, keeps the start on the given
        // point.
        canvas.Save(); canvas.Translate(p.X, p.Y); canvas.RotateDegrees(-degrees); canvas.Scale(length * Pixels / 112, 0.62f);
        new Stamp(Bullets.Find(bullet).Draw).Draw(canvas, 56, 0);
        canvas.Restore();
    }

    public void Film(string clip, float wx, float wy, float t)
    {
        var p = At(wx, wy); var c = Clips.Find(clip);
        c.Draw(canvas, p.X, p.Y, c.Size * Pixels, t);
    }
}
