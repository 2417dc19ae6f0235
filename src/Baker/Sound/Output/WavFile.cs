/*
 * Writes a sound as a 16-bit stereo WAV file with a 44-byte header, and reads such files back into
 * floats.
 */
using Baker.Audio.Core;

namespace Baker.Audio.Output;

public static class WavFile
{
    public static void Write(string path, Sound sound)
    {
        using var writer = new BinaryWriter(File.Create(path));
        // Each sample takes four bytes, two for either channel.
        int bytes = sound.Length * 4;
        // The first size counts all that follows it: 1000 samples give 4000 bytes of data, 4036
        // here and a file of 4044. The u8 literals go out as bare bytes, whereas a string would
        // get a length prefix.
        writer.Write("RIFF"u8); writer.Write(36 + bytes); writer.Write("WAVEfmt "u8); writer.Write(16);
        // Format 1 is uncompressed PCM. The casts to short matter, since the argument's type
        // decides how many bytes a field takes.
        writer.Write((short)1); writer.Write((short)2); writer.Write(Sound.Rate); writer.Write(Sound.Rate * 4);
        writer.Write((short)4); writer.Write((short)16); writer.Write("data"u8); writer.Write(bytes);
        for (int i = 0; i < sound.Length; i++)
        {
            // Clamping comes first, because a value beyond full scale would not fit a short.
            writer.Write((short)Math.Round(Math.Clamp(sound.Left[i], -1, 1) * 32767));
            writer.Write((short)Math.Round(Math.Clamp(sound.Right[i], -1, 1) * 32767));
        }
    }

    /// Reads plain 16-bit stereo, as written above or by ffmpeg.
    public static Sound Read(string path)
    {
        var bytes = File.ReadAllBytes(path);
        // Skips the marker and the four-byte size after it. Samples are then taken up to the end
        // of the file, so nothing may follow them.
        int data = bytes.AsSpan().IndexOf("data"u8) + 8;
        var sound = new Sound((bytes.Length - data) / 4);
        for (int i = 0; i < sound.Length; i++)
        {
            sound.Left[i] = BitConverter.ToInt16(bytes, data + i * 4) / 32768f;
            sound.Right[i] = BitConverter.ToInt16(bytes, data + i * 4 + 2) / 32768f;
        }
        return sound;
    }
}
