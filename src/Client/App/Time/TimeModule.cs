using static ZovGame.DataModule;

namespace ZovFramework;

/// <summary>
/// The clock of the game's rules: the device's, set right by the server's. It also tells of midnight, and counts login days and play time.
/// </summary>
public sealed class TimeModule : Module<TimeModule>
{
    /// <summary>The preference with the seconds played on this device that the player's document does not hold yet.</summary>
    public const string LocalTime = "localtime";
    public const string CacheLocalTime = "cachelocaltime";
    /// <summary>Seconds. Smaller steps back come from asking the server again.</summary>
    const int Correction = 60;

    static readonly DateTime FirstDay = new(2014, 10, 25, 0, 0, 0, DateTimeKind.Utc);
    static float deltatime;

    long sc_tick_delta, timezone_tick_offset, client_tick1, lastFrame;
    /// <summary>Of the last frame: the day by which tries and login days go, and the player's own.</summary>
    (int Day, DateTime Here)? lastDays;

    /// <summary>Unix seconds.</summary>
    public long NowTickUtc => DeviceSeconds + sc_tick_delta;
    /// <summary>Unix seconds, shifted into the zone in which the game's days begin.</summary>
    public long NowTick => NowTickUtc + timezone_tick_offset;
    /// <summary>Ticks of 100 ns since the year 1, not milliseconds.</summary>
    public long NowTickUtcMilliSecond => Clock.Now.Ticks + sc_tick_delta * TimeSpan.TicksPerSecond;
    public long ServerNowSharpTick => NowTickUtcMilliSecond;

    /// <summary>The number of today, for daily resets.</summary>
    public int Days => (UnixSecondsToDateTime(NowTickUtc).AddHours(ZoneHours).Date - FirstDay.AddHours(ZoneHours).Date).Days;

    public static double TotalGameMinutes => Math.Round((BookedSeconds + deltatime + Preferences.GetFloat(CacheLocalTime)) / 60, 1);

    static double BookedSeconds => CoreDataModule.DataInited ? Document.Get(Key_Gametime, 0.0) : 0;

    static CoreDataModule Document => CoreDataModule.Instance;
    static Preferences Preferences => Stage.Current.Preferences;
    static int ZoneHours => ConfigModule.Instance.TimeZoneOffset;
    long DeviceSeconds => ToUnixTicks(Clock.Now);

    static TimeModule() => Boot.Resetting += () => deltatime = 0;

    protected override void EachFrame()
    {
        deltatime += Clock.Delta;
        UpdateTimeLocal();
        if (NowTickUtc < lastFrame - Correction && LoginProcessModule.Instance.Finished)
            EventModule.Instance.InOneUpload(StoredStarts.LeaveNoneAhead);
        lastFrame = NowTickUtc;
        TellOfMidnight();
    }

    /// <summary>Measures the distance to the server's clock again.</summary>
    public void SyncTime()
    {
        Log.Debug("SyncTime");
        HandleTimeZone();
        ServerModule.Instance.GetServerTime(reply =>
        {
            if (reply.IsAccepted && reply["time"] is { } time) HandleJsonTime(time.Long);
            else if (LoginProcessModule.Instance.Finished) AnalyticsModule.Instance.ErrorLog("SYNCTIME", "synctime", "");
            else LoginProcessModule.Instance.LoginError(StringConfig.ErrorTimesync, "synctime");
        });
    }

    /// <summary>To be called just before a request whose reply tells the time.</summary>
    public void HandleTimeZone()
    {
        timezone_tick_offset = ZoneHours * TimeSpan.SecondsPerHour;
        client_tick1 = DeviceSeconds;
    }

    /// <summary>The server is taken to have read its clock halfway between request and reply.</summary>
    public void HandleJsonTime(long server_tick)
    {
        sc_tick_delta = server_tick - (DeviceSeconds + client_tick1) / 2;
        if (LoginProcessModule.Instance.State is { process: LoginProcess.TimeDate, state: ProcessState.Doing })
            LoginProcessModule.Instance.StateDone();
    }

    /// <summary>Counts today as a login day, once.</summary>
    public void UpdateDays()
    {
        int today = Days, last = Document.Get(Key_LastDay, 0);
        if (last != 0 && today > last)
        {
            Document.Set(Key_LoginDays, Document.Get(Key_LoginDays, 1) + 1);
            Document.Set(Key_ContinueLoginDays, today == last + 1 ? Document.Get(Key_ContinueLoginDays, 1) + 1 : 1);
        }
        if (today != last) Document.Set(Key_LastDay, today);
    }

    /// <summary>Books one step of play time on the device, and asks for a sync once there is more than a minute of it.</summary>
    public void UpdateTimeLocal()
    {
        if (deltatime <= ConfigInGame.LocalSyncTime) return;
        deltatime -= ConfigInGame.LocalSyncTime;
        float seconds = Preferences.GetFloat(LocalTime) + ConfigInGame.LocalSyncTime;
        Preferences.SetFloat(LocalTime, seconds);
        Preferences.SetFloat(CacheLocalTime, seconds);
        if (seconds > ConfigInGame.ServerSyncTime && CoreDataModule.DataInited) EventModule.Instance.HandleEvent(EventEnum.UPDATE_DAYS_TIME);
    }

    /// <summary>
    /// Adds the whole minutes of <see cref="LocalTime"/> to the document and gives their seconds, which the caller takes off the device.
    /// </summary>
    public float UpdateTimeServer()
    {
        float seconds = Preferences.GetFloat(LocalTime);
        if (seconds <= ConfigInGame.ServerSyncTime) return 0;
        float moved = seconds - seconds % ConfigInGame.ServerSyncTime;
        Preferences.SetFloat(CacheLocalTime, seconds - moved);
        Document.Set(Key_Gametime, Document.Get(Key_Gametime, 0.0) + moved);
        return moved;
    }

    public long CurSeverTimeStamp() => NowTick;
    public DateTime ReturnCurDateTime() => Stage.Device.Local(UnixSecondsToDateTime(CurSeverTimeStamp()));
    public string ReturnHMS(long Second) => $"{Second / 3600:00}:{Second % 3600 / 60:00}:{Second % 60:00}";

    public static DateTime UnixSecondsToDateTime(long timestamp) => DateTime.UnixEpoch + SecondsToTimeSpan(timestamp);
    public static TimeSpan SecondsToTimeSpan(long timestamp) => TimeSpan.FromSeconds(timestamp);
    public static long ToUnixTicks(TimeSpan timeSpan) => (long)Math.Round(timeSpan.TotalSeconds);
    public static long ToUnixTicks(DateTime dateTime) => (dateTime - DateTime.UnixEpoch).Ticks / TimeSpan.TicksPerSecond;

    void TellOfMidnight()
    {
        var here = ReturnCurDateTime().Date;
        // A clock that is put back over midnight would make the same day count twice.
        bool later = Days > lastDays?.Day || here > lastDays?.Here;
        lastDays = (Days, here);
        if (later && LoginProcessModule.Instance.Finished) EventModule.Instance.HandleEvent(EventEnum.UPDATE_DAYS_TIME);
    }
}
