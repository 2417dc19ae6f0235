using System.Diagnostics;
using SkiaSharp;
using static SDL.SDL3;

namespace Benchmarks;

/// <summary>
/// A hidden OpenGL window in which a game is drawn as for a player, with all that the drawing library does for the card.
/// Where the driver can be told to fill no pixels it is, so that a machine without a card measures what one with a card would.
/// </summary>
public sealed class Driver : IDisposable
{
    /// <summary>With this variable set, the driver that Linux has for machines without a card takes every call and does nothing.</summary>
    public const string NoPixels = "GALLIUM_NOOP";

    readonly Headless game;
    readonly Desktop desktop;
    int waiting;

    /// <param name="standIn">False leaves the driver as it is.</param>
    public Driver(Headless game, int height = 1920, bool standIn = true)
    {
        // Without a screen the driver crashes when it is told so.
        if (NoScreen) SDL_SetHint("SDL_VIDEO_DRIVER", "offscreen");
        else if (standIn) SDL_setenv_unsafe(NoPixels, "1", overwrite: 1);
        SDL_SetHint("SDL_AUDIO_DRIVER", "dummy");
        this.game = game;
        desktop = new(game.Stage, "Benchmark", height);
        if (!Fair)
            Console.WriteLine(
                $"There is no {(NoScreen ? "screen" : "OpenGL")} here: the figures of drawing include all pixels, and are held against no budget.");
        else if (standIn && FillsPixels()) Console.WriteLine("This driver fills pixels all the same: what it spends on them in the process is in the figures.");
    }

    public static bool NoScreen =>
        OperatingSystem.IsLinux()
            && string.IsNullOrEmpty(Environment.GetEnvironmentVariable("DISPLAY") + Environment.GetEnvironmentVariable("WAYLAND_DISPLAY"));

    /// <summary>The most pictures in a row, of those made by <see cref="Once"/>, that did without a sheet or a text.</summary>
    public int LongestWait { get; set; }

    bool Fair => desktop.UsesOpenGl && !NoScreen;

    /// <param name="with">Comes before each drawing, and is counted.</param>
    /// <param name="between">Comes after it, and is not.</param>
    public (double Milliseconds, long Bytes) Measure(Action? with = null, Action? between = null)
    {
        var usual = Reading.Measure(() => { with?.Invoke(); desktop.Paint(); }, after: () => { desktop.Present(); between?.Invoke(); });
        // A drawing that threw would be a fast one.
        game.Frame();
        return usual;
    }

    /// <summary>Milliseconds for a change, the frame after it and its drawing.</summary>
    public double Once(Action change)
    {
        long start = Stopwatch.GetTimestamp();
        change();
        game.Frame();
        desktop.Paint();
        var taken = Stopwatch.GetElapsedTime(start);
        desktop.Present();
        waiting = desktop.PictureIsWhole ? 0 : waiting + 1;
        LongestWait = Math.Max(LongestWait, waiting);
        return taken.TotalMilliseconds;
    }

    public void Draw()
    {
        desktop.Paint();
        desktop.Present();
    }

    public Reading Time(string name, double milliseconds, double? budget = null) => Judged(new(name, milliseconds, "ms", budget));

    public Reading Garbage(string name, long bytes) => Judged(new(name, bytes, "bytes", 0));

    /// <summary>Takes the budget away where this machine can't measure what it means.</summary>
    public Reading Judged(Reading reading) => Fair ? reading : reading with { Budget = null };

    public void Dispose() => desktop.Dispose();

    bool FillsPixels()
    {
        var cover = new Node("cover", new Canvas { Order = int.MaxValue }, new RoundFill { Color = Color.Hex(0x12AB56) }) { Parent = game.Stage.Kept };
        using var pixels = desktop.Pixels();
        cover.DestroyNow();
        desktop.Present();
        return pixels.GetPixel(pixels.Width / 2, pixels.Height / 2) == new SKColor(0x12, 0xAB, 0x56);
    }
}
