/*
 * Looks at each null test, type test and null operator in compilations that know the engine's base
 * class. Check picks the operand that is tested and the name of the test, strips conversions from
 * it, and asks EngineTypes and EngineMasks whether it can be an engine object. Freshness then
 * excuses values that were just obtained, and what remains is reported as an error. The set of
 * interfaces is shared by the checks of one compilation.
 */
using System.Collections.Immutable;
using Microsoft.CodeAnalysis;
using Microsoft.CodeAnalysis.Diagnostics;
using Microsoft.CodeAnalysis.Operations;

namespace Generators.Scene;

/// <summary>
/// A destroyed engine object equals null, but only where the engine's own operators are asked. Refuses the tests that pass them by,
/// on references that were stored: what a call has just returned is alive.
/// </summary>
[DiagnosticAnalyzer(LanguageNames.CSharp)]
public sealed class GoneAnalyzer : DiagnosticAnalyzer
{
    /// <summary>
    /// Check fills {0} with the test, such as "?.", and {1} with the name of the operand's static
    /// type.
    /// </summary>
    internal static readonly DiagnosticDescriptor Rule = new(
        "GONE001", "Destroyed objects", "{0} takes a destroyed {1} for a living one: write == null, != null or .Live() instead", "Scene",
        DiagnosticSeverity.Error, isEnabledByDefault: true);

    public override ImmutableArray<DiagnosticDescriptor> SupportedDiagnostics => [Rule];

    public override void Initialize(AnalysisContext context)
    {
        context.ConfigureGeneratedCodeAnalysis(GeneratedCodeAnalysisFlags.None);
        context.EnableConcurrentExecution();
        context.RegisterCompilationStartAction(start =>
        {
            if (start.Compilation.GetTypeByMetadataName("Engine.EngineObject") == null) return;
            // Checks may run at the same time; Lazy in its default mode still builds the set just
            // once.
            var masks = new EngineMasks(start.Compilation);
            start.RegisterOperationAction(operation => Check(operation, masks),
                OperationKind.IsPattern, OperationKind.IsType, OperationKind.ConditionalAccess, OperationKind.Coalesce,
                OperationKind.CoalesceAssignment, OperationKind.Binary);
        });
    }

    private static void Check(OperationAnalysisContext context, EngineMasks masks)
    {
        // A type test counts only when null alone can fail it. With Door deriving from Component,
        // "door is Component" is such a test, while "component is Door" asks a real question and
        // gives no operand. A comparison in which neither side is null gives none either.
        var (tested, way) = context.Operation switch
        {
            IIsPatternOperation pattern when NullTest(pattern) is { } name => (pattern.Value, name),
            IIsTypeOperation test when IsSameOrBase(Bare(test.ValueOperand, out _).Type, test.TypeOperand) => (test.ValueOperand, "is"),
            IConditionalAccessOperation access => (access.Operation, "?."),
            ICoalesceOperation coalesce => (coalesce.Value, "??"),
            ICoalesceAssignmentOperation assignment => (assignment.Target, "??="),
            // The overloads of engine objects are binary operations with a method; this is the comparison of plain references.
            IBinaryOperation { OperatorMethod: null, OperatorKind: BinaryOperatorKind.Equals or BinaryOperatorKind.NotEquals } binary => (Compared(binary), "=="),
            _ => (null, ""),
        };
        if (tested == null) return;
        tested = Bare(tested, out var isCast);
        // Engine objects reach the plain comparison through a cast, as in "(object)door == null",
        // so "==" counts for them only with isCast. An interface from the masks needs no cast,
        // because comparing it passes the engine's operators by anyway.
        if (tested.Type is not { } type || !(EngineTypes.IsEngineObject(type) && (way != "==" || isCast) || masks.Contains(type))) return;
        if (Freshness.IsFresh(tested)) return;
        context.ReportDiagnostic(Diagnostic.Create(Rule, context.Operation.Syntax.GetLocation(), way, type.Name));
    }

    /// <summary>Names the pattern when all that it can find out about such a value is whether there is one.</summary>
    private static string? NullTest(IIsPatternOperation test)
    {
        // One negation is taken off, so "is not null" is judged and named like "is null".
        var pattern = test.Pattern is INegatedPatternOperation negated ? negated.Pattern : test.Pattern;
        return pattern switch
        {
            IConstantPatternOperation { Value.ConstantValue: { HasValue: true, Value: null } } => "is null",
            IDeclarationPatternOperation { MatchedType: { } matched } when IsSameOrBase(Bare(test.Value, out _).Type, matched) => "is",
            IRecursivePatternOperation { PropertySubpatterns.Length: 0, DeconstructionSubpatterns.Length: 0 } => "is { }",
            _ => null,
        };
    }

    private static bool IsSameOrBase(ITypeSymbol? type, ITypeSymbol matched)
    {
        for (; type != null; type = type.BaseType)
            if (SymbolEqualityComparer.Default.Equals(type, matched)) return true;
        return false;
    }

    /// <summary>The operand that is compared with null.</summary>
    private static IOperation? Compared(IBinaryOperation binary) =>
        IsNull(binary.RightOperand) ? binary.LeftOperand : IsNull(binary.LeftOperand) ? binary.RightOperand : null;

    private static bool IsNull(IOperation operation) => Bare(operation, out _).ConstantValue is { HasValue: true, Value: null };

    private static IOperation Bare(IOperation operation, out bool isCast)
    {
        isCast = false;
        // Stops at a user-defined conversion, whose result may be another object. For
        // "(object)door" it returns door and sets isCast, so the caller sees the type from before
        // the cast.
        while (operation is IConversionOperation { OperatorMethod: null } conversion)
        {
            operation = conversion.Operand;
            isCast = true;
        }
        return operation;
    }
}
