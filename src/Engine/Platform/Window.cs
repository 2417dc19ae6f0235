using SDL;
using SkiaSharp;
using static SDL.SDL3;

namespace Engine;

/// <summary>The system's window. Its two kinds differ in who fills the pixels.</summary>
abstract unsafe class Window : IDisposable
{
    static readonly SKColor Bars = new(0x24, 0x1A, 0x2E);

    protected Window(string title, int height, SDL_WindowFlags kind)
    {
        const SDL_WindowFlags Always =
            SDL_WindowFlags.SDL_WINDOW_RESIZABLE | SDL_WindowFlags.SDL_WINDOW_HIGH_PIXEL_DENSITY | SDL_WindowFlags.SDL_WINDOW_HIDDEN;
        Handle = SDL_CreateWindow(title, (int)(height * Letterbox.Shape), height, kind | Always);
        Check(Handle != null);
    }

    public SDL_Window* Handle { get; }
    /// <summary>Pixels for each unit in which the system counts places.</summary>
    public float Density => SDL_GetWindowPixelDensity(Handle);
    public bool Minimised => (SDL_GetWindowFlags(Handle) & SDL_WindowFlags.SDL_WINDOW_MINIMIZED) != 0;

    /// <summary>Pictures a second of the screen that it is on; 0 when that is unknown.</summary>
    public float Refresh
    {
        get
        {
            var mode = SDL_GetCurrentDisplayMode(SDL_GetDisplayForWindow(Handle));
            return mode == null ? 0 : mode->refresh_rate;
        }
    }

    public Letterbox Box
    {
        get
        {
            int width, height;
            SDL_GetWindowSizeInPixels(Handle, &width, &height);
            return new(Math.Max(width, 1), Math.Max(height, 1));
        }
    }

    public static int HeightThatFits()
    {
        SDL_Rect room;
        if (!SDL_GetDisplayUsableBounds(SDL_GetPrimaryDisplay(), &room)) room = new() { w = 1280, h = 720 };
        // A tenth is left for the title bar.
        return (int)(Math.Min(room.h, room.w / Letterbox.Shape) * 0.9f) / 16 * 16;
    }

    public static Window Open(string title, int height)
    {
        try
        {
            return new CardWindow(title, height);
        }
        catch (PlatformNotSupportedException error)
        {
            Log.Note($"OpenGL can't start, so the processor draws: {error.Message}");
            // Or the window would be made over and over, in search of another way to the card.
            if (SDL_GetCurrentVideoDriver() == "x11") SDL_SetHint("SDL_FRAMEBUFFER_ACCELERATION", "0");
            return new PlainWindow(title, height);
        }
    }

    public static void Check(bool worked)
    {
        if (!worked) throw new PlatformNotSupportedException(SDL_GetError());
    }

    /// <summary>For pictures that are drawn once and shown here often.</summary>
    public virtual SKSurface Surface(int width, int height) => SKSurface.Create(new SKImageInfo(width, height));

    /// <summary>Makes the next picture: one of the stage's size between the bars.</summary>
    public abstract void Paint(Letterbox box, Action<SKCanvas> draw);

    /// <summary>A copy of the picture that was just painted.</summary>
    public abstract SKBitmap Pixels();

    /// <summary>Puts that picture on the screen.</summary>
    public abstract void Present();

    public void SetIcon(Sprite sprite)
    {
        const int Size = 128;
        using var drawn = new SKBitmap(Size, Size);
        using var canvas = new SKCanvas(drawn);
        using var paint = new SKPaint();
        canvas.Clear();
        sprite.Draw(canvas, SKRect.Create(Size, Size).AspectFit(new(sprite.Width, sprite.Height)), paint);
        using var pixels = drawn.PeekPixels();
        var icon = SDL_CreateSurface(Size, Size, SDL_PixelFormat.SDL_PIXELFORMAT_ARGB8888);
        pixels.ReadPixels(new(Size, Size, SKColorType.Bgra8888, SKAlphaType.Unpremul), icon->pixels, icon->pitch);
        SDL_SetWindowIcon(Handle, icon);
        SDL_DestroySurface(icon);
    }

    public virtual void Dispose() => SDL_DestroyWindow(Handle);

    protected static void DrawBars(SKCanvas canvas) => canvas.Clear(Bars);
}
