using System.Reflection;
using System.Runtime.CompilerServices;

namespace Engine;

/// <summary>Code is compiled when it first runs, which would cost the first use of anything a frame or two.</summary>
public static class Compiler
{
    const BindingFlags Declared =
        BindingFlags.DeclaredOnly | BindingFlags.Instance | BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic;

    /// <summary>Compiles all that is not generic on a thread of its own. None of it runs, not even a static constructor.</summary>
    public static Task CompileAhead(IEnumerable<Type> types) => Task.Factory.StartNew(() =>
    {
        foreach (var method in types.SelectMany(type => type.GetMethods(Declared).Concat<MethodBase>(type.GetConstructors(Declared))))
            if (!method.ContainsGenericParameters && method.GetMethodBody() != null) Compile(method);
    }, TaskCreationOptions.LongRunning);

    static void Compile(MethodBase method)
    {
        // Some virtual methods are passed over until somebody has asked where they are.
        method.MethodHandle.GetFunctionPointer();
        RuntimeHelpers.PrepareMethod(method.MethodHandle);
    }
}
