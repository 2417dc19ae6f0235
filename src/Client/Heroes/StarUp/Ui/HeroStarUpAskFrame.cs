/*
 * Asks for a last confirmation of one star-up, with the hero's values before and after side by
 * side. Show passes on the action to run, while the heroes themselves come from HeroStarUpModule's
 * StarUpEventData, which has to be filled by then. OK runs the action but leaves the window open
 * out of view, until the AfterPlayUpHeroStarAnim notice hides it. Comparison also serves
 * HeroStarUpShowFrame.
 */
namespace ZovGame;

/// <summary>A hero as he is and as he would be with one more star.</summary>
[Template("Prefabs/ui/HeroStarUpAskFrame")]
public sealed class HeroStarUpAskFrame : Popup
{
    static readonly Vector3 OutOfView = new(-10_000);

    public required HeroDetailUI2 BeforeDetail, AfterDetail;
    public required TotalStrength Total;
    public required Button OKBtn, CancelBtn;

    protected override (string, string?)? Quip => ("linnet", "ui_starup_quip");

    protected override Node Tree() => Frame("ui_starup_confirm",
        Comparison(down: 0, out BeforeDetail, out AfterDetail),
        Total = TotalStrength.Make(At.Top(TotalStrength.Height, 0, 60)),
        Skin.Row(At.Top(124), 30,
            CancelBtn = Skin.Key("cancel", Lacquer.Sky, At.Centre(370, 124)),
            OKBtn = Skin.Key("ui_starup_tab", Lacquer.Sun, At.Centre(370, 124))));

    protected override void WhenEnabled() => this.Listen(NoticeEnum.AfterPlayUpHeroStarAnim, Hide);

    public static void Show(Action confirm) => ShowFrame(FrameEnum.HeroStarUpAskFrame, [confirm]);

    public override void Init(object[] objects)
    {
        // The action given to Show is read at index 1, not 0.
        var confirm = (Action)objects[1];
        var starUp = HeroStarUpModule.Instance.StarUpEventData;
        BeforeDetail.Init(starUp.beforeData);
        AfterDetail.Init(starUp.afterData);
        Total.Show(HeroModule.RosterAfter([(starUp.upStarHeroId, starUp.matidarr)]));
        CancelBtn.Clicked += Leave;
        OKBtn.Clicked += () =>
        {
            confirm();
            // It clears the view for the stage, and closes under the cover of the transition.
            Node.Position = OutOfView;
            // The window stays alive after the click, so the button must not run confirm again.
            OKBtn.Enabled = false;
        };
    }

    /// <summary>Before and after, side by side, with their level limits.</summary>
    public static Node Comparison(float down, out HeroDetailUI2 before, out HeroDetailUI2 after)
    {
        // Measured from the middle, so the two columns stand 460 from centre to centre.
        const float Apart = 230, Height = HeroDetailUI2.Height + HeroDetailUI2.Line;
        return new("Comparison", At.Top(Height, down),
            before = HeroDetailUI2.Make(At.Centre(HeroDetailUI2.Width, Height, x: -Apart), withMaxLv: true),
            HeroBreakThroughFrame.Arrow(y: 170),
            after = HeroDetailUI2.Make(At.Centre(HeroDetailUI2.Width, Height, x: Apart), withMaxLv: true, gain: true));
    }
}
