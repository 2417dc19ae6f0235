/*
 * Shows who waits in a fight and lets the player fill the slots of teamlist before it begins. Init
 * reads the fight, takes over the scene's stored team, then draws the figures, the element signs
 * and the hero list, whose cards coroutines make one a frame. A click on a card goes through
 * TeamAdd, which changes teamlist, hands it to TeamActions and redraws with ShowTeam. The page
 * ends through Fight, Back, SaveDefence or DiscardDefence, or through WhenDisabled when another
 * page replaces it. These call Leave, which sets left; TeamAdd, Go and RefreshHero do nothing once
 * it is set.
 */
namespace ZovGame;

/// <summary>The line-up: before any fight the player sees who waits, and picks who goes. It edits the arena's defence too.</summary>
[Template("Prefabs/ui/PreBattleFrame")]
public sealed partial class PreBattleFrame : ZovFrame
{
    const string camanimstr = "cameraup", HukePath = "prebattle.hukebtn";
    /// <summary>
    /// The least gap in Clock.Real between two refreshes that RefreshHero carries out.
    /// </summary>
    const float RefreshesApart = 1;

    /// <summary>
    /// Init sets this, cameraAnim and figures; Leave and WhenDisabled use them without a null
    /// check, so Init must have run before the page goes.
    /// </summary>
    FightStruct fs = null!;
    ClipPlayer cameraAnim = null!;
    LineUpField figures = null!;
    /// <summary>
    /// The opener followed by its arguments, in the form that World.ToMainFrameState takes.
    /// </summary>
    object[] backTo = [];
    /// <summary>
    /// The coroutine that is making cards. ListHeroes stops it before it starts another, or two of
    /// them would fill ItemParent at once.
    /// </summary>
    Routine? listing;
    /// <summary>
    /// A HeroCount below this tells RefreshHero that a hero has been dismissed since the list was
    /// made.
    /// </summary>
    int ownedWhenListed;
    /// <summary>Who is on the list, or will be once it is complete.</summary>
    HashSet<int> listed = [];
    /// <summary>
    /// Negative infinity lets the first refresh through whatever the clock reads.
    /// </summary>
    double time = double.NegativeInfinity;
    /// <summary>The world has been handed on: to a fight, or back home.</summary>
    bool left;

    /// <summary>Hero ids by slot; 0 is an empty one.</summary>
    public List<int> teamlist { get; private set; } = [];
    public int teamNum => teamlist.Count(id => id != 0);
    /// <summary>
    /// Lazy: each enumeration reads the children anew, so a loop that spans frames must copy it
    /// first, as RefreshHeros does.
    /// </summary>
    public IEnumerable<HeroListItem> Cells => ItemParent.Children.Select(cell => cell.Get<HeroListItem>()!);

    static GameController World => GameController.Instance;

    protected override void WhenEnabled()
    {
        StorageModule.PageStream += "B";
        // SendOff passes the slot first and the hero id after it; the slot is enough here.
        this.Listen(NoticeEnum.TEAM_REMOVE, objects => TeamRemove((int)objects[0]));
        this.Listen(NoticeEnum.HERO_LIST_UI_REFRESH, RefreshHero);
        this.Listen(NoticeEnum.HERO_EXCHANGE, OnHeroExchange);
    }

    // Another page has taken its place, such as the one that a hero's window offers to jump to.
    protected override void WhenDisabled()
    {
        // The page's own exits have set left and done their own clearing up, so it must not be
        // done again here.
        if (left || RootModule.restartflag) return;
        Leave();
        // Edits to a defence that were not saved are dropped when the page is replaced.
        if (fs.IsDefence) ArenaModule.Instance.UndoDefence();
        // The mode is kept while a fight runs, and when FFrame is a PreBattleFrame again, which
        // still needs it.
        if (!World.IsFight && ZovFrameManager.Instance?.FFrame is not PreBattleFrame) World.GiveUpMode();
    }

