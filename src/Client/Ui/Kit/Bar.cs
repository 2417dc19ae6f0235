namespace ZovFramework;

/// <summary>A progress bar that can carry its count.</summary>
public sealed class Bar : Slider
{
    public required Text Count;

    /// <summary>Fills it and writes "3 / 10" on it.</summary>
    public void Show(long done, long of)
    {
        Value = of > 0 ? (float)done / of : 1;
        Count.Value = $"{done} / {of}";
    }

    /// <summary>Runs to a value instead of jumping there.</summary>
    public void Glide(float to, float seconds = 0.35f)
    {
        float from = Value;
        StopAll();
        this.Tween(seconds, share => Value = float.Lerp(from, to, share), Eases.OutCubic, real: true);
    }
}
