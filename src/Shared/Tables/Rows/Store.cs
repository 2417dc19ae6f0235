/// <summary>A product; a page below 0 keeps it out of the store window.</summary>
public sealed class StoreData : Row<int, StoreData>
{
    public int storeIndex;
    public string ItemID;
    public Xint Page;
    public string Title, Description, BanAdDesc, FirstRechargeDescription;
    public Xbool FirstRechargeEffect;
    public Xint FirstRechargeExtraDrop;
    public Xbool TotalFirstChargeEffect;
    public string Icon, Tag, TagText, CostType;
    public Xint Cost;
    public Xfloat CostUS;
    public string GotType;
    public Xint GetValue, DailyMaxKey;
    public string QuickPayItemName, QuickPayUnitName;
    public Xint AccountMax;
}

/// <summary>A tab of the store.</summary>
public sealed class StorePageData : Row<int, StorePageData>
{
    public int pageIndex;
    public string Icon;
}

/// <summary>A gift code.</summary>
public sealed class GiftData : Row<int, GiftData>
{
    public int GiftID;
    public string text;
    public Xint DropID;
}

/// <summary>A step of the growth fund, reached by the sum of the tower levels.</summary>
public sealed class FundFrameData : Row<int, FundFrameData>
{
    public int TaskID;
    public Xint NeedLevel;
    public Xint[] FreeRewardID, FreeRewardNum, PaymentRewardID, PaymentRewardNum;
}
