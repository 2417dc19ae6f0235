/*
 * Builds a window with two pages laid over each other and switches between them without turning
 * either off. Init fills both pages, brings the heroes' page to the front and then connects the
 * tabs and keys. A tab that turns on calls BringToFront and reports the visit. The two level keys
 * take each other's place and broadcast EQUIP_SHOW_FULL, so this window need not know who redraws.
 * The tabs are locked until PersonalEquipUI.finish is true.
 */
using Report = EventReport.EventEnum;

namespace ZovGame;

/// <summary>The collection: every hero with his pieces on one page, the artifacts on another, and the way to the tree.</summary>
[Template("Prefabs/ui/EquipCollisionFrame")]
public sealed class EquipCollisionFrame : Page
{
    const float BenchHeight = 256;

    public required PersonalEquipUI PersonalEquipUI;
    public required GlobalEquipUI GlobalEquipUI;
    public required Toggle PersonalTog, GlobalTog;
    public required Button BackBtn, FullLvBtn, CurLvBtn, TreeBtn;
    public required Text CurMaxText;

    protected override Node Tree()
    {
        var tabs = Skin.Tabs(At.Top(88, 34, 30), "ui_belongings_heroes", "ui_belongings_heirlooms");
        PersonalTog = tabs.Toggles[0];
        GlobalTog = tabs.Toggles[1];
        return Frame(Wall.Peach, "ui_belongings_title",
            Skin.Pill(At.TopRight(250, 64, 40, -98),
                Skin.Amount("attack", CurMaxText = Skin.Label("", 36, At.Centre(0, 56), Hues.PaleGold), At.Fill())),
            new Node("Smithy", At.Top(BenchHeight, 0, 40), new RoundFill { Color = Hues.Night, Radius = 36, Line = 5 },
                new Node("View", At.Fill(), new Mask { Radius = 36 },
                    Skin.Picture(Art.Picture("Bench/wall"), At.Spot(Anchor.Bottom, 1000, 440, y: 190)),
                    Skin.Glow(At.Spot(Anchor.BottomLeft, 700, 560, x: 190, y: 150), Hues.PaleGold.Fade(0.8f)),
                    Skin.Figure("gruff", At.BottomLeft(270, 270, 40, 34))),
                Skin.Aside(At.Inset(350, 36, 36, 60), Skin.Words("ui_belongings_quip", 34, At.Inset(28, 12, 28, 12)))),
            Skin.Paper(At.Inset(28, BenchHeight + 28, 28, 190), tabs,
                new Node("Pages", At.Inset(22, 134, 22, 34),
                    GlobalEquipUI = Template.Make<GlobalEquipUI>(), PersonalEquipUI = Template.Make<PersonalEquipUI>())),
            BackBtn = Skin.BackKey(),
            new Node("Levels", At.BottomLeft(450, 120, 210, 44), new Sides(),
                FullLvBtn = Skin.Key("ui_belongings_full", Lacquer.Sky, At.Fill(), size: 40),
                CurLvBtn = Skin.Key("ui_belongings_now", Lacquer.Sky, At.Fill(), size: 40)),
            TreeBtn = Skin.Key("ui_belongings_shelf", Lacquer.Sun, At.BottomRight(360, 120, 36, 44), "star")
                .WithDot(EquipTreeModule.RedPath));
    }

    // The tabs wait for half a second, which is too short to turn grey for.
    protected override void EachFrame() =>
        PersonalTog.Interactable = GlobalTog.Interactable = PersonalTog.ShowsState = GlobalTog.ShowsState = PersonalEquipUI.finish;

    public static void Show() => ShowFrame(FrameEnum.EquipCollisionFrame);

    public override void Init(object[] objects)
    {
        GlobalEquipUI.Init();
        PersonalEquipUI.Init();
        BringToFront(PersonalEquipUI.Node);
        CurMaxText.Value = $"{EquipModule.Instance.CurNum()}/{EquipModule.Instance.FullNum()}";
        Connect(PersonalTog, PersonalEquipUI.Node, Report.E_EQUIP_UI_ENTER);
        Connect(GlobalTog, GlobalEquipUI.Node, Report.E_EQUIP_ARTIFACT_UI_ENTER);
        // The window opens on current levels, so just the key for full levels is offered. ShowFull
        // swaps the two from then on.
        CurLvBtn.Node.Active = false;
        FullLvBtn.Clicked += () => ShowFull(true);
        CurLvBtn.Clicked += () => ShowFull(false);
        BackBtn.Clicked += Hide;
        TreeBtn.Clicked += () =>
        {
            EquipTreeFrame.Show();
            Tell(Report.E_EQUIP_TECH_UI_ENTER, TreeBtn);
        };
    }

    static void Tell(Report what, Control by) =>
        AnalyticsModule.Instance.ReportEvent(what, $"{nameof(EquipCollisionFrame)}/{by.Node.Name}");

    /// <summary>The page behind is unseen but stays switched on: its cells must go on hearing of levels.</summary>
    static void BringToFront(Node page)
    {
        // The order among the siblings changes along with the alpha, so the page in use is also
        // the last child.
        page.MoveToEnd();
        // Covers all children of the shared parent, so each needs a Group; a child without one
        // would throw here. The front page gets alpha 1 and takes clicks, the others get alpha 0
        // and let none through to their cells.
        foreach (var group in page.Parent!.Children.Select(child => child.Get<Group>()!))
        {
            group.Clickable = group.Node == page;
            group.Alpha = group.Clickable ? 1 : 0;
        }
    }

    void Connect(Toggle tab, Node page, Report visit)
    {
        // Tell puts the node's name into the reported path, so each tab is given a fixed name
        // before it can report.
        tab.Named(tab == PersonalTog ? nameof(PersonalTog) : nameof(GlobalTog));
        tab.Changed += on =>
        {
            // The tab being left changes as well. Without this return its page would be brought to
            // the front again and a visit reported for it.
            if (!on) return;
            BringToFront(page);
            Tell(visit, tab);
        };
    }

    /// <summary>
    /// Shows the key that leads back, then tells the listeners which levels to draw. The report
    /// names the key that was clicked, which is by then the hidden one.
    /// </summary>
    void ShowFull(bool full)
    {
        FullLvBtn.Node.Active = !full;
        CurLvBtn.Node.Active = full;
        NoticeTool.Broadcast(NoticeEnum.EQUIP_SHOW_FULL, full);
        Tell(full ? Report.E_EQUIP_HIGHEST_LV_CLICK : Report.E_EQUIP_CURRENT_LV_CLICK, full ? FullLvBtn : CurLvBtn);
    }
}
