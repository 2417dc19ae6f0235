namespace Engine;

/// <summary>One playing of a sound. Its source sets the properties; all else happens on the thread that mixes.</summary>
sealed class Voice(Sound sound)
{
    /// <summary>Loudness never moves faster than this a sample, so that no stop and no change of volume clicks.</summary>
    const float Glide = 1 / 256f;

    IEnumerator<ArraySegment<float>>? pieces;
    ArraySegment<float> piece;
    int at;
    Vector2 before, after;
    double between = 2;
    float? gain;

    public float Volume { get; set; }
    public float FadeIn { get; set; }
    public float FadeOut { get; set; }
    public float Pitch { get; set; }
    public bool Loop { get; set; }
    public bool Paused { get; set; }
    public bool Stopped { get; set; }

    /// <summary>Adds its next stretch to pairs of samples. False when it is over.</summary>
    public bool MixInto(Span<Vector2> mix)
    {
        bool stopped = Stopped, silent = stopped || Paused;
        float wanted = silent ? 0 : Volume, now = gain ?? (FadeIn > 0 ? 0 : wanted);
        float rise = Pace(FadeIn), fall = Pace(FadeOut);
        double step = (double)Pitch * sound.Rate / Speaker.Rate;
        for (int i = 0; i < mix.Length && !(silent && now == 0); i++, between += step)
        {
            for (; between >= 1; between--)
                if (!Advance()) return false;
            now += Math.Clamp(wanted - now, -fall, rise);
            mix[i] += Vector2.Lerp(before, after, (float)between) * now;
        }
        gain = now;
        return !stopped || now > 0;
    }

    static float Pace(float seconds) => Math.Min(Glide, 1 / (seconds * Speaker.Rate));

    bool Advance()
    {
        if (at == piece.Count && !NextPiece()) return false;
        before = after;
        after = new(piece[at], piece[at + 1]);
        at += 2;
        return true;
    }

    bool NextPiece()
    {
        if (pieces?.MoveNext() != true)
        {
            if (pieces != null && !Loop) return false;
            pieces = sound.Read().GetEnumerator();
            if (!pieces.MoveNext()) return false;
        }
        piece = pieces.Current;
        at = 0;
        return piece.Count > 0;
    }
}
