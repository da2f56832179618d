/*
 * Holds the error descriptors for sheet declarations, each with its own id and a message whose {0}
 * takes the name at fault. Rule builds them all, so they share one title, category and severity,
 * and a new mistake needs just an id and a message.
 */
using Microsoft.CodeAnalysis;

namespace Generators.Sheets;

/// <summary>The mistakes that a sheet's declaration can hold.</summary>
internal static class SheetRules
{
    public static readonly DiagnosticDescriptor
        Shape = Rule("SHEET001", "'{0}' must be a partial class inside a namespace of its file, without a base class"),
        Key = Rule("SHEET002", "'{0}' must have exactly one column marked [Key], and no array"),
        Writable = Rule("SHEET003", "Column '{0}' must be readonly: rows never change"),
        Type = Rule("SHEET004", "Column '{0}' has a type that table files cannot hold"),
        Length = Rule("SHEET005", "'{0}' is no array and has no [Length]"),
        Unlisted = Rule("SHEET006", "'{0}' stands in no [TableFile] of its namespace"),
        Foreign = Rule("SHEET007", "'{0}' is no [Sheet] of this namespace, or is listed twice");

    /// <summary>
    /// As errors, these stop a build rather than merely warn.
    /// </summary>
    private static DiagnosticDescriptor Rule(string id, string message) =>
        new(id, "Sheet declaration", message, "Sheets", DiagnosticSeverity.Error, isEnabledByDefault: true);
}
