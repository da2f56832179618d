using System.ComponentModel;
using System.Reflection;

namespace Engine;

/// <summary>The classes that templates name, of all assemblies. Each assembly's generated start-up code lists its own.</summary>
public static class Classes
{
    private static readonly Dictionary<string, (Assembly Assembly, string FullName)> s_names = [];
    private static readonly Dictionary<string, Type?> s_found = [];

    /// <summary>Finds a class by its name without namespace.</summary>
    public static Type? Find(string name)
    {
        lock (s_names)
        {
            if (s_found.TryGetValue(name, out var type)) return type;
            if (s_names.TryGetValue(name, out var entry)) type = entry.Assembly.GetType(entry.FullName);
            s_found[name] = type;
            return type;
        }
    }

    /// <param name="fullNames">With namespaces, separated by white space. A later assembly's class hides one of the same name.</param>
    [EditorBrowsable(EditorBrowsableState.Never)]
    public static void Add(Assembly assembly, string fullNames)
    {
        lock (s_names)
        {
            s_found.Clear();
            foreach (var fullName in fullNames.Split((char[]?)null, StringSplitOptions.RemoveEmptyEntries))
                s_names[fullName[(fullName.LastIndexOfAny(['.', '+']) + 1)..]] = (assembly, fullName);
        }
    }
}
