using SkiaSharp;

namespace Engine;

/// <summary>A widget that can be seen, and that catches the pointer if it wants to.</summary>
public abstract class Graphic : Component
{
    (float From, float To, double Start, float Seconds) fade = (1, 1, 0, 0);

    /// <summary>On a picture it multiplies.</summary>
    public Color Color { get; set => Change(ref field, value); } = Color.White;
    /// <summary>Its own; without one it takes that of the groups around it.</summary>
    public Look? Look { get; set; }
    public bool Catches { get; set; } = true;

    /// <summary>Where <see cref="CrossFade"/> has brought it; multiplies the alpha of its color.</summary>
    public float Fade => fade.Seconds > 0 && Owner?.Stage is { } stage
        ? float.Lerp(fade.From, fade.To, (float)Math.Min(1, (stage.Clock.Real - fade.Start) / fade.Seconds))
        : fade.To;

    /// <summary>While it is drawn: its color with all fades in the alpha.</summary>
    protected Color Shown => Color.Fade(DrawState.Opacity);
    /// <summary>While it is drawn: the look that holds for it.</summary>
    protected Look? ShownLook => DrawState.Look;

    internal DrawState DrawState { get; set; }
    internal int Version { get; private set; }

    /// <summary>Goes from its present fade to another in real time; at once for 0 seconds.</summary>
    public void CrossFade(float to, float seconds) => fade = (Fade, to, Owner?.Stage?.Clock.Real ?? 0, Owner?.Stage == null ? 0 : seconds);

    /// <summary>Paints with y downwards from the upper left corner of its rectangle.</summary>
    protected internal abstract void Draw(SKCanvas canvas, Vector2 size);

    /// <summary>All that <see cref="Draw"/> may touch. It is not drawn when none of that can be seen.</summary>
    protected internal virtual SKRect Reach(Vector2 size) => SKRect.Create(size.X, size.Y);

    /// <summary>False while its pictures are being read or painted. It is left out until then, so that no window waits for them.</summary>
    internal virtual bool Fetch() => true;

    /// <summary>To be called whenever it would draw something else, or a group goes on showing its old picture.</summary>
    protected void Changed() => Version++;

    protected void Change<T>(ref T field, T value)
    {
        if (EqualityComparer<T>.Default.Equals(field, value)) return;
        field = value;
        Changed();
    }
}

/// <summary>What the groups and the control around a graphic make of it.</summary>
readonly record struct DrawState(float Opacity, Look? Look, bool Pressed, bool Off);
