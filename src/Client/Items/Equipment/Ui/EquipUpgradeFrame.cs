/*
 * Lets the player pay for the next level of an owned piece, in one window for ordinary levels and
 * a second one for the first level of a new band. EquipUpgradeFrame shows the current level and
 * the price of the next; its Upgrade offers materials, opens EquipUpgradeNextFrame or calls
 * EquipActions.Upgrade directly. The outcome arrives as the EQUIP_UPGRADED notice, not as a return
 * value, and each window checks whether the notice concerns it before it strikes the bench.
 * EquipUpgradeIconItem is the cell from which both windows build their row of prices.
 */
namespace ZovGame;

/// <summary>Raises an owned piece a level at a time. Every tenth level is confirmed in a window of its own.</summary>
[Template("Prefabs/ui/EquipUpgradeFrame")]
public sealed class EquipUpgradeFrame : Popup
{
    const int MaterialsTab = 2;
    const float SecondsABlow = 0.17f;

    public required EquipDetailUI Panel;
    public required RewardShow RewardShow;
    public required Button UpGradeBtn;

    /// <summary>
    /// Null until Init has run. Id, ShowLevel and ShowCost all read it, so none of them may be
    /// called earlier.
    /// </summary>
    EquipData edata = null!;

    /// <summary>The level that is shown.</summary>
    public int curlv { get; private set; }
    public Button BackBtn => Cross;
    public Particles UpgradeParticle => Panel.Bench.Sparks;

    int Id => edata.EquipID;

    protected override Node Tree() => Frame("ui_belongings_bench", Panel = Template.Make<EquipDetailUI>(),
        new Node("Order", At.Top(256),
            RewardShow = EquipUpgradeIconItem.Strip(),
            UpGradeBtn = Skin.Key("ui_belongings_upgrade", Lacquer.Sun, At.Spot(Anchor.Bottom, 560, 130, y: 65), size: 52)));

    protected override void WhenEnabled()
    {
        this.Listen(NoticeEnum.EQUIP_UPGRADED, OnUpgraded);
        // The price row also shows what the player holds, so it is drawn again whenever items or
        // dust change, even if the level stays the same.
        this.Listen(NoticeEnum.ITEM_UPDATE, ShowCost);
        this.Listen(NoticeEnum.DUST, ShowCost);
    }

    public static void Show(int id) => ShowFrame(FrameEnum.EquipUpgradeFrame, [id]);

    public static void OfferMaterials() => ShowStore("TIPS", "lack_of_material", MaterialsTab);

    public override void Init(object[] objects)
    {
        // Show passes only the id, yet it is read at index 1: the caller's own arguments start
        // after the first element.
        edata = EquipData.Get((int)objects[1]);
        // The panel must know its piece before ShowOwnedLevel, which passes the level on to
        // Panel.ShowLevel.
        Panel.Init(Id, real: true, DataModule.GetEquip(Id));
        ShowOwnedLevel();
        UpGradeBtn.Clicked += Upgrade;
    }

    public void ShowOwnedLevel() => ShowLevel(DataModule.GetEquip(Id));

    /// <summary>
    /// Sets the level from which Upgrade and ShowCost count. It need not be the owned one:
    /// EquipUpgradeNextFrame calls this with the new level before the upgrade is carried out.
    /// </summary>
    public void ShowLevel(int lv)
    {
        curlv = lv;
        Panel.ShowLevel(lv);
        EquipDetailFrame.LabelUpgradeKey(UpGradeBtn, atTheTop: lv >= edata.MaxLevel);
        ShowCost();
    }

    void ShowCost() => RewardShow.Reset(CostTool.CostToList(EquipModule.Instance.CostOfLevel(Id, curlv + 1)));

    void Upgrade()
    {
        int next = curlv + 1;
        // Affordability is checked first, so the comparison window opens only for a level that can
        // be paid for. With bands of ten, going from 8 to 9 upgrades at once, while going from 9
        // to 10 opens that window.
        if (!EquipModule.Instance.CanAfford(Id, next)) OfferMaterials();
        else if (next % EquipModule.LevelsInBand == 0) EquipUpgradeNextFrame.Show(Id, next, this);
        else EquipActions.Upgrade(Id, next);
    }

