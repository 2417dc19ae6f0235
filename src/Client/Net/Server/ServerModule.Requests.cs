/*
 * Turns each call into a path and a JSON body and hands them through Post to Request1, which adds
 * the headers and sends or queues the request. A callback gets the body of a reply that counts as
 * a success, errCallback the code and text of a refusal, and failed hears that no success will
 * come. The paths do more than address the server: ReqData and Request1 read from them which
 * requests must queue, which tell the time and which bring up a loading frame, so a renamed path
 * can change how its request is treated.
 */
using System.Text;
using Refused = System.Action<int, string>;

namespace ZovFramework;

// Every request of the game server: its path and its body.
public sealed partial class ServerModule
{
    /// <summary>
    /// Login sends it with dots, as "1.5.5". The header "pkgver" carries StringConfig.VERSION_CODE
    /// instead.
    /// </summary>
    static readonly Xint[] Version = [1, 5, 5];

    /// <summary>
    /// Read from the document at each use. Upload encodes with _gid instead, which SetGid sets.
    /// </summary>
    static string Gid => CoreDataModule.Instance.Gid;

    public void Login(string gid, string status, string sdid, Action<Json>? callback, Action? failed = null) => Post("user/login",
        new()
        {
            ["version"] = string.Join('.', Version.Select(number => (int)number)),
            ["channel"] = $"{ChannelConfigs.ChannelID}",
            ["Sdid"] = sdid
        },
        callback, null, failed);

    public void BindFBGid(string sdid, string fbid, Action<Json>? callback) =>
        Post("user/bind_fb", new() { ["fbid"] = fbid, ["sdid"] = sdid }, callback);

    public void GetAllValues(string? gid, Action<Json>? callback, Action? failed = null)
    {
        // The gid only decides whether the request is made. Who asks stands in the headers, which
        // Request1 adds once there is a Ticket.
        if (LoggedIn(gid, failed)) Post("user/getall", null, callback, null, failed);
    }

    public void GetValue(string? gid, string key, Action<Json>? callback)
    {
        // Without a login the callback is never run; only the log tells of it.
        if (LoggedIn(gid, null)) Post("user/get", new() { ["target"] = key }, callback);
    }

    /// <summary>Ends in exactly one of <paramref name="callback"/> and <paramref name="failed"/>.</summary>
    public void SetValue(string? gid, Json json, string reason, Action<Json>? callback, Action? failed = null)
    {
        if (LoggedIn(gid, failed)) Upload(json, reason, callback, failed);
    }

    /// <summary>An upload that covers the screen when it takes long.</summary>
    public void SetMany(Json json, string reason, Action<Json>? callback, Action? failed = null)
    {
        Upload(json, reason, callback, failed);
        // Starts a wait of two seconds, after which the loading frame appears. The end of any
        // request stops the wait, not only that of this upload.
        WatchUpload();
    }

    public void UserReset(Action<Json>? callback) =>
        Post("admin/user_remove", new() { ["auth"] = Settings.Current.RemovalCode, ["gid"] = Gid }, callback);

    /// <summary>
    /// By the ending "time" SendAgain knows to call HandleTimeZone before it repeats the request.
    /// </summary>
    public void GetServerTime(Action<Json>? callback, Action? failed = null) => Post("time", null, callback, null, failed);

    public void GetConfige(int channel, Action<Json>? callback) => Post("config", new() { ["channel_id"] = channel }, callback);

    public void PostErrorTest(int errCode) => Post("error", new() { ["code"] = errCode }, null);

    public void GetMails(Action<Json>? callback) => Post("user/mail_display", null, callback);

    public void OperateMail(string operation, IEnumerable<int> mailids, Action<Json>? callback, Action? failed = null) =>
        Post("user/mail_operate", new() { ["operation"] = operation, ["target"] = Json.From(mailids) }, callback, null, failed);

    /// <summary>
    /// A draw shares the queue of the uploads, so it leaves only after those made before it have
    /// ended. One refusal can run both failure callbacks: with result -5, failed runs at once and
    /// failGetResult when the player has closed the tip.
    /// </summary>
    public void GetLotteryResult(int times, bool isFree, Action<Json>? success, Action? failGetResult, Action? failed = null) =>
        Post("user/card/draw", new() { ["times"] = times, ["free"] = isFree }, success, (code, text) =>
        {
            Log.Debug($"GetLotteryResult failure : i = {code}, s = {text}");
            failGetResult?.Invoke();
        }, failed);

