/*
 * Checks that GenericCalls compiles ahead the generic methods that a method calls, by counting
 * what the runtime still compiles when the method first runs.
 */
using System.Runtime;
using System.Runtime.CompilerServices;

namespace Engine.Tests.Frame;

public class GenericCallsTests
{
    [Fact]
    public void Generic_code_is_ready_for_the_types_that_a_method_uses_it_with()
    {
        var method = ((Func<int>)Use).Method;
        // Compiles Use itself, so that the count is left with the list methods it calls.
        RuntimeHelpers.PrepareMethod(method.MethodHandle);
        new GenericCalls([typeof(Mark).Assembly]).Compile(method);

        // Counts this thread only, as others may compile meanwhile.
        var before = JitInfo.GetCompiledMethodCount(currentThread: true);
        var place = Use();
        var compiled = JitInfo.GetCompiledMethodCount(currentThread: true) - before;
        Assert.Equal((2, 0), (place, compiled));
    }

    private static int Use()
    {
        var marks = new List<Mark> { new Mark { Place = 1 } };
        marks.Insert(0, new Mark { Place = 2 });
        marks.RemoveAt(1);
        return marks[0].Place;
    }

    /// <summary>
    /// A private struct, because lists of reference types share code that may be compiled already.
    /// </summary>
    private struct Mark
    {
        public int Place;
    }
}
