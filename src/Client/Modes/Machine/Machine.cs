/*
 * Shows the gold machine from what MachineModule reports and passes taps on to it. EachFrame waits
 * for the module, connects to it, then reads stage, charge and battery anew and sets smoke, bar,
 * temperature and mood by them. A tap goes through Tap and Harvest to the module's Collect, and
 * the Collected event brings the gold to ShowHarvest, which sends the coins flying. Notices start
 * the battery effects and Celebrate, which reads the sum that ShowHarvest left in lastHarvest.
 */
using static ZovFramework.AnalyticsKeys;

namespace ZovGame;

/// <summary>The gold machine in the world: it takes the player's taps and acts out what <see cref="MachineModule"/> knows.</summary>
[Template(Path)]
public sealed class Machine : Component
{
    public const string Path = "Prefabs/Machine";

    /// <summary>
    /// Added per frame, not per second, once a tap has set fast: from 0 the bar goes to 0.5, 1 and
    /// 1.5, and starts over in the fourth frame.
    /// </summary>
    const float clickfastadd = 0.5f;
    const int CoinsOfCycle = 3, CoinsOfBatteryCycle = 15;
    /// <summary>World units for each unit of a widget that stands in the world: as large as the same widget in a window.</summary>
    const float WidgetScale = 1 / 385f;

    public required Machine_button button;
    public required Machine_bar bar;
    public required Machine_temperature temperature;
    public required MachineCoins coin;
    public required MachineMood mood;
    public required MachineTips textcontent;
    public required Animator body, batteryin, batterylight, clicklight;
    public required Node batteryout, smokebig, smokelittle, smokesideleft, smokesideright, x5btn;
    public required NumberView multitext;

    float bar_percent;
    bool fast, hasReportMax;
    /// <summary>
    /// -1 means that no stage has been seen yet. WhenDisabled leaves the value alone, so a stage
    /// that changed while the machine was off is announced on its return.
    /// </summary>
    int old_activeID = -1;
    BigInteger lastHarvest;
    /// <summary>
    /// Null until EachFrame connects, and again after WhenDisabled, which also unsubscribes. Each
    /// return therefore connects afresh without showing a harvest twice.
    /// </summary>
    MachineModule? model;

    /// <summary>
    /// Until level 2 the button is off, the body rests halfway through its motion, the bar is empty
    /// and no coins are thrown.
    /// </summary>
    static bool Awake => DataModule.MainLv > 1;
    static bool RewardShown => ZovFrameManager.Instance?.HaveFrame(FrameEnum.GetItemsFrame) == true;
    /// <summary>Coins and sums fly above pages and sheets, so they would come out of nowhere and cover their words.</summary>
    static bool Covered => ZovFrameManager.Instance is { HasSheet: true } or { FFrame: not (null or HomeUI or PreBattleFrame or BattleBottomFrame) };

    protected override Node Tree()
    {
        var look = Template.Make<MachineBody>();
        var glyphs = MachineTips.Glyphs();
        batteryin = MachineEffects.BatteryIn();
        batterylight = MachineEffects.BatteryLight();
        clicklight = MachineEffects.ClickLight();
        multitext = new NumberView { Glyphs = glyphs, Layer = Layers.Creature, Order = MachineEffects.InFront }.On();
        multitext.Node.Position = new(0, 0.566f, 0);
        multitext.Node.Scale = new(0.5f);
        foreach (var fitting in (Component[])[batteryin, batterylight, clicklight, multitext]) fitting.Node.Parent = look.Hull;
        look.Hull.Find(MachineBody.Plaque)?.Active = true;
        return new(nameof(Machine), this, bar = new() { Body = look }, temperature = new() { Body = look },
            body = new Animator { Motions = MachineEffects.Work }.On(mood = MachineMood.Around(look)),
            smokelittle = MachineEffects.Smoke(big: false), smokebig = MachineEffects.Smoke(big: true),
            smokesideleft = MachineEffects.Steam(-1), smokesideright = MachineEffects.Steam(1), batteryout = MachineEffects.BatteryOut(),
            coin = Template.Make<MachineCoins>(),
            textcontent = MachineTips.At(new(0, 0.88f, 0), glyphs),
            Board("touch", Layers.Map, button = new Machine_button { ShowsState = false }.On(At.Centre(380, 430, 0, 210), new Image())),
            Board("offer", Layers.Top, x5btn = Template.Make<Machine_x5_button>().Node),
            new Node("guide", At.Centre(3.8f, 4.3f),
                new LogicTag { LogicID = GuideStep.Machine, iscamerapos = true })
            { Position = new(0, 0.545f, 0) });

        // Content is laid out in window units and shrunk here: the touch area of 380 by 430
        // becomes about 0.99 by 1.12 world units.
        static Node Board(string name, string layer, Thing content) =>
            new(name, At.Centre(0, 0), new WorldCanvas { Layer = layer }, content) { Scale = new(WidgetScale) };
    }

