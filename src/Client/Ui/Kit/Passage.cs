namespace ZovFramework;

/// <summary>A row for words whose length nobody knows: as high as they need, and beyond its limit they scroll.</summary>
public sealed class Passage : Arrangement
{
    public required Scroll View;
    public float Most;

    public static Passage Of(Text paragraph, float most)
    {
        var view = Skin.Scroll(At.Fill(), 0, paragraph);
        return new Passage { View = view, Most = most }.On(At.Top(0, 0, 24), view);
    }

    protected override void Lay(Area area)
    {
        View.Content!.Node.Get<Stack>()!.Place();
        area.Height = Math.Min(View.Content.Height, Most);
    }
}
