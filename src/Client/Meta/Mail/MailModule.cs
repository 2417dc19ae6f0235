namespace ZovGame;

/// <summary>The mailbox, fetched once a run, and the red point of its unclaimed letters.</summary>
public sealed class MailModule : Module<MailModule>
{
    public const string RedPath = "rightlist.mail";

    readonly List<int> NotReadIDlist = [];
    List<Mail> _mails = [];

    protected override void WhenEnabled() => this.Listen(NoticeEnum.EMAIL_UPDATE, () => RedModule.Announce(RedPath));

    protected override void WhenDestroyed() => RedModule.UnRegist(RedPath);

    public override void Init() => GetMails(() =>
    {
        RedModule.Regist(RedPath, () => _mails.Count(mail => !mail.USED));
        RedModule.Announce(RedPath);
    });

    /// <summary>The letters known so far. While there are none it asks the server, and calls back when they have come.</summary>
    public List<Mail> GetMails(Action? callback = null)
    {
        if (_mails.Count == 0) ServerModule.Instance.GetMails(reply =>
        {
            if (!reply.IsAccepted)
            {
                LoginProcessModule.Instance.LoginError(StringConfig.ErrorLoadAllData, CoreDataModule.Instance.Gid);
                return;
            }
            _mails = reply["detail"]?.To<List<Mail>>() ?? _mails;
            callback?.Invoke();
        });
        return _mails;
    }

    /// <summary>Letters that come during a run wait for the next one, so there is nothing to ask for.</summary>
    public void RequireMails(Action? callback) { }

    public Mail? GetMail(int mailID) => GetMails().Find(mail => mail.MailID == mailID);

    /// <summary>The same list is filled again at each call.</summary>
    public List<int> GetAllNotReadMail()
    {
        NotReadIDlist.Clear();
        NotReadIDlist.AddRange(_mails.Where(mail => !mail.USED).Select(mail => mail.MailID));
        return NotReadIDlist;
    }

    /// <summary>Not yet claimed, and this game may take what it holds.</summary>
    public bool CanClaim(int mailID) => GetMail(mailID) is { USED: false } mail && (mail.DropID < 1 || mail.GetDropErrorMsg == "");

    /// <summary>Marks the letter as claimed and grants what it holds; null when that is nothing.</summary>
    public List<ItemObj>? ReadMail(int mailID) => GetMail(mailID) is { } mail ? Read(mail) : null;

    /// <summary>Grants letters that the server has marked as claimed. After a login the mailbox may not hold them any more.</summary>
    public List<ItemObj> ReadMails(List<Mail> letters)
    {
        DataModule.AddEvent(NoticeEnum.EMAIL_UPDATE);
        return [.. letters.SelectMany(letter => (IsInTheBox(letter) ? ReadMail(letter.MailID) : Read(letter)) ?? [])];

        bool IsInTheBox(Mail letter) => _mails.Exists(mail => mail.MailID == letter.MailID);
    }

    public void RemoveRead() => MailActions.Delete([.. _mails.Where(mail => mail.USED).Select(mail => mail.MailID)]);

    public void DeleteAllRead()
    {
        foreach (var mail in _mails.Where(mail => mail.USED)) mail.DELETE = true;
        NoticeTool.Broadcast(NoticeEnum.EMAIL_UPDATE);
    }

    static List<ItemObj>? Read(Mail mail)
    {
        mail.USED = true;
        return mail.DropID < 1 || mail.GetDropErrorMsg != "" ? null : ItemModule.Give(mail.Rewards());
    }
}
