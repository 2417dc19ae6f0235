namespace ZovGame;

/// <summary>Keeps the red point on the home screen's store button up to date.</summary>
public sealed class HomeModel : Module<HomeModel>
{
    const string RedPath = "store.new";

    public override void Init() => RedModule.Regist(RedPath, () =>
        TimeLeftCountModule.Instance.GetCount(21) + TimeLeftCountModule.Instance.GetCount(3));

    protected override void WhenEnabled() => this.Listen(NoticeEnum.STORE_DATA_UPDATE, () => RedModule.Announce(RedPath));

    protected override void WhenDestroyed() => RedModule.UnRegist(RedPath);
}
