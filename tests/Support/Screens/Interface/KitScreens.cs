/*
 * Shows the kit's building blocks in a sample page, a sheet and a banner. Substitute puts a
 * factory for a sample in the place of a frame kind's asset, and ShowAs then shows that kind, so
 * the sample opens by the same call as a real window. Each sample builds its nodes in Tree; the
 * page and the sheet are then filled by Init, using the controls that Tree kept.
 */
namespace Support;

/// <summary>The frames and words of the kit, in windows that exist only here.</summary>
public static class KitScreens
{
    /// <summary>Opens a window of any class in the place of a kind.</summary>
    public static void ShowAs<T>(FrameEnum kind) where T : ZovFrame
    {
        // The asset must be exchanged before the kind is shown, or its usual window would open.
        Substitute<T>(kind);
        ZovFrame.ShowFrame(kind);
    }

    /// <summary>
    /// The exchange holds for the assets of the current stage, so a stage must exist. From then on
    /// whatever loads this kind's path there gets a T.
    /// </summary>
    public static void Substitute<T>(FrameEnum kind) where T : ZovFrame
    {
        var assets = Stage.Current.Assets;
        var path = FrameData.Get(kind).PrefabPathFile;
        // The old entry goes first because the new one takes the same path.
        assets.Remove(path);
        // A factory is registered, not a finished window, so the template is made only when the
        // asset is asked for.
        assets.Add(path, () => Template.Make<T>().Node);
    }

    [Screen("kit-page")]
    static Game Page(Sitting sitting) => Game.Sit(sitting, () => ShowAs<SamplePage>(FrameEnum.HeroListUI));

    [Screen("kit-page-opening")]
    static Game PageOpening(Sitting sitting) => DialogScreens.Midway(sitting, 0.07f, () => ShowAs<SamplePage>(FrameEnum.HeroListUI));

    [Screen("kit-sheet")]
    static Game Sheet(Sitting sitting)
    {
        var game = Game.Sit(sitting, () => ShowAs<SampleSheet>(FrameEnum.MailListFrame));
        // SampleSheet gives its list 500 rows, so 247 lies near the middle, far from the rows that
        // were built at the opening.
        game.Stage.Scene.GetBelow<SampleSheet>()!.List.Node.Get<RecyclingList>()!.ScrollTo(247);
        return game;
    }

    [Screen("kit-sheet-opening")]
    static Game SheetOpening(Sitting sitting) => DialogScreens.Midway(sitting, 0.05f, () => ShowAs<SampleSheet>(FrameEnum.MailListFrame));

    [Screen("kit-banner")]
    static Game Banner(Sitting sitting) => Game.Sit(sitting, () => ShowAs<SampleBanner>(FrameEnum.NextFloorFrame));
}

public sealed class SamplePage : Page
{
    /// <summary>
    /// Tree assigns these fields while it builds, and Init relies on them, so Init can run only
    /// afterwards.
    /// </summary>
    public required Bar Progress;
    public required Toggle Lit, Ticked;
    public required Button Off;
    public required InputFieldEx Name;
    public required Slider Amount;

    /// <summary>
    /// An assignment within the tree both places a control and keeps it for Init. The first switch
    /// has no field, so it stays as it was made, next to Lit, which is turned on.
    /// </summary>
    protected override Node Tree() => Frame(Wall.Blue, "ui_heroes_title",
        Skin.Currency("dust", new Text { Value = "12.4K" }, At.TopRight(240, 56, 40, -92), Skin.PlusKey()),
        Skin.Rays(At.Spot(Anchor.Top, 820, 820, y: -270)),
        Skin.Machine(Template.Make<MachineBody>(), At.Spot(Anchor.Top, 400, 480, y: -250)),
        Skin.Figure("big/rhea", At.TopLeft(280, 330, 50, 170)),
        Skin.Film("ready", At.TopRight(260, 260, 50, 280)), Skin.Figure("purl", At.TopRight(280, 330, 40, 170), "run"),
        Skin.Paper(At.Inset(40, 540, 40, Navigation + 50), Skin.Scroll(At.Inset(36, 30, 24, 30), 28,
            Skin.Tabs(At.Top(88, 0, 8), "EquipQua_0", "EquipQua_1", "EquipQua_2"),
            Name = Skin.Field("ui_heroes_filter", At.Top(96, 0, 20)),
            new Node("Choices", At.Top(92, 0, 20), Ticked = Skin.Check("ui_starup_onekey", At.Left(520)),
                Skin.Switch(At.Spot(Anchor.Right, 130, 64, x: -240)), Lit = Skin.Switch(At.Spot(Anchor.Right, 130, 64, x: -70))),
            Skin.Divider(At.Top(6, 0, 20)),
            Progress = Skin.Bar(Lacquer.Leaf, At.Top(40, 0, 20)),
            Amount = Skin.Slider(At.Top(70)),
            Skin.Row(At.Top(124), 40, Off = Skin.Key("ui_hero_reset", Lacquer.Sky, At.Centre(400, 124)),
                Skin.Key("ui_starup_tab", Lacquer.Sun, At.Centre(400, 124), "star")))));

