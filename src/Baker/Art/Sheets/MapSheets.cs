/*
 * Renders each theme's scene with four heroes and tiles the results on one sheet. The scenes are
 * recorded in parallel, then replayed one after another, since they all go onto a single canvas.
 */
using Baker.Art.Core;
using Baker.Art.Figures;
using Baker.Art.Screens;
using Baker.Art.World;
using SkiaSharp;
namespace Baker.Art.Sheets;

/// All countries at a glance, as the home screen shows them.
public static class MapSheets
{
    public static void Overview(string name)
    {
        const float w = 432, h = 768;
        var themes = Themes.Everything.ToArray();
        var pictures = new SKPicture[themes.Length];
        // Each pass has its own recorder and writes only its own slot, so no lock is needed and
        // the themes keep their order.
        Parallel.For(0, themes.Length, i =>
        {
            using var recorder = new SKPictureRecorder();
            var c = recorder.BeginRecording(new SKRect(0, 0, 1080, 1920));
            var view = new View(c, themes[i]);
            view.Ground();
            view.Machine(0.6f, 0.3f);
            string[] team = ["Rhea", "Gruff", "Linnet", "Pepper"];
            foreach (int k in Enumerable.Range(0, 4).OrderByDescending(k => Stage.Team[k].Y)) view.Stand(Roster.Find(team[k]), Stage.Team[k].X, Stage.Team[k].Y, "idle", k * 0.2f);
            pictures[i] = recorder.EndRecording();
        });
        // Seven columns and two rows hold 14 themes.
        Picture.Save(name, (int)w * 7, (int)h * 2, canvas =>
        {
            for (int i = 0; i < themes.Length; i++)
            {
                // The scale is 432 / 1080 = 0.4. The clip ends 6 units short, which leaves 2.4
                // pixels between tiles.
                canvas.Save(); canvas.Translate(i % 7 * w, i / 7 * h); canvas.Scale(w / 1080); canvas.ClipRect(new SKRect(0, 0, 1074, 1914));
                canvas.DrawPicture(pictures[i]);
                Core.Type.Draw(canvas, themes[i].Name, 540, 1860, 76, Lettering.Title, Align.Center);
                canvas.Restore();
            }
        });
    }
}
