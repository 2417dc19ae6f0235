namespace ZovGame;

/// <summary>Deals the cards of a draw face down and lets the player turn them. All that they show is his already.</summary>
public abstract class CardsFrame : ZovFrame
{
    protected const float KeysY = 150, KeyHeight = 150;

    const float DealSeconds = 0.4f, DealGap = 0.1f, DealRest = 0.2f, FlySeconds = 0.5f, FarAway = 0.2f;
    /// <summary>The last card that was turned has the plinth for this long before new heroes are introduced.</summary>
    const float Applause = 0.9f;

    public required HeroCard[] HeroCards;
    public required Button BackBtn;
    public required Node StartPoint, EndPoint, DustEndPoint, FakeBtnGo;
    public required Spotlight Spotlight;
    public required Text Hint;

    /// <summary>The new heroes of this deal who have not been introduced yet, each once.</summary>
    readonly HashSet<int> strangers = [];
    Vector2[] EndPoses = [];
    Routine? applause;
    bool leaving;

    public List<ItemObj> itemList { get; private set; } = [];
    public int openNum { get; private set; }

    /// <summary>While it holds, new heroes wait for <see cref="IntroduceAll"/>.</summary>
    protected bool TurningAll { get; set; }

    protected override void WhenEnabled() => this.Listen(NoticeEnum.HERO_CARD_OPEN, () =>
    {
        // Whoever turns card after card would hit an introduction instead of the next one.
        applause?.Stop();
        openNum = HeroCards.Take(itemList.Count).Count(card => card.Open);
        ShowKeys();
    });

    public static void Show(FrameEnum kind, List<ItemObj> drops, List<int> newlist) => ShowFrame(kind, [drops, newlist]);

    public override void Init(object[] objects)
    {
        EndPoses = [.. HeroCards.Select(card => card.Node.Area!.Anchored)];
        foreach (var (slot, card) in HeroCards.Index())
        {
            card.FaceShown += () => Greet(itemList[slot]);
            card.FaceTapped += () => Describe(itemList[slot]);
        }
        Deal((List<ItemObj>)objects[1], (List<int>)objects[2]);
    }

    protected Node Table(HeroCard[] cards, float hintY, params ReadOnlySpan<Thing?> keys)
    {
        HeroCards = cards;
        return new(GetType().Name, this, At.Fill(), FrameClips.Ground(DrawSkin.Violet), FrameClips.Panel(
        [
            Spotlight = Template.Make<Spotlight>(),
            StartPoint = new("StartPoint", At.Spot(Anchor.Bottom, 0, 0, y: Spotlight.Floor + 100)),
            EndPoint = new("EndPoint", At.Spot(Anchor.Bottom, 0, 0, x: -216, y: -60)),
            DustEndPoint = new("DustEndPoint", At.Spot(Anchor.Bottom, 0, 0, x: 216, y: 1980)),
            Hint = Skin.Label("ui_draw_turn", 40, At.Spot(Anchor.Bottom, 900, 56, y: hintY)).Swaying(1.5f, 1.6f),
            .. cards, .. keys,
            FakeBtnGo = Skin.Catcher(At.Fill()).Node,
        ]));
    }

    protected void Deal(List<ItemObj> drops, List<int> newlist)
    {
        itemList = [.. drops.Take(HeroCards.Length)];
        strangers.Clear();
        strangers.UnionWith(itemList.Select(stack => stack.ID).Intersect(newlist));
        openNum = 0;
        leaving = TurningAll = FakeBtnGo.Active = false;
        foreach (var (slot, card) in HeroCards.Index())
        {
            card.SetClose();
            card.Node.Active = slot < itemList.Count;
            if (!card.Node.Active) continue;
            card.Init(itemList[slot].ID, itemList[slot].Value, newlist.Contains(itemList[slot].ID));
            Fly(card, StartPoint.Area!.Anchored, EndPoses[slot], fromSize: 0, toSize: 1, DealSeconds, slot * DealGap);
        }
        Spotlight.Deal();
        ShowKeys();
        After(itemList.Count * DealGap + DealRest, Dealt, real: true);
    }