    public void TowerScoreSet(string tower, int score, IEnumerable<int> hero_id, IEnumerable<int> hero_lv, Action<Json>? callback) =>
        Post("user/tower_score_set",
            new()
            {
                ["gid"] = Gid,
                ["score"] = score,
                ["tower"] = tower,
                ["hero_id"] = Json.From(hero_id),
                ["hero_lv"] = Json.From(hero_lv)
            }, callback);

    public void TowerScoreGet(Action<Json>? callback) => Post("user/tower_status", new() { ["gid"] = Gid }, callback);

    public void TowerRankGet(string tower, Action<Json>? callback, Refused? errCallback) =>
        Post("user/tower_rank_get", new() { ["gid"] = Gid, ["tower"] = tower }, callback, errCallback);

    public void TowerTop(string tower, int start, int end, bool showTeam, Action<Json>? callback) =>
        Post("tower_top", new() { ["gid"] = Gid, ["tower"] = tower, ["start"] = start, ["end"] = end, ["show_team"] = showTeam }, callback);

    public void GetUserPVPStatus(Action<Json>? callback, Refused? errCallback) => Post("pvp/status", null, callback, errCallback);

    public void GetPvptop(int start, int end, Action<Json>? callback, Refused? errCallback) =>
        Post("pvp/top", new() { ["start"] = start, ["end"] = end }, callback, errCallback);

    public void GetPvpReward(Action<Json>? callback, Refused? errCallback) => Post("pvp/award", null, callback, errCallback);

    public void GetPvpClaim(int season, Action<Json>? callback, Refused? errCallback, Action? failed = null) =>
        Post("pvp/claim", new() { ["season"] = season }, callback, errCallback, failed);

    public void GetPvpRival(Action<Json>? callback, Refused? errCallback) => Post("pvp/battle/rival", null, callback, errCallback);

    public void GetPvpRankUp(Action<Json>? callback, Refused? errCallback, Action? failed = null) =>
        Post("pvp/rankup", null, callback, errCallback, failed);

    /// <summary>
    /// The ending "pvp/defend" marks a defence: it doesn't queue, and if it is still open when the
    /// game closes, HandOverUploads carries it to the server.
    /// </summary>
    public void SetArenaDefence(PvpDefendSend send, Action<Json>? callback, Refused? errCallback, Action? failed = null) =>
        Post("pvp/defend", Json.From(send), callback, errCallback, failed);

    /// <summary>
    /// In spite of its name this is no upload to ReqData, which knows those by "user/setmany". It
    /// neither queues nor is handed over when the game closes.
    /// </summary>
    public void SetBattleUpload(PvpBattleUploadSend send, Action<Json>? callback, Refused? errCallback, Action? failed = null) =>
        Post("pvp/battle/upload", Json.From(send), callback, errCallback, failed);

    public void GetPvpHistory(Action<Json>? callback, Refused? errCallback) => Post("pvp/battle/history", null, callback, errCallback);

    void Upload(Json json, string reason, Action<Json>? callback, Action? failed)
    {
        // Without a reason the last bar goes too: many|{"a":1}, but with one many|{"a":1}|shop.
        // The text is made now, so later changes to json don't reach an upload that waits or is
        // repeated.
        string text = string.IsNullOrEmpty(reason) ? $"many|{json}" : $"many|{json}|{reason}";
        // The text is encoded with _gid, so SetGid must have run before.
        Post("user/setmany", new() { ["data"] = AABB.EncodeInterweaved(text, _gid, AABB.Secret()) }, callback, null, failed);
    }

    /// <summary>
    /// A request without a body still sends an empty JSON object. URL is read here, so a later
    /// change doesn't move requests already made.
    /// </summary>
    void Post(string path, Json? body, Action<Json>? callback, Refused? errCallback = null, Action? failed = null) =>
        Request1(new(URL + path, callback, errCallback, failed), Encoding.UTF8.GetBytes(body?.ToString() ?? "{}"));

    static bool LoggedIn(string? gid, Action? failed)
    {
        if (!string.IsNullOrEmpty(gid)) return true;
        Log.Error("Have Not Login");
        // Runs before the caller gets its false, so the caller must only return; calling failed
        // again would report one failure twice.
        failed?.Invoke();
        return false;
    }
}
