using System.Diagnostics;
using System.Diagnostics.CodeAnalysis;
using System.Runtime.CompilerServices;

namespace ZovFramework;

/// <summary>Versions, and small operations on texts and lists.</summary>
public static class CommonTools
{
    static readonly int[] StarScores = [0, 1, 3, 9, 27, 54, 162, 216, 270, 324, 432];

    public static int ChannelID => ChannelConfigs.ChannelID;

    public static string GetGameVersion() => $"{new Xint(SDK_Configs.a)}.{new Xint(SDK_Configs.b)}.{new Xint(SDK_Configs.c)}";

    /// <summary>A part that is left out ranks below 0: 1.5 is older than 1.5.0.</summary>
    public static bool IsExpired(string myversion, string minversion) => Version.Parse(myversion) < Version.Parse(minversion);

    public static string RelativePath(string basepath, string path) => new Uri(basepath).MakeRelativeUri(new(path)).ToString();

    public static List<T> DefList<T>(int Count, T def) => [.. Enumerable.Repeat(def, Count)];

    [return: NotNullIfNotNull(nameof(from))]
    public static string? MaxLength(string? from, int max) => from?.Length > max ? from.Substring(0, max) : from;

    public static string[] SplitMaxLength(string? from, int max) =>
        string.IsNullOrEmpty(from) ? [""] : [.. from.Chunk(max).Select(piece => new string(piece))];

    public static int HeroStarScore(int star) => StarScores.ElementAtOrDefault(star);

    /// <summary>The way to the caller, outermost method first: "Main()->Run()".</summary>
    [MethodImpl(MethodImplOptions.NoInlining)]
    public static string GetStackTraceModelName() => string.Join("->", new StackTrace(skipFrames: 1).GetFrames()
        .TakeWhile(frame => frame.GetILOffset() != StackFrame.OFFSET_UNKNOWN)
        .Select(frame => frame.GetMethod()?.Name ?? "")
        .Where(name => !"ResponseWrite,ResponseWriteError,".Contains(name))
        .Reverse()
        .Select(name => name + "()"));
}