    /// <param name="opener">The window that Back leads to.</param>
    /// <param name="openerArguments">What that window is opened with.</param>
    public static void Open(FightStruct fs, FrameEnum opener, params object[] openerArguments) =>
        ShowFrame(FrameEnum.PreBattleFrame, [fs, opener, .. openerArguments]);

    /// <summary>Takes a hero out of the line-up, and the tick off his card.</summary>
    public static void SendOff(int place, int heroId) => NoticeTool.Broadcast(NoticeEnum.TEAM_REMOVE, place, heroId);

    /// <summary>
    /// The indexes are one higher than in Open: fs is passed first but arrives at 1, and the opener
    /// with its arguments starts at 2.
    /// </summary>
    public override void Init(object[] objects)
    {
        fs = (FightStruct)objects[1];
        backTo = objects[2..];
        World.ResolveFrameType = GameController.ResolveHeroFrame.Prepare;
        World.PreBattleTargetGroup();
        LoadClips();
        ShowArenaInfo();
        Run(ShowEnemy(fs.GetSingleEnimy(), fs.EnimyStarAdd));
        ShowPlace();
        World.ActiveFakeBtn(FrameEnum.PreBattleFrame);
        // The team must be filled before figures, ShowTeam and ListHeroes, which read it. The
        // stored ids are padded with 0 and cut to Slots: with four slots, 7, 9 becomes 7, 9, 0, 0.
        // Each call makes a new list, which TeamAdd relies on.
        FillTeamWithAtkType();
        figures = new(teamlist);
        ShowTeam();
        ListHeroes();
        Topobj.Active = !fs.IsDefence;
        DefenceTitle.Active = fs.IsDefence;
        FightText.Value = fs.IsDefence ? "SAVE" : "FIGHT";
        FightSign.Sprite = Art.Icon(fs.IsDefence ? "defence" : "fight");
        Attach();
        AnalyticsModule.Instance.EventFightEnterReport(fs.Type, "PreBattleFrame/Init");
    }

    /// <summary>A defence that was never stored has no slots yet.</summary>
    public void FillTeamWithAtkType() =>
        teamlist = [.. World.GetTeamListInCurScene().Concat(new int[GameController.Slots]).Take(GameController.Slots)];

    /// <summary>
    /// The order of the cases matters: a hero already in the team steps out even when it is full,
    /// and a full team is refused before the search for a double. Doubles are found by c and not by
    /// id, so two different ids can clash. A newcomer takes the first empty slot: with 7, 0, 9, 0
    /// he goes to index 1.
    /// </summary>
    public void OnItemClick(Node cell, int heroId)
    {
        if (teamlist.Contains(heroId))
        {
            cell.Get<HeroListItem>()!.Selected = false;
            TeamRemove(teamlist.IndexOf(heroId));
        }
        else if (DataModule.GetHeroData(heroId) is not { } hero) AudioModule.Instance.Sound_Custom("ui_error");
        else if (!teamlist.Contains(0)) RefuseFifth();
        else if (teamlist.Any(id => DataModule.GetHeroData(id)?.c == hero.c)) ShowTipsByLocal(StringConfig.Warning, StringConfig.SameHero);
        else
        {
            cell.Get<HeroListItem>()!.Selected = true;
            TeamAdd(heroId, teamlist.IndexOf(0));
        }
    }

    /// <summary>
    /// A heroId of 0 empties the slot. The slot must lie within teamlist.
    /// </summary>
    public void TeamAdd(int heroId, int slot)
    {
        if (left) return;
        teamlist[slot] = heroId;
        AudioModule.Instance.Sound_Custom(heroId == 0 ? "hero_steps_out" : "hero_steps_in");
        // Keeps hold of this very list. RefreshHero or OnHeroExchange may put another into
        // teamlist before the callback runs; the callback then puts the player's choice back. The
        // comparison is by reference, so a list merely edited in place counts as the same.
        var mine = teamlist;
        TeamActions.Change(mine, _ =>
        {
            // It had to wait for an answer, and a hero whom that has brought has made the window read the team of before.
            if (left || teamlist == mine) return;
            teamlist = mine;
            ShowTeam();
        });
        // The choice is drawn at once, without waiting for the callback.
        ShowTeam();
    }

