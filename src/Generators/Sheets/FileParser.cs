/*
 * Turns a marked class into a FileModel for SheetGenerator. The sheets come from the attribute's
 * type list, whose order the model keeps. Mistakes are collected rather than thrown, and a model
 * that carries any gets no source of its own.
 */
using Generators.Common;
using Microsoft.CodeAnalysis;
using Microsoft.CodeAnalysis.CSharp.Syntax;

namespace Generators.Sheets;

/// <summary>Reads a class marked <c>[TableFile]</c>: which sheets its file holds, in which order.</summary>
internal static class FileParser
{
    public static FileModel Parse(GeneratorAttributeSyntaxContext context, CancellationToken cancellation)
    {
        var type = (INamedTypeSymbol)context.TargetSymbol;
        var arguments = context.Attributes[0].ConstructorArguments;
        // A null list counts as an empty one, because it has no values to walk through.
        var listed = arguments.Length == 1 && !arguments[0].IsNull ? arguments[0].Values : [];
        var sheets = listed.Select(value => value.Value).OfType<INamedTypeSymbol>().ToArray();

        var place = context.Attributes[0].ApplicationSyntaxReference!.GetSyntax(cancellation).GetLocation();
        var problems = new List<Problem>();
        for (var i = 0; i < sheets.Length; i++)
        {
            // IndexOf finds the first place of a sheet, so in (A, B, A) the last one gives 0 < 2
            // and is reported as a repetition.
            if (!IsSheetBeside(type, sheets[i]) || Array.IndexOf(sheets, sheets[i]) < i)
            {
                problems.Add(Problem.At(SheetRules.Foreign, place, sheets[i].Name));
            }
        }
        if (!((ClassDeclarationSyntax)context.TargetNode).Modifiers.Any(modifier => modifier.ValueText == "partial"))
        {
            problems.Add(Problem.At(SheetRules.Shape, type));
        }
        var names = sheets.Select(sheet => sheet.Name);
        return new FileModel(type.ContainingNamespace.ToDisplayString(), type.Name, new([.. names]), new([.. problems]));
    }

    private static bool IsSheetBeside(INamedTypeSymbol file, INamedTypeSymbol sheet) =>
        SymbolEqualityComparer.Default.Equals(file.ContainingNamespace, sheet.ContainingNamespace)
        && sheet.GetAttributes().Any(attribute => attribute.AttributeClass?.ToDisplayString() == SheetGenerator.SheetAttribute);
}
