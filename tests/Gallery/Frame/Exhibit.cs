/*
 * Gathers scenes from types marked with ExhibitAttribute, from Example.FindAll and from
 * Samples.All into one array sorted by name. A marked type, nested ones included, needs a public
 * static Build that fits Action<Stage>; without it the whole search throws.
 */
using System.Reflection;
using Gallery.Examples;
using Gallery.Widgets;

namespace Gallery;

/// <summary>A scene of the gallery, found by its attribute or among the samples of widgets.</summary>
internal sealed record Exhibit(string Name, string About, Action<Stage> Build)
{
    public static Exhibit[] FindAll() => [.. Marked().Concat(Example.FindAll()).Concat(Samples.All.Select(Of)).OrderBy(exhibit => exhibit.Name)];

    private static IEnumerable<Exhibit> Marked() =>
        from type in Assembly.GetExecutingAssembly().GetTypes()
        let mark = type.GetCustomAttribute<ExhibitAttribute>()
        where mark != null
        select new Exhibit(mark.Name, mark.About, type.GetMethod("Build")!.CreateDelegate<Action<Stage>>());

    private static Exhibit Of(Sample sample) => new(sample.Name, sample.About, stage => sample.Open(Client.Start(stage)));
}
