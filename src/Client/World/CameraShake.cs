namespace ZovGame;

/// <summary>Rattles the camera on its node when asked to, hard at first and then dying away.</summary>
public sealed class CameraShake : Component
{
    const float Seconds = 0.5f, Reach = 0.07f;
    /// <summary>Swings a second. The two share no beat, so the view never just slides along a line.</summary>
    const float Across = 9, Upwards = 13;

    Routine? shaking;

    protected override void WhenDisabled()
    {
        shaking?.Stop();
        Jolt(1);
    }

    public void GenerateImpulse()
    {
        shaking?.Stop();
        shaking = this.Tween(Seconds, Jolt, real: true);
    }

    void Jolt(float share)
    {
        float turn = MathF.Tau * Seconds * share, left = 1 - share;
        Node.Get<Camera>()?.Jolt = new Vector3(0.6f * MathF.Sin(turn * Across), MathF.Sin(turn * Upwards), 0) * Reach * left * left;
    }
}
