/*
 * Defines the errors for classes with authored fields; Rule gives them a common title, category
 * and severity, so each states only its id and message, where {0} is filled in on reporting.
 */
using Microsoft.CodeAnalysis;

namespace Generators.Scene;

/// <summary>Mistakes in classes that templates use.</summary>
internal static class SceneRules
{
    public static readonly DiagnosticDescriptor NotPartial = Rule("SCENE001",
        "Make {0}, and the classes around it, partial: templates and copies set its fields");

    public static readonly DiagnosticDescriptor NoText = Rule("SCENE002", "A value of {0}'s type cannot stand in a template");

    private static DiagnosticDescriptor Rule(string id, string message) =>
        new(id, "Authored fields", message, "Scene", DiagnosticSeverity.Error, isEnabledByDefault: true);
}
