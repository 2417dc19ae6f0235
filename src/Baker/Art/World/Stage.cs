using SkiaSharp;

namespace Baker.Art.World;

/// <summary>Where things are on every map. World units grow upward, map pixels downward; 400 map pixels are one unit.</summary>
public static class Stage
{
    public const float Unit = 400, Width = 2400, Height = 3200, Horizon = 1130;
    /// <summary>World place of the map's upper left corner.</summary>
    public const float Left = -2.27f, Top = 1.69f;
    /// <summary>Foot of the landmark, on map pixels: left of the machine.</summary>
    public const float LandmarkX = 740, LandmarkY = 1088;
    /// <summary>World x of the camera at home: there all layers lie as they are drawn.</summary>
    public const float HomeX = 0.47f;
}

/// <summary>
/// A part of the map with its own depth. Share is how much of the camera's way to the side it follows: 1 lies on the floor, 0 never moves.
/// Up and down everything moves together, so that the far land always stands on its floor.
/// </summary>
public sealed record Layer(string Name, float Share, SKRect Area, float Scale, Action<SKCanvas> Draw);
