namespace Engine;

/// <summary>On or off. A value set by code fires the same event as a click, but only when it really changes.</summary>
public class Toggle : Control
{
    public bool IsOn
    {
        get;
        set
        {
            if (field == value) return;
            field = value;
            if (value) Group?.Chosen(this);
            ShowMark();
            Changed?.Invoke(value);
        }
    }

    public ToggleGroup? Group
    {
        get;
        set
        {
            field?.Members.Remove(this);
            field = value;
            if (Live) Join();
        }
    }

    /// <summary>Shown only while it is on.</summary>
    public Node? Mark { get; set; }

    public event Action<bool>? Changed;

    protected internal override void WhenEnabled()
    {
        Join();
        ShowMark();
    }

    /// <summary>Removes all listeners.</summary>
    public void Forget() => Changed = null;

    public override void Click(Pointer pointer)
    {
        if (Usable && !(IsOn && Group is { AllowsNone: false })) IsOn = !IsOn;
    }

    void Join()
    {
        if (Group == null) return;
        if (!Group.Members.Contains(this)) Group.Members.Add(this);
        if (IsOn) Group.Chosen(this);
    }

    void ShowMark() => Mark.OrNull()?.Active = IsOn;
}

/// <summary>At most one of its toggles is on. The old one says "off" before the new one says "on".</summary>
public sealed class ToggleGroup : Component
{
    /// <summary>Whether a click may switch off the one that is on. Code always may.</summary>
    public bool AllowsNone { get; set; }

    public Toggle? Current => Members.Find(static toggle => toggle is { Gone: false, IsOn: true });

    internal List<Toggle> Members { get; } = [];

    internal void Chosen(Toggle chosen)
    {
        Members.RemoveAll(static toggle => toggle.Gone);
        foreach (var other in Members.ToArray())
            if (other != chosen) other.IsOn = false;
    }
}
