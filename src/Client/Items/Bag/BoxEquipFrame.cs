/*
 * Lets the player trade a parcel for a piece of equipment. BoxEquipFrame first shows the parcel,
 * and ShowOffer then swaps that view for a list of pieces, built by RefreshSelectContent from the
 * parcel's quality and rebuilt at each BOX_EQUIP_UPDATE. Rows and cells are both made by copying a
 * hidden template that stays the first child of its parent, so the clearing loops stop at one
 * child. BoxEquipItem serves as heading or as row of pieces, depending on the type given to its
 * Init. The parcel's id travels down to each cell, where the choice goes on.
 */
namespace ZovGame;

/// <summary>A parcel out of which the player chooses one piece of its quality. The choice is confirmed in the piece's own window.</summary>
[Template("Prefabs/ui/BoxEquipFrame")]
public sealed class BoxEquipFrame : BoxPopup
{
    const int PiecesInARow = 5;

    /// <summary>The rows of the item table whose parcels offer quality 0, 1 and 2.</summary>
    static readonly int[] Parcels = [1167, 1168, 1169];

    public required Node UseFrame, SelectEquipFrame, content2;
    public required BoxEquipItem itemtemp2;
    public required Text TxtOwnNum;

    public Button equipCloseBtn => Cross;

    protected override Node Tree()
    {
        // The template row goes in as the list's first child, and RefreshSelectContent relies on
        // finding it there.
        var offers = Skin.Scroll(At.Inset(24, 100, 24), 16, itemtemp2 = Template.Make<BoxEquipItem>());
        content2 = offers.Content!.Node;
        return Frame("",
            UseFrame = new("UseFrame", At.Top(0), new Stack { Fits = true, Gap = 40 }, Case(),
                desc = Skin.Paragraph(size: 38),
                Skin.Row(At.Top(136), 0, usebtn = Skin.Key("ui_use", Lacquer.Sun, At.Centre(480, 136), size: 56))),
            SelectEquipFrame = new("SelectEquipFrame", At.Top(1300), offers,
                Skin.Well(At.Top(88, 0, 44),
                    Skin.Label("ui_belongings_choose_title", 38, At.Left(420, 28), align: 0),
                    Skin.Label("ui_own", 30, At.Right(240, 130), Hues.Quiet, align: 1),
                    TxtOwnNum = Skin.Label("", 44, At.Right(100, 24)))));
    }

    protected override void WhenEnabled() => this.Listen(NoticeEnum.BOX_EQUIP_UPDATE, AfterOpenedBoxEquip);

    public static void Show(int box) => ShowFrame(FrameEnum.BoxEquipFrame, [box]);

    public override void Init(object[] objects)
    {
        base.Init(objects);
        InitUseFrameUI();
        InitSelectEquipFrameUI();
    }

    public void InitUseFrameUI()
    {
        // An id without an item in the table leaves the icon unset, while the button still works.
        if (ItemTools.GetItemID(ID) != 0) icon.Init(new(ID, Held));
        usebtn.Clicked += ShowOffer;
    }

    public void ShowOffer()
    {
        AudioModule.Instance.Sound_Custom("box_open");
        // The rows are built before the view is switched on, so the player does not see it empty.
        RefreshSelectContent();
        SelectEquipFrame.Active = true;
        UseFrame.Active = false;
    }

    /// <summary>
    /// Hides the template row along with the whole offer; ShowOffer brings back only the offer, and
    /// the copies are switched on one by one.
    /// </summary>
    public void InitSelectEquipFrameUI() => itemtemp2.Node.Active = SelectEquipFrame.Active = false;

    /// <summary>In both lists the pieces of the player's own heroes come first, and then the higher id.</summary>
    public void GetOwnedEquip(int equipQuality, ref List<int> ownedList, ref List<int> notOwnedList)
    {
        // The creature list is brought up to date first, because the ordering below asks which
        // heroes the player has.
        HeroModule.Instance.RefreshCreatureList();
        // A quality without pieces counts as an empty list. Descending order puts true before
        // false, so pieces of present heroes lead. The lookup keeps that order within both groups
        // and yields an empty group for a missing key, so neither list becomes null.
        var pieces = (EquipModule.Instance.GetEquipsIdListByQuality(equipQuality) ?? [])
            .OrderByDescending(id =>
                HeroModule.Instance.CheckHeroIsExisted(CreatureGroupData.Get(EquipData.Get(id).CreatureGroupID).CreatureDArray[0]))
            .ThenByDescending(id => id)
            .ToLookup(EquipModule.Instance.CheckHave);
        ownedList = [.. pieces[true]];
        notOwnedList = [.. pieces[false]];
    }

