/*
 * Drives what lies over a running fight. Tree builds the widgets for plain, challenge and arena
 * fights alike; Init then hides those that the current mode does not use, makes a skill button for
 * each friend, and wires the switches and pause keys. After that notices drive the health bar:
 * HURT changes curhp, and ShowHealth draws it as a share of wholehp. The game's speed is set by
 * ApplySpeed, first after the wait in GatherSpeed and then whenever the switch changes.
 */
using static ZovGame.ConfigInGame;

namespace ZovGame;

/// <summary>
/// Lies over the field for the whole of a fight: the heroes' cards, the two switches, the pause key and how the enemies fare.
/// </summary>
[Template("Prefabs/ui/BattleBottomFrame")]
public sealed class BattleBottomFrame : ZovFrame
{
    /// <summary>
    /// The player's level must be above these: the automatic switch is there from level 2 and the
    /// plain pause key from level 4.
    /// </summary>
    const int AutoAboveLevel = 1, PauseAboveLevel = 3;
    /// <summary>Half a second, counted so that a stall at the start does not change the fight.</summary>
    const int SpeedAfterFrames = 30;

    public required Node BtnsParent, Switches, NormalShow;
    public required Toggle AutoTog, DoubleTog;
    /// <summary>
    /// One key for the plain head and one for the challenge board. Init shows only one of these
    /// heads, but wires both keys.
    /// </summary>
    public required Button OptionBtn, OptionBtn2;
    public required Image EnemySign;
    public required DoubleSlider EnimyHpSlider, RivalHpSlider;
    public required ChallengeBoard BossShow;
    public required Duellists ArenaInfo;
    public required SkillEffectFrame CutIn;

    /// <summary>
    /// The health of all waves together, and what is left of it.
    /// </summary>
    float wholehp, curhp;

    static GameController World => GameController.Instance;

    protected override Node Tree() => new(nameof(BattleBottomFrame), this, At.Fill(),
        CutIn = Template.Make<SkillEffectFrame>(),
        Dock.Dusk(240),
        NormalShow = new(nameof(NormalShow), At.Top(170),
            EnimyHpSlider = DoubleSlider.Make(Lacquer.Coral, At.Top(44, 66, 190)),
            EnemySign = Skin.Icon("boss", At.TopLeft(112, 112, x: 80, y: 26)),
            OptionBtn = PauseKey()),
        BossShow = ChallengeBoard.Make(OptionBtn2 = PauseKey()),
        RivalHpSlider = RivalHealth(),
        ArenaInfo = Duellists.Make(At.Top(130, 166, 24)),
        Dock.Board(400, Skin.Row(At.Bottom(310, 26), 22,
            BtnsParent = Dock.Shelf(nameof(BtnsParent), At.Left(0), 20),
            Switches = new(nameof(Switches), At.Left(158), new Stack { Gap = 24, Align = 0.5f },
                AutoTog = Switch("auto", "ui_auto"),
                DoubleTog = Switch("speed", "×2")))));

    protected override void WhenEnabled()
    {
        this.Listen(NoticeEnum.HURT, objects => ShowHurt((HurtData)objects[0]));
        // The shelf has to be shown along with the switch, because Init hides it when a beginner
        // has neither switch.
        this.Listen(NoticeEnum.SHOWAUTO, () => AutoTog.Node.Active = Switches.Active = true);
        this.Listen(NoticeEnum.HIDE_OPTIONBTN, () =>
        {
            OptionBtn.Node.Active = OptionBtn2.Node.Active = false;
            ShowHealth();
        });
    }

    /// <param name="hps">The whole health of each wave.</param>
    public static void Open(float[] hps, TaskType taskType) => ShowFrame(FrameEnum.BattleBottomFrame, [hps, taskType]);

