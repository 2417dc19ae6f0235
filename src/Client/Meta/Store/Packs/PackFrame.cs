/*
 * Shows a pack that is on offer and starts its purchase. A subclass supplies only an Offer, from
 * which Tree builds the picture, the keys for the gear and the price row, and Init fills them.
 * Buying goes through PromotionsModule to the store; the frame then closes when a BOUGHT notice
 * arrives, through CloseSelf. Closing it by hand goes through Leave instead, which stores the
 * choice of the "never" toggle.
 */
namespace ZovGame;

/// <summary>Offers a pack: a hero who looks out of it, his gear, and whatever else lies in it.</summary>
public abstract class PackFrame : Popup
{
    const int ShownPieces = 3;
    const float Cell = 150;

    public required Button itembtn, buybtn;
    public required Toggle toggle;
    public required Text text, oldtext, Description;
    public required Node equipsParent, Prices;
    public required IconLoader Extra;
    /// <summary>
    /// Tree sets creatureid from the Offer, and Pieces and the hero's preview depend on it. The
    /// level and star are merely what HeroBuyShowFrame is opened with.
    /// </summary>
    public int creatureid, level = 1, star = 3;

    public Button neverbtn => Cross;

    protected abstract Offer Pack { get; }

    /// <summary>
    /// A lazy query that asks EquipModule anew at each pass, and yields three pieces at most.
    /// </summary>
    IEnumerable<int> Pieces => EquipModule.Instance.GetCreatureEquip(creatureid).Take(ShownPieces);

    static PromotionsModule Promotions => PromotionsModule.Instance;

    protected override Node Tree()
    {
        // Comes first because the picture on the next line is made for this hero.
        creatureid = Pack.Hero;
        itembtn = PackPicture.Of(Pack.Wrapping, CreatureData.Get(creatureid), At.Top(640));
        // Three cells of 150 and the two gaps of 20 between them: 3 * 170 - 20 = 490.
        equipsParent = Skin.Row(At.Centre(ShownPieces * (Cell + 20) - 20, Cell), 20,
            [.. Enumerable.Range(0, ShownPieces).Select(_ => PieceKey())]);
        oldtext = Skin.Label("", 36, At.Centre(220, 56), Hues.Quiet);
        // A slanted line across the former price; as a child of its label it moves and hides with
        // it.
        new Node("Stroke", At.Centre(180, 5), new RoundFill { Color = Lacquer.Coral.Face }) { Angle = 8, Parent = oldtext.Node };
        return Frame(Pack.Title, itembtn,
            Skin.Row(At.Top(Cell), 20, equipsParent, Extra = IconLoader.Nameless(At.Centre(Cell, Cell))),
            Description = Skin.Paragraph(size: 34),
            Prices = Skin.Row(At.Top(56), 24, oldtext, text = Skin.Label("", 48, At.Centre(260, 56))),
            Skin.Row(At.Top(130), 0, buybtn = Skin.Key("ui_pack_take", Lacquer.Leaf, At.Centre(480, 130), "gift")),
            Skin.Row(At.Top(64), 0, toggle = Skin.Check("ui_pack_never", At.Centre(720, 64))));
    }

    protected override void WhenEnabled()
    {
        this.Listen(NoticeEnum.STORE_DATA_UPDATE, UpdateUI);
        this.Listen(NoticeEnum.BOUGHT_GIZMO, CloseSelf);
    }

    public override void Init(object[] objects)
    {
        var row = StoreData.Get(Pack.Row);
        buybtn.Press = OnBtnBuyClick;
        itembtn.Press = () => HeroBuyShowFrame.Show(creatureid, level, star);
        // Opening the frame counts as today's showing, so the pack is no longer news until the day
        // changes.
        Promotions.ShownPromotions(Pack.Kind);
        UpdateUI();
        toggle.IsOn = PromotionsModule.IsUnwanted(Pack.Kind);
        InitEquips();
        Description.Value = row.Description;
        // The hero and the gear already have their places in the frame, so only the other stacks
        // of the drop go to Extra's copies.
        Extra.Node.Active = false;
        var drops = ItemTools.GetDrops(row.GetValue);
        Extra.ShowCopies(drops.FindAll(stack => stack.ItemType is not (ItemData.ItemEnum.Creature or ItemData.ItemEnum.Equip)));
    }

