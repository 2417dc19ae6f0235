/*
 * Counts watched ads towards hero cards and lets the player claim them. The abstract panel builds
 * the strip, redraws it from the count task's record on enabling and on two notices, and leaves
 * the prizes to its two subclasses. A tap on the watch key goes through the AdShowCount to
 * CountTaskActions.CountPlay, a tap on a prize through Claim. The keys are made in Tree and hooked
 * up in Init, so the tree has to be built before Init is called.
 */
namespace ZovGame;

/// <summary>The strip on the draw page on which watched plays add up to heroes.</summary>
public abstract class AdHeroPanel(int task) : Component
{
    /// <summary>
    /// The distance from one prize to the next: 108 of key and 14 of gap. Strip also uses it to end
    /// the progress bar before the prizes.
    /// </summary>
    protected const float PrizeStep = 122;

    public required Bar Slider;
    public required Button WatchAdBtn;
    public required Text Text, LeftTimeText, Invitation;
    public required AdShowCount adShowCount;

    /// <summary>
    /// Looked up anew on each use, so a redraw sees the current record. It can be null, and ShowUI
    /// then leaves the strip as it was.
    /// </summary>
    protected RealCountTask? Record => DataModule.GetRealCountTask(task);

    protected override void WhenEnabled()
    {
        this.Listen(NoticeEnum.COUNTTASK_COUNTCHANGE, ShowUI);
        this.Listen(NoticeEnum.COUNTTASK_REWARD, ShowUI);
        ShowUI();
    }

    // The wait takes the line of the invitation.
    protected override void LateInFrame() => Invitation.Node.Active = LeftTimeText.Value == "";

    /// <summary>
    /// Adds a handler on each call, so a second call would make one tap ask for two plays.
    /// </summary>
    public virtual void Init() => WatchAdBtn.Clicked += Watch;

    public void ShowUI()
    {
        if (Record is not { } record) return;
        Slider.Show(record.C, record.FullCount());
        Text.Value = $"{record.C}/{record.FullCount()}";
        ShowStages(record);
    }

    protected abstract void ShowStages(RealCountTask record);

    protected Node Strip(params Button[] prizes)
    {
        WatchAdBtn = Skin.Key("ui_draw_watch", Lacquer.Leaf, At.Spot(Anchor.Left, 240, 100, x: 142), "watch_ad", 34);
        LeftTimeText = Skin.Label("", 30, At.Top(48, 20), DrawSkin.PaleWords, align: 0);
        Invitation = Skin.Label("ui_draw_plays", 30, At.Top(48, 20), DrawSkin.PaleWords, align: 0);
        Slider = Skin.Bar(Lacquer.Leaf, At.Bottom(38, 26));
        Text = Slider.Count;
        // Writes the countdown into LeftTimeText, which LateInFrame reads to hide the invitation.
        // Counter stays 0 here, so GoneForToday is false and the key opens only when the countdown
        // is over and a play is ready.
        var offer = new AdOffer
        {
            Key = WatchAdBtn,
            Wait = LeftTimeText,
            Reason = AdReason.GetGoldCard,
            Countdown = CountdownModule.EverydayGold,
            Period = ConfigInGame.EverydayGoldAdCount,
        };
        // Each prize adds one step to the inset of the progress part: 162 for one prize, 284 for
        // two.
        return new(GetType().Name, this, At.Fill(), offer, adShowCount = new() { reason = AdReason.GetGoldCard }, Skin.Glass(At.Fill(),
            [WatchAdBtn,
                new Node("Progress", At.Inset(284, 0, 40 + prizes.Length * PrizeStep), Invitation, LeftTimeText, Slider), .. prizes]));
    }

    /// <summary>
    /// Counts from the right edge: 0 gives x = -84, 1 gives x = -206.
    /// </summary>
    protected static Area PrizePlace(int fromRight) => At.Spot(Anchor.Right, 108, 108, x: -84 - fromRight * PrizeStep);

    protected void Claim(Button key, int stage, string reason)
    {
        // Refusal decides at the moment of the tap, so a prize key may stay tappable below its
        // threshold and explain itself with a tip.
        switch (CountTaskModule.Refusal(task, stage))
        {
            case CountTaskModule.NotReached: ZovFrame.ShowTips("TIPS", "gold_ad_not_enough"); break;
            case CountTaskModule.NoneLeftToday: ZovFrame.ShowTips("TIPS", "gold_ad_today_get"); break;
            default:
                ItemModule.NoteSource(UITools.GetTriggerPath(key.Node), reason);
                CountTaskActions.Claim(task, stage);
                break;
        }
    }

