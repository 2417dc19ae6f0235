/*
 * Lets the player take one of two heroes once the guarantee's count is full. Init reads the task
 * and sets up one of three states: already taken, still counting, or ready to choose. A choice
 * goes through Offer to DrawActions.PickGuaranteed, and the popup closes on the SSR_CHOOSEN
 * notice, not on the tap itself.
 */
namespace ZovGame;

/// <summary>The two heroes of the guarantee, of whom the player takes one when its bar is full.</summary>
[Template("Prefabs/ui/LotteryPickAresChloe")]
public sealed class LotteryPickAresChloe : Popup
{
    public const int LeftHero = 6014, RightHero = 6036;

    /// <summary>
    /// Each drop belongs to the hero of the same side, and Init pairs them with the keys; change a
    /// hero and its drop together.
    /// </summary>
    const int LeftDrop = 30002, RightDrop = 30003, Star = 6;

    public required Button Get30002Btn, Get30003Btn, LHeroBtn, RHeroBtn;
    public required Text Progress;

    public Text Title => title;
    public Button BackBtn => Cross;

    static RealCountTask? Guarantee => DataModule.GetRealCountTask(CountTaskModule.HeroGuarantee);

    protected override Node Tree() => Frame("ui_draw_pick",
        Vitrine.Of(560, 0, new("Heroes", At.Fill(), LHeroBtn = Candidate(LeftHero, x: -208), RHeroBtn = Candidate(RightHero, x: 208))),
        Progress = Skin.Paragraph("", 36),
        Skin.Row(At.Top(130), 56,
            Get30002Btn = Skin.Key("ui_draw_choose", Lacquer.Sun, At.Centre(360, 130)),
            Get30003Btn = Skin.Key("ui_draw_choose", Lacquer.Sun, At.Centre(360, 130))));

    protected override void WhenEnabled() => this.Listen(NoticeEnum.SSR_CHOOSEN, Hide);

    public static void Show() => ShowFrame(FrameEnum.LotteryPickAresChloe);

    /// <summary>
    /// Uses the same Star as Candidate, so that the preview and the picture in the popup agree.
    /// </summary>
    public static void Preview(int creature) => HeroBuyShowFrame.Show(creature, level: 1, Star);

    public override void Init(object[] objects)
    {
        LHeroBtn.Clicked += () => Preview(LeftHero);
        RHeroBtn.Clicked += () => Preview(RightHero);
        // Matches when there is no task, when L is empty or when its first entry is not 0; the
        // hero then counts as taken and both keys vanish.
        if (Guarantee is not { L: [0, ..] } task)
        {
            Title.Value = StringConfig.ChosenOneHero;
            Progress.Value = StringConfig._99Got;
            Get30002Btn.Node.Active = Get30003Btn.Node.Active = false;
            return;
        }
        // With a full count of 50 and C at 47, 3 are missing. C may pass the full count; a result
        // of 0 or less means ready.
        int missing = task.FullCount() - task.C;
        Progress.Value = missing > 0 ? string.Format(LocalModule.Local("ui_draw_pick_missing{0}"), missing) : "ui_draw_pick_ready";
        Offer(Get30002Btn, LeftDrop, missing <= 0);
        Offer(Get30003Btn, RightDrop, missing <= 0);
    }

    public void MoreTips() => ShowTips(StringConfig.Tips, StringConfig.LotteryMore);

    static Button Candidate(int creature, float x)
    {
        var row = CreatureData.Get(creature);
        var stars = StarParentUI.Make(At.Bottom(44, 22), 44);
        stars.StarByLv(row.MaxStar, Star);
        return Skin.Catcher(At.Centre(400, 560, x), Skin.Click(),
            Skin.Figure(row, At.Centre(300, 360, y: 40)).Facing(left: x > 0), Skin.Title(row.Name, 50, At.Bottom(64, 68, 20)), stars);
    }

    /// <summary>
    /// A key that is not due stays clickable in grey, and its tap explains the rule instead of
    /// picking.
    /// </summary>
    void Offer(Button key, int drop, bool due)
    {
        ColorTools.SetGray(key.Node, !due);
        if (!due) Skin.Paint(key, Lacquer.Off);
        key.Clicked += due ? Pick : MoreTips;

        void Pick()
        {
            ItemModule.NoteSource(UITools.GetTriggerPath(key.Node), ItemGetReason.LOTTERY_90X);
            DrawActions.PickGuaranteed(drop);
        }
    }
}
