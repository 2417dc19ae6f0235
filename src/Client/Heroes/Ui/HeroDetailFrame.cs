using static ZovGame.HeroModule;

namespace ZovGame;

/// <summary>One of the player's heroes. Holding its key shows level after level, and saves them together once the hand rests.</summary>
[Template("Prefabs/ui/HeroDetailFrame")]
public sealed class HeroDetailFrame : ZovFrame
{
    const float StepSeconds = 0.2f, CommitSeconds = 0.5f, TuneSeconds = 1.5f;
    const string GainColor = "#1EFF00";

    /// <summary>The semitones of a major scale that climbs with the levels and then begins again.</summary>
    static readonly int[] Tune = [0, 2, 4, 5, 7, 9, 11, 12, 14, 16, 17, 19];

    public required HeroDetailUI detailPart;
    public required Button BackBtn, UpGradeBtn, ResetLvBtn, ResolveBtn;
    public required Text LevelUpTitle, LvupCostText, ResetcostText, LevelUpMaxTitle, ChangeText;
    public required Node ResonanceInfo;
    public required Group ChangePopup;

    int id, note;
    string frompage = "";
    Xint addlv = 0;
    bool click, hasChangeLevel;
    float timer;
    double lastNote;
    Routine? commit, tweener;

    static HeroModule Heroes => HeroModule.Instance;

    RealHeroData Hero => DataModule.GetHeroData(id)!;

    protected override Node Tree()
    {
        BackBtn = Skin.IconKey("chevron_left", At.Spot(Anchor.Left, 124, 124, x: 66), Lacquer.Plum, 24).Marked(GuideStep.HeroClose);
        ResetLvBtn = SmallKey("reset", "ui_hero_reset", x: 236);
        ResetcostText = Skin.Title("", 26, At.Inset(6, 0, 6));
        Skin.Pill(At.Spot(Anchor.TopRight, 92, 38, x: 0, y: -4), ResetcostText).Parent = ResetLvBtn.Node;
        ResolveBtn = SmallKey("mail", "ui_hero_resolve", x: 412);
        // The guide's last step ends a frame after it has opened this window, and would take a hole that came at once away with it.
        UpGradeBtn = Skin.Key(Lacquer.Sun, At.Right(450, 4, 2),
            new LogicTag { LogicID = GuideStep.LevelUp, canactive = false, delay = 0.3f },
            LevelUpTitle = Skin.OnLacquer("Lv up", 54, Lacquer.Sun).On(At.Top(72, 10, 24)),
            LvupCostText = Skin.Title("", 38, At.Bottom(52, 22, 20)),
            LevelUpMaxTitle = Skin.Title("ui_starup_cap", 44, At.Inset(24, 0, 24, 10)),
            Skin.Shine());
        ResonanceInfo = Skin.Well(At.Inset(160, 18, 4, 18), Skin.Icon("resonance", At.Spot(Anchor.Left, 96, 96, x: 70)),
            Skin.Words("ui_hero_resonating", 36, At.Inset(136, 8, 20, 8)));
        detailPart = HeroDetailUI.Make(Page.TopBar, BackBtn, ResetLvBtn, ResolveBtn, UpGradeBtn, ResonanceInfo);
        ChangeText = Skin.Title("", 44, At.Fill(), align: 0);
        ChangePopup = new Group { Alpha = 0, Clickable = false }.On(At.Spot(Anchor.Bottom, 270, 190, x: 300, y: 1400), ChangeText);
        return new(nameof(HeroDetailFrame), this, At.Fill(), new Image(), FrameClips.Panel(detailPart, ChangePopup));
    }

    protected override void WhenEnabled()
    {
        this.Listen(NoticeEnum.HERO_RESET, OnHeroChanged);
        this.Listen(NoticeEnum.HEROLV_CHANGED, OnHeroChanged);
        this.Listen(NoticeEnum.GOLD, OnGoldChanged);
        this.Listen(NoticeEnum.EQUIP_UPGRADED, Redraw);
        LogicModule.Instance.Active(GuideStep.DetailShown);
    }

    protected override void WhenDisabled()
    {
        if (RootModule.restartflag) return;
        SendLevels();
        LogicModule.Instance.Active(GuideStep.DetailClosed);
    }

    protected override void WhenApp(AppChange change)
    {
        if (change == AppChange.Quits) SendLevels();
    }

    protected override void EachFrame()
    {
        if (!click) return;
        if (timer == 0)
        {
            Step();
            return;
        }
        timer += Clock.Frame;
        if (timer > StepSeconds) timer = 0;
    }

    /// <param name="frompage">The letter of the opener in the trail of pages.</param>
    public static void Show(int heroId, string frompage)
    {
        // A dismissed hero stays in sight until the server has answered.
        if (DataModule.GetHeroData(heroId) != null) ShowFrame(FrameEnum.HeroDetailFrame, [heroId, frompage]);
    }

