namespace Shared;

/// <summary>The keys on which client and server agree.</summary>
public static class ScramblingKeys
{
    public static readonly int[] KeyTable = [83, 96, 107, 109, 104, 96, 69, 94, 113, 36, 92, 100, 102, 32, 102, 86, 99, 99, 97];
    public const string DigestKey = "g";
}
