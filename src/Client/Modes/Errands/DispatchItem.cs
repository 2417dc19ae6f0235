using static EventReport.EventEnum;

namespace ZovGame;

/// <summary>One note on the errands' board: the task, its party, the countdown, and the key that sends, calls back or collects.</summary>
[Template("Prefabs/ui/DisPatchItem")]
public sealed class DispatchItem : Component
{
    const float Width = 900, Height = 316, Seat = 128, WalkLasts = 1.5f;
    const int MiddleGrade = 2;

    static readonly Color TopLetter = new(253, 245, 30), MiddleLetter = new(243, 59, 255);

    public required Node ItemParent, Cover, Road, Sack;
    public required WishRow Wanted;
    public required Text Title, Level, GiftNum, Time, BtnText;
    public required Image LevelImage, BGImage, OutImage;
    public required IconUI giftIcon;
    public required Button SendBtn, SelectBtn;

    Errand errand = Errand.Idle(0);
    int curIndex;
    long shownSeconds;

    public int LEVEL { get; private set; }
    public DisType Type { get; private set; }
    public List<int> HeroIDList { get; private set; } = [];
    public int TaskID => errand.TaskID;

    List<RealHeroData> Party => [.. HeroIDList.Select(id => DataModule.GetHeroData(id)).OfType<RealHeroData>()];
    bool Ready => new Wishes(errand.Task).CoveredBy(Party);

    protected override Node Tree()
    {
        Cover = new RoundFill { Color = Hues.Cream.Fade(0.45f), Radius = 32, Catches = false }.On(At.Fill()).Node;
        return new(nameof(DispatchItem), this, At.Centre(Width, Height),
            BGImage = Skin.Picture(null, At.Fill()), OutImage = Skin.Picture(null, At.Fill()),
            LevelImage = Skin.Picture(null, At.TopLeft(88, 88, 20, 2)), Level = Skin.Title("", 44, At.TopLeft(88, 80, 20, 4)),
            Title = Skin.Label("", 34, At.TopLeft(730, 56, 120, 22), align: 0),
            ItemParent = Skin.Row(At.TopLeft(276, Seat, 26, 98), 8),
            Skin.Pill(At.TopLeft(230, 50, 50, 238), Skin.Icon("clock", At.Left(46, 4)), Time = Skin.Title("", 30, At.Inset(52, 0, 14, 2))),
            Wanted = WishRow.Make(At.TopLeft(196, 116, 306, 130), 60),
            Skin.Well(At.TopLeft(126, 184, 510, 100),
                GiftNum = Skin.Label("", 36, At.Bottom(48, 8, 4)), giftIcon = IconUI.Make(At.Centre(108, 108, y: 26), count: GiftNum)),
            Sack = Skin.Picture(Art.Picture("Images/DisPatch/sack"), At.TopLeft(104, 112, 246, 186)).Swaying(7, 1.1f).Node,
            SendBtn = Skin.Key(Lacquer.Sun, At.TopRight(222, 102, 28, 96), Cover,
                BtnText = Skin.OnLacquer("", 38, Lacquer.Sun).On(At.Inset(12, 0, 12, 12))),
            SelectBtn = Skin.Key("ui_errands_auto", Lacquer.Sky, At.TopRight(222, 84, 28, 206), size: 30),
            Road = new(nameof(Road), At.Inset(10, 0, 10, 12), new Mask()));
    }

    protected override void WhenCreated()
    {
        SendBtn.Clicked += BtnOnClick;
        SelectBtn.Clicked += AutoSelectHero;
    }

    protected override void WhenEnabled()
    {
        this.Listen(NoticeEnum.DISPATCH_ISREADY, UpdateUI);
        this.Listen(NoticeEnum.DISPATCH_REFRESHHERODISDATA, objects => SetHeroListData((bool)objects[0]));
    }

    protected override void EachFrame()
    {
        if (Type == DisType.ING) RefreshTaskTime();
    }

    /// <summary>Every idle slot lets go of the heroes it had chosen.</summary>
    public static void ReleaseAll() => NoticeTool.Broadcast(NoticeEnum.DISPATCH_REFRESHHERODISDATA, false);

