/*
 * Answers questions about types by comparing names, for the analyzer and the parsers of members
 * and methods. Derives and Authored rest on Is, which knows names directly in the Engine
 * namespace, while IsPlainValue adds a fixed list of value types. IsAuthored joins these answers
 * and looks into arrays and lists through Item. Nothing is stored between calls except that list.
 */
using Microsoft.CodeAnalysis;

namespace Generators.Scene;

/// <summary>Tells the engine's own types apart by name, so that no reference to the engine is needed.</summary>
internal static class EngineTypes
{
    /// <summary>
    /// Compared with the namespace plus the type's own name, and only for types without type
    /// parameters.
    /// </summary>
    private static readonly HashSet<string> s_values =
    [
        "System.Numerics.Vector2", "System.Numerics.Vector3", "System.Numerics.Vector4", "System.Numerics.Quaternion",
        "System.Drawing.RectangleF", "Maths.Color", "Maths.Curve", "Maths.Gradient", "Maths.Bounds",
        "Engine.UI.Padding", "Engine.Varying", "Engine.Burst",
    ];

    /// <summary>
    /// Starts with the type itself, so EngineObject counts as derived from EngineObject. Null gives
    /// false, and implemented interfaces are not looked at.
    /// </summary>
    public static bool Derives(ITypeSymbol? type, string engineClass)
    {
        for (; type != null; type = type.BaseType)
            if (Is(type, engineClass)) return true;
        return false;
    }

    public static bool IsEngineObject(ITypeSymbol? type) => Derives(type, "EngineObject");

    public static bool IsCallbackList(ITypeSymbol type) => Derives(type, "CallbackList");

    public static AttributeData? Authored(ISymbol symbol)
    {
        foreach (var attribute in symbol.GetAttributes())
            if (attribute.AttributeClass is { } type && Is(type, "AuthoredAttribute")) return attribute;
        return null;
    }

    /// <summary>Numbers, texts, vectors and the like, which nobody can change behind its owner's back.</summary>
    public static bool IsPlainValue(ITypeSymbol type) =>
        type.SpecialType is SpecialType.System_String or SpecialType.System_Boolean or (>= SpecialType.System_SByte and <= SpecialType.System_UInt64)
            or SpecialType.System_Single or SpecialType.System_Double
        || type.TypeKind == TypeKind.Enum
        || Bare(type) is { } bare && IsPlainValue(bare)
        || type is INamedTypeSymbol { Arity: 0, ContainingNamespace: { } space } && s_values.Contains($"{space.ToDisplayString()}.{type.Name}");

    /// <summary>Whether public members of this type belong to templates without being marked.</summary>
    public static bool IsAuthored(ITypeSymbol type) =>
        IsPlainValue(type) || IsEngineObject(type) || IsCallbackList(type) || Authored(type) != null || Item(type) is { } item && IsAuthored(item);

    /// <summary>The type of an array's or list's items.</summary>
    public static ITypeSymbol? Item(ITypeSymbol type) => type switch
    {
        IArrayTypeSymbol { Rank: 1 } array => array.ElementType,
        INamedTypeSymbol { Name: "List", Arity: 1 } list when list.ContainingNamespace.ToDisplayString() == "System.Collections.Generic" => list.TypeArguments[0],
        _ => null,
    };

    /// <summary>
    /// Turns int? into int, so that IsPlainValue judges a nullable by what it wraps; other types
    /// give null.
    /// </summary>
    private static ITypeSymbol? Bare(ITypeSymbol type) =>
        type is INamedTypeSymbol { OriginalDefinition.SpecialType: SpecialType.System_Nullable_T } nullable ? nullable.TypeArguments[0] : null;

    /// <summary>
    /// Engine must sit directly in the global namespace: Engine.Component matches,
    /// Game.Engine.Component does not.
    /// </summary>
    private static bool Is(ITypeSymbol type, string name) =>
        type.Name == name && type.ContainingNamespace is { Name: "Engine", ContainingNamespace.IsGlobalNamespace: true };
}
