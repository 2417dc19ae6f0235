namespace ZovGame;

/// <summary>
/// Asks for what only the server can give, and takes each grant in one upload: goods, price, counters and its number.
/// What a closed game did not take comes again with the next login.
/// </summary>
public sealed class GrantModule : Module<GrantModule>
{
    const string LastTaken = "ILastGrant";
    /// <summary>Real seconds. On a broken line every try to learn what is owed shows another message.</summary>
    const float AskAgainAfter = 60;

    /// <summary>What was still owed when the document was loaded.</summary>
    List<Grant> leftOver = [];
    /// <summary>The server may have given something of which the game has not heard.</summary>
    bool inDoubt;
    double askFrom;
    /// <summary>The prices of draws that the server has made, or may have, and that the document has not paid.</summary>
    int promised;

    /// <summary>Hears the reply and what it brought, once that is in the document and its upload has ended.</summary>
    public delegate void Granted(Json reply, Haul haul);

    /// <summary>The diamonds that are the player's to spend, also when he closes the game before a draw has been answered.</summary>
    public int Spendable => DataModule.Diamond - promised;

    static ServerModule Server => ServerModule.Instance;
    static EventModule Actions => EventModule.Instance;
    static CoreDataModule Document => CoreDataModule.Instance;

    protected override void EachFrame()
    {
        // The first page tells that the login is over, and that somebody is there to see the goods.
        if (leftOver.Count == 0 && !(inDoubt && Clock.Real >= askFrom)) return;
        if (ZovFrameManager.Instance is not { FFrame: not null } windows || Actions.EventBusy) return;
        if (leftOver.Count > 0) Take(leftOver, hauls => ShowUnasked(hauls.Values));
        else if (!windows.HaveFrame(FrameEnum.TipsFrame)) AskWhatIsOwed();
    }

    /// <summary>Loads the player's document. Its balance has paid for no grant that is still to be taken: the taking pays.</summary>
    public void LoadDocument(Json reply)
    {
        var owed = Grant.OwedIn(reply);
        var balances = BalancesBefore(owed, reply["values"]![DataModule.Key_Diamond]?.TextForm);
        var kept = Document.SetRoot(reply["values"]!.ToString(), balances.ToLookup(_ => DataModule.Key_Diamond, balance => $"{balance.Diamonds}"));
        leftOver = owed.FindAll(IsNew);
        promised = leftOver.Sum(grant => grant.Price);
        // A balance that this device had kept has heard of no price but those of the grants that it has taken.
        if (kept.Contains(DataModule.Key_Diamond)) return;
        foreach (var (_, diamonds) in balances.Where(balance => IsNew(balance.Grant))) Document.SetSingleData(DataModule.Key_Diamond, $"{diamonds}");
    }

    /// <param name="failed">Runs on every other outcome, at once; a refusal's tip is shown by the server client.</param>
    public void Draw(int times, bool free, Granted granted, Action? failed)
    {
        if (!free) promised += LotteryModule.Price(times);
        Ask((answered, lost) => Server.GetLotteryResult(times, free, answered, null, lost), granted, failed);
    }

    public void ClaimMails(int[] mailIDs, Granted granted, Action? failed) =>
        Ask((answered, lost) => Server.OperateMail("USE", mailIDs, answered, lost), granted, failed);

    public void ClaimRankUp(Granted granted, Action? failed) =>
        Ask((answered, lost) => Server.GetPvpRankUp(answered, null, lost), granted, failed);

    public void ClaimSeason(int season, Granted granted, Action? failed) =>
        Ask((answered, lost) => Server.GetPvpClaim(season, answered, null, lost), granted, failed);

    static bool IsNew(Grant grant) => grant.Number > Saved.Read(LastTaken, 0);

    /// <summary>The diamonds that there were before the server took the price of each owed grant, the latest first.</summary>
    static List<(Grant Grant, int Diamonds)> BalancesBefore(List<Grant> owed, string? loaded)
    {
        List<(Grant, int)> balances = [];
        if (!int.TryParse(loaded, out int balance)) return balances;
        foreach (var grant in Enumerable.Reverse(owed).Where(grant => grant.Price > 0))
        {
            // Any other balance was uploaded over the server's, by a game that had heard of neither this price nor the earlier ones.
            if (grant.Goods[DataModule.Key_Diamond]?.Int != balance) break;
            balances.Add((grant, balance += grant.Price));
        }
        return balances;
    }

    static void ShowUnasked(IEnumerable<Haul> hauls) => GetItemsFrame.ShowAny([.. hauls.SelectMany(haul => haul.Stacks)]);

    /// <summary>A claim of no letters brings only that.</summary>
    void AskWhatIsOwed() => ClaimMails([], granted: (_, _) => { }, failed: () => askFrom = Clock.Real + AskAgainAfter);

    /// <summary>The server judges by the stored document, so that goes up first, and no action changes it until the answer is taken.</summary>
    void Ask(Action<Action<Json>, Action> send, Granted granted, Action? failed)
    {
        var release = Actions.Hold();
        int unanswered = Server.Unanswered;
        Actions.SyncData(() => send(Answered, Lost), Fail);

        void Answered(Json reply)
        {
            if (!reply.IsAccepted)
            {
                // So the server turns down a letter that it has given before.
                inDoubt = true;
                askFrom = 0;
                Fail();
                return;
            }
            // It lists all that is owed.
            inDoubt = false;
            // A deed that waited could spend what the server has taken.
            Actions.PutFirst(() =>
            {
                Take(Grant.OwedIn(reply), hauls =>
                {
                    hauls.Remove(reply["grant"]?.Int ?? 0, out var asked);
                    granted(reply, asked ?? new([]));
                    ShowUnasked(hauls.Values);
                });
                ForgetPromises();
            });
            release();
        }

        void Lost()
        {
            inDoubt |= Server.Unanswered > unanswered;
            Fail();
        }

        void Fail()
        {
            ForgetPromises();
            release();
            failed?.Invoke();
        }
    }

    void ForgetPromises()
    {
        if (!inDoubt) promised = 0;
    }

    void Take(List<Grant> owed, Action<Dictionary<int, Haul>> show)
    {
        leftOver = [];
        Dictionary<int, Haul> hauls = [];
        Actions.Deliver(() =>
        {
            foreach (var grant in owed.Where(IsNew)) hauls[grant.Number] = Book(grant);
        }, show: () => show(hauls));
    }

    Haul Book(Grant grant)
    {
        // Not the reply's balance: that knows nothing of what was found while the request was out.
        if (grant.Price > 0)
        {
            DataModule.Diamond = Math.Max(0, DataModule.Diamond - grant.Price);
            promised = Math.Max(0, promised - grant.Price);
        }
        Saved.Write(LastTaken, grant.Number);
        return grant.Take();
    }
}
