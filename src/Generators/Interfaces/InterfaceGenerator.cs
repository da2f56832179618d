/*
 * Turns each marked interface into one source text and a list of problems. Parse reads the methods
 * into operations, and Write lets ProxyCode and ServantCode fill the same writer, the proxy first.
 * Initialize sends the result down two paths: each declaration's file goes out by itself, while
 * the ids of all declarations are collected and compared, since a clash shows only when they are
 * seen together.
 */
using System.Collections.Immutable;
using System.Security.Cryptography;
using Generators.Common;
using Generators.Wire;
using Microsoft.CodeAnalysis;
using Microsoft.CodeAnalysis.CSharp.Syntax;

namespace Generators.Interfaces;

/// <summary>Writes both halves of every interface marked <c>[Interface]</c>: the proxy that calls and the servant that answers.</summary>
[Generator]
public sealed class InterfaceGenerator : IIncrementalGenerator
{
    public void Initialize(IncrementalGeneratorInitializationContext context)
    {
        var declarations = context.SyntaxProvider.ForAttributeWithMetadataName($"{WireType.Core}.InterfaceAttribute",
            static (node, _) => node is InterfaceDeclarationSyntax, Parse);
        // Selecting the File alone keeps this output apart from the collected one, so a change in
        // one interface need not write the others again.
        context.RegisterSourceOutput(declarations.Select((declaration, _) => declaration.File), static (output, file) => file.AddTo(output));
        context.RegisterSourceOutput(declarations.Collect(), RefuseSameIds);
    }

    private static InterfaceDeclaration Parse(GeneratorAttributeSyntaxContext context, CancellationToken cancellation)
    {
        var type = (INamedTypeSymbol)context.TargetSymbol;
        var mark = context.Attributes[0];
        var problems = new List<Problem>();
        foreach (var member in type.GetMembers().Where(member => member is not IMethodSymbol))
        {
            problems.Add(Problem.At(InterfaceRules.Member, member));
        }

        using var digest = MD5.Create();
        // Sorted by id, so the order of methods in the source does not change what is written.
        var operations = new SortedDictionary<uint, Operation>();
        foreach (var method in type.GetMembers().OfType<IMethodSymbol>().Where(method => method.MethodKind == MethodKind.Ordinary))
        {
            cancellation.ThrowIfCancellationRequested();
            var operation = Operation.Parse(method, digest, problems);
            // The later of two equal ids replaces the earlier one here. No half interface comes of
            // it, because any problem leaves the text empty.
            if (operations.ContainsKey(operation.Id)) problems.Add(Problem.At(InterfaceRules.SameOperation, method));
            operations[operation.Id] = operation;
        }

        // An argument that is not a uint counts as id 0.
        var id = mark.ConstructorArguments[0].Value as uint? ?? 0;
        // Goes by the value and not the name: any named argument set to true switches this on.
        var throws = mark.NamedArguments.Any(argument => argument.Value.Value is true);
        var text = problems.Count > 0 ? "" : Write(type, id, throws, [.. operations.Values]);
        return new InterfaceDeclaration(new Declaration(type.FullName(), text, new([.. problems])), id, Problem.At(InterfaceRules.SameId, type));
    }

    private static string Write(INamedTypeSymbol type, uint id, bool throws, Operation[] operations)
    {
        var code = new CodeWriter(type, "ZozivuVIR", "ZozivuVIR.StreamExtensions");
        ProxyCode.Write(code, type.Name, id, throws, operations);
        ServantCode.Write(code, type.Name, id, operations);
        return code.ToString();
    }

    private static void RefuseSameIds(SourceProductionContext context, ImmutableArray<InterfaceDeclaration> declarations)
    {
        // The first of each group is passed over, so three interfaces with one id give two errors.
        foreach (var repeated in declarations.GroupBy(declaration => declaration.Id).SelectMany(group => group.Skip(1)))
        {
            context.ReportDiagnostic(repeated.Place.ToDiagnostic());
        }
    }
}
