namespace ZovGame;

/// <summary>
/// Plays sounds and music by their keys in <see cref="SoundData"/>. Channel 0 mixes sounds; every other holds one at a time.
/// </summary>
public sealed class AudioModule : Module<AudioModule>
{
    const int Sounds = 0, Tunes = 1;
    const float LayerFade = 2;
    /// <summary>A blow that comes sooner after the same one would only cut its attack short, and many such rattle.</summary>
    const double BlowGap = 0.06;

    /// <summary>What a fight plays over and over. It is not tuned to the music, so it may sound a little different each time.</summary>
    static readonly string[] Untuned = ["Sounds/hit_", "Sounds/weapon_", "Sounds/enemy_down"];
    static readonly (float Pitch, float Volume)[] Takes = [(1, 1), (1.03f, 0.85f), (0.98f, 0.95f), (1.015f, 0.8f), (0.97f, 0.9f)];

    readonly Dictionary<int, (string Path, Source Source)> channelsounds = [];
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
    public void Sound_Skill(int skillID) => BlowIf(skillID > 0, $"{IDTools.GetSkillGroupID(skillID)}");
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
        var source = layer = Channel(Tunes).Add(new Source { Sound = sound, Volume = 0, Loop = true });
        source.Play();
        this.Tween(LayerFade, share => source.Volume = share * row.volume, real: true);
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
        if (wanted && Audible(key) is { } row) Begin(row, pitch, volume: 1);
    }

    void BlowIf(bool wanted, string key)
    {
        if (!wanted || Audible(key) is not { } row) return;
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
            End(row.channel, playing.Source);
        }
        if (CacheModule.Instance.LoadResources<Sound>(row.sound) is not { } sound) return;
        var channel = Channel(row.channel);
        foreach (var earlier in channel.Components.OfType<Source>().Where(source => source.Sound == sound).ToArray()) earlier.Remove();
        var source = channel.Add(new Source { Sound = sound, Volume = row.volume * volume, Pitch = pitch, Loop = row.loop });
        source.Play();
        if (row.channel != Sounds) channelsounds[row.channel] = (row.sound, source);
        if (!row.loop) After((float)sound.Seconds / pitch, () => End(row.channel, source), real: true);
    }

    void End(int channel, Source source)
    {
        if (channelsounds.GetValueOrDefault(channel).Source == source) channelsounds.Remove(channel);
        source.Remove();
    }
}
