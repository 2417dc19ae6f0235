namespace KastFramework;

/// <summary>Chooses the kind of record for a name.</summary>
public static class ResFactory
{
    public static Res Create(string assetName, string? assetBundleName) =>
        assetBundleName != null ? new AssetRes(assetName, assetBundleName)
        : assetName.StartsWith(ResourceRes.Prefix, StringComparison.Ordinal) ? new ResourceRes(assetName)
        : new AssetBundleRes(assetName);
}

/// <summary>A bundle file. It keeps the path that it had when it was first asked for, whatever an update records later.</summary>
public sealed class AssetBundleRes(string name) : Res(name)
{
    readonly string mPath = ResKitUtil.FullPathForAssetBundle(name);

    public Bundle? AssetBundle => Asset as Bundle;

    protected override string[] Needs => ResData.Instance.GetDirectDependencies(Name);

    protected override object? Read(Type type) => Bundle.Open(mPath);
    protected override void OnReleaseRes(object asset) => AssetBundle?.Unload();
}

/// <summary>An asset inside a bundle, named with or without the ending of its entry.</summary>
public sealed class AssetRes(string name, string mOwnerBundleName) : Res(name)
{
    protected override string[] Needs { get; } = [mOwnerBundleName];

    Bundle? Owner => Loader.LoadSync<Bundle>(Needs[0]);

    protected override object? Read(Type type) => Owner?.Find(Name, type) ?? Owner?.Find(Path.ChangeExtension(Name, null), type);
    protected override void OnReleaseRes(object asset) => Owner?.Unload(asset);
}

/// <summary>One of the built-in resources.</summary>
public sealed class ResourceRes(string name) : Res(name)
{
    public const string Prefix = "resources://";

    readonly Assets assets = Stage.Current.Assets;
    readonly string mAssetPath = name[Prefix.Length..];

    protected override string[] Needs => [];

    protected override object? Read(Type type) => assets.Find(mAssetPath, type);
    protected override void OnReleaseRes(object asset) => assets.Unload(asset);
}
