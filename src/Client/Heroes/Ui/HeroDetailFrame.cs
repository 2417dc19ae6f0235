/*
 * Runs the window of one hero, where levels are gained by tapping or holding a key. Pushing the
 * key takes a step at once, and EachFrame repeats it until the key is let go or a step is refused
 * or special. Gained levels are counted in LevelUpModule and shown on top of the saved hero; they
 * are saved on leaving, before a reset or dismissal is asked for, and at once under the guide.
 * Notices about heroes mostly just set a flag, and the next frame redraws.
 */
using static ZovGame.HeroModule;

namespace ZovGame;

/// <summary>One of the player's heroes. Holding its key shows level after level; <see cref="LevelUpModule"/> saves them.</summary>
[Template("Prefabs/ui/HeroDetailFrame")]
public sealed class HeroDetailFrame : ZovFrame
{
    const float StepSeconds = 0.2f, TuneSeconds = 1.5f;
    const string GainColor = "#1EFF00";

    /// <summary>The semitones of a major scale that climbs with the levels and then begins again.</summary>
    static readonly int[] Tune = [0, 2, 4, 5, 7, 9, 11, 12, 14, 16, 17, 19];

    public required HeroDetailUI detailPart;
    public required Button BackBtn, UpGradeBtn, ResetLvBtn, ResolveBtn;
    public required Text LevelUpTitle, LvupCostText, ResetcostText, StarUpHint, ChangeText;
    public required Node ResonanceInfo, LevelUpMaxTitle;
    public required Group ChangePopup;

    int id, note;
    string frompage = "";
    /// <summary>
    /// click is true while the key is held, hasChangeLevel makes Leave announce the roster, and
    /// outdated asks for a redraw in the next frame.
    /// </summary>
    bool click, hasChangeLevel, outdated;
    /// <summary>
    /// Zero means that the next step is due; otherwise it is the time since the last one.
    /// </summary>
    float timer;
    double lastNote;
    Routine? tweener;

    static HeroModule Heroes => HeroModule.Instance;
    static LevelUpModule Levels => LevelUpModule.Instance;

