using System.Reflection;
using System.Reflection.Emit;
using System.Runtime.CompilerServices;

namespace Engine;

/// <summary>Code is compiled when it first runs, which would cost the first use of anything a frame or two.</summary>
public static class Compiler
{
    const BindingFlags Declared =
        BindingFlags.DeclaredOnly | BindingFlags.Instance | BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic;

    /// <summary>
    /// Compiles the types' code on a thread of its own, and then the generic code that it calls: that is compiled anew for each value type.
    /// None of it runs, not even a static constructor.
    /// </summary>
    public static Task CompileAhead(IEnumerable<Type> types) => Task.Factory.StartNew(() =>
    {
        Queue<MethodBase> waiting = new(types.SelectMany(Methods));
        HashSet<MethodBase> met = [];
        while (waiting.TryDequeue(out var method))
        {
            if (method.ContainsGenericParameters || method.GetMethodBody() is not { } body) continue;
            Compile(method);
            foreach (var called in Calls(method, body.GetILAsByteArray()!).Where(call => NeedsOwnCode(call) || IsTotal(call)).SelectMany(WithOverrides))
                if (met.Add(called)) waiting.Enqueue(called);
        }
    }, TaskCreationOptions.LongRunning);

    static IEnumerable<MethodBase> Methods(Type type) => type.GetMethods(Declared).Concat<MethodBase>(type.GetConstructors(Declared));

    static void Compile(MethodBase method)
    {
        // Some virtual methods are passed over until somebody has asked where they are.
        method.MethodHandle.GetFunctionPointer();
        RuntimeHelpers.PrepareMethod(method.MethodHandle, [.. TypeArguments(method).Select(type => type.TypeHandle)]);
    }

    static Type[] TypeArguments(MethodBase method) => [.. method.DeclaringType!.GenericTypeArguments, .. OwnArguments(method)];

    static Type[] OwnArguments(MethodBase method) => method.IsGenericMethod ? method.GetGenericArguments() : [];

    /// <summary>The vector arithmetic behind sums and searches is left out: there is no end to it.</summary>
    static bool NeedsOwnCode(MethodBase method) =>
        method.DeclaringType is { } owner
        && owner.Namespace is not ("System.Runtime.Intrinsics" or "System.Numerics" or "System.Runtime.CompilerServices")
        && TypeArguments(method) is { Length: > 0 } arguments
        && (arguments.Any(type => type.IsValueType) || owner.Namespace?.StartsWith("System") != true);

    /// <summary>A sum over objects is shared code itself, but calls on what is compiled for its kind of number.</summary>
    static bool IsTotal(MethodBase method) => method.DeclaringType == typeof(Enumerable) && method.Name is "Sum" or "Average" or "Min" or "Max";

    /// <summary>What is made here is called through its interfaces, where no call names it.</summary>
    static IEnumerable<MethodBase> WithOverrides(MethodBase method)
    {
        yield return method;
        if (!method.IsConstructor) yield break;
        foreach (var other in Methods(method.DeclaringType!).Where(other => other.IsVirtual)) yield return other;
    }

    static IEnumerable<MethodBase> Calls(MethodBase method, byte[] code)
    {
        for (int at = 0; at < code.Length;)
        {
            var operation = Operations.ByValue[code[at] == Operations.TwoBytes ? (short)(code[at] << 8 | code[at + 1]) : code[at]];
            at += operation.Size;
            if (operation.OperandType == OperandType.InlineMethod)
            {
                int token = BitConverter.ToInt32(code, at);
                yield return method.Module.ResolveMethod(token, method.DeclaringType!.GenericTypeArguments, OwnArguments(method))!;
            }
            at += operation.OperandType switch
            {
                OperandType.InlineNone => 0,
                OperandType.ShortInlineBrTarget or OperandType.ShortInlineI or OperandType.ShortInlineVar => 1,
                OperandType.InlineVar => 2,
                OperandType.InlineI8 or OperandType.InlineR => 8,
                OperandType.InlineSwitch => 4 + 4 * BitConverter.ToInt32(code, at),
                _ => 4,
            };
        }
    }

    static class Operations
    {
        public const byte TwoBytes = 0xFE;

        public static readonly Dictionary<short, OpCode> ByValue =
            typeof(OpCodes).GetFields().Select(field => (OpCode)field.GetValue(null)!).ToDictionary(operation => operation.Value);
    }
}
