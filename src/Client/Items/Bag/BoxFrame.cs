/*
 * Holds the common base of the box windows and the window that opens boxes in bulk. BoxPopup reads
 * the box id and its texts in Init, and a derived Tree has to call Case and set desc and usebtn
 * before that. BoxFrame keeps the chosen number in inputbox, and each change goes through
 * UpdatePut, which fits it to what the document holds. Use hands the number to BagActions.Open,
 * and ITEM_UPDATE then brings icon and number up to date.
 */
namespace ZovGame;

/// <summary>A pop-up around one kind of box, which rattles in its case.</summary>
public abstract class BoxPopup : Popup
{
    /// <summary>
    /// The sine makes 13 swings in one 1.7 second round, and shake scales both tilt and stretch.
    /// Where shake is 0, the box stands upright at its plain size.
    /// </summary>
    static readonly Clip Rattle = new("rattle", 1.7f, static (box, share) =>
    {
        float shake = Eases.Hump(share.Between(0.2f, 0.55f));
        box.Angle = 9 * shake * MathF.Sin(share * MathF.Tau * 13);
        box.Scale = new(1 - 0.04f * shake, 1 + 0.1f * shake, 1);
    }, loop: true);

    public required IconUI icon;
    public required Text desc;
    public required Button usebtn;

    public int ID { get; private set; }
    public Button closebtn => Cross;

    /// <summary>
    /// Read from the document at each use, so it follows every opening.
    /// </summary>
    protected int Held => DataModule.GetItem(ID);

    public override void Init(object[] objects)
    {
        // The id is the second argument and has to be an int, or Init throws.
        ID = (int)objects[1];
        var kind = ItemTools.KindOf(ID);
        title.Value = kind?.Name ?? "";
        desc.Value = kind?.Desc ?? "";
    }

    protected Vitrine Case()
    {
        var held = Skin.Title("", 56, At.BottomRight(220, 70, 28, 16), align: 1);
        icon = IconUI.Make(At.Centre(340, 340), count: held);
        // The case serves as the ground, so the icon's own background is turned off.
        icon.bgImg.Enabled = false;
        icon.Node.Add(new ClipPlayer { Clips = [Rattle], Starts = true, Real = true });
        return Vitrine.Of(400, 0, icon.Node, held);
    }
}

/// <summary>Opens up to ten boxes of a kind at a time.</summary>
[Template("Prefabs/ui/BoxFrame")]
public sealed class BoxFrame : BoxPopup
{
    public const int MaxOnce = 10;

    public required Text tips, settext;
    public required Button addbtn, delbtn, maxbtn;

    /// <summary>
    /// Starts at the maximum; the first UpdatePut lowers it to the number held.
    /// </summary>
    public int inputbox { get; private set; } = MaxOnce;

    protected override Node Tree() => Frame("", Case(),
        desc = Skin.Paragraph(size: 38),
        new Node("Count", At.Top(160),
            Skin.Row(At.Top(104), 20,
                delbtn = Skin.IconKey("minus", At.Centre(116, 104), Lacquer.Sky, 24),
                Skin.Well(At.Centre(290, 100), settext = Skin.Label("", 54, At.Inset(16, 0, 16))),
                addbtn = Skin.IconKey("plus", At.Centre(116, 104), Lacquer.Sky, 24),
                maxbtn = Skin.Key("ui_max", Lacquer.Sky, At.Centre(200, 104), size: 40)),
            tips = Skin.Label("", 30, At.Bottom(40), Hues.Quiet)),
        Skin.Row(At.Top(136), 0, usebtn = Skin.Key("ui_use", Lacquer.Sun, At.Centre(480, 136), size: 56)));

    protected override void WhenEnabled() => this.Listen(NoticeEnum.ITEM_UPDATE, OnHandleUpdate);

    public static void Show(int box) => ShowFrame(FrameEnum.BoxFrame, [box]);

    public override void Init(object[] objects)
    {
        base.Init(objects);
        UpdateUI();
        tips.Value = string.Format(LocalModule.Local("max_use{0}"), MaxOnce);
        addbtn.Clicked += () => Put(inputbox + 1);
        delbtn.Clicked += () => Put(inputbox - 1);
        maxbtn.Clicked += () => Put(MaxOnce);
        usebtn.Clicked += Use;
    }

    public void UpdateUI()
    {
        icon.Init(new(ID, Held));
        UpdatePut();
    }

    public void UpdatePut()
    {
        // Fits the number between 0 and the smaller of MaxOnce and Held. With 7 boxes held, 10
        // becomes 7 and -1 becomes 0; with none held it is 0.
        inputbox = Math.Max(0, Math.Min(inputbox, Math.Min(MaxOnce, Held)));
        settext.Value = $"{inputbox}/{Held}";
        ColorTools.SetGray(usebtn.Node, inputbox < 1);
    }

    void OnHandleUpdate() => UpdateUI();

    void Put(int count)
    {
        // May lie out of range for a moment, such as 11 after a tap on plus at 10; UpdatePut
        // corrects it at once.
        inputbox = count;
        UpdatePut();
    }

    void Use()
    {
        // Greying the key is only a look here, so the number is checked again before anything is
        // opened.
        if (inputbox > 0)
        {
            AudioModule.Instance.Sound_Custom("box_open");
            ThinkingModule.Instance.SetProperty(EventReport.EventEnum.E_EQUIP_GET, UITools.GetTriggerPath(usebtn.Node), ItemGetReason.BOX);
            BagActions.Open(ID, inputbox);
        }
        // Held is read anew after the opening, and the window closes once no box of this kind is
        // left.
        if (Held < 1) Hide();
    }
}
