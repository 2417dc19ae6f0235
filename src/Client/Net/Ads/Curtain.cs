namespace ZovGame;

/// <summary>The theatre's curtain over the whole game: it counts the play down and can be left at any time.</summary>
[Template(Path)]
public sealed class Curtain : Component
{
    public const string Path = "Prefabs/ui/Curtain";
    public const int Seconds = 18;

    public required Text Countdown;
    public required Button Leave;

    protected override Node Tree() => new("Curtain", this, new Node("Canvas", new Canvas(), Plain.Backdrop(Color.Hex(0x8E2440)),
        Plain.Label("ui_theatre_title", 96, Plain.Gold, At.Centre(960, 160, 0, 300)),
        Countdown = new Text { Size = 60, Color = Plain.Paper }.On(At.Centre(960, 120, 0, 120)),
        Leave = Plain.Key("login_quit", At.Spot(0.5f, 0, 420, 130, 0, 260))));

    /// <param name="end">Hears whether the play was watched to its end.</param>
    public void Play(Action<bool> end)
    {
        Leave.Clicked += () => end(false);
        Run(CountDown(end));
    }

    IEnumerator<Wait> CountDown(Action<bool> end)
    {
        for (int left = Seconds; left > 0; left--)
        {
            Countdown.Value = string.Format(LocalModule.Local("ui_theatre_left"), $"0:{left:00}");
            // In frames: a play that nobody can see, with the game minimised, stands still.
            yield return Wait.Frames(60);
        }
        end(true);
    }
}
