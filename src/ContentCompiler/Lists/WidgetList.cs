using System.Xml.Linq;
using Engine;
using Game;

namespace ContentCompiler.Lists;

/// <summary>
/// Tells the game where the template of each widget lies: the one that is named after its class, in whatever folder. Can name
/// the widgets that nobody has drawn yet.
/// </summary>
internal static class WidgetList
{
    private const string AssetPath = "UI/Widgets/WidgetAssets";

    /// <summary>What any screen may need at any moment; kept in memory.</summary>
    private const string SharedFolder = "ui_new/widgets/";

    public static IEnumerable<Problem> Write(string storeFolder, bool tellsUndrawn)
    {
        var templates = StoredFiles.Find(storeFolder, TemplateNode.ObjectExtension)
            .ToLookup(path => Path.GetFileName(path), StringComparer.OrdinalIgnoreCase);
        var entries = new List<XElement>();
        var undrawn = new List<string>();
        foreach (var name in WidgetClasses())
        {
            var paths = templates[name].ToArray();
            if (paths.Length == 0) undrawn.Add(name);
            if (paths.Length > 1) yield return new Problem(paths[1] + ".xml", 0, true, $"{paths[0]}.xml draws {name} already.");
            entries.Add(EntryOf(name, paths.FirstOrDefault("")));
        }
        StoredFiles.WriteList(storeFolder, AssetPath, new XElement(nameof(WidgetAssets), new XElement(nameof(WidgetAssets.WidgetAssetList), entries)));
        if (tellsUndrawn && undrawn.Count > 0) Console.WriteLine($"Still to be drawn: {string.Join(", ", undrawn)}");
    }

    private static IEnumerable<string> WidgetClasses() =>
        from type in typeof(UIWidget).Assembly.GetTypes()
        where type.IsSubclassOf(typeof(UIWidget)) && !type.IsAbstract && !type.ContainsGenericParameters
        orderby type.Name
        select type.Name;

    private static XElement EntryOf(string name, string path) =>
        new("i", new XAttribute(nameof(WidgetAsset.key), name), new XElement(
            nameof(WidgetAsset.widget),
            new XAttribute(nameof(UIWidgetData.isPreLoadAsset), path.StartsWith(SharedFolder, StringComparison.Ordinal)),
            new XAttribute(nameof(UIWidgetData.widgetPath), path)));
}
