/*
 * Shows the nodes of the equipment tree as rows of a scrolling list, with a progress bar between
 * the unlocked nodes and the locked ones. Init counts both kinds, becomes the list's source and
 * has it built; the list then asks for rows through ICells. GetCell copies one of three hidden
 * templates, Fill writes the node or the bar into the copy, and Return destroys it. When a node is
 * lit, EQUIP_TREELV_CHANGED reaches the frame, which renews its count, and the boards, which work
 * out their own state anew.
 */
namespace ZovGame;

/// <summary>The equipment tree as a shelf with a lantern for every node. Of its two hundred boards only those in sight are made.</summary>
[Template("Prefabs/ui/EquipTreeFrame")]
public sealed class EquipTreeFrame : PaperSheet, ICells
{
    public const float RowHeight = 190;

    public required EquipTreeItem UnlockItem, LockItem;
    public required Node BarItem;
    public required RecyclingList Boards;
    public required Text ActiveNumText;

    /// <summary>
    /// Besides being a count, unlocked is the row index of the bar. GetCell and Fill both split the
    /// rows by it, so the two fields are set once in Init, before the list is built.
    /// </summary>
    int maxnum, unlocked;

    public Button BackBtn => Cross;
    public Node Parent => Boards.Content!.Node;

    protected override (string, string?)? Quip => ("vesta", "ui_shelf_quip");

    protected override Node Tree()
    {
        UnlockItem = EquipTreeItem.Make(locked: false);
        LockItem = EquipTreeItem.Make(locked: true);
        BarItem = new("BarItem", At.Top(RowHeight), Skin.Title("", 38, At.Top(56, 28, 30)), Skin.Bar(Lacquer.Sun, At.Top(46, 98, 110)));
        // The templates stay hidden, and GetCell has to switch each copy on.
        UnlockItem.Node.Active = LockItem.Node.Active = BarItem.Active = false;
        return Frame("ui_shelf_title",
            Skin.Words("ui_shelf_text", 31, At.TopLeft(660, 130, 48, 66), align: 0),
            Skin.Pill(At.TopRight(236, 70, 40, 100),
                Skin.Amount("star", ActiveNumText = Skin.Label("", 36, At.Centre(0, 56), Hues.PaleGold), At.Fill())),
            new Node("Cupboard", At.Inset(36, 216, 36, 46), new RoundFill { Color = Color.Hex(0x54375A), Radius = 32, Line = 5 },
                Boards = new RecyclingList { Gap = new(0) }.On(At.Fill(), new Mask { Radius = 32 }, UnlockItem, LockItem, BarItem)));
    }

    protected override void WhenEnabled() => this.Listen(NoticeEnum.EQUIP_TREELV_CHANGED, ShowCount);

    public static void Show() => ShowFrame(FrameEnum.EquipTreeFrame);

    public override void Init(object[] objects)
    {
        unlocked = EquipModule.Instance.GetCanUnlockCount();
        maxnum = EquipTreeModule.NodesWithin(EquipModule.Instance.MaxLevel());
        // Must follow the line that sets maxnum, which is the second number of the text.
        ShowCount();
        Boards.Source = this;
        // The bar takes a row of its own as long as some node is locked. With 200 nodes and 30
        // unlocked there are 201 rows: 0 to 29 hold nodes 1 to 30, row 30 is the bar, and rows 31
        // to 200 hold nodes 31 to 200. With all of them unlocked there are 200 rows and no index
        // reaches the bar.
        Boards.Build(unlocked < maxnum ? maxnum + 1 : maxnum);
        // Two lit boards stay in sight above the next one.
        Boards.ScrollTo(Math.Max(DataModule.EquipTreeLv - 2, 0));
    }

    Node ICells.GetCell(int index)
    {
        // The choice must split the rows just as Fill does, because the bar's copy has no
        // EquipTreeItem to fill.
        var row = (index < unlocked ? UnlockItem.Node : index == unlocked ? BarItem : LockItem.Node).Copy(Parent);
        row.Active = true;
        return row;
    }

    void ICells.Fill(Node cell, int index)
    {
        // Nodes count from 1 and rows from 0, hence the + 1 above the bar. Below it the bar's own
        // row makes up for that difference, so the index is already the number of the node.
        if (index == unlocked) ShowWayToNextNode(cell);
        else if (index < unlocked) cell.Get<EquipTreeItem>()!.Init(index + 1, EquipTreeItem.StateOfUnlocked(index + 1));
        else cell.Get<EquipTreeItem>()!.Init(index, EquipTreeItem.State.Lock);
    }

    /// <summary>
    /// A destroyed copy cannot come back for another node with its old Clicked handler still
    /// attached.
    /// </summary>
    void ICells.Return(Node cell) => cell.Destroy();

    void ShowCount() => ActiveNumText.Value = $"{DataModule.EquipTreeLv}/{maxnum}";

    void ShowWayToNextNode(Node row)
    {
        // Node unlocked + 1 exists here, because the bar gets a row only while unlocked is less
        // than maxnum.
        int total = EquipModule.Instance.TotalLevel(), next = EquipTreeModule.NodeAt(unlocked + 1).TotalLevel;
        row.GetBelow<Text>()!.Value = string.Format(LocalModule.Local("euip_all_level{0}"), total);
        row.GetBelow<Bar>()!.Show(total, next);
    }
}

/// <summary>One board of the shelf: a lantern, what it gives, and the total level that it takes.</summary>
public sealed class EquipTreeItem : Component
{
    public required Text EquipLvText, InfoText;
    public required Button Btn;
    public required Image GouImg, Lantern, Sign;
    public required Node Light;

