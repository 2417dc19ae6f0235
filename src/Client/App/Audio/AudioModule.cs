namespace ZovGame;

/// <summary>Plays sounds and music by their keys in <see cref="SoundData"/>. Channel 0 mixes sounds; every other holds one at a time.</summary>
public sealed class AudioModule : Module<AudioModule>
{
    const int Sounds = 0, Tunes = 1;

    readonly Dictionary<int, (string Path, Source Source)> channelsounds = [];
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
    public void Sound_Skill(int skillID) => PlayIf(skillID > 0, $"{skillID / 100}");
    public void Sound_Fire(int fireID) => PlayIf(fireID > 0, $"fire{fireID % 1000}");
    public void Sound_Display(int displayID) => PlayIf(displayID != 0, $"{displayID}");
    public void Sound_BulletShow(int bulletID) => PlayIf(bulletID > 0, $"bullet{bulletID}");
    public void Sound_Custom(string? customkey, float pitch = 1) => PlayIf(!string.IsNullOrEmpty(customkey), customkey!, pitch);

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
        if (!wanted || !SoundData.Has(key) || SoundData.Get(key) is not { sound.Length: > 0 } row) return;
        // A fight asks for dozens a second; none is made that nobody would hear.
        if (row.channel == Sounds && !row.loop && !audio_switch) return;
        if (row.delay > 0) After(row.delay, () => Play(row, pitch), real: true); else Play(row, pitch);
    }

    void Play(SoundData row, float pitch)
    {
        if (channelsounds.TryGetValue(row.channel, out var playing))
        {
            if (playing.Path == row.sound) return;
            End(row.channel, playing.Source);
        }
        if (CacheModule.Instance.LoadResources<Sound>(row.sound) is not { } sound) return;
        var channel = Channel(row.channel);
        foreach (var earlier in channel.Components.OfType<Source>().Where(source => source.Sound == sound).ToArray()) earlier.Remove();
        var source = channel.Add(new Source { Sound = sound, Volume = row.volume, Pitch = pitch, Loop = row.loop });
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