    /// <summary>
    /// Runs at Init and at each STORE_DATA_UPDATE, so prices that load late and a purchase just
    /// made both show in an open frame.
    /// </summary>
    public void UpdateUI()
    {
        ColorTools.SetGray(buybtn.Node, Promotions.Bought(Pack.Row));
        Prices.Active = StoreData.Get(Pack.Row).CostType == StoreModule.MONEY_TAG;
        ShowPrice(text, Pack.Row);
        ShowPrice(oldtext, Pack.OldRow);
    }

    public void InitEquips()
    {
        // Zip ends with the shorter side: a hero with two pieces fills two keys and leaves the
        // third as PieceKey built it.
        foreach (var (key, piece) in equipsParent.Children.Zip(Pieces))
        {
            var row = EquipData.Get(piece);
            key.Get<Image>()!.SetHeroIcon(EquipModule.Instance.GetBgByQuality(row.Quality));
            key.Find("IconMask")!.Children[0].Get<Image>()!.SetSmallIconWithPathId(row.Icon);
            key.Get<Button>()!.Press = () => EquipDetailFrame.ShowPreview(piece, level: 1);
        }
    }

    public void OnBtnBuyClick()
    {
        // The source is noted before the purchase starts, so it is in place when the goods come.
        ItemModule.NoteSource(UITools.GetTriggerPath(buybtn.Node), Pack.Reason);
        Promotions.BuyItem(Pack.Row);
    }

    /// <summary>The pack was taken: its pieces have lain here, and need no further window.</summary>
    public void CloseSelf()
    {
        EquipModule.Instance.CountAsSeen([.. Pieces]);
        Hide();
    }

    /// <summary>
    /// An unticked toggle removes the stored mark, so a player can take back an earlier "never".
    /// CloseSelf skips this step: after a purchase the toggle is not stored.
    /// </summary>
    protected override void Leave()
    {
        if (toggle.IsOn) Promotions.NeverShowPromotions(Pack.Kind);
        else StorageModule.RemoveStorage(StorageKey.PromotionsNever, (int)Pack.Kind);
        Hide();
    }

    static Button PieceKey() => new Button().On(At.Centre(Cell, Cell), new Image(), Skin.Click(),
        new Node("IconMask", At.Fill(16), Skin.Picture(null, At.Fill())));

    /// <summary>
    /// Without loaded prices, or without an entry for the row's ItemID, the label keeps its text,
    /// which is empty at first. A later UpdateUI fills it in.
    /// </summary>
    static void ShowPrice(Text label, int row)
    {
        var store = StoreModule.Instance;
        if (store.GoodsInfoInited && store.GoodsInfoData.TryGetValue(StoreData.Get(row).ItemID, out string? price)) label.Value = price;
    }

    /// <summary>
    /// Row is what gets bought; OldRow only lends its price to the struck-out label. Kind is the
    /// key under which the showing day and the "never" mark are stored.
    /// </summary>
    protected sealed record Offer(PromotionsEnum Kind, int Row, int OldRow, string Reason)
    {
        public required int Hero { get; init; }
        public required string Title { get; init; }
        /// <summary>The name of its pictures.</summary>
        public required string Wrapping { get; init; }
    }
}

/// <summary>Aurel in the basket from the village.</summary>
[Template("Prefabs/ui/PromotionsFrame")]
public sealed class PromotionsFrame : PackFrame
{
    /// <summary>
    /// Made once along with the frame, so it is ready when Tree first reads it.
    /// </summary>
    protected override Offer Pack { get; } =
        new(PromotionsEnum.Nova, PromotionsModule.NovastoreID, PromotionsModule.OldNovastoreID, ItemGetReason.PROMOTION_PACK_NOVA)
        { Hero = 6015, Title = "ui_home_basket", Wrapping = "basket" };

    protected override void WhenEnabled()
    {
        base.WhenEnabled();
        // Comes on top of the base's listeners, since the base knows only the notice of the other
        // pack.
        this.Listen(NoticeEnum.BOUGHT_NOVA, CloseSelf);
    }
}

/// <summary>Bolt in the crate of spare parts.</summary>
[Template("Prefabs/ui/PromotionsGizmoFrame")]
public sealed class PromotionsGizmoFrame : PackFrame
{
    /// <summary>
    /// Needs no listener of its own: PackFrame already closes at BOUGHT_GIZMO.
    /// </summary>
    protected override Offer Pack { get; } =
        new(PromotionsEnum.Gizmo, PromotionsModule.GizmostoreID, PromotionsModule.OldGizmostoreID, ItemGetReason.PROMOTION_PACK_GIZMO)
        { Hero = 6019, Title = "ui_home_spares", Wrapping = "crate" };
}