    protected override void WhenCreated() => button.OnPressed += Tap;

    protected override void WhenEnabled()
    {
        this.Listen(NoticeEnum.TASK_FINISH_MAIN_UI_UPDATE, Unlock);
        this.Listen(NoticeEnum.MAINLV_UPDATE, Unlock);
        this.Listen(NoticeEnum.BATTERY_IN, () => Effect(true));
        this.Listen(NoticeEnum.BATTERY_OUT, () => Effect(false));
        this.Listen(NoticeEnum.HARVESTGROUND_GM, FlyCoin);
        this.Listen(NoticeEnum.HARVESTGROUND_OFFLINE, () => Run(Celebrate()));
        this.Listen(NoticeEnum.HARVESTGROUND_OFFILINE_DOUBLE, () => Run(Celebrate()));
    }

    protected override void EachFrame()
    {
        if (!MachineModule.Inited) return;
        if (model == null)
        {
            model = MachineModule.Instance;
            Connect(model);
        }
        int stage = model.ActiveIDNow;
        bool energy = model.IsEnergy();
        var data = MachineData.Get(stage);
        smokesideleft.Active = smokesideright.Active = stage == MachineModule.MaxActiveID;
        // The smokes add up: stages 1 and 2 have the little one alone, and from stage 3 the big
        // one rises beside it.
        smokelittle.Active = stage > 0;
        smokebig.Active = stage > 2;
        multitext.Value = data.MultiText.Replace(".", LocalModule.Numbers.NumberDecimalSeparator);
        multitext.Color = Machine_temperature.ColorOf(stage).Mix(Color.White, 0.25f);
        RunBar(data, energy);
        temperature.SetPercent(model.TimePercent(), stage);
        batterylight.Node.Active = energy;
        x5btn.Active = model.ShowAdTag();
        mood.Follow(model);
        AnnounceStage(stage, data);
    }

    protected override void WhenDisabled()
    {
        model?.Collected -= ShowHarvest;
        model = null;
        batteryin.Node.Active = batteryout.Active = false;
    }

    /// <summary>Collects for a tap, which does nothing during a fight.</summary>
    public void Harvest()
    {
        if (BattlefieldModule.Instance.BattleState != BattleState.normal) return;
        if (StorageModule.LoadInt(StorageKey.Vibrator, 1) > 0) ZovExtern.StartVibrator([0, 100], -1);
        // Asked before Collect, which is handed the tap's charge and could change the answer.
        if (MachineModule.Instance.CanClickAdd())
        {
            fast = true;
            clicklight.Play(MachineEffects.Flash);
        }
        MachineModule.Instance.Collect(MachineModule.TapCharge);
    }

    /// <summary>
    /// TakeAll empties the emitters, so a second call straight after it has no coins left to send.
    /// </summary>
    public void FlyCoin() => FlyResourcesFrame.Fly(ItemTools.ID_Gold, coin.TakeAll(), inWorld: true);

    public void ShowAddGoldTips(BigInteger addgold)
    {
        if (!addgold.IsZero) textcontent.Show($"+{UITools.ShowBigNumber(addgold).TrimEnd()}");
    }

