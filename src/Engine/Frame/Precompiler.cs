using System.Reflection;
using System.Runtime.CompilerServices;

namespace Engine;

/// <summary>
/// The runtime compiles a method when it first runs, which holds up the frame in which something happens for the first time. This has it
/// done on another core beforehand.
/// </summary>
public static class Precompiler
{
    private const BindingFlags Declared =
        BindingFlags.DeclaredOnly | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.Instance | BindingFlags.Static;

    public static void Start(params Assembly[] assemblies)
    {
        // With fewer cores it would only be in the way of the frames.
        if (Environment.ProcessorCount > 2) new Thread(() => Compile(assemblies)) { IsBackground = true, Name = "Precompiler" }.Start();
    }

    public static void Compile(params Assembly[] assemblies)
    {
        try
        {
            MethodBase[] methods =
            [
                .. from type in assemblies.SelectMany(static assembly => assembly.GetTypes())
                   from method in type.GetMethods(Declared).Concat<MethodBase>(type.GetConstructors(Declared))
                   where !method.ContainsGenericParameters && method.GetMethodBody() != null
                   select method,
            ];
            foreach (var method in methods) RuntimeHelpers.PrepareMethod(method.MethodHandle);
            var generics = new GenericCalls(assemblies);
            foreach (var method in methods) generics.Compile(method);
        }
        catch (Exception error)
        {
            // The game runs without, only less evenly.
            Log.Warning($"Not all code could be compiled beforehand: {error.Message}");
        }
    }
}
