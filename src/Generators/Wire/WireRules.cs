/*
 * Holds the error descriptors for declarations that break the protocol's rules, built once when
 * the class is first used. Rule gives them a shared title, category and severity, so an entry
 * supplies only its number and message.
 */
using Microsoft.CodeAnalysis;

namespace Generators.Wire;

/// <summary>What can be wrong with a declaration that travels.</summary>
internal static class WireRules
{
    /// <summary>
    /// The number becomes part of the diagnostic id, so two entries must not share one. The {0} in
    /// each message is filled in when a diagnostic is created.
    /// </summary>
    public static readonly DiagnosticDescriptor
        Partial = Rule(1, "'{0}' must be partial and stand in a namespace, not in another type"),
        ClassId = Rule(2, "'{0}' needs its class id: [Wire(0x...)] on a class, [Wire] alone on a struct"),
        Type = Rule(3, "'{0}' has a type that cannot travel"),
        SameId = Rule(4, "'{0}' has a class id that another class has already"),
        Key = Rule(5, "'{0}' needs a [Key]: rows of a list are told apart by it"),
        Increase = Rule(6, "'{0}' cannot be increased: [Increase] goes on numbers, [Stamp] on dates, both only in records and messages"),
        Length = Rule(7, "'{0}' has no length: [Length] goes on arrays and lists"),
        Default = Rule(8, "'{0}' must start as a constant, a static member or null, so that it can be set back"),
        Base = Rule(9, "'{0}' must derive from a class that travels, from Record, from RecordSet, or from nothing"),
        Writable = Rule(10, "'{0}' must be writable, or nothing could read it"),
        Member = Rule(11, "'{0}' must be a record or a list of records: a record set holds nothing else"),
        Owner = Rule(12, "'{0}' has rows without the column that [Owner] names");

    /// <summary>
    /// The format pads to two digits, so 1 gives WIRE01 and 12 gives WIRE12. Error severity makes a
    /// reported rule fail the build.
    /// </summary>
    private static DiagnosticDescriptor Rule(int number, string message) =>
        new($"WIRE{number:00}", "Declaration of the protocol", message, "Protocol", DiagnosticSeverity.Error, isEnabledByDefault: true);
}
