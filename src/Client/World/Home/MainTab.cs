/*
 * Makes a tab for the bottom bar and moves it between its low and its risen look. Changed runs
 * Switch, which tweens Pose from one look to the other and restyles the word at once; WhenEnabled
 * skips the motion and sets the look that IsOn asks for. Both stop the tween in rising first, so
 * that two of them do not fight over the same nodes.
 */
namespace ZovGame;

/// <summary>One tab of the bottom bar. Chosen, it rises out of the bar and its sign jumps up.</summary>
public sealed class MainTab : ToggleEx
{
    const float Places = 5;

    public required Image Icon;
    public required Text Word;

    Routine? rising;

    protected override Node Tree() => new("Tab", this, At.Fill(), new Image(), new ButtonSound { PressDownEventKey = "ui_tab" },
        Mark = new Node("Mark", At.Inset(4, -34, 4, -90), new Plate { Lacquer = Lacquer.Plum, Radius = 36 }),
        Icon = Skin.Picture(null, At.Spot(Anchor.Top, 100, 100, y: -66)),
        Word = Skin.Label("", 31, At.Bottom(56, 30, 14)));

    protected override void WhenCreated() => Changed += Switch;

    protected override void WhenEnabled()
    {
        base.WhenEnabled();
        rising?.Stop();
        Pose(IsOn ? 1 : 0);
        Restyle();
    }

    /// <summary>The tab in one of the places, from 0.</summary>
    public static MainTab Make(int place, string icon, string key, string? redPath = null)
    {
        var tab = Template.Make<MainTab>();
        // Place 3 spans 0.6 to 0.8 of the parent's width, so Places has to equal the number of
        // tabs in the bar.
        tab.Node.Area!.AnchorMin = new(place / Places, 0);
        tab.Node.Area.AnchorMax = new((place + 1) / Places, 1);
        tab.Icon.Sprite = Art.Icon(icon);
        tab.Word.Value = key;
        tab.ShowsState = false;
        if (redPath != null) tab.Icon.WithDot(redPath);
        return tab;
    }

    void Switch(bool on)
    {
        rising?.Stop();
        rising = this.Tween(on ? 0.26f : 0.1f, share => Pose(on ? share : 1 - share), on ? Eases.OutBack : null, real: true);
        Restyle();
    }

    /// <summary>
    /// At 0 the mark is at -66 and the icon at scale 1; at 1 they are at -28 and 1.36. OutBack runs
    /// past 1 before it settles, and nothing clamps it here, so the tab overshoots a little.
    /// </summary>
    void Pose(float risen)
    {
        Mark!.Area!.Anchored = new(0, float.Lerp(-66, -28, risen));
        Icon.Node.Scale = new(new Vector2(1 + 0.36f * risen), 1);
        Icon.Node.Area!.Anchored = new(0, -66 + 18 * risen);
    }

    void Restyle()
    {
        Word.Lettering = IsOn ? Lettering.Edged : Lettering.Display;
        Word.Size = IsOn ? 37 : 31;
        Word.Color = IsOn ? Color.White : Hues.Mist;
    }
}
