namespace ZovGame;

/// <summary>
/// Plays sounds and music by their keys in <see cref="SoundData"/>. Channel 0 mixes sounds; every other holds one at a time.
/// </summary>
public sealed class AudioModule : Module<AudioModule>
{
    const int Sounds = ConfigInGame.AudioChannel, Tunes = ConfigInGame.MusicChannel;
    /// <summary>Seconds in which the boss's layer comes, one tune makes way for another, and a tune for a jingle.</summary>
    const float LayerFade = 2, TuneFade = 0.6f, JingleFade = 0.25f;
    /// <summary>A blow that came sooner after the same one would cut it short before its loudest moment, and many such rattle.</summary>
    const double BlowGap = 0.12;
    /// <summary>Over in the first frame in which the game's time moves again.</summary>
    const float Moment = 0.001f;

    /// <summary>What a fight plays over and over. It is not tuned to the music, so it may sound a little different each time.</summary>
    static readonly string[] Untuned = ["Sounds/hit_", "Sounds/weapon_", "Sounds/enemy_down"];
    static readonly (float Pitch, float Volume)[] Takes = [(1, 1), (1.03f, 0.85f), (0.98f, 0.95f), (1.015f, 0.8f), (0.97f, 0.9f)];

    readonly Dictionary<int, (string Path, Source Source)> channelsounds = [];
    /// <summary>Tunes that made way for others, by path. The next time each goes on where it was.</summary>
    readonly Dictionary<string, Source> resting = [];
    readonly Dictionary<string, Queue<string>> takes = [];
    readonly Dictionary<string, (double At, int Take)> blows = [];
    Source? layer;
    bool audio_switch, music_switch;

    public bool Audio { get => audio_switch; set => Switch(StorageKey.Audio, audio_switch = value); }
    public bool Music { get => music_switch; set => Switch(StorageKey.Music, music_switch = value); }

    public bool PlayingAd
    {
        get;
        set
        {
            field = value;
            Mute();
        }
    }

    protected override void WhenDisabled() => StopAll();

    public override void Init()
    {
        audio_switch = StorageModule.LoadStructDef(StorageKey.Audio, true);
        music_switch = StorageModule.LoadStructDef(StorageKey.Music, true);
        Mute();
    }

    public void Sound_UI(string name, string reason) =>
        PlayIf(name.Length > 0 && reason.Length > 0, $"{name.Replace("(Clone)", "")}/{reason}");
    public void Sound_Skill(int skillID) => PlayIf(skillID > 0, $"{IDTools.GetSkillGroupID(skillID)}");
    public void Sound_Fire(int fireID) => BlowIf(fireID > 0, $"fire{fireID % 1000}");
    public void Sound_Display(int displayID) => BlowIf(displayID != 0, $"{displayID}");
    public void Sound_BulletShow(int bulletID) => BlowIf(bulletID > 0, $"bullet{bulletID}");
    public void Sound_Custom(string? customkey, float pitch = 1) => PlayIf(!string.IsNullOrEmpty(customkey), customkey!, pitch);
    /// <summary>For any other sound that a fight may ask for many times at once.</summary>
    public void Sound_Blow(string key) => BlowIf(true, key);

    /// <summary>Fades a loop in on top of the music. It lasts until music is asked for again.</summary>
    public void Sound_Layer(string key)
    {
        if (layer != null || Audible(key) is not { } row || CacheModule.Instance.LoadResources<Sound>(row.sound) is not { } sound) return;
        layer = Channel(Tunes).Add(new Source { Sound = sound, Volume = row.volume, Loop = true, FadeIn = LayerFade, FadeOut = TuneFade });
        layer.Play();
    }

    void Switch(StorageKey key, bool on)
    {
        StorageModule.SaveStruct(key, on);
        Mute();
    }

    void Mute()
    {
        Channel(Sounds).Active = audio_switch && !PlayingAd;
        Channel(Tunes).Active = music_switch && !PlayingAd;
    }

