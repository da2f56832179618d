using Microsoft.CodeAnalysis;
using Microsoft.CodeAnalysis.CSharp;

namespace Generators.Common;

/// <summary>Questions that generators ask of symbols.</summary>
internal static class Symbols
{
    private static readonly SymbolDisplayFormat s_name = SymbolDisplayFormat.FullyQualifiedFormat
        .WithGlobalNamespaceStyle(SymbolDisplayGlobalNamespaceStyle.Omitted).WithMiscellaneousOptions(SymbolDisplayMiscellaneousOptions.None);

    private static readonly SymbolDisplayFormat s_code = SymbolDisplayFormat.FullyQualifiedFormat
        .AddMiscellaneousOptions(SymbolDisplayMiscellaneousOptions.IncludeNullableReferenceTypeModifier);

    /// <summary>The full name with its namespace, without "global::".</summary>
    public static string FullName(this ISymbol symbol) => symbol.ToDisplayString(s_name);

    /// <summary>The name by which generated code can mention the type anywhere.</summary>
    public static string Code(this ITypeSymbol type) => type.ToDisplayString(s_code);

    /// <summary>The name as an identifier: a name that is a word of the language is escaped.</summary>
    public static string Identifier(this ISymbol symbol) =>
        SyntaxFacts.GetKeywordKind(symbol.Name) == SyntaxKind.None ? symbol.Name : "@" + symbol.Name;

    /// <summary>The attribute of this name, as `Namespace.NameAttribute`, generic or not.</summary>
    public static AttributeData? Attribute(this ISymbol symbol, string fullName) => symbol.GetAttributes().FirstOrDefault(
        attribute => attribute.AttributeClass is { } type && $"{type.ContainingNamespace.ToDisplayString()}.{type.Name}" == fullName);

    /// <summary>The type and its base types, from itself upwards.</summary>
    public static IEnumerable<INamedTypeSymbol> Lineage(this INamedTypeSymbol type)
    {
        for (var next = type; next != null; next = next.BaseType) yield return next;
    }
}
