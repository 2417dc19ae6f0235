using System.Text.Json;
using System.Text.Json.Serialization;

namespace KastFramework;

/// <summary>A published set of bundles: their file names, each with the MD5 of its file.</summary>
public sealed class ResVersion
{
    public const string FileName = "ResVersion.json";

    [JsonRequired] public int Version { get; init; }
    [JsonRequired] public List<string> AssetBundleNames { get; init; } = [];
    [JsonRequired] public List<string> AssetBundleMD5s { get; init; } = [];

    /// <summary>Throws a <see cref="JsonException"/> for anything but a whole version.</summary>
    public static ResVersion Parse(string json) =>
        JsonSerializer.Deserialize<ResVersion>(json) is { AssetBundleNames: { } names, AssetBundleMD5s: { } sums } version
        && names.Count == sums.Count && names.Concat(sums).All(text => text != null)
            ? version : throw new JsonException("A bundle version needs one MD5 for each name.");

    /// <summary>Names come from outside and become paths: none may lead out of its folder, on any system.</summary>
    public static bool IsPlainName(string name) =>
        name.Length > 0 && name[^1] is not ('.' or ' ') && !name.Any(c => c < ' ' || "/\\:*?\"<>|".Contains(c));

    /// <summary>Null for a bundle that is not listed.</summary>
    public string? MD5Of(string name) => AssetBundleMD5s.ElementAtOrDefault(AssetBundleNames.IndexOf(name));

    public string ToJson() => JsonSerializer.Serialize(this);
}
