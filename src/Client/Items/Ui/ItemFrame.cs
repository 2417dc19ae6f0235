using ItemEnum = ItemData.ItemEnum;

namespace ZovGame;

/// <summary>Tells what an item is. Opened with its id, whether to say how many the player has, and whether to name its kind.</summary>
[Template("Prefabs/ui/ItemFrame")]
public sealed class ItemFrame : Popup
{
    public required IconUI icon;
    public required Text desc, Kind;
    public required Node Facts, ownnode, typenode;

    public Button closebtn => Cross;

    protected override Node Tree()
    {
        var (name, held) = (Skin.Title("", 54, At.Inset(30, 0, 30, 4)), Figure());
        name.Lettering = Lettering.Edged with { Edge = 0.04f, Drop = 0.07f };
        icon = IconUI.Make(At.Centre(210, 210, 0, 56), name, held);
        icon.NumStr = "{0:N0}";
        return Frame("ui_item_title",
            Vitrine.Of(420, 56, icon.Node, new Node("Name", At.Bottom(88, 16, 16), new RoundFill { Color = Lacquer.Ink, Radius = 22 }, name)),
            desc = Skin.Paragraph(size: 40),
            Facts = new("Facts", At.Top(0), new Stack { Fits = true }, ownnode = Line("ui_own", held), typenode = Line("ui_kind", Kind = Figure())));

        static TextEx Figure() => Skin.Label("", 42, At.Right(400, 32), align: 1);

        static Node Line(string key, Text value) => Skin.Well(At.Top(88, 0, 44), Skin.Label(key, 36, At.Left(340, 32), Hues.Quiet, 0), value);
    }

    public override void Init(object[] objects)
    {
        int id = (int)objects[1];
        var kind = ItemTools.KindOf(id)!;
        icon.Init(new(id, 0));
        icon.ShowCount(ItemModule.Held(id));
        (ownnode.Active, typenode.Active) = ((bool)objects[2], (bool)objects[3]);
        Facts.Active = ownnode.Active || typenode.Active;
        desc.Value = kind.Desc;
        Kind.Value = kind.ItemType switch
        {
            ItemEnum.Box or ItemEnum.EquipmentBox => "ui_kind_box",
            ItemEnum.Material => "ui_kind_material",
            _ => "ui_kind_supply",
        };
    }

    public override void OnAfterAnimation(FrameAniType aniType) => Log.Debug("完成动作类型" + aniType);
}