    void OnUpgraded(object[] upgrade)
    {
        int id = (int)upgrade[0];
        int level = (int)upgrade[1];
        if (id != Id) return;
        ShowLevel(level);
        // For the first level of a band, EquipUpgradeNextFrame strikes its own bench, so here only
        // the figures change.
        if (level % EquipModule.LevelsInBand == 0) return;
        Panel.Bench.Strike(SecondsABlow);
        var number = Panel.LvText.Node;
        // The factor 3 matches the number of blows in Workbench.Strike, so the level number swells
        // for as long as the hammer works, 0.51 seconds. Change them together.
        this.Tween(3 * SecondsABlow, share => number.Scale = new(new Vector2(1 + 0.5f * share), 1), Eases.Hump, real: true);
    }
}

/// <summary>Sets a piece's old and new band side by side before a tenth level is paid for, and celebrates it.</summary>
[Template("Prefabs/ui/EquipUpgradeNextFrame")]
public sealed class EquipUpgradeNextFrame : Popup
{
    /// <summary>
    /// Three blows of 0.45 seconds take 1.35, which leaves about two of the 3.5 seconds for the
    /// rays and the sound of Celebrate, if the notice comes at once.
    /// </summary>
    const float Apart = 200, SecondsABlow = 0.45f, ClosesAfter = 3.5f;

    public required Workbench Bench;
    public required Image Icon1, Icon2, Icon1Bg, Icon2Bg;
    public required Text Name, Quality, DescOld, DescNew, CETextOld, CETextNew, LvOld, LvNew;
    public required RewardShow Cost;
    public required Button UpGradeBtn;

    int id, level;

    public Button BackBtn => Cross;
    public Particles UpgradeParticle => Bench.Sparks;

    /// <summary>
    /// The old piece stands on the left and the new one on the right. Passing Apart as x to the
    /// bench puts lamp, hammer, sparks and rays over the new one, but both stand in the same work
    /// node and so give under the blows together.
    /// </summary>
    protected override Node Tree() => Frame("ui_belongings_next",
        new Node("Comparison", At.Top(0), new Stack { Fits = true, Gap = 18 },
            Bench = Workbench.Make(At.Top(Workbench.Height, 0, 44),
                new("Pieces", At.Centre(0, 0), EquipDetailUI.Stand(out Icon1Bg, out Icon1, -Apart),
                    EquipDetailUI.Stand(out Icon2Bg, out Icon2, Apart)), x: Apart,
                Skin.Icon("arrow_right", At.Spot(Anchor.Bottom, 110, 110, y: 210)),
                Label(-Apart, out LvOld, out CETextOld),
                Label(Apart, out LvNew, out CETextNew)),
            EquipDetailUI.Heading(out Name, out Quality),
            EquipDetailUI.Effects(out DescOld),
            EquipDetailUI.ArrowDown(At.Top(56, 0, 432)),
            EquipDetailUI.Effects(out DescNew)),
        new Node("Order", At.Top(256),
            Cost = EquipUpgradeIconItem.Strip(),
            UpGradeBtn = Skin.Key("ui_belongings_upgrade", Lacquer.Sun, At.Spot(Anchor.Bottom, 560, 130, y: 65), size: 52)));

    /// <summary>
    /// Both id and level must match, so a notice about another piece or level starts nothing.
    /// </summary>
    protected override void WhenEnabled() => this.Listen(NoticeEnum.EQUIP_UPGRADED, upgrade =>
    {
        if ((int)upgrade[0] == id && (int)upgrade[1] == level) Bench.Strike(SecondsABlow, then: Celebrate);
    });

    public static void Show(int id, int level, EquipUpgradeFrame? parent) =>
        ShowFrame(FrameEnum.EquipUpgradeNextFrame, [id, level, parent]);

    public override void Init(object[] objects)
    {
        // Index 1 to 3 hold the id, the level and the parent, in the order in which Show passes
        // them. The id must be stored before Describe, which reads the field.
        id = (int)objects[1];
        level = (int)objects[2];
        var piece = EquipData.Get(id);
        // Unlike EquipDetailUI.ShowLevel, Describe does not lift level 0 to 1. The old level is at
        // least 1 because the caller passes the first level of a band, for example 10, compared
        // with 9.
        Describe(level - 1, LvOld, DescOld, CETextOld);
        Describe(level, LvNew, DescNew, CETextNew);
        EquipDetailUI.Draw(piece, Icon1Bg, Icon1);
        EquipDetailUI.Draw(piece, Icon2Bg, Icon2);
        EquipDetailUI.Introduce(piece, Name, Quality);
        Cost.Init(CostTool.CostToList(EquipModule.Instance.CostOfLevel(id, level)));
        UpGradeBtn.Clicked += () => Confirm(objects[3] as EquipUpgradeFrame);
    }