    /// <summary>
    /// Actived is a lit node, Active the one that can be lit next, Unlock one that must wait for
    /// those before it, and Lock one below the bar.
    /// </summary>
    public enum State { Actived, Active, Unlock, Lock }

    /// <summary>The number of the node, from 1.</summary>
    public int lv { get; private set; }
    public State state { get; private set; }

    /// <summary>
    /// Makes both templates. The right inset of the text leaves room for what stands there: 190 for
    /// the lock alone, 270 for the wider button of an unlocked board.
    /// </summary>
    public static EquipTreeItem Make(bool locked)
    {
        var row = new EquipTreeItem
        {
            Light = new("Light", At.Spot(Anchor.BottomLeft, 0, 0, x: 104, y: 104),
                Skin.Glow(At.Centre(1100, 300, x: 160), Lacquer.Sun.Lip.Fade(0.7f)), Skin.Glow(At.Centre(360, 320), Hues.PaleGold)),
            Lantern = Skin.Picture(Art.Picture("Bench/lantern_dark"), At.BottomLeft(128, 156, 40, 32)),
            Sign = Skin.Picture(null, At.BottomLeft(62, 62, 73, 62)),
            InfoText = Skin.Words("", 34, At.Inset(196, 14, locked ? 190 : 270, 50), locked ? Hues.Mist : Hues.Cream, align: 0),
            EquipLvText = Skin.Label("", 28, At.Inset(8, 0, 8)),
            GouImg = Skin.Icon(locked ? "lock" : "check", At.Spot(Anchor.Right, 72, 72, x: -140, y: 20)),
            Btn = Skin.Key("ui_shelf_light", Lacquer.Sun, At.Spot(Anchor.Right, 236, 100, x: -140, y: 22), size: 40),
        };
        // The lantern's light falls behind it.
        if (!locked) row.InfoText.Lettering = Lettering.Edged;
        // The board above keeps the light from the tag that hangs there.
        return row.On(At.Top(EquipTreeFrame.RowHeight), new Node("Compartment", At.Fill(), new Mask(), row.Light),
            new Image { Sprite = Art.Picture("Bench/board"), Catches = false }.On(At.Bottom(40)),
            row.Lantern, row.Sign, row.InfoText, row.GouImg, row.Btn,
            new RoundFill { Color = Hues.Sand, Radius = 10, Line = 3 }.On(At.BottomLeft(140, 36, 34, 2), row.EquipLvText));
    }

    protected override void WhenEnabled() => this.Listen(NoticeEnum.EQUIP_TREELV_CHANGED, OnLevelChanged);

    /// <summary>
    /// With 5 nodes lit, nodes 1 to 5 are Actived, node 6 is Active and node 7 onwards is Unlock.
    /// It never answers Lock, so callers must ask only about unlocked nodes.
    /// </summary>
    public static State StateOfUnlocked(int lv) =>
        (lv - DataModule.EquipTreeLv) switch { < 1 => State.Actived, 1 => State.Active, _ => State.Unlock };

    public void Init(int lv, State state)
    {
        this.lv = lv;
        var (row, round, totalLevel) = EquipTreeModule.NodeAt(lv);
        InfoText.Value = string.Format(LocalModule.Local(row.SubTitle), round) + "\n"
            + AttribTools.GetAttrFomulaDesc(row.AttriFormulaID, round, false);
        EquipLvText.Value = string.Format(LocalModule.Local("Lv{0}"), totalLevel);
        Sign.Sprite = Art.Icon(SignOf((FType)(int)row.FTypeNum));
        // This adds a handler rather than replacing one, so Init is meant to run once for each
        // copy.
        Btn.Clicked += () => EquipActions.LightNode(lv);
        Show(state);
    }

    static string SignOf(FType kind) => kind switch
    {
        FType.HP_P or FType.MAXHP => "health",
        FType.BIGP_UP_P => "critical",
        FType.BIG_ATK => "crown",
        FType.ATK_SPEED_UP_P => "speed",
        FType.DEF => "defence",
        _ => "attack",
    };

    void Show(State shown)
    {
        state = shown;
        bool lit = state == State.Actived;
        Btn.Node.Active = state == State.Active;
        GouImg.Node.Active = state != State.Unlock;
        Light.Active = lit;
        Lantern.Sprite = Art.Picture(lit ? "Bench/lantern_lit" : "Bench/lantern_dark");
        Sign.Look = lit ? null : Slot.Missing;
    }

    void OnLevelChanged()
    {
        // A lit node has nothing more to become, and a locked one does not depend on the number of
        // lit nodes, so neither reacts.
        if (state is State.Actived or State.Lock) return;
        Show(StateOfUnlocked(lv));
        // Only the board that has just been lit goes on to the sound and the motion. When the
        // count rises from 5 to 6, node 6 celebrates, while node 7 merely turns from Unlock to
        // Active and gets its button. This needs DataModule.EquipTreeLv to hold the new count
        // before the notice is sent.
        if (state != State.Actived) return;
        AudioModule.Instance.Sound_Custom("lantern_lit");
        this.Tween(0.6f, share => Light.Scale = new(new Vector2(Eases.OutCubic(share) + 0.9f * Eases.Hump(share)), 1), real: true);
        this.Tween(0.35f, share => Lantern.Node.Scale = Sign.Node.Scale = new(new Vector2(1 + 0.25f * share), 1), Eases.Hump, real: true);
    }
}
