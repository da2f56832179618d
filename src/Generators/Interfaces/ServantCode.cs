/*
 * Writes an abstract dispatcher and an empty class derived from it. In the written code,
 * Dispatch__ picks a private method by operation id; that method reads the arguments, prepares the
 * reply if one is due, and calls the subscribed callback or else the virtual method.
 * WriteOperation writes all of this for one operation, with WriteReply for the answering part, and
 * both rely on Answer for the values that go back.
 */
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
        // In the written class all__ has to stand before from_all__, because static fields are
        // initialised in the order of the text and the second is built from the first.
        code.Open($"public abstract class {name}Disp_ : Servant")
            .Line($"public static readonly Dictionary<uint, string> all__ = new(new UIntEqualityComparer()) {{ {string.Join(", ", operations.Select(operation => $"[{operation.Code}] = \"{operation.Name}\""))} }};")
            .Line("public static readonly Dictionary<string, uint> from_all__ = all__.ToDictionary(pair => pair.Value, pair => pair.Key, new StringEqualityComparer());")
            .Line($"public override int IFaceId => {(int)id};");
        code.Open("public override void Dispatch__(ref BinaryReader reader__, Current current__)").Open("switch (current__.OperationId)");
        // The private method has the operation's name with two underscores added, which keeps it
        // apart from the virtual one that users override.
        foreach (var operation in operations) code.Line($"case {operation.Code}: {operation.Name}__(ref reader__, current__); break;");
        code.Line("default: throw new OperationNotExistException();").Close().Close();
        foreach (var operation in operations) WriteOperation(code, operation);
        code.Close().Line($"public class {name}Override_ : {name}Disp_;");
    }

    private static void WriteOperation(CodeWriter code, Operation operation)
    {
        var (name, answer) = (operation.Name, Answer(operation));
        // The delegate and the virtual method share this list, so either can take the same call:
        // first the arguments, then the action that answers unless the operation is one-way, then
        // the current request.
        var parameters = string.Concat(operation.Arguments.Select(value => value.Parameter + ", "))
            + (operation.IsOneWay ? "" : $"Delegate_{name}__out__ return_action__, ") + "Current current__";
        // An operation nobody wrote does nothing if it is one-way. Otherwise Unwritten gets an
        // action that answers with one default per value, so a return value and two results give
        // three.
        var nobody = operation.IsOneWay ? "{ }" : $"=> Unwritten(\"{name}\", () => return_action__({string.Join(", ", answer.Select(_ => "default!"))}), current__);";

        code.Line($"public delegate void Delegate_{name}__({parameters});");
        if (!operation.IsOneWay) code.Line($"public delegate void Delegate_{name}__out__({string.Join(", ", answer.Select(value => value.Parameter))});");
        code.Line($"public Delegate_{name}__? {name}_Callback__;")
            .Line($"public virtual void {name}({parameters}) {nobody}")
            .Open($"private void {name}__(ref BinaryReader r, Current current__)");
        // The local has the name that ReadResults uses for its parameter in the proxy, and must be
        // declared before the columns are read.
        if (operation.Arguments.Any(value => value.Type.Form == WireForm.Proxy)) code.Line("var connection = current__.Transceiver;");
        ColumnCode.Read(code, operation.Arguments.Select(value => (value.Name, value.Type)), declare: true);
        // Arguments are read before the reply begins, and the reply must exist before delivery,
        // since return_action__ is one of the values handed over.
        if (!operation.IsOneWay) WriteReply(code, operation, answer);
        // A subscribed callback takes the place of the virtual method, which runs only while the
        // field is null.
        var deliver = $"({name}_Callback__ ?? {name})({string.Concat(operation.Arguments.Select(value => value.Name + ", "))}{(operation.IsOneWay ? "" : "return_action__, ")}current__);";
        // An exception goes back to the caller as the reply. A one-way operation has no reply to
        // carry it, so there it leaves the method.
        code.Line(operation.IsOneWay ? deliver : $"try {{ {deliver} }} catch (Exception exception__) {{ reply__.Send(exception__); }}").Close();
    }

    private static void WriteReply(CodeWriter code, Operation operation, Value[] answer)
    {
        // If BeginReply gives null, the written method returns at once and the operation is not
        // delivered.
        code.Line("if (BeginReply(current__) is not { } reply__) return;");
        // A lone return value fits reply__.Answer directly. With more, a lambda takes them all and
        // WritePassing sends them as one tuple.
        if (answer.Length == 1)
        {
            code.Line($"Delegate_{operation.Name}__out__ return_action__ = reply__.Answer;");
            return;
        }
        code.Line($"Delegate_{operation.Name}__out__ return_action__ = ({string.Join(", ", answer.Select(value => value.Name))}) =>");
        ArgumentCode.WritePassing(code, "    reply__.Send(", answer);
    }

    /// <summary>What an answer carries: the return value, then the results.</summary>
    private static Value[] Answer(Operation operation) =>
        operation.IsOneWay ? [] : [new Value("ret__", operation.Return!, null), .. operation.Results.Select(result => result with { Name = result.Name + "__" })];
}
