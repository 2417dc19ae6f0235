/*
 * Runs one daily challenge from opening to fight. Init has the subclass fix today's fight, draws
 * the opponents, then wires the keys through SetPage, which also stores the page's row that the
 * later handlers read. A press on the fight key goes to the subclass's Enter while tries are left,
 * otherwise to the offer of an extra try, otherwise to a tip. Subclasses supply the mode, the
 * prizes, the fight data and the way in, and build their tree with Challenge, which assigns the
 * nodes and keys that the other methods use.
 */
namespace ZovGame;

/// <summary>
/// A daily challenge: today's opponents in front of their own wanted poster, what they pay, the tries left and the way into the fight.
/// </summary>
public abstract class ChallengePage : TriesPage
{
    /// <summary>These two items stand for boxes and for batteries of any kind.</summary>
    const int Boxes = 3002, Batteries = 3003;
    /// <summary>
    /// A prize can carry the Battery id, but no preview key stands for it: KindOfPrize turns it
    /// into Batteries first.
    /// </summary>
    const int Dust = ItemTools.ID_Dust, Battery = 5000, Egg = ItemTools.ID_Egg;
    const int LargestGang = 4;
    const float PaperUp = 196, PaperHeight = 470;

    public required Image TaskIcon;
    public required Text TargetText;
    public required Node Gang;
    public required Button FightBtn, CoinBtn, DiaBtn, FBtn, BoxBtn, BBtn, EggBtn;

    /// <summary>
    /// Null until SetFsInfo runs, so ShowGang and Enter rely on Init having made that call first.
    /// </summary>
    protected SpTaskItemData data = null!;
    protected FightStruct fs = null!;

    /// <summary>
    /// Filled by SetPage. Fight and Report read it without a null check, so neither may run
    /// earlier.
    /// </summary>
    SpTaskUIData? cachedUIData;

    protected abstract ChallengeMode Mode { get; }
    /// <summary>The items that its damage tiers can give.</summary>
    protected abstract IEnumerable<Xint> Prizes { get; }

    (Button Key, int Item)[] Previews =>
        [(CoinBtn, ItemTools.ID_Gold), (DiaBtn, ItemTools.ID_Diamond), (FBtn, Dust), (BoxBtn, Boxes), (BBtn, Batteries), (EggBtn, Egg)];

    /// <summary>
    /// The order matters: ShowGang reads the data and fs that SetFsInfo fills, and Report reads the
    /// row that SetPage stores.
    /// </summary>
    public override void Init(object[] objects)
    {
        SetFsInfo();
        ShowGang();
        SetPage((int)objects[1]);
        Report(Mode.Entered, $"{Mode.Window}/Init");
    }

    /// <summary>
    /// Worked out anew on each call, so after midnight it can differ from the opponent already
    /// built into fs.
    /// </summary>
    public int GetBossID() => Mode.OpponentToday;

    public override void SetPage(int pageIndex)
    {
        cachedUIData = SpTaskUIData.Get(pageIndex);
        base.SetPage(pageIndex);
        FightBtn.Clicked += Fight;
        // Reduces the prizes of all tiers to the kinds that have a preview key. If the tiers pay
        // 5000 and some box, the set holds 3003 and 3002, and only the battery and box keys are
        // shown.
        var paid = Prizes.Select(prize => KindOfPrize(prize)).ToHashSet();
        foreach (var (key, item) in Previews)
        {
            key.Node.Active = paid.Contains(item);
            key.Clicked += () => ItemFrame.Show(item);
        }
    }

    /// <summary>
    /// SetPage adds its handlers with +=, so one left over from an earlier page would run again
    /// beside the new one on every press.
    /// </summary>
    public override void ClearPage()
    {
        base.ClearPage();
        FightBtn.Forget();
        foreach (var (key, _) in Previews) key.Forget();
    }

    public bool CheckTaskCount() => Counters.GetCount(Mode.Extra.Tries) > 0;

    /// <summary>
    /// An index of 0 means that the page has no counter for extra tries, so it is tested before any
    /// count is read.
    /// </summary>
    public bool CheckAdCountMoreThan0(SpTaskUIData uidata) =>
        uidata.AdCountLimitIndex != 0 && Counters.GetCount(uidata.AdCountLimitIndex) > 0;

    /// <summary>
    /// The trigger path and the page's row are taken at the press, because the callback runs only
    /// once the try is granted and the page's state may have changed by then.
    /// </summary>
    public void AddTimeBtnHandler()
    {
        if (cachedUIData is not { } uidata) return;
        string trigger = UITools.GetTriggerPath(AddTimeBtn.Node);
        Mode.Extra.Ask(uidata, Mode.Offer, () =>
        {
            AnnounceTry(uidata.DayCountLimitIndex);
            Report(Mode.TryAdded, trigger);
        });
    }

    /// <summary>Fixes today's <see cref="data"/> and <see cref="fs"/>, which stay although midnight passes.</summary>
    protected abstract void SetFsInfo();

