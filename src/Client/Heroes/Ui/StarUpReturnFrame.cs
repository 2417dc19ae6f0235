/*
 * Shows returned gold and dust as two heaps and closes at the press of a button. Show packs the
 * two amounts and Init unpacks them. The window only displays them and credits nothing itself.
 */
namespace ZovGame;

/// <summary>The gold and dust that a hero's levels have given back.</summary>
[Template("Prefabs/ui/StarUpReturnFrame")]
public sealed class StarUpReturnFrame : Popup
{
    public required Node GoldItem, dustItem;
    public required Text goldtext, dusttext;
    public required Button getbtn;

    protected override (string, string?)? Quip => ("marlo", "ui_refund_quip");

    protected override Node Tree() => Frame("ui_refund_title",
        Skin.Row(At.Top(280), 30, GoldItem = Heap("gold", 0.2f, out goldtext), dustItem = Heap("dust", 0.32f, out dusttext)),
        getbtn = Skin.Key("ui_pack_take", Lacquer.Leaf, At.Top(124, 0, 220)));

    public static void Show(BigInteger gold, int dust) => ShowFrame(FrameEnum.StarUpReturnFrame, [gold, dust]);

    public override void Init(object[] objects)
    {
        // Matches exactly three entries, of which the first is ignored, and the types must fit:
        // gold given as an int instead of a BigInteger ends in the error branch, which closes the
        // window.
        if (objects is not [_, BigInteger gold, int dust])
        {
            Log.Error("StarUpReturnFrame is shown ,but reward data is empty.");
            Hide();
            return;
        }
        goldtext.Value = UITools.ShowBigNumber(gold);
        // A heap with nothing in it is hidden: 1200 gold and 0 dust leave the gold heap alone.
        GoldItem.Active = gold >= 1;
        dusttext.Value = $"{dust}";
        dustItem.Active = dust >= 1;
        getbtn.Clicked += Leave;
    }

    static Node Heap(string item, float delay, out Text amount) => Skin.Well(At.Centre(320, 280),
        Skin.Rays(At.Centre(230, 230, y: 30), Lacquer.Sun.Face),
        new Node("Heap", At.Centre(160, 160, y: 36), new Pop { Delay = delay },
            Skin.Picture(Art.Picture("Images/items/" + item), At.Fill())),
        amount = Skin.Label("", 52, At.Bottom(70, 14, 12)));
}
