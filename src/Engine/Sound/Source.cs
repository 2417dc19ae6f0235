namespace Engine;

/// <summary>
/// Plays a sound while it is live, in real time. Switched off, a single sound ends; a loop goes on when it is switched on again.
/// </summary>
public sealed class Source : Component
{
    Voice? voice;
    bool waiting;
    double ends;

    /// <summary>What the next <see cref="Play"/> plays.</summary>
    public Sound? Sound { get; set; }
    public float Volume { get; set { field = value; Tune(); } } = 1;
    /// <summary>2 is twice as fast and an octave higher.</summary>
    public float Pitch { get; set { field = Math.Max(value, 0.01f); Tune(); } } = 1;
    public bool Loop { get; set { field = value; Tune(); } }
    /// <summary>Seconds from silence to full volume whenever it begins or goes on, and back whenever it ends or pauses.</summary>
    public float FadeIn { get; set { field = value; Tune(); } }
    public float FadeOut { get; set { field = value; Tune(); } }
    /// <summary>Told by the stage's clock, so it is the same with and without a device.</summary>
    public bool Playing => Live && voice != null && (Loop || Clock.Real < ends);

    protected internal override void WhenEnabled()
    {
        if (waiting) Play();
        if (voice is not { Paused: true }) return;
        voice.Paused = false;
        Stage.Speaker.GoOn(this);
    }

    protected internal override void WhenDisabled()
    {
        if (Loop) voice?.Paused = true;
        else Stop();
    }

    protected internal override void WhenDestroyed() => Stop();

    /// <summary>From the start: now, or as soon as it is live.</summary>
    public void Play()
    {
        Stop();
        waiting = !Live;
        if (waiting || Sound == null) return;
        voice = new(Sound);
        ends = Clock.Real + Sound.Seconds / Pitch;
        Tune();
        Stage.Speaker.Start(this, voice);
    }

    public void Stop()
    {
        voice?.Stopped = true;
        voice = null;
        waiting = false;
    }

    void Tune()
    {
        if (voice != null)
        {
            voice.Volume = Volume;
            voice.Pitch = Pitch;
            voice.Loop = Loop;
            voice.FadeIn = FadeIn;
            voice.FadeOut = FadeOut;
        }
    }
}
