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
        RuntimeHelpers.RunClassConstructor(typeof(Young).TypeHandle);

        long compiled = JitInfo.GetCompiledMethodCount(currentThread: true);
        new Young().ToString();
        Assert.Equal(compiled, JitInfo.GetCompiledMethodCount(currentThread: true));
    }

    sealed class Young
    {
        static Young() => constructed = true;

        public override string ToString() => "young";
    }
}
