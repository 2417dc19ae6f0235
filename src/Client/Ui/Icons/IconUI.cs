namespace ZovGame;

/// <summary>The plain cell of an item, as in the bag. It draws no heroes.</summary>
public sealed class IconUI : Component
{
    const int LargestInFull = 9999;

    public static readonly Color fontBlue = new(114, 177, 254), fontShadowBlue = new(28, 97, 192),
        fontPurple = new(177, 119, 242), fontShadowPurple = new(126, 30, 192),
        fontOrange = new(252, 190, 79), fontShadowOrange = new(205, 93, 17),
        fontWhite = new(174, 175, 177), fontShadowWhite = new(70, 70, 72);

    public required Image iconImg, bgImg;
    public Text? nameText, numText;
    public Button? clickBtn;
    public Text? lvText;
    public Image? careerImg, elementImg;
    public string NumStr = "x{0}";

    /// <summary>
    /// An empty cell of any size. Name and count can be texts that stand elsewhere in the window; else it has no name, and
    /// the count in its corner.
    /// </summary>
    public static IconUI Make(Area at, Text? name = null, Text? count = null)
    {
        var cell = new IconUI { bgImg = Slot.Ground(), iconImg = Slot.Picture(), nameText = name, numText = count ?? Slot.Count() };
        var slot = Slot.Of(cell.bgImg, cell.iconImg, count == null ? cell.numText : null);
        return cell.On(at, slot, slot.Body, cell.clickBtn = new Button().On(At.Fill(), new Image(), Skin.Click()));
    }

    /// <summary>A cell that shows a stack and takes no taps.</summary>
    public static IconUI Of(ItemObj item, Area at)
    {
        var cell = Make(at);
        cell.Init(item);
        return cell;
    }

    public static string GetItemBgByQuality(int quality) =>
        quality switch { 1 => "icon_bg_blue", 2 => "icon_bg_purple", 3 => "icon_bg_yellow", _ => "icon_bg_grey" };

    public static (Color Color, Color Shadow) ColorsOf(int quality) => quality switch
    {
        1 => (fontBlue, fontShadowBlue),
        2 => (fontPurple, fontShadowPurple),
        3 => (fontOrange, fontShadowOrange),
        _ => (fontWhite, fontShadowWhite),
    };

    /// <summary>Without an action of the caller's, a tap opens the item's window.</summary>
    public void Init(ItemObj item, bool canClick = false, Action? click = null, FrameEnum frameEnum = FrameEnum.None)
    {
        Show(false, iconImg, bgImg, nameText, numText, clickBtn, lvText, careerImg, elementImg);
        if (item.ItemType != ItemData.ItemEnum.Creature) Init_Items(item.ID, item.Value);
        if (!canClick || clickBtn == null) return;
        clickBtn.Node.Active = true;
        clickBtn.Forget();
        clickBtn.Clicked += click ?? Explain;

        void Explain()
        {
            if (ZovFrameManager.Instance?.HaveFrame(FrameEnum.ItemDetailFrame) != true)
                ItemFrame.ShowWithFacts(item.ID, frameEnum);
        }
    }

    public void Init_Items(int ID, int num)
    {
        var row = ItemTools.KindOf(ID)!;
        Show(true, iconImg, bgImg, nameText, numText);
        iconImg.SetPicture(row.IconArray[0]);
        bgImg.SetHeroIcon(GetItemBgByQuality(row.Quality), true);
        ShowCount(num);
        if (nameText == null) return;
        var (color, shadow) = ColorsOf(row.Quality);
        nameText.Color = color;
        nameText.Lettering = nameText.Lettering with { EdgeColor = shadow };
        nameText.Value = row.Name;
    }

    public void ShowCount(BigInteger count) => numText?.Value = string.Format(LocalModule.Numbers, NumStr,
        count > LargestInFull ? UITools.ShowBigNumber(count) : count);

    static void Show(bool shown, params ReadOnlySpan<Component?> parts)
    {
        foreach (var part in parts) part?.Node.Active = shown;
    }
}
