using System.Reflection;

namespace Gallery;

/// <summary>A scene of the gallery, found by its attribute.</summary>
internal sealed record Exhibit(string Name, string About, Action<Stage> Build)
{
    public static Exhibit[] FindAll() =>
    [
        .. from type in Assembly.GetExecutingAssembly().GetTypes()
           let mark = type.GetCustomAttribute<ExhibitAttribute>()
           where mark != null
           orderby mark.Name
           select new Exhibit(mark.Name, mark.About, type.GetMethod("Build")!.CreateDelegate<Action<Stage>>()),
    ];
}
