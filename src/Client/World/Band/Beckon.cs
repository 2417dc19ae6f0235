namespace ZovGame;

/// <summary>Lets a badge give a little jump now and then.</summary>
public sealed class Beckon : Component
{
    const float Beat = 2.2f, Seconds = 0.34f, Height = 12;

    Vector2 rest;

    protected override void WhenCreated() => rest = Node.Area!.Anchored;

    protected override void EachFrame()
    {
        // By its place, so that the jump runs through the band from left to right.
        float beat = (float)((Clock.Real + Beat - Node.WorldPosition.X * 0.5f) % Beat);
        Node.Area!.Anchored = rest + new Vector2(0, Height * Eases.Hump(beat.Between(0, Seconds)));
    }
}
