/*
 * Turns one marked type into a WireDeclaration. Parse checks the type, then its columns, and hands
 * both to StructCode, ClassCode or SetCode; all of them add to one list of problems. The result
 * carries the text, the problems and, for classes, the id that the generator needs for its
 * catalogue.
 */
using Generators.Common;
using Microsoft.CodeAnalysis;
using Microsoft.CodeAnalysis.CSharp;
using Microsoft.CodeAnalysis.CSharp.Syntax;

namespace Generators.Wire;

/// <summary>Reads a type marked <c>[Wire]</c>, finds the mistakes in it and has its other half written.</summary>
internal static class WireParser
{
    public static WireDeclaration Parse(GeneratorAttributeSyntaxContext context, CancellationToken cancellation)
    {
        var type = (INamedTypeSymbol)context.TargetSymbol;
        // An attribute without an id gives 0, which CheckType takes as the mark of a structure.
        var classId = (int)(context.Attributes[0].ConstructorArguments[0].Value as uint? ?? 0);
        var problems = new List<Problem>();
        CheckType(type, (TypeDeclarationSyntax)context.TargetNode, classId, problems);
        var columns = WireColumn.Parse(type, context.SemanticModel, problems);
        cancellation.ThrowIfCancellationRequested();

        string text = "";
        if (type.IsValueType) text = StructCode.Write(type, columns);
        else if (!IsSet(type)) text = ClassCode.Write(type, classId, columns, problems);
        else text = SetCode.Write(type, classId, columns, problems);

        // The count is tested after writing, because ClassCode and SetCode can add problems as
        // well. A single problem drops the whole text, and the mistakes are passed on alone.
        var file = new Declaration(type.FullName(), problems.Count == 0 ? text : "", new([.. problems]));
        return new WireDeclaration(file, type.IsValueType ? null : new WireClass(classId, type.Code()), Problem.At(WireRules.SameId, type));
    }

    private static void CheckType(INamedTypeSymbol type, TypeDeclarationSyntax declaration, int classId, List<Problem> problems)
    {
        if (!declaration.Modifiers.Any(SyntaxKind.PartialKeyword) || type.ContainingType != null) problems.Add(Problem.At(WireRules.Partial, type));
        // A structure must have id 0 and a class any other: a structure with 7 or a class with 0
        // is refused.
        if (type.IsValueType != (classId == 0)) problems.Add(Problem.At(WireRules.ClassId, type));
        if (!type.IsValueType && type.BaseType is { SpecialType: not SpecialType.System_Object } parent
            && !IsSet(type) && (!WireType.IsObject(parent) || parent.FullName() == $"{WireType.Core}.Class"))
        {
            problems.Add(Problem.At(WireRules.Base, type));
        }
    }

    /// <summary>
    /// Looks at the direct base alone, so a class derived from a set does not itself count as one.
    /// The open bracket lets any type argument match.
    /// </summary>
    private static bool IsSet(INamedTypeSymbol type) => type.BaseType?.FullName().StartsWith($"{WireType.Core}.RecordSet<", StringComparison.Ordinal) ?? false;
}
