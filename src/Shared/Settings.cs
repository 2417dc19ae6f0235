using System.Text.Json;
using System.Text.Json.Nodes;

namespace Shared;

/// <summary>Addresses, accounts and keys that a build fixes. Their values are in settings.json, which is compiled in.</summary>
public sealed record Settings
{
    public const string FileName = "settings.json";

    public static Settings Current { get => field ??= Read(AppContext.BaseDirectory); set; }

    /// <summary>Shows the debug tools.</summary>
    public required bool GM { get; init; }
    public required int VersionCode { get; init; }
    /// <summary>Empty: the server runs inside the game. Else it ends in "/", also when the player has left that out.</summary>
    public required string Server { get; init => field = Address(value); }
    /// <summary>What a client must show to have its account removed.</summary>
    public required string RemovalCode { get; init; }
    /// <summary>Builds the key of replies and uploads; client and server must have the same.</summary>
    public required int[] KeyTable { get; init; }
    /// <summary>Goes into the digest of the saved document.</summary>
    public required string DigestKey { get; init; }
    public required string StorePage { get; init; }
    /// <summary>Scheme and host of bundle updates, without a "/" at the end.</summary>
    public required string DownloadBase { get; init; }
    /// <summary>
    /// The ECDSA key that code patches are checked with, as Base64 of its SubjectPublicKeyInfo. Empty: every patch is refused.
    /// </summary>
    public required string PatchPublicKey { get; init; }
    /// <summary>Whether reports of what the player does are written at all.</summary>
    public required bool Analytics { get; init; }
    public required string TimeServer { get; init; }
    /// <summary>The base address that remote player properties are asked from.</summary>
    public required string RemoteConfig { get; init; }
    public required string RemoteConfigKey { get; init; }
    /// <summary>The three pages where players meet. A key without an address is hidden.</summary>
    public required string CommunityChat { get; init; }
    public required string CommunityNews { get; init; }
    public required string CommunityForum { get; init; }
    /// <summary>Where feedback is handed in: a host, on port 587 unless another follows a colon.</summary>
    public required string MailHost { get; init; }
    public required string MailFrom { get; init; }
    /// <summary>Stays empty in a build: whatever ships can be read by every player.</summary>
    public required string MailPassword { get; init; }
    public required string MailTo { get; init; }

    /// <summary>
    /// The built-in values, overridden entry by entry by a settings.json in each of the folders that has one; the last wins.
    /// </summary>
    public static Settings Read(params IEnumerable<string> folders)
    {
        using var builtIn = typeof(Settings).Assembly.GetManifestResourceStream(FileName)!;
        var values = JsonNode.Parse(builtIn)!.AsObject();
        var settings = values.Deserialize<Settings>()!;
        foreach (string file in folders.Select(folder => Path.Combine(folder, FileName)).Where(File.Exists))
            try
            {
                foreach (var (name, value) in JsonSerializer.Deserialize<JsonObject>(File.ReadAllText(file)) ?? [])
                {
                    if (!values.ContainsKey(name)) throw new JsonException($"There is no setting \"{name}\".");
                    values[name] = value?.DeepClone() ?? throw new JsonException($"{name} has no value.");
                }
                settings = values.Deserialize<Settings>()!;
            }
            catch (JsonException error)
            {
                throw new InvalidDataException($"{file}: {error.Message}", error);
            }
        return settings;
    }

    static string Address(string text)
    {
        if (text == "") return "";
        if (!Uri.TryCreate(text, UriKind.Absolute, out var address) || !address.Scheme.StartsWith("http"))
            throw new JsonException($"\"{text}\" is no address of a server. One looks like http://192.168.0.5:8640");
        return text.TrimEnd('/') + "/";
    }
}
