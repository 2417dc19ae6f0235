/*
 * Shows the drill, the coins it throws out and the gold waiting to be taken. While enabled it sets
 * DrillingModule.inited, which lets that module watch the battery and broadcast its end; the
 * module also supplies the amounts and times shown here. EachFrame adjusts the coin limits every
 * frame and refreshes the labels once per drilling period. Tap reads the harvest, starts it
 * through MachineActions and may open the offline window, while HarvestUI sends the lying coins
 * flying when its notice arrives.
 */
namespace ZovGame;

/// <summary>The simpler machine in the world: it drills, coins pile up around it, and a tap takes them all.</summary>
[Template("Prefabs/machine/DrillingMachine")]
public sealed class DrillingMachine : Component
{
    const string Work = "kuangji_work", BatteryIn = "kuangji_battery_in", BatteryOut = "kuangji_battery_out";
    /// <summary>
    /// Pixel turns the board's layout units into world units: 385 of them make 1.
    /// </summary>
    const float Pixel = 1 / 385f, CoinSize = 0.118f, Forever = 100_000;
    const int WindowAboveLevel = 5, FillingRefreshes = 4, BatteryHeap = 10, GuideReach = 3;

    static readonly int[] GuideSteps = [1, 2, 3];

    static readonly MotionSet Motions = new(Work,
        new Clip(Work, 0.3f, static (rig, share) => Pose(rig, 5 * Eases.Hump(share), MathF.Sin(share * MathF.Tau)), loop: true),
        new Clip(BatteryIn, 0.5f, static (rig, share) => Pose(rig, 70 * Eases.Hump(share), 0)),
        new Clip(BatteryOut, 0.5f, static (rig, share) => Pose(rig, -16 * Eases.Hump(share), 4 * Eases.Hump(share))))
    { Then = new() { [BatteryIn] = Work, [BatteryOut] = Work } };

    public required Text text, addcache_text, groundgold;
    public required Node textcontent, batteryout;
    public required Animator animator;
    public required Particles coinps, groundcoinps;
    public required Button button;

    float deltatime;
    int beginnum;

    static DrillingModule Model => DrillingModule.Instance;

    protected override Node Tree()
    {
        // Made first because the flying coins name it as their heir: a coin that ends its flight
        // goes on as one lying on the ground.
        groundcoinps = Coins(new() { Life = Forever, Speed = (0.05f, 0.3f), Heading = (-140, -40), Drag = 5 }, Layers.Shadow);
        coinps = Coins(new()
        {
            Starts = true,
            Rate = 6,
            Life = 0.6f,
            Speed = (1.6f, 2.1f),
            Heading = (55, 125),
            Gravity = new(0, -6.2f),
            Spin = (-500, 500),
            Heir = groundcoinps,
        }, Layers.Creature);
        addcache_text = Skin.Title("", 64, At.Centre(420, 80));
        addcache_text.Node.Add<Pop>();
        // Stays hidden as a pattern; Tap shows a copy for each harvest.
        addcache_text.Node.Active = false;
        return new(nameof(DrillingMachine), this,
            new Node("Board", At.Centre(0, 0), new WorldCanvas { Layer = Layers.Creature },
                animator = new Animator { Motions = Motions }.On(At.Centre(0, 0),
                    Part("bit", At.Centre(120, 190, y: 96)), Part("body", At.Centre(420, 480, y: 230))),
                Part("mound", At.Centre(360, 100, y: 26)),
                Skin.Pill(At.Centre(320, 64, y: 500), Skin.Amount("gold", groundgold = Skin.Title("0", 40, At.Centre(0, 60)), At.Fill())),
                text = Skin.Title("", 40, At.Centre(200, 56, x: 300, y: 120)),
                textcontent = new(nameof(textcontent), At.Centre(0, 0, y: 400), addcache_text),
                button = new Button { ShowsState = false }.On(At.Centre(380, 460, y: 230), new Image()))
            { Scale = new(Pixel) },
            batteryout = MachineEffects.BatteryOut(), coinps, groundcoinps);
    }

    protected override void WhenCreated() => button.Clicked += Tap;

    protected override void WhenEnabled()
    {
        Model.inited = true;
        this.Listen(NoticeEnum.BATTERY_IN, () => Effect(isin: true));
        this.Listen(NoticeEnum.BATTERY_OUT, () => Effect(isin: false));
        this.Listen(NoticeEnum.HARVESTGROUND_GM, HarvestUI);
    }

    protected override void WhenDisabled() => Model.inited = false;

