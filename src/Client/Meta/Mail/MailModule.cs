namespace ZovGame;

/// <summary>The mailbox, fetched once a run, and the red point of its unclaimed letters.</summary>
public sealed class MailModule : Module<MailModule>
{
    const string RedPath = "rightlist.mail";

    List<Mail> _mails = [];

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
                LoginProcessModule.Instance.LoginError("ErrorLoadAllData", CoreDataModule.Instance.Gid);
                return;
            }
            _mails = reply["detail"]?.To<List<Mail>>() ?? _mails;
            callback?.Invoke();
        });
        return _mails;
    }
}
