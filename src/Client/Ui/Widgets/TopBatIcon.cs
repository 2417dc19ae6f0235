/*
 * Builds the plate, then dresses it by what DataModule.SkipAd says. That is asked at creation and
 * on each new day, while a purchase notice switches to the golden look at once. SetVIPLook changes
 * only the looks; OnBuy also gives the crown its press.
 */
namespace ZovGame;

/// <summary>
/// The player's plate in the top bar. It opens the profile, and wears a golden rim and a crown while the theatre is skipped.
/// </summary>
public sealed class TopBatIcon : Component
{
    const string Bar = "Images/homeUI_cut/bg_horizontal_bar";

    public required Button btn, btnVip, BtnTest;
    public required Image BarBG, Face;
    public required Node VipIcon, SpaceNormal;

    bool isVip;

    /// <summary>
    /// The fields are filled while the tree is built, so WhenCreated can rely on them.
    /// </summary>
    protected override Node Tree() => new("Player", this, At.TopLeft(310, 114, 28, 28), btn = new Button(), Skin.Click(),
        BarBG = new Image().On(At.Inset(64, 10, 0, 10)),
        new Node("Avatar", At.Left(114), new Plate { Lacquer = Lacquer.Sun, Radius = 34, Lip = 6 },
            SpaceNormal = new Node("SpaceNormal", At.Fill(), new Plate { Lacquer = Lacquer.Plum, Radius = 34, Lip = 6, Shadow = false }),
            new Node("Window", At.Inset(4, 4, 4, 8), new Mask { Radius = 30 }, Face = Skin.Picture(null, At.Centre(192, 290, 0, 10)))),
        btnVip = new Button().On(At.Spot(Anchor.BottomLeft, 56, 56, x: 12, y: 8),
            new Image(), Skin.Click(), VipIcon = Skin.Icon("crown", At.Fill()).Node),
        BtnTest = Skin.IconKey("refresh", At.Spot(Anchor.TopRight, 44, 44, x: -24, y: -24), margin: 6));

    protected override void WhenCreated()
    {
        Face.Node.Scale = new(0.58f, 0.58f, 1);
        BtnTest.Node.Active = SDK_Configs.GM;
        btn.Clicked += () => ZovFrame.ShowFrame(FrameEnum.PlayerProfileUI);
        BtnTest.Clicked += TryOtherLook;
        ShowPlan();
    }

    protected override void WhenEnabled()
    {
        this.Listen(NoticeEnum.BUY_ADSKIP, OnBuy);
        // Asks again on a new day, since the answer may have changed with the date.
        this.Listen(NoticeEnum.UPDATE_DAYS, ShowPlan);
    }

    public void SetVIPLook(bool isVip)
    {
        // The parent is the node of btnVip, so the crown's button goes along with its picture.
        VipIcon.Parent!.Active = isVip;
        SpaceNormal.Active = !isVip;
        BarBG.Sprite = CacheModule.Instance.LoadResources<Sprite>(isVip ? Bar + "_vip" : Bar);
    }

    public void OnBuy()
    {
        // Assigned and not added, so repeated calls leave one action on the button.
        btnVip.Press = () => ZovFrame.ShowFrame(FrameEnum.NoAdFrame);
        SetVIPLook(true);
    }

    void ShowPlan()
    {
        if (DataModule.SkipAd()) OnBuy();
        else SetVIPLook(false);
    }

    /// <summary>
    /// Flips a flag of its own that starts as false and does not follow the real plan; DataModule
    /// stays untouched, and the next ShowPlan overrides the look.
    /// </summary>
    void TryOtherLook()
    {
        isVip = !isVip;
        SetVIPLook(isVip);
        Log.Debug($"SetVIPLook : {isVip}");
    }
}
