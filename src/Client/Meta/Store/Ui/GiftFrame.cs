/*
 * Builds a popup with one field for a code and redeems what is typed there. The key and the
 * field's Entered event both lead to Redeem, which looks the code up through StoreRules and asks
 * StoreActions whether the gift was already taken. The popup closes only after a gift is redeemed;
 * after a refusal it stays, so the text can be corrected.
 */
namespace ZovGame;

/// <summary>Asks for a gift code. The parcel jumps at every letter, as if it knew.</summary>
[Template("Prefabs/ui/PresentCode")]
public sealed class GiftFrame : Popup
{
    const int LongestCode = 40;

    public required InputFieldEx inputField;
    public required Button okbtn, cancelbtn;
    public required Image Parcel;

    protected override (string, string)? Quip => ("quip", "ui_code_quip");

    protected override Node Tree() => Frame("ui_code_title",
        new RoundFill { Color = Hues.Dusk, Radius = 32, Line = 5 }.On(At.Top(300, 0, 48), new Mask { Radius = 32 },
            Skin.Glow(At.Centre(900, 520), Hues.Mist), Skin.Rays(At.Centre(820, 820), Hues.Mist.Fade(0.5f)),
            Parcel = Skin.Picture(Art.Picture("Images/market/gift"), At.Centre(210, 210)).Swaying()),
        Skin.Paragraph("ui_code_text", 38),
        inputField = Skin.Field("ui_code_hint", At.Top(110, 0, 72), LongestCode),
        Skin.Row(At.Top(124), 30,
            cancelbtn = Skin.Key("cancel", Lacquer.Sky, At.Centre(370, 124)),
            okbtn = Skin.Key("ui_code_ok", Lacquer.Sun, At.Centre(370, 124))));

    public override void Init(object[] objects)
    {
        cancelbtn.Clicked += Hide;
        okbtn.Clicked += Redeem;
        inputField.Entered += Redeem;
        // The height is set from zero, not added to where the parcel is, so hops that overlap in
        // fast typing cannot carry it away.
        inputField.Changed += _ => this.Tween(0.2f, share => Parcel.Node.Area!.Anchored = new(0, 28 * Eases.Hump(share)), real: true);
        inputField.Focus();
    }

    void Redeem()
    {
        // An empty or blank field finds no gift either, and so gets the same error as a wrong
        // code.
        if (StoreRules.GiftOf(inputField.Value) is not { } gift) ShowTipsByLocal("TIPS", "gift_code_error");
        else if (StoreActions.IsRedeemed(gift.GiftID)) ShowTipsByLocal("TIPS", "you_have_got_this_gift");
        else
        {
            ItemModule.NoteSource(UITools.GetTriggerPath(okbtn.Node), ItemGetReason.GIFT);
            StoreActions.Redeem(gift.GiftID);
            Hide();
        }
    }
}
