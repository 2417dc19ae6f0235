namespace ZovGame;

/// <summary>Puts a hero draw that the server has decided into the document, before any of its cards is turned.</summary>
static class DrawGrant
{
    public static Haul Take(Grant grant)
    {
        var lottery = LotteryModule.Instance;
        var cards = grant.Numbers("draw_result");
        int index = cards.Count == LotteryModule.Ten ? DrawIndex.TenHeroes
            : grant.Price > 0 ? DrawIndex.OneHero
            : lottery.lotteryIndexTemp == DrawIndex.AdHero ? DrawIndex.AdHero
            : DrawIndex.FreeHero;
        // A grant that was stored by an older server lacks it.
        if (grant.Goods["chance"] is { } chance) CoreDataModule.Instance.Hear(LotteryData.Get(index).Tag, chance.TextForm);
        lottery.NoteRebuyOffer(index == DrawIndex.TenHeroes && grant.Goods[DataModule.Key_Diamond]?.Int > grant.Price);
        return lottery.LotterySuccess(index, cards, IsOfToday(grant));
    }

    static bool IsOfToday(Grant grant)
    {
        var time = TimeModule.Instance;
        long zone = time.NowTick - time.NowTickUtc;
        return TimeModule.UnixSecondsToDateTime(grant.Time + zone).Date >= TimeModule.UnixSecondsToDateTime(time.NowTick).Date;
    }
}
