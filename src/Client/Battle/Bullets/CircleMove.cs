namespace ZovGame;

/// <summary>Carries its node round the origin of its parent.</summary>
public sealed class CircleMove : Component
{
    float currentangle, speed, r;

    protected override void EachFrame()
    {
        currentangle += speed * Clock.Delta;
        Node.Position = new(r * AngleTools.Direction(currentangle), Node.Position.Z);
    }

    /// <param name="speed">Degrees a second.</param>
    public void SetInit(float r, float speed, float startangle)
    {
        this.r = r;
        this.speed = speed;
        currentangle = startangle;
        EachFrame();
    }
}
