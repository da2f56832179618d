/*
 * Wraps a snippet of C# into an in-memory library compilation, nullable checks on, that references
 * the assemblies on the running test process's own platform list.
 */
using Microsoft.CodeAnalysis;
using Microsoft.CodeAnalysis.CSharp;

namespace Generators.Tests.Scene;

/// <summary>Compiles small pieces of code against the engine.</summary>
internal static class EngineCode
{
    private static readonly MetadataReference[] s_references =
        [.. ((string)AppContext.GetData("TRUSTED_PLATFORM_ASSEMBLIES")!).Split(Path.PathSeparator).Select(path => MetadataReference.CreateFromFile(path))];

    public static Compilation Compile(string code)
    {
        var options = new CSharpCompilationOptions(OutputKind.DynamicallyLinkedLibrary, nullableContextOptions: NullableContextOptions.Enable);
        var source = "using System; using System.Collections; using System.Collections.Generic; using System.Threading.Tasks; using Engine;\n" + code;
        return CSharpCompilation.Create("Pieces", [CSharpSyntaxTree.ParseText(source)], s_references, options);
    }
}
