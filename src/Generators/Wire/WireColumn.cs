/*
 * Describes a field as a wire column, taking its role in keys and merges from its attributes.
 * AllOf builds columns for any type, such as a base or a row class. Parse is for the declaration
 * being generated: it also runs Check, which reports mistakes and fills Start from the field's
 * initializer. Columns that come from AllOf alone therefore have a null Start, even where the
 * field has an initializer.
 */
using Generators.Common;
using Microsoft.CodeAnalysis;
using Microsoft.CodeAnalysis.CSharp;
using Microsoft.CodeAnalysis.CSharp.Syntax;

namespace Generators.Wire;

/// <summary>One column of a declaration: its type, its part in merges and how it starts.</summary>
internal sealed record WireColumn(IFieldSymbol Field, WireType Type)
{
    public string Name { get; } = Field.Identifier();
    public bool IsKey { get; } = Has(Field, "Key");
    public bool IsIncrease { get; } = Has(Field, "Increase");
    public bool IsStamp { get; } = Has(Field, "Stamp");
    /// <summary>
    /// Without the attribute this is 0, which the generated starts treat as no length given.
    /// </summary>
    public int Length { get; } = Field.Attribute($"{WireType.Core}.LengthAttribute")?.ConstructorArguments[0].Value as int? ?? 0;

    /// <summary>Of several owners of a row, one.</summary>
    public bool IsOwner { get; } = Field.Attribute($"{WireType.Core}.KeyAttribute")?.NamedArguments.Any(argument => argument.Value.Value is true) ?? false;

    /// <summary>The value that the declaration gives, as generated code can write it.</summary>
    public string? Start { get; private set; }

    public bool Moves => IsIncrease || IsStamp;

    public static IEnumerable<WireColumn> AllOf(INamedTypeSymbol type) => WireType.Columns(type).Select(field => new WireColumn(field, WireType.Of(field.Type)));

    /// <summary>The columns of a declaration in this compilation, with the mistakes in them.</summary>
    public static WireColumn[] Parse(INamedTypeSymbol type, SemanticModel model, List<Problem> problems)
    {
        var columns = AllOf(type).ToArray();
        foreach (var column in columns) column.Check(model, problems);
        return columns;
    }

    /// <summary>
    /// Reads the field's syntax, so the field must be declared in source. Each test adds its own
    /// problem, and one column can collect several.
    /// </summary>
    private void Check(SemanticModel model, List<Problem> problems)
    {
        if (Type.Form is WireForm.None or WireForm.Proxy) problems.Add(Problem.At(WireRules.Type, Field));
        // Generated code assigns columns when it resets, copies and reads them, which a readonly
        // field would not allow.
        if (Field.IsReadOnly) problems.Add(Problem.At(WireRules.Writable, Field));
        if (Length != 0 && Type.Shape == WireShape.Single) problems.Add(Problem.At(WireRules.Length, Field));
        // Increases must be block values of at most 8 bytes and stamps must be dates, single or in
        // arrays. A list of either is refused.
        if (IsIncrease && !(Type.Form == WireForm.Block && Type.Shape != WireShape.List && Type.Size <= 8)
            || IsStamp && !(Type.Form == WireForm.Date && Type.Shape != WireShape.List)) problems.Add(Problem.At(WireRules.Increase, Field));

        // A field without an initializer is no mistake; Start stays null and the column's type
        // decides how it begins.
        if (Field.DeclaringSyntaxReferences[0].GetSyntax() is not VariableDeclaratorSyntax { Initializer.Value: { } value }) return;
        Start = Repeat(value, model);
        if (Start == null) problems.Add(Problem.At(WireRules.Default, Field));
    }

    /// <summary>The same value, written so that it means the same in another file.</summary>
    private string? Repeat(ExpressionSyntax value, SemanticModel model)
    {
        // null! is wrapped in the forgiving operator, which would hide the null literal from the
        // next test.
        if (value is PostfixUnaryExpressionSyntax { RawKind: (int)SyntaxKind.SuppressNullableWarningExpression } forgiven) value = forgiven.Operand;
        if (value.IsKind(SyntaxKind.NullLiteralExpression)) return "null";
        if (model.GetConstantValue(value) is { HasValue: true, Value: { } constant })
        {
            var literal = SymbolDisplay.FormatPrimitive(constant, quoteStrings: true, useHexadecimalNumbers: false);
            // The cast restores the column's type, since an enum constant arrives as its bare
            // number: 2 becomes (Color)(2). The inner parentheses keep a negative number from
            // being read as a subtraction, and the f keeps 1.5 a float.
            return constant is string ? literal : $"({Type.Code})({literal}{(constant is float ? "f" : "")})";
        }
        // Static fields and properties are written with their class in front, as the usings of the
        // declaring file do not apply in the generated one. Anything else, such as a new
        // expression, gives null, which Check reports.
        return model.GetSymbolInfo(value).Symbol is { IsStatic: true, ContainingType: { } owner } member and (IFieldSymbol or IPropertySymbol)
            ? $"{owner.Code()}.{member.Identifier()}" : null;
    }

    private static bool Has(IFieldSymbol field, string attribute) => field.Attribute($"{WireType.Core}.{attribute}Attribute") != null;
}