    void Watch()
    {
        // Without a record the play is still offered; only a full count turns it down.
        if (Record is { } record && record.C >= record.FullCount()) ZovFrame.ShowTips("TIPS", "gold_ad_enough");
        else adShowCount.Accept(Count);
    }

    static void Count()
    {
        AudioModule.Instance.Sound_Custom("task_stamp");
        CountTaskActions.CountPlay();
    }
}

/// <summary>The first strip of a player's life: one golden card.</summary>
public sealed class EverydayGoldHeroUI_f() : AdHeroPanel(CountTaskModule.FirstAdHero)
{
    public required Button GetGHeroBtn;
    public required Node CanGetPart;

    protected override Node Tree() => Strip(GetGHeroBtn = DrawSkin.Prize("ticket_hero", Lacquer.Sun, PrizePlace(0), out CanGetPart, out _));

    public override void Init()
    {
        base.Init();
        GetGHeroBtn.Clicked += () => Claim(GetGHeroBtn, 0, ItemGetReason.LOTTERY_GOLD_CARD_DAILY_FIRST);
    }

    /// <summary>
    /// The only stage needs the whole count, so the mark compares with FullCount and not with a
    /// stage's threshold.
    /// </summary>
    protected override void ShowStages(RealCountTask record) => CanGetPart.Active = record.C >= record.FullCount();
}

/// <summary>Every later strip: a purple card on the way, a golden one at the end.</summary>
public sealed class EverydayGoldHeroUI_n() : AdHeroPanel(CountTaskModule.DailyAdHeroes)
{
    /// <summary>
    /// These index DropCountNums and L and are also the stage sent with a claim, so they must keep
    /// the record's order.
    /// </summary>
    const int Purple = 0, Gold = 1;

    public required Button GetPHeroBtn, GetGHeroBtn;
    public required Node CanGetPPart, CanGetGPart, GotPPart, GotGPart;
    public required Text PurpleAt, GoldAt;

    protected override Node Tree()
    {
        GetPHeroBtn = DrawSkin.Prize("ticket_hero", Lacquer.Plum, PrizePlace(1), out CanGetPPart, out GotPPart);
        GetGHeroBtn = DrawSkin.Prize("ticket_hero", Lacquer.Sun, PrizePlace(0), out CanGetGPart, out GotGPart);
        // The labels become children of the prize keys, so both keys have to exist by now.
        PurpleAt = Threshold(GetPHeroBtn);
        GoldAt = Threshold(GetGHeroBtn);
        return Strip(GetPHeroBtn, GetGHeroBtn);
    }

    public override void Init()
    {
        base.Init();
        GetPHeroBtn.Clicked += () => Claim(GetPHeroBtn, Purple, ItemGetReason.LOTTERY_PURPLE_CARD_DAILY);
        GetGHeroBtn.Clicked += () => Claim(GetGHeroBtn, Gold, ItemGetReason.LOTTERY_GOLD_CARD_DAILY);
    }

    protected override void ShowStages(RealCountTask record)
    {
        Show(Purple, GetPHeroBtn, PurpleAt, CanGetPPart, GotPPart);
        Show(Gold, GetGHeroBtn, GoldAt, CanGetGPart, GotGPart);

        // With a threshold of 3, a count of 2 shows no mark, and a count of 3 shows the waiting
        // dot. Once L holds anything but 0 for the stage, the check replaces the dot and the key
        // stops answering.
        void Show(int stage, Button key, Text label, Node waits, Node taken)
        {
            int threshold = record.DropCountNums()[stage];
            label.Value = $"{threshold}";
            taken.Active = record.L[stage] != 0;
            waits.Active = record.C >= threshold && !taken.Active;
            key.Interactable = !taken.Active;
        }
    }

    static Text Threshold(Button prize)
    {
        var label = Skin.Title("", 32, At.Bottom(40, 0, 10), align: 1);
        label.Node.Parent = prize.Node;
        return label;
    }
}
