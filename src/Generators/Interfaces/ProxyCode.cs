/*
 * Writes a proxy class with one method per operation, a nested reply class for each operation that
 * is answered, and a helper that casts proxies. WriteCall and WriteReply meet in the name from
 * ReplyOf: the call creates the object whose class is written further down. Arguments go out
 * through ArgumentCode, results come back through ColumnCode.
 */
using Generators.Common;
using Generators.Wire;

namespace Generators.Interfaces;

/// <summary>Writes the calling half of a remote interface: the proxy, its cast and the objects that hold results.</summary>
internal static class ProxyCode
{
    public static void Write(CodeWriter code, string name, uint id, bool throws, Operation[] operations)
    {
        // IFaceId is an int, so an id above int.MaxValue is written as the negative number with
        // the same bits: 0xFFFFFFFF becomes -1. ServantCode writes it the same way, and the two
        // must agree.
        code.Open($"public partial class {name}Prx : ObjectPrxHelperBase")
            .Line($"public {name}Prx() {{ }}")
            .Line($"public {name}Prx({name}Prx? prx) : base(prx) {{ }}")
            .Line($"public {name}Prx(Transceiver? transceiver, Endpoint endpoint, bool collocateObj) : base(transceiver, endpoint, collocateObj) {{ }}")
            .Line($"public override int IFaceId => {(int)id};");
        if (throws) code.Line("protected override bool ThrowsWhenLost => true;");
        foreach (var operation in operations) WriteCall(code, operation);
        foreach (var operation in operations.Where(operation => !operation.IsOneWay)) WriteReply(code, operation);
        code.Close();

        code.Open($"public static class {name}PrxHelper")
            .Line($"public static {name}Prx? Cast(ObjectPrxHelperBase? prx) => prx == null ? null : new(prx.Transceiver, prx.Endpoint, prx.CollocatedObject);")
            .Close();
    }

    private static void WriteCall(CodeWriter code, Operation operation)
    {
        // A one-way operation returns nothing and needs no object for an answer. The others start
        // their call with a new reply object, which is also what the caller gets back from the
        // ValueTask.
        var (result, call) = operation.IsOneWay ? ("void", "Notify(") : ($"ValueTask<{ReplyOf(operation)}>", $"Call(new {ReplyOf(operation)}(), ");
        code.Line($"public virtual {result} {operation.Name}({string.Join(", ", operation.Arguments.Select(value => value.Parameter))}) =>");
        // The text ends after the operation id without a closing bracket; WritePassing adds the
        // values, if there are any, and closes the call.
        ArgumentCode.WritePassing(code, $"    {call}\"{operation.Name}\", {operation.Code}", operation.Arguments);
    }

    private static void WriteReply(CodeWriter code, Operation operation)
    {
        var head = $"public sealed class {ReplyOf(operation)} : Reply<{ReplyOf(operation)}, {operation.Return!.Code}>";
        // The return value is a type argument of the base class, so only out values need fields.
        // Without them the class has no body.
        if (operation.Results.Length == 0)
        {
            code.Line(head + ";");
            return;
        }
        code.Open(head);
        foreach (var result in operation.Results) code.Line($"public {result.Parameter}{StartOf(result)};");
        code.Open("protected override void ReadResults(ref BinaryReader r, Transceiver connection)");
        ColumnCode.Read(code, operation.Results.Select(result => (result.Name, result.Type)));
        code.Close().Close();
    }

    /// <summary>
    /// The first match wins, so a declared start goes before the defaults. Lists, single objects,
    /// proxies and texts begin as something other than null; the rest keep the default of their
    /// type.
    /// </summary>
    private static string StartOf(Value result) => result switch
    {
        { Start: { } start } => " = " + start,
        { Type.Shape: WireShape.List } or { Type: { Shape: WireShape.Single, Form: WireForm.Object or WireForm.Proxy } } => " = new()",
        { Type: { Shape: WireShape.Single, Form: WireForm.Text } } => " = \"\"",
        _ => "",
    };

    private static string ReplyOf(Operation operation) => $"TwowayResponseObject_{operation.Name}__";
}
