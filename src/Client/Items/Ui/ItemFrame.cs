using ItemEnum = ItemData.ItemEnum;

namespace ZovGame;

/// <summary>Tells what an item is. Opened with its id, whether to say how many the player has, and whether to name its kind.</summary>
[Template("Prefabs/ui/ItemFrame")]
public sealed class ItemFrame : Popup
{
    public required IconUI icon;
    public required Text desc, Name, Kind;
    public required RoundFill Tag;
    public required Node Facts, ownnode, typenode;

    public Button closebtn => Cross;

    protected override Node Tree()
    {
        var held = Figure();
        icon = IconUI.Make(At.Centre(210, 210, 0, 60), count: held);
        icon.NumStr = "{0:N0}";
        return Frame("ui_item_title",
            Vitrine.Of(440, 60, icon.Node,
                Tag = new RoundFill { Radius = 44, Line = 5 }.On(At.Bottom(88, 30, 70), Name = Skin.Title("", 52, At.Inset(36, 0, 36, 4)))),
            desc = Skin.Paragraph(size: 40),
            Facts = new("Facts", At.Top(0), new Stack { Fits = true },
                ownnode = Line("ui_own", held), typenode = Line("ui_kind", Kind = Figure())));

        static TextEx Figure() => Skin.Label("", 42, At.Right(400, 32), align: 1);

        static Node Line(string key, Text value) =>
            Skin.Well(At.Top(88, 0, 44), Skin.Label(key, 36, At.Left(340, 32), Hues.Quiet, 0), value);
    }

    public static void Show(int id) => ShowFrame(FrameEnum.ItemFrame, [id, false, false]);

    public static void ShowWithKind(int id) => ShowFrame(FrameEnum.ItemFrame, [id, false, true]);

    /// <summary>Also tells how many the player owns, and of what kind it is.</summary>
    public static void ShowWithFacts(int id, FrameEnum from) => ShowFrame(FrameEnum.ItemFrame, [id, true, true, from]);

    public override void Init(object[] objects)
    {
        int id = (int)objects[1];
        var kind = ItemTools.KindOf(id)!;
        icon.Init(new(id, 0));
        icon.ShowCount(ItemModule.Held(id));
        ownnode.Active = (bool)objects[2];
        typenode.Active = (bool)objects[3];
        Facts.Active = ownnode.Active || typenode.Active;
        var (bright, deep) = IconUI.ColorsOf(kind.Quality);
        Tag.LineColor = bright;
        Tag.Color = deep.Mix(Hues.Night, 0.55f);
        Name.Value = kind.Name;
        desc.Value = kind.Desc;
        Kind.Value = ItemTools.IsBox(kind.ItemType) ? "ui_kind_box" : kind.ItemType == ItemEnum.Material ? "ui_kind_material" : "ui_kind_supply";
    }

    public override void OnAfterAnimation(FrameAniType aniType) => Log.Debug("完成动作类型" + aniType);
}
