using System.Reflection;
using System.Reflection.Emit;
using System.Runtime.CompilerServices;

namespace Engine;

/// <summary>
/// Compiles generic code for the types that it is used with. Only the calls tell these: a list of trails, a message of this kind, the steps
/// of an awaited method.
/// </summary>
internal sealed class GenericCalls(Assembly[] own)
{
    private const byte LongCode = 0xFE;

    private static readonly OpCode[] s_codes = new OpCode[256], s_longCodes = new OpCode[256];

    private readonly HashSet<MethodBase> _known = [];
    private readonly Stack<MethodBase> _callers = [];

    static GenericCalls()
    {
        foreach (var field in typeof(OpCodes).GetFields(BindingFlags.Public | BindingFlags.Static))
            if (field.GetValue(null) is OpCode code) (code.Size == 1 ? s_codes : s_longCodes)[code.Value & 0xFF] = code;
    }

    /// <summary>Compiles what a method calls, and what that calls in turn.</summary>
    public void Compile(MethodBase method)
    {
        _callers.Push(method);
        while (_callers.TryPop(out var caller))
        {
            if (caller.GetMethodBody()?.GetILAsByteArray() is not { } code) continue;
            for (var i = 0; i < code.Length;) Step(caller, code, ref i);
        }
    }

    /// <summary>Reads one instruction.</summary>
    private void Step(MethodBase caller, byte[] code, ref int i)
    {
        var instruction = code[i] == LongCode ? s_longCodes[code[i + 1]] : s_codes[code[i]];
        i += instruction.Size;
        if (instruction.OperandType == OperandType.InlineMethod) Take(caller, BitConverter.ToInt32(code, i));
        i += instruction.OperandType switch
        {
            OperandType.InlineNone => 0,
            OperandType.ShortInlineBrTarget or OperandType.ShortInlineI or OperandType.ShortInlineVar => 1,
            OperandType.InlineVar => 2,
            OperandType.InlineI8 or OperandType.InlineR => 8,
            OperandType.InlineSwitch => 4 + 4 * BitConverter.ToInt32(code, i),
            _ => 4,
        };
    }

    private void Take(MethodBase caller, int token)
    {
        try
        {
            var called = caller.Module.ResolveMethod(
                token, caller.DeclaringType?.GetGenericArguments(), caller.IsGenericMethod ? caller.GetGenericArguments() : null);
            if (called != null) Take(called);
        }
        catch (Exception error) when (error is not OutOfMemoryException)
        {
            // Some of the runtime's own methods cannot be found or compiled this way. They are when they run.
        }
    }

    private void Take(MethodBase called)
    {
        if (called.IsAbstract || called.ContainsGenericParameters) return;
        Type[] types = [.. called.DeclaringType?.GetGenericArguments() ?? [], .. called.IsGenericMethod ? called.GetGenericArguments() : []];
        if (!Array.Exists(types, IsOwn) || !_known.Add(called)) return;
        RuntimeHelpers.PrepareMethod(called.MethodHandle, Array.ConvertAll(types, static type => type.TypeHandle));
        _callers.Push(called);

        // Two kinds of calls stand nowhere in the code: what a type does first of all, and the steps of what is awaited.
        if (called.DeclaringType?.TypeInitializer is { } first) Take(first);
        foreach (var type in types)
            if (type is { IsValueType: true, IsGenericType: true } && type.IsAssignableTo(typeof(IAsyncStateMachine)))
                foreach (var step in type.GetInterfaceMap(typeof(IAsyncStateMachine)).TargetMethods) Take(step);
    }

    private bool IsOwn(Type type) => Array.IndexOf(own, type.Assembly) >= 0 || type.IsGenericType && Array.Exists(type.GetGenericArguments(), IsOwn);
}