    /// <summary>
    /// Fight calls this only while a try is left. The fight starts from the stored data and fs.
    /// </summary>
    protected abstract void Enter();

    /// <summary>
    /// Draws at most four opponents: of a troop of six the first four appear, while fs still holds
    /// all six for the fight.
    /// </summary>
    protected virtual void ShowGang()
    {
        TaskIcon.Sprite = Art.Picture(data.Images[0]);
        TargetText.Value = data.Texts[0];
        foreach (int creature in fs.GetSingleEnimy().Take(LargestGang)) Residents.Fitted(creature, At.Centre(220, 270)).Node.Parent = Gang;
    }

    /// <summary>
    /// The plus key gets its handler only where the page's counter is the one that a granted try
    /// uses up. On other pages it stays without one from here.
    /// </summary>
    protected override void SetAddTimeBtn(SpTaskUIData uidata)
    {
        if (uidata.AdCountLimitIndex != Mode.Extra.Plays) return;
        AddRedPoint.UpdatePath(Mode.Extra.PlusRedPath);
        AddTimeBtn.Clicked += AddTimeBtnHandler;
    }

    /// <param name="lawn">What the opponents stand on.</param>
    /// <param name="extras">They lie over everything else.</param>
    protected Node Challenge(Wall wall, Lacquer lawn, string titleKey, string sentence,
        params ReadOnlySpan<Thing?> extras) => Frame(wall, titleKey,
    [
        new Node("Lawn", At.Bottom(PaperUp + PaperHeight + 700, -560, -260),
            new RoundFill { Color = lawn.Face, Radius = 520, Line = 6, LineColor = lawn.Lip, Catches = false }),
        new Node("Scene", At.Inset(bottom: PaperUp + PaperHeight), Poster(), Gang = Skin.Row(At.Bottom(270, 40), 16)),
        Skin.Paper(At.Bottom(PaperHeight, PaperUp, 36),
            Skin.Words(sentence, 36, At.Top(104, 24, 44)),
            Skin.Row(At.Top(128, 148), 28,
                CoinBtn = Preview(ItemTools.ID_Gold),
                DiaBtn = Preview(ItemTools.ID_Diamond),
                EggBtn = Preview(Egg),
                FBtn = Preview(Dust),
                BoxBtn = Preview(Boxes),
                BBtn = Preview(Batteries)),
            Tries(At.Bottom(110, 52, 44))),
        BackBtn = Skin.BackKey(),
        FightBtn = Skin.Key("FIGHT", Lacquer.Sun, At.Spot(Anchor.Bottom, 520, 128, y: 104), "fight", 60),
        .. extras,
    ]);

    /// <summary>
    /// The item must have a row with at least one icon, or building the tree throws.
    /// </summary>
    static Button Preview(int item) => Skin.Key(Lacquer.Sand, At.Centre(128, 128),
        Skin.Picture(Art.Picture(ItemTools.KindOf(item)!.IconArray[0]), At.Inset(16, 10, 16, 22)));

    /// <summary>
    /// Examples: 5000 becomes 3003, any item of the box kind becomes 3002, and gold stays gold and
    /// so matches the coin key.
    /// </summary>
    static int KindOfPrize(int item) => item == Battery ? Batteries : ItemTools.GetIDEnum(item) == ItemData.ItemEnum.Box ? Boxes : item;

    Node Poster() => new(nameof(Poster), At.Spot(Anchor.Centre, 0, 0, y: 460), new Sway { Degrees = 1.2f, Period = 5 },
        new Image { Sprite = Art.Picture("Images/explore/wanted"), Catches = false }.On(At.Centre(840, 660, y: -300),
            Skin.Label("ui_wanted", 76, At.Top(96, 56, 70), Lacquer.Coral.Lip),
            TaskIcon = new Image { Catches = false }.On(At.Spot(Anchor.Top, 720, 360, y: -338),
                new RoundFill { Color = Color.None, Radius = 6, Line = 8, Catches = false }.On(At.Fill(3))),
            TargetText = Skin.Label("", 50, At.Top(76, 528, 70))));

    /// <summary>
    /// With 2 tries left it enters. With 0 tries and 1 extra on offer it asks for that one, and the
    /// player presses again once it is granted. With neither it shows the tip.
    /// </summary>
    void Fight()
    {
        if (CheckTaskCount()) Enter();
        else if (CheckAdCountMoreThan0(cachedUIData!)) AddTimeBtnHandler();
        else ShowTips("TIPS", "no_challenge_times");
    }

    /// <summary>
    /// A page without a daily counter reports 0 tries rather than looking up counter 0.
    /// </summary>
    void Report(EventReport.EventEnum what, string trigger)
    {
        int counter = cachedUIData!.DayCountLimitIndex;
        AnalyticsModule.Instance.ReportEvent(what, trigger, Mode.TriesProperty, counter == 0 ? 0 : Counters.GetCount(counter));
    }
}
