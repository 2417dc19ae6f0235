/*
 * Gathers game time in each frame and moves to the next sprite once a sprite's share, one second
 * divided by the rate, has passed; InitSpriteSource must supply the sprites first.
 */
namespace ZovGame;

/// <summary>Shows sprites one after the other without end, in game time.</summary>
public sealed class ImageAnimation : Component
{
    public required Image image;
    public float frameRate;

    IReadOnlyList<Sprite> spritesSource = [];
    int curFrame;
    float time;

    float timeFrame => 1 / frameRate;
    int framesMax => spritesSource.Count;
    bool canUpdate => framesMax > 0;

    protected override void EachFrame()
    {
        if (!canUpdate) return;
        time += Clock.Delta;
        if (time < timeFrame) return;
        // The surplus is dropped, so a slow frame moves on by one sprite and never skips any.
        time = 0;
        curFrame = curFrame + 1 < framesMax ? curFrame + 1 : 0;
        SetFrameByIndex(curFrame);
    }

    public void SetFPS(float rate) => frameRate = rate;

    /// <summary>Without any sprite it shows nothing and stands still.</summary>
    public void InitSpriteSource(IReadOnlyList<Sprite> sprites)
    {
        spritesSource = sprites;
        image.Sprite = canUpdate ? sprites[0] : null;
        image.TakeNativeSize();
        // Catches a rate that was never set, which would divide by zero.
        if (frameRate < 1) SetFPS(20);
    }

    public void SetFrameByIndex(int i) => image.Sprite = spritesSource[i];
}
