namespace ZovGame;

/// <summary>Puts the cards of a hero draw into the document, before any of them is turned.</summary>
static class DrawGrant
{
    public static Haul Take(Grant grant)
    {
        var cards = grant.Numbers("draw_result").SelectMany(id => ItemTools.GetDrops(id)).ToList();
        var newHeroes = cards.Where(card => Dust(card) == 0 && HeroModule.Instance.NewHeroCheck(card.ID, false)).Select(card => card.ID).ToList();
        ItemModule.Instance.GetDrop(cards);
        if (cards.Sum(Dust) is > 0 and var dust) DataModule.Dust += dust;
        return new(cards) { NewHeroes = newHeroes };
    }

    static int Dust(ItemObj card) => CreatureData.Get(card.ID).DustNum;
}
