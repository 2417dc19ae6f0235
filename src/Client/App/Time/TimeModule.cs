namespace ZovFramework;

/// <summary>The clock of the game's rules: the device's, set right by the server's. It also counts login days and play time.</summary>
public sealed class TimeModule : Module<TimeModule>
{
    static readonly DateTime FirstDay = new(2014, 10, 25, 0, 0, 0, DateTimeKind.Utc);

    long sc_tick_delta, timezone_tick_offset, client_tick1;

    /// <summary>Unix seconds.</summary>
    public long NowTickUtc => DeviceSeconds + sc_tick_delta;
    /// <summary>Unix seconds, shifted into the zone in which the game's days begin.</summary>
    public long NowTick => NowTickUtc + timezone_tick_offset;
    /// <summary>Ticks of 100 ns since the year 1, not milliseconds.</summary>
    public long NowTickUtcMilliSecond => Clock.Now.Ticks + sc_tick_delta * TimeSpan.TicksPerSecond;
    public long ServerNowSharpTick => NowTickUtcMilliSecond;

    /// <summary>The number of today, for daily resets.</summary>
    public int Days => (UnixSecondsToDateTime(NowTickUtc).AddHours(ZoneHours).Date - FirstDay.AddHours(ZoneHours).Date).Days;

    static int ZoneHours => ConfigModule.Instance.TimeZoneOffset;
    long DeviceSeconds => ToUnixTicks(Clock.Now);

    /// <summary>Measures the distance to the server's clock again.</summary>
    public void SyncTime()
    {
        Log.Debug("SyncTime");
        HandleTimeZone();
        ServerModule.Instance.GetServerTime(reply =>
        {
            if (reply["result"]?.Int == 1 && reply["time"] is { } time) HandleJsonTime(time.Long);
            else if (LoginProcessModule.Instance.Finished) AnalyticsModule.Instance.ErrorLog("SYNCTIME", "synctime", "");
            else LoginProcessModule.Instance.LoginError(StringConfig.ErrorTimesync, "synctime");
        });
    }

    /// <summary>To be called just before a request whose reply tells the time.</summary>
    public void HandleTimeZone() => (timezone_tick_offset, client_tick1) = (ZoneHours * TimeSpan.SecondsPerHour, DeviceSeconds);

    /// <summary>The server is taken to have read its clock halfway between request and reply.</summary>
    public void HandleJsonTime(long server_tick)
    {
        sc_tick_delta = server_tick - (DeviceSeconds + client_tick1) / 2;
        if (LoginProcessModule.Instance.State is { process: LoginProcess.TimeDate, state: ProcessState.Doing }) LoginProcessModule.Instance.StateDone();
    }

    public long CurSeverTimeStamp() => NowTick;
    public DateTime ReturnCurDateTime() => Stage.Device.Local(UnixSecondsToDateTime(CurSeverTimeStamp()));
    public string ReturnHMS(long Second) => $"{Second / 3600:00}:{Second % 3600 / 60:00}:{Second % 60:00}";

    public static DateTime UnixSecondsToDateTime(long timestamp) => DateTime.UnixEpoch + SecondsToTimeSpan(timestamp);
    public static TimeSpan SecondsToTimeSpan(long timestamp) => TimeSpan.FromSeconds(timestamp);
    public static long ToUnixTicks(TimeSpan timeSpan) => (long)Math.Round(timeSpan.TotalSeconds);
    public static long ToUnixTicks(DateTime dateTime) => (dateTime - DateTime.UnixEpoch).Ticks / TimeSpan.TicksPerSecond;
}
