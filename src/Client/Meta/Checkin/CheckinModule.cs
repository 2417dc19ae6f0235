namespace ZovGame;

public enum CheckinStateEnum { Ready, NotReady, Got }

/// <summary>The row of gifts for the first days: each opens with a further day of login and can be taken once.</summary>
public sealed class CheckinModule : Module<CheckinModule>
{
    public const string RedPath = "rightlist.checkin";
    const int OpensByItselfFrom = 6;

    /// <summary>The window has been open in this run, and does not come by itself any more.</summary>
    public bool show;

    public static int LoginDays => Saved.Read(DataModule.Key_LoginDays, 1);

    public override void Init() => RedModule.Regist(RedPath, RewardNumber);

    protected override void WhenDestroyed() => RedModule.UnRegist(RedPath);

    public CheckinStateEnum GetState(int checkinID) =>
        checkinID >= LoginDays ? CheckinStateEnum.NotReady
        : Saved.Read(ClaimedKey(checkinID), 0) != 0 ? CheckinStateEnum.Got
        : CheckinStateEnum.Ready;

    /// <summary>Grants a day that is ready, else gives null.</summary>
    public List<ItemObj>? GetReward(int checkinID)
    {
        if (GetState(checkinID) != CheckinStateEnum.Ready) return null;
        var stacks = ItemModule.Give(ItemTools.GetDrops(CheckinData.Get(checkinID).DropID));
        Saved.Write(ClaimedKey(checkinID), 1);
        return stacks;
    }

    public void ShowUIFlag() => show = true;

    public bool HideCheckInBtn(int checkinID) =>
        CheckinData.GetKeys() is [.., var last] && last == checkinID && GetState(last) == CheckinStateEnum.Got;

    public bool ShowCheckinFrame() => DataModule.MainLv >= OpensByItselfFrom && !show && RewardNumber() > 0;

    public int RewardNumber() => CheckinData.GetKeys().Count(day => GetState(day) == CheckinStateEnum.Ready);

    static string ClaimedKey(int checkinID) => DataModule.CombineKey(DataModule.Key_CheckinN, checkinID);
}
