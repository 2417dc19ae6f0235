/*
 * Paints the stage into a bitmap as large as the window, which Present copies to the window's
 * surface. Paint makes the bitmap through Fit, at first and after a change of size, so it must run
 * before Pixels and Present. The bars are drawn only in Fit and last, because Paint writes between
 * them.
 */
using SDL;
using SkiaSharp;
using static SDL.SDL3;

namespace Engine;

/// <summary>A window that the processor fills, where OpenGL can't start.</summary>
sealed unsafe class PlainWindow(string title, int height) : Window(title, height, 0)
{
    SKBitmap? picture;

    public override void Paint(Letterbox box, Action<SKCanvas> draw)
    {
        if (picture?.Width != box.WindowWidth || picture.Height != box.Height) Fit(box);
        var info = picture!.Info;
        // Skips the left bar: with Left at 275 and 4 bytes a pixel, 1100 bytes. Rows keep the
        // whole bitmap's stride.
        nint firstPixel = picture.GetPixels() + box.Left * info.BytesPerPixel;
        SoftwareRenderer.Paint(info.WithSize(box.Width, box.Height), firstPixel, info.RowBytes, draw);
    }

    public override SKBitmap Pixels() => picture!.Copy();

    public override void Present()
    {
        // In the middle of a resize there may be no surface, or one of another size.
        var screen = SDL_GetWindowSurface(Handle);
        if (screen == null) return;
        // The smaller of both sizes keeps the copy inside bitmap and surface alike.
        SDL_ConvertPixels(Math.Min(picture!.Width, screen->w), Math.Min(picture.Height, screen->h),
            SDL_PixelFormat.SDL_PIXELFORMAT_XRGB8888, picture.GetPixels(), picture.RowBytes, screen->format, screen->pixels, screen->pitch);
        SDL_UpdateWindowSurface(Handle);
    }

    public override void Dispose()
    {
        picture?.Dispose();
        base.Dispose();
    }

    void Fit(Letterbox box)
    {
        picture?.Dispose();
        picture = new(box.WindowWidth, box.Height, SKColorType.Bgra8888, SKAlphaType.Premul);
        using var canvas = new SKCanvas(picture);
        DrawBars(canvas);
    }
}
