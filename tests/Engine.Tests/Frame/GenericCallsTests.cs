using System.Runtime;
using System.Runtime.CompilerServices;

namespace Engine.Tests.Frame;

public class GenericCallsTests
{
    [Fact]
    public void Generic_code_is_ready_for_the_types_that_a_method_uses_it_with()
    {
        var method = ((Func<int>)Use).Method;
        RuntimeHelpers.PrepareMethod(method.MethodHandle);
        new GenericCalls([typeof(Mark).Assembly]).Compile(method);

        var before = JitInfo.GetCompiledMethodCount(currentThread: true);
        Assert.Equal(3, Use());
        Assert.Equal(before, JitInfo.GetCompiledMethodCount(currentThread: true));
    }

    private static int Use()
    {
        var marks = new List<Mark> { new(1) };
        marks.Insert(0, new Mark(2));
        marks.AddRange([new Mark(3)]);
        marks.Reverse();
        return marks[0].Place;
    }

    private readonly record struct Mark(int Place);
}