    public void TeamRemove(int slot) => TeamAdd(0, slot);

    public void OnFightBtnClick()
    {
        if (fs.IsDefence) SaveDefence();
        else Go(Fight);
    }

    void LoadClips()
    {
        var camera = Stage.Camera!.Node;
        // A player already on the camera's node is used again, so that repeated visits do not pile
        // them up.
        cameraAnim = camera.Get<ClipPlayer>() ?? camera.Add(new ClipPlayer { Real = true });
        cameraAnim.Add(camanimstr, CacheModule.Instance.LoadResources<Clip>(CameraClip)!);
        uiAnim.Add("open", CacheModule.Instance.LoadResources<Clip>(OpenClip)!);
        Unfold(0);
    }

    void ShowArenaInfo()
    {
        World.isArenaBack = false;
        ImageBG.Enabled = leftTipText.Active = Scr.Active = !fs.IsArena;
        ArenaInfo.Node.Active = fs.IsArena;
        ArenaInfo.Show();
    }

    IEnumerator<Wait> ShowEnemy(List<int> ids, int star)
    {
        foreach (int id in ids)
        {
            // In the arena the stars are looked up by id in the rival's defence, rather than taken
            // from EnimyStarAdd.
            if (fs.IsArena) star = ArenaModule.Instance.OtherDefenceInfo.Find(rival => rival.id == id)?.star ?? star;
            var card = ObjTools.CopyObject(EnimyParent, EnemyTemplate);
            card.Active = true;
            card.Get<EnemyCard>()!.Init(id, star);
            yield return Wait.Frame;
        }
    }

    void ShowPlace()
    {
        bool shown = !fs.IsChallenge && !fs.IsArena;
        TaskLvText.Node.Active = ThemeIDText.Node.Active = ThemeNameText.Node.Active = shown;
        PlainTitle.Active = !shown;
        // A challenge or an arena fight ends here, before a tower or theme is looked up for it.
        if (!shown) return;
        if (fs.IsTower) ShowFloor();
        else ShowCountry();
    }

    /// <summary>A floor's theme only chooses its guards; the fight is not in that country.</summary>
    void ShowFloor()
    {
        TaskLvText.Value = string.Format(LocalModule.Local(StringConfig.FloorNum), fs.TaskLv);
        ThemeIDText.Value = Tower.Of(fs.Type)!.Title;
        ThemeNameText.Enabled = false;
    }

    /// <summary>
    /// If the level text reads "LEVEL 12", a StageName of "Level" is found in it whatever the case
    /// and is switched off, while "Harbour" would stay.
    /// </summary>
    void ShowCountry()
    {
        var theme = ThemeData.Get(fs.ThemeID);
        TaskLvText.Value = string.Format(LocalModule.Local("LEVEL {0}"), fs.TaskLv);
        ThemeIDText.Value = theme.ThemeName;
        ThemeNameText.Value = theme.StageName;
        // Most countries call their levels just that, and once is enough.
        ThemeNameText.Enabled = !TaskLvText.Value.Contains(ThemeNameText.Value, StringComparison.OrdinalIgnoreCase);
    }

    /// <summary>
    /// The elements come first because figures needs to know of the harmony. The callback gives the
    /// middle of a hero's card, or null while that card has not been made. Marking the cards last
    /// brings their ticks in line with teamlist.
    /// </summary>
    void ShowTeam()
    {
        bool harmony = ShowTeamEle();
        ShowTeamNumber();
        figures.Show(teamlist, harmony, id => Cells.FirstOrDefault(cell => cell.HeroID == id)?.Node.Area!.Middle);
        foreach (var cell in Cells) Mark(cell);
    }