    public void Init(int FixNum, string? dataString, int index)
    {
        if (dataString == null || Errand.Parse(dataString) is not { } entry) return;
        LEVEL = FixNum;
        curIndex = index;
        if (CheckErrInfo(entry.Heroes))
        {
            ErrandBoard.Abort(index);
            entry = ErrandBoard.At(index);
        }
        errand = entry;
        Type = errand.State;
        HeroIDList = [.. errand.Heroes];
        ErrandBoard.Flag(HeroIDList, true);
        EventModule.Instance.SyncData();
        ShowItemUIInfo(errand.Task);
        RefreshStartUI();
        shownSeconds = -1;
        if (Type == DisType.ING) RefreshTaskTime();
    }

    public static bool CheckErrInfo(IEnumerable<int> heroes) => heroes.Any(id => DataModule.GetHeroData(id) == null);

    public void BtnOnClick()
    {
        if (Type == DisType.None) Start();
        else if (Type == DisType.ING) AskToAbort();
        else Collect();
    }

    public void AutoSelectHero()
    {
        if (Type != DisType.None) return;
        EventModule.Instance.InOneUpload(() =>
        {
            SetHeroListData(false);
            if (new Wishes(errand.Task).Pick(Wishes.Bench()) is not { } party) SystemTip.Show("Dispatch009");
            else
            {
                Choose([.. party.Select(hero => hero.id)]);
                ErrandBoard.Flag(HeroIDList, true);
            }
        });
    }

    public void SetHeroListData(bool taken)
    {
        if (Type != DisType.None) return;
        ErrandBoard.Flag(HeroIDList, taken);
        Choose([]);
        EventModule.Instance.SyncData();
    }

    public static void Answer(bool ok, List<int> heroes, int slotNumber, int taskID) =>
        NoticeTool.Broadcast(NoticeEnum.DISPATCH_ISREADY, ok, heroes, slotNumber, taskID);

    public void UpdateUI(object[] objects)
    {
        if ((int)objects[2] == LEVEL && (int)objects[3] == TaskID && (bool)objects[0]) Choose([.. (List<int>)objects[1]]);
    }

    /// <summary>Read from the clock every time, so neither the game's speed nor a pause can bend it.</summary>
    void RefreshTaskTime()
    {
        long left = errand.SecondsLeft;
        if (left == shownSeconds) return;
        shownSeconds = left;
        if (left > 0) Time.Value = TimeModule.Instance.ReturnHMS(left);
        else
        {
            Type = DisType.Done;
            RefreshStartUI();
            Walk(homewards: true);
        }
    }

    void ShowItemUIInfo(DisPatchData task)
    {
        int grade = task.Bg;
        Title.Value = task.MultilingualDescription;
        giftIcon.Init(new(task.PropType, task.PropsNum), canClick: true);
        BGImage.SetPicture($"Images/DisPatch/Disbg_{grade}");
        OutImage.SetPicture($"Images/DisPatch/Disfram{grade}");
        LevelImage.SetPicture($"Images/DisPatch/rectangle{grade}");
        Level.Value = task.Grade;
        Level.Color = grade switch { ErrandBoard.TopGrade => TopLetter, MiddleGrade => MiddleLetter, _ => Color.White };
        Wanted.Show(task);
    }

    void RefreshStartUI()
    {
        BtnText.Value = Type switch { DisType.None => "Dispatch025", DisType.ING => "Dispatch026", _ => "Dispatch027" };
        Skin.Paint(SendBtn, Type switch { DisType.None => Lacquer.Sun, DisType.ING => Lacquer.Coral, _ => Lacquer.Leaf });
        if (Type == DisType.None) Time.Value = string.Format(LocalModule.Local("Dispatch003{0}"), (int)errand.Task.Time);
        if (Type == DisType.Done) Time.Value = "ui_errands_done";
        Cover.Active = Type == DisType.ING || Type == DisType.None && !Ready;
        Sack.Active = Type == DisType.Done;
        SelectBtn.Interactable = Type == DisType.None;
        var party = Party;
        Wanted.Light(party);
        foreach (var old in ItemParent.Children.ToArray()) old.Destroy();
        for (int place = 0; place < new Wishes(errand.Task).Elements.Count; place++) Place(party.ElementAtOrDefault(place)).Parent = ItemParent;
    }

