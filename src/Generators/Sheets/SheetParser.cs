/*
 * Turns a marked class into a SheetModel with its columns and problems. Parse checks the class
 * itself, then picks the fields that are columns, and ParseColumn classifies each of them and adds
 * what is wrong with it. Checking goes on after a mistake, so one run can report several.
 * SheetGenerator writes source only for a model without problems.
 */
using Generators.Common;
using Microsoft.CodeAnalysis;
using Microsoft.CodeAnalysis.CSharp;
using Microsoft.CodeAnalysis.CSharp.Syntax;

namespace Generators.Sheets;

/// <summary>Reads a class marked <c>[Sheet]</c> and finds the mistakes in it.</summary>
internal static class SheetParser
{
    public static SheetModel Parse(GeneratorAttributeSyntaxContext context, CancellationToken cancellation)
    {
        var type = (INamedTypeSymbol)context.TargetSymbol;
        var declaration = (ClassDeclarationSyntax)context.TargetNode;
        var problems = new List<Problem>();
        if (!IsWellFormed(type, declaration)) problems.Add(Problem.At(SheetRules.Shape, type));
        if (!IsListed(type)) problems.Add(Problem.At(SheetRules.Unlisted, type));

        // Without an argument the value is null and the class's own fields are read. With one, as
        // in Sheet(typeof(Other)), the columns and the key come from Other.
        var like = context.Attributes[0].ConstructorArguments.FirstOrDefault().Value as INamedTypeSymbol;
        // ToArray matters: ParseColumn adds problems while the query runs, and the two passes over
        // the columns below would otherwise add them again.
        var columns = Fields(like ?? type, cancellation).Select(field => ParseColumn(field, problems)).ToArray();
        // Exactly one field must be the key, and it must hold a single value: no key, two keys or
        // a key array are all refused.
        if (columns.Count(column => column.IsKey) != 1 || columns.Any(column => column is { IsKey: true, IsArray: true }))
        {
            problems.Add(Problem.At(SheetRules.Key, type));
        }
        return new SheetModel(type.ContainingNamespace.ToDisplayString(), type.Name,
            like?.ToDisplayString(SymbolDisplayFormat.FullyQualifiedFormat), new(columns), new([.. problems]));
    }

    /// <summary>The public fields of the half that is marked; those of other halves are caches, not columns.</summary>
    private static IEnumerable<IFieldSymbol> Fields(INamedTypeSymbol type, CancellationToken cancellation)
    {
        // For a plain class without the mark, half stays null and none of its fields match. A
        // sheet that borrows from it thus has no columns and is reported for its missing key.
        var mark = Attribute(type, "SheetAttribute")?.ApplicationSyntaxReference?.GetSyntax(cancellation);
        var half = mark?.FirstAncestorOrSelf<ClassDeclarationSyntax>();
        return type.GetMembers().OfType<IFieldSymbol>()
            .Where(field => field is { DeclaredAccessibility: Accessibility.Public, IsStatic: false, IsImplicitlyDeclared: false }
                && field.DeclaringSyntaxReferences[0].GetSyntax(cancellation).FirstAncestorOrSelf<ClassDeclarationSyntax>() == half);
    }

    /// <summary>
    /// The model carries one namespace and one class name to place the generated half, so nested
    /// classes and those in the global namespace are refused.
    /// </summary>
    private static bool IsWellFormed(INamedTypeSymbol type, ClassDeclarationSyntax declaration) =>
        declaration.Modifiers.Any(SyntaxKind.PartialKeyword) && type.BaseType?.SpecialType == SpecialType.System_Object
        && type.ContainingType == null && !type.ContainingNamespace.IsGlobalNamespace;

    /// <summary>
    /// Looks for a table file among the types directly in the sheet's namespace; a file in another
    /// namespace does not count.
    /// </summary>
    private static bool IsListed(INamedTypeSymbol type) => type.ContainingNamespace.GetTypeMembers()
        .Select(neighbour => Attribute(neighbour, "TableFileAttribute"))
        .Any(file => file != null && file.ConstructorArguments.SelectMany(argument => argument.IsNull ? [] : argument.Values)
            .Any(sheet => SymbolEqualityComparer.Default.Equals(sheet.Value as ISymbol, type)));

    private static ColumnModel ParseColumn(IFieldSymbol field, List<Problem> problems)
    {
        // An array column is described by its items: int[] gives int with IsArray set. For int[][]
        // the item is itself an array, which gets size 0 and is reported.
        var array = field.Type as IArrayTypeSymbol;
        var type = array?.ElementType ?? field.Type;
        var (kind, size) = Classify(type);
        // Null means that there is no mark, which lets a mark on a field that is not an array be
        // reported; the model stores 0 for null.
        var length = Attribute(field, "LengthAttribute")?.ConstructorArguments[0].Value as int?;

        // The three checks do not exclude each other, so one field can be reported for several
        // mistakes.
        if (!field.IsReadOnly) problems.Add(Problem.At(SheetRules.Writable, field));
        if (size == 0) problems.Add(Problem.At(SheetRules.Type, field));
        if (length != null && array == null) problems.Add(Problem.At(SheetRules.Length, field));

        return new ColumnModel(field.Name, type.ToDisplayString(SymbolDisplayFormat.FullyQualifiedFormat), kind, size,
            array != null, Attribute(field, "KeyAttribute") != null, length ?? 0);
    }

    /// <summary>The kind of a value and the fewest bytes it takes; 0 bytes for what no file can hold.</summary>
    private static (ColumnKind Kind, int Size) Classify(ITypeSymbol type) => type switch
    {
        INamedTypeSymbol { EnumUnderlyingType: { } width } => (ColumnKind.Enum, SizeOf(width)),
        { SpecialType: SpecialType.System_Boolean } => (ColumnKind.Boolean, 1),
        { SpecialType: SpecialType.System_String } => (ColumnKind.String, 1),
        { SpecialType: SpecialType.System_DateTime } => (ColumnKind.DateTime, 8),
        { Name: "TimeSpan", ContainingNamespace.Name: "System" } => (ColumnKind.TimeSpan, 8),
        _ => (ColumnKind.Number, SizeOf(type)),
    };

    /// <summary>
    /// Enums arrive here as their underlying type, so one based on short takes 2 bytes. Types not
    /// listed, such as decimal and char, give 0, which ParseColumn reports.
    /// </summary>
    private static int SizeOf(ITypeSymbol number) => number.SpecialType switch
    {
        SpecialType.System_Byte or SpecialType.System_SByte => 1,
        SpecialType.System_Int16 or SpecialType.System_UInt16 => 2,
        SpecialType.System_Int32 or SpecialType.System_UInt32 or SpecialType.System_Single => 4,
        SpecialType.System_Int64 or SpecialType.System_UInt64 or SpecialType.System_Double => 8,
        _ => 0,
    };

    private static AttributeData? Attribute(ISymbol symbol, string name) =>
        symbol.GetAttributes().FirstOrDefault(attribute => attribute.AttributeClass?.ToDisplayString() == "TBL." + name);
}