    /// <summary>
    /// Brings the controls into states worth seeing: ticked, switched on, disabled, partly filled
    /// and focused. The arguments are not used.
    /// </summary>
    public override void Init(object[] objects)
    {
        Lit.IsOn = true;
        Ticked.IsOn = true;
        Off.Interactable = false;
        Amount.Value = 0.4f;
        Progress.Show(7, 10);
        Name.Focus();
    }
}

public sealed class SampleSheet : PaperSheet
{
    public required Tabs Tabs;
    public required InitVirtualScroll List;

    protected override (string, string?)? Quip => ("purl", "ui_tasks_empty");

    /// <summary>
    /// The list gets one template row; SampleRow.Init fills the rows by their index.
    /// </summary>
    protected override Node Tree() => Frame("ui_tasks_title",
        Tabs = Skin.Tabs(At.Top(84, 92, 32), "EquipQua_0", "EquipQua_1", "EquipQua_2"),
        List = Skin.List(At.Inset(28, 196, 22, 32), Template.Make<SampleRow>()));

    public override void Init(object[] objects) => List.Init(500);
}

public sealed class SampleRow : Component, VirtualListItem
{
    /// <summary>
    /// Pairs of an icon and a text key, which the rows use in turn.
    /// </summary>
    static readonly (string Icon, string Key)[] Errands = [("fight", "ui_ladder_text"),
        ("heroes", "ui_starup_tab"), ("watch_ad", "ui_theatre_title"), ("bag", "ui_bag_empty")];

    public required Image Sign;
    public required Text Words, Reward;
    public required Bar Progress;
    public required Button Go;

    protected override Node Tree() => Skin.Well(At.Top(134, 0, 16), this,
        new Plate { Radius = 26, Lip = 7, Shadow = false }.On(At.Left(94, 20, 20), Sign = Skin.Icon("fight", At.Centre(78, 78, 0, 4))),
        Words = Skin.Words("", 33, At.TopLeft(430, 66, 136, 10), align: 0),
        Progress = Skin.Bar(Lacquer.Sky, At.TopLeft(380, 26, 140, 84)),
        Skin.Icon("diamond", At.TopRight(68, 68, 268, 20)), Reward = Skin.Label("", 32, At.BottomRight(100, 40, 252, 10)),
        Go = Skin.Key("OK", Lacquer.Sky, At.Right(214, 24, 22), size: 40));

    public void Init(int index)
    {
        // The remainder repeats the four pairs for any number of rows: index 5 gives 1, the
        // "heroes" pair.
        var (icon, key) = Errands[index % Errands.Length];
        Sign.Sprite = Art.Icon(icon);
        Words.Value = key;
        Reward.Value = $"{index}";
        // The remainder runs from 0 to 10, so the rows show every state of the bar: index 5 gives
        // 15 % 11 = 4 of 10, and index 7 gives 21 % 11 = 10, a full bar.
        Progress.Show(index * 3 % 11, 10);
        // Reads the bar, so it must follow Show. Both colours are set each time because rows are
        // used again: a key painted Sun for a full row has to turn back to Sky for the next.
        Skin.Paint(Go, Progress.Value == 1 ? Lacquer.Sun : Lacquer.Sky);
    }
}

public sealed class SampleBanner : Banner
{
    /// <summary>
    /// The only text is fixed in the tree, so the banner needs no Init of its own.
    /// </summary>
    protected override Node Tree() => Frame(Lacquer.Sky, 180, Skin.Title("ui_starup_done", 84, At.Inset(50, 0, 50, 14)));
}
