using KastFramework;
using static ZovFramework.AnalyticsKeys;

namespace ZovGame;

/// <summary>The fund pays diamonds for the floors of all four towers together: a little to everybody, and more to who has bought it.</summary>
public sealed class GrowthFundDataMgr : Singleton<GrowthFundDataMgr>
{
    public const int GrouthFundID = 49;
    public const string RedPath = "fund_red";

    /// <summary>As it was when the fund's window last opened.</summary>
    public int CurLv { get; private set; }
    public List<FundFrameData> FundDataList { get; } = [.. FundFrameData.All];

    GrowthFundDataMgr() { }

    public static bool IsClaimed(FundFrameData row, bool paid) =>
        DataModule.GetFundDataInfo(row.TaskID) is { } record && (paid ? record.Pay : record.Free);

    public void RefreshCurLv() => CurLv = Tower.AllLevels;

    public int GetCurFreeAvailableCount() => FundDataList.Count(row => IsDue(row, paid: false));

    public int GetCurPaidAvailableCount() => FundDataList.Count(row => IsDue(row, paid: true));

    /// <summary>Reached and not yet claimed, whether or not the fund is bought.</summary>
    public bool IsDue(FundFrameData row, bool paid) =>
        row.NeedLevel <= CurLv && DataModule.GetFundDataInfo(row.TaskID) != null && !IsClaimed(row, paid);

    /// <summary>Pays one kind of reward of every row that is due.</summary>
    public void ClaimAll(bool paid, string trigger) => EventModule.Instance.InOneUpload(() =>
    {
        if (!FundDataList.Exists(row => IsDue(row, paid)) || (paid && DataModule.GrowthFundPay != 1)) return;
        List<ItemObj> diamonds = [new(ItemTools.ID_Diamond, Tick(paid, trigger))];
        ItemModule.Instance.GetDrop(diamonds);
        GetItemsFrame.Show(diamonds);
        RedModule.Announce(RedPath);
        NoticeTool.Broadcast(NoticeEnum.UPDATE_FUNDITEM);
    });

    /// <summary>Marks every row that is due as claimed, and gives the sum of its diamonds.</summary>
    int Tick(bool paid, string trigger)
    {
        int total = 0;
        foreach (var row in FundDataList.Where(row => IsDue(row, paid)))
        {
            var record = DataModule.GetFundDataInfo(row.TaskID)!;
            if (paid) record.Pay = true;
            else record.Free = true;
            DataModule.SetFundDataInfo(row.TaskID, record);
            total += (paid ? row.PaymentRewardNum : row.FreeRewardNum).Sum(amount => amount.Value);
            AnalyticsModule.Instance.ReportEvent(EventReport.EventEnum.E_EXPLORE_TOWER_FIGHT_FUND_CLAIMED, trigger,
                P_EXPLORE_TOWER_FUND_CLAIMED_REWARD_ID, row.TaskID, P_EXPLORE_TOWER_FUND_CURRENT_LV, CurLv, P_COST_FREE, !paid);
        }
        return total;
    }
}
