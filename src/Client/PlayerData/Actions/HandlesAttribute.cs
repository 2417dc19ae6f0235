using System.Reflection;

namespace ZovGame;

/// <summary>
/// Checks its arguments and changes the document; what it wrote goes up in one upload. A negative result is a refusal that has changed nothing.
/// </summary>
public delegate int ActionHandler(object[] objs);

/// <summary>Makes a static <see cref="ActionHandler"/> in any folder the handler of a kind of action.</summary>
[AttributeUsage(AttributeTargets.Method)]
public sealed class HandlesAttribute(EventEnum kind) : Attribute
{
    public EventEnum Kind => kind;

    public static IReadOnlyDictionary<EventEnum, ActionHandler> All => field ??= typeof(HandlesAttribute).Assembly.GetTypes()
        .SelectMany(type => type.GetMethods(BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic))
        .Where(method => method.IsDefined(typeof(HandlesAttribute)))
        .ToDictionary(method => method.GetCustomAttribute<HandlesAttribute>()!.Kind, method => method.CreateDelegate<ActionHandler>());
}
