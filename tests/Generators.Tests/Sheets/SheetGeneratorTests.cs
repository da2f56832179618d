using Generators.Sheets;
using Microsoft.CodeAnalysis;
using Microsoft.CodeAnalysis.CSharp;

namespace Generators.Tests.Sheets;

public sealed class SheetGeneratorTests
{
    private const string File = "namespace TBL.T; [TableFile(typeof(S))] partial class Loader;";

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
    [InlineData("SHEET006", 2, "[Sheet] partial class S { [Key] public readonly int A; }\n[Sheet] partial class Other { [Key] public readonly int A; }")]
    [InlineData("SHEET007", 1, "partial class S { public readonly int A; }")]
    public void AMistakeIsAnErrorOnItsLine(string rule, int line, string sheet)
    {
        var problem = Assert.Single(Run(File, "namespace TBL.T; " + sheet));
        Assert.Equal((rule, DiagnosticSeverity.Error), (problem.Id, problem.Severity));
        Assert.Equal(line, problem.Location.GetLineSpan().StartLinePosition.Line + 1);
    }

    [Fact]
    public void FieldsOfTheOtherHalfAreNoColumns() =>
        Assert.Empty(Run(File, "namespace TBL.T; [Sheet] partial class S { [Key] public readonly int A; } partial class S { public object? Cache; }"));

    /// <summary>What the generator refuses, and then what the compiler says to the code it wrote.</summary>
    private static Diagnostic[] Run(params string[] sources)
    {
        var references = ((string)AppContext.GetData("TRUSTED_PLATFORM_ASSEMBLIES")!).Split(Path.PathSeparator)
            .Select(path => MetadataReference.CreateFromFile(path));
        var options = new CSharpCompilationOptions(OutputKind.DynamicallyLinkedLibrary, nullableContextOptions: NullableContextOptions.Enable);
        var compilation = CSharpCompilation.Create("Sheets", sources.Select(source => CSharpSyntaxTree.ParseText(source)), references, options);
        CSharpGeneratorDriver.Create(new SheetGenerator()).RunGeneratorsAndUpdateCompilation(compilation, out var output, out var problems);
        return problems.IsEmpty ? [.. output.GetDiagnostics().Where(problem => problem.Severity == DiagnosticSeverity.Error)] : [.. problems];
    }
}
