using System.Reflection;

namespace Support;

/// <summary>Marks a static method that takes a <see cref="Sitting"/> and gives a game that shows something worth a picture.</summary>
[AttributeUsage(AttributeTargets.Method)]
public sealed class ScreenAttribute(string name) : Attribute
{
    public string Name => name;

    public static SortedDictionary<string, Func<Sitting, Game>> All() => new(typeof(Game).Assembly.GetTypes()
        .SelectMany(type => type.GetMethods(BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic))
        .Where(method => method.IsDefined(typeof(ScreenAttribute)))
        .ToDictionary(method => method.GetCustomAttribute<ScreenAttribute>()!.Name, method => method.CreateDelegate<Func<Sitting, Game>>()));
}

/// <summary>Who sits for a picture, and in front of what window.</summary>
public sealed record Sitting(string Player = "new", string Language = "en", int Width = 540, int Height = 960)
{
    public static readonly Dictionary<string, int> Languages = new()
    {
        ["en"] = 10,
        ["de"] = 15,
        ["fr"] = 14,
        ["it"] = 21,
        ["es"] = 34,
        ["pt"] = 28,
        ["vi"] = 39,
        ["th"] = 36,
        ["ja"] = 22,
        ["ko"] = 23,
        ["zh"] = 40,
        ["zh-Hant"] = 41,
    };

    /// <summary>Whom or what to show, for a screen that has a choice.</summary>
    public string? Subject { get; init; }
    /// <summary>Seconds into what moves, for a screen that can show any moment of it.</summary>
    public float? Moment { get; init; }

    public int LanguageCode => Languages[Language];
}
