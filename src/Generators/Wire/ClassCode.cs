/*
 * Writes the generated half of a wire class as C# text: its start and reset, its wire form, its
 * copying and its keys. Write runs these steps in turn on one CodeWriter, and SetCode reuses
 * Begin, WriteStart and WriteForm for record sets. Below them, StartOf, ResetOf, CopyOf and AddOf
 * each turn one column into one statement or expression, chosen by its shape and form. The
 * statements from CopyOf and AddOf name the variable s, which WriteCopy declares in the generated
 * method.
 */
using Generators.Common;
using Microsoft.CodeAnalysis;

namespace Generators.Wire;

/// <summary>Writes the other half of a message or a record.</summary>
internal static class ClassCode
{
    public static string Write(INamedTypeSymbol type, int classId, WireColumn[] columns, List<Problem> problems)
    {
        var isRecord = type.Lineage().Any(ancestor => ancestor.FullName() == $"{WireType.Core}.Record");
        // Keys come from the whole lineage, in reversed order, while columns holds just what this
        // type declares. The order matters: it becomes the parameter order of EqualKey and the
        // sort order of CompareKey.
        var keys = type.Lineage().Reverse().SelectMany(WireColumn.AllOf).Where(column => column.IsKey).ToArray();
        if (isRecord && columns.Length > 0 && keys.Length == 0) problems.Add(Problem.At(WireRules.Key, type));

        // A base is added here when the declaration names none; otherwise the declaration's own
        // base stands.
        var code = Begin(type, classId, type.BaseType?.SpecialType == SpecialType.System_Object ? " : global::ZozivuVIR.Message" : "");
        if (columns.Length > 0)
        {
            WriteStart(code, type, columns);
            WriteForm(code, type, columns);
            WriteCopy(code, type, columns);
        }
        if (columns.Any(column => column.Moves) && isRecord) code.Line("public override bool Increases => true;");
        // A type that adds no key of its own gets no key methods here. One that adds a key gets
        // methods over inherited and own keys together.
        if (columns.Any(column => column.IsKey)) WriteKeys(code, type, keys, isRecord);
        return code.Close().ToString();
    }

    /// <summary>
    /// Leaves the class open, so the caller must close it after writing the members.
    /// </summary>
    public static CodeWriter Begin(INamedTypeSymbol type, int classId, string parent) => new CodeWriter(type, "ZozivuVIR.StreamExtensions")
        .Open($"partial class {type.Name}{parent}")
        .Line($"public override int ClassId__ => {classId};");

    /// <summary>How a new object starts and how a kept one is set back.</summary>
    public static void WriteStart(CodeWriter code, INamedTypeSymbol type, WireColumn[] columns)
    {
        // Columns with an initializer are left out, since the declaration itself already starts
        // them.
        var starts = columns.Where(column => column.Start == null && StartOf(column) != null).ToArray();
        // A constructor in the declaration takes away the implicit parameterless one, so one is
        // written then even when no column needs a start.
        if (starts.Length > 0 || type.InstanceConstructors.Any(constructor => !constructor.IsImplicitlyDeclared))
        {
            code.Open($"public {type.Name}()");
            foreach (var column in starts) code.Line($"{column.Name} = {StartOf(column)};");
            code.Close();
        }
        // The base resets its own columns first; the lines after it deal with those declared here.
        code.Open("public override void OnDestroy()").Line("base.OnDestroy();");
        foreach (var column in columns) code.Line(ResetOf(column));
        code.Close();
    }

    /// <summary>The columns on the wire, unless the declaration writes or reads them itself.</summary>
    public static void WriteForm(CodeWriter code, INamedTypeSymbol type, WireColumn[] columns)
    {
        // Both directions use this one array, so columns are read in the order in which they were
        // written. A handwritten WriteColumns or ReadColumns must keep to that order too.
        var values = columns.Select(column => (column.Name, column.Type)).ToArray();
        // GetMembers sees members of this type alone, so an inherited WriteColumns does not stop
        // the override from being written.
        if (!type.GetMembers("WriteColumns").Any())
        {
            code.Open("protected override void WriteColumns(global::ZozivuVIR.BinaryWriter w)").Line("base.WriteColumns(w);");
            ColumnCode.Write(code, values);
            code.Close();
        }
        if (!type.GetMembers("ReadColumns").Any())
        {
            code.Open("protected override void ReadColumns(ref global::ZozivuVIR.BinaryReader r)").Line("base.ReadColumns(ref r);");
            ColumnCode.Read(code, values);
            code.Close();
        }
    }

    /// <summary>
    /// Columns that move (increases and stamps) are treated apart from the rest. The rest are
    /// copied for every way of copying but Increase; the moving ones follow the switch from
    /// WriteIncrease, which has no case for Plain and so leaves them untouched.
    /// </summary>
    private static void WriteCopy(CodeWriter code, INamedTypeSymbol type, WireColumn[] columns)
    {
        code.Open("protected override void CopyColumns(global::ZozivuVIR.Message from, global::ZozivuVIR.Copying how)");
        // The base call comes before the type test, so columns of a shared base are still handled
        // when the source is of another type.
        code.Line("base.CopyColumns(from, how);").Line($"if (from is not {type.Name} s) return;");
        if (columns.All(column => column.Moves)) code.Line("if (how == global::ZozivuVIR.Copying.Plain) return;");
        else
        {
            code.Open("if (how != global::ZozivuVIR.Copying.Increase)");
            foreach (var column in columns.Where(column => !column.Moves)) code.Line(CopyOf(column));
            code.Close();
        }
        if (columns.Any(column => column.Moves)) WriteIncrease(code, [.. columns.Where(column => column.Moves)]);
        code.Close();
    }

