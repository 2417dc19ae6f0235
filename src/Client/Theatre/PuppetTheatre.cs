namespace ZovFramework;

/// <summary>The band puts on a short play for a reward, whenever it is asked to.</summary>
public sealed class PuppetTheatre : Module<PuppetTheatre>
{
    const string NextPlay = "TheatreNextPlay";

    Curtain? curtain;

    /// <summary>A play was watched to its end; it brings the placement.</summary>
    public event Action<string>? Rewarded;
    /// <summary>False when a play was left before its end.</summary>
    public event Action<bool>? AvailabilityChanged;

    public bool Playing => curtain.Exists();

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
        ZovFrameManager.Instance?.NoteClosing();
        if (watched) Rewarded?.Invoke(placement);
        else AvailabilityChanged?.Invoke(false);
    }
}
