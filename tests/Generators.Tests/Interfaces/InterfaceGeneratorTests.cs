/*
 * Gives the interface generator faulty declarations and checks the id, severity and line of the
 * one error each must yield, then a sound declaration that must yield none. Compiling.Check
 * returns the generator's own complaints or, if there are none, the compile errors of the result,
 * so the sound case also proves that the written code compiles.
 */
using Generators.Interfaces;
using Microsoft.CodeAnalysis;

namespace Generators.Tests.Interfaces;

public sealed class InterfaceGeneratorTests
{
    private const string Start = "using ZozivuVIR; namespace Declared; ";

    /// <summary>
    /// Where two declarations or parameters clash or one is unfit, the line tells which is blamed:
    /// for a repeated number or name it is the second.
    /// </summary>
    [Theory]
    [InlineData("CALL01", 2, "[Interface(1)] interface A { }\n[Interface(1)] interface B { }")]
    [InlineData("CALL02", 2, "[Interface(1)] interface A { int B();\n int B(int c); }")]
    [InlineData("CALL03", 2, "[Interface(1)] interface A { int B(int c,\n object d); }")]
    [InlineData("CALL03", 1, "[Interface(1)] interface A { int B(out Dictionary<int, int> c); }")]
    [InlineData("CALL04", 1, "[Interface(1)] interface A { void B(); }")]
    [InlineData("CALL04", 1, "[Interface(1)] interface A { string B(); }")]
    [InlineData("CALL05", 1, "[Interface(1)] interface A { [OneWay] int B(); }")]
    [InlineData("CALL05", 1, "[Interface(1)] interface A { [OneWay] void B(out int c); }")]
    [InlineData("CALL06", 1, "[Interface(1)] interface A { int B(ref int c); }")]
    [InlineData("CALL06", 1, "[Interface(1)] interface A { event Action B; }")]
    public void A_mistake_is_an_error_on_its_line(string rule, int line, string declaration)
    {
        var problem = Assert.Single(Compiling.Check(new InterfaceGenerator(), Start + declaration));
        Assert.Equal((rule, DiagnosticSeverity.Error), (problem.Id, problem.Severity));
        Assert.Equal(line, problem.Location.GetLineSpan().StartLinePosition.Line + 1);
    }

    /// <summary>
    /// Only one part carries the attribute. The parameter named after a keyword and the interface
    /// used as its own parameter type must survive into the written code.
    /// </summary>
    [Fact]
    public void An_interface_may_be_split_over_files() => Assert.Empty(Compiling.Check(new InterfaceGenerator(),
        Start + "[Interface(1)] partial interface A { int B(int @event); }", Start + "partial interface A { [OneWay] void C(A other, List<A> all); }"));
}