    /// <summary>
    /// Throws no check of its own: whoever uses it must know that the hero is still in the roster,
    /// as OnGoldChanged and Redraw make sure first.
    /// </summary>
    RealHeroData Hero => DataModule.GetHeroData(id)!;
    /// <summary>With the levels that are not saved yet.</summary>
    RealHeroData Grown
    {
        get
        {
            var hero = Hero;
            hero.l += Levels.Of(id);
            return hero;
        }
    }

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
            LevelUpMaxTitle = new("LevelUpMaxTitle", At.Inset(20, 0, 20, 12), new Stack { Align = 0.5f, Gap = 2 },
                Skin.Title("ui_starup_cap", 44, At.TopLeft(410, 54)),
                StarUpHint = Skin.Label("star_max_text", 30, At.TopLeft(410, 40))),
            Skin.Shine());
        ResonanceInfo = Skin.Well(At.Inset(160, 18, 4, 18), Skin.Icon("resonance", At.Spot(Anchor.Left, 96, 96, x: 70)),
            Skin.Words("ui_hero_resonating", 36, At.Inset(136, 8, 20, 8)));
        detailPart = HeroDetailUI.Make(Page.TopBar, BackBtn, ResetLvBtn, ResolveBtn, UpGradeBtn, ResonanceInfo);
        ChangeText = Skin.Title("", 44, At.Fill(), align: 0);
        // Unseen until a level is gained, and never in the way of a click.
        ChangePopup = new Group { Alpha = 0, Clickable = false }.On(At.Spot(Anchor.Bottom, 270, 190, x: 300, y: 1400), ChangeText);
        return new(nameof(HeroDetailFrame), this, At.Fill(), new Image(), FrameClips.Panel(detailPart, ChangePopup));
    }

    protected override void WhenEnabled()
    {
        this.Listen(NoticeEnum.UPDATE_HEROS_POWER, OnHeroesWritten);
        // Only the flag is set, so several notices within a frame lead to a single redraw.
        this.Listen(NoticeEnum.HEROLV_CHANGED, () => outdated = true);
        this.Listen(NoticeEnum.GOLD, OnGoldChanged);
        this.Listen(NoticeEnum.EQUIP_UPGRADED, Redraw);
        LogicModule.Instance.Active(GuideStep.DetailShown);
    }

    protected override void WhenDisabled() => LogicModule.Instance.Active(GuideStep.DetailClosed);

    protected override void EachFrame()
    {
        if (outdated) Redraw();
        // Wakes the key that Step put to sleep under the guide, once no unsaved level is left.
        UpGradeBtn.Enabled |= Levels.Of(id) == 0;
        if (!click) return;
        // With frames of 0.03 seconds a step leaves the timer at 0.03, the sixth frame after it
        // reaches 0.21 and sets it to 0, and the seventh takes the next step.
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

    public override void Init(object[] objects)
    {
        // The trail of pages gets a letter on opening, and Leave adds the opener's letter to mark
        // the return.
        StorageModule.PageStream += "I";
        id = (int)objects[1];
        frompage = (string)objects[2];
        Redraw();
        // Push and release are used in place of a click, since holding has to repeat.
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

    /// <summary>
    /// Ends a hold. Step, Leave and OnHeroesWritten call it too, so it must do no harm when the key
    /// is not held.
    /// </summary>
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
        // Set before anything else, because UpgradeClickUp further down may put it back to 0. A
        // value above 0 keeps the next frame from stepping again.
        timer = Clock.Frame;
        // Counted from the saved level: with 2 unsaved levels the question is whether a third can
        // be had.
        int next = Levels.Of(id) + 1;
        int refusal = Heroes.CanLevelUp(id, next);
        // A refused level is not looked at further. The result none then only keeps the lines
        // below simple.
        var kind = refusal == 0 ? Heroes.IsSpecialLv(id, next) : SkillUpLv.none;
        // A refusal or a special level ends the hold, so that the player has to press again and no
        // window opens twice.
        if (refusal != 0 || kind != SkillUpLv.none) UpgradeClickUp();
        // Levels that improve a skill are not gained here: the other window gets the hero, the
        // unsaved count and the kind.
        if (refusal != 0) Explain(refusal);
        else if (kind is SkillUpLv.main or SkillUpLv.nor1 or SkillUpLv.nor2) HeroSkillLvUpFrame.Show(id, Levels.Of(id), kind);
        else
        {
            Levels.Gain(id);
            hasChangeLevel = true;
            // Grown is read after Gain and so holds the new level.
            if (kind == SkillUpLv.breakthrough) Heroes.ShowHeroBreakThroughFrame(Grown);
            else ShowLevel();
            // The guide gives one level for each press, and saves it at once: the key is deaf until then.
            if (!LogicModule.Instance.IsPrepared(GuideStep.LevelUp)) return;
            UpGradeBtn.Enabled = click = false;
            Levels.Save();
        }
    }

    void Explain(int refusal)
    {
        switch (refusal)
        {
            // Where the place that yields dust is open, the player is offered the way there;
            // otherwise he gets only a tip. Gold below works alike.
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

    void ShowLevel()
    {
        detailPart.LvUpUpdate(Levels.Of(id));
        ShowCost(Grown.l);
        ShowAddNum();

        // A level within 1.5 seconds of the last one plays the next note, and after the twelfth
        // the tune starts over. A longer pause goes back to the first.
        note = Clock.Real - lastNote < TuneSeconds ? (note + 1) % Tune.Length : 0;
        lastNote = Clock.Real;
        // Twelve semitones double the pitch: note 7 has Tune 12 and gives 2, note 4 has Tune 7 and
        // gives about 1.5.
        AudioModule.Instance.Sound_Custom("level_tick", pitch: MathF.Pow(2, Tune[note] / 12f));
    }

    void ShowAddNum()
    {
        detailPart.IconImg.Hop();
        var saved = Hero.GetBaseInfo();
        ChangeText.Value = string.Join("\n",
            SingleStr(saved, FType.MAXHP, "health"), SingleStr(saved, FType.ATK, "attack"), SingleStr(saved, FType.DEF, "defence"));
        // The fade of the level before is stopped, or it would go on dimming the new numbers.
        tweener?.Stop();
        ChangePopup.Alpha = 1;
        tweener = this.Tween(0.5f, share => ChangePopup.Alpha = 1 - share, delay: 0.3f, real: true);
    }

    string SingleStr(BaseInfo saved, FType fType, string icon)
    {
        // A fresh copy of the three fields takes the raised level, so that the saved values stay
        // as they are for the next line to compare.
        var grown = new BaseInfo { id = saved.id, creatureID = saved.creatureID, physiqueIDIndex = saved.physiqueIDIndex };
        grown.Lv = saved.Lv + Levels.Of(id);
        // The gain covers all unsaved levels together, not just the last. It is rounded up, so 3.2
        // shows as +4.
        float gain = FightValueModule.Instance.CalculateValue(grown, fType) - FightValueModule.Instance.CalculateValue(saved, fType);
        return $"<sprite name=\"icon_{icon}\"><color={GainColor}>+{MathF.Ceiling(gain):0}</color>";
    }

    void ShowCost(int lv)
    {
        LevelUpTitle.Value = "Lv up";
        int last = CreatureLevelData.All.Count;
        // Held at the last row, so a hero beyond the table still has a price for his reset. The
        // price of a level is then left untouched.
        var row = CreatureLevelData.Get(Math.Min(lv, last));
        if (lv <= last)
        {
            var due = Levels.Due();
            var gold = CalculateTool.Calculate2BigInt(lv, row.CostID);
            // Unsaved levels are still to be paid, so their cost is taken off the purse first.
            // With 1000 gold, 300 due and a price of 800, only 700 is free and the price turns
            // red.
            string cost = Price(ItemTools.Gold_ItemIndex, UITools.ShowBigNumber(gold), gold > DataModule.Gold - due.Gold);
            // Only a level that costs dust is called a breakthrough; its price has two parts.
            if (row.DustCost > 0)
            {
                cost += " " + Price(ItemTools.Dust_ItemIndex, $"{row.DustCost}", row.DustCost > DataModule.Dust - due.Dust);
                LevelUpTitle.Value = "Breakthrough";
            }
            LvupCostText.Value = cost;
        }
        ResetcostText.Value = CostTool.CostString(row.ResetCostID);

        var hero = Hero;
        // The cap comes from the creature and its star. At the cap the price and title give way to
        // the notice, and the hint to gain a star shows only if there is a higher one.
        bool belowCap = hero.level < PhysiqueStarData2.Get(IDTools.GetPhysicsID(hero.c, hero.s)).LevelUpMax;
        LvupCostText.Node.Active = LevelUpTitle.Node.Active = UpGradeBtn.Interactable = belowCap;
        LevelUpMaxTitle.Active = !belowCap;
        StarUpHint.Node.Active = !Heroes.IsMaxStar(hero);

        static string Price(int item, string amount, bool lacking) =>
            ItemTools.IconStr(item) + (lacking ? $"<color=red>{amount}</color>" : amount);
    }

    void Leave()
    {
        UpgradeClickUp();
        // Saved before the roster is announced, so that listeners do not hear of it while levels
        // are pending.
        Levels.Save();
        if (hasChangeLevel) Heroes.AnnounceRoster();
        HideFrame(FrameEnum.HeroDetailFrame);
        StorageModule.PageStream += frompage;
    }

    void AskReset()
    {
        // Pending levels are saved before the check, so that none is left over when the hero goes
        // back. AskResolve does the same.
        Levels.Save();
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
        Levels.Save();
        switch (Heroes.CheckResolve(Hero))
        {
            case ResolveType.isDispatch: ShowTips("WARNING", "HERO_IS_DISPATCHING"); break;
            case ResolveType.justone: ShowTips("WARNING", "HERO_RESOLVE_REPEAT"); break;
            case ResolveType.starMax: ShowTips("WARNING", "HERO_RESOLVE_STAR"); break;
            // Whatever is not refused above needs the player's consent, and only that leads to
            // Resolve.
            default:
                string name = LocalModule.Local(CreatureData.Get(Hero.c).Name);
                Ask(string.Format(LocalModule.Local("HERO_RESOLVE_TIPS"), name), Resolve);
                break;
        }
    }

    void Resolve()
    {
        HeroActions.Resolve(id);
        // Closes without waiting for an answer to the request.
        Hide();
    }

    /// <summary>On a slow line the player may be looking at a hero whose farewell or seat by the fire has its turn only now.</summary>
    void OnHeroesWritten()
    {
        outdated = true;
        if (DataModule.GetHeroData(id) != null) return;
        // The hold ends before the window goes, so that no further step is tried for a hero who is
        // gone.
        UpgradeClickUp();
        Hide();
    }

    void OnGoldChanged()
    {
        // Gold decides which prices are red, so only the cost is drawn again.
        if (DataModule.GetHeroData(id) != null) ShowCost(Grown.l);
    }

    void Redraw()
    {
        outdated = false;
        // A hero who is gone leaves the last picture standing.
        if (DataModule.GetHeroData(id) is not { } hero) return;
        ResonanceInfo.Active = hero.isResonance;
        // A resonating hero cannot be leveled, reset or dismissed from here, so a note takes the
        // place of the three keys.
        UpGradeBtn.Node.Active = ResetLvBtn.Node.Active = ResolveBtn.Node.Active = !hero.isResonance;
        detailPart.Init(id);
        // Init draws the hero afresh, so the unsaved levels have to be put on top after it.
        if (Levels.Of(id) > 0) detailPart.LvUpUpdate(Levels.Of(id));
        ShowCost(Grown.l);
    }
}
