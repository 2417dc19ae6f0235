/*
 * Shows the player's items as a scrolled grid of recycled pockets. BagFrame builds the list and
 * tells it how many items the document holds, once on opening and again at each ITEM_UPDATE. A
 * pocket gets only an index, and BagItemVirtual.Init looks the item up in DataModule.GetItems() at
 * that moment, so nothing here keeps a copy of the whole bag. A tap on a pocket leads to BoxFrame,
 * BoxEquipFrame or the item's detail window. BagIconItem stands outside this flow and only draws
 * one item in a reward slot.
 */
using ItemEnum = ItemData.ItemEnum;

namespace ZovGame;

/// <summary>The inside of Pim's backpack: a pocket for every kind of box and material that the player holds.</summary>
[Template("Prefabs/ui/BagFrame")]
public sealed class BagFrame : Popup
{
    const float Gap = 12, FlapHeight = 300;

    public required InitVirtualScroll virtualInitCom;
    public required RecyclingList loopRect;
    /// <summary>The empty pockets, which lie behind the first rows.</summary>
    public required Node content;
    public required BagItemVirtual itemtemp;
    public required Node Crumbs;
    /// <summary>
    /// OneRow sets the columns of both the list and the empty pockets; 3 columns by 3 lines give 9
    /// empty pockets.
    /// </summary>
    public int OneRow = 3, MinLine = 3;

    public Button close => Cross;

    protected override (string, string?)? Quip => ("pim", "ui_bag_quip");

    protected override Node Tree()
    {
        virtualInitCom = Skin.List(At.Inset(16, FlapHeight - 20, 16, 20), itemtemp = Template.Make<BagItemVirtual>(), OneRow, Gap);
        loopRect = virtualInitCom.Node.Get<RecyclingList>()!;
        // The grid of empty pockets takes this same padding, along with the same cell size, gap
        // and columns. They have to stay equal, or the pockets no longer lie behind the cells.
        loopRect.Padding = new(Top: 48, Bottom: 12);
        content = new("Pockets",
            [At.Top(0), new Grid { Cell = BagItemVirtual.Size, Gap = new(Gap), Columns = OneRow, Align = 0.5f, Padding = loopRect.Padding },
                .. Enumerable.Range(0, OneRow * MinLine).Select(_ => Skin.Picture(Art.Picture("Bag/pocket_empty"), At.Fill()))]);
        return Frame("ui_bag_title", At.Inset(40, 400, 40, 36),
            new Node("Backpack", At.Inset(34, 78, 34, 44), new RoundFill { Color = Color.Hex(0x2F6F78), Radius = 44, Line = 5 },
                virtualInitCom, content,
                Skin.Picture(Art.Picture("Bag/flap"), At.Top(FlapHeight + 40, -10, -6)),
                Crumbs = new("Crumbs", At.Centre(760, 420, y: -100),
                    Skin.Picture(Art.Picture("Bag/crumbs"), At.Top(300)), Skin.Title("ui_bag_empty", 50, At.Bottom(80, 20)))));
    }

    protected override void WhenEnabled() => this.Listen(NoticeEnum.ITEM_UPDATE, OnHandleUpdate);

    public override void Init(object[] objects)
    {
        // Tree places the pockets beside the list; moved into its scrolled content, they travel
        // with the rows.
        content.Parent = loopRect.Content!.Node;
        virtualInitCom.Init(DataModule.GetItems().Count);
        ShowCrumbsIfEmpty();
        // After the cells: what was new on opening keeps its red point for this visit.
        BagActions.ClearNew();
    }

    public void UpdateUI()
    {
        loopRect.Refresh(DataModule.GetItems().Count);
        ShowCrumbsIfEmpty();
    }

    void OnHandleUpdate() => UpdateUI();

