using System.Xml.Linq;
using Engine;

namespace ContentCompiler.Lists;

/// <summary>The compiled files, for lists that are made of all of them.</summary>
internal static class StoredFiles
{
    /// <summary>The asset paths of a kind of file, in order.</summary>
    public static IEnumerable<string> Find(string storeFolder, string extension) =>
        Directory.EnumerateFiles(storeFolder, "*" + extension, SearchOption.AllDirectories)
            .Select(file => Path.GetRelativePath(storeFolder, file)[..^extension.Length].Replace('\\', '/'))
            .Order(StringComparer.Ordinal);

    /// <summary>Stores a component with a list as a template.</summary>
    public static void WriteList(string storeFolder, string assetPath, XElement component)
    {
        var template = new XElement("o", new XAttribute("name", Path.GetFileName(assetPath)), component);
        var file = Path.Combine(storeFolder, assetPath.ToLowerInvariant() + TemplateNode.ObjectExtension);
        Directory.CreateDirectory(Path.GetDirectoryName(file)!);
        File.WriteAllBytes(file, TemplateNode.FromXml(template).ToBytes());
    }
}
