namespace ZovGame;

/// <summary>
/// Builds what stands behind the windows, and brings it back home: room, map, machine, band and the camera's group.
/// Its other subjects stand in the files beside this one.
/// </summary>
public sealed partial class GameController : Module<GameController>
{
    public const int Slots = 4;
    public const string MachinePlace = "event/machineplace", TeamPlaces = "event/playerbirth", EnemyPlaces = "event/enimybirth";

    public readonly List<Node?> FakeCreatueList = [.. new Node?[Slots]],
        FakeArenaCreatueList = [.. new Node?[Slots]], FakeArenaParentList = [.. new Node?[Slots]];
    public Node? mapobj, roomobj, MachineObj, TimelineObj;
    /// <summary>The tower that was chosen last.</summary>
    public TowerAttribute TA;
    public ResolveHeroFrame ResolveFrameType;
    /// <summary>The player comes from a duel, and may want the next.</summary>
    public bool isArenaBack;
    /// <summary>A level was won, and the machine has not shown it yet.</summary>
    public bool golduiFlash;
    /// <summary>The gold rate that was last announced to the player.</summary>
    public int OldGoldSecond;
    public int BossLeftTime;
    public float FPS;

    public TeamDrag Drag => field ??= new(this);
    public TargetGroup TargetGroup => field = field.OrNull() ?? Stage.Scene.Find("TargetGroup1")!.Get<TargetGroup>()!;

    public bool IsFight
    {
        get;
        set
        {
            field = value;
            Log.Debug("isFight : " + value);
        }
    }

    static LogicModule Guide => LogicModule.Instance;

    protected override void WhenEnabled()
    {
        this.Listen(NoticeEnum.GUILD_GET_GOLD, TouchHandler);
        this.Listen(NoticeEnum.NewThemeReturn, SetOut);
        this.Listen(NoticeEnum.MainLvFinish, objects => MainLvFinished(objects));
        this.Listen(NoticeEnum.TutorialDrop, () => EventModule.Instance.HandleEvent(EventEnum.TUTORIAL_DROP));
        this.Listen(NoticeEnum.HERO_STARUP, () => ClearEmptySlots());
        this.Listen(NoticeEnum.UPDATE_DAILYTASK, objects => UpdateDailyTask(objects));
        this.Listen(NoticeEnum.UPDATE_ACHIEVEMENTTASK, objects => UpdateAcvhievementTask(objects));
    }

    public override void Init() => Stage.Device.SleepTimeout = null;

    /// <summary>Builds the home world, once the player is logged in.</summary>
    public void Load()
    {
        roomobj = ObjTools.CreateFromTemplate(null, "Prefabs/Room");
        CreateMapObj();
        CreateMachineObj();
        // A band that has filled itself is stored nowhere: without this, its player would come back to find only the first hero.
        HeroModule.Instance.AutoHeroTeam();
        if (!TutorialDue) CreateFakeCreatures();
        HomeTargetGroup();
        OldGoldSecond = Stage.Preferences.GetInt(AnnouncedRate);
        MailModule.Instance.Init();
        CheckHeroDispatch();
    }

    /// <summary>Opens the first home screen, or begins the tutorial.</summary>
    public void ShowUI()
    {
        // The game was closed on a victory's window or on the journey.
        if (DataModule.LevelEndOwed)
        {
            MainLvFinished(FrameEnum.HomeUI);
            return;
        }
        if (TutorialDue)
        {
            Guide.Active(GuideStep.Start);
            After(1, () =>
            {
                AudioModule.Instance.Sound_Custom(ConfigInGame.Key_MUSIC_Tutorial);
                CreatureTutorialTimeline();
            }, real: true);
        }
        else ToMainFrameState([FrameEnum.HomeUI]);
        if (Guide.IsPrepared(GuideStep.BackFromFight)) Guide.Active(GuideStep.BackFromFight);
        Guide.Active(GuideStep.HomeShown);
    }

    /// <summary>Goes home and opens a window: its kind, then its arguments.</summary>
    public void ToMainFrameState(object[] objects)
    {
        // A defeat's shortcuts leave a tower past its page and past home, and the next line-up would be that tower's.
        if (objects is not [FrameEnum.DustTaskUI, ..]) TA = TowerAttribute.none;
        if (DataModule.MainLv <= Parameters.AutoTeamUpToLevel) HeroModule.Instance.AutoHeroTeam();
        ToMainFrameState();
        AudioModule.Instance.Sound_Custom(ConfigInGame.Key_MUSIC_HOME);
        ReturnTo(objects);
        CameraModule.Instance.SetVCamFollowOffsetNormal();
    }

    public void ToMainFrameState()
    {
        Fight = null;
        ShowArenaCamera();
        ClearTargetGroup();
        CreateMapObj();
        Gather();
    }

    /// <summary>Opens a window: its kind, then its arguments. Home opens under one that is no page.</summary>
    public static void ReturnTo(object[] objects)
    {
        var kind = (FrameEnum)objects[0];
        if (!ZovFrameManager.IsPage(kind)) ZovFrame.ShowFrame(FrameEnum.HomeUI);
        ZovFrame.ShowFrame(kind, objects[1..]);
    }

    /// <summary>Brings home back behind whatever page has pushed the line-up aside.</summary>
    public void GiveUpMode()
    {
        ToMainFrameState();
        ActiveFakeBtn(FrameEnum.HomeUI);
    }

    public void ToMainDelayed(object[] objects) => After(1, () => ToMainFrameState(objects), real: true);

    public void CreateMapObj() => BuildMap(Maps.Of(FloorFightData.Get(DataModule.MainLv)));

    /// <summary>A place on the current map, such as <see cref="MachinePlace"/>.</summary>
    public Node? OnMap(string path) => mapobj.OrNull()?.Find("map/" + path);

    public void CreateMachineObj()
    {
        MachineObj = ObjTools.CreateFromTemplate(null, Machine.Path);
        MachineObj?.WorldPosition = OnMap(MachinePlace)?.WorldPosition ?? default;
    }

    public void ActiveMachineObj(bool active) => MachineObj.OrNull()?.Active = active;

    public Node? GetMachine() => MachineObj;

    /// <summary>Marks exactly those heroes as away whom an errand names.</summary>
    public void CheckHeroDispatch() => EventModule.Instance.InOneUpload(() =>
    {
        HeroStarUpModule.Instance.RefreshDispatchIDs();
        var away = HeroStarUpModule.Instance.DispatchingIDList;
        foreach (var hero in DataModule.GetHeroDataDic().Values.Where(hero => hero.isDisPatch != away.Contains(hero.id)))
        {
            hero.isDisPatch = !hero.isDisPatch;
            DataModule.SetHeroData(hero.id, hero);
        }
    });

    public void CheckServerErr() => NetTip.Show();

    void BuildMap(string template)
    {
        mapobj.OrNull()?.Destroy();
        mapobj = new("mappoint") { Parent = roomobj };
        ObjTools.CreateFromTemplate(mapobj, template)?.Name = "map";
    }

    void Gather()
    {
        HomeTargetGroup();
        CreateFakeCreatures();
        ActiveMachineObj(true);
    }

    public enum TowerAttribute { none, fire, water, wind }

    /// <summary>Where a hero's windows were opened from.</summary>
    public enum ResolveHeroFrame { Main, Prepare, ShowHero, HeroUp, Resonance }
}
