/*
 * Lists the letters, with buttons to claim all and to clear the claimed ones. Draw is the one way
 * to refresh: it rebuilds the rows, the shelf, the empty view and the buttons from MailModule,
 * first in Init and then at each EMAIL_UPDATE. The buttons change nothing here themselves. They
 * ask MailModule or MailActions, and the result comes back as that notice.
 */
namespace ZovGame;

/// <summary>The letters, below Corky's shelf of the bottles that they came in.</summary>
[Template("Prefabs/ui/MailListFrame")]
public sealed class MailListFrame : PaperSheet
{
    public required Node content;
    public required MailItem itemtemp;
    public required Button getall, removeread;
    public required BottleShelf Shelf;
    public required Node Empty;

    public Button close => Cross;
    public Button returnBtn => maskbtn;

    static MailModule Mailbox => MailModule.Instance;
    /// <summary>
    /// Worked out anew at each use. The filtered ids are copied into an array, because
    /// GetAllNotReadMail refills one shared list.
    /// </summary>
    static int[] Claimable => [.. Mailbox.GetAllNotReadMail().Where(Mailbox.CanClaim)];

    protected override Node Tree()
    {
        var letters = Skin.Scroll(At.Inset(36, 516, 28, 190), 0, itemtemp = Template.Make<MailItem>());
        content = letters.Content!.Node;
        return Frame("ui_mail_title",
            Shelf = Template.Make<BottleShelf>(),
            letters,
            Empty = new("Empty", At.Inset(140, 516, 140, 190),
                new RoundFill { Color = Hues.Sand, Radius = 180 }.On(At.Centre(360, 360, y: 110)),
                Bottle.Of(At.Centre(140, 250, y: 110), corked: false).Swaying(12),
                Skin.Words("ui_mail_empty", 40, At.Centre(860, 140, y: -170), Hues.Quiet)),
            Skin.Row(At.Bottom(124, 50), 24,
                removeread = Skin.Key("ui_mail_clear", Lacquer.Sky, At.Centre(444, 124), size: 40),
                getall = Skin.Key("ui_mail_all", Lacquer.Sun, At.Centre(444, 124), size: 40)));
    }

    protected override void WhenEnabled()
    {
        this.Listen(NoticeEnum.EMAIL_UPDATE, Draw);
        StorageModule.PageStream += "O";
    }

    protected override void WhenDisabled() => StorageModule.PageStream += "A";

    public override void Init(object[] objects)
    {
        // The template stays among the rows as a hidden child, and Draw switches each copy on.
        itemtemp.Node.Active = false;
        // Shows what the mailbox holds now. RequireMails below does not call back, so this call is
        // what fills the window.
        Draw();
        getall.Clicked += ClaimAll;
        removeread.Clicked += Mailbox.RemoveRead;
        removeread.Clicked += () => AudioModule.Instance.Sound_Custom("paper_shuffle");
        Mailbox.RequireMails(Draw);
        AnalyticsModule.Instance.ReportEvent(EventReport.EventEnum.E_MAIL_UI_ENTER, "MailListFrame/Init");
    }

    public override void OnAfterAnimation(FrameAniType aniType) => Log.Debug("完成动作类型" + aniType);

    static void ClaimAll()
    {
        // The pattern asks for at least one id, so no event is raised for an empty list, and
        // Claimable is read only once.
        if (Claimable is [_, ..] ids) MailActions.ReadAll(ids);
    }

    void Draw()
    {
        // ToArray takes a snapshot, as destroying rows changes the children being walked through.
        // The template is spared, since the new rows are copied from it.
        foreach (var row in content.Children.Where(child => child != itemtemp.Node).ToArray()) row.Destroy();
        // Deleted letters stay in the mailbox with a mark, so they have to be left out here.
        var mails = Mailbox.GetMails().FindAll(mail => !mail.DELETE);
        foreach (var mail in mails)
        {
            var row = itemtemp.Copy(content);
            row.Node.Active = true;
            // Hands over the id and not the letter, and the detail window looks it up again when
            // it opens.
            row.InitItem(mail, () => MailDetailFrame.Show(mail.MailID));
        }
        Shelf.Show(mails);
        Empty.Active = mails.Count == 0;
        removeread.Interactable = mails.Exists(mail => mail.USED);
        // A letter whose reward needs a newer game is unclaimed but not claimable. If only such
        // letters are left, this key is off.
        getall.Interactable = Claimable.Length > 0;
        RedModule.Announce(MailModule.RedPath);
    }
}

/// <summary>A letter in the list: its title and first lines, with a corked bottle until it is claimed.</summary>
public sealed class MailItem : Component
{
    public required TextEx title, content;
    public required Button getbtn;
    public required Node notreadobj, readobj;

    protected override Node Tree()
    {
        title = Skin.Label("", 40, At.TopLeft(720, 56, 150, 18), align: 0);
        content = Skin.Words("", 30, At.Top(30), Hues.Words.Fade(0.75f), align: 0);
        content.Node.Add<TextFit>();
        // Titles and texts come from the letter and are not keys to translate.
        title.Localization = content.Localization = false;
        // The whole row is the button. Both looks are built in the same place, and InitItem shows
        // one of them.
        return new(nameof(MailItem), this, At.Top(202), getbtn = new Button().On(At.Inset(8, 0, 16, 20), new Image(), Skin.Click(),
            notreadobj = new("notreadobj", At.Fill(),
                new RoundFill { Color = Hues.PaleGold, Radius = 28, Line = 5, LineColor = Lacquer.Sun.Lip },
                Bottle.Of(At.Spot(Anchor.Left, 76, 136, x: 76, y: -8), corked: true), Skin.Icon("red_dot", At.TopRight(44, 44, 12, 12))),
            readobj = new("readobj", At.Fill(), new RoundFill { Color = Hues.Sand, Radius = 28 },
                Bottle.Of(At.Spot(Anchor.Left, 76, 136, x: 76, y: -8), corked: false), Skin.Icon("check", At.TopRight(48, 48, 14, 14))),
            title,
            new Node("FirstLines", At.Inset(150, 78, 30, 26), new Mask(), content)));
    }

    public void InitItem(Mail mail, Action action)
    {
        // USED decides the look, not READ: a letter that was opened but not claimed keeps its
        // corked bottle.
        notreadobj.Active = !mail.USED;
        readobj.Active = mail.USED;
        title.text = mail.Title;
        content.text = mail.Desc;
        getbtn.Press = action;
    }
}
