/*
 * Builds the ClassModel of a class from its symbol: its members and methods, the headers needed to
 * reopen it, and how templates find it. Parse first turns away classes of no interest and repeated
 * declarations, then collects, and at last drops what was collected if the class cannot be
 * extended. Problems travel inside the model instead of being reported here, so a class that gets
 * no code can still carry its errors.
 */
using Generators.Common;
using Microsoft.CodeAnalysis;
using Microsoft.CodeAnalysis.CSharp;
using Microsoft.CodeAnalysis.CSharp.Syntax;

namespace Generators.Scene;

/// <summary>Finds what templates may name in a class.</summary>
internal static class ClassParser
{
    public static ClassModel? Parse(GeneratorSyntaxContext context, CancellationToken cancel)
    {
        var type = (INamedTypeSymbol)context.SemanticModel.GetDeclaredSymbol(context.Node, cancel)!;
        var isComponent = EngineTypes.Derives(type.BaseType, "Component");
        var isAsset = !isComponent && (EngineTypes.Derives(type.BaseType, "DataAsset") || EngineTypes.Derives(type.BaseType, "StateBehaviour"));
        // Three kinds go on: components, assets, and other types for which Authored finds
        // something. Anything else gives no model.
        if (!isComponent && !isAsset && EngineTypes.Authored(type) == null) return null;
        if (!IsFirstDeclaration(type, context.Node, cancel)) return null;

        var problems = new List<Problem>();
        // A class that declares SetAuthored itself is left to its own code: no members are looked
        // for, and so no problems with them are found.
        var members = type.GetMembers("SetAuthored").IsEmpty ? MemberParser.Parse(type, problems) : [];
        var methods = isComponent ? MethodParser.Parse(type, cancel) : [];
        var headers = Headers(type, cancel);
        if (headers == null)
        {
            // A private class of a test may do without, as long as it asks for nothing.
            var missed = members.Count > 0 && (IsReachable(type) || problems.Count > 0) || !isComponent && !isAsset;
            // A plain class is reported in any case. A component or asset is reported only if it
            // has members and is either reachable or has problems already: a private component
            // with one sound member passes quietly, the same class made public does not.
            if (missed) problems.Add(Problem.At(SceneRules.NotPartial, type));
            // Members and methods are emptied because nothing can be added to the class, but the
            // problems found so far stay.
            members = [];
            methods = [];
        }

        // Templates can make only what can be created by name from outside, so abstract and
        // generic classes, structs and hidden classes get no name here.
        var isListed = IsReachable(type) && !type.IsAbstract && type.Arity == 0 && type.TypeKind == TypeKind.Class;
        var space = type.ContainingNamespace.IsGlobalNamespace ? "" : type.ContainingNamespace.ToDisplayString();
        return new ClassModel(
            space, new EquatableArray<string>(headers ?? []), type.Name + TypeParameters(type), isListed ? MetadataName(type) : null,
            ModifierOf(type, isComponent || isAsset), isComponent, new([.. members]), new([.. methods]), new([.. problems]));
    }

    /// <summary>The other declarations of a partial class find the same, so that one of them speaks for all.</summary>
    private static bool IsFirstDeclaration(INamedTypeSymbol type, SyntaxNode node, CancellationToken cancel)
    {
        // Only declarations with a base list or attributes compete, and the first of them wins.
        // Without this, a class split over two such declarations would be written twice.
        foreach (var reference in type.DeclaringSyntaxReferences)
            if (reference.GetSyntax(cancel) is TypeDeclarationSyntax declaration && (declaration.BaseList != null || declaration.AttributeLists.Count > 0))
                return declaration == node;
        return false;
    }

    /// <summary>Null when the class or one around it is not partial.</summary>
    private static string[]? Headers(INamedTypeSymbol type, CancellationToken cancel)
    {
        var headers = new List<string>();
        for (var at = type; at != null; at = at.ContainingType)
        {
            // One declaration is enough to look at, since C# demands the modifier on every part of
            // a partial type.
            var declaration = (TypeDeclarationSyntax)at.DeclaringSyntaxReferences[0].GetSyntax(cancel);
            if (!declaration.Modifiers.Any(SyntaxKind.PartialKeyword)) return null;
            // A record names its kind in a second keyword, so `record struct` must be put together
            // from both; a bare `record` has no second one and falls to the other branch.
            var keyword = declaration is RecordDeclarationSyntax { ClassOrStructKeyword.Text: { Length: > 0 } kind } ? "record " + kind : declaration.Keyword.Text;
            // The walk goes from the class outwards, so each header is put in front and the class
            // itself ends up last.
            headers.Insert(0, $"{keyword} {at.Name}{TypeParameters(at)}");
        }
        return [.. headers];
    }

    private static string TypeParameters(INamedTypeSymbol type) =>
        type.Arity == 0 ? "" : $"<{string.Join(",", type.TypeParameters.Select(parameter => parameter.Name))}>";

    private static string ModifierOf(INamedTypeSymbol type, bool isEngineObject)
    {
        // A parent that has the members already makes this an override, as does any engine object.
        // Only the topmost plain class introduces them.
        if (isEngineObject || type.BaseType is { } parent && EngineTypes.Authored(parent) != null) return "override";
        // C# allows no new virtual members in sealed classes or structs, so these get no modifier.
        return type.IsSealed || type.IsValueType ? "" : "virtual";
    }

    private static bool IsReachable(INamedTypeSymbol type)
    {
        // One private, protected or file-local type on the way out hides everything inside it;
        // internal is visible enough.
        for (var at = type; at != null; at = at.ContainingType)
            if (at.DeclaredAccessibility is Accessibility.Private or Accessibility.Protected || at.IsFileLocal) return false;
        return true;
    }

    private static string MetadataName(INamedTypeSymbol type)
    {
        // Nested types are joined with a plus sign, as in reflection: Inner within Outer in
        // namespace Game becomes Game.Outer+Inner. The namespace is added once, at the outermost
        // type.
        if (type.ContainingType != null) return $"{MetadataName(type.ContainingType)}+{type.MetadataName}";
        return type.ContainingNamespace.IsGlobalNamespace ? type.MetadataName : $"{type.ContainingNamespace.ToDisplayString()}.{type.MetadataName}";
    }
}
