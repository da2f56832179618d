using Generators.Common;
using Generators.Wire;

namespace Generators.Interfaces;

/// <summary>Writes the values of a message as one argument and the function that puts them into it.</summary>
internal static class ArgumentCode
{
    /// <summary>Lines that end a call like `Send(`: the values, then a static function that writes them.</summary>
    public static void WritePassing(CodeWriter code, string call, Value[] values)
    {
        if (values.Length == 0)
        {
            code.Line($"{call});");
            return;
        }
        var (passed, name) = values.Length == 1 ? (values[0].Name, values[0].Name) : ($"({string.Join(", ", values.Select(value => value.Name))})", "a");
        var prefix = values.Length == 1 ? "" : "a.";
        code.Open($"{call}{(call.EndsWith("(") ? "" : ", ")}{passed}, static (w, {name}) =>");
        ColumnCode.Write(code, values.Select(value => (prefix + value.Name, value.Type)));
        code.Close("});");
    }
}
