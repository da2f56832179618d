/*
 * Compares what a project does with the operations and battle endings declared in its additional
 * files. While the compilation is analysed, NoteAnswer and NoteUse gather full names in one shared
 * dictionary; at its end Report parses the additional files, builds the same names from syntax and
 * looks them up. The two sides meet only through these strings, so Note, NoteEnding and NameOf
 * must keep spelling them alike. Report then weighs each result against the [Waiting] mark.
 */
using System.Collections.Concurrent;
using System.Collections.Immutable;
using Microsoft.CodeAnalysis;
using Microsoft.CodeAnalysis.CSharp;
using Microsoft.CodeAnalysis.CSharp.Syntax;
using Microsoft.CodeAnalysis.Diagnostics;
using Microsoft.CodeAnalysis.Operations;

namespace Generators.Interfaces;

/// <summary>
/// Finds operations of remote interfaces that lead nowhere. Each project that lists their declarations among its additional files has to have an end of
/// every operation: it calls it, answers it or hears it. The same holds for what tells how a battle ended: it is made or looked for. Where one is meant to wait, <c>[Waiting]</c> says for whom and why.
/// </summary>
[DiagnosticAnalyzer(LanguageNames.CSharp)]
public sealed class LooseEndAnalyzer : DiagnosticAnalyzer
{
    /// <summary>
    /// Caller, Answerer and Hook are endings that the generated proxies, dispatchers and callback
    /// fields carry. They must change together with ProxyCode and ServantCode, or no use would be
    /// recognised.
    /// </summary>
    private const string Caller = "Prx", Answerer = "Disp_", Hook = "_Callback__", DefaultFor = "Service", Ending = "GameEndBase";

    internal static readonly DiagnosticDescriptor
        Loose = Rule(1, "{1} neither calls, answers nor hears {0}: see to it there, or say why it waits with [Waiting]"),
        Ended = Rule(2, "{1} has an end of {0}: it does not wait any more");

    public override ImmutableArray<DiagnosticDescriptor> SupportedDiagnostics => [Loose, Ended];

    public override void Initialize(AnalysisContext context)
    {
        context.ConfigureGeneratedCodeAnalysis(GeneratedCodeAnalysisFlags.None);
        context.EnableConcurrentExecution();
        context.RegisterCompilationStartAction(start =>
        {
            // Without additional files there is nothing to compare with, so nothing is registered.
            if (start.Options.AdditionalFiles.IsEmpty) return;
            // Serves as a set: only the keys matter. It is concurrent because the actions below
            // may run at the same time, and it is made per compilation so that projects do not
            // mix.
            var linked = new ConcurrentDictionary<string, bool>();
            start.RegisterSymbolAction(symbol => NoteAnswer((IMethodSymbol)symbol.Symbol, linked), SymbolKind.Method);
            start.RegisterOperationAction(operation => NoteUse(operation.Operation, linked), OperationKind.Invocation, OperationKind.MethodReference, OperationKind.FieldReference,
                OperationKind.ObjectCreation, OperationKind.IsType, OperationKind.DeclarationPattern, OperationKind.TypePattern, OperationKind.RecursivePattern);
            start.RegisterCompilationEndAction(end => Report(end, linked));
        });
    }

    private static void NoteAnswer(IMethodSymbol method, ConcurrentDictionary<string, bool> linked)
    {
        // Only an override answers. The walk goes up to the method that first declared the
        // operation, because that one sits in the class ending in Disp_, however many classes lie
        // between.
        if (!method.IsOverride) return;
        while (method.OverriddenMethod is { } overridden) method = overridden;
        Note(method.ContainingType, Answerer, method.Name, linked);
    }

    private static void NoteUse(IOperation use, ConcurrentDictionary<string, bool> linked)
    {
        // Static calls have no instance and are left out along with calls on this or base. A
        // method reference counts without being called, as when a proxy's method is passed as a
        // delegate.
        switch (use)
        {
            // A stand-in for the other side that passes something on to its base asks nobody.
            case IInvocationOperation { Instance: not (null or IInstanceReferenceOperation), TargetMethod: var method }: Note(method.ContainingType, Caller, method.Name, linked); break;
            case IMethodReferenceOperation { Method: var method }: Note(method.ContainingType, Caller, method.Name, linked); break;
            // Any mention of the callback field counts as hearing: Send_Callback__ in ChatDisp_
            // notes the operation Send of Chat.
            case IFieldReferenceOperation { Field: var field } when field.Name.EndsWith(Hook):
                Note(field.ContainingType, Answerer, field.Name.Substring(0, field.Name.Length - Hook.Length), linked);
                break;
            case IObjectCreationOperation { Type: var made }: NoteEnding(made, linked); break;
            case IIsTypeOperation { TypeOperand: var asked }: NoteEnding(asked, linked); break;
            // One case serves the declaration, type and recursive patterns registered above, for
            // NarrowedType gives the type each of them tests for.
            case IPatternOperation { NarrowedType: var asked }: NoteEnding(asked, linked); break;
        }
    }

