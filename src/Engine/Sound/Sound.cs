using System.Buffers.Binary;
using NVorbis;

namespace Engine;

/// <summary>An effect or a piece of music in Ogg Vorbis. A short one is decoded once, a long one while it plays.</summary>
public sealed class Sound
{
    const float LongestKept = 3;

    readonly byte[] ogg;
    float[]? decoded;

    public Sound(string name, byte[] ogg)
    {
        // The first page tells the format and the last one the length, so nothing is decoded before it is heard.
        int format = ogg.AsSpan().IndexOf("\u0001vorbis"u8), lastPage = ogg.AsSpan().LastIndexOf("OggS\0"u8);
        if (format < 0 || lastPage < format + 16 || lastPage + 14 > ogg.Length || ogg[format + 11] != 2)
            throw new InvalidDataException($"{name} is not Ogg Vorbis in stereo.");
        Name = name;
        this.ogg = ogg;
        Rate = BinaryPrimitives.ReadInt32LittleEndian(ogg.AsSpan(format + 12));
        Length = BinaryPrimitives.ReadInt32LittleEndian(ogg.AsSpan(lastPage + 6));
    }

    public string Name { get; }
    public float Seconds => (float)Length / Rate;

    internal int Rate { get; }
    /// <summary>In pairs of a left and a right sample.</summary>
    internal int Length { get; }

    /// <summary>All samples from the start, left and right in turn, in pieces of any size. A piece is good until the next is taken.</summary>
    internal IEnumerable<ArraySegment<float>> Read() => Seconds > LongestKept ? Decode() : [decoded ??= DecodeWhole()];

    float[] DecodeWhole()
    {
        var all = new List<float>(Length * 2);
        foreach (var piece in Decode()) all.AddRange(piece);
        return [.. all];
    }

    IEnumerable<ArraySegment<float>> Decode()
    {
        using var reader = new VorbisReader(new MemoryStream(ogg));
        var buffer = new float[4096];
        // The decoder may run a few hundred samples past the end, which would be a gap in a loop.
        int left = Length * 2;
        while (left > 0)
        {
            int count = reader.ReadSamples(buffer, 0, Math.Min(left, buffer.Length));
            if (count <= 0) yield break;
            yield return new(buffer, 0, count);
            left -= count;
        }
    }
}
