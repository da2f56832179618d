using System.Collections.Generic;
using System.Collections.Immutable;
using System.Linq;
using Microsoft.CodeAnalysis;
using Microsoft.CodeAnalysis.Diagnostics;

namespace Generators.Habits;

/// <summary>
/// Refuses static fields that can change: what a feature knows belongs to the character in play and must not reach the next one.
/// The .editorconfig says where this holds.
/// </summary>
[DiagnosticAnalyzer(LanguageNames.CSharp)]
public sealed class OutlivingStateAnalyzer : DiagnosticAnalyzer
{
    internal static readonly DiagnosticDescriptor Rule = new(
        "LIFE001", "State that outlives its character", "{0} outlives the character in play: keep it in a class that InPlay.Of<T>() gives", "Habits",
        DiagnosticSeverity.Error, isEnabledByDefault: true);

    public override ImmutableArray<DiagnosticDescriptor> SupportedDiagnostics => [Rule];

    public override void Initialize(AnalysisContext context)
    {
        context.ConfigureGeneratedCodeAnalysis(GeneratedCodeAnalysisFlags.None);
        context.EnableConcurrentExecution();
        context.RegisterSymbolAction(Check, SymbolKind.NamedType);
    }

    private static void Check(SymbolAnalysisContext context)
    {
        foreach (var field in ((INamedTypeSymbol)context.Symbol).GetMembers().OfType<IFieldSymbol>())
        {
            if (!field.IsStatic || field.IsConst || field.IsReadOnly && !CanChange(field.Type, [])) continue;
            // The field of a property has no place of its own.
            var declared = field.AssociatedSymbol ?? field;
            if (declared.IsImplicitlyDeclared) continue;
            context.ReportDiagnostic(Diagnostic.Create(Rule, declared.Locations[0], declared.Name));
        }
    }

    /// <summary>Collections can, and objects with a field that can. Arrays serve as tables.</summary>
    private static bool CanChange(ITypeSymbol type, HashSet<ITypeSymbol> seen)
    {
        if (type.TypeKind != TypeKind.Class || type.SpecialType != SpecialType.None || !seen.Add(type)) return false;
        if (type.ContainingNamespace.ToDisplayString() is "System.Collections.Generic" or "System.Collections.Concurrent") return true;
        return type.DeclaringSyntaxReferences.Length > 0
            && (type.GetMembers().OfType<IFieldSymbol>().Any(field => !field.IsStatic && !field.IsConst && (!field.IsReadOnly || CanChange(field.Type, seen)))
                || type.BaseType is { } parent && CanChange(parent, seen));
    }
}