    private static void NoteEnding(ITypeSymbol? type, ConcurrentDictionary<string, bool> linked)
    {
        // Only a direct child of the ending class counts, which matches IsLink, where the base is
        // read from the declaration itself.
        if (type?.BaseType?.Name == Ending) linked[type.ToDisplayString()] = true;
    }

    private static void Note(INamedTypeSymbol half, string ending, string operation, ConcurrentDictionary<string, bool> linked)
    {
        // Cuts the ending off the class name to get back to the interface: Send in
        // Game.Net.ChatPrx becomes Game.Net.Chat.Send. Classes without the ending are passed over.
        if (half.Name.EndsWith(ending)) linked[$"{half.ContainingNamespace}.{half.Name.Substring(0, half.Name.Length - ending.Length)}.{operation}"] = true;
    }

    private static void Report(CompilationAnalysisContext end, ConcurrentDictionary<string, bool> linked)
    {
        var project = end.Compilation.AssemblyName;
        foreach (var file in end.Options.AdditionalFiles)
        {
            if (file.GetText(end.CancellationToken) is not { } text) continue;
            foreach (var operation in CSharpSyntaxTree.ParseText(text, path: file.Path).GetRoot().DescendantNodes().OfType<MemberDeclarationSyntax>().Where(IsLink))
            {
                var (isLinked, waitsFor) = (linked.ContainsKey(NameOf(operation)), WaitsFor(operation));
                // Four cases: an operation with an end is reported only if its mark names this
                // project; one without an end is reported only if it has no mark at all. A mark
                // for any project therefore silences the Loose error.
                if (isLinked ? waitsFor != project : waitsFor != null) continue;
                var name = operation is MethodDeclarationSyntax method ? method.Identifier : ((ClassDeclarationSyntax)operation).Identifier;
                var place = name.GetLocation();
                // The parsed tree is not part of the compilation, and Roslyn refuses diagnostics
                // that point into such a tree. The location is therefore rebuilt from path and
                // spans.
                end.ReportDiagnostic(Diagnostic.Create(
                    isLinked ? Ended : Loose, Location.Create(file.Path, place.SourceSpan, place.GetLineSpan().Span), name.Text, project));
            }
        }
    }

    /// <summary>
    /// Methods count only directly inside an interface, and classes only if the first entry of
    /// their base list is the plain, unqualified name.
    /// </summary>
    private static bool IsLink(MemberDeclarationSyntax member) => member is MethodDeclarationSyntax { Parent: InterfaceDeclarationSyntax }
        || member is ClassDeclarationSyntax { BaseList: { } bases } && bases.Types[0].Type is IdentifierNameSyntax { Identifier.Text: Ending };

    /// <summary>
    /// Ancestors come from the inside out, hence the Reverse: method Send, interface Chat and
    /// namespace Game.Net give Game.Net.Chat.Send. Other nodes, such as the file itself, give null
    /// and drop out.
    /// </summary>
    private static string NameOf(MemberDeclarationSyntax operation) => string.Join(".",
        operation.AncestorsAndSelf().Select(part => part switch
        {
            TypeDeclarationSyntax type => type.Identifier.Text,
            MethodDeclarationSyntax method => method.Identifier.Text,
            BaseNamespaceDeclarationSyntax space => space.Name.ToString(),
            _ => null,
        }).Where(name => name != null).Reverse());

    /// <summary>The project that has no end yet; null when the operation is not marked.</summary>
    private static string? WaitsFor(MemberDeclarationSyntax operation)
    {
        var mark = operation.AttributeLists.SelectMany(list => list.Attributes).FirstOrDefault(attribute => attribute.Name.ToString() == "Waiting");
        if (mark == null) return null;
        // The first named argument counts, whatever its name. A mark without one, or with
        // something other than a literal there, waits for the default project.
        return mark.ArgumentList?.Arguments.FirstOrDefault(argument => argument.NameEquals != null)?.Expression is LiteralExpressionSyntax project ? project.Token.ValueText : DefaultFor;
    }

    /// <summary>
    /// The tag tells hosts that these diagnostics come only from the action at the end of the
    /// compilation.
    /// </summary>
    private static DiagnosticDescriptor Rule(int number, string message) => new(
        $"LINK{number:000}", "Loose ends", message, "Protocol", DiagnosticSeverity.Error, isEnabledByDefault: true, customTags: WellKnownDiagnosticTags.CompilationEnd);
}