    static Node Label(float x, out Text level, out Text power) => new("Label", At.Spot(Anchor.Bottom, 370, 60, x: x, y: 46),
        Skin.Pill(At.Right(196), Skin.Amount("fight", power = Skin.Label("", 38, At.Centre(0, 56), Hues.PaleGold), At.Fill())),
        level = Skin.Title("", 48, At.Left(164)));

    void Describe(int lv, Text number, Text effects, Text power)
    {
        number.Value = string.Format(LocalModule.Local("Lv{0}"), lv);
        effects.Value = EquipModule.Instance.GetDesc(id, lv, real: false, showsuit: false).TrimEnd();
        power.Value = $"{EquipModule.Instance.GetCENum(id, lv)}";
    }

    /// <summary>
    /// Shows the new level in the parent first, then asks for the upgrade. If that is refused going
    /// from 9 to 10, the parent shows 10 until the delayed step below reads the owned level again
    /// and puts back 9.
    /// </summary>
    void Confirm(EquipUpgradeFrame? parent)
    {
        parent.OrNull()?.ShowLevel(level);
        EquipActions.Upgrade(id, level);
        // All ways to click are shut until the window closes itself, so the upgrade cannot be
        // asked for twice and the celebration is not cut off.
        BackBtn.Interactable = UpGradeBtn.Interactable = maskbtn.Enabled = false;
        After(ClosesAfter, () =>
        {
            // The parent was told before the action ran, which may have refused.
            parent.OrNull()?.ShowOwnedLevel();
            Hide();
        }, real: true);
    }

    void Celebrate()
    {
        Bench.Shine();
        AudioModule.Instance.Sound_Custom("forge_done");
    }
}

/// <summary>One item of a price: how many it takes and how many the player has.</summary>
public sealed class EquipUpgradeIconItem : Component, IconInterface
{
    const int LackColor = 6;

    public required Image head;
    public required Text lineup;
    public required Button Key;

    public ItemObj? item { get; private set; }

    protected override Node Tree() =>
        new(nameof(EquipUpgradeIconItem), this, At.Fill(), Key = new(), new Image { Sprite = Art.Kit("well") }, Skin.Click(),
            new Node("Sign", At.Spot(Anchor.Left, 0, 0, x: 42), head = Slot.Part(At.Centre(0, 0))) { Scale = new(0.56f, 0.56f, 1) },
            Skin.Label("ui_belongings_need_have", 26, At.Inset(78, 6, 8, 58), Hues.Quiet),
            lineup = Skin.Label("", 36, At.Inset(78, 40, 8, 8)));

    /// <summary>An empty row of such cells, along the upper edge of its parent.</summary>
    public static RewardShow Strip()
    {
        // One cell serves the loader for heroes and for items alike, so every kind of price looks
        // the same.
        var cell = Template.Make<EquipUpgradeIconItem>().Node;
        var place = new IconLoader { iconhero = cell, iconitem = cell }.On(At.Centre(270, 100), cell).Node;
        // Both are patterns for the row to copy, so they stay hidden themselves.
        cell.Active = place.Active = false;
        return new RewardShow { iconloadertemp = place }.On(At.Top(100), new Stack { Across = true, Align = 0.5f, Gap = 11 }, place);
    }

    public void Init(ItemObj item, bool canClick)
    {
        this.item = item;
        head.SetPicture(ItemTools.KindOf(item.ID)!.IconArray[0]);
        var held = ItemModule.Held(item.ID);
        string amounts = $"{held}/{item.Value}";
        // Only a real shortage is coloured: 3 held of 5 gives a coloured "3/5", while 5 of 5 stays
        // plain.
        lineup.Value = held < item.Value ? string.Format(ColorData.Get(LackColor).ColorTextCode, amounts) : amounts;
        Key.Enabled = canClick;
        Key.Clicked += () =>
        {
            // The details open only if no such window is open yet, so repeated clicks do not stack
            // them.
            if (!ZovFrameManager.Instance!.HaveFrame(FrameEnum.ItemDetailFrame)) ItemFrame.ShowWithFacts(item.ID, FrameEnum.None);
        };
    }

    public float GetAnimationTime() => 0;

    public void PlayAnimation() { }
}
