/*
 * Shows one step of the growth fund as two halves, free and paid, and passes their clicks on. Init
 * binds the row, fills in the gifts and connects the buttons, and ShowBtnType paints both halves
 * from GrowthFundDataMgr and DataModule. A claim goes to GrowthFundDataMgr.ClaimAll, whose
 * UPDATE_FUNDITEM notice comes back to ShowBtnType, so the halves keep no state of their own about
 * what is claimed.
 */
namespace ZovGame;

/// <summary>A step of the fund: on the left what everybody gets, on the right what the fund adds.</summary>
public sealed class FundItemLong : Component
{
    public const float Height = 156;

    public required FundReward Free, Pay;

    /// <summary>
    /// Null until Init, which has to run before the first UPDATE_FUNDITEM, since painting reads the
    /// row.
    /// </summary>
    FundFrameData data = null!;

    static GrowthFundDataMgr Fund => GrowthFundDataMgr.Instance;

    protected override Node Tree() => new(nameof(FundItemLong), this, At.Top(Height, 0, 14),
        Free = FundReward.Make(0, Lacquer.Sand), Pay = FundReward.Make(1, Lacquer.Of(0xFFE9A8, 0xE8B860, 0xFFF7E6)));

    protected override void WhenEnabled() => this.Listen(NoticeEnum.UPDATE_FUNDITEM, ShowBtnType);

    public void Init(FundFrameData row)
    {
        data = row;
        Free.ShowGifts(row.FreeRewardID, row.FreeRewardNum);
        Pay.ShowGifts(row.PaymentRewardID, row.PaymentRewardNum);
        ShowBtnType();
        // Handlers are added and not replaced, so Init is for one call per item. A second would
        // make each click act twice.
        Free.GetBtn.Clicked += OnBtnFreeGetClick;
        Pay.GetBtn.Clicked += OnBtnPayGetClick;
    }

    public void ShowBtnType()
    {
        Show(Free, paid: false);
        Show(Pay, paid: true);
    }

    public void OnBtnFreeGetClick() => Claim(Free, paid: false);

    /// <summary>
    /// While the fund is not bought, a click opens the purchase whatever level the row needs. Only
    /// the value 1 claims.
    /// </summary>
    public void OnBtnPayGetClick()
    {
        if (DataModule.GrowthFundPay == 0) GrowthFundWindow.BuyItem();
        else if (DataModule.GrowthFundPay == 1) Claim(Pay, paid: true);
    }

    void Show(FundReward side, bool paid)
    {
        // CurLv is the level stored by the last RefreshCurLv, not a live count of floors.
        bool reached = Fund.CurLv >= data.NeedLevel;
        bool claimed = GrowthFundDataMgr.IsClaimed(data, paid);
        bool owned = !paid || DataModule.GrowthFundPay != 0;
        side.GetImage.Active = reached && !claimed;
        side.Mask.Active = claimed;
        // The order matters: claimed wins over everything, then the missing level, and only a
        // reached row says whether the fund is owned. With NeedLevel 10 and CurLv 8 the text names
        // 10.
        side.GetText.Value = claimed ? "Tower016"
            : !reached ? string.Format(LocalModule.Local("Tower017{0}"), data.NeedLevel.Value)
            : owned ? "Tower015" : "Tower027";
        bool open = reached && !claimed;
        // Grey for nothing to take, leaf for a reward to claim, sky for one that is reached but
        // needs the fund first.
        Skin.Paint(side.GetBtn, !open ? Lacquer.Off : owned ? Lacquer.Leaf : Lacquer.Sky);
        // A grey key tells its floor, and small white words on grey are hard to read.
        side.GetText.Color = open ? Color.White : Hues.Words;
        if (!open) side.GetText.Lettering = Lettering.Display;
    }

    /// <summary>
    /// This row only decides whether the click counts, and ClaimAll then takes every due row of the
    /// same kind. With rows at 10, 20 and 30 and CurLv 25, a click on the first claims 10 and 20.
    /// </summary>
    void Claim(FundReward side, bool paid)
    {
        if (Fund.IsDue(data, paid)) Fund.ClaimAll(paid, UITools.GetTriggerPath(side.GetBtn.Node));
    }
}

/// <summary>One half of a step of the fund.</summary>
public sealed class FundReward : Component
{
    const int Slots = 2;

    public required Node[] GiftList;
    /// <summary>The light behind what is reached, and the tick on what is claimed.</summary>
    public required Node GetImage, Mask;
    public required Button GetBtn;
    public required Text GetText;

    /// <param name="half">0 is the left one.</param>
    public static FundReward Make(int half, Lacquer ground)
    {
        // The same text object sits in the key and in GetText, so painting the half changes the
        // words on its button.
        var words = Skin.OnLacquer("", 30, Lacquer.Off).On(At.Inset(14, 4, 14, 12));
        words.Wrap = words.Balanced = true;
        var side = new FundReward
        {
            GiftList = [.. Enumerable.Range(0, Slots).Select(_ => Gift())],
            GetImage = Skin.Rays(At.Spot(Anchor.Left, 190, 150, x: 102), Lacquer.Sun.Face).Node,
            Mask = new(nameof(Mask), At.Left(190, 8, 8), new RoundFill { Color = ground.Face.Fade(0.7f), Radius = 22 },
                Skin.Icon("check", At.Centre(84, 84))),
            GetBtn = Skin.Key(Lacquer.Off, At.Spot(Anchor.Right, 236, 104, x: -132), words),
            GetText = words,
        };
        // Half 0 spans 0 to 0.5 of the width and half 1 spans 0.5 to 1. The division must be by
        // 2f, as whole numbers would put both at 0.
        return side.On(new Area { AnchorMin = new(half / 2f, 0), AnchorMax = new((half + 1) / 2f, 1), SizeDelta = new(-18, 0) },
            new RoundFill { Color = ground.Face, Radius = 28, Line = 4, LineColor = ground.Lip },
            side.GetImage, Skin.Row(At.Left(196, 4), 0, [.. side.GiftList]), side.Mask, side.GetBtn);
    }

    public void ShowGifts(Xint[] items, Xint[] amounts)
    {
        foreach (var (place, gift) in GiftList.Index())
        {
            // A slot is hidden past the end of the items or for id 0. For the others, amounts
            // needs an entry at the same place.
            gift.Active = place < items.Length && items[place] != 0;
            if (!gift.Active) continue;
            // Takes the second icon, so a kind shown here needs at least two.
            gift.Find("icon")!.Get<Image>()!.Sprite = Art.Picture(ItemTools.KindOf(items[place])!.IconArray[1]);
            gift.Find("num")!.Get<Text>()!.Value = $"x{amounts[place].Value}";
        }
    }

    /// <summary>
    /// ShowGifts finds the picture and the number by these two names, so change them in both
    /// places.
    /// </summary>
    static Node Gift() => new("Gift", At.Centre(98, 128),
        Skin.Picture(null, At.Top(84)).Named("icon"), Skin.Label("", 34, At.Bottom(44)).Named("num"));
}
