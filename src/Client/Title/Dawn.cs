namespace ZovGame;

/// <summary>
/// The night of the logo scene, lifting. It also covers the main scene's first frame, which is drawn before there is a login screen.
/// </summary>
public sealed class Dawn : Component
{
    const float Seconds = 0.35f;

    public required ZovFade Night;

    protected override Node Tree() => new("Dawn", this, new Canvas(), new ZovCanvusSettings(),
        Night = new ZovFade().On(At.Fill(), new RoundFill { Color = Hues.Night, Catches = false }, ZovLogoManager.StillMark()));

    protected override void WhenStarted()
    {
        Night.Fade(Seconds, 0);
        After(Seconds, Node.Destroy, real: true);
    }
}
