using SDL;
using SkiaSharp;
using static SDL.SDL3;

namespace Engine;

/// <summary>A window that the graphics card fills, through OpenGL.</summary>
sealed unsafe class CardWindow : Window
{
    const int StencilBits = 8, MillisecondsKept = 3000;
    const uint Rgba8 = 0x8058;

    readonly SDL_GLContextState* context;
    readonly GRContext card;
    readonly CardMemory memory;
    GRBackendRenderTarget? target;
    SKSurface? screen, inner;
    Letterbox fitted;

    public CardWindow(string title, int height) : base(title, height, AskForOpenGl())
    {
        context = SDL_GL_CreateContext(Handle);
        // Asked for names of the other kind, this driver call crashes under X11.
        var calls = context == null ? null : GRGlInterface.Create(name => name.StartsWith("egl") ? 0 : SDL_GL_GetProcAddress(name));
        if (calls == null || GRContext.CreateGl(calls) is not { } made)
        {
            var refusal = new PlatformNotSupportedException(SDL_GetError());
            Dispose();
            throw refusal;
        }
        card = made;
        memory = new(card);
        SDL_GL_SetSwapInterval(1);
    }

    public bool LeftOut => memory.LeftOut;

    public override SKSurface Surface(int width, int height) =>
        SKSurface.Create(card, false, new SKImageInfo(width, height)) ?? base.Surface(width, height);

    public override void Paint(Letterbox box, Action<SKCanvas> draw)
    {
        if (box != fitted) Fit(box);
        memory.Draw(draw, (inner ?? screen!).Canvas);
        if (inner != null)
        {
            DrawBars(screen!.Canvas);
            screen.Canvas.DrawSurface(inner, box.Left, 0);
        }
        card.Flush();
        // The library would keep the memory of unloaded sheets and closed windows for ever, in the hope of using it again.
        card.PurgeUnusedResources(MillisecondsKept);
    }

    public override SKBitmap Pixels()
    {
        var bitmap = new SKBitmap(fitted.WindowWidth, fitted.Height);
        screen!.ReadPixels(bitmap.Info, bitmap.GetPixels(), bitmap.RowBytes, 0, 0);
        return bitmap;
    }

    public override void Present() => SDL_GL_SwapWindow(Handle);

    public override void Dispose()
    {
        memory?.Clear();
        // Pictures that still live on the card must not call into a context that is gone.
        card?.AbandonContext();
        if (context != null) SDL_GL_DestroyContext(context);
        base.Dispose();
    }

    static SDL_WindowFlags AskForOpenGl()
    {
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_CONTEXT_PROFILE_MASK, (int)SDL_GLProfile.SDL_GL_CONTEXT_PROFILE_CORE);
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_CONTEXT_MAJOR_VERSION, 3);
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_CONTEXT_MINOR_VERSION, 3);
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_STENCIL_SIZE, StencilBits);
        return SDL_WindowFlags.SDL_WINDOW_OPENGL;
    }

    void Fit(Letterbox box)
    {
        inner?.Dispose();
        screen?.Dispose();
        target?.Dispose();
        fitted = box;
        memory.Letters.Forget();
        target = new(box.WindowWidth, box.Height, 0, StencilBits, new GRGlFramebufferInfo(0, Rgba8));
        screen = SKSurface.Create(card, target, GRSurfaceOrigin.BottomLeft, SKColorType.Rgba8888);
        // The stage sets its own matrices, so between bars it needs a surface of its own.
        inner = box.Width < box.WindowWidth ? Surface(box.Width, box.Height) : null;
    }
}
