/*
 * Describes one method of a remote interface as the code writers need it: its id, what it returns,
 * what goes out and what comes back. Parse adds whatever breaks the rules to the caller's list and
 * still returns an operation, so that one pass finds the problems of every method.
 */
using System.Security.Cryptography;
using System.Text;
using Generators.Common;
using Generators.Wire;
using Microsoft.CodeAnalysis;

namespace Generators.Interfaces;

/// <summary>One operation of a remote interface.</summary>
internal sealed record Operation(string Name, uint Id, WireType? Return, Value[] Arguments, Value[] Results)
{
    public bool IsOneWay => Return == null;

    /// <summary>
    /// Eight hex digits and a suffix, ready to stand in generated code: 255 becomes 0x000000FFu.
    /// </summary>
    public string Code => $"0x{Id:X8}u";

    public static Operation Parse(IMethodSymbol method, MD5 digest, List<Problem> problems)
    {
        var isOneWay = method.Attribute($"{WireType.Core}.OneWayAttribute") != null;
        var results = method.Parameters.Where(parameter => parameter.RefKind == RefKind.Out).ToArray();
        if (method.IsGenericMethod || method.Parameters.Any(parameter => parameter.RefKind is not (RefKind.None or RefKind.Out)))
        {
            problems.Add(Problem.At(InterfaceRules.Member, method));
        }
        if (isOneWay && (!method.ReturnsVoid || results.Length > 0)) problems.Add(Problem.At(InterfaceRules.OneWay, method));
        if (!isOneWay && (method.ReturnsVoid || !WireType.Of(method.ReturnType).IsFixed)) problems.Add(Problem.At(InterfaceRules.Return, method));

        // Keyed by position, so that arguments and results can be picked apart below and each
        // group keeps the order of declaration, which is also the order they are written and read
        // in.
        var values = method.Parameters.ToDictionary(parameter => parameter.Ordinal, Value.Of);
        foreach (var parameter in method.Parameters)
        {
            if (values[parameter.Ordinal].Type.Form == WireForm.None) problems.Add(Problem.At(InterfaceRules.Type, parameter));
        }
        return new Operation(method.Name, IdOf(method.Name, digest), isOneWay ? null : WireType.Of(method.ReturnType),
            [.. method.Parameters.Where(parameter => parameter.RefKind != RefKind.Out).Select(parameter => values[parameter.Ordinal])],
            [.. results.Select(parameter => values[parameter.Ordinal])]);
    }

    private static uint IdOf(string name, MD5 digest)
    {
        var hash = digest.ComputeHash(Encoding.UTF8.GetBytes(name));
        // The first four bytes, lowest first: 01 02 03 04 gives 0x04030201. Only the name goes in,
        // so overloads share an id, and renaming a method changes it for both sides.
        return (uint)(hash[0] | hash[1] << 8 | hash[2] << 16 | hash[3] << 24);
    }
}
