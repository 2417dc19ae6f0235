/*
 * Draws the head of the store in layers and lets the keeper answer a purchase. The wall, shelves
 * and keeper come first in the tree, then the counter, the awning and the bubble. A
 * PURCHUSE_FINISH notice runs Thank, which waits for the frame of received items to close before
 * it speaks. Once Hush has been called the bubble stays away, but the sounds and the hop go on.
 */
namespace ZovGame;

/// <summary>The top of the store: awning, shelves, and Pim behind the counter, who is sorry to see anything go.</summary>
public sealed class Stall : Component
{
    public const float Height = 560;

    /// <summary>
    /// The counter hangs by its top edge from the lower edge of the stall, so its 330 units lie
    /// below Height, where the frame puts its tabs.
    /// </summary>
    const float CounterHeight = 330, RemarkLasts = 4;

    static readonly Color BackWall = Color.Hex(0x96606A), Board = Color.Hex(0x5A3A4E),
        Counter = Color.Hex(0xC98A5A), CounterEdge = Color.Hex(0xEBB482);

    public required Showcase Keeper;
    public required Node Bubble;
    public required Text Remark;

    bool hushed;

    protected override Node Tree()
    {
        Keeper = Skin.Figure("big/pim", At.Spot(Anchor.BottomRight, 400, 520, x: -160, y: 165));
        Keeper.Node.Scale = new(-1, 1, 1);
        var tail = Skin.Bubble(At.Fill());
        // Only the shape of the bubble is mirrored. The remark is its sibling, not its child, and
        // so stays readable.
        tail.Scale = new(-1, 1, 1);
        return new(nameof(Stall), this, At.Top(Height),
            new Node("Back", At.Fill(), new RoundFill { Color = BackWall }, new Mask(),
                Skin.Glow(At.Spot(Anchor.BottomRight, 760, 620, x: -190, y: 100), Hues.PaleGold.Fade(0.4f)),
                Shelf(316, "box_idle_1", "egg", "battery", "gift"),
                Shelf(462, "egg_gold", "battery_big", "box_idle_3", "key", "dust", "cog", "bag"),
                Keeper),
            new RoundFill { Color = Counter, Line = 6 }.On(
                new Area { AnchorMin = new(0), AnchorMax = new(1, 0), Pivot = new(0.5f, 1), SizeDelta = new(24, CounterHeight) },
                new RoundFill { Color = CounterEdge }.On(At.Top(10, 6))),
            new Image { Sprite = Art.Picture("Images/market/awning") }.On(At.Top(204)),
            Bubble = new("Bubble", At.TopRight(390, 116, 250, 204), new Pop { Delay = 0.3f }, tail,
                Remark = Skin.Words("ui_shop_quip", 31, At.Inset(22, 10, 22, 10))));
    }

    protected override void WhenEnabled() => this.Listen(NoticeEnum.PURCHUSE_FINISH, () => Run(Thank()));

    /// <summary>The board stands before the bubble from now on, and says it better.</summary>
    public void Hush()
    {
        hushed = true;
        Bubble.Active = false;
    }

    /// <summary>
    /// The icons stand 100 apart from 72 on, so the seventh on the lower shelf is at 672.
    /// </summary>
    static Node Shelf(float down, params string[] goods) => new("Shelf",
    [
        At.Top(16, down), new RoundFill { Color = Board },
        .. goods.Select((icon, place) => Skin.Icon(icon, At.Spot(Anchor.TopLeft, 88, 88, x: 72 + 100 * place, y: 40))),
    ]);

    IEnumerator<Wait> Thank()
    {
        AudioModule.Instance.Sound_Custom("coin_spend");
        yield return Wait.Until(() => !ZovFrameManager.Instance!.HaveFrame(FrameEnum.GetItemsFrame));
        AudioModule.Instance.Sound_Custom("shop_bell");
        Remark.Value = "ui_shop_thanks";
        // Read after the wait, so a Hush that came meanwhile still counts.
        Bubble.Active = !hushed;
        // Y is the height given in Tree, not the present one; a second purchase in the middle of a
        // hop would otherwise take the raised place for the resting one.
        var rest = Keeper.Node.Area!.Anchored with { Y = 165 };
        this.Tween(0.35f, share => Keeper.Node.Area.Anchored = rest + new Vector2(0, 50 * Eases.Hump(share)), real: true);
        yield return Wait.RealSeconds(RemarkLasts);
        Bubble.Active = false;
    }
}
