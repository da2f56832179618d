using Generators.Common;
using Generators.Wire;

namespace Generators.Interfaces;

/// <summary>
/// Writes the answering half of a remote interface: the dispatcher, which reads requests and hands them to whoever subscribed
/// or overrides, and the servant that does nothing yet.
/// </summary>
internal static class ServantCode
{
    public static void Write(CodeWriter code, string name, uint id, Operation[] operations)
    {
        code.Open($"public abstract class {name}Disp_ : ObjectImpl")
            .Line($"public static readonly Dictionary<uint, string> all__ = new(new UIntEqualityComparer()) {{ {string.Join(", ", operations.Select(operation => $"[{operation.Code}] = \"{operation.Name}\""))} }};")
            .Line("public static readonly Dictionary<string, uint> from_all__ = all__.ToDictionary(pair => pair.Value, pair => pair.Key, new StringEqualityComparer());")
            .Line($"public override int IFaceId => {(int)id};");
        code.Open("public override void Dispatch__(ref BinaryReader reader__, Current current__)").Open("switch (current__.OperationId)");
        foreach (var operation in operations) code.Line($"case {operation.Code}: {operation.Name}__(ref reader__, current__); break;");
        code.Line("default: throw new OperationNotExistException();").Close().Close();
        foreach (var operation in operations) WriteOperation(code, operation);
        code.Close();

        code.Open($"public class {name}Override_ : {name}Disp_")
            .Line("/// <summary>Runs for a request that nobody carries out; unless it calls <paramref name=\"answer__\"/>, with code 0 and nothing else, the caller waits on.</summary>")
            .Line("protected virtual void Unwritten(string operation__, Action answer__, Current current__) { }");
        foreach (var operation in operations) WriteEmpty(code, operation);
        code.Close();
    }

    private static void WriteOperation(CodeWriter code, Operation operation)
    {
        var name = operation.Name;
        var arguments = string.Concat(operation.Arguments.Select(value => value.Name + ", "));
        var deliver = $"if ({name}_Callback__ != null) {name}_Callback__({arguments}{(operation.IsOneWay ? "" : "return_action__, ")}current__); else {name}({arguments}{(operation.IsOneWay ? "" : "return_action__, ")}current__);";

        code.Line($"public delegate void Delegate_{name}__({ParametersOf(operation)});");
        if (!operation.IsOneWay) code.Line($"public delegate void Delegate_{name}__out__({string.Join(", ", Answer(operation).Select(value => value.Parameter))});");
        code.Line($"public Delegate_{name}__? {name}_Callback__;");
        code.Line($"public abstract void {name}({ParametersOf(operation)});");

        code.Open($"private void {name}__(ref BinaryReader r, Current current__)");
        if (operation.Arguments.Any(value => value.Type.Form == WireForm.Proxy)) code.Line("var connection = current__.Transceiver;");
        ColumnCode.Read(code, operation.Arguments.Select(value => (value.Name, value.Type)), declare: true);
        if (operation.IsOneWay) code.Line(deliver);
        else WriteAnswered(code, operation, deliver);
        code.Close();
    }

    private static void WriteAnswered(CodeWriter code, Operation operation, string deliver)
    {
        var answer = Answer(operation);
        code.Line("if (BeginReply(current__) is not { } reply__) return;");
        code.Line($"Delegate_{operation.Name}__out__ return_action__ = ({string.Join(", ", answer.Select(value => value.Name))}) =>");
        ArgumentCode.WritePassing(code, "    reply__.Send(", answer);
        code.Line($"try {{ {deliver} }} catch (Exception exception__) {{ reply__.Send(exception__); }}");
    }

    private static void WriteEmpty(CodeWriter code, Operation operation)
    {
        var nothing = string.Join(", ", Answer(operation).Select(_ => "default!"));
        var body = operation.IsOneWay ? " { }" : $" => Unwritten(\"{operation.Name}\", () => return_action__({nothing}), current__);";
        code.Line($"public override void {operation.Name}({ParametersOf(operation)}){body}");
    }

    private static string ParametersOf(Operation operation) =>
        string.Concat(operation.Arguments.Select(value => value.Parameter + ", "))
        + (operation.IsOneWay ? "" : $"Delegate_{operation.Name}__out__ return_action__, ") + "Current current__";

    /// <summary>What an answer carries: the return value, then the results.</summary>
    private static Value[] Answer(Operation operation) =>
        [new Value("ret__", operation.Return!, null), .. operation.Results.Select(result => result with { Name = result.Name + "__" })];
}
