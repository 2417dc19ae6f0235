/*
 * Builds booth, stalls and countdown bar, and performs the play given to Open. Open hands the cues
 * to PlayDirector, passes its Amused on to Audience and starts CountDown, which moves drapes, bar
 * and fading through Show in each frame. The cues and the countdown count their frames separately,
 * so Seconds must leave room for the bow: its last cue is at 16.4, and the drapes begin to close
 * at 16.8. Taking the curtain down is left to whoever hears end.
 */
namespace ZovGame;

/// <summary>
/// The theatre over the whole game: a booth whose curtain opens on a play. It counts the play down and can be left at any time.
/// </summary>
[Template(Path)]
public sealed class Curtain : Component
{
    public const string Path = "Prefabs/ui/Curtain";
    public const int Seconds = 18;

    const float Width = 860, Height = 760, Unit = 600, Gathered = 0.13f, Fades = 0.25f;

    public required Group All;
    public required Image Backcloth;
    public required Node LeftDrape, RightDrape;
    public required PlayDirector PlayDirector;
    public required Audience Audience;
    public required Bar Countdown;
    public required Button Leave;

    protected override Node Tree() =>
        new("Curtain", this, new Node("Canvas", new Canvas { Order = 1 }, new ZovCanvusSettings(), All = new Group().On(At.Fill(),
            Wall.Night.On(At.Fill()),
            Skin.Rays(At.Centre(2200, 2200, 0, 200), Hues.PaleGold.Fade(0.2f)),
            new Node("Booth", At.Centre(Width, Height, 0, 130),
                new Node("Opening", At.Fill(), new Mask(),
                    Backcloth = new Image().On(At.Fill()),
                    Skin.Showcase((PlayDirector = new PlayDirector().On()).Node, Height / Unit, At.Centre(Width, Height, 0, 56)),
                    LeftDrape = Drape(0),
                    RightDrape = Drape(1)),
                Front(),
                Skin.Title("ui_theatre_title", 72, At.Centre(660, 100, 0, 500))),
            new Node("Stalls", new Area { AnchorMax = new(1, 0.5f), AnchorMin = default, OffsetMin = default, OffsetMax = new(0, -600) },
                Skin.Showcase((Audience = Template.Make<Audience>()).Node, 0.5f, At.Spot(Anchor.Top, 1400, 290, y: 46)),
                new Node("Dark", At.Fill(), new RoundFill { Color = Lacquer.Ink })),
            Countdown = Skin.Bar(Lacquer.Sun, At.Centre(760, 64, 0, -690)),
            Leave = Skin.Key("ui_theatre_leave", Lacquer.Plum, At.Centre(340, 104, 0, -830), size: 42))));

    /// <param name="end">Hears whether the play was watched to its end.</param>
    public void Open(Play play, Action<bool> end)
    {
        Backcloth.Sprite = Stage.Assets.Sprite("Theatre/" + play.Scene);
        Countdown.Count.Size = 36;
        Leave.Clicked += () => end(false);
        // Joined before Perform, so that a laugh in the very first cue is heard.
        PlayDirector.Amused += Audience.Laugh;
        PlayDirector.Perform(play);
        Run(CountDown(end));
    }

    /// <summary>
    /// Backcloth, drapes, booth and the puppets' pictures come from here, so it has to stay until
    /// the curtain goes.
    /// </summary>
    protected override void WhenDestroyed() => Stage.Assets.Find<Atlas>("Theatre")?.Unload();

    /// <summary>
    /// Side is 0 for the left edge and 1 for the right. Both drapes have their pivot on their left,
    /// so the right one needs a negative scale to reach inwards. At 440 each they overlap by 20 in
    /// an opening of 860.
    /// </summary>
    static Node Drape(float side) => new("Drape",
        new Area { AnchorMin = new(side, 0.5f), AnchorMax = new(side, 0.5f), Pivot = new(0, 0.5f), SizeDelta = new(440, 780) },
        new Image { Sprite = Stage.Current.Assets.Sprite("Theatre/drape") });

    /// <summary>Its picture has its pivot in the middle of the opening.</summary>
    static Image Front()
    {
        // Moved by as much as the pivot is off the centre: with a width of 1000 and PivotX at 480,
        // 20 to the right.
        var sprite = Stage.Current.Assets.Sprite("Theatre/booth");
        return Skin.Picture(sprite,
            At.Centre(sprite.Width, sprite.Height, sprite.Width / 2f - sprite.PivotX, sprite.PivotY - sprite.Height / 2f));
    }

    // In frames: a play that nobody can see, with the game minimised, stands still.
    IEnumerator<Wait> CountDown(Action<bool> end)
    {
        for (int frame = 0; frame < Seconds * Clock.FramesPerSecond; frame++)
        {
            var (gone, rest) = Math.DivRem(frame, Clock.FramesPerSecond);
            if (rest == 0) Countdown.Count.Value = string.Format(LocalModule.Local("ui_theatre_left"), $"0:{Seconds - gone:00}");
            Show(frame / 60f);
            yield return Wait.Frame;
        }
        end(true);
    }

    void Show(float second)
    {
        Countdown.Value = second / Seconds;
        All.Alpha = Math.Min(second, Seconds - second).Between(0, Fades);
        // One ramp less another: 0 until 0.4, 1 from 1.3 to 16.8, and 0 again from 17.55, before
        // the fade begins at 17.75. Fully open, a drape keeps 0.13 of its width, about 57.
        float open = Eases.InOut(second.Between(0.4f, 1.3f) - second.Between(Seconds - 1.2f, Seconds - 0.45f));
        float width = float.Lerp(1, Gathered, open);
        LeftDrape.Scale = new(width, 1, 1);
        RightDrape.Scale = new(-width, 1, 1);
    }
}
