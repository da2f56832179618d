/*
 * Gathers the interfaces that engine classes of the compilation's own assembly implement, leaving
 * out those whose namespace starts with "System". The walk runs once, at the first interface that
 * Contains is asked about, and later questions are answered from the same set. GoneAnalyzer uses
 * it to treat such an interface like an engine type.
 */
using Microsoft.CodeAnalysis;

namespace Generators.Scene;

/// <summary>The interfaces behind which an engine object may hide: those of the solution that a component or asset implements.</summary>
internal sealed class EngineMasks
{
    private readonly Lazy<HashSet<INamedTypeSymbol>> _interfaces;

    public EngineMasks(Compilation compilation) => _interfaces = new(() =>
    {
        var found = new HashSet<INamedTypeSymbol>(SymbolEqualityComparer.Default);
        Collect(compilation.Assembly.GlobalNamespace, found);
        return found;
    });

    /// <summary>
    /// Original definitions are compared, so IMask&lt;int&gt; matches when some engine class
    /// implements IMask&lt;string&gt;.
    /// </summary>
    public bool Contains(ITypeSymbol type) => type is INamedTypeSymbol { TypeKind: TypeKind.Interface } named && _interfaces.Value.Contains(named.OriginalDefinition);

    private static void Collect(INamespaceOrTypeSymbol container, HashSet<INamedTypeSymbol> found)
    {
        foreach (var member in container.GetMembers())
        {
            if (member is not INamespaceOrTypeSymbol inner) continue;
            if (inner is INamedTypeSymbol { TypeKind: TypeKind.Class } type && EngineTypes.IsEngineObject(type))
                foreach (var implemented in type.AllInterfaces)
                    if (!implemented.ContainingNamespace.ToDisplayString().StartsWith("System")) found.Add(implemented.OriginalDefinition);
            // Types are containers too, so this step also reaches nested classes.
            Collect(inner, found);
        }
    }
}