    void ShowCrumbsIfEmpty()
    {
        // Reads the list's own count, so it has to run after the list's Init or Refresh. Crumbs
        // and empty pockets exclude each other.
        Crumbs.Active = loopRect.Count == 0;
        content.Active = !Crumbs.Active;
    }
}

/// <summary>One pocket of the bag.</summary>
public sealed class BagItemVirtual : Component, VirtualListItem
{
    public static readonly Vector2 Size = new(280, 330);

    public required IconUI itemui;
    public required Node redpointobj;
    public required Text Name;

    /// <summary>
    /// The item last found for this pocket. The taps and the red point read it, and it keeps its
    /// old value when Init finds nothing at the index.
    /// </summary>
    ItemObj stack = new();

    public int indexItem { get; private set; }

    protected override Node Tree() => new("BagItemVirtual", this, At.Centre(Size.X, Size.Y),
        Skin.Picture(Art.Picture("Bag/pocket"), At.Fill()),
        itemui = IconUI.Make(At.Spot(Anchor.Top, 196, 196, y: -126)),
        Name = Skin.Words("", 30, At.Bottom(76, 24, 22)),
        redpointobj = Skin.Icon("red_dot", At.Spot(Anchor.Top, 52, 52, x: 92, y: -34)).Named("redpoint").Node);

    public void Init(int index)
    {
        indexItem = index;
        Node.Name = $"BagItemVirtual_{index}";
        // On a slow line a box has left the document before the list hears of it.
        if (DataModule.GetItems().ElementAtOrDefault(index) is not { } held) return;
        stack = held;
        // Only the two box types have a window of their own; whatever else lies in the bag falls
        // through to Explain.
        itemui.Init(stack, canClick: true, stack.ItemType switch
        {
            ItemEnum.Box => ShowBoxFrame,
            ItemEnum.EquipmentBox => ShowBoxEquipFrame,
            _ => Explain,
        });
        Name.Value = ItemTools.KindOf(stack.ID)!.Name;
        UpdateUI();
    }

    /// <summary>
    /// A box is marked whether it is new or not, since it waits to be opened; other items are
    /// marked only while the document counts them as new.
    /// </summary>
    public void UpdateUI() => redpointobj.Active = ItemTools.IsBox(stack.ItemType) || DataModule.GetItemIsNew(stack.ID);

    public void ShowBoxFrame() => BoxFrame.Show(stack.ID);

    public void ShowBoxEquipFrame() => BoxEquipFrame.Show(stack.ID);

    void Explain()
    {
        // The check keeps a second tap from opening another detail window over the first. The red
        // point goes out either way, but only on this cell: the next Init works it out again.
        if (!ZovFrameManager.Instance!.HaveFrame(FrameEnum.ItemDetailFrame)) ItemFrame.ShowWithFacts(stack.ID, FrameEnum.None);
        redpointobj.Active = false;
    }
}

/// <summary>The icon of a bag item for a row of rewards. It makes no entrance and takes no taps.</summary>
public sealed class BagIconItem : Component, IconInterface
{
    public required Image head, bg;
    public required Text lineup;

    public ItemObj? item { get; private set; }

    protected override Node Tree()
    {
        var slot = Slot.Of(bg = Slot.Ground(), head = Slot.Picture(), lineup = Slot.Count());
        return new(nameof(BagIconItem), this, At.Fill(), slot, slot.Body);
    }

    public void Init(ItemObj itemobj, bool canClick)
    {
        item = itemobj;
        var kind = ItemTools.KindOf(item.ID)!;
        // The item needs a row in the table with at least one icon; without it this method throws.
        head.SetPicture(kind.IconArray[0]);
        bg.SetHeroIcon(IconUI.GetItemBgByQuality(kind.Quality));
        // A single item shows no number, while a stack of 2 or more gets an x and the shortened
        // count.
        lineup.Value = item.Value == 1 ? "" : $"x{UITools.ShowBigNumber(item.Value)}";
    }

    public float GetAnimationTime() => 0;

    public void PlayAnimation() { }
}
