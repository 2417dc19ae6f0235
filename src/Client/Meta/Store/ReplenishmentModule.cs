namespace ZovGame;

/// <summary>Asks the server whether it holds a purchase that never arrived, and has it delivered.</summary>
public sealed class ReplenishmentModule : Module<ReplenishmentModule>
{
    const string Key = "IReplenishStoreID";

    protected override void WhenEnabled() => this.Listen(NoticeEnum.CHECK_Replenishment, RequireReplenishment);

    public void RequireReplenishment() => ServerModule.Instance.GetValue(CoreDataModule.Instance.Gid, Key, reply =>
    {
        if (!reply.IsAccepted || !int.TryParse(reply["value"]?.TextForm, out int owed)) return;
        // Taking a value over empties the device's own document, and with it the gold of the last seconds.
        if (owed != CoreDataModule.Instance.Get(Key, 0)) CoreDataModule.Instance.SetSingleData(Key, $"{owed}");
        if (owed > 0) EventModule.Instance.HandleEvent(EventEnum.BUDAN);
    });
}
