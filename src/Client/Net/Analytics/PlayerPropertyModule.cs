/*
 * Sends the player's latest figures to a remote address and checks the sealed answer.
 * UpdateProperty starts GetRemoteContent as a routine; when the call is done, its callback passes
 * body and IV to Read, which opens them with AESEncryption and parses the JSON. Only a readable
 * answer starts the second call, to the acknowledgement address.
 */
using System.Security.Cryptography;
using System.Text;
using System.Text.Json;

namespace ZovFramework;

/// <summary>
/// Tells the remote configuration how far the player has come and acknowledges its answer. Without an address, nothing is sent.
/// </summary>
public sealed class PlayerPropertyModule : Module<PlayerPropertyModule>
{
    const float Limit = 30;

    public void UpdateProperty()
    {
        if (!Settings.Current.Analytics || Settings.Current.RemoteConfig == "") return;
        Run(GetRemoteContent(ChannelConfigs.PlayerPropertyUrl, (success, iv, body) =>
        {
            if (success && Read(body, iv) is { } content)
                Run(PostContent(ChannelConfigs.PlayerPropertyAck, content.ToString(), (_, _) => { }));
        }));
    }

    public IEnumerator<Wait> GetRemoteContent(string url, Action<bool, string?, byte[]> callback)
    {
        var figures = new Dictionary<string, object>();
        AnalyticsModule.Instance.AddLatestUserProperties(figures);
        var call = WebCall.Get($"{url}?{string.Join('&', figures.Select(figure => $"{figure.Key}={figure.Value}"))}", Limit).Send(this);
        yield return Wait.Until(() => call.Done);

        string? failure = call.HttpError ? "httperror" : call.NetworkError ? "networkerror" : null;
        // The second argument has two meanings: after success it is the Enciv header, which serves
        // as the IV, otherwise a text that starts with httperror or networkerror.
        callback(failure == null, failure == null ? call.Header("Enciv") : $"{failure}|{call.Error}|{call.Status}|{url}", call.Bytes);
    }

    public IEnumerator<Wait> PostContent(string url, string receive, Action<bool, string?> callback) =>
        GetRemoteContent(url, (success, info, _) => callback(success, info));

    /// <summary>
    /// Null stands for an empty body as well as for one that cannot be decrypted or parsed, so the
    /// caller needs a single check.
    /// </summary>
    static Json? Read(byte[] body, string? iv)
    {
        try
        {
            return AESEncryption.AesDecrypt(body, iv) is { Length: > 0 } plain ? Json.Parse(Encoding.UTF8.GetString(plain)) : null;
        }
        catch (Exception error) when (error is CryptographicException or ArgumentException or JsonException)
        {
            Log.Warning($"The remote configuration could not be read: {error.Message}");
            return null;
        }
    }
}

/// <summary>Opens what the remote configuration has sealed with AES-256 in CBC mode.</summary>
public static class AESEncryption
{
    public static string key => Settings.Current.RemoteConfigKey;

    public static byte[]? AesDecrypt(byte[] data, string? iv)
    {
        if (data.Length == 0) return null;
        using var aes = Aes.Create();
        // AES takes a key of 16, 24 or 32 bytes and CBC an IV of 16; other lengths throw, and Read
        // turns that into null.
        aes.Key = Encoding.UTF8.GetBytes(key);
        return aes.DecryptCbc(data, Encoding.UTF8.GetBytes(iv ?? ""));
    }
}
