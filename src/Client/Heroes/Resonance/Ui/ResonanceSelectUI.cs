/*
 * Lets the player pick, from a grid filtered by element, the hero who shall take the slot chosen
 * earlier. The filter and the chosen hero are held by ResonanceModule, which the sheet and its
 * recycled cells both read. A tap on a cell stores the id there and broadcasts a notice, on which
 * the sheet updates the button and redraws the cells. The button closes the sheet and lets the
 * module open the question whether to join.
 */
namespace ZovGame;

/// <summary>The heroes who could take a free slot of the resonance, of whom one is chosen.</summary>
[Template("Prefabs/ui/ResonanceSelectUI")]
public sealed class ResonanceSelectUI : PaperSheet
{
    const int Columns = 5;

    public required InitVirtualScroll scrollRectSelect;
    public required RecyclingList loopScrollRect;
    public required Node ToggleParent, buttonLight, Nobody;
    public required Button resonanceBtn;

    public Button backBtn => Cross;

    protected override (string, string?)? Quip => ("pim", "ui_hero_resonating");

    static ResonanceModule Resonance => ResonanceModule.Instance;

    protected override Node Tree()
    {
        scrollRectSelect = Skin.List(At.Inset(24, 200, 24, 200), ResonanceSelectVirtual.Make(), Columns);
        loopScrollRect = scrollRectSelect.Node.Get<RecyclingList>()!;
        loopScrollRect.Gap = new(26, 62);
        loopScrollRect.Padding = new(Top: 64, Bottom: 24);
        loopScrollRect.EarlierOnTop = true;
        var all = Skin.Tab("ui_all", At.Centre(190, 76));
        all.Node.Add(new CarryMsg { index = ResonanceModule.AllElements });
        // Each tab carries its element as a number for Init to read. Skip(1) drops the first icon
        // and the count restarts at 0, so i + 1 restores the icon's own index, while 0 is left for
        // the tab with all heroes.
        return Frame("Resonance_select",
            ToggleParent = Skin.Row(At.Top(120, 70), 34,
                [all, .. PathTools.EleIconNames.Skip(1).Select((icon, i) => HeroScreen.Switch(icon, i + 1))]),
            Skin.Divider(At.Top(6, 192, 48)),
            scrollRectSelect,
            Nobody = new("Nobody", At.Centre(800, 300), Campfire.Log(At.Top(135)), Skin.Words("ui_heroes_nobody", 40, At.Bottom(110, 20))),
            resonanceBtn = Skin.Key(Lacquer.Sun, At.Spot(Anchor.Bottom, 540, 124, y: 116),
                new Node("Text", At.Inset(26, 0, 26, 10), Skin.OnLacquer("ui_resonance_join", 46, Lacquer.Sun)),
                buttonLight = Skin.Shine().Node));
    }

    protected override void WhenEnabled()
    {
        this.Listen(NoticeEnum.SET_RESONANCE_BTN_STATE, payload => SetResonanceBtnState((bool)payload[0]));
        this.Listen(NoticeEnum.SELLECT_RESONANCE_HERO, OnResonanceSelect);
        this.Listen(NoticeEnum.RESONANCE_SUCCESS, OnResonanceSuccess);
    }

    /// <summary>
    /// Reaches whichever sheet is listening, so a caller needs no reference to it. The payload must
    /// be a bool, as the listener casts it.
    /// </summary>
    public static void AllowConfirming(bool allowed) => NoticeTool.Broadcast(NoticeEnum.SET_RESONANCE_BTN_STATE, allowed);

    public override void Init(object[] objects)
    {
        var group = ToggleParent.Add<ToggleGroup>();
        foreach (var filter in ToggleParent.AllBelow<Toggle>())
        {
            int element = filter.Node.Get<CarryMsg>()!.index;
            filter.Group = group;
            // Set before the handler is attached, so restoring the last filter doesn't refresh the
            // list from within the loop; the call at the end of Init does it once.
            filter.IsOn = element == Resonance.ScreenNum;
            filter.Changed += on =>
            {
                // A switch of tabs also turns the former one off; only the one turned on may set
                // the filter.
                if (!on) return;
                Resonance.ScreenNum = element;
                RefreshList();
            };
        }
        resonanceBtn.Clicked += () =>
        {
            Hide();
            // Does nothing if no slot is chosen or the chosen hero isn't found.
            Resonance.HandleResonance();
        };
        RefreshList();
    }

    public void SetResonanceBtnState(bool canResonance) => resonanceBtn.Interactable = buttonLight.Active = canResonance;

    /// <summary>Starts over, with nobody chosen.</summary>
    public void RefreshList()
    {
        // The order counts: the choice is cleared before the cells are filled, because they take
        // their mark from it, and the list of eligible heroes is renewed before the filter by
        // element draws on it.
        Resonance.CurSelectHeroId = ResonanceModule.Nobody;
        Resonance.RefreshRealHeroDataList();
        Resonance.RefreshHeroListSelect();
        scrollRectSelect.Init(Resonance.ResonanceSelectList.Count);
        Nobody.Active = loopScrollRect.Count == 0;
        SetResonanceBtnState(false);
    }

    void OnResonanceSelect(object[] payload)
    {
        SetResonanceBtnState((bool)payload[0]);
        // Redraws the cells so that the one chosen before loses its mark: the toggles of the cells
        // are put in no group, and each takes its state from the module in Init.
        loopScrollRect.Refresh(loopScrollRect.Count);
    }

    void OnResonanceSuccess()
    {
        SetResonanceBtnState(false);
        Hide();
    }
}

/// <summary>One hero of the choice. The module knows who is chosen, so the mark stays with him while the list scrolls.</summary>
public sealed class ResonanceSelectVirtual : Component, VirtualListItem
{
    public required ItemHero itemHero;
    public required Node selectImg;
    public required Toggle _toggle;

    /// <summary>
    /// Kept for Choose, since a cell is given other heroes as the list scrolls.
    /// </summary>
    public int HeroId { get; private set; }

    static ResonanceModule Resonance => ResonanceModule.Instance;

    public static ResonanceSelectVirtual Make()
    {
        var mark = StarUpItemMini.Mark("check", Lacquer.Sun.Face);
        var cell = new ResonanceSelectVirtual { itemHero = ItemHero.Make(At.Fill()), selectImg = mark, _toggle = new() { Mark = mark } };
        return cell.On(At.Centre(160, 160), new Image(), cell._toggle, new ToggleSound(), cell.itemHero, mark);
    }

    public void Init(int index)
    {
        var hero = Resonance.ResonanceSelectList.ElementAtOrDefault(index);
        itemHero.Node.Active = hero != null;
        // Detached while the cell is refilled, so that setting the toggle below doesn't count as a
        // tap and change the choice. It also keeps a reused cell from being attached twice.
        // Without a hero the cell stays detached and its content hidden.
        _toggle.Changed -= Choose;
        if (hero == null)
        {
            Log.Error($"ResonanceSelectItem index  : {index}, Count: {Resonance.ResonanceSelectList.Count}");
            return;
        }
        HeroId = hero.id;
        itemHero.Init(hero, isFightState: true);
        _toggle.IsOn = hero.id == Resonance.CurSelectHeroId;
        _toggle.Changed += Choose;
    }

    void Choose(bool on)
    {
        // Stored before the notice goes out, because the redraw it sets off reads the id. Tapping
        // the chosen hero again gives Nobody and sends false, which disables the button.
        Resonance.CurSelectHeroId = on ? HeroId : ResonanceModule.Nobody;
        NoticeTool.Broadcast(NoticeEnum.SELLECT_RESONANCE_HERO, on);
    }
}
