/*
 * Changes the player's gear progress through events. The public methods only raise an event; the
 * handlers check the request again, write to DataModule, and then tell listeners, red points and
 * analytics. A handler returns 0 when done, or one of the negative codes when it refuses and has
 * changed nothing.
 */
using static ZovFramework.AnalyticsKeys;
using Report = EventReport.EventEnum;

namespace ZovGame;

/// <summary>The actions that raise a piece, light a node of the tree and note that a piece was looked at.</summary>
public static class EquipActions
{
    public const int NotOwned = -1301, AboveTheTop = -1302, TooDear = -1303, NotTheNextLevel = -1304;

    public static void Upgrade(int id, int level) => EventModule.Instance.HandleEvent(EventEnum.EQUIP_UPGRADE, id, level);

    public static void LightNode(int lv) => EventModule.Instance.HandleEvent(EventEnum.EQUIP_TREELV, lv);

    /// <summary>In a queue only the first of several pieces would count.</summary>
    public static void See(int id) => EventModule.Instance.HandleAtOnce(EventEnum.FIRST_SEE_EQUIP, id);

    /// <summary>
    /// Levels rise one at a time: a piece at 3 accepts 4 and answers 5 with NotTheNextLevel,
    /// provided 5 is within its top.
    /// </summary>
    [Handles(EventEnum.EQUIP_UPGRADE)]
    static int EQUIP_UPGRADE(object[] objs)
    {
        var (id, level) = ((int)objs[0], (int)objs[1]);
        int before = DataModule.GetEquip(id), cost = EquipModule.Instance.CostOfLevel(id, level);
        if (before == 0) return NotOwned;
        if (level > EquipData.Get(id).MaxLevel) return AboveTheTop;
        if (level != before + 1) return NotTheNextLevel;
        // An owned piece going one level up within its top is at least at 2, so CostOfLevel has
        // looked up a real row and not returned its 0.
        if (!CostTool.CostCanAfford(cost))
        {
            // A deed that ran first has used it up.
            EquipUpgradeFrame.OfferMaterials();
            return TooDear;
        }

        EventModule.Instance.InOneUpload(() =>
        {
            CostTool.PayCost(cost, ItemGetReason.UNKNOWN);
            DataModule.SetEquip(id, level);
            NoticeTool.Broadcast(NoticeEnum.UPDATE_HEROS_POWER);
            AnalyticsModule.Instance.ReportEvent(Report.E_EQUIP_LV_UP, "EventModule/EQUIP_UPGRADE",
                P_EQUIP_ID, id, P_EQUIP_LV_BEFORE, before, P_EQUIP_LV_AFTER, level);
            GameController.CountDeed(TaskKind.GearUpgrade);
            NoticeTool.Broadcast(NoticeEnum.EQUIP_UPGRADED, id, level);
        });
        // The tree's nodes depend on the total level, which has just risen.
        RedModule.Announce(EquipTreeModule.RedPath);
        return 0;
    }

    /// <summary>
    /// The level is stored before the notice goes out, so listeners read the new one.
    /// </summary>
    [Handles(EventEnum.EQUIP_TREELV)]
    static int EQUIP_TREELV(object[] objs)
    {
        int lv = (int)objs[0];
        if (!EquipTreeModule.CanLight(lv)) return NotTheNextLevel;
        DataModule.EquipTreeLv = lv;
        NoticeTool.Broadcast(NoticeEnum.EQUIP_TREELV_CHANGED);
        RedModule.Announce(EquipTreeModule.RedPath);
        AnalyticsModule.Instance.ReportEvent(Report.E_EQUIP_TECH_LV_UNLOCK, "EventModule/EQUIP_TREELV",
            P_EQUIP_TECH_LV, lv, P_EQUIP_TECH_CAN_UNLOCK_COUNT, EquipModule.Instance.GetCanUnlockCount());
        return 0;
    }

    [Handles(EventEnum.FIRST_SEE_EQUIP)]
    static int FIRST_SEE_EQUIP(object[] objs)
    {
        int id = (int)objs[0];
        var seen = DataModule.FirstSeeEquipList;
        if (seen.Contains(id)) return 0;
        // Assigns a new list instead of adding to the old one, so the change passes through the
        // property's setter.
        DataModule.FirstSeeEquipList = [.. seen, id];
        RedModule.Announce(RedModule.RedPointTools.EquipPath(id));
        return 0;
    }
}
