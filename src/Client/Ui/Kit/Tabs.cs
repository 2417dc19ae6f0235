namespace ZovFramework;

/// <summary>A row of tabs of which one is chosen.</summary>
public sealed class Tabs : Component
{
    public required ToggleEx[] Toggles;

    public int Index { get => Array.FindIndex(Toggles, tab => tab.IsOn); set => Toggles[value].IsOn = true; }

    /// <summary>Another tab was chosen, by a tap or by code.</summary>
    public event Action<int>? Chosen;

    protected override void WhenCreated()
    {
        foreach (var (index, tab) in Toggles.Index())
            tab.Changed += on =>
            {
                if (on) Chosen?.Invoke(index);
            };
    }
}
