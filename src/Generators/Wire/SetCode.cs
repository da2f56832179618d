/*
 * Writes the generated half of a record set, and a ChangeTables class that looks rows up by key in
 * the new and old tables. Write checks each column first and goes on when there are no problems,
 * because the later steps cast column types to row classes and search their keys. The optional
 * owner names a key that the rows share: SetKey assigns it throughout the set, and the accessors
 * choose their parameters by it.
 */
using Generators.Common;
using Microsoft.CodeAnalysis;

namespace Generators.Wire;

/// <summary>Writes the other half of a record set, and the class that edits one.</summary>
internal static class SetCode
{
    public static string Write(INamedTypeSymbol type, int classId, WireColumn[] columns, List<Problem> problems)
    {
        var owner = type.Attribute($"{WireType.Core}.OwnerAttribute")?.ConstructorArguments[0].Value as string;
        foreach (var column in columns) Check(column, owner, problems);
        // The list also holds mistakes found before this call, so any of those stops the writing
        // too.
        if (problems.Count > 0) return "";

        var code = ClassCode.Begin(type, classId, "");
        ClassCode.WriteStart(code, type, columns);
        ClassCode.WriteForm(code, type, columns);
        code.Open($"protected override void Visit<TVisitor>(TVisitor visitor, {type.Name} other)");
        foreach (var column in columns) code.Line($"visitor.{(IsList(column) ? "List" : "Single")}(ref {column.Name}, ref other.{column.Name});");
        code.Close();
        if (owner != null) WriteOwner(code, columns, owner);
        code.Close();

        // The set's class is closed by now, so this one stands beside it.
        code.Open($"public sealed class {type.Name}ChangeTables({type.Name} oldTables, {type.Name} outTables) : global::ZozivuVIR.ChangeTables<{type.Name}>(oldTables, outTables)");
        foreach (var column in columns) WriteAccessor(code, column, owner);
        return code.Close().ToString();
    }

    /// <summary>
    /// A column must be a single record or a list of records. The owner is looked up after that
    /// test, as Keys casts the element to a class. With an owner, each row type must have a key of
    /// that name, since SetKey assigns it in every column.
    /// </summary>
    private static void Check(WireColumn column, string? owner, List<Problem> problems)
    {
        var isRow = column.Type is { Form: WireForm.Object, Shape: not WireShape.Array }
            && Row(column).Lineage().Any(ancestor => ancestor.FullName() == $"{WireType.Core}.Record");
        if (!isRow) problems.Add(Problem.At(WireRules.Member, column.Field));
        else if (owner != null && !Keys(column).Any(key => key.Name == owner)) problems.Add(Problem.At(WireRules.Owner, column.Field));
    }

    private static void WriteOwner(CodeWriter code, WireColumn[] columns, string owner)
    {
        // Check has found this key in each column, so the first one can supply the parameter's
        // type.
        var key = Keys(columns[0]).First(column => column.Name == owner);
        code.Open($"public void SetKey({key.Type.Code} {owner})");
        foreach (var column in columns)
        {
            code.Line(IsList(column) ? $"foreach (var row in {column.Name}) row.{owner} = {owner};" : $"{column.Name}.{owner} = {owner};");
        }
        code.Close();
    }

    /// <summary>The accessor asks for the owner once, then for the keys that tell the owner's rows apart.</summary>
    private static void WriteAccessor(CodeWriter code, WireColumn column, string? owner)
    {
        // Owner keys other than the set's own are dropped. With owner A and keys A and B, both
        // owners, and C, a list's accessor takes A and C.
        var keys = Keys(column).Where(key => !key.IsOwner || owner == null || key.Name == owner).ToArray();
        // A single row is asked for by its first remaining key alone.
        if (!IsList(column)) keys = [.. keys.Take(1)];
        var arguments = string.Join(", ", keys.Select(key => $"{key.Type.Code} {key.Name}"));
        var isSame = string.Join(" && ", keys.Select(key => $"row.{key.Name} == {key.Name}"));
        // Looking in a list may find no row, so that accessor's result is nullable.
        var (nullable, helper) = IsList(column) ? ("?", "Row") : ("", "Single");
        code.Line($"public {column.Type.ElementCode}{nullable} {column.Name}({arguments}) => {helper}(OutTables.{column.Name}, OldTables.{column.Name}, row => {isSame});");
    }

    private static bool IsList(WireColumn column) => column.Type.Shape == WireShape.List;

    private static INamedTypeSymbol Row(WireColumn column) => (INamedTypeSymbol)column.Type.Element;

    /// <summary>
    /// Takes the keys in the same order as ClassCode, so accessors and EqualKey list them alike.
    /// </summary>
    private static IEnumerable<WireColumn> Keys(WireColumn column) =>
        Row(column).Lineage().Reverse().SelectMany(WireColumn.AllOf).Where(key => key.IsKey);
}
