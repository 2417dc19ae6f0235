/*
 * Draws a resonance slot in two forms, a small log for the list and a large card, both on top of
 * ResonanceSlot. Each builds one display per state up front, and UpdateUI switches them by
 * spaceState, so a change of state builds nothing new. The log has a single button that picks the
 * handler by state, while the card has a button for each state, wired straight to its handler.
 * ResonanceSpaceVirtual lets the list hand an index to the small form.
 */
using static ZovGame.ResonanceSpaceState;

namespace ZovGame;

/// <summary>One slot in the list of the resonance.</summary>
public sealed class ResonanceSpaceVirtual : Component, VirtualListItem
{
    public required ResonanceSpaceMini space;

    public static ResonanceSpaceVirtual Make()
    {
        var space = ResonanceSpaceMini.Make();
        // The list item joins the slot's own node, so both live and move as one.
        return space.Node.Add(new ResonanceSpaceVirtual { space = space });
    }

    public void Init(int index) => space.Init(index);
}

/// <summary>A slot as a log by the fire: locked, free, waiting, or with a hero on it.</summary>
public sealed class ResonanceSpaceMini : ResonanceSlot
{
    /// <summary>
    /// Lift is the shared vertical offset: the hero sits at 26, the sign's disc at 26 + 8 = 34 and
    /// the plus plate at 26 + 12 = 38, so changing it moves them together.
    /// </summary>
    const float Seat = 156, Lift = 26;

    public required Button Btn;
    public required Node LockDisplays, WaitDisplays, AddDisplays, ResonanceDisplays;
    public required ItemHero itemHero;
    public required Image LogImage;
    public required Text Opens;

    public static ResonanceSpaceMini Make()
    {
        // These three are made first because each is both a field, filled later, and a child of
        // one of the displays below.
        var hero = ItemHero.Make(At.Centre(Seat, Seat, y: Lift));
        var coolDown = ResonanceCoolDown.Make(OnLog());
        var opens = Skin.Title("", 28, OnLog());
        var slot = new ResonanceSpaceMini
        {
            Btn = new(),
            LogImage = Campfire.Log(At.Bottom(90)),
            itemHero = hero,
            resonanceCoolDown = coolDown,
            Opens = opens,
            LockDisplays = Sign("lock", opens),
            WaitDisplays = Sign("clock", coolDown),
            AddDisplays = new("plus", At.Fill(), Invitation(), Skin.Title("ui_resonance_free", 28, OnLog())),
            ResonanceDisplays = new("Hero", At.Fill(), Skin.Glow(At.Centre(300, 280, y: Lift), Hues.PaleGold.Fade(0.7f)), hero),
        };
        return slot.On(At.Centre(240, 236), new Image(), slot.Btn, Skin.Click(),
            slot.LogImage, slot.LockDisplays, slot.WaitDisplays, slot.AddDisplays, slot.ResonanceDisplays);

        // The opening level, the countdown and the free label all take this same spot; they don't
        // overlap because only the display of the current state is active.
        static Area OnLog() => At.Spot(Anchor.Bottom, 176, 44, x: -18, y: 44);

        static Plate Invitation() => new Plate { Lacquer = Lacquer.Leaf, Radius = 52, Lip = 8, Catches = false }
            .On(At.Centre(104, 104, y: Lift + 12), new Sway(), Skin.Icon("plus", At.Inset(24, 20, 24, 28)));
    }

    /// <summary>A sign in a disc, above what is written on the log.</summary>
    public static Node Sign(string icon, Thing? words = null) => new(icon, At.Fill(),
        new RoundFill { Color = Hues.Dusk, Radius = 99, Line = 5, Catches = false }
            .On(At.Centre(116, 116, y: Lift + 8), Skin.Icon(icon, At.Fill(24))),
        words);

    protected override void WhenCreated() => Btn.Clicked += OnBtnClick;

    protected override void UpdateUI()
    {
        LockDisplays.Active = spaceState == LOCK;
        WaitDisplays.Active = spaceState == WAIT;
        AddDisplays.Active = spaceState == ADD;
        ResonanceDisplays.Active = spaceState == RESONANCE;
        LogImage.Color = spaceState == LOCK ? Hues.Mist.Mix(Hues.Night, 0.25f) : Color.White;
        // The row holds the last level at which the slot is still closed, so a row level of 20
        // reads as 21 here, while the tip for a tap says after 20. It is written in every state
        // but seen only under the lock.
        Opens.Value = Words("LEVEL {0}", ResonanceCrystal.Get(Space.id).level + 1);
    }

    protected override void ShowHero(RealHeroData hero) => itemHero.Init(hero, isFightState: true);

    /// <summary>
    /// If the saved state differs from the drawn one, the tap only redraws, so nobody pays or
    /// cancels on the strength of an outdated picture; the next tap acts on the new state.
    /// </summary>
    void OnBtnClick()
    {
        // On a slow line the slot has changed before its view hears of it.
        if (Space.state != spaceState) Init(indexSpace);
        else if (spaceState == LOCK) HandleClickLockState();
        else if (spaceState == ADD) HandleClickAddState();
        else if (spaceState == WAIT) HandleClickWaitState();
        else HandleClickResonanceState();
    }
}

/// <summary>A slot as a large card, with a button for each state. The page uses the small <see cref="ResonanceSpaceMini"/>.</summary>
[Template("Prefabs/ui/HeroResonanceSpace")]
public sealed class HeroResonanceSpace : ResonanceSlot
{
    public required Button heroItemBtn, targetLock, targetWait, targetAdd;

    protected override Node Tree()
    {
        heroItemBtn = HeroItem.Make().InitForBtn();
        // Starts hidden, since UpdateUI can switch this button on but doesn't switch it off.
        heroItemBtn.Node.Active = false;
        // The required fields are filled while the tree is built, so they are ready when
        // WhenCreated wires the clicks.
        return new(nameof(HeroResonanceSpace), this, Card.Place(Card.Width), heroItemBtn,
            targetLock = Cover("lock"),
            targetWait = Cover("clock", resonanceCoolDown = ResonanceCoolDown.Make(At.Bottom(44, 22))),
            targetAdd = Cover("plus"));

        static Button Cover(string icon, Thing? words = null) =>
            new Button().On(At.Fill(), Skin.Click(), Skin.Well(At.Fill()), ResonanceSpaceMini.Sign(icon, words));
    }

    protected override void WhenCreated()
    {
        targetLock.Clicked += HandleClickLockState;
        targetWait.Clicked += HandleClickWaitState;
        targetAdd.Clicked += HandleClickAddState;
        heroItemBtn.Clicked += OnHeroClick;
    }

    protected override void UpdateUI()
    {
        targetLock.Node.Active = spaceState == LOCK;
        targetWait.Node.Active = spaceState == WAIT;
        targetAdd.Node.Active = spaceState == ADD;
        // The OR keeps the button active once it has been shown, whatever state follows, which is
        // why OnHeroClick tests the state itself.
        heroItemBtn.Node.Active |= spaceState == RESONANCE;
    }

    /// <summary>
    /// The item and its button share one node, so the item is found through the button.
    /// </summary>
    protected override void ShowHero(RealHeroData hero) => heroItemBtn.Node.Get<HeroItem>()!.Init(hero, showFightStatus: false);

    void OnHeroClick()
    {
        if (spaceState == RESONANCE)
        {
            HandleClickResonanceState();
            return;
        }
        // Outside RESONANCE a tap on the hero takes nobody out: it redraws the card and withdraws
        // the confirming in the selection.
        UpdateUI();
        ResonanceSelectUI.AllowConfirming(false);
    }
}
