/*
 * Checks that code handed to Compiler.CompileAhead needs no compiling at its first call, by
 * comparing the runtime's count of methods compiled on the current thread before and after that
 * call. The nested classes are the code under test.
 */
using System.Runtime;
using System.Runtime.CompilerServices;

namespace Engine.Tests;

public sealed class CompilerTests
{
    static bool constructed;

    [Fact]
    public async Task WhatIsCompiledAheadHasNotRunAndNeedsNoCompilingAtItsFirstCall()
    {
        await Compiler.CompileAhead([typeof(Young)]);
        Assert.False(constructed);
        // Run here so that whatever the static constructor costs falls before the count is taken.
        RuntimeHelpers.RunClassConstructor(typeof(Young).TypeHandle);

        long compiled = JitInfo.GetCompiledMethodCount(currentThread: true);
        new Young().ToString();
        Assert.Equal(compiled, JitInfo.GetCompiledMethodCount(currentThread: true));
    }

    [Fact]
    public async Task GenericCodeIsCompiledAheadForTheValuesThatItIsCalledWith()
    {
        await Compiler.CompileAhead([typeof(Purse)]);

        long compiled = JitInfo.GetCompiledMethodCount(currentThread: true);
        int coins = Purse.Count();
        Assert.Equal(compiled, JitInfo.GetCompiledMethodCount(currentThread: true));
        Assert.Equal(2, coins);
    }

    static class Purse
    {
        public static int Count()
        {
            // Two coins in a queue with room for one make it grow, so its resizing code for this
            // value type must be ready too.
            Queue<Coin> coins = new(capacity: 1);
            coins.Enqueue(default);
            coins.Enqueue(default);
            return coins.Count;
        }

        readonly record struct Coin(int Worth);
    }

    sealed class Young
    {
        static Young() => constructed = true;

        public override string ToString() => "young";
    }
}
