namespace ZovGame;

/// <summary>The card of one kind of enemy: portrait, element and name in the frame of its star.</summary>
public sealed class EnemyCard : Component
{
    const int HighestPlainStar = 9;
    /// <summary>How far the portrait rises above a name of two lines.</summary>
    const float SecondLine = 34;

    public required Image bg, icon, element, fg, MaskBlack, Mask;
    public required Text name;
    public required Node ProIcon;

    /// <summary>A card of this width. Below 165 its words are too small.</summary>
    public static EnemyCard Make(float width = Card.Width)
    {
        var card = new EnemyCard
        {
            bg = Card.Layer(),
            fg = Card.Layer(),
            icon = Card.Portrait(),
            Mask = Card.Layer(),
            MaskBlack = Card.Veil(),
            element = Card.Element(),
            name = Skin.Title("", 32, At.Bottom(74, 10)),
            ProIcon = Card.Plus(y: Card.Height - 30),
        };
        card.name.Wrap = true;
        card.name.AlignY = 1;
        return card.On(Card.Place(width),
            Card.Body(width, card.bg, card.fg, Card.Bust(card.icon), card.Mask, card.name, card.MaskBlack, card.element, card.ProIcon))
            .Named(nameof(EnemyCard));
    }

    public void Init(int creatureId, int star)
    {
        var row = CreatureData.Get(creatureId);
        icon.SetHeroBigIconWithPathId(row.BigIconPath, nativeSize: true);
        element.SetEleIcon(row.Element, nativeSize: true);
        bg.SetLargeBgBack(star, 1);
        fg.SetSmallIconWithPathId(UITools.StarBgEnemy(star));
        Mask.SetHeroIcon(star > HighestPlainStar ? "cardmask_3" : "cardmask_2");
        name.Value = row.Name;
        Lift(name.Lines.LineCount > 1);
        ProIcon.Active = Card.HasPlus(star);
    }

    /// <summary>Makes room below the portrait, for a second line or for what stands there instead of the name.</summary>
    public void Lift(bool high) => icon.Node.Area!.Anchored = new(0, high ? SecondLine : 0);

    public void ShowMask(bool show)
    {
        MaskBlack.Node.Active = show;
        if (show) MaskBlack.Sprite = fg.Sprite;
    }
}
