/// <summary>The generation of the bundles that ship with this build.</summary>
public static class VersionConfig
{
    public static readonly int bundleVersion = 3;
}
