/*
 * Keeps an instance of each marked loader and answers with the first that takes both ending and
 * type. Assemblies are searched when first needed, the engine's own before the wanted type's, so
 * an engine loader wins where both fit.
 */
using System.Reflection;

namespace Engine;

/// <summary>Finds the loader for a wanted type and the ending of a file.</summary>
internal static class AssetLoaders
{
    private static readonly Lock s_lock = new();
    private static readonly HashSet<Assembly> s_searched = [];
    private static readonly List<(AssetLoader Loader, AssetLoaderAttribute About)> s_loaders = [];

    public static (AssetLoader Loader, bool Parallel)? Find(Type type, string extension)
    {
        // Covers search and lookup together, so that no thread walks the list while another adds
        // to it.
        lock (s_lock)
        {
            Search(typeof(AssetLoaders).Assembly);
            Search(type.Assembly);
            foreach (var (loader, about) in s_loaders)
                if (about.Reads(extension) && loader.Makes(type)) return (loader, about.Parallel);
            return null;
        }
    }

    private static void Search(Assembly assembly)
    {
        if (!s_searched.Add(assembly)) return;
        // A loader needs a parameterless constructor, which may be private.
        foreach (var type in assembly.GetTypes())
            if (type.IsSubclassOf(typeof(AssetLoader)) && type.GetCustomAttribute<AssetLoaderAttribute>() is { } about)
                s_loaders.Add(((AssetLoader)Activator.CreateInstance(type, nonPublic: true)!, about));
    }
}
