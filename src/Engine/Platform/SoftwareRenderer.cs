using SkiaSharp;

namespace Engine;

/// <summary>Fills pixels on the processor: a picture is recorded once and painted in strips on all cores.</summary>
static class SoftwareRenderer
{
    public static void Paint(SKImageInfo info, nint pixels, int rowBytes, Action<SKCanvas> draw)
    {
        using var recorder = new SKPictureRecorder();
        draw(recorder.BeginRecording(info.Rect, useRTree: true));
        using var picture = recorder.EndRecording();
        int count = Math.Min(Environment.ProcessorCount * 2, info.Height);
        Parallel.For(0, count, band =>
        {
            using var surface = SKSurface.Create(info, pixels, rowBytes);
            surface.Canvas.ClipRect(new(0, info.Height * band / count, info.Width, info.Height * (band + 1) / count));
            surface.Canvas.DrawPicture(picture);
        });
    }
}
