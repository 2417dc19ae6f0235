using static ZovGame.DataModule;

namespace ZovGame;

/// <summary>
/// The moments in the player's document from which something counts. A clock that was ahead for an evening leaves some that are still
/// to come, and whatever counts from them would stand still until then. The end of something bought may lie ahead and is none of them.
/// </summary>
static class StoredStarts
{
    static TimeModule Time => TimeModule.Instance;

    /// <summary>
    /// Called by the login, and when the clock is put back meanwhile.
    /// The days of the last tasks and the last visit are not here: each login and each look at home write them anew.
    /// </summary>
    public static void LeaveNoneAhead()
    {
        long ticks = Time.ServerNowSharpTick, seconds = Time.NowTick;
        Replace(Key_CountdownLastN, after: ticks, with: ticks);
        Replace(Key_GetGoldTime, after: ticks, with: ticks);
        Replace(Key_RegistTime, after: Time.NowTickUtc, with: Time.NowTickUtc);
        // While it runs, the machine puts its own right: its clock knows by how much.
        if (!MachineModule.Inited)
        {
            Replace(Key_LastClickMachineST, after: ticks, with: ticks);
            // That battery is spent: begun anew, it would hold up the next one.
            Replace(Key_BatteryStartST, after: ticks, with: 0);
        }

        // What was used up on a later day is whole when that day comes.
        long lastOfToday = (seconds / TimeSpan.SecondsPerDay + 1) * TimeSpan.SecondsPerDay - 1;
        Replace(Key_EverydayLastTickN, after: lastOfToday, with: 0);
        long midnightHere = TimeTools.DateStringToTimeStamp($"{Time.ReturnCurDateTime():yyyyMMdd}", isMidNight: true);
        Replace(Key_LuckyDrawDailyFirstTimeStamp, after: midnightHere, with: 0);

        RestartErrands(seconds);
        RestartSlots(seconds);
    }

    /// <summary>Under one key, or under each of a family.</summary>
    static void Replace(string family, long after, long with)
    {
        foreach (var (id, moment) in Saved.ReadAll<long>(family))
            if (moment > after) Saved.Write(family + id, with);
    }

    static void RestartErrands(long now)
    {
        var entries = DispatchList.ConvertAll(entry =>
            Errand.Parse(entry) is { } errand && errand.StartTime > now ? $"{errand with { StartTime = now }}" : entry);
        if (!entries.SequenceEqual(DispatchList)) DispatchList = entries;
    }

    static void RestartSlots(long now)
    {
        var spaces = GetResonanceSpaceDataList();
        var early = spaces.FindAll(space => space.timestamp > now);
        foreach (var space in early) space.timestamp = now;
        if (early.Count == 0) return;
        ResonanceModule.Instance.SetResonanceSpaceDataList(spaces);
        // An open page still counts from the old moment.
        NoticeTool.Broadcast(NoticeEnum.REFRESH_RESONANCE_SPACE_UI);
    }
}
