/*
 * Lets a scene reach the tracks and clips of a timeline by name. Init hands the timeline to the
 * player and builds both lookups, so it must run before the other methods. Playing, pausing and
 * resuming go straight to the player.
 */
namespace ZovGame;

/// <summary>A timeline's tracks and clips by name. Only a track whose name begins with "d_" can be bound.</summary>
public sealed class TimelineUnit
{
    const string Bindable = "d_";

    public string name = "";
    public TimelinePlayer director = null!;
    public Timeline asset = null!;
    public Dictionary<string, Track> bindings = [];
    public Dictionary<string, Dictionary<string, ClipAsset>> clips = [];

    public void Init(string name, TimelinePlayer director, Timeline asset)
    {
        this.name = name;
        this.director = director;
        this.asset = director.Timeline = asset;
        // Two bindable tracks of the same name make this throw.
        bindings = asset.Tracks.Where(track => track.Name.StartsWith(Bindable, StringComparison.Ordinal)).ToDictionary(track => track.Name);
        clips = [];
        foreach (var track in asset.Tracks)
            foreach (var cue in track.Cues)
            {
                clips.TryAdd(track.Name, []);
                // The first clip of a name wins, even across tracks that share a name.
                clips[track.Name].TryAdd(cue.Name, cue.Asset);
            }
    }

    /// <summary>
    /// Throws for a name that is not among the bindable tracks, where GetTrack gives null.
    /// </summary>
    public void SetBinding(string trackName, Thing? o) => director.Bind(bindings[trackName], o);

    public T? GetTrack<T>(string trackName) where T : Track => bindings.GetValueOrDefault(trackName) as T;

    public T? GetClip<T>(string trackName, string clipName) where T : ClipAsset
    {
        // A clip of another type gives null without the error below.
        if (clips.GetValueOrDefault(trackName)?.GetValueOrDefault(clipName) is { } clip) return clip as T;
        Log.Error($"GetClip Error, Track does not contain clip, trackName: {trackName}, clipName: {clipName}");
        return null;
    }

    public void Play() => director.Play();

    public void Pause() => director.Pause();

    public void Resume() => director.Resume();
}
