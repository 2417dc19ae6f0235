using System.Collections.Concurrent;
using Baker.Sound.Core;
using Baker.Sound.Effects;
using Baker.Sound.Music;
using Baker.Sound.Score;

namespace Baker.Sound;

/// <summary>Every piece of music and every effect, synthesised: the same source gives the same bytes.</summary>
public static class Sounds
{
    /// <summary>By resource path. The longest come first, so that no core is left alone with one at the end.</summary>
    public static IEnumerable<(string Path, Func<Waveform> Render)> All =>
        Songbook.All.Select(compose => compose()).OrderByDescending(piece => piece.Seconds)
            .Select(piece => Entry(piece.Key, new Performer(piece).Perform))
            .Concat(EffectBook.All.Select(effect => Entry(effect.Key, effect.Render)));

    public static IEnumerable<(string Name, byte[] Bytes)> Bake() =>
        Partitioner.Create(All, EnumerablePartitionerOptions.NoBuffering).AsParallel().Select(sound => ($"{sound.Path}.ogg", OggFile.Encode(sound.Render())));

    static (string, Func<Waveform>) Entry(string key, Func<Waveform> render) => ($"Sounds/{key}", render);
}