    /// <summary>A farewell may wait behind a slow upload, and the player may have opened the hero again meanwhile.</summary>
    public static void CloseFor(int heroId)
    {
        if (ZovFrameManager.Instance?.GetFrame(FrameEnum.HeroDetailFrame) is not HeroDetailFrame window || window.id != heroId) return;
        window.UpgradeClickUp();
        window.addlv = 0;
        window.Hide();
    }

    public override void Init(object[] objects)
    {
        StorageModule.PageStream += "I";
        id = (int)objects[1];
        frompage = (string)objects[2];
        ResonanceInfo.Active = Hero.isResonance;
        UpGradeBtn.Node.Active = ResetLvBtn.Node.Active = ResolveBtn.Node.Active = !ResonanceInfo.Active;
        Redraw();
        UpGradeBtn.Pushed += UpgradeClickDown;
        UpGradeBtn.LetGo += UpgradeClickUp;
        BackBtn.Clicked += Leave;
        ResetLvBtn.Clicked += AskReset;
        ResolveBtn.Clicked += AskResolve;
    }

    public void UpgradeClickDown()
    {
        if (!UpGradeBtn.Enabled) return;
        click = true;
        // At once: a quick tap is over before the next frame.
        Step();
    }

    public void UpgradeClickUp()
    {
        timer = 0;
        click = false;
    }

    /// <summary>On paper its name needs no edge.</summary>
    static Button SmallKey(string icon, string name, float x)
    {
        var key = Skin.IconKey(icon, At.Spot(Anchor.Left, 104, 104, x: x, y: 18), margin: 10);
        var label = Skin.Label(name, 26, At.Spot(Anchor.Bottom, 176, 36, y: -26));
        label.Catches = true;
        label.Node.Parent = key.Node;
        return key;
    }

    void Step()
    {
        timer = Clock.Frame;
        commit?.Stop();
        int refusal = Heroes.CanLevelUp(id, addlv + 1);
        var kind = refusal == 0 ? Heroes.IsSpecialLv(id, addlv + 1) : SkillUpLv.none;
        if (refusal != 0 || kind != SkillUpLv.none) UpgradeClickUp();
        if (kind is SkillUpLv.main or SkillUpLv.nor1 or SkillUpLv.nor2)
        {
            HeroSkillLvUpFrame.Show(id, addlv, kind);
            addlv = 0;
            return;
        }
        if (refusal != 0) Explain(refusal);
        else if (kind == SkillUpLv.breakthrough) BreakThrough();
        else GainLevel();
        commit = Run(delayLevelUpEvent());
    }

    void Explain(int refusal)
    {
        switch (refusal)
        {
            case NeedsDust:
                if (ExplorePages.IsOpen(ExplorePages.Towers)) DustTaskUI.Suggest("tips_no_dust", "switch_to_dust");
                else ShowTips("WARNING", "tips_no_dust_underlimit");
                break;
            case NeedsGold:
                StorageModule.PageStream += "2";
                if (ExplorePages.IsOpen(ExplorePages.Boss)) ChallengeMode.Boss.Suggest("tips_no_gold_new", "switch_to_gold");
                else ShowTips("WARNING", "tips_no_gold_underlimit");
                break;
            case AtTheTop:
                ShowTips("WARNING", "lv_max_text");
                break;
            case NeedsStar:
                HeroManageUI.OfferStarFor(id);
                break;
        }
    }

    void BreakThrough()
    {
        addlv += 1;
        var grown = Hero;
        grown.l += addlv;
        Heroes.ShowHeroBreakThroughFrame(grown);
    }

    void GainLevel()
    {
        addlv += 1;
        detailPart.LvUpUpdate(addlv);
        ShowCost(Hero.l + addlv);
        ShowAddNum();

        note = Clock.Real - lastNote < TuneSeconds ? (note + 1) % Tune.Length : 0;
        lastNote = Clock.Real;
        AudioModule.Instance.Sound_Custom("level_tick", pitch: MathF.Pow(2, Tune[note] / 12f));
    }

    void ShowAddNum()
    {
        detailPart.IconImg.Hop();
        var saved = Hero.GetBaseInfo();
        ChangeText.Value = string.Join("\n",
            SingleStr(saved, FType.MAXHP, "health"), SingleStr(saved, FType.ATK, "attack"), SingleStr(saved, FType.DEF, "defence"));
        tweener?.Stop();
        ChangePopup.Alpha = 1;
        tweener = this.Tween(0.5f, share => ChangePopup.Alpha = 1 - share, delay: 0.3f, real: true);
    }

