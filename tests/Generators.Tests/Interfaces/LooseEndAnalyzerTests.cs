/*
 * Checks the analyzer that looks for declared operations and battle ends which no code uses. The
 * declaration reaches it as an additional text, while the code that may use it is compiled as
 * ordinary source. What it finds must point into the declaration, so the tests compare lines, and
 * for operations the path too.
 */
using System.Collections.Immutable;
using Generators.Interfaces;
using Microsoft.CodeAnalysis;
using Microsoft.CodeAnalysis.Diagnostics;
using Microsoft.CodeAnalysis.Text;

namespace Generators.Tests.Interfaces;

public sealed class LooseEndAnalyzerTests
{
    /// <summary>What the generator writes for the declaration, as far as it matters here.</summary>
    private const string Written = """
        namespace Quay;
        class ShipPrx { public virtual void Sail() { } }
        class ShipDisp_ { public Action? Sail_Callback__; public virtual void Sail() { } }

        """;

    /// <summary>
    /// Calling the proxy, taking its method as a delegate, adding a callback or overriding the
    /// servant's method links an operation. A method that merely shares the name does not. A mark
    /// with For naming this compilation excuses a missing link, and is itself reported as LINK002
    /// once the link exists; without For the mark gives no finding either way.
    /// </summary>
    [Theory]
    [InlineData("class Pier { void Call(ShipPrx ship) => ship.Sail(); }", "", null)]
    [InlineData("class Pier { Action Call(ShipPrx ship) => ship.Sail; }", "", null)]
    [InlineData("class Pier { void Hear(ShipDisp_ ship) => ship.Sail_Callback__ += () => { }; }", "", null)]
    [InlineData("class Pier : ShipDisp_ { public override void Sail() { } }", "", null)]
    [InlineData("", "", "LINK001")]
    [InlineData("class Other { void Sail() => Sail(); }", "", "LINK001")]
    // Whoever stands in for the ship does not call it.
    [InlineData("class Raft : ShipPrx { public override void Sail() => base.Sail(); }", "", "LINK001")]
    [InlineData("", "[Waiting(\"No wind.\", For = \"Declarations\")]", null)]
    [InlineData("", "[Waiting(\"No wind.\")]", null)]
    [InlineData("class Pier { void Call(ShipPrx ship) => ship.Sail(); }", "[Waiting(\"No wind.\")]", null)]
    [InlineData("class Pier { void Call(ShipPrx ship) => ship.Sail(); }", "[Waiting(\"No wind.\", For = \"Declarations\")]", "LINK002")]
    public void AnOperationWithoutAnEndIsToldWhereItIsDeclaredUnlessItWaits(string code, string mark, string? rule)
    {
        var declaration = new Declaration($"namespace Quay;\npartial interface Ship\n{{\n    {mark}\n    void Sail();\n}}");
        // Compiling.Compile names its compilation Declarations, which is the name that For is
        // matched with in the cases above.
        var problems = Compiling.Compile(Written + code).WithAnalyzers([new LooseEndAnalyzer()], new AnalyzerOptions([declaration])).GetAnalyzerDiagnosticsAsync().Result;
        Assert.Equal(rule is null ? [] : [(rule, declaration.Path, 5)], problems.Select(problem => (problem.Id, problem.Location.GetLineSpan().Path, problem.Location.GetLineSpan().StartLinePosition.Line + 1)));
    }

    /// <summary>
    /// Creating a Wreck or testing for it in any of these patterns links it; a null test on the
    /// base does not name it.
    /// </summary>
    [Theory]
    [InlineData("class Pier { object Tell() => new Wreck(); }", true)]
    [InlineData("class Pier { bool Hear(GameEndBase end) => end is Wreck; }", true)]
    [InlineData("class Pier { int Hear(GameEndBase end) => end is Wreck wreck ? 1 : 0; }", true)]
    [InlineData("class Pier { int Hear(GameEndBase end) => end switch { Wreck { Depth: > 3 } => 1, _ => 0 }; }", true)]
    [InlineData("class Pier { bool Hear(GameEndBase end) => end is not null; }", false)]
    public void AnEndOfABattleIsMadeOrLookedFor(string code, bool isLinked)
    {
        const string Ends = "class GameEndBase;\nclass Wreck : GameEndBase\n{\n    public int Depth;\n}\n";
        var declaration = new Declaration("namespace Quay;\n" + Ends);
        var problems = Compiling.Compile("namespace Quay;\n" + Ends + code).WithAnalyzers([new LooseEndAnalyzer()], new AnalyzerOptions([declaration])).GetAnalyzerDiagnosticsAsync().Result;
        Assert.Equal(isLinked ? [] : [("LINK001", 3)], problems.Select(problem => (problem.Id, problem.Location.GetLineSpan().StartLinePosition.Line + 1)));
    }

    private sealed class Declaration(string text) : AdditionalText
    {
        /// <summary>
        /// Comes back as the path of a finding's location, which the test of operations compares.
        /// </summary>
        public override string Path => "Quay/Ship.cs";

        public override SourceText GetText(CancellationToken cancellationToken = default) => SourceText.From(text);
    }
}
