/*
 * Lists the methods of a class that can be called by name. Parse first takes the public methods
 * that the class declares itself, then the names that its source passes to the delayed call, which
 * Find looks up through the base classes. Add keeps at most two methods of one name and decides
 * their order. Calls are recognised by their syntax alone, without asking what they are bound to.
 */
using Microsoft.CodeAnalysis;
using Microsoft.CodeAnalysis.CSharp;
using Microsoft.CodeAnalysis.CSharp.Syntax;

namespace Generators.Scene;

/// <summary>
/// Finds the methods that are called by name: public ones without result and with at most one simple parameter, and those that
/// the class itself gives to a delayed call.
/// </summary>
internal static class MethodParser
{
    private const string DelayedCall = "CallLater";

    public static List<MethodModel> Parse(INamedTypeSymbol type, CancellationToken cancel)
    {
        var methods = new List<MethodModel>();
        foreach (var method in type.GetMembers().OfType<IMethodSymbol>())
            if (IsCallable(method) && method.DeclaredAccessibility == Accessibility.Public) Add(methods, method);
        // Reads the list while it grows, so a name that is already there, from a public method or
        // an earlier call, is not looked up again. These methods need not pass IsCallable and may
        // be private.
        foreach (var name in DelayedNames(type, cancel))
            if (methods.All(method => method.Name != name) && Find(type, name) is { } method) Add(methods, method);
        return methods;
    }

    private static bool IsCallable(IMethodSymbol method) =>
        method is { MethodKind: MethodKind.Ordinary, IsStatic: false, IsOverride: false, IsGenericMethod: false, Parameters.Length: <= 1 }
        && (method.ReturnsVoid || method.ReturnType is { Name: "Task", ContainingNamespace.Name: "Tasks" })
        && method.Parameters.All(parameter => parameter.RefKind == RefKind.None && IsArgument(parameter.Type));

    private static bool IsArgument(ITypeSymbol type) => EngineTypes.IsPlainValue(type) || EngineTypes.IsEngineObject(type);

    /// <summary>Of several methods with one name, one without and one with a parameter can be told apart.</summary>
    private static void Add(List<MethodModel> methods, IMethodSymbol method)
    {
        var parameter = method.Parameters.FirstOrDefault();
        // Compares whether both have a parameter: Open() and Open(int) stay side by side, but
        // Open(string) after Open(int) is dropped, so the first one declared wins.
        if (methods.Any(other => other.Name == method.Name && other.Parameter == null == (parameter == null))) return;
        // A default of null is not written down, so it looks the same as having no default.
        var model = new MethodModel(
            method.Name, parameter?.Type.WithNullableAnnotation(NullableAnnotation.NotAnnotated).ToDisplayString(SymbolDisplayFormat.FullyQualifiedFormat),
            parameter is { HasExplicitDefaultValue: true, ExplicitDefaultValue: { } value } ? Written(parameter.Type, value) : null);
        // Methods without a parameter go to the front, so Open() comes before Open(int) whichever
        // was declared first.
        methods.Insert(parameter == null ? 0 : methods.Count, model);
    }

    private static string Written(ITypeSymbol type, object value)
    {
        // An enum's default arrives as its number, hence the cast, as in (global::Game.Side)(2).
        // The second parentheses keep a negative number from being read as a subtraction.
        var literal = SymbolDisplay.FormatPrimitive(value, quoteStrings: true, useHexadecimalNumbers: false)!;
        return type.SpecialType == SpecialType.System_String ? literal : $"({type.ToDisplayString(SymbolDisplayFormat.FullyQualifiedFormat)})({literal})";
    }

    /// <summary>
    /// Covers each partial half of the class and the types nested in it, but not the source of its
    /// base classes.
    /// </summary>
    private static IEnumerable<string> DelayedNames(INamedTypeSymbol type, CancellationToken cancel)
    {
        foreach (var reference in type.DeclaringSyntaxReferences)
            foreach (var call in reference.GetSyntax(cancel).DescendantNodes().OfType<InvocationExpressionSyntax>())
                if (NameOf(call.Expression) == DelayedCall && call.ArgumentList.Arguments.FirstOrDefault()?.Expression is { } argument && Named(argument) is { } name)
                    yield return name;
    }

    /// <summary>The name in <c>nameof(Hide)</c>, <c>nameof(Door.Open)</c> or <c>"Hide"</c>.</summary>
    private static string? Named(ExpressionSyntax argument) => argument switch
    {
        LiteralExpressionSyntax literal => literal.Token.Value as string,
        InvocationExpressionSyntax call when NameOf(call.Expression) == "nameof" => NameOf(call.ArgumentList.Arguments[0].Expression),
        _ => null,
    };

    private static string? NameOf(ExpressionSyntax expression) => expression switch
    {
        IdentifierNameSyntax name => name.Identifier.Text,
        MemberAccessExpressionSyntax access => access.Name.Identifier.Text,
        _ => null,
    };

    /// <summary>A method of the class, or one that it inherits and may call.</summary>
    private static IMethodSymbol? Find(INamedTypeSymbol type, string name)
    {
        // Goes from the class upwards, so the nearest declaration wins. Only methods that can be
        // called without arguments qualify, and private ones only in the class itself.
        for (var at = type; at != null; at = at.BaseType)
            foreach (var method in at.GetMembers(name).OfType<IMethodSymbol>())
                if (method.Parameters.All(parameter => parameter.IsOptional) && (SymbolEqualityComparer.Default.Equals(at, type) || method.DeclaredAccessibility != Accessibility.Private))
                    return method;
        return null;
    }
}
