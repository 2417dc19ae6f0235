/*
 * Each frame compares the scroll's offset with the last one to time how long it has rested, fades
 * the thumb by that, and then sets its anchors.
 */
namespace ZovFramework;

/// <summary>Shows how far the scroll around it has come, for as long as that moves.</summary>
public sealed class ScrollThumb : Component
{
    const float Stays = 0.9f, Fades = 0.3f, Shortest = 0.08f;

    float offset, rested;

    protected override void WhenStarted() => Node.MoveToEnd();

    protected override void LateInFrame()
    {
        var scroll = Node.Parent!.Get<Scroll>()!;
        rested = scroll.Offset == offset ? rested + Clock.Frame : 0;
        offset = scroll.Offset;
        Node.Get<Graphic>()!.CrossFade(scroll.Range > 0 ? 1 - rested.Between(Stays, Stays + Fades) : 0, 0);
        if (scroll.Range <= 0) return;
        // With a range of 600 and a height of 1000 the thumb takes 0.4 of the track, and low runs
        // from 0 to 0.6.
        float length = Math.Max(Shortest, 1 - scroll.Range / scroll.Content!.Height);
        float low = scroll.Position * (1 - length);
        Node.Area!.AnchorMin = new(1, low);
        Node.Area.AnchorMax = new(1, low + length);
    }
}
