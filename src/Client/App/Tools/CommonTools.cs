namespace ZovFramework;

/// <summary>Versions, and small operations on texts and lists.</summary>
public static partial class CommonTools
{
    public static string GetGameVersion() => $"{new Xint(SDK_Configs.a)}.{new Xint(SDK_Configs.b)}.{new Xint(SDK_Configs.c)}";

    /// <summary>A part that is left out ranks below 0: 1.5 is older than 1.5.0.</summary>
    public static bool IsExpired(string myversion, string minversion) => Version.Parse(myversion) < Version.Parse(minversion);
}
