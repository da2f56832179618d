using Generators.Common;
using Generators.Wire;
using Microsoft.CodeAnalysis;
using Microsoft.CodeAnalysis.CSharp;

namespace Generators.Interfaces;

/// <summary>An argument or a result of an operation.</summary>
internal sealed record Value(string Name, WireType Type, string? Start)
{
    /// <summary>How the value is declared as a parameter.</summary>
    public string Parameter => $"{Type.Code} {Name}";

    public static Value Of(IParameterSymbol parameter)
    {
        var start = parameter.Attribute($"{WireType.Core}.StartsAsAttribute")?.ConstructorArguments[0].Value;
        return new Value(parameter.Identifier(), WireType.Of(parameter.Type),
            start == null ? null : $"({parameter.Type.Code()})({SymbolDisplay.FormatPrimitive(start, quoteStrings: true, useHexadecimalNumbers: false)})");
    }
}
