namespace ZovGame;

/// <summary>What the camera looks at while the login runs: the title picture, high above the map, and how far the login has come.</summary>
[Template(ConfigInGame.HomeLogoPrefab)]
public sealed class LoginScreen : Component
{
    public required Button TaptoStartButton;
    public required Text Text;
    public required Bar Progress;
    public required VersionText Version;

    double shown;

    protected override Node Tree() => new("Home", this,
        Template.Make<TitleSky>(),
        new Node("Hill", Template.Make<Parade>()) { Position = new(0, -0.52f, 0) },
        new Node("Name", Template.Make<Wordmark>(),
            ViewFit.Canvas(0, Skin.Title("ui_tagline", 56, At.Centre(960, 80, 0, -74))))
        { Position = new(0, 1.4f, 0) },
        new Node("Foot", ViewFit.Canvas(0,
            Progress = Skin.Bar(Lacquer.Sun, At.Centre(720, 44, 0, 196)),
            Text = Skin.Words("", 34, At.Centre(960, 90, 0, 126)),
            Version = new VersionText().On(At.Centre(400, 40, 0, 30), new Text { Size = 26, Color = Hues.Dusk })))
        { Position = new(0, -2.49f, 0) },
        ViewFit.Canvas(0, TaptoStartButton = new Button().On(At.Fill())));

    protected override void WhenStarted()
    {
        shown = Clock.Real;
        Version.UpdateUI();
    }

    protected override void EachFrame()
    {
        float reached = (float)LoginProcessModule.Instance.State.process / (int)LoginProcess.Finish;
        // Mostly the login is over before the logo is: the bar takes a second all the same.
        Progress.Value = Math.Min(reached, (float)(Clock.Real - shown));
    }

    /// <summary>Once the camera has left for good it stops moving and frees its pictures.</summary>
    public void Retire()
    {
        Node.Active = false;
        Stage.Assets.Find<Atlas>("Title")?.Unload();
    }
}
