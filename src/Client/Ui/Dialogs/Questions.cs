/*
 * Builds the two-button question windows and fills them from the caller's argument list. A
 * subclass's Tree makes the price part and the confirming button and hands both to Ask, which lays
 * out the text and the row of keys. Init needs that finished tree: the base writes the title, the
 * text and both captions, and the subclass then takes the entries after them.
 */
namespace ZovFramework;

/// <summary>Asks whether something is worth its price. The answer "yes" does not close it: that is left to its action.</summary>
public abstract class Question : Popup
{
    public required Text text;
    public required Button okbtn, cancel;

    /// <summary>
    /// The caller's arguments begin at index 1, so 1 to 4 are title, text, "yes" caption and
    /// "cancel" caption. A subclass must call this first and read its own from 5 on.
    /// </summary>
    public override void Init(object[] objects)
    {
        title.Value = (string)objects[1];
        text.Value = (string)objects[2];
        okbtn.Node.GetBelow<Text>()!.Value = (string)objects[3];
        cancel.Node.GetBelow<Text>()!.Value = (string)objects[4];
        cancel.Clicked += Leave;
    }

    protected override void Leave() => HideFrame(FrameEnum);

    /// <summary>
    /// Sets text, cancel and okbtn while the tree is being built, so Init has something to write
    /// to. The title stays empty until then.
    /// </summary>
    protected Node Ask(Node price, Button yes) => Frame("", text = Skin.Paragraph(), price,
        Skin.Row(At.Top(124), 30, cancel = Skin.Key("cancel", Lacquer.Sky, At.Centre(380, 124)), okbtn = yes));
}

/// <summary>Offers something for watching a play.</summary>
[Template("Prefabs/ui/ShowAdTips")]
public sealed class ShowAdTips : Question
{
    public required AdShowCount adshow;

    protected override (string, string?)? Quip => ("pim", null);

    protected override Node Tree()
    {
        var yes = Skin.Key("OK", Lacquer.Leaf, At.Centre(380, 124), "watch_ad");
        Skin.Shine().Node.Parent = yes.Node;
        // Off until it knows its reason, which it reports when it is switched on.
        adshow = new AdShowCount().On();
        adshow.Node.Active = false;
        return Ask(new("Theatre", At.Top(200), Skin.Rays(At.Centre(420, 300), Lacquer.Sun.Face),
            Skin.Picture(Art.Picture("Images/store/theatre"), At.Centre(220, 220)), adshow), yes);
    }

    public override void Init(object[] objects)
    {
        base.Init(objects);
        var action = (Action<string>)objects[6];
        // Reads seq at the tap and not here, because adshow is still switched off at this point.
        okbtn.Clicked += () => action(adshow.seq);
        adshow.reason = (AdReason)objects[5];
        adshow.Node.Active = true;
    }
}

/// <summary>Offers something for diamonds.</summary>
[Template("Prefabs/ui/CostDiamondTips")]
public sealed class CostDiamondTips : Question
{
    public required Text costtext;

    protected override (string, string?)? Quip => ("marlo", null);

    protected override Node Tree() => Ask(
        Skin.Well(At.Top(130, 0, 260), Skin.Amount("diamond", costtext = Skin.Label("", 66, At.Centre(0, 90)), At.Fill())),
        Skin.Key("OK", Lacquer.Sun, At.Centre(380, 124)));

    /// <summary>
    /// Entry 5 is the price as ready text and entry 6 the action, in the order in which
    /// ShowDiamondTips passes them.
    /// </summary>
    public override void Init(object[] objects)
    {
        base.Init(objects);
        costtext.Value = (string)objects[5];
        okbtn.Clicked += (Action)objects[6];
    }
}
