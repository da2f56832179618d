using Microsoft.CodeAnalysis;
using Microsoft.CodeAnalysis.CSharp;

namespace Generators.Tests;

/// <summary>Runs generators over source text as the build does.</summary>
internal static class Compiling
{
    private const string Usings = "global using System; global using System.Collections.Generic; global using System.Linq; global using System.Threading.Tasks;";

    /// <summary>What the generator refuses, and if nothing, then what the compiler says to the code it wrote.</summary>
    public static Diagnostic[] Check(IIncrementalGenerator generator, params string[] sources)
    {
        CSharpGeneratorDriver.Create(generator).RunGeneratorsAndUpdateCompilation(Compile(sources), out var output, out var problems);
        return problems.IsEmpty ? [.. output.GetDiagnostics().Where(problem => problem.Severity == DiagnosticSeverity.Error)] : [.. problems];
    }

    public static CSharpCompilation Compile(params string[] sources)
    {
        var references = ((string)AppContext.GetData("TRUSTED_PLATFORM_ASSEMBLIES")!).Split(Path.PathSeparator)
            .Select(path => MetadataReference.CreateFromFile(path));
        var options = new CSharpCompilationOptions(OutputKind.DynamicallyLinkedLibrary, nullableContextOptions: NullableContextOptions.Enable);
        return CSharpCompilation.Create("Declarations", sources.Prepend(Usings).Select(source => CSharpSyntaxTree.ParseText(source)), references, options);
    }
}