    /// <summary>
    /// An empty slot yields null, so harmony needs a hero in every slot and one element for all:
    /// fire, fire, fire and an empty slot is none.
    /// </summary>
    bool ShowTeamEle()
    {
        var elements = teamlist.ConvertAll(id => DataModule.GetHeroData(id)?.ele());
        foreach (var (element, place) in elements.Zip(TeamEleParent.Children))
        {
            var icon = place.Get<Image>()!;
            // An empty place still needs a picture, so it borrows the fire sign, which the next
            // line darkens.
            icon.SetEleIcon(element ?? (int)CreatureElement.fire);
            icon.Color = element == null ? Color.Black.Fade(0.4f) : Color.White;
        }
        bool harmony = elements.All(element => element != null && element == elements[0]);
        FourSame.Active = LightBlue.Active = harmony;
        FourUnSame.Active = !harmony;
        return harmony;
    }

    void ShowTeamNumber() => TeamNumberText.Value = string.Format(LocalModule.Local(StringConfig.ToPoePaoe), teamNum);

    /// <summary>
    /// Reads teamlist afresh, so a card made after its hero was picked still gets its tick.
    /// </summary>
    void Mark(HeroListItem cell)
    {
        cell.Selected = teamlist.Contains(cell.HeroID);
        if (!cell.Selected) cell.ShowFightState(false);
    }

    /// <summary>
    /// The count and the set of ids are stored at once, although the cards follow over many frames.
    /// RefreshHero can therefore compare with the whole list while it is still being made.
    /// </summary>
    void ListHeroes()
    {
        listing?.Stop();
        ownedWhenListed = DataModule.HeroCount;
        var heroes = DataModule.GetHeroDataDicOrder1().Values;
        listed = NotAway(heroes);
        ObjTools.ClearChild(ItemParent);
        listing = Run(ShowHeros(heroes));
    }

    static HashSet<int> NotAway(IEnumerable<RealHeroData> heroes) => [.. heroes.Where(hero => !hero.isDisPatch).Select(hero => hero.id)];

    IEnumerator<Wait> ShowHeros(IEnumerable<RealHeroData> heroes)
    {
        // The array is a snapshot, as the heroes may change between frames. The sort is stable and
        // puts true first: admitted heroes lead, and within both groups the order handed in is
        // kept.
        foreach (var hero in heroes.Where(hero => !hero.isDisPatch).OrderByDescending(Admitted).ToArray())
        {
            var cell = ObjTools.CopyObject(ItemParent, ItemTemplate);
            cell.Active = true;
            InitHeroItem(cell, hero.id);
            cell.Get<Button>()!.Interactable = Admitted(hero);
            cell.Get<HeroItem>()!.ShowMask(!Admitted(hero), hero.s);
            yield return Wait.Frame;
        }

        // Where Tower.Of finds no tower the chain gives null, and null != false is true, so every
        // hero is admitted.
        bool Admitted(RealHeroData hero) => Tower.Of(fs.Type)?.Admits(hero) != false;
    }

    void InitHeroItem(Node cell, int heroId)
    {
        var item = cell.Add<HeroListItem>();
        item.Init(heroId);
        item.InitBtnClick((card, id) =>
        {
            // The cards lie where home has its fight key.
            if (!ZovFrameManager.Instance!.StillCloses()) OnItemClick(card, id);
        });
        item.InitBtnLongPress(() => HeroDetailFrame.Show(heroId, "H"));
        Mark(item);
    }

    void Attach()
    {
        FightBtn.Clicked += OnFightBtnClick;
        BackBtn.Clicked += () =>
        {
            // Leaving a defence skips Go, which would hand the team on; DiscardDefence undoes the
            // edits instead.
            if (fs.IsDefence) DiscardDefence();
            else Go(Back);
        };
        HukeBtn.Clicked += () =>
        {
            ShowFrame(FrameEnum.TipsHuke);
            // Stored before the announcement, so that whatever answers to HukePath can read the
            // new value.
            StorageModule.SaveInt(StorageKey.HukeBtnUnclick, 0);
            RedModule.Announce(HukePath);
        };
        OpenToggle.Changed += on =>
        {
            // One clip serves both ways: 1 plays it forwards, -1 backwards.
            uiAnim.Play("open", on ? 1 : -1);
            cameraAnim.Play(camanimstr, on ? 1 : -1);
        };
    }

