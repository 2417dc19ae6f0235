using System.Collections.Concurrent;
using Baker.Audio.Core;
using Baker.Audio.Effects;
using Baker.Audio.Music;
using Baker.Audio.Score;

namespace Baker.Audio;

/// <summary>Every piece of music and every effect, synthesised: the same source gives the same bytes.</summary>
public static class Sounds
{
    /// <summary>By resource path. The longest come first, so that no core is left alone with one at the end.</summary>
    public static IEnumerable<(string Path, Func<Sound> Render)> All =>
        Songbook.All.Select(compose => compose()).OrderByDescending(piece => piece.Seconds)
            .Select(piece => Entry(piece.Key, new Performer(piece).Perform))
            .Concat(EffectBook.All.Select(effect => Entry(effect.Key, effect.Render)));

    public static IEnumerable<(string Name, byte[] Bytes)> Bake() =>
        Partitioner.Create(All, EnumerablePartitionerOptions.NoBuffering).AsParallel().Select(sound => ($"{sound.Path}.ogg", OggFile.Encode(sound.Render())));

    static (string, Func<Sound>) Entry(string key, Func<Sound> render) => ($"Sounds/{key}", render);
}
