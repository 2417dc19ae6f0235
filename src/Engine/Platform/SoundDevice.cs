using SDL;
using static SDL.SDL3;

namespace Engine;

/// <summary>Keeps the loudspeaker fed from a thread of its own, so that a slow frame is never heard.</summary>
sealed unsafe class SoundDevice : IDisposable
{
    /// <summary>In pairs of samples: 6 ms are mixed at a time, and 46 ms are kept ready, or 300 where there is patience.</summary>
    const int Stretch = 256, Ahead = 2048, PatientlyAhead = 13230;

    readonly SDL_AudioStream* stream;
    readonly Thread feeder;
    volatile bool closing;

    SoundDevice(SDL_AudioStream* stream, Speaker speaker)
    {
        this.stream = stream;
        speaker.Connected = true;
        feeder = new(() => Feed(speaker)) { Name = "sound", IsBackground = true, Priority = ThreadPriority.AboveNormal };
        feeder.Start();
        Pause(false);
    }

    /// <summary>Null when there is none.</summary>
    public static SoundDevice? Open(Speaker speaker)
    {
        var format = new SDL_AudioSpec { format = SDL_AudioFormat.SDL_AUDIO_F32LE, channels = 2, freq = Speaker.Rate };
        var stream = SDL_InitSubSystem(SDL_InitFlags.SDL_INIT_AUDIO)
            ? SDL_OpenAudioDeviceStream(SDL_AUDIO_DEVICE_DEFAULT_PLAYBACK, &format, null, 0)
            : null;
        if (stream != null) return new(stream, speaker);
        Log.Note($"There is no sound device: {SDL_GetError()}");
        return null;
    }

    public void Pause(bool paused) => _ = paused ? SDL_PauseAudioStreamDevice(stream) : SDL_ResumeAudioStreamDevice(stream);

    public void Dispose()
    {
        closing = true;
        feeder.Join();
        SDL_DestroyAudioStream(stream);
    }

    void Feed(Speaker speaker)
    {
        var mix = stackalloc Vector2[Stretch];
        while (!closing)
        {
            int queued = SDL_GetAudioStreamQueued(stream), ahead = speaker.Patient ? PatientlyAhead : Ahead;
            if (queued >= 0 && queued < ahead * sizeof(Vector2))
            {
                speaker.Mix(new(mix, Stretch));
                SDL_PutAudioStreamData(stream, (nint)mix, Stretch * sizeof(Vector2));
            }
            else Thread.Sleep(4);
        }
    }
}
