/*
 * Builds the top bar and keeps the player's name and face current. Tree calls Player and Diamonds,
 * which also fill the fields Icon, Name, powerTxtBtn, diamondbtn and diamonds that the other
 * methods rely on. Init slides the bar in, shows the first values and ties the buttons to their
 * windows; after that, notices bring in a new name or icon.
 */
namespace ZovGame;

/// <summary>The bar above every page: who plays, what he owns, and the ways to store and settings.</summary>
[Template("Prefabs/ui/MainTopBar")]
public sealed class MainTopBar : ZovFrame
{
    public const int GoldID = 3000;

    public required Image Icon;
    public required Text Name;
    public required Button setbtn, storebtn, diamondbtn, powerTxtBtn;
    public required Node TipPower;
    public required GoldPurse coin;
    public required DiamondText diamonds;

    protected override Node Tree() => new(nameof(MainTopBar), this, At.Fill(),
        new Node("Topbar", At.Top(170),
            new Node("Veil", At.Top(170), new Image { Sprite = Art.Kit("dusk"), Catches = false }),
            Player(),
            coin = Template.Make<GoldPurse>(),
            Diamonds(),
            storebtn = Skin.IconKey("store", At.TopRight(92, 92, 146, 38)).WithDot("store"),
            setbtn = Skin.IconKey("settings", At.TopRight(92, 92, 32, 38))),
        TipPower = new("TipPower", At.TopLeft(500, 84, 30, 162), Skin.Hint(At.Fill(), Skin.Label("", 34, At.Inset(24, 0, 24), Color.White)))
        { Active = false });

    protected override void WhenEnabled()
    {
        this.Listen(NoticeEnum.NAME_CHANGE, SetName);
        this.Listen(NoticeEnum.ICON_PATH_CHANGE, ChangeIconPath);
    }

    protected override void EachFrame()
    {
        // The hint changes only on a press: one on the power button shows it, and one elsewhere
        // finds that button no longer selected and hides it.
        if (!Stage.Pointer.Pressed) return;
        TipPower.Active = powerTxtBtn.Selected;
        if (TipPower.Active) TipPower.GetBelow<TextEx>()!.Value = LocalModule.Local("Information_total_combat");
    }

    public override void Init(object[] objects)
    {
        this.Tween(0.2f, share => Node.Area!.Anchored = new(0, 150 * (1 - share)), Eases.OutCubic, real: true);
        // The notices tell only of later changes, so the first name and face are set here.
        SetName();
        ChangeIconPath();
        if (!ZovFrameManager.Instance!.HaveFrame(FrameEnum.FlyResourcesFrame)) ShowFrame(FrameEnum.FlyResourcesFrame);
        setbtn.Clicked += () => ShowFrame(FrameEnum.SetFrame);
        // Each pass of the loop has its own key, so the trigger path names the button that was
        // tapped. StoreOpen is read at the tap, not here.
        foreach (var key in (Button[])[storebtn, diamondbtn]) key.Clicked += () =>
            StoreDoor.Store.Enter(key, ConfigModule.Instance.StoreOpen);
    }

    public void SetName() => Name.Value = DataModule.Name;

    /// <summary>Where a flying resource lands. Only gold flies.</summary>
    public Area? GetRect(int resourcesID) => resourcesID == GoldID ? Node.Find("Topbar/coin/GetParticles")!.Area : null;

    TopBatIcon Player()
    {
        var player = Template.Make<TopBatIcon>();
        Icon = player.Face;
        Name = new Text { Lettering = Lettering.Edged, Size = 33, Align = 0, Rich = false }.On(At.Inset(130, 14, 14, 56));
        powerTxtBtn = Skin.Catcher(At.Inset(120, 58, 0, 0), Skin.Click(),
            Skin.Icon("fight", At.Spot(Anchor.TopLeft, 36, 36, x: 22, y: -20)),
            new Node("Text", At.Inset(42, 0, 6, 16),
                new Text { Lettering = Lettering.Display, Size = 29, Color = Hues.PaleGold, Align = 0 }, new PowerText()));
        // The icon comes ready built from its template, so name and power button are hung under it
        // afterwards.
        Name.Node.Parent = powerTxtBtn.Node.Parent = player.Node;
        return player;
    }

    Node Diamonds()
    {
        var sum = new Text();
        var pill = Skin.Currency("diamond", sum, At.TopRight(214, 56, 260, 56), diamondbtn = Skin.PlusKey());
        // DiamondText joins the node of sum, so it is added only after Currency has put sum into
        // the pill.
        diamonds = sum.Node.Add<DiamondText>();
        return pill;
    }

    void ChangeIconPath()
    {
        Icon.Sprite = SpriteResMgr.Instance.GetSprite(DataModule.IconPath);
        // The native size belongs to the sprite, so it is taken again after each change.
        Icon.TakeNativeSize();
    }
}
