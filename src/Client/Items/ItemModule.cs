using static ZovFramework.AnalyticsKeys;
using ItemEnum = ItemData.ItemEnum;

namespace ZovGame;

/// <summary>Puts rewards into the player's document. Refunds, and what the machine makes, go there directly.</summary>
public sealed class ItemModule : Module<ItemModule>
{
    /// <summary>Grants every stack.</summary>
    public void GetDrop(List<ItemObj> list)
    {
        var equips = EquipModule.Instance.EquipIDsNewGet;
        equips.Clear();
        List<RealHeroData> heroes = [];
        foreach (var stack in list) Grant(stack, heroes);

        // A piece adds to its hero's power from the moment it is owned.
        if (equips.Count > 0) NoticeTool.Broadcast(NoticeEnum.UPDATE_HEROS_POWER);
        if (heroes.Count > 0) HeroModule.Instance.AnnounceRoster();
        foreach (var hero in heroes)
            Report(EventReport.EventEnum.E_HERO_GET, P_HERO_GET_TYPE, P_HERO_CREATURE_ID, hero.c, P_HERO_STAR, hero.s);
        foreach (int id in equips) Report(EventReport.EventEnum.E_EQUIP_GET, P_EQUIP_GET_TYPE, P_EQUIP_ID, id);
        if (list.Any(stack => IsKeptInBag(stack.ItemType))) NoticeTool.Broadcast(NoticeEnum.ITEM_UPDATE);
        RedModule.Announce("rightlist.bag");
    }

    /// <summary>Grants rewards that may hold a piece which is owned already, and gives what they have become.</summary>
    public static List<ItemObj> Give(List<ItemObj> rewards)
    {
        var stacks = EquipModule.Instance.HandleEquipDrop(rewards);
        Instance.GetDrop(stacks);
        return stacks;
    }

    /// <summary>Takes one box out of the bag, if there is one.</summary>
    public void DeleteBox(int delBoxId, ref int savedNum)
    {
        int left = savedNum = Math.Max(DataModule.GetItem(delBoxId) - 1, 0);
        EventModule.Instance.Deliver(() => DataModule.SetItem(delBoxId, left), show: () => NoticeTool.Broadcast(NoticeEnum.ITEM_UPDATE));
    }

    /// <summary>Heroes and pieces that are granted from now on are reported with this trigger and reason.</summary>
    public static void NoteSource(string trigger, string reason)
    {
        ThinkingModule.Instance.SetProperty(EventReport.EventEnum.E_HERO_GET, trigger, reason);
        ThinkingModule.Instance.SetProperty(EventReport.EventEnum.E_EQUIP_GET, trigger, reason);
    }

    /// <summary>How many of an item the player has, wherever the document keeps them.</summary>
    public static BigInteger Held(int id) =>
        id == ItemTools.ID_Gold
            ? DataModule.Gold
            : ItemTools.KindOf(id) is { KeyPath.Length: > 0 } kind ? Saved.Read(kind.KeyPath, 0) : DataModule.GetItem(id);

    static bool IsKeptInBag(ItemEnum kind) => kind == ItemEnum.Material || ItemTools.IsBox(kind);

    static void Grant(ItemObj stack, List<RealHeroData> newHeroes)
    {
        switch (stack.ItemType)
        {
            case ItemEnum.Diamond: DataModule.Diamond += stack.Value; break;
            case ItemEnum.Gold: DataModule.Gold += stack.Value; break;
            case ItemEnum.Exp: DataModule.Exp += stack.Value; break;
            case ItemEnum.Battery: DataModule.Battery += stack.Value; break;
            case ItemEnum.Egg: DataModule.Egg += stack.Value; break;
            case ItemEnum.Dust: DataModule.Dust += stack.Value; break;
            case ItemEnum.Achieve: DataModule.Achieve += stack.Value; break;
            case ItemEnum.Equip: GrantEquip(stack.ID); break;
            case ItemEnum.Creature: GrantHero(stack.ID, stack.Value, newHeroes); break;
            case var kind when IsKeptInBag(kind): DataModule.SetItem(stack.ID, DataModule.GetItem(stack.ID) + stack.Value); break;
        }
    }

    static void GrantEquip(int id)
    {
        if (DataModule.GetEquip(id) != 0) return;
        DataModule.SetEquip(id, 1);
        EquipModule.Instance.NewEquipCheckCID(id);
        EquipModule.Instance.EquipIDsNewGet.Add(id);
    }

    static void GrantHero(int creature, int star, List<RealHeroData> newHeroes)
    {
        // A creature that is worth dust is only a card: the reveal pays it.
        if (CreatureData.GetData(creature) is not { } row || row.DustNum != 0) return;
        var hero = new RealHeroData { id = IDTools.GetNewHeroID(), c = creature, s = star, level = 1 };
        if (hero.id < 1)
        {
            Log.Error($"No hero id is free for the creature {creature}.");
            return;
        }
        DataModule.RemoveFromTeams(hero.id);
        DataModule.SetHeroData(hero.id, hero);
        HeroModule.Instance.NewHeroCheck(creature, true);
        newHeroes.Add(hero);
    }

    /// <summary>Reports a hero or a piece with the source that was last noted for its event.</summary>
    public static void Report(EventReport.EventEnum got, string reasonKey, params object[] properties)
    {
        var (trigger, reason) = ThinkingModule.Instance.GetReportInfo(got) is [var first, var second, ..]
            ? (first, second)
            : (ItemGetReason.UNKNOWN, ItemGetReason.UNKNOWN);
        AnalyticsModule.Instance.ReportEvent(got, trigger, [.. properties, reasonKey, reason]);
    }
}
