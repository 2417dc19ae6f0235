namespace ZovGame;

public enum CheckinStateEnum { Ready, NotReady, Got }

/// <summary>The row of gifts for the first days: each opens with a further day of login and can be taken once.</summary>
public sealed class CheckinModule : Module<CheckinModule>
{
    const string RedPath = "rightlist.checkin";
    const int OpensByItselfFrom = 6;

    /// <summary>Set by the window when it opens: it comes by itself only once a run.</summary>
    public bool show;

    public override void Init() => RedModule.Regist(RedPath, RewardNumber);

    protected override void WhenDestroyed() => RedModule.UnRegist(RedPath);

    public CheckinStateEnum GetState(int checkinID) =>
        checkinID >= CoreDataModule.Instance.Get("ILogindays", 1) ? CheckinStateEnum.NotReady
        : CoreDataModule.Instance.Get(DataModule.CombineKey("ICheckin", checkinID), 0) != 0 ? CheckinStateEnum.Got
        : CheckinStateEnum.Ready;

    public bool ShowCheckinFrame() => DataModule.MainLv >= OpensByItselfFrom && !show && RewardNumber() > 0;

    public int RewardNumber() => CheckinData.GetKeys().Count(day => GetState(day) == CheckinStateEnum.Ready);
}
