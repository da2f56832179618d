/*
 * Holds the errors that reading a remote interface can raise; InterfaceGenerator and Operation
 * pick one and tie it to the symbol at fault.
 */
using Microsoft.CodeAnalysis;

namespace Generators.Interfaces;

/// <summary>What can be wrong with a remote interface.</summary>
internal static class InterfaceRules
{
    public static readonly DiagnosticDescriptor
        SameId = Rule(1, "'{0}' has an interface id that another interface has already"),
        SameOperation = Rule(2, "'{0}' is there twice, or another name gives the same operation id: operations cannot be overloaded"),
        Type = Rule(3, "'{0}' has a type that cannot travel"),
        Return = Rule(4, "'{0}' must return a number, an enumeration or a bool, or be [OneWay]"),
        OneWay = Rule(5, "'{0}' is [OneWay]: it can neither return anything nor have out values"),
        Member = Rule(6, "'{0}' is no operation: a remote interface has plain methods with in and out values only");

    /// <summary>
    /// The number is padded to two digits, so 3 becomes CALL03. All of them are errors and on by
    /// default, and they differ only in number and message.
    /// </summary>
    private static DiagnosticDescriptor Rule(int number, string message) =>
        new($"CALL{number:00}", "Declaration of a remote interface", message, "Protocol", DiagnosticSeverity.Error, isEnabledByDefault: true);
}
