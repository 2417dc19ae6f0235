/*
 * Shows what is left of the rewards without plays, in two ways. The popup works out the remaining
 * days once, when it opens, while the component NoAdUI writes its count when created and again at
 * each FREE_ADNUM notice.
 */
namespace ZovGame;

/// <summary>Tells for how many more days the rewards of plays come without the plays.</summary>
[Template("Prefabs/ui/NoAdFrame")]
public sealed class NoAdFrame : Popup
{
    public required Button OKBtn;
    public required Text LeftDayText;

    protected override (string, string)? Quip => ("merino", "ui_noads_quip");

    protected override Node Tree() => Frame("ui_noads_title",
        new RoundFill { Color = Hues.Night, Radius = 32, Line = 5 }.On(At.Top(400, 0, 48), new Mask { Radius = 32 },
            Skin.Rays(At.Centre(820, 820, y: 40), Hues.Mist.Fade(0.35f)),
            Skin.Picture(Art.Picture("Images/store/quiet"), At.Centre(250, 250, y: 44)).Swaying(),
            LeftDayText = Skin.Title("", 58, At.Bottom(84, 18, 30))),
        Skin.Paragraph("ui_noads_text", 38),
        OKBtn = Skin.Key("got_it", Lacquer.Sun, At.Top(124, 0, 260)));

    public override void Init(object[] objects)
    {
        OKBtn.Clicked += Hide;
        // SkipAdTime is the day on which the time ends, on the same scale as Days: an end at 130
        // on day 100 reads as 30.
        LeftDayText.Value = string.Format(LocalModule.Local("last{0}days"), DataModule.SkipAdTime - TimeModule.Instance.Days);
    }
}

/// <summary>Makes the text on its node tell how many vouchers for plays are left.</summary>
public sealed class NoAdUI : Component
{
    Text text = null!;

    protected override void WhenCreated()
    {
        // The node must already carry a Text. The first count is written here because the notice
        // only tells of later changes.
        text = Node.Get<Text>()!;
        OnHandler();
    }

    protected override void WhenEnabled() => this.Listen(NoticeEnum.FREE_ADNUM, OnHandler);

    public void OnHandler() => text.Value = string.Format(LocalModule.Local("voucher_left{0}"), DataModule.FreeAd);
}