    public void RefreshSelectContent()
    {
        // The quality is the place in Parcels: 1168 gives 1. An id that is not listed gives -1,
        // and the method leaves before it touches the rows.
        int kind = ItemTools.GetItemID(ID), quality = Array.IndexOf(Parcels, kind);
        if (kind == 0) Log.Error("无法找到该ID，请联系策划配置=> " + ID);
        if (quality < 0) return;

        List<int> owned = [], missing = [];
        GetOwnedEquip(quality, ref owned, ref missing);
        TxtOwnNum.Value = $"{Held}";
        while (content2.Children.Count > 1) content2.Children[^1].DestroyNow();
        // Pieces that the player lacks come first. The template has survived the clearing as child
        // 0, ready to be copied.
        AddRows("not_owned", missing, isOwned: false);
        AddRows("is_owned", owned, isOwned: true);
    }

    void AfterOpenedBoxEquip() => RefreshSelectContent();

    void AddRows(string heading, List<int> pieces, bool isOwned)
    {
        // Without pieces there is no heading either.
        if (pieces is []) return;
        Add(BoxEquipItem.TitleRow, []);
        // Twelve pieces make rows of 5, 5 and 2.
        foreach (int[] five in pieces.Chunk(PiecesInARow)) Add(BoxEquipItem.EquipRow, [.. five]);

        void Add(int childType, List<int> equipList)
        {
            var row = itemtemp2.Copy(content2);
            // The copy inherits the template's inactive state, so it has to be switched on.
            row.Node.Active = true;
            row.Init(childType, heading, equipList, ID, isOwned, pieces.Count);
        }
    }
}

/// <summary>A row of a parcel's offer: a heading, or up to five pieces.</summary>
public sealed class BoxEquipItem : ZovFrame
{
    public const int TitleRow = 1, EquipRow = 2;

    const float Cell = 136, TitleHeight = 84;

    public required Node Child1, Child2, TitleOwn, TitleNotOwn;
    public required SingleEquipItem toCpyItem;

    public Node horizontalLayoutParent => Child2;

    protected override Node Tree() => new(nameof(BoxEquipItem), this, At.Top(Cell + 18),
        Child1 = new("Child1", At.Fill(), TitleNotOwn = Heading("sun", "not_owned"), TitleOwn = Heading("plum", "is_owned")),
        Child2 = new("Child2", At.Inset(26), new Stack { Across = true, Gap = 32 },
            toCpyItem = SingleEquipItem.Make(At.Centre(Cell, Cell))));

    public void Init(int childType, string localizeTitleId, List<int> equipList, int delBoxId, bool isOwned, int ownedNum)
    {
        // Hides the template cell in this row; the cells copied from it are activated separately.
        toCpyItem.Node.Active = false;
        Child1.Active = childType == TitleRow;
        Child2.Active = childType == EquipRow;
        TitleOwn.Active = isOwned;
        TitleNotOwn.Active = !isOwned;
        // A heading needs only 84 of the 154 units that Tree gives a row.
        if (Child1.Active) Node.Area!.Height = TitleHeight;
        else RefreshUIWithTp2(equipList, delBoxId, isOwned);
    }

    public void RefreshUIWithTp2(List<int> equipList, int delBoxId, bool isOwned)
    {
        while (horizontalLayoutParent.Children.Count > 1) horizontalLayoutParent.Children[^1].DestroyNow();
        foreach (int id in equipList)
        {
            var cell = toCpyItem.Copy(horizontalLayoutParent);
            cell.Node.Active = true;
            // The cell receives ownership as 1 or 0, and the parcel's id as the box that the
            // choice will use up.
            cell.Init(id, isOwned ? 1 : 0, FrameEnum.BoxEquipFrame, delBoxId);
        }
    }

    static Node Heading(string color, string key) => Skin.Ribbon(color, At.Centre(560, 74), Skin.Title(key, 36, At.Inset(60, 0, 60, 6)));
}