    protected virtual void Dealt() { }

    /// <param name="done">Every card is turned and every new hero on his way to the player.</param>
    protected virtual void ShowKeys(bool done) => BackBtn.Interactable = done;

    protected void IntroduceAll()
    {
        TurningAll = false;
        foreach (var stack in itemList) Introduce(stack);
    }

    /// <summary>Heroes fly to their tab, dust to the purse.</summary>
    protected void FlyOut(float wait, Action then)
    {
        StopAll();
        leaving = FakeBtnGo.Active = true;
        ShowKeys();
        foreach (var card in HeroCards)
            Fly(card, card.Node.Area!.Anchored, (card.isEnemy ? DustEndPoint : EndPoint).Area!.Anchored,
                fromSize: 1, FarAway, FlySeconds, delay: 0);
        After(wait, then, real: true);
    }

    void ShowKeys()
    {
        Hint.Node.Active = openNum < itemList.Count;
        ShowKeys(!leaving && openNum >= itemList.Count && strangers.Count == 0);
    }

    void Greet(ItemObj stack)
    {
        var creature = CreatureData.Get(stack.ID);
        // When all are turned in a row, the best so far keeps the plinth.
        if (!TurningAll || Spotlight.RarityOf(creature) >= Spotlight.Shown) Spotlight.Present(creature, stack.Value);
        if (!TurningAll && !HeroCards.Any(card => card.Trembles)) applause = After(Applause, IntroduceTurned, real: true);
    }

    /// <summary>New heroes are about to introduce themselves.</summary>
    void Describe(ItemObj stack)
    {
        if (!strangers.Contains(stack.ID)) HeroBuyShowFrame.Show(stack.ID, level: 1, stack.Value);
    }

    void IntroduceTurned()
    {
        foreach (var (card, stack) in HeroCards.Zip(itemList))
            if (card.Open) Introduce(stack);
    }

    void Introduce(ItemObj stack)
    {
        if (!strangers.Remove(stack.ID)) return;
        HeroNewShowFrame.Queue(stack.ID, stack.Value);
        ShowKeys();
    }

    void Fly(HeroCard card, Vector2 from, Vector2 to, float fromSize, float toSize, float seconds, float delay)
    {
        Place(0);
        this.Tween(seconds, Place, Eases.OutQuad, delay: delay, real: true);

        void Place(float share)
        {
            card.Node.Area!.Anchored = Vector2.Lerp(from, to, share);
            card.Node.Scale = new(new Vector2(float.Lerp(fromSize, toSize, share)), 1);
            card.Node.Angle = 24 * Math.Sign(from.X - to.X + 1) * Eases.Hump(share);
        }
    }
}

/// <summary>The card of a single draw.</summary>
[Template("Prefabs/ui/GetOneCardFrame")]
public sealed class GetOneCardFrame : CardsFrame
{
    const float FlyOutSeconds = 0.4f;

    protected override Node Tree() => Table([HeroCard.Make(340, x: 0, y: 590)], hintY: 320,
        BackBtn = Skin.Key("ui_continue", Lacquer.Sun, At.Spot(Anchor.Bottom, 520, KeyHeight, y: KeysY), size: 56)
            .Marked(GuideStep.CardBack));

    public override void Init(object[] objects)
    {
        base.Init(objects);
        BackBtn.Clicked += () => FlyOut(FlyOutSeconds, Leave);
    }

    void Leave()
    {
        Hide();
        GameController.Instance.TakeInNewcomers();
    }
}

/// <summary>The cards of a draw of ten, which can be bought again on the spot.</summary>
[Template("Prefabs/ui/GetTenCardFrame")]
public sealed class GetTenCardFrame : CardsFrame
{
    const int Columns = 5;
    const float FlyOutSeconds = 0.6f, TurnGap = 0.2f, LookSeconds = 1.5f;
    /// <summary>
    /// Whoever taps his way through the cards and the heroes' pages does so in the middle. The offer of ten more stands aside from it,
    /// so that one tap too many leaves, and buys nothing.
    /// </summary>
    const float MiddleWidth = 460, OfferWidth = 228, OfferX = 384, BesideOffer = 744, BesideOfferX = -126;

