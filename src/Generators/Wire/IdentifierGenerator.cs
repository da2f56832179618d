/*
 * Generates the members of structs that wrap one number as a typed identifier, and an equality
 * comparer beside each. Initialize finds the marked structs, Write builds the text from the symbol
 * and the attribute's type argument, and the finished Declaration is added to the output. All
 * generated members work on the single field Value, so equality, hashing, order and text are those
 * of the number.
 */
using Generators.Common;
using Microsoft.CodeAnalysis;
using Microsoft.CodeAnalysis.CSharp.Syntax;

namespace Generators.Wire;

/// <summary>Writes the typed identifiers: everything that a struct marked <c>[Identifier]</c> can do.</summary>
[Generator]
public sealed class IdentifierGenerator : IIncrementalGenerator
{
    public void Initialize(IncrementalGeneratorInitializationContext context)
    {
        // The `1 is the metadata suffix of an attribute with one type parameter, which is the
        // number type that Write reads.
        var identifiers = context.SyntaxProvider.ForAttributeWithMetadataName($"{WireType.Core}.IdentifierAttribute`1",
            static (node, _) => node is StructDeclarationSyntax, static (found, _) => Write((INamedTypeSymbol)found.TargetSymbol, found.Attributes[0]));
        context.RegisterSourceOutput(identifiers, static (output, file) => file.AddTo(output));
    }

    private static Declaration Write(INamedTypeSymbol type, AttributeData attribute)
    {
        var number = attribute.AttributeClass!.TypeArguments[0].ToDisplayString();
        var name = type.Name;
        var code = new CodeWriter(type, "System", "System.Globalization");
        // Value is both the constructor parameter and the field; in the field's initializer the
        // name means the parameter. ToString and TryParse both use the invariant culture, so the
        // text of an identifier parses back under any culture setting. When parsing fails,
        // outValue holds zero and the result is false. Of the two Close calls in a row, the first
        // ends TryParse and the second the struct, which puts the comparer next to the struct and
        // not inside it.
        code.Open($"partial struct {name}({number} Value) : ZozivuVIR.IPrimitiveType<{number}>, IEquatable<{name}>, IComparable<{name}>")
            .Line($"public {number} Value = Value;")
            .Line($"public readonly {number} Get => Value;")
            .Line($"public static implicit operator {name}({number} value) => new(value);")
            .Line($"public static implicit operator {number}({name} id) => id.Value;")
            .Line($"public readonly bool Equals({name} other) => Value == other.Value;")
            .Line($"public override readonly bool Equals(object? other) => other is {name} id && Equals(id);")
            .Line("public override readonly int GetHashCode() => Value.GetHashCode();")
            .Line($"public readonly int CompareTo({name} obj) => Value.CompareTo(obj.Value);")
            .Line("public override readonly string ToString() => Value.ToString(CultureInfo.InvariantCulture);")
            .Open($"public static bool TryParse(string? text, out {name} outValue)")
            .Line($"var parsed = {number}.TryParse(text, NumberStyles.Integer, CultureInfo.InvariantCulture, out var value);")
            .Line("outValue = value;")
            .Line("return parsed;")
            .Close()
            .Close()
            .Open($"public readonly struct {name}EqualityComparer : System.Collections.Generic.IEqualityComparer<{name}>")
            .Line($"public bool Equals({name} x, {name} y) => x.Value == y.Value;")
            .Line($"public int GetHashCode({name} obj) => obj.Value.GetHashCode();")
            .Close();
        // No problems are passed on, so this generator reports no mistakes of its own.
        return new Declaration(type.FullName(), code.ToString(), default);
    }
}
