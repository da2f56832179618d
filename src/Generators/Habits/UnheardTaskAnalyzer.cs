/*
 * Reports three ways in which the failure of a task goes unheard: a call that yields a task and
 * stands alone as a statement, a task assigned to a discard, and an async method that returns
 * void. Initialize registers the checks anew for each compilation, and only if that compilation's
 * own assembly declares Game.Unawaited. The two checks on operations decide with IsTask and report
 * through Report, whereas CheckMethod works from a symbol and places its diagnostic at the
 * method's name.
 */
using System.Collections.Immutable;
using Microsoft.CodeAnalysis;
using Microsoft.CodeAnalysis.Diagnostics;
using Microsoft.CodeAnalysis.Operations;

namespace Generators.Habits;

/// <summary>Refuses to start a task and drop it: nobody would hear that it failed. The game has LeaveRunning for that.</summary>
[DiagnosticAnalyzer(LanguageNames.CSharp)]
public sealed class UnheardTaskAnalyzer : DiagnosticAnalyzer
{
    internal static readonly DiagnosticDescriptor Rule = new(
        "TASK001", "Unheard tasks", "Nobody hears when this fails: await it, or say .LeaveRunning()", "Habits",
        DiagnosticSeverity.Error, isEnabledByDefault: true);

    public override ImmutableArray<DiagnosticDescriptor> SupportedDiagnostics => [Rule];

    public override void Initialize(AnalysisContext context)
    {
        context.ConfigureGeneratedCodeAnalysis(GeneratedCodeAnalysisFlags.None);
        context.EnableConcurrentExecution();
        context.RegisterCompilationStartAction(start =>
        {
            // The lookup goes through the assembly being compiled, not its references, so a
            // project that merely refers to the one with Game.Unawaited is not checked.
            if (start.Compilation.Assembly.GetTypeByMetadataName("Game.Unawaited") is not { } unawaited) return;
            start.RegisterOperationAction(statement =>
            {
                // The exemption covers bare calls inside Unawaited only; discards and async void
                // methods are reported there too.
                if (!SymbolEqualityComparer.Default.Equals(statement.ContainingSymbol.ContainingType, unawaited)) CheckStatement(statement);
            }, OperationKind.ExpressionStatement);
            start.RegisterOperationAction(CheckDiscard, OperationKind.SimpleAssignment);
            start.RegisterSymbolAction(CheckMethod, SymbolKind.Method);
        });
    }

    private static void CheckStatement(OperationAnalysisContext context)
    {
        // With `await Save();` the outer operation is the await and not the call, so it passes,
        // while a plain `Save();` is reported.
        if (((IExpressionStatementOperation)context.Operation).Operation is IInvocationOperation call && IsTask(call.Type)) Report(context);
    }

    private static void CheckDiscard(OperationAnalysisContext context)
    {
        if (context.Operation is ISimpleAssignmentOperation { Target: IDiscardOperation, Value: var value } && IsTask(value.Type)) Report(context);
    }

    /// <summary>An async method without a task is dropped by each of its callers.</summary>
    private static void CheckMethod(SymbolAnalysisContext context)
    {
        if (context.Symbol is IMethodSymbol { IsAsync: true, ReturnsVoid: true } method)
            context.ReportDiagnostic(Diagnostic.Create(Rule, method.Locations[0]));
    }

    private static void Report(OperationAnalysisContext context) =>
        context.ReportDiagnostic(Diagnostic.Create(Rule, context.Operation.Syntax.GetLocation()));

    /// <summary>
    /// Name leaves out type arguments, so Task&lt;int&gt; matches as well as Task. An expression
    /// without a type is no task.
    /// </summary>
    private static bool IsTask(ITypeSymbol? type) =>
        type is { Name: "Task" or "ValueTask" } && type.ContainingNamespace.ToDisplayString() == "System.Threading.Tasks";
}