    Node Channel(int number) => Node.Find($"channel{number}") ?? new($"channel{number}") { Parent = Node };

    void PlayIf(bool wanted, string key, float pitch = 1)
    {
        if (wanted && Audible(NextTake(key)) is { } row) Begin(row, pitch, volume: 1);
    }

    /// <summary>What is heard all the time has further takes, "tap_b" to "tap_d" after "tap", which are played in turn.</summary>
    string NextTake(string key)
    {
        var turns = takes.GetValueOrDefault(key) ?? (takes[key] = TakesOf(key));
        string next = turns.Dequeue();
        turns.Enqueue(next);
        return next;
    }

    static Queue<string> TakesOf(string key) => new([key, .. "bcd".Select(take => $"{key}_{take}").Where(SoundData.Has)]);

    void BlowIf(bool wanted, string key)
    {
        if (!wanted || Audible(key) is not { } row) return;
        if (Clock.Scale > 0) Blow(row);
        else BlowLater(row);
    }

    /// <summary>A special is launched while its cut-in holds the time, and should not be over before anything of it moves.</summary>
    void BlowLater(SoundData row) => After(Moment, () =>
    {
        if (BattlefieldModule.Instance.BattleState == BattleState.fighting) Blow(row);
    });

    void Blow(SoundData row)
    {
        if (blows.TryGetValue(row.sound, out var last) && Clock.Real - last.At < BlowGap) return;
        blows[row.sound] = (Clock.Real, (last.Take + 1) % Takes.Length);
        var (pitch, volume) = Takes[IsUntuned(row.sound) ? last.Take : 0];
        Begin(row, pitch, volume);
    }

    /// <summary>A fight asks for dozens a second; none is made that nobody would hear.</summary>
    SoundData? Audible(string key)
    {
        if (!SoundData.Has(key) || SoundData.Get(key) is not { sound.Length: > 0 } row) return null;
        return row.channel != Sounds || row.loop || audio_switch ? row : null;
    }

    static bool IsUntuned(string path)
    {
        foreach (string family in Untuned)
            if (path.StartsWith(family, StringComparison.Ordinal)) return true;
        return false;
    }

    void Begin(SoundData row, float pitch, float volume)
    {
        if (row.delay > 0) After(row.delay, () => Play(row, pitch, volume), real: true);
        else Play(row, pitch, volume);
    }

    void Play(SoundData row, float pitch, float volume)
    {
        if (row.channel == Tunes)
        {
            layer?.Remove();
            layer = null;
        }
        if (channelsounds.TryGetValue(row.channel, out var playing))
        {
            if (playing.Path == row.sound) return;
            playing.Source.FadeOut = row.loop ? TuneFade : JingleFade;
            channelsounds.Remove(row.channel);
            if (playing.Source.Loop) Rest(playing.Path, playing.Source);
            else playing.Source.Remove();
        }
        if (CacheModule.Instance.LoadResources<Sound>(row.sound) is not { } sound) return;
        if (resting.Remove(row.sound, out var source)) source.Enabled = true;
        else source = AddSource(sound, row, pitch, volume);
        if (row.channel != Sounds) channelsounds[row.channel] = (row.sound, source);
        if (!row.loop) After((float)sound.Seconds / pitch, () => End(row.channel, source), real: true);
    }

    void Rest(string path, Source tune)
    {
        tune.FadeIn = TuneFade;
        tune.Enabled = false;
        resting[path] = tune;
    }

    Source AddSource(Sound sound, SoundData row, float pitch, float volume)
    {
        var channel = Channel(row.channel);
        foreach (var earlier in channel.Components.OfType<Source>().Where(source => source.Sound == sound).ToArray()) earlier.Remove();
        var source = channel.Add(new Source { Sound = sound, Volume = row.volume * volume, Pitch = pitch, Loop = row.loop });
        source.Play();
        return source;
    }

    void End(int channel, Source source)
    {
        if (channelsounds.GetValueOrDefault(channel).Source == source) channelsounds.Remove(channel);
        source.Remove();
    }
}