    /// <summary>
    /// Take an increase column that holds 5 while the source holds 3: All gives 3, Increase gives 8
    /// and Fresh gives 0.
    /// </summary>
    private static void WriteIncrease(CodeWriter code, WireColumn[] columns)
    {
        code.Open("switch (how)").Line("case global::ZozivuVIR.Copying.All:");
        foreach (var column in columns) code.Line("    " + CopyOf(column));
        code.Line("    break;").Line("case global::ZozivuVIR.Copying.Increase:");
        foreach (var column in columns) code.Line("    " + AddOf(column));
        code.Line("    break;").Line("case global::ZozivuVIR.Copying.Fresh:");
        // Arrays are not set to default, which would make them null; they go to the copy helper,
        // which is told through how that the copy is Fresh.
        foreach (var column in columns) code.Line("    " + (column.Type.Shape == WireShape.Array ? CopyOf(column) : $"{column.Name} = default;"));
        code.Line("    break;").Close();
    }

    /// <summary>
    /// Runs when the type declares a key itself, so keys has a last element for the final return.
    /// </summary>
    private static void WriteKeys(CodeWriter code, INamedTypeSymbol type, WireColumn[] keys, bool isRecord)
    {
        var arguments = string.Join(", ", keys.Select(key => $"{key.Type.Code} {key.Name}"));
        // The parameters bear the names of the columns, so this. is needed to reach the column.
        code.Line($"public bool EqualKey({arguments}) => {string.Join(" && ", keys.Select(key => $"this.{key.Name} == {key.Name}"))};");
        if (!isRecord) return;
        // For keys A and B the method returns A's comparison if the two differ in A, and otherwise
        // B's, whatever it gives.
        code.Open("protected override int CompareKey(global::ZozivuVIR.Record to)").Line($"var other = ({type.Name})to;");
        foreach (var key in keys.Take(keys.Length - 1)) code.Line($"if ({key.Name} != other.{key.Name}) return {Comparison(key)};");
        code.Line($"return {Comparison(keys[keys.Length - 1])};").Close();
    }

    /// <summary>
    /// Enums are compared as their underlying numbers, because Enum.CompareTo takes an object and
    /// would box.
    /// </summary>
    private static string Comparison(WireColumn key) => key.Type.Element is INamedTypeSymbol { EnumUnderlyingType: { } width }
        ? $"(({width.Code()}){key.Name}).CompareTo(({width.Code()})other.{key.Name})" : $"{key.Name}.CompareTo(other.{key.Name})";

    /// <summary>
    /// The shape arms stand before the form arms, so that a list or array of texts is not started
    /// as a single text. Length is a capacity for a list but the real element count for an array: 8
    /// gives new(8) or new T[8]. Text arrays go through Texts, as new string[8] would hold nulls. A
    /// null result means that the type's default will do.
    /// </summary>
    private static string? StartOf(WireColumn column) => column.Type switch
    {
        { Shape: WireShape.List } => column.Length > 0 ? $"new({column.Length})" : "new()",
        { Shape: WireShape.Array, Form: WireForm.Text } when column.Length > 0 => $"Texts({column.Length})",
        { Shape: WireShape.Array } => column.Length > 0 ? $"new {column.Type.ElementCode}[{column.Length}]" : "[]",
        { Form: WireForm.Text } => "\"\"",
        { Form: WireForm.Object } => "new()",
        _ => null,
    };

    /// <summary>
    /// A declared start wins over every other arm, so such a list is assigned anew instead of
    /// cleared. Other lists and objects are reset in place and stay the same instances; the ?. lets
    /// a null one pass.
    /// </summary>
    private static string ResetOf(WireColumn column) => column.Type switch
    {
        _ when column.Start != null => $"{column.Name} = {column.Start};",
        { Shape: WireShape.List } => $"{column.Name}?.Clear();",
        { Shape: WireShape.Array } => $"Reset({column.Name});",
        { Form: WireForm.Text } => $"{column.Name} = \"\";",
        { Form: WireForm.Object } => $"{column.Name}?.OnDestroy();",
        _ => $"{column.Name} = default;",
    };

    /// <summary>
    /// Arrays and single objects are passed by ref, so the helper can replace the target; lists are
    /// handed over as they are. What matches no arm is plainly assigned.
    /// </summary>
    private static string CopyOf(WireColumn column) => column.Type switch
    {
        { Shape: WireShape.Array } => $"Copy{(column.Type.Form == WireForm.Object ? "Objects" : "")}(ref {column.Name}, s.{column.Name}, how);",
        { Shape: WireShape.List, Form: WireForm.Object } => $"CopyObjects({column.Name}, s.{column.Name});",
        { Shape: WireShape.List } => $"Copy({column.Name}, s.{column.Name});",
        { Form: WireForm.Object } => $"Copy(ref {column.Name}, s.{column.Name});",
        _ => $"{column.Name} = s.{column.Name};",
    };

    /// <summary>
    /// A stamp is overwritten unless the source holds the default, so an unset stamp in a change
    /// does not wipe the kept one. An increase is summed.
    /// </summary>
    private static string AddOf(WireColumn column) => column.Type.Shape == WireShape.Array
        ? $"{(column.IsStamp ? "Stamp" : "Add")}({column.Name}, s.{column.Name});"
        : column.IsStamp ? $"if (s.{column.Name} != default) {column.Name} = s.{column.Name};"
        : $"{column.Name} += s.{column.Name};";
}
