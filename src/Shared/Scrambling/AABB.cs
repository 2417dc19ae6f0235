using System.Globalization;
using System.Text;
using Shared;

namespace ZovFramework;

/// <summary>Scrambles replies and uploads. It stops idle peeking and spots damage; it keeps no secret from one who has the game.</summary>
public static class AABB
{
    const int SignatureLength = 32;

    public static string Secret() => string.Concat(Settings.Current.KeyTable.Select((entry, i) => (char)(entry + i)));

    /// <summary>The table from which <see cref="Secret"/> would build this key.</summary>
    public static string Show(string key) => $"{{{string.Join(',', key.Select((letter, i) => letter - i))}}}";

    public static string ScrambleReply(string json) => Convert.ToBase64String(Flip(Encoding.UTF8.GetBytes(json)));

    /// <exception cref="FormatException">The body is not Base64.</exception>
    public static string UnscrambleReply(string body) => Encoding.UTF8.GetString(Flip(Convert.FromBase64String(body)));

    public static void Interweave(string s1, string s2, out string t1, out string t2)
    {
        string joined = $"{s1}{s1.Length}{s2}{s2.Length}";
        t1 = string.Concat(joined.Where((_, i) => i % 2 == 0));
        t2 = string.Concat(joined.Where((_, i) => i % 2 == 1)).PadRight(t1.Length, '$');
    }

    public static string MD5(string input) => Hash(Encoding.ASCII.GetBytes(input));

    public static string Encode(string src, string key) => key.Length == 0 ? src : Encoding.ASCII.GetString(Shifted(src, key));

    public static string EncodeInterweaved(string sourceData, string gid, string secret) =>
        Encoding.ASCII.GetString(Signed(sourceData, gid, secret));

    /// <summary>The source of an upload, or null when it is damaged or was signed for another player.</summary>
    public static string? DecodeInterweaved(string data, string gid, string secret)
    {
        Interweave(gid, secret, out string t1, out string t2);
        if (Decode(data, t2) is not { Length: >= SignatureLength } signed) return null;
        string body = signed[SignatureLength..];
        return signed[..SignatureLength] == MD5(body) && body.StartsWith(t1, StringComparison.Ordinal) ? body[t1.Length..] : null;
    }

    public static string GetMD5Verify(string input, string gid) => Hash(Signed(input, gid, Settings.Current.DigestKey));

    static string Hash(ReadOnlySpan<byte> bytes) => Convert.ToHexStringLower(System.Security.Cryptography.MD5.HashData(bytes));

    static ReadOnlySpan<byte> Signed(string source, string gid, string secret)
    {
        Interweave(gid, secret, out string t1, out string t2);
        string body = t1 + source;
        return Shifted(MD5(body) + body, t2);
    }

    /// <summary>
    /// "@" and up to three digits for each byte. It stays in bytes, as the digest of every action runs the whole document through here.
    /// </summary>
    static ReadOnlySpan<byte> Shifted(string source, string key)
    {
        var bytes = Encoding.UTF8.GetBytes(source);
        var shifts = Encoding.UTF8.GetBytes(key);
        var text = new byte[bytes.Length * 4];
        int length = 0;
        for (int i = 0; i < bytes.Length; i++)
        {
            text[length++] = (byte)'@';
            (bytes[i] + shifts[i % shifts.Length]).TryFormat(text.AsSpan(length), out int digits, provider: CultureInfo.InvariantCulture);
            length += digits;
        }
        return text.AsSpan(0, length);
    }

    static byte[] Flip(byte[] bytes)
    {
        string key = Secret();
        for (int i = 0; i < bytes.Length; i++) bytes[i] ^= (byte)key[i % key.Length];
        return bytes;
    }

    static string? Decode(string data, string key)
    {
        if (!data.StartsWith('@')) return null;
        var items = data.AsSpan(1);
        var bytes = new byte[items.Count('@') + 1];
        var shifts = Encoding.UTF8.GetBytes(key);
        int count = 0;
        foreach (var item in items.Split('@'))
        {
            if (!int.TryParse(items[item], NumberStyles.None, CultureInfo.InvariantCulture, out int sum)) return null;
            int value = sum - shifts[count % shifts.Length];
            if (value is < 0 or > byte.MaxValue) return null;
            bytes[count++] = (byte)value;
        }
        return Encoding.UTF8.GetString(bytes);
    }
}
