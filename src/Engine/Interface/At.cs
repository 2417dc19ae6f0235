/*
 * Builds the Area of a widget from sizes and edge distances, a new one on each call. Y grows
 * upwards, so a distance down from the upper edge turns negative. Fill, Inset and the four edge
 * strips go through Box, which spans two anchors and so follows the parent's size. The corners and
 * Centre go through Spot, which ties a fixed size to a single anchor.
 */
namespace Engine;

/// <summary>Short words for the usual places of a widget in its parent. Distances from an edge count inwards.</summary>
public static class At
{
    public static Area Fill(float margin = 0) => Inset(margin, margin, margin, margin);
    public static Area Inset(float left = 0, float top = 0, float right = 0, float bottom = 0) =>
        Box(new(0), new(1), new(0.5f), new(left, bottom), new(-right, -top));

    /// <summary>A strip along the upper edge, some way below it.</summary>
    public static Area Top(float height, float down = 0, float margin = 0) =>
        Box(new(0, 1), new(1), new(0.5f, 1), new(margin, -down - height), new(-margin, -down));
    /// <summary>
    /// With height 50 and up 10, it reaches from 10 to 60 above the parent's lower edge.
    /// </summary>
    public static Area Bottom(float height, float up = 0, float margin = 0) =>
        Box(new(0), new(1, 0), new(0.5f, 0), new(margin, up), new(-margin, up + height));
    public static Area Left(float width, float off = 0, float margin = 0) =>
        Box(new(0), new(0, 1), new(0, 0.5f), new(off, margin), new(off + width, -margin));
    /// <summary>
    /// Offsets count from the parent's right edge, so width 200 and off 20 give -220 to -20.
    /// </summary>
    public static Area Right(float width, float off = 0, float margin = 0) =>
        Box(new(1, 0), new(1), new(1, 0.5f), new(-off - width, margin), new(-off, -margin));

    /// <summary>
    /// Spot places the middle, so half the size is added: 100 by 40 at x 10, y 5 has its middle at
    /// (60, -25) from the corner.
    /// </summary>
    public static Area TopLeft(float width, float height, float x = 0, float y = 0) =>
        Spot(Anchor.TopLeft, width, height, x: x + width / 2, y: -y - height / 2);
    public static Area TopRight(float width, float height, float x = 0, float y = 0) =>
        Spot(Anchor.TopRight, width, height, x: -x - width / 2, y: -y - height / 2);
    public static Area BottomLeft(float width, float height, float x = 0, float y = 0) =>
        Spot(Anchor.BottomLeft, width, height, x: x + width / 2, y: y + height / 2);
    public static Area BottomRight(float width, float height, float x = 0, float y = 0) =>
        Spot(Anchor.BottomRight, width, height, x: -x - width / 2, y: y + height / 2);

    public static Area Centre(float width, float height, float x = 0, float y = 0) => Spot(Anchor.Centre, width, height, x: x, y: y);

    /// <summary>With its middle some way right of and above a point of the parent.</summary>
    public static Area Spot(Anchor anchor, float width, float height, float x = 0, float y = 0) =>
        new() { AnchorMin = anchor.Share, AnchorMax = anchor.Share, SizeDelta = new(width, height), Anchored = new(x, y) };

    static Area Box(Vector2 anchorMin, Vector2 anchorMax, Vector2 pivot, Vector2 min, Vector2 max) =>
        new() { AnchorMin = anchorMin, AnchorMax = anchorMax, Pivot = pivot, OffsetMin = min, OffsetMax = max };
}
