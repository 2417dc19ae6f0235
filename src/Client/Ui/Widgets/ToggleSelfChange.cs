namespace ZovGame;

/// <summary>Shows, sizes and colors parts of a toggle as it switches. The template shows the state in which it starts.</summary>
public sealed class ToggleSelfChange : Component
{
    public List<GoActive> ActiveControl = [];
    public List<WHScale> ScaleControl = [];
    public List<UIColor> ColorControl = [];

    bool last;

    protected override void WhenCreated()
    {
        var toggle = Node.Get<Toggle>()!;
        toggle.Changed += ToggleChange;
        last = toggle.IsOn;
    }

    public void ToggleChange(bool ison)
    {
        if (ison == last) return;
        foreach (var (go, inActive) in ActiveControl) go.OrNull()?.Active = ison ^ inActive;
        foreach (var (rt, factor) in ScaleControl) rt.OrNull()?.SizeDelta *= ison ? factor : 1 / factor;
        foreach (var (graphic, off, on) in ColorControl) graphic.OrNull()?.Color = ison ? on : off;
        last = ison;
    }
}

/// <summary>Shown while the toggle is on; with <paramref name="InActive"/>, while it is off.</summary>
public readonly record struct GoActive(Node? Go, bool InActive = false);

public readonly record struct WHScale(Area? Rt, float MutiNum);

public readonly record struct UIColor(Graphic? Graphic, Color OffColor, Color OnColor);
