namespace ZovFramework;

/// <summary>The band puts on a short play for a reward. It rests after each, also across a restart, so that the reward has its price.</summary>
public sealed class PuppetTheatre : Module<PuppetTheatre>
{
    public static readonly TimeSpan Rest = TimeSpan.FromMinutes(3);
    /// <summary>Any sooner, and the theatre would double all gold.</summary>
    public static readonly TimeSpan HarvestRest = TimeSpan.FromHours(6);

    const string Harvest = nameof(AdReason.OfflineDouble), LastPlay = "TheatreLastPlay",
        LastHarvest = "TheatreLastHarvest", NextPlay = "TheatreNextPlay";

    Curtain? curtain;

    /// <summary>A play was watched to its end; it brings the placement.</summary>
    public event Action<string>? Rewarded;
    /// <summary>False when a play was left before its end.</summary>
    public event Action<bool>? AvailabilityChanged;

    public bool Ready(string placement) => !curtain.Exists() && RestLeft(placement) == TimeSpan.Zero;

    public TimeSpan RestLeft(string placement) =>
        placement == Harvest && Left(LastHarvest, HarvestRest) is var left && left > Left(LastPlay, Rest) ? left : Left(LastPlay, Rest);

    public void LogToShow(string placement) => AnalyticsService.Second.Send("to_show", placement);

    public void Show(string placement)
    {
        curtain = ObjTools.CreateFromTemplate(Node, Curtain.Path)!.Get<Curtain>()!;
        int turn = Math.Abs(Stage.Preferences.GetInt(NextPlay) % Repertoire.All.Length);
        Stage.Preferences.SetInt(NextPlay, turn + 1);
        curtain.Open(Repertoire.All[turn], watched => End(placement, watched));
    }

    void End(string placement, bool watched)
    {
        curtain!.Node.DestroyNow();
        Note(LastPlay);
        if (watched && placement == Harvest) Note(LastHarvest);
        if (watched) Rewarded?.Invoke(placement);
        else AvailabilityChanged?.Invoke(false);
    }

    void Note(string key) => Stage.Preferences.SetText(key, $"{TimeModule.Instance.NowTickUtc}");

    /// <summary>A time that lies ahead comes from a clock that was wrong, and binds nobody.</summary>
    TimeSpan Left(string key, TimeSpan rest)
    {
        if (!long.TryParse(Stage.Preferences.GetText(key), out long then)) return TimeSpan.Zero;
        double passed = TimeModule.Instance.NowTickUtc - then;
        return passed > -rest.TotalSeconds && passed < rest.TotalSeconds ? rest - TimeSpan.FromSeconds(passed) : TimeSpan.Zero;
    }
}
