namespace ZovGame;

/// <summary>Rattles the camera on its node when asked to, hard at first and then dying away. The player can switch it off.</summary>
public sealed class CameraShake : Component
{
    const float Seconds = 0.5f, Reach = 0.07f;
    /// <summary>Two or three pixels in the usual window.</summary>
    const float TrembleReach = 0.04f;
    /// <summary>Swings a second. The two share no beat, so the view never just slides along a line.</summary>
    const float Across = 9, Upwards = 13;

    Routine? shaking;
    float seconds, reach;

    protected override void WhenDisabled()
    {
        shaking?.Stop();
        Jolt(1);
    }

    public void GenerateImpulse() => Shake(Seconds, Reach);

    /// <summary>What a desktop has in place of a phone's vibration.</summary>
    public void Tremble(float duration) => Shake(duration, TrembleReach);

    void Shake(float duration, float distance)
    {
        if (StorageModule.LoadInt(StorageKey.Vibrator, 1) < 1) return;
        seconds = duration;
        reach = distance;
        shaking?.Stop();
        shaking = this.Tween(seconds, Jolt, real: true);
    }

    void Jolt(float share)
    {
        float turn = MathF.Tau * seconds * share, left = 1 - share;
        Node.Get<Camera>()?.Jolt = new Vector3(0.6f * MathF.Sin(turn * Across), MathF.Sin(turn * Upwards), 0) * reach * left * left;
    }
}
