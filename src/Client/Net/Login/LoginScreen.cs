namespace ZovGame;

/// <summary>What the camera looks at while the login runs: the game's name and a line of progress.</summary>
[Template("Prefabs/ui/Home")]
public sealed class LoginScreen : Component
{
    public required Button TaptoStartButton;
    public required Text Text;

    protected override Node Tree() => new("Home", this, Plain.InWorld(order: 0,
        // It stays in the scene for good, so it may be wide but no higher than one view.
        new Node("Backdrop", At.Centre(9000, 2000), new RoundFill { Color = Plain.Night }),
        Plain.Wordmark(At.Centre(900, 260, 0, 220)),
        TaptoStartButton = new Button().On(At.Fill()),
        Text = new Text { Size = 44, Color = Plain.Paper }.On(At.Centre(960, 160, 0, -620))));
}
