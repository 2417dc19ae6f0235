namespace ZovGame;

/// <summary>While there are no fights, a new player is given what winning the guide's levels would bring.</summary>
public static class HeadStart
{
    public static void Grant()
    {
        if (!Settings.Current.HeadStart || DataModule.MainLv != 1) return;
        ThinkingModule.Instance.SetProperty(EventReport.EventEnum.E_HERO_GET, "HeadStart/Grant", "head_start");
        for (int level = 1; level < LogicModule.EndLevel; level++) Give(FloorFightData.Get(level).BreakDropID);
        Give(Con.Int("BatteryGiftDropID"));
        DataModule.MainLv = LogicModule.EndLevel;
        Saved.Write<List<int>>(DataModule.Key_Team,
            [.. DataModule.GetHeroDataDicOrder1().Values.DistinctBy(hero => hero.c).Take(GameController.Slots).Select(hero => hero.id)]);
        DataModule.RefreshKeyTeamList();
        LogicModule.Instance.Active(GuideStep.Skipped);
        EventModule.Instance.SyncData();
    }

    static void Give(int drop)
    {
        var items = ItemTools.GetDrops(drop);
        // Nobody has found these pieces, so no window shall present them.
        DataModule.FirstGetEquipList = [.. DataModule.FirstGetEquipList.Union(items.Select(item => item.ID).Where(ItemTools.IsEquipID))];
        ItemModule.Instance.GetDrop(items);
        RedModule.RedPointTools.RegistAllNewEquip();
    }
}
