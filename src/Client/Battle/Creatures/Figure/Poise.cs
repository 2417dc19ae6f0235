namespace ZovGame;

/// <summary>
/// How a fighter's body springs up, gives under a blow and fades when it has fallen. Only for the eye, and switched off while it rests.
/// </summary>
public sealed class Poise : Component
{
    const float AppearSeconds = 0.32f, FlinchSeconds = 0.26f;
    /// <summary>A monster bursts this long after its last blow.</summary>
    public const float BurstsAfter = 0.3f;
    const float HeroFadesFrom = 1.4f, HeroGoneAt = 1.95f;

    public required FigureView View;
    /// <summary>The ring of stars on the floor.</summary>
    public Node? Ring;

    float appeared = 1, flinched = 1, flinch;

    protected override void LateInFrame()
    {
        appeared = Math.Min(appeared + Clock.Frame / AppearSeconds, 1);
        flinched = Math.Min(flinched + Clock.Frame / FlinchSeconds, 1);
        float squash = flinch * MathF.Cos(flinched * MathF.Tau * 1.25f) * (1 - flinched), size = Eases.OutBack(appeared);
        View.Node.Scale = new(size * (1 + squash), size * (1 - squash), 1);
        View.Node.Angle = 30 * flinch * (1 - flinched);
        Enabled = appeared < 1 || flinched < 1;
    }

    public void Appear()
    {
        appeared = 0;
        View.Node.Scale = Vector3.Zero;
        Enabled = true;
    }

    public void Flinch(bool hard)
    {
        flinched = 0;
        flinch = hard ? 0.2f : 0.1f;
        Enabled = true;
    }

    /// <param name="bursts">It vanishes in a puff; a hero lies for a while.</param>
    public void Fall(bool bursts)
    {
        if (Ring != null) this.Tween(0.3f, share => Ring.Scale = new(1 - share), Eases.InQuad);
        if (bursts) After(BurstsAfter, () => View.Node.Active = View.Shadow!.Active = false);
        else this.Tween(HeroGoneAt - HeroFadesFrom, Fade, delay: HeroFadesFrom, real: true);
    }

    void Fade(float share) => View.Color = View.Shadow!.Get<SpriteView>()!.Color = Color.White.WithAlpha(1 - share);
}