    Node Place(RealHeroData? hero)
    {
        var face = hero == null ? Skin.Icon("plus", At.Fill(34)) : Skin.Picture(null, At.Fill(-4));
        if (hero != null)
        {
            face.SetSmallIconWithConfigId(hero.c);
            face.Node.Add<Pop>();
        }
        var place = Skin.Catcher(At.Centre(Seat, Seat), Skin.Click(), Skin.Well(At.Fill(), face));
        place.Clicked += OpenPicker;
        return place.Node;
    }

    void OpenPicker()
    {
        if (Type != DisType.None) return;
        List<int> chosen = [.. HeroIDList];
        ReleaseAll();
        DisPatchUI.AskWho(LEVEL, TaskID, chosen);
    }

    void Choose(List<int> heroes)
    {
        HeroIDList = heroes;
        RefreshStartUI();
    }

    void Start()
    {
        if (!Ready) SystemTip.Show("Dispatch008");
        else if (HeroIDList.Exists(ErrandBoard.IsAway)) SystemTip.Show("HERO_IS_DISPATCHING");
        else if (!ErrandBoard.HasTry) ZovFrame.ShowTips("TIPS", "no_challenge_times");
        else
        {
            int idle = DataModule.GetDispatchIdleCount();
            ErrandBoard.Start(curIndex, HeroIDList);
            Rebuild();
            Walk(homewards: false);
            Report(E_EXPLORE_DISPATCH_START, idle);
        }
    }

    void AskToAbort()
    {
        int idle = DataModule.GetDispatchIdleCount();
        ZovFrame.Ask("EndDisPatch_Desc", () =>
        {
            ErrandBoard.Abort(curIndex);
            Rebuild();
            Report(E_EXPLORE_DISPATCH_ABORT, idle);
        });
    }

    void Collect()
    {
        int idle = DataModule.GetDispatchIdleCount();
        ItemModule.NoteSource(UITools.GetTriggerPath(SendBtn.Node), ItemGetReason.DISPATCH);
        ErrandBoard.Collect(curIndex, Stage.Random, GetItemsFrame.Show);
        Report(E_EXPLORE_DISPATCH_VICTORY, idle, AnalyticsKeys.P_EXPLORE_DISPATCH_REMAIN_TIMES, DisPatchUI.TriesLeft);
        Rebuild();
    }

    void Rebuild() => Init(LEVEL, DataModule.DispatchList[curIndex], curIndex);

    void Report(EventReport.EventEnum deed, int idle, params object[] more) =>
        AnalyticsModule.Instance.ReportEvent(deed, UITools.GetTriggerPath(SendBtn.Node),
            [AnalyticsKeys.P_EXPLORE_DISPATCH_IDLE_COUNT, idle, .. more, AnalyticsKeys.P_EXPLORE_DISPATCH_ID, TaskID]);

    /// <summary>The party runs off the note, or back onto it.</summary>
    void Walk(bool homewards)
    {
        AudioModule.Instance.Sound_Custom(homewards ? "hero_back" : "wave_next");
        foreach (var (place, hero) in Party.Index())
        {
            var walker = Skin.Figure(Path.GetFileName(CreatureData.Get(hero.c).PrefabPath), At.Centre(260, 260), "run");
            float seat = (place + 0.75f) * Seat - Width / 2, beyond = seat + Width;
            walker.Node.Scale = new(homewards ? -1 : 1, 1, 1);
            walker.Node.Parent = Road;
            walker.Tween(WalkLasts, share => walker.Node.Area!.Anchored = new(float.Lerp(seat, beyond, homewards ? 1 - share : share), 0),
                real: true, then: walker.Node.Destroy);
        }
    }
}
