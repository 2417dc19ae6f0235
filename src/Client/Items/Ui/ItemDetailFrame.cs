using ItemEnum = ItemData.ItemEnum;

namespace ZovGame;

/// <summary>Introduces a hero on his card, or explains a currency. Opened with a stack.</summary>
[Template("Prefabs/ui/ItemDetailFrame")]
public sealed class ItemDetailFrame : Popup
{
    const float Enlarged = 3;

    public required Image icon, Card, Element, Career, Coinage;
    public required Text text;
    public required StarParentUI Stars;
    public required Vitrine Display, Purse;

    public Button close => Cross;

    protected override Node Tree()
    {
        var card = new Node("Card", At.Centre(200, 244, 0, 14),
            Card = Slot.Part(At.Fill()),
            new Node("Bust", At.Inset(9, -60, 9, 9), new Mask { Radius = 18 },
                new Node("Fit", At.Spot(Anchor.Bottom, 0, 0, y: 140),
                    icon = Slot.Part(At.Centre(0, 0)))
                { Scale = new(new Vector2(0.97f / Enlarged), 1) }),
            Element = Slot.Part(At.Spot(Anchor.TopLeft, 54, 54, x: 16, y: -16)),
            Career = Slot.Part(At.Spot(Anchor.TopRight, 54, 54, x: -16, y: -16)))
        { Scale = new(1.4f, 1.4f, 1) };
        Display = Vitrine.Of(540, 14, card, Stars = StarParentUI.Make(At.Bottom(68, 22), 68));
        Coinage = Skin.Picture(null, At.Centre(190, 190));
        Purse = Vitrine.Of(320, 0, Coinage.Node);
        Display.Node.Active = Purse.Node.Active = false;
        return Frame("item_thing", Display, Purse, text = Skin.Paragraph("item_thing_desc", 40));
    }

    public static void Show(ItemObj stack) => ShowFrame(FrameEnum.ItemDetailFrame, [stack]);

    public override void Init(object[] objects)
    {
        var stack = (ItemObj)objects[1];
        var kind = ItemTools.KindOf(stack.ID)!;
        if (kind.ItemType is ItemEnum.Gold or ItemEnum.Diamond or ItemEnum.Battery or ItemEnum.Egg or ItemEnum.Exp)
        {
            title.Value = kind.Name;
            text.Value = kind.Desc;
            Coinage.Sprite = Art.Picture(kind.IconArray[0]);
            Purse.Node.Active = true;
        }
        else if (kind.ItemType == ItemEnum.Creature) Introduce(CreatureData.Get(stack.ID), stack.Value);
    }

    public override void OnAfterAnimation(FrameAniType aniType) => Log.Debug("完成动作类型" + aniType);

    void Introduce(CreatureData hero, int star)
    {
        title.Value = hero.Name;
        text.Value = hero.Desc;
        Display.Node.Active = true;
        icon.Sprite = SpriteResMgr.Instance.GetSprite(hero.BigIconPath);
        icon.Node.Scale = new(Enlarged);
        icon.TakeNativeSize();
        Card.SetLargeBgBack(star, hero.Rare);
        Element.SetEleIcon(hero.Element);
        Career.SetCareerIcon(hero.Career);
        Stars.StarByLv(hero.MaxStar, star);
    }
}