    public override void Init(object[] objects)
    {
        NormalShow.Active = !World.Invicible;
        BossShow.Node.Active = World.Invicible;
        // Open lists the healths first, but they arrive at index 1. Waves of 300 and 500 make a
        // whole of 800.
        wholehp = curhp = ((float[])objects[1]).Sum();
        RivalHpSlider.Node.Active = World.isArena;
        if (World.isArena)
        {
            EnimyHpSlider.Node.Active = EnemySign.Node.Active = false;
            // From here on ShowHealth draws the rival's bar without knowing the mode. The swap has
            // to come before the Init call below, which would otherwise reach the hidden bar.
            EnimyHpSlider = RivalHpSlider;
        }
        EnimyHpSlider.Init();
        // The friends must be on the field before this window opens, since one who comes later
        // gets no button here.
        foreach (int index in BattlefieldModule.Instance.GetFriendCreaturesIndex())
        {
            ObjTools.CreateFromTemplate(BtnsParent, SpSkillBtn.Path)!.Get<SpSkillBtn>()!.Init(index);
            CutIn.Prepare(BattlefieldModule.Instance.GetCreatureRuntime(index)!.baseInfo.creatureID);
        }
        InitAuto();
        InitSpeed();
        // Has to follow InitAuto and InitSpeed, which decide whether each switch is shown.
        Switches.Active = AutoTog.Node.Active || DoubleTog.Node.Active;
        OptionBtn.Clicked += AppControlModule.Instance.PauseInFighting;
        OptionBtn2.Clicked += AppControlModule.Instance.PauseInFighting;
        OptionBtn.Node.Active = DataModule.MainLv > PauseAboveLevel;
        if (World.Invicible) BossShow.Init(World.roomFight!);
        ArenaInfo.Node.Active = World.isArena;
        ArenaInfo.Show();
    }

    /// <summary>Below the rival's name, running empty towards his face.</summary>
    static DoubleSlider RivalHealth()
    {
        var bar = DoubleSlider.Make(Lacquer.Coral, At.TopRight(370, 46, 150, 274));
        bar.Node.Scale = new(-1, 1, 1);
        return bar;
    }

    static Button PauseKey() => Skin.IconKey("pause", At.TopRight(100, 100, x: 32, y: 36), Lacquer.Plum, 24);

    static Toggle Switch(string icon, string key)
    {
        var lit = Face(Lacquer.Leaf);
        // The toggle starts with its plum face; the lit one lies over it and is shown and hidden
        // by ToggleSelfChange.
        lit.Active = false;
        return new Toggle().On(At.Top(136), new ToggleSound(), new ToggleSelfChange { ActiveControl = [new(lit)] },
            Face(Lacquer.Plum), lit);

        Node Face(Lacquer lacquer) => new("Face", At.Fill(), new Plate { Lacquer = lacquer, Shadow = false },
            Skin.Icon(icon, At.Top(70, 8)),
            Skin.OnLacquer(key, 36, lacquer).On(At.Bottom(46, 14, 10)));
    }

    void InitAuto()
    {
        bool practised = DataModule.MainLv > AutoAboveLevel;
        AutoTog.IsOn = ConfigInGame.AutoSpSkill;
        AutoTog.Changed += on => ConfigInGame.AutoSpSkill = on;
        // A practised player starts each fight with this on, whatever was chosen last. The line
        // stands after the handler, so that the change can reach ConfigInGame too.
        if (practised) AutoTog.IsOn = true;
        AutoTog.Node.Active = practised || StorageModule.LoadInt(StorageKey.FirstClickSpBtn) == 1;
    }

    void InitSpeed()
    {
        // Set before the handler is attached, so that restoring the choice does not apply the
        // speed ahead of GatherSpeed's wait.
        DoubleTog.IsOn = ConfigInGame.DoubleSpeed;
        Run(GatherSpeed());
        DoubleTog.Changed += on =>
        {
            ConfigInGame.DoubleSpeed = on;
            ApplySpeed();
        };
        DoubleTog.Node.Active = DataModule.MainLv > Parameters.DoubleSpeedAboveLevel;
    }

    IEnumerator<Wait> GatherSpeed()
    {
        yield return Wait.Frames(SpeedAfterFrames);
        // A speed that is set in a pause reaches the bullets, but not the fighters' timers.
        while (AppControlModule.Instance.IsPause) yield return Wait.Frame;
        ApplySpeed();
    }

    void ApplySpeed()
    {
        // A cut-in holds time still, and looks at the switch itself when it lets go.
        if (CutIn.Freezes) return;
        AppControlModule.Instance.ScaleGame(BattlefieldModule.ChosenSpeed);
    }

    void ShowHurt(HurtData hurt)
    {
        if (hurt.to.ctype != CreatureType.enimy) return;
        // Negative damage gives health back, but never beyond the whole: with 450 of 500 left, a
        // damage of -80 gives 500 and not 530.
        curhp = Math.Min(curhp - hurt.damage, wholehp);
        ShowHealth();
    }

    void ShowHealth()
    {
        // The damage counted may not add up to the whole, so a finished fight empties the bar
        // outright.
        if (World.roomFight is { isFinash: true }) curhp = 0;
        EnimyHpSlider.SetValue(curhp / wholehp);
    }
}