    /// <summary>The team may have to wait for the server until it is stored; the player does not.</summary>
    void Go(Action where)
    {
        // A second click after the page has been left must not start another fight or return.
        if (left) return;
        TeamActions.Change(teamlist);
        where();
    }

    static void RefuseFifth()
    {
        AudioModule.Instance.Sound_Custom("ui_error");
        SystemTip.Show("ui_prebattle_full");
    }

    /// <summary>
    /// True means that the warning has been shown and the caller must stop.
    /// </summary>
    bool RefuseEmptyTeam()
    {
        if (teamNum == 0) ShowTipsByLocal(StringConfig.Warning, StringConfig.TeamZero);
        return teamNum == 0;
    }

    /// <summary>
    /// The empty team is refused before anything changes, so the page stays usable. The build list
    /// has to be in fs before World.Begin receives it.
    /// </summary>
    void Fight()
    {
        if (RefuseEmptyTeam()) return;
        HukeBtn.Interactable = FightBtn.Interactable = BackBtn.Interactable = false;
        Leave();
        fs.herobuildlist = FightBuild.SetHeroBuildList(teamlist);
        ArenaInfo.Node.Active = false;
        World.Begin(fs);
        AnalyticsModule.Instance.EventFightStartReport(fs.Type, UITools.GetTriggerPath(FightBtn.Node));
    }

    void Back()
    {
        // Leave comes before Hide: should hiding disable the page, WhenDisabled finds left set and
        // does not give up the mode.
        Leave();
        Hide();
        World.ToMainFrameState(backTo);
        StorageModule.PageStream += "A";
    }

    void SaveDefence()
    {
        if (RefuseEmptyTeam()) return;
        Leave();
        World.ToMainFrameState();
        // Taken now, because the report runs in a callback, when the page has already been left.
        var type = fs.Type;
        ArenaModule.Instance.SaveDefence(teamlist, () => AnalyticsModule.Instance.EventFightStartReport(type, "PrebattleFrame/FightBtn"));
        ArenaFrame.ReturnWithNewDefence();
    }

    void DiscardDefence()
    {
        Leave();
        ArenaModule.Instance.UndoDefence();
        World.ToMainFrameState();
        GameController.ReturnTo([FrameEnum.ArenaFrame]);
    }

    /// <summary>Takes back what the window has done to field and camera.</summary>
    void Leave()
    {
        // Set first, so that a late TeamActions callback finds it and does not set up the figures
        // again.
        left = true;
        StopAll();
        figures.Clear();
        // The camera is not part of this page, so a view raised by the toggle has to be lowered
        // here.
        if (OpenToggle.IsOn) cameraAnim.Play(camanimstr, -1);
    }

    void RefreshHero()
    {
        if (left) return;
        // A dismissal must not be missed: a team that still names the hero could be neither stored nor left.
        bool dismissed = DataModule.HeroCount < ownedWhenListed;
        // After a refresh at 10.0, a notice at 10.4 is dropped and one at 11.0 is handled. If 30
        // heroes were owned at the listing and 29 are now, the one at 10.4 is handled too.
        if (!dismissed && Clock.Real - time < RefreshesApart)
        {
            Log.Debug("刷新次数频繁");
            return;
        }
        // Dropped notices do not move this time, so a steady stream of them cannot put off the
        // next refresh for good.
        time = Clock.Real;
        Log.Debug("更新队伍");
        FillTeamWithAtkType();
        // Made anew, the list would begin at its top.
        if (listed.SetEquals(NotAway(DataModule.GetHeroDataDic().Values))) Run(RefreshHeros());
        else ListHeroes();
        ShowTeam();
    }

    IEnumerator<Wait> RefreshHeros()
    {
        foreach (var cell in Cells.ToArray())
        {
            // ListHeroes may have cleared this card away since the array was made.
            if (!cell.Live) continue;
            cell.RefreshHero();
            Mark(cell);
            yield return Wait.Frame;
        }
    }

    void OnHeroExchange()
    {
        FillTeamWithAtkType();
        figures.Stands(teamlist);
        // Once the page is left its figures are cleared, and ShowTeam would set them up again.
        if (!left) ShowTeam();
    }
}
