/*
 * Connects the parser to three outputs: the generated half of each marked type, one catalogue of
 * the classes, and errors for class ids used twice. WireParser.Parse handles each type alone; the
 * catalogue and the id check need all classes at once, so they work on collected results.
 * Structures have no WireClass and take part in the first output alone.
 */
using System.Collections.Immutable;
using Generators.Common;
using Microsoft.CodeAnalysis;
using Microsoft.CodeAnalysis.CSharp.Syntax;

namespace Generators.Wire;

/// <summary>Writes the repeated half of everything marked <c>[Wire]</c>, and the catalogue of the classes among it.</summary>
[Generator]
public sealed class WireGenerator : IIncrementalGenerator
{
    public void Initialize(IncrementalGeneratorInitializationContext context)
    {
        var declarations = context.SyntaxProvider.ForAttributeWithMetadataName($"{WireType.Core}.WireAttribute",
            static (node, _) => node is TypeDeclarationSyntax, WireParser.Parse);
        var classes = declarations.Where(declaration => declaration.Class != null);

        context.RegisterSourceOutput(declarations.Select((declaration, _) => declaration.File), static (output, file) => file.AddTo(output));
        // WireClass compares by value, so an edit that leaves ids and class names as they were
        // does not have the catalogue written again.
        context.RegisterSourceOutput(classes.Select((declaration, _) => declaration.Class!).Collect(), AddCatalogue);
        context.RegisterSourceOutput(classes.Collect(), RefuseSameIds);
    }

    private static void AddCatalogue(SourceProductionContext context, ImmutableArray<WireClass> classes)
    {
        if (classes.Length > 0) context.AddSource("ClassCatalogue.g.cs", CatalogueCode.Write(classes));
    }

    private static void RefuseSameIds(SourceProductionContext context, ImmutableArray<WireDeclaration> classes)
    {
        // Of ids 7, 7 and 9, the second 7 is reported; the first of each group passes.
        foreach (var repeated in classes.GroupBy(declaration => declaration.Class!.Id).SelectMany(group => group.Skip(1)))
        {
            context.ReportDiagnostic((repeated.Place with { Rule = WireRules.SameId }).ToDiagnostic());
        }
    }
}
