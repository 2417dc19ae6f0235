namespace ZovGame;

/// <summary>
/// The night of the logo scene, lifting. It also covers the main scene's first frame, which is drawn before there is a login screen.
/// </summary>
public sealed class Dawn : Component
{
    const float Seconds = 0.35f;

    public required RoundFill Night;

    protected override Node Tree() => new("Dawn", this, new Canvas(),
        Night = new RoundFill { Color = Hues.Night, Catches = false }.On(At.Fill()));

    protected override void WhenStarted()
    {
        Night.CrossFade(0, Seconds);
        After(Seconds, Node.Destroy, real: true);
    }
}
