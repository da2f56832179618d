/*
 * Writes the generated half of a wire structure: a constructor over all columns, Init, CopyTo and
 * Deconstruct. A structure that travels as one block of memory gets no more than that; others also
 * implement IWireValue with a least size, Write and Read, whose lines come from ColumnCode. The
 * constructor is where arrays are copied, through TakeOf, and CopyTo relies on it.
 */
using Generators.Common;
using Microsoft.CodeAnalysis;

namespace Generators.Wire;

/// <summary>Writes the other half of a structure that travels as its fields.</summary>
internal static class StructCode
{
    public static string Write(INamedTypeSymbol type, WireColumn[] columns)
    {
        var values = columns.Select(column => (column.Name, column.Type)).ToArray();
        var inBlock = WireType.Of(type).Form == WireForm.Block;
        var code = new CodeWriter(type, "ZozivuVIR.StreamExtensions");
        code.Open($"partial struct {type.Name}{(inBlock ? "" : " : global::ZozivuVIR.IWireValue")}");

        code.Line($"public {type.Name}({string.Join(", ", values.Select(value => $"{value.Type.Code} {value.Name}"))}) {{ {string.Join(" ", columns.Select(TakeOf))} }}");
        code.Line("public void Init() => this = default;");
        // Going through the constructor gives the target arrays of its own; a plain assignment
        // would share them.
        code.Line($"public void CopyTo(ref {type.Name} target__) => target__ = new({string.Join(", ", values.Select(value => value.Name))});");
        // Unlike the constructor, this hands out the fields as they are, arrays included.
        code.Line($"public void Deconstruct({string.Join(", ", values.Select(value => $"out {value.Type.Code} {value.Name}"))}) {{ {string.Join(" ", values.Select(value => $"{value.Name} = this.{value.Name};"))} }}");
        if (!inBlock) WriteForm(code, values);
        return code.Close().ToString();
    }

    /// <summary>A structure shares neither its arrays nor the objects in them.</summary>
    private static string TakeOf(WireColumn column) => $"this.{column.Name} = {column.Name}" + column.Type switch
    {
        { Shape: WireShape.Array, Form: WireForm.Object } => $" == null ? null : global::System.Array.ConvertAll({column.Name}, item => item == null ? null! : global::ZozivuVIR.MessageExtensions.CopyTable(item)!);",
        { Shape: WireShape.Array } => "?.AsSpan().ToArray();",
        _ => ";",
    };

    private static void WriteForm(CodeWriter code, (string Name, WireType Type)[] values)
    {
        // A 4-byte number, a text and an array make 4 + 4 + 1 = 9.
        code.Line($"static int global::ZozivuVIR.IWireValue.LeastSize => {values.Sum(value => ColumnCode.LeastSize(value.Type))};");
        code.Open("public void Write(global::ZozivuVIR.BinaryWriter w)");
        ColumnCode.Write(code, values);
        code.Close();
        code.Open("public void Read(ref global::ZozivuVIR.BinaryReader r)");
        // Variable columns may be read into what is already there, and a copied structure can
        // share its arrays with another. Clearing first makes reading start from nothing; done
        // later, it would wipe the values just read.
        if (values.Any(value => !value.Type.IsFixed)) code.Line("this = default;");
        ColumnCode.Read(code, values);
        code.Close();
    }
}
