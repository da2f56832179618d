/*
 * Feeds small sheet declarations to SheetGenerator and checks the diagnostics that come back.
 * Every run has the File source, whose loader names S, beside one or more sources that declare S.
 * Faulty declarations must give a single error with the right rule and line, and a sound one must
 * give nothing.
 */
using Generators.Sheets;
using Microsoft.CodeAnalysis;

namespace Generators.Tests.Sheets;

public sealed class SheetGeneratorTests
{
    private const string File = "namespace TBL.T; [TableFile(typeof(S))] partial class Loader;";

    /// <summary>
    /// The line counts within the sheet text: the namespace put before it has no newline, so only a
    /// \n in the case moves the expected line to 2.
    /// </summary>
    [Theory]
    [InlineData("SHEET001", 1, "[Sheet] class S { [Key] public readonly int A; }")]
    [InlineData("SHEET001", 1, "[Sheet] partial class S : System.EventArgs { [Key] public readonly int A; }")]
    [InlineData("SHEET002", 1, "[Sheet] partial class S { public readonly int A; }")]
    [InlineData("SHEET002", 1, "[Sheet] partial class S { [Key] public readonly int A; [Key] public readonly int B; }")]
    [InlineData("SHEET002", 1, "[Sheet] partial class S { [Key] public readonly int[] A; }")]
    [InlineData("SHEET003", 2, "[Sheet] partial class S { [Key] public readonly int A;\n public int B; }")]
    [InlineData("SHEET004", 2, "[Sheet] partial class S { [Key] public readonly int A;\n public readonly decimal B; }")]
    [InlineData("SHEET004", 2, "[Sheet] partial class S { [Key] public readonly int A;\n public readonly int[][] B; }")]
    [InlineData("SHEET005", 2, "[Sheet] partial class S { [Key] public readonly int A;\n [Length(2)] public readonly int B; }")]
    [InlineData("SHEET006", 2, "[Sheet] partial class S { [Key] public readonly int A; }\n[Sheet] partial class O { [Key] public readonly int B; }")]
    [InlineData("SHEET007", 1, "partial class S { public readonly int A; }")]
    public void AMistakeIsAnErrorOnItsLine(string rule, int line, string sheet)
    {
        var problem = Assert.Single(Run(File, "namespace TBL.T; " + sheet));
        Assert.Equal((rule, DiagnosticSeverity.Error), (problem.Id, problem.Severity));
        // Roslyn counts lines from 0: a field after one \n starts at 1 and is compared as 2.
        Assert.Equal(line, problem.Location.GetLineSpan().StartLinePosition.Line + 1);
    }

    /// <summary>
    /// A public field that is not readonly breaks SHEET003 beside the attribute; here it stands in
    /// the half without [Sheet].
    /// </summary>
    [Fact]
    public void FieldsOfTheOtherHalfAreNoColumns() =>
        Assert.Empty(Run(File, "namespace TBL.T; [Sheet] partial class S { [Key] public readonly int A; }",
            "namespace TBL.T; partial class S { public object? B; }"));

    private static Diagnostic[] Run(params string[] sources) => Compiling.Check(new SheetGenerator(), sources);
}
