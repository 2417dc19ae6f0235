namespace ZovGame;

/// <summary>A bar with a pale one behind it that trails it, and so shows what was lost a moment ago.</summary>
public sealed class DoubleSlider : Component
{
    public required Slider FSlider, BSlider;
    /// <summary>The share of the gap that the back bar closes in a frame.</summary>
    public float Speed = 0.05f;

    public static DoubleSlider Make(Lacquer lacquer, Area at)
    {
        var back = Skin.Bar(Lacquer.Cream, At.Fill());
        var front = Skin.Bar(lacquer, At.Fill());
        front.Node.Get<RoundFill>()!.Color = Color.None;
        return new DoubleSlider { FSlider = front, BSlider = back }.On(at, back, front);
    }

    protected override void EachFrame()
    {
        if (BSlider.Value != FSlider.Value) BSlider.Value = float.Lerp(BSlider.Value, FSlider.Value, Math.Clamp(Speed, 0, 1));
    }

    public void Init() => FSlider.Value = BSlider.Value = 1;

    public void SetValue(float v) => FSlider.Value = v;
}
