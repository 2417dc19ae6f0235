namespace Shared;

/// <summary>What the art baker made besides sprites. Places are in world units, y upwards.</summary>
/// <param name="Figures">Each has its sprites at "Figures/" and its name, and its <see cref="BakedFigure"/> at "Rigs/" and its name.</param>
public sealed record ArtIndex(string[] Figures, BakedMap[] Maps, BakedFilm[] Films, BakedBullet[] Bullets, BakedPlace[] Machine)
{
    public const string Path = "Art/index";
}

/// <summary>Its layers are sprites of the atlas "Maps/" and its name, from back to front.</summary>
public sealed record BakedMap(string Name, BakedLayer[] Layers);

/// <param name="X">Where its upper left corner lies while the camera is at x 0.</param>
/// <param name="Drift">The share of the camera's way to the side that it goes along.</param>
public sealed record BakedLayer(string Name, float X, float Y, float Drift, bool InFront);

/// <summary>Its frames are the atlas "Films/" and its name.</summary>
/// <param name="Size">The side of its square.</param>
/// <param name="Behind">It belongs under a figure, not over it.</param>
public sealed record BakedFilm(string Name, float Seconds, bool Loops, float Size, bool Behind);

/// <summary>Its picture is the sprite "Bullets/" and its name.</summary>
/// <param name="Radius">Of its collider.</param>
/// <param name="Reach">The length of a beam's collider; 0 for a round one.</param>
/// <param name="Glow">The color of its halo, as 0xRRGGBB.</param>
public sealed record BakedBullet(string Name, Flight Flight, float Radius, float Reach, uint Glow);

/// <summary>
/// How a bullet's picture behaves: it points its way, spins, stays upright, lies on the ground, falls from above, or is a stretched beam.
/// </summary>
public enum Flight { Point, Spin, Upright, Ground, Fall, Beam }

public sealed record BakedPlace(string Name, float X, float Y);
