/*
 * Takes the player from a user id to a loaded document in two steps, each a request with one
 * callback for the reply and one for failure. ServerLoginProcess logs in, and LoggedIn stores the
 * gid and the ticket; LoadAllValues asks for the values by that gid, so it must come second, and
 * Loaded has them read by GrantModule. Both steps report their outcome to LoginProcessModule.
 * Purchase stands apart and takes from the login only the gid, for the order's number.
 */
namespace ZovFramework;

/// <summary>Logs in to the game server, loads the player's document and writes the order that travels with a purchase.</summary>
public sealed class GameAccountModule : Module<GameAccountModule>
{
    public bool Inited => IAPModule.Instance.IsInitialzed();

    static CoreDataModule Document => CoreDataModule.Instance;

    public void ServerLoginProcess(string param_gid, string status, string sdid)
    {
        AnalyticsModule.Instance.ReportEvent(EventReport.EventEnum.E_ACCOUNT_LOGIN_START, "GameAccountModule/ServerLoginProcess");
        ServerModule.Instance.Login(param_gid, status, sdid, LoggedIn, LoginFailed);
    }

    public void LoadAllValues()
    {
        TimeModule.Instance.HandleTimeZone();
        LogModule.LogScreen($"获取用户数据{Document.Gid}");
        ServerModule.Instance.GetAllValues(Document.Gid, Loaded, LoadFailed);
    }

    public void Purchase(string productID, int payvalue, int getvalue, string itemname, string getkey)
    {
        var order = new PayExtra { goodsID = productID, name = getkey, value = getvalue, zovgameOrderID = GetZovGameOrderID(Document.Gid) };
        IAPModule.Instance.Buy(productID, Json.From(order).ToString());
    }

    /// <summary>
    /// User 42 at tick 1000 gets 42-1000.
    /// </summary>
    public string GetZovGameOrderID(string userID) => $"{userID}-{TimeModule.Instance.NowTickUtc}";

    /// <summary>
    /// Reports the end of the login for any reply, accepted or not; a failed request goes straight
    /// to LoginFailed without that event.
    /// </summary>
    static void LoggedIn(Json reply)
    {
        AnalyticsModule.Instance.ReportEvent(EventReport.EventEnum.E_ACCOUNT_LOGIN_END,
            "GameAccountModule/ServerLoginProcess/ServerModule/Login");
        if (!reply.IsAccepted || reply["gid"]?.TextForm is not { Length: > 0 } gid || reply["token"]?.TextForm is not { Length: > 0 } token)
        {
            LoginFailed();
            return;
        }
        ThinkingModule.Instance.Login(gid);
        LogModule.LogScreen("SDK登录");
        // Gid and ticket are set before StateDone, so whatever it sets going finds them in place.
        Document.Gid = gid;
        ServerModule.Instance.SetGid(gid);
        LogModule.LogScreen($"游戏服登录{gid}");
        ServerModule.Instance.Ticket = token;
        LogModule.LogScreen("登录成功");
        LoginProcessModule.Instance.StateDone();
        AnalyticsModule.Instance.SetAccount(ChannelConfigs.ChannelID, gid);
    }

    static void LoginFailed()
    {
        LogModule.LogScreen("登录失败");
        LoginProcessModule.Instance.LoginError(StringConfig.ErrorLogin, Document.Gid);
    }

    static void Loaded(Json reply)
    {
        // Take stands last because it enters the world and loads the document; a refused reply, or
        // one without a whole-number time, never gets that far.
        if (!reply.IsAccepted || reply["time"] is not { Kind: JsonKind.Int or JsonKind.Long } time || !Take(reply))
        {
            LoadFailed();
            return;
        }
        TimeModule.Instance.HandleJsonTime(time.Long);
        LoginProcessModule.Instance.State.state = ProcessState.Done;
    }

    static bool Take(Json reply)
    {
        if (reply["values"] is not { Kind: JsonKind.Object } values) return false;
        // A values object without entries still passes, with plays false.
        WorldMemory.Enter(reply["world"]?.TextForm ?? "", plays: values.Count > 0);
        try
        {
            GrantModule.Instance.LoadDocument(reply);
        }
        catch (FormatException error)
        {
            // Only a FormatException counts as a failed load; other exceptions go on to the
            // caller.
            Log.Error($"The player's document could not be read: {error.Message}");
            return false;
        }
        LogModule.LogScreen("获取用户数据成功");
        return true;
    }

    static void LoadFailed() => LoginProcessModule.Instance.LoginError(StringConfig.ErrorLoadAllData, Document.Gid);
}
