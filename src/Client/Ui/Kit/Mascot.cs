namespace ZovFramework;

/// <summary>The machine as a row of a paper's column, rocking on its feet: sorry for a failure, or with a letter for news.</summary>
public sealed class Mascot : Component
{
    const float Height = 400, Size = 0.88f;

    public static Node Sorry() => Row("sorry", Color.Hex(0xDCD6F2), -30);

    public static Node Herald() => Row("herald", Hues.PaleGold, 0);

    /// <summary>The one that goes with the text of a message box, if any does.</summary>
    public static Node? For(string key) =>
        key.StartsWith("Error") || key == StringConfig.LoginTips_TooLowVersion
            ? Sorry()
            : key == StringConfig.LoginTips_LowVersion ? Herald() : null;

    protected override void EachFrame()
    {
        float breath = 0.018f * (float)Math.Sin(Clock.Real * 2.4);
        Node.Scale = new(1 - breath, 1 + breath, 1);
        Node.Angle = 1.5f * (float)Math.Sin(Clock.Real * 1.2);
    }

    static Node Row(string name, Color halo, float x)
    {
        var sprite = Stage.Current.Assets.Sprite("Mascots/" + name);
        var onFeet = new Area
        {
            AnchorMin = new(0.5f, 0),
            AnchorMax = new(0.5f, 0),
            Pivot = new(sprite.PivotX / sprite.Width, 1 - sprite.PivotY / sprite.Height),
            SizeDelta = sprite.NativeSize * Size,
            Anchored = new(x, 20),
        };
        return new("Mascot", At.Top(Height),
            new Node("Halo", At.Centre(Height, Height, x), new RoundFill { Color = halo, Radius = Height }),
            new Node("Floor", At.Spot(Anchor.Bottom, 560, 36, y: 14), new RoundFill { Color = Hues.Sand, Radius = 18 }),
            new Node("Machine", onFeet, new Image { Sprite = sprite }, new Mascot()));
    }
}