    protected override void EachFrame()
    {
        if (!Model.inited) return;
        bool charged = Model.IsEnergy();
        int drop = Model.OneDrop();
        // A battery allows ten times as many coins on the ground: 12 become 120.
        groundcoinps.Most = Model.GroundNeedParticles() * (charged ? BatteryHeap : 1);
        // Until the fifth refresh the limit is whatever the ground still lacks, so the heap fills
        // quickly: with 40 wanted and 25 lying, 15 may fly. After that it is the normal drop. A
        // drop of 0 stops the coins in both cases. beginnum is not reset, so this filling happens
        // once in the life of the component.
        coinps.Most = drop != 0 && beginnum <= FillingRefreshes ? Math.Max(groundcoinps.Most - groundcoinps.Count, 0) : drop;
        // While one of the guide steps is prepared, the key is three times as large and easier to
        // hit.
        button.Node.Scale = GuideSteps.Any(LogicModule.Instance.IsPrepared) ? new(GuideReach, GuideReach, 1) : Vector3.One;
        // Done every frame, so the time left vanishes as soon as the battery is empty and does not
        // wait for the next refresh.
        if (!charged) text.Value = "";

        // The periods are configured in ticks of 100 ns, so 10,000,000 of them make one second.
        float period = (float)(charged ? ConfigInGame.DrillingTick_Battery : ConfigInGame.DrillingTick) / TimeSpan.TicksPerSecond;
        deltatime += Clock.Delta;
        if (deltatime <= period) return;
        beginnum++;
        // Subtracting keeps the remainder: at a period of 1 s, a sum of 1.02 leaves 0.02 for the
        // next round. After a long frame the missed refreshes follow one per frame.
        deltatime -= period;
        text.Node.Active = charged;
        text.Value = Model.GetBatteryLefttime();
        groundgold.Value = $"{Model.CalculateGroundGold()}";
    }

    public void Effect(bool isin)
    {
        animator.Play(isin ? BatteryIn : BatteryOut);
        if (isin) return;
        // Switched off before it is switched on, so that an effect still active from an earlier
        // battery is enabled anew.
        batteryout.Active = false;
        After(0.1f, () => batteryout.Active = true);
    }

    public void HarvestUI()
    {
        List<Vector2> points = [];
        // The positions must be gathered before Clear, which removes the coins. They are turned
        // from the particles' own space into world space, as inWorld tells the flying frame.
        foreach (var coin in groundcoinps.Alive) points.Add(Vector2.Transform(coin.Position, groundcoinps.Node.World));
        groundcoinps.Clear();
        FlyResourcesFrame.Fly(ItemTools.ID_Gold, [.. points], inWorld: true);
    }

    public static Vector2 World2UI(Vector3 worldpos) => ObjTools.Worldpos2UIpos(worldpos);

    static void Pose(Node rig, float raised, float angle)
    {
        rig.Area!.Anchored = new(0, raised);
        rig.Angle = angle;
    }

    static Image Part(string name, Area at) => Skin.Picture(Art.Picture("Drill/" + name), at);

    static Particles Coins(Particles coins, string layer)
    {
        coins.Size = CoinSize;
        return coins.On(new ParticleView { Sprite = Art.Prop("coin"), Layer = layer, Order = MachineEffects.InFront });
    }

    void Tap()
    {
        // Taps count only in the normal battle state; otherwise nothing is collected and no sound
        // is played.
        if (BattlefieldModule.Instance.BattleState != BattleState.normal) return;
        StorageModule.PageStream += "3";
        AudioModule.Instance.Sound_Custom("collect_coin");
        // A missing setting reads as 1, so the phone vibrates unless the player has turned it off.
        if (StorageModule.LoadInt(StorageKey.Vibrator, 1) > 0) ZovExtern.StartVibrator([0, 100], -1);
        // The three values are read before the harvest because it restarts the clock they are
        // counted from. The window at the end still needs the old ones.
        bool longAway = Model.NeedShowFrame();
        long elapsed = Model.TimeMillisecond();
        var gold = Model.CalculateGroundGold();
        // With no gold there is neither a label nor a harvest, so the time already gathered keeps
        // running.
        if (gold != 0)
        {
            addcache_text.Value = $"+{UITools.ShowBigNumber(gold)}";
            // Each harvest gets its own copy for one second, so quick taps do not cut one
            // another's labels short.
            var label = ObjTools.CopyObject(textcontent, addcache_text.Node);
            label.Active = true;
            After(1, label.Destroy);
            MachineActions.HarvestDrill(byPlayer: true, elapsed);
        }
        NoticeTool.Broadcast(NoticeEnum.GUILD_GET_GOLD);
        // Opens after more than 600 seconds of production, and from main level 6 on.
        if (longAway && DataModule.MainLv > WindowAboveLevel) OfflineHarvestFrame.ShowForDrill(gold, elapsed);
    }
}
