// Nothing in the game calls these.

using System.Diagnostics;
using System.Diagnostics.CodeAnalysis;
using System.Runtime.CompilerServices;

namespace ZovFramework;

public static partial class CommonTools
{
    /// <summary>
    /// The index is the star, so four stars score 27 and ten score 432.
    /// </summary>
    static readonly int[] StarScores = [0, 1, 3, 9, 27, 54, 162, 216, 270, 324, 432];

    public static int ChannelID => ChannelConfigs.ChannelID;

    public static string RelativePath(string basepath, string path) => new Uri(basepath).MakeRelativeUri(new(path)).ToString();

    /// <summary>
    /// If T is a class, all places hold the same object, and a change through one shows in the
    /// others.
    /// </summary>
    public static List<T> DefList<T>(int Count, T def) => [.. Enumerable.Repeat(def, Count)];

    /// <summary>
    /// A null has no length to compare, so it falls through and comes back as null.
    /// </summary>
    [return: NotNullIfNotNull(nameof(from))]
    public static string? MaxLength(string? from, int max) => from?.Length > max ? from.Substring(0, max) : from;

    /// <summary>
    /// Null or empty still gives one empty piece; "abcde" by 2 gives "ab", "cd", "e".
    /// </summary>
    public static string[] SplitMaxLength(string? from, int max) =>
        string.IsNullOrEmpty(from) ? [""] : [.. from.Chunk(max).Select(piece => new string(piece))];

    /// <summary>
    /// A star outside the table, negative ones included, scores 0.
    /// </summary>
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
