/*
 * Connects the parsers to the writers for three attributes. Sheets and files are parsed into
 * models, and each model yields either its problems or one source file. Catalogues carry no
 * problems; each is written from its own name and the collected models of the table files.
 */
using Generators.Common;
using Microsoft.CodeAnalysis;

namespace Generators.Sheets;

/// <summary>Writes the code that every table file and every sheet repeats.</summary>
[Generator]
public sealed class SheetGenerator : IIncrementalGenerator
{
    /// <summary>
    /// FileParser compares against this name too, to tell whether a listed class is a sheet.
    /// </summary>
    internal const string SheetAttribute = "TBL.SheetAttribute";

    public void Initialize(IncrementalGeneratorInitializationContext context)
    {
        var sheets = context.SyntaxProvider.ForAttributeWithMetadataName(SheetAttribute, (_, _) => true, SheetParser.Parse);
        var files = context.SyntaxProvider.ForAttributeWithMetadataName("TBL.TableFileAttribute", (_, _) => true, FileParser.Parse);
        var catalogues = context.SyntaxProvider.ForAttributeWithMetadataName("TBL.TableCatalogueAttribute", (_, _) => true,
            (catalogue, _) => (Namespace: catalogue.TargetSymbol.ContainingNamespace.ToDisplayString(), catalogue.TargetSymbol.Name));

        context.RegisterSourceOutput(sheets, (output, sheet) =>
        {
            if (!Report(output, sheet.Problems)) output.AddSource($"{sheet.Namespace}.{sheet.Name}.g.cs", SheetWriter.Write(sheet));
        });
        context.RegisterSourceOutput(files, (output, file) =>
        {
            if (!Report(output, file.Problems)) output.AddSource($"{file.Namespace}.{file.Name}.g.cs", FileWriter.Write(file));
        });
        // Collect joins the file models into one array, so a change to one of them writes each
        // catalogue anew.
        context.RegisterSourceOutput(catalogues.Combine(files.Collect()), (output, pair) =>
        {
            var ((@namespace, name), listed) = pair;
            output.AddSource($"{@namespace}.{name}.g.cs", FileWriter.WriteCatalogue(@namespace, name, listed));
        });
    }

    /// <summary>
    /// True tells the caller to add no source, so a faulty class shows its own errors and not those
    /// of code generated from it.
    /// </summary>
    private static bool Report(SourceProductionContext output, EquatableArray<Problem> problems)
    {
        foreach (var problem in problems) output.ReportDiagnostic(problem.ToDiagnostic());
        return problems.Count > 0;
    }
}
