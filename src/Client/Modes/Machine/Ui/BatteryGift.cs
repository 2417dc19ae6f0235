/*
 * Shows a button for a battery gift whenever UpdateUI finds the gift ready, the player out of a
 * fight and far enough in levels. Enabling starts two timers, one that redraws each second and one
 * that makes the button jump, and hooks three notices that redraw, stop the timers or hide the
 * button. A press goes through Accept, which hands AdShowCount a callback that reports the gift as
 * earned. The state of button.Node and effect doubles as the memory of what is on show and whether
 * a jump is running.
 */
namespace ZovGame;

/// <summary>Offers a battery for a play, a few times a day. It stays awake while its button is hidden, to bring it back.</summary>
public sealed class BatteryGift : Component
{
    public const int DailyCounter = 2;

    const float JumpEvery = 600, JumpLasts = 1.6f;

    public required Button button;
    public required Text text;
    public required Node effect;
    public required AdShowCount adshowcount;

    Routine? redrawing, jumping;
    int time;

    protected override Node Tree()
    {
        button = Skin.SideKey("battery", "free_battery", At.Fill(), lacquer: Lacquer.Sky);
        text = button.Node.Find("Text")!.Get<Text>()!;
        text.Node.Area!.Width = 190;
        adshowcount = button.Node.Add(new AdShowCount { reason = AdReason.BatteryGift });
        Skin.Icon("watch_ad", At.Spot(Anchor.TopRight, 54, 54, x: -6, y: -4)).Node.Parent = button.Node;
        effect = new("effect", At.Centre(0, 0), new ParticleImage { Sprite = Art.Prop("spark") },
            new Particles
            {
                Starts = true,
                Burst = 12,
                Life = (0.6f, 1.3f),
                Speed = (140, 260),
                Drag = 2,
                Size = (24, 44),
                Growth = Eases.Hump,
            })
        { Active = false };
        return new(nameof(BatteryGift), this, At.Spot(new(1, 0.322f), 108, 108, x: -350), button, effect);
    }

    protected override void WhenCreated() => button.Clicked += Accept;

    protected override void WhenEnabled()
    {
        redrawing = Every(1, () => UpdateUI(false), first: 1);
        // The first jump comes after 1 second, the later ones 600 seconds apart.
        jumping = Every(JumpEvery, StartJump, first: 1);
        this.Listen(NoticeEnum.BatteryGiftUpdate, () => UpdateUI(false));
        this.Listen(NoticeEnum.BatteryGiftUpdateCancel, Cancel);
        this.Listen(NoticeEnum.BatteryHide, () => button.Node.Active = false);
        UpdateUI(true);
    }

    /// <summary>
    /// Puts the pose back by hand: a jump cut short would leave the button tilted, and
    /// effect.Active still set would make StartJump refuse the next one.
    /// </summary>
    protected override void WhenDisabled()
    {
        Cancel();
        button.Node.Angle = 0;
        button.Node.Scale = Vector3.One;
        effect.Active = false;
    }

    /// <summary>
    /// The label is written even while the button is hidden; the button itself is touched only when
    /// the offer begins or ends. With isinit the offer appears without a jump.
    /// </summary>
    public void UpdateUI(bool isinit)
    {
        var countdown = CountdownModule.Instance;
        bool ready = countdown.CheckCount(ConfigInGame.BatteryGiftCount, CountdownModule.BatteryGift) > 0
            && TimeLeftCountModule.Instance.GetCount(DailyCounter) > 0;
        bool offered = ready && !GameController.Instance.IsFight && DataModule.MainLv > Parameters.BatteryGiftAboveLevel;
        text.Value = ready
            ? "free_battery"
            : TimeTools.ShortTime(countdown.LeftTime_SmallTick(ConfigInGame.BatteryGiftCount, CountdownModule.BatteryGift));
        if (offered == button.Node.Active) return;
        // Must come before StartJump, which returns at once while the button is inactive.
        button.Node.Active = offered;
        if (offered && !isinit) StartJump();
    }

    public void StartJump()
    {
        if (!button.Node.Active || effect.Active) return;
        effect.Active = true;
        this.Tween(JumpLasts, share =>
        {
            // Swings while dying away: at share 0.5 it is sin(10) * 0.5, about -0.27, so the angle
            // is about -3.3. At share 1 it is zero and the button ends upright.
            float wobble = MathF.Sin(share * 20) * (1 - share);
            button.Node.Angle = 12 * wobble;
            button.Node.Scale = new(new Vector2(1 + 0.25f * Eases.Hump(share.Between(0, 0.3f))), 1);
        }, then: JumpFinish);
    }

    public void JumpFinish()
    {
        time++;
        if (time >= 1)
        {
            time = 0;
            effect.Active = false;
        }
    }

    /// <summary>
    /// Also runs on BatteryGiftUpdateCancel. The timers then rest until WhenEnabled makes new ones,
    /// though the notices still redraw.
    /// </summary>
    void Cancel()
    {
        redrawing?.Stop();
        jumping?.Stop();
    }

    void Accept()
    {
        // The harvest is taken just above it.
        if (ZovFrameManager.Instance!.StillCloses()) return;
        StorageModule.PageStream += "4";
        adshowcount.Accept(() => EventModule.Instance.HandleEarned(EventEnum.BATTERY_GIFT));
    }
}
