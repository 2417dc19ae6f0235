/*
 * Shows one letter, looked up by its id, and answers the press of its only button. Init fills the
 * window and chooses between a letter with a reward, one without and one that is gone. Answer then
 * shows why a reward can't be taken or passes the id to MailActions, and the window itself never
 * marks a letter.
 */
namespace ZovGame;

/// <summary>One letter and what it encloses. The cork of one that is not yet claimed pops as it opens.</summary>
[Template("Prefabs/ui/MailDetailFrame")]
public sealed class MailDetailFrame : Popup
{
    public required TextEx text;
    public required Text buttontext;
    public required Node rewardcontent, gettag, Enclosed;
    public required Button button;
    public required IconLoader iconloadertemp;
    public required Bottle Bottle;

    protected override Node Tree()
    {
        Bottle = Bottle.Of(At.Centre(112, 200, y: -46), corked: true).Swaying(9);
        button = Skin.Key("got_it", Lacquer.Sun, At.Top(124, 0, 240));
        buttontext = button.Node.GetBelow<Text>()!;
        return Frame("ui_mail_title",
            BottleShelf.Seaside(At.Top(340, 0, 48), 110, Bottle, new RoundFill { Color = BottleShelf.Sea.Fade(0.6f) }.On(At.Bottom(70))),
            Passage.Of(text = Skin.Paragraph(size: 38), most: 760),
            Enclosed = Skin.Well(At.Top(210, 0, 48),
                rewardcontent = Skin.Row(At.Fill(), 20, iconloadertemp = IconLoader.Nameless(At.Centre(156, 156))),
                gettag = Skin.Ribbon("sky", At.TopRight(270, 74, 6, -22), Skin.Title("ui_mail_claimed", 32, At.Inset(40, 0, 40, 6)))),
            button);
    }

    public static void Show(int mailID) => ShowFrame(FrameEnum.MailDetailFrame, [mailID]);

    public override void Init(object[] objects)
    {
        // The id that Show passes arrives at index 1, not 0.
        var mail = MailModule.Instance.GetMail((int)objects[1]);
        iconloadertemp.Node.Active = false;
        // For a missing letter the comparison is false, so the next line does not reach mail.USED.
        Enclosed.Active = mail?.DropID >= 1;
        gettag.Active = Enclosed.Active && mail!.USED;
        buttontext.Value = Enclosed.Active && !gettag.Active ? "receive" : "got_it";
        button.Clicked += () => Answer(mail);
        Bottle.Corked = mail is { USED: false };
        if (mail == null)
        {
            text.Value = "e-mail_deleted";
            return;
        }
        // The letter brings its own text, not keys to look up.
        title.Localization = text.Localization = false;
        title.storekey = "";
        title.text = mail.Title;
        text.text = mail.Desc;
        iconloadertemp.ShowCopies(mail.Rewards());
        After(0.3f, Bottle.Uncork, real: true);
    }

    /// <summary>
    /// The refusal is tested first, since such a letter would match the second case too. A claimed
    /// letter with a reward, or a missing one, only closes the window.
    /// </summary>
    void Answer(Mail? mail)
    {
        if (mail is { DropID: >= 1, USED: false, GetDropErrorMsg: not "" }) ShowTips("Tips", mail.GetDropErrorMsg);
        else if (mail is { DropID: < 1 } or { USED: false }) MailActions.Read(mail.MailID);
        Hide();
    }
}