    public void Effect(bool isin)
    {
        batteryin.Node.Active = batteryout.Active = false;
        if (isin) Start(batteryin.Node, "battery_in");
        else After(0.1f, () => Start(batteryout, "battery_out"), real: true);

        static void Start(Node effect, string sound)
        {
            effect.Active = true;
            AudioModule.Instance.Sound_Custom(sound);
        }
    }

    void Connect(MachineModule module)
    {
        module.Collected += ShowHarvest;
        Unlock();
        // A battery that went in while nobody looked sits in its socket already.
        if (!module.IsEnergy()) return;
        batteryin.Node.Active = true;
        // Held at the end of its motion and without the sound, whereas Effect plays the battery
        // going in.
        batteryin.Hold(batteryin.State, 1);
    }

    void Unlock() => button.Enabled = Awake;

    void Tap()
    {
        if (!MachineModule.Inited) return;
        // While an offline harvest is on offer, a tap opens its window and collects nothing.
        // During a fight neither happens, as Harvest checks the battle state itself.
        if (!MachineModule.Instance.ShowOffline()) Harvest();
        else if (BattlefieldModule.Instance.BattleState == BattleState.normal) ZovFrame.ShowFrame(FrameEnum.OfflineHarvestFrame);
    }

    void ShowHarvest(BigInteger gold)
    {
        if (Covered)
        {
            // The points are dropped, so no coin will fly to the counter. The notice has to update
            // it instead.
            coin.TakeAll();
            NoticeTool.Broadcast(NoticeEnum.GOLD);
            return;
        }
        // The counter moves when a coin reaches it, so gold never goes without one.
        if (gold > 0 && coin.Count == 0) coin.Throw(1);
        FlyCoin();
        lastHarvest = gold;
        ShowAddGoldTips(gold);
        mood.Body.Hop();
    }

    /// <summary>The window of the boxes would hide the fountain, so that waits until it is closed.</summary>
    IEnumerator<Wait> Celebrate()
    {
        yield return Wait.Seconds(0.25f);
        // Copied before the wait, since a harvest made while the window is open would overwrite
        // the field.
        var gold = lastHarvest;
        if (RewardShown)
        {
            yield return Wait.Until(() => !RewardShown);
            ShowAddGoldTips(gold);
        }
        mood.Cheer();
        coin.Fountain();
        // Sprayed coins live for 2 seconds, so after 0.65 they are still in the air for FlyCoin to
        // take, along with those lying about.
        yield return Wait.Seconds(0.65f);
        FlyCoin();
    }

    void RunBar(MachineData data, bool energy)
    {
        // Tested before the next step is added, so a full bar is drawn for a frame before it
        // empties. The count also runs below level 2, where only the coins are withheld.
        if (bar_percent > 1)
        {
            bar_percent = 0;
            fast = false;
            if (Awake) coin.Throw(energy ? CoinsOfBatteryCycle : CoinsOfCycle);
        }
        else bar_percent += fast ? clickfastadd : Clock.Delta / data.OneActiveTime;
        float share = Awake ? Math.Clamp(bar_percent, 0, 1) : 0.5f;
        body.Hold(body.State, share);
        bar.SetPercent(Awake ? share : 0);
    }

    void AnnounceStage(int stage, MachineData data)
    {
        // Only a climb makes a sound, and it is the new stage's: from 1 to 3 plays the one of
        // stage 3. A fall reaches the mood alone.
        if (old_activeID >= 0 && stage > old_activeID) AudioModule.Instance.Sound_Custom(data.JumpSoundKey);
        if (old_activeID >= 0 && stage != old_activeID) mood.StageChanged(old_activeID, stage);
        if (stage == MachineModule.MaxActiveID && !hasReportMax)
            AnalyticsModule.Instance.ReportEvent(EventReport.EventEnum.E_MACHINE_MAX_ACTIVE, "Machine/Update", P_MACHINE_IS_ENERG, true);
        // Turns false as soon as the stage leaves the top, so each arrival is reported once. A
        // machine already at the top when first seen is reported too.
        hasReportMax = stage == MachineModule.MaxActiveID;
        old_activeID = stage;
    }
}
