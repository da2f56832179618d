namespace Engine;

/// <summary>Finds what templates are made of, for those who load a large one in several frames.</summary>
public static class TemplateParts
{
    /// <summary>Loads the templates that one uses, one with each step, and those first that others use. The template itself is not loaded.</summary>
    public static IEnumerable<SceneObject?> Load(string path)
    {
        if (FindUnread(path) is not { } file) yield break;
        foreach (var used in UsesOf(TemplateNode.FromBytes(file.Bytes)).Distinct().ToArray())
        {
            if (FindUnread(used) is null) continue;
            foreach (var deeper in Load(used)) yield return deeper;
            yield return Assets.Load<SceneObject>(used);
        }
    }

    private static AssetFile? FindUnread(string path) => Host.Current.Store.FindUnread(path, TemplateNode.ObjectExtension);

    private static IEnumerable<string> UsesOf(TemplateNode node)
    {
        if (node.Attribute("use") is { } use) yield return use.TrimStart('@');
        foreach (var child in node.Children)
            foreach (var deeper in UsesOf(child)) yield return deeper;
    }
}
