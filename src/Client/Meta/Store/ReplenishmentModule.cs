namespace ZovGame;

/// <summary>Asks the server whether it holds a purchase that never arrived, and has it delivered.</summary>
public sealed class ReplenishmentModule : Module<ReplenishmentModule>
{
    const string Key = DataModule.Key_Replenishment;

    int deliveries;

    static CoreDataModule Document => CoreDataModule.Instance;

    protected override void WhenEnabled() => this.Listen(NoticeEnum.CHECK_Replenishment, RequireReplenishment);

    public void RequireReplenishment()
    {
        int deliveredBefore = deliveries;
        ServerModule.Instance.GetValue(Document.Gid, Key, reply =>
        {
            // The server names a delivered row until the delivery's upload has reached it.
            if (deliveries != deliveredBefore || Document.DirtyKeys.Contains(Key)) return;
            if (!reply.IsAccepted || !int.TryParse(reply["value"]?.TextForm, out int owed)) return;
            // Taking a value over empties the device's own document, and with it the gold of the last seconds.
            if (owed != Document.Get(Key, 0)) Document.SetSingleData(Key, $"{owed}");
            if (owed > 0) EventModule.Instance.HandleEvent(EventEnum.BUDAN);
        });
    }

    public void Delivered() => deliveries++;
}
