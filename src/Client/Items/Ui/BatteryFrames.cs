namespace ZovGame;

/// <summary>A pop-up around one battery.</summary>
public abstract class BatteryPopup : Popup
{
    protected Node Offer(string titleKey, params ReadOnlySpan<Thing?> keys) => Frame(titleKey,
        Vitrine.Of(380, 0, new("Battery", At.Centre(290, 290), Skin.Picture(Art.Picture("Images/store/battery"), At.Fill())) { Angle = -12 }),
        Skin.Paragraph("ui_battery_text", 40),
        Skin.Row(At.Top(124), 36, keys));
}

/// <summary>Hands over the battery for a level that was passed. Taking it is the only way out, so it can't be lost.</summary>
[Template("Prefabs/ui/GetBatteryFrame")]
public sealed class GetBatteryFrame : BatteryPopup
{
    public required Button btn;

    protected override Node Tree() => Offer("ui_battery_title", btn = Skin.Key("receive", Lacquer.Leaf, At.Centre(440, 124), size: 50));

    public override void Init(object[] objects)
    {
        Closable = false;
        btn.Clicked += () =>
        {
            Hide();
            AudioModule.Instance.Sound_Custom("loot_drop");
            MachineActions.RewardLevel(UITools.GetTriggerPath(btn.Node));
            if (RateGame.NeedShowRate()) RateGame.Show(FrameEnum);
        };
    }
}

/// <summary>Offers a battery for a play: the same gift as on the road, and out of the same daily count.</summary>
[Template("Prefabs/ui/GetBatteryADFrame")]
public sealed class GetBatteryADFrame : BatteryPopup
{
    public required Button WatchBtn, BackBtn;

    protected override Node Tree() => Offer("free_battery",
        BackBtn = Skin.Key("cancel", Lacquer.Sky, At.Centre(340, 124)),
        WatchBtn = Skin.Key("ui_theatre_watch", Lacquer.Leaf, At.Centre(450, 124), "watch_ad"));

    public override void Init(object[] objects)
    {
        var offer = WatchBtn.Node.Add(new AdShowCount { reason = AdReason.BatteryGift });
        WatchBtn.Interactable = TimeLeftCountModule.Instance.GetCount(BatteryGift.DailyCounter) > 0;
        BackBtn.Clicked += Hide;
        WatchBtn.Clicked += () =>
        {
            Hide();
            offer.Accept(() => EventModule.Instance.HandleEarned(EventEnum.BATTERY_GIFT));
        };
    }
}
