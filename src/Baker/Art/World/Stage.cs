using SkiaSharp;
namespace Baker.Art.World;

/// Where things are on every map. World units grow upward, map pixels downward; 400 map pixels are one unit.
public static class Stage
{
    public const float Unit = 400, Width = 2400, Height = 3200, Horizon = 1130;
    /// World place of the map's upper left corner.
    public const float Left = -2.27f, Top = 1.69f;
    /// The gold machine always stands here, behind the team. Keep landmarks and trees off it.
    public static readonly SKPoint Machine = new(0.62f, -1.66f);
    /// A leaning square: no hat reaches the feet behind it, and shots pass between the others. 0 and 1 stand in front.
    public static readonly SKPoint[] Team = [new(0.54f, -2.42f), new(0.20f, -3.14f), new(0.00f, -1.98f), new(-0.30f, -2.70f)];
    public static readonly SKPoint[] Births = [new(1.08f, -2.22f), new(1.00f, -3.00f), new(1.50f, -1.90f), new(1.16f, -3.62f), new(1.52f, -3.30f), new(1.42f, -2.62f)];
    /// Foot of the landmark, on map pixels: left of the machine.
    public const float LandmarkX = 740, LandmarkY = 1088;

    /// What the camera looks at: at home the machine (ten times as heavy as a hero) and the team, in a fight a little ahead of the heroes.
    public static SKPoint Home => new((Machine.X * 10 + Team.Sum(p => p.X)) / 14, (Machine.Y * 10 + Team.Sum(p => p.Y)) / 14);
    public static SKPoint Fight(IReadOnlyCollection<SKPoint> heroes) => new(heroes.Average(p => p.X) + 0.25f, heroes.Average(p => p.Y));
    /// World units from the upper to the lower edge of the screen.
    public const float HomeHeight = 4.99f, FightHeight = 5.49f;

    public static SKPoint ToMap(float x, float y) => new((x - Left) * Unit, (Top - y) * Unit);
}

/// A part of the map with its own depth. Share is how much of the camera's way to the side it follows: 1 lies on the floor, 0 never moves.
/// Up and down everything moves together, so that the far land always stands on its floor.
public sealed record Layer(string Name, float Share, SKRect Area, float Scale, Action<SKCanvas> Draw);
