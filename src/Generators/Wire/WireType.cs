/*
 * Works out from a type symbol how it travels. Of takes off a list or a one-dimensional array, and
 * Measure finds form, byte size and alignment of what remains. Measure and MeasureFields call each
 * other, since a struct is a block only if its fields are. Alignment serves that check alone and
 * is dropped from the result.
 */
using Generators.Common;
using Microsoft.CodeAnalysis;

namespace Generators.Wire;

/// <summary>The wire form of a type, with the bytes that a single value takes when their number is fixed, else 0.</summary>
internal sealed record WireType(WireForm Form, WireShape Shape, int Size, ITypeSymbol Element, ITypeSymbol Type)
{
    /// <summary>
    /// Namespace put before the attribute and class names looked up here; it must match their
    /// declarations, or marked types are not recognised.
    /// </summary>
    public const string Core = "ZozivuVIR";

    /// <summary>
    /// A list is known by its name and single type argument, whatever its namespace. Only the outer
    /// layer comes off: int[][] has the element int[], which Measure gives WireForm.None.
    /// </summary>
    public static WireType Of(ITypeSymbol type) => type switch
    {
        IArrayTypeSymbol { Rank: 1 } array => OfElement(array.ElementType, WireShape.Array, type),
        INamedTypeSymbol { Name: "List", TypeArguments.Length: 1 } list => OfElement(list.TypeArguments[0], WireShape.List, type),
        _ => OfElement(type, WireShape.Single, type),
    };

    /// <summary>The name of the type in generated code; a remote interface stands for its proxy.</summary>
    public string Code => (Shape switch
    {
        WireShape.List => $"List<{ElementCode}>",
        WireShape.Array => ElementCode + "[]",
        _ => ElementCode,
    }) + (Type is { IsReferenceType: true, NullableAnnotation: NullableAnnotation.Annotated } ? "?" : "");

    /// <summary>
    /// A single value loses its nullable mark here because Code adds the question mark itself.
    /// Elements keep theirs.
    /// </summary>
    public string ElementCode => (Shape == WireShape.Single ? Element.WithNullableAnnotation(NullableAnnotation.None) : Element).Code()
        + (Form == WireForm.Proxy ? "Prx" : "");

    /// <summary>
    /// Size alone cannot answer this: a list of int also carries 4, the size of one element.
    /// </summary>
    public bool IsFixed => Shape == WireShape.Single && Form is WireForm.Block or WireForm.Flag or WireForm.Date && Shape == WireShape.Single;

    /// <summary>Whether it is a class that travels: marked for the wire, or derived from such a class.</summary>
    public static bool IsObject(ITypeSymbol type) => type is INamedTypeSymbol { TypeKind: TypeKind.Class } named
        && named.Lineage().Any(ancestor => ancestor.Attribute($"{Core}.WireAttribute") != null || ancestor.FullName() == $"{Core}.Class");

    /// <summary>The public fields of the half that carries the attribute.</summary>
    public static IEnumerable<IFieldSymbol> Columns(INamedTypeSymbol type)
    {
        // The syntax climbs from the attribute over its bracketed list to the type declaration.
        // Without the attribute, half is null and the fields of all partial halves count.
        var mark = type.Attribute($"{Core}.WireAttribute")?.ApplicationSyntaxReference;
        var half = mark?.GetSyntax().Parent?.Parent;
        // Backing fields of auto-properties drop out as implicitly declared. The tree is compared
        // too, since spans in different source files can overlap.
        return type.GetMembers().OfType<IFieldSymbol>().Where(field =>
            field is { DeclaredAccessibility: Accessibility.Public, IsStatic: false, IsConst: false, IsImplicitlyDeclared: false }
            && (half == null || field.Locations[0] is { SourceTree: { } tree } place && tree == half.SyntaxTree && half.Span.Contains(place.SourceSpan)));
    }

    private static WireType OfElement(ITypeSymbol element, WireShape shape, ITypeSymbol type)
    {
        var (form, size, _) = Measure(element);
        return new WireType(form, shape, size, element, type);
    }

    private static (WireForm Form, int Size, int Alignment) Measure(ITypeSymbol type)
    {
        // An enum has no special type of its own, so its underlying number is measured: one over
        // byte takes 1.
        if (type is INamedTypeSymbol { EnumUnderlyingType: { } width }) type = width;
        var size = type.SpecialType switch
        {
            SpecialType.System_Byte or SpecialType.System_SByte => 1,
            SpecialType.System_Int16 or SpecialType.System_UInt16 => 2,
            SpecialType.System_Int32 or SpecialType.System_UInt32 or SpecialType.System_Single => 4,
            SpecialType.System_Int64 or SpecialType.System_UInt64 or SpecialType.System_Double => 8,
            _ => 0,
        };
        if (size > 0) return (WireForm.Block, size, size);
        if (type.SpecialType == SpecialType.System_Boolean) return (WireForm.Flag, 1, 1);
        if (type.SpecialType == SpecialType.System_DateTime) return (WireForm.Date, 8, 8);
        if (type.SpecialType == SpecialType.System_String) return (WireForm.Text, 0, 0);
        if (IsObject(type)) return (WireForm.Object, 0, 0);
        if (type.TypeKind == TypeKind.Interface && type.Attribute($"{Core}.InterfaceAttribute") != null) return (WireForm.Proxy, 0, 0);
        // An identifier takes form, size and alignment from the type argument of its attribute.
        if (type.Attribute($"{Core}.IdentifierAttribute") is { } identifier) return Measure(identifier.AttributeClass!.TypeArguments[0]);
        if (type is INamedTypeSymbol { TypeKind: TypeKind.Struct } structure && type.Attribute($"{Core}.WireAttribute") != null) return MeasureFields(structure);
        // Vectors align to 4, the size of their float parts, not to their whole size.
        return type.FullName() switch
        {
            "System.TimeSpan" => (WireForm.Block, 8, 8),
            "System.Numerics.Vector2" => (WireForm.Block, 8, 4),
            "System.Numerics.Vector3" => (WireForm.Block, 12, 4),
            "System.Numerics.Vector4" or "System.Numerics.Quaternion" or "Maths.Color" => (WireForm.Block, 16, 4),
            _ => (WireForm.None, 0, 0),
        };
    }

    /// <summary>A structure without gaps whose fields all lie in memory as they travel does so itself.</summary>
    private static (WireForm Form, int Size, int Alignment) MeasureFields(INamedTypeSymbol structure)
    {
        int size = 0, alignment = 1;
        foreach (var field in Columns(structure))
        {
            var (form, width, step) = Measure(field.Type);
            // A field that would need padding before it rules out a block: byte then int gives 1 %
            // 4 = 1. So does a flag or a date, whose form is not Block.
            if (form != WireForm.Block || size % step != 0) return (WireForm.Fields, 0, 0);
            size += width;
            alignment = Math.Max(alignment, step);
        }
        // Padding at the end counts as well: int then byte gives 5 % 4 = 1, so Fields. Vector3
        // then float gives 16 with alignment 4, a Block. A struct without columns stays Fields.
        return size > 0 && size % alignment == 0 ? (WireForm.Block, size, alignment) : (WireForm.Fields, 0, 0);
    }
}
