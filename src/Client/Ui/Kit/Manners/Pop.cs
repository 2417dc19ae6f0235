namespace ZovFramework;

/// <summary>Lets its node spring up from nothing whenever it is switched on.</summary>
public sealed class Pop : Component
{
    /// <summary>In real seconds. Neighbours with rising delays come one after the other.</summary>
    public float Delay { get; set; }

    protected override void WhenEnabled() => Play(Delay);

    public void Play(float delay = 0)
    {
        StopAll();
        Grow(0);
        this.Tween(0.24f, Grow, Eases.OutBack, delay: delay, real: true);
    }

    void Grow(float share) => Node.Scale = new(share, share, 1);
}
