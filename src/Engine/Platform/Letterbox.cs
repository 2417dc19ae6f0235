namespace Engine;

/// <summary>Where the stage lies in a window, in pixels: as high as the window, at most 9:16 wide, in the middle.</summary>
public readonly record struct Letterbox(int WindowWidth, int Height)
{
    public const float Shape = 9 / 16f;

    public int Width => Math.Clamp((int)MathF.Ceiling(Height * Shape), 1, WindowWidth);
    public int Left => (WindowWidth - Width) / 2;

    /// <summary>From a pixel of the window, y downwards, to one of the stage, y upwards.</summary>
    public Vector2 ToStage(Vector2 pixel) => new(pixel.X - Left, Height - pixel.Y);

    public Vector2 ToWindow(Vector2 pixel) => new(pixel.X + Left, Height - pixel.Y);
}
