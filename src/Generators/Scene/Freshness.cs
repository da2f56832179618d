using Microsoft.CodeAnalysis;
using Microsoft.CodeAnalysis.CSharp.Syntax;
using Microsoft.CodeAnalysis.Operations;

namespace Generators.Scene;

/// <summary>Tells values that were just looked up or made, which are alive or null, from stored ones, which may be gone by now.</summary>
internal static class Freshness
{
    /// <summary>Places in the tree, which lose what is destroyed.</summary>
    private static readonly HashSet<string> s_alive = ["Owner", "Transform", "Parent", "Root"];

    public static bool IsFresh(IOperation value) => value switch
    {
        IInvocationOperation or IObjectCreationOperation or IInstanceReferenceOperation or IAwaitOperation or ILiteralOperation => true,
        IPropertyReferenceOperation { Property: { } property } =>
            s_alive.Contains(property.Name) && EngineTypes.IsEngineObject(property.ContainingType) || IsLookUp(property),
        IConversionOperation conversion => IsFresh(conversion.Operand),
        IConditionalAccessOperation access => IsFresh(access.WhenNotNull),
        ICoalesceOperation coalesce => IsFresh(coalesce.Value) && IsFresh(coalesce.WhenNull),
        ILocalReferenceOperation { Local: { } local } => !MayPause(value) && InitialValue(local, value) is { } initial && IsFresh(initial),
        _ => false,
    };

    /// <summary>
    /// A property that finds its answer, as <c>_sprite.Live()</c> does, instead of handing out a field. Those of other assemblies are trusted unless they only
    /// hand out what was put in.
    /// </summary>
    private static bool IsLookUp(IPropertySymbol property)
    {
        if (property.GetMethod is not { } getter) return false;
        if (getter.DeclaringSyntaxReferences.FirstOrDefault()?.GetSyntax() is not { } syntax)
            return property.Locations.All(place => place.IsInMetadata) && getter.GetAttributes().All(mark => mark.AttributeClass?.Name != "CompilerGeneratedAttribute");
        var answer = (syntax as ArrowExpressionClauseSyntax ?? (syntax as AccessorDeclarationSyntax)?.ExpressionBody)?.Expression;
        return answer is not (null or IdentifierNameSyntax or MemberAccessExpressionSyntax);
    }

    /// <summary>After a pause anything may be gone, even what was looked up in the same method.</summary>
    private static bool MayPause(IOperation value)
    {
        for (var at = value; at != null; at = at.Parent)
            if (at is IAnonymousFunctionOperation or ILocalFunctionOperation) return true;
        return value.SemanticModel?.GetEnclosingSymbol(value.Syntax.SpanStart) is IMethodSymbol method && (method.IsAsync || method.ReturnType.Name == "IEnumerator");
    }

    private static IOperation? InitialValue(ILocalSymbol local, IOperation use)
    {
        if (local.DeclaringSyntaxReferences.FirstOrDefault()?.GetSyntax() is not { } declaration) return null;
        return use.SemanticModel?.GetOperation(declaration) switch
        {
            IVariableDeclaratorOperation declarator => declarator.GetVariableInitializer()?.Value,
            IDeclarationPatternOperation { Parent: IIsPatternOperation test } => test.Value,
            IRecursivePatternOperation { Parent: IIsPatternOperation test } => test.Value,
            _ => null,
        };
    }
}
