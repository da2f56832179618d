/*
 * Turns columns into the C# lines that write them to w or read them from r. Write and Read both go
 * through InRuns, which batches neighbouring fixed-width values and passes the others to WriteOne
 * or ReadOne, so both directions lay the bytes out alike. A change to one direction therefore
 * needs its counterpart in the other. LeastSize adds up the fields of a structure by calling
 * itself on their types.
 */
using Generators.Common;

namespace Generators.Wire;

/// <summary>Writes the lines that write and read a row of columns.</summary>
internal static class ColumnCode
{
    /// <summary>Lines that write the values to `w`; those of fixed width that follow each other share one test for room.</summary>
    public static void Write(CodeWriter code, IEnumerable<(string Name, WireType Type)> values) =>
        InRuns(code, values, "w", "Put", value => value.Name, value => WriteOne(value.Name, value.Type));

    /// <summary>Lines that read the values from `r`, into what is there or, when they declare it, into new variables.</summary>
    public static void Read(CodeWriter code, IEnumerable<(string Name, WireType Type)> values, bool declare = false) =>
        InRuns(code, values, "r", "Get", value => $"out {(declare ? value.Type.Code + " " : "")}{value.Name}",
            value => (declare ? $"{value.Type.Code} {value.Name} = {(value.Type.Shape == WireShape.List ? "new()" : "default!")}; " : "") + ReadOne(value.Name, value.Type));

    /// <summary>The fewest bytes that a value can take.</summary>
    public static int LeastSize(WireType type) => type switch
    {
        { Shape: not WireShape.Single } or { Form: WireForm.Object or WireForm.Proxy } => 1,
        { Form: WireForm.Text } => 4,
        { Form: WireForm.Fields } => WireColumn.AllOf((Microsoft.CodeAnalysis.INamedTypeSymbol)type.Element).Sum(column => LeastSize(column.Type)),
        _ => type.Size,
    };

    /// <summary>
    /// For sizes 4 and 8, then a text, then a size 4, this writes run1 of 12 bytes with offsets 0
    /// and 4, the line for the text, and run2 of 4 bytes with offset 0. The numbering starts again
    /// with each call, so two calls must not write into the same generated scope.
    /// </summary>
    private static void InRuns(CodeWriter code, IEnumerable<(string Name, WireType Type)> values, string stream, string verb,
        Func<(string Name, WireType Type), string> argument, Func<(string Name, WireType Type), string> single)
    {
        var run = new List<(string Name, WireType Type)>();
        var runs = 0;
        foreach (var value in values)
        {
            if (value.Type.IsFixed)
            {
                run.Add(value);
                continue;
            }
            // The waiting run has to go out before this value, or the order on the wire would no
            // longer be that of the columns.
            Flush();
            code.Line(single(value));
        }
        // Writes the run that ends the row, which no later value would flush.
        Flush();

        void Flush()
        {
            // Two variable values in a row, or an empty row, leave nothing to flush; no run is
            // written then.
            if (run.Count == 0) return;
            var offset = 0;
            var name = "run" + ++runs;
            code.Line($"var {name} = {stream}.Run({run.Sum(value => value.Type.Size)});");
            foreach (var value in run)
            {
                code.Line($"{name}.{verb}({offset}, {argument(value)});");
                offset += value.Type.Size;
            }
            run.Clear();
        }
    }

    /// <summary>
    /// Fixed-width values do not come here, as InRuns has taken them out. A single value that
    /// matches none of the named forms is written as an object.
    /// </summary>
    private static string WriteOne(string name, WireType type) => type switch
    {
        { Shape: WireShape.Single, Form: WireForm.Text } => $"{name}.EncryptToStream(w);",
        { Shape: WireShape.Single, Form: WireForm.Fields } => $"{name}.Write(w);",
        { Shape: WireShape.Single, Form: WireForm.Proxy } => $"w.Write({name});",
        { Shape: WireShape.Single } => $"w.WriteObject({name});",
        _ => $"w.Write{Container(type)}({name});",
    };

    /// <summary>
    /// Structures, objects and containers are read into the variable itself, so it must already be
    /// assigned; that is why Read gives declared variables a first value. The proxy lines use a
    /// variable named connection, which the surrounding generated code must supply.
    /// </summary>
    private static string ReadOne(string name, WireType type) => type switch
    {
        { Shape: WireShape.Single, Form: WireForm.Text } => $"{name} = r.ReadDecryptString();",
        { Shape: WireShape.Single, Form: WireForm.Fields } => $"{name}.Read(ref r);",
        { Shape: WireShape.Single, Form: WireForm.Proxy } => $"{name} = r.ReadProxy<{type.ElementCode}>(connection);",
        { Shape: WireShape.Single } => $"r.ReadObject(ref {name});",
        { Form: WireForm.Proxy } => $"r.ReadProxies(ref {name}, connection);",
        _ => $"r.Read{Container(type)}(ref {name});",
    };

    /// <summary>
    /// Gives the end of the helper's name. A list of plain values ends in List and an array of them
    /// in Array, while objects, structures and proxies use one name for both shapes.
    /// </summary>
    private static string Container(WireType type) => type.Form switch
    {
        WireForm.Object => "Objects",
        WireForm.Fields => "Values",
        WireForm.Proxy => "Proxies",
        _ => type.Shape.ToString(),
    };
}
