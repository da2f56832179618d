/*
 * Checks WireGenerator in two ways: what it reports and how much it does again after an edit. The
 * theories put one declaration behind Start, run the generator through Compiling.Check and expect
 * either a single error on a given line or nothing at all. The last test drives the generator
 * directly with step tracking on and compares runs before and after a change to one source.
 */
using Generators.Wire;
using Microsoft.CodeAnalysis;
using Microsoft.CodeAnalysis.CSharp;

namespace Generators.Tests.Wire;

public sealed class WireGeneratorTests
{
    /// <summary>
    /// Kept on one line, so that the line numbers of the cases are those of the declaration alone.
    /// </summary>
    private const string Start = "using DB; using ZozivuVIR; using BinaryWriter = ZozivuVIR.BinaryWriter; namespace Declared; ";

    /// <summary>
    /// A class needs a number and a struct must have none: both WIRE02 cases break this, while the
    /// unnumbered struct under WIRE03 fails only for its object field. For a number used twice, the
    /// second declaration bears the error.
    /// </summary>
    [Theory]
    [InlineData("WIRE01", 1, "[Wire(1)] class A { public int B; }")]
    [InlineData("WIRE01", 1, "partial class Outer { [Wire(1)] public partial class A { public int B; } }")]
    [InlineData("WIRE02", 1, "[Wire] public partial class A { public int B; }")]
    [InlineData("WIRE02", 1, "[Wire(1)] public partial struct A { public int B; }")]
    [InlineData("WIRE03", 2, "[Wire(1)] public partial class A { public int B;\n public decimal C; }")]
    [InlineData("WIRE03", 2, "[Wire(1)] public partial class A { public int B;\n public List<List<int>> C; }")]
    [InlineData("WIRE03", 2, "[Wire] public partial struct A { public int B;\n public object C; }")]
    [InlineData("WIRE04", 2, "[Wire(1)] public partial class A;\n[Wire(1)] public partial class B;")]
    [InlineData("WIRE05", 1, "[Wire(1)] public partial class A : t_game { public int B; }")]
    [InlineData("WIRE06", 2, "[Wire(1)] public partial class A : t_game { [Key] public int B;\n [Increase] public string C; }")]
    [InlineData("WIRE06", 2, "[Wire(1)] public partial class A : t_game { [Key] public int B;\n [Stamp] public int C; }")]
    [InlineData("WIRE07", 2, "[Wire(1)] public partial class A {\n [Length(2)] public int B; }")]
    [InlineData("WIRE08", 2, "[Wire(1)] public partial class A {\n public int B = Environment.TickCount + 1; }")]
    [InlineData("WIRE09", 1, "[Wire(1)] public partial class A : EventArgs { public int B; }")]
    [InlineData("WIRE10", 2, "[Wire(1)] public partial class A {\n public readonly int B; }")]
    [InlineData("WIRE11", 2, "[Wire(1)] public partial class A : RecordSet<A> {\n public int B; }")]
    [InlineData("WIRE12", 2, "[Wire(1), Owner(\"guild_uid\")] public partial class A : RecordSet<A> {\n public DB.game.t_exp B; }")]
    public void A_mistake_is_an_error_on_its_line(string rule, int line, string declaration)
    {
        var problem = Assert.Single(Compiling.Check(new WireGenerator(), Start + declaration));
        Assert.Equal((rule, DiagnosticSeverity.Error), (problem.Id, problem.Severity));
        Assert.Equal(line, problem.Location.GetLineSpan().StartLinePosition.Line + 1);
    }

    /// <summary>
    /// Covers what hand-written halves may add: fields that would be errors in the marked half, a
    /// constructor that calls this() though no parameterless one is written, and a WriteColumns of
    /// their own.
    /// </summary>
    [Theory]
    [InlineData("[Wire(1)] public partial class A { public int B; } public partial class A { public object? Cache; public readonly int Here; }")]
    [InlineData("[Wire(1)] public partial class A { public int @event; public string @class; public A? Next = null; } public partial class A { public A(int b) : this() { } }")]
    [InlineData("[Wire(1)] public partial class A { public int B; protected override void WriteColumns(BinaryWriter w) { } }")]
    [InlineData("[Wire(1)] public partial class A : Record { [Key] public DateTime B; [Key] public bool C; } [Wire(2)] public partial class S : RecordSet<S> { public List<A> Rows; }")]
    public void What_is_right_compiles(string declaration) =>
        Assert.Empty(Compiling.Check(new WireGenerator(), Start + declaration));

    [Fact]
    public void An_edit_writes_only_its_own_declaration_anew()
    {
        var compilation = Compiling.Compile([.. Enumerable.Range(1, 5).Select(id => $"{Start}[Wire({id})] public partial class A{id} {{ public int B; }}")]);
        // TrackedOutputSteps is only filled when tracking is switched on here.
        GeneratorDriver driver = CSharpGeneratorDriver.Create([new WireGenerator().AsSourceGenerator()],
            driverOptions: new GeneratorDriverOptions(IncrementalGeneratorOutputKind.None, trackIncrementalGeneratorSteps: true));
        // Drivers are immutable, so the one that remembers this first run has to be kept.
        // CountOfNew drops the driver it gets back, and thus both edits are measured against this
        // same run.
        driver = driver.RunGenerators(compilation);

        var edited = compilation.SyntaxTrees[3];
        var text = edited.ToString();
        // A trailing comment changes the tree but not the declaration, so no output may count as
        // new; renaming the field must renew one of the five.
        Assert.Equal(0, CountOfNew(text + " // unrelated"));
        Assert.Equal(1, CountOfNew(text.Replace("int B", "int C")));

        int CountOfNew(string text)
        {
            var steps = driver.RunGenerators(compilation.ReplaceSyntaxTree(edited, CSharpSyntaxTree.ParseText(text))).GetRunResult().Results[0].TrackedOutputSteps;
            // Outputs that were cached or came out unchanged have other reasons and are left out.
            return steps.SelectMany(step => step.Value).SelectMany(step => step.Outputs).Count(output => output.Reason is IncrementalStepRunReason.Modified or IncrementalStepRunReason.New);
        }
    }
}
