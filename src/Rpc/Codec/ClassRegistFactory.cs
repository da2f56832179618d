using System.Runtime.CompilerServices;

namespace ZozivuVIR;

/// <summary>
/// The start-up step of the class factory. Assemblies with classes of their own add their creator when they are first
/// touched; a program that may read such a class before it has touched its assembly calls <see cref="Init"/> first.
/// </summary>
public static class ClassRegistFactory
{
    /// <summary>Lets every loaded assembly register its classes; those that already did are left alone.</summary>
    public static void Init()
    {
        foreach (var assembly in AppDomain.CurrentDomain.GetAssemblies())
            if (!assembly.IsDynamic) RuntimeHelpers.RunModuleConstructor(assembly.ManifestModule.ModuleHandle);
    }
}
