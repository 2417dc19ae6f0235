using System.Collections.Concurrent;

namespace Engine;

/// <summary>Mixes all that plays. Until a device listens, everything goes on silently and costs nothing.</summary>
public sealed class Speaker(Stage stage)
{
    public const int Rate = 44100;
    /// <summary>Up to here a sample passes as it is.</summary>
    const float Knee = 0.8f;

    readonly ConcurrentQueue<Voice> arriving = new();
    readonly List<Voice> voices = [];

    /// <summary>
    /// More is mixed in advance, so that a processor which is busy loading is not heard. What a player does then is answered a little late.
    /// </summary>
    public bool Patient { get; set; }

    /// <summary>Set by whoever is going to call <see cref="Mix"/>.</summary>
    public bool Connected { get; set; }

    /// <summary>A source began to sound, or went on after a pause, whether or not a device listens.</summary>
    public event Action<Source>? Started;

    /// <summary>Fills in the next samples, left as X and right as Y. One thread may call it, and it need not be the stage's.</summary>
    public void Mix(Span<Vector2> mix)
    {
        mix.Clear();
        while (arriving.TryDequeue(out var voice)) voices.Add(voice);
        for (int i = voices.Count - 1; i >= 0; i--)
            if (!MixOne(voices[i], mix)) voices.RemoveAt(i);
        foreach (ref var sample in mix) sample = new(Limit(sample.X), Limit(sample.Y));
    }

    internal void Start(Source source, Voice voice)
    {
        if (Connected) arriving.Enqueue(voice);
        Started?.Invoke(source);
    }

    internal void GoOn(Source source) => Started?.Invoke(source);

    /// <summary>Bends a peak towards full scale, because one that is cut off there crackles.</summary>
    static float Limit(float sample)
    {
        float over = Math.Abs(sample) - Knee;
        return over <= 0 ? sample : MathF.CopySign(Knee + (1 - Knee) * over / (over + 1 - Knee), sample);
    }

    bool MixOne(Voice voice, Span<Vector2> mix)
    {
        try
        {
            return voice.MixInto(mix);
        }
        catch (Exception error)
        {
            // A damaged file must not take the other sounds, or the game, with it.
            stage.Post(() => stage.Report(error));
            return false;
        }
    }
}
