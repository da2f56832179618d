using Generators.Common;
using Microsoft.CodeAnalysis;

namespace Generators.Scene;

/// <summary>
/// Finds the authored fields: public fields, public properties that keep their value in a field of their own, and whatever is marked.
/// </summary>
internal static class MemberParser
{
    public static List<MemberModel> Parse(INamedTypeSymbol type, List<Problem> problems)
    {
        var found = new List<(ISymbol Symbol, ITypeSymbol Type, string? ShortName)>();
        foreach (var member in type.GetMembers())
        {
            if (member.IsStatic || member.IsImplicitlyDeclared || TypeOf(member) is not { } valueType) continue;
            if (EngineTypes.Authored(member) is { } mark)
            {
                if (IsWritable(member, valueType) && (EngineTypes.IsAuthored(valueType) || IsAsset(valueType)))
                    found.Add((member, valueType, mark.ConstructorArguments.FirstOrDefault().Value as string));
                else
                    problems.Add(Problem.At(SceneRules.NoText, member));
            }
            else if (member.DeclaredAccessibility == Accessibility.Public && EngineTypes.IsAuthored(valueType) && IsWritable(member, valueType))
            {
                if (member is IFieldSymbol || HasHiddenField(type, member)) found.Add((member, valueType, null));
                // Without the setter's doings: nobody sees the object yet.
                else if (FieldBehind(type, member.Name, valueType) is { } field) found.Add((field, field.Type, member.Name));
            }
        }

        // A field's own name always means that field; short names take what is left.
        var taken = new HashSet<string>(found.Select(member => member.Symbol.Name));
        return [.. found.Select(member => new MemberModel(
            member.Symbol.Name, new([.. Labels(member.Symbol.Name, member.ShortName, taken)]), member.Symbol is IPropertySymbol, CopyOf(member.Symbol, member.Type), IsNeeded(member.Type)))];
    }

    private static IEnumerable<string> Labels(string name, string? shortName, HashSet<string> taken)
    {
        yield return name;
        if (shortName != null && taken.Add(shortName)) yield return shortName;
        var bare = LowerFirst(name.TrimStart('_'));
        if (bare.Length > 0 && taken.Add(bare)) yield return bare;
    }

    private static string LowerFirst(string name) => name.Length == 0 ? "" : char.ToLowerInvariant(name[0]) + name.Substring(1);

    private static ITypeSymbol? TypeOf(ISymbol member) => member switch
    {
        IFieldSymbol field => field.Type,
        IPropertySymbol { IsIndexer: false, IsOverride: false, GetMethod: not null } property => property.Type,
        _ => null,
    };

    /// <summary>A property with a private setter is for others to read; only a mark opens it to templates.</summary>
    private static bool IsWritable(ISymbol member, ITypeSymbol type) => EngineTypes.IsCallbackList(type) || member switch
    {
        IFieldSymbol field => !field.IsReadOnly && !field.IsConst,
        IPropertySymbol { SetMethod: { IsInitOnly: false } setter } => setter.DeclaredAccessibility == Accessibility.Public || EngineTypes.Authored(member) != null,
        _ => false,
    };

    private static bool HasHiddenField(INamedTypeSymbol type, ISymbol property) =>
        type.GetMembers().OfType<IFieldSymbol>().Any(field => SymbolEqualityComparer.Default.Equals(field.AssociatedSymbol, property));

    /// <summary>The field "_size" of the property "Size", unless it is marked itself.</summary>
    private static IFieldSymbol? FieldBehind(INamedTypeSymbol type, string property, ITypeSymbol valueType) =>
        type.GetMembers("_" + LowerFirst(property)).OfType<IFieldSymbol>().FirstOrDefault(field =>
            !field.IsStatic && !field.IsReadOnly && EngineTypes.Authored(field) == null && SymbolEqualityComparer.Default.Equals(field.Type, valueType));

    /// <summary>Other classes and interfaces stand for assets and components.</summary>
    private static bool IsAsset(ITypeSymbol type) =>
        type.TypeKind is TypeKind.Class or TypeKind.Interface or TypeKind.TypeParameter && type.SpecialType != SpecialType.System_Object || EngineTypes.Item(type) is { } item && IsAsset(item);

    /// <summary>A link to an object or component that is not declared as one that may be missing.</summary>
    private static bool IsNeeded(ITypeSymbol type) =>
        type.NullableAnnotation == NullableAnnotation.NotAnnotated && (EngineTypes.Derives(type, "Component") || EngineTypes.Derives(type, "SceneObject"));

    private static CopyKind CopyOf(ISymbol member, ITypeSymbol type)
    {
        if (EngineTypes.IsPlainValue(type)) return CopyKind.Assigned;
        if (EngineTypes.IsCallbackList(type) && member is IFieldSymbol { IsReadOnly: true } or IPropertySymbol { SetMethod: null }) return CopyKind.Filled;
        return EngineTypes.IsEngineObject(type) ? CopyKind.Reference : CopyKind.Value;
    }
}
