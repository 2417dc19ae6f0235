using Baker.Art.Core;
using Baker.Art.Figures;
using SkiaSharp;

namespace Baker.Art.Interface;

/// <summary>A figure's face in a box. The picture begins at 0, 0: what lies above the box is room for the hat.</summary>
public static class Portrait
{
    const float Smallest = 0.8f, Step = 0.02f;

    public static void Draw(SKCanvas canvas, SKRect box, FigureSpec spec)
    {
        if (spec.IsHero) Hero(canvas, box, Roster.Rig(spec));
        else Monster(canvas, box, Roster.Rig(spec));
    }

    /// <summary>In a slot the hat runs out under the rim. On a card it stands above the rim, where a cut would show, so a big one is drawn smaller.</summary>
    static void Hero(SKCanvas canvas, SKRect box, Rig rig)
    {
        for (float scale = 1; ; scale -= Step)
        {
            using var picture = Crop.Of((int)box.Right, (int)box.Bottom, uncut => Bust(uncut, box, rig, scale));
            if (box.Top > 0 && scale > Smallest && IsCutAbove(picture, (int)box.Top)) continue;
            canvas.DrawBitmap(picture, 0, 0, SKSamplingOptions.Default);
            return;
        }
    }

    static void Bust(SKCanvas canvas, SKRect box, Rig rig, float scale)
    {
        var face = rig.Place(Joint.Head, Pose.Rest).MapPoint(8, -62);
        float zoom = box.Width / 262;
        canvas.Scale(scale, scale, box.MidX, box.Bottom);
        rig.Draw(canvas, box.MidX - face.X * zoom, box.Top + box.Height * 0.6f - face.Y * zoom, zoom / rig.Spec.Size, Pose.Rest);
    }

    static bool IsCutAbove(SKBitmap picture, int rim) =>
        Enumerable.Range(0, picture.Width).Any(x => picture.GetPixel(x, 0).Alpha > 0)
        || Enumerable.Range(0, rim).Any(y => picture.GetPixel(0, y).Alpha > 0 || picture.GetPixel(picture.Width - 1, y).Alpha > 0);

    /// <summary>Monsters are shown whole: they are all face.</summary>
    static void Monster(SKCanvas canvas, SKRect box, Rig rig)
    {
        var all = rig.Parts.Where(part => !part.Bounds.IsEmpty).Select(part => rig.Place(part.Joint, Pose.Rest).MapRect(part.Bounds)).Aggregate(SKRect.Union);
        float size = rig.Spec.Size, fit = box.Width * 0.94f / MathF.Max(all.Width, all.Height) / size;
        rig.Draw(canvas, box.MidX - all.MidX * fit * size, box.MidY - all.MidY * fit * size, fit, Pose.Rest);
    }
}