    public required Button AutoOpenBtn, RebuyBtn;
    public required Text diaNumText;

    bool bRestartBtn;

    static int Cost => Con.Int(Con.TenPayCostID);

    protected override Node Tree() => Table(
        [.. Enumerable.Range(0, LotteryModule.Ten).Select(slot =>
            HeroCard.Make(180, x: (slot % Columns - 2) * 204, y: 720 - slot / Columns * 272))],
        hintY: 280,
        BackBtn = Skin.Key("ui_continue", Lacquer.Sky, At.Spot(Anchor.Bottom, MiddleWidth, KeyHeight, y: KeysY), size: 52),
        AutoOpenBtn = Skin.Key("ui_draw_open_all", Lacquer.Sun, At.Spot(Anchor.Bottom, MiddleWidth, KeyHeight, y: KeysY), size: 52),
        RebuyBtn = DrawSkin.PriceKey("ui_draw_again", Lacquer.Sun,
            At.Spot(Anchor.Bottom, OfferWidth, KeyHeight, x: OfferX, y: KeysY), out diaNumText));

    public override void Init(object[] objects)
    {
        AutoOpenBtn.Interactable = false;
        base.Init(objects);
        BackBtn.Clicked += () => FlyOut(FlyOutSeconds, Hide);
        AutoOpenBtn.Clicked += () => Run(TurnAll());
        RebuyBtn.Clicked += Rebuy;
    }

    protected override void Dealt() => AutoOpenBtn.Interactable = true;

    protected override void ShowKeys(bool done)
    {
        base.ShowKeys(done);
        bool turned = openNum >= itemList.Count, canRepeat = CostTool.CostCanAfford(Cost);
        AutoOpenBtn.Node.Active = !TurningAll && !turned;
        RebuyBtn.Node.Active = done && canRepeat;
        diaNumText.Value = CostTool.CostString(Cost);
        BackBtn.Node.Active = turned;
        // A key that is left alone takes the middle.
        BackBtn.Node.Area!.Anchored = new(canRepeat ? BesideOfferX : 0, KeysY);
        BackBtn.Node.Area.Width = canRepeat ? BesideOffer : MiddleWidth;
    }

    IEnumerator<Wait> TurnAll()
    {
        TurningAll = true;
        foreach (var (card, stack) in HeroCards.Zip(itemList).Where(slot => !slot.First.Open))
        {
            card.OpenCard(stack.ID, stack.Value);
            yield return Wait.RealSeconds(TurnGap);
        }
        yield return Wait.RealSeconds(LookSeconds);
        IntroduceAll();
    }

    void Rebuy()
    {
        if (bRestartBtn) return;
        if (!CostTool.CostCanAfford(Cost)) DrawSkin.OfferStore();
        else if (HeroModule.Instance.HeroListOverMax()) DrawSkin.SayListIsFull();
        else
        {
            bRestartBtn = true;
            FlyOut(FlyOutSeconds, DrawAgain);
        }
    }

    /// <summary>The table is empty by now, so whatever brings no cards closes it.</summary>
    void DrawAgain()
    {
        LotteryModule.NoteSource(RebuyBtn, ItemGetReason.LOTTERY_10_AGAIN);
        LotteryModule.Instance.DrawHeroes(DrawIndex.TenHeroes, DealAgain, failed: Hide, listFull: Hide, tooPoor: Hide);
    }

    void DealAgain(int lotteryIndex, List<ItemObj> drops, List<int> newlist)
    {
        if (!this.Exists())
        {
            Show(FrameEnum.GetTenCardFrame, drops, newlist);
            return;
        }
        bRestartBtn = AutoOpenBtn.Interactable = false;
        Deal(drops, newlist);
    }
}