    string SingleStr(BaseInfo saved, FType fType, string icon)
    {
        var grown = new BaseInfo { id = saved.id, creatureID = saved.creatureID, physiqueIDIndex = saved.physiqueIDIndex };
        grown.Lv = saved.Lv + addlv;
        float gain = FightValueModule.Instance.CalculateValue(grown, fType) - FightValueModule.Instance.CalculateValue(saved, fType);
        return $"<sprite name=\"icon_{icon}\"><color={GainColor}>+{MathF.Ceiling(gain):0}</color>";
    }

    IEnumerator<Wait> delayLevelUpEvent()
    {
        // The guide gives one level for each press.
        if (LogicModule.Instance.IsPrepared(GuideStep.LevelUp)) UpGradeBtn.Enabled = click = false;
        yield return Wait.RealSeconds(CommitSeconds);
        UpGradeBtn.Enabled = true;
        if (SendLevels()) Redraw();
    }

    bool SendLevels()
    {
        int levels = addlv;
        if (levels == 0) return false;
        addlv = 0;
        hasChangeLevel = true;
        HeroActions.LevelUp(id, levels);
        return true;
    }

    void ShowCost(int lv)
    {
        LevelUpTitle.Value = "Lv up";
        int last = CreatureLevelData.All.Count;
        var row = CreatureLevelData.Get(Math.Min(lv, last));
        if (lv <= last)
        {
            var gold = CalculateTool.Calculate2BigInt(lv, row.CostID);
            string cost = Price(ItemTools.Gold_ItemIndex, UITools.ShowBigNumber(gold), gold > DataModule.Gold);
            if (row.DustCost > 0)
            {
                cost += " " + Price(ItemTools.Dust_ItemIndex, $"{row.DustCost}", row.DustCost > DataModule.Dust);
                LevelUpTitle.Value = "Breakthrough";
            }
            LvupCostText.Value = cost;
        }
        ResetcostText.Value = CostTool.CostString(row.ResetCostID);

        var hero = Hero;
        bool belowCap = hero.level < PhysiqueStarData2.Get(IDTools.GetPhysicsID(hero.c, hero.s)).LevelUpMax;
        LvupCostText.Node.Active = LevelUpTitle.Node.Active = UpGradeBtn.Interactable = belowCap;
        LevelUpMaxTitle.Node.Active = !belowCap;

        static string Price(int item, string amount, bool lacking) =>
            ItemTools.IconStr(item) + (lacking ? $"<color=red>{amount}</color>" : amount);
    }

    void Leave()
    {
        UpgradeClickUp();
        SendLevels();
        if (hasChangeLevel)
        {
            NoticeTool.Broadcast(NoticeEnum.HERO_LEVEL_UP);
            NoticeTool.Broadcast(NoticeEnum.HERO_LIST_UI_REFRESH);
            NoticeTool.Broadcast(NoticeEnum.HERO_STARUP_REFRESH_UI);
        }
        HideFrame(FrameEnum.HeroDetailFrame);
        StorageModule.PageStream += frompage;
    }

    void AskReset()
    {
        SendLevels();
        hasChangeLevel = true;
        switch (Heroes.CanResetHero(id))
        {
            case ResetTooDear: ShowTipsByLocal("WARNING", "tips_no_diamond"); break;
            case AtFirstLevel: ShowTipsByLocal("WARNING", "role_level_1"); break;
            case 0: Ask("remake_lv_info", () => HeroActions.Reset(id)); break;
        }
    }

    void AskResolve()
    {
        SendLevels();
        switch (Heroes.CheckResolve(Hero))
        {
            case ResolveType.isDispatch: ShowTips("WARNING", "HERO_IS_DISPATCHING"); break;
            case ResolveType.justone: ShowTips("WARNING", "HERO_RESOLVE_REPEAT"); break;
            case ResolveType.starMax: ShowTips("WARNING", "HERO_RESOLVE_STAR"); break;
            default:
                string name = LocalModule.Local(CreatureData.Get(Hero.c).Name);
                Ask(string.Format(LocalModule.Local("HERO_RESOLVE_TIPS"), name), Resolve);
                break;
        }
    }

    void Resolve()
    {
        HeroActions.Resolve(id);
        Hide();
    }

    void OnHeroChanged(object[] payload)
    {
        if ((int)payload[0] == id) Redraw();
    }

    void OnGoldChanged()
    {
        if (DataModule.GetHeroData(id) is { } hero) ShowCost(hero.l + addlv);
    }

    /// <summary>With the levels that still wait: on a slow line the answer to one hold arrives during the next.</summary>
    void Redraw()
    {
        if (DataModule.GetHeroData(id) is not { } hero) return;
        detailPart.Init(id);
        if (addlv > 0) detailPart.LvUpUpdate(addlv);
        ShowCost(hero.l + addlv);
    }
}
