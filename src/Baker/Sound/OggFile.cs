using System.Buffers.Binary;
using Baker.Sound.Core;
using OggVorbisEncoder;

namespace Baker.Sound;

/// <summary>Packs a sound as Ogg Vorbis of exactly its length.</summary>
public static class OggFile
{
    // OggVorbisEncoder 1.2.2 keeps shared tables: a second quality in the same process breaks it,
    // so there is one quality for all, and set-up happens one at a time.
    const float Quality = 0.4f;
    const int Chunk = 1024;
    static readonly Lock SetUp = new();

    public static byte[] Encode(Waveform sound)
    {
        VorbisInfo info;
        ProcessingState encoder;
        lock (SetUp)
        {
            info = VorbisInfo.InitVariableBitRate(2, Waveform.Rate, Quality);
            encoder = ProcessingState.Create(info);
        }
        var stream = new OggStream(1);
        stream.PacketIn(HeaderPacketBuilder.BuildInfoPacket(info));
        stream.PacketIn(HeaderPacketBuilder.BuildCommentsPacket(new Comments()));
        stream.PacketIn(HeaderPacketBuilder.BuildBooksPacket(info));

        using var file = new MemoryStream();
        Flush(stream, file, true);

        // The encoder swallows its first half block, so it gets one to swallow; without it loops would skip a beat.
        int swallowed = info.CodecSetup.BlockSizes[1] / 2;
        encoder.WriteData([new float[swallowed], new float[swallowed]], swallowed);
        float[][] channels = [sound.Left, sound.Right];
        for (int at = 0; at < sound.Length; at += Chunk)
        {
            encoder.WriteData(channels, Math.Min(Chunk, sound.Length - at), at);
            Drain(encoder, stream, file);
        }
        encoder.WriteEndOfStream();
        Drain(encoder, stream, file);
        Flush(stream, file, true);

        var bytes = file.ToArray();
        if (LengthOf(bytes) != sound.Length) throw new InvalidDataException($"{LengthOf(bytes)} samples were written instead of {sound.Length}.");
        return bytes;
    }

    /// <summary>The last page of an Ogg file tells how many samples there are.</summary>
    static long LengthOf(byte[] file) => BinaryPrimitives.ReadInt64LittleEndian(file.AsSpan(file.AsSpan().LastIndexOf("OggS"u8) + 6));

    static void Drain(ProcessingState encoder, OggStream stream, Stream file)
    {
        while (!stream.Finished && encoder.PacketOut(out var packet))
        {
            stream.PacketIn(packet);
            Flush(stream, file, false);
        }
    }

    static void Flush(OggStream stream, Stream file, bool force)
    {
        while (stream.PageOut(out var page, force))
        {
            file.Write(page.Header);
            file.Write(page.Body);
        }
    }
}
