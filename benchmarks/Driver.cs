using SkiaSharp;

namespace Benchmarks;

/// <summary>The program's own side of drawing: every call is made, to a canvas that fills no pixel. What the graphics driver adds is not in it.</summary>
public static class Driver
{
    public static (double Milliseconds, long Bytes) Measure(Stage stage)
    {
        using var canvas = new SKNoDrawCanvas((int)stage.Size.X, (int)stage.Size.Y);
        return Reading.Measure(() => stage.Draw(canvas));
    }
}
