/*
 * Pairs each asset's bare name with its bundle and writes the pairs into the store as a compiled
 * object. BundleLists runs it before its final listing of the store, so that this list gets into a
 * bundle itself.
 */
using System.Xml.Linq;
using Engine;
using Game;

namespace ContentCompiler.Bundles;

/// <summary>
/// Tells the game in which bundle each asset lies, for effects, bodies and sounds, which tables know by their file's name alone.
/// </summary>
internal static class KeyList
{
    private const string AssetPath = "SpriteResources/AssetBundlePaths";

    public static void Write(string storeFolder, IEnumerable<string> assetPaths)
    {
        // The list leaves itself out, so a copy from an earlier run does not alter it. "a/b/c" is
        // entered as "c"; a path without a slash stays whole, since -1 + 1 is 0.
        var keys = from path in assetPaths
                   where !path.Equals(AssetPath, StringComparison.OrdinalIgnoreCase) && !path.StartsWith("ScriptTable/", StringComparison.OrdinalIgnoreCase)
                   select new XElement(
                       "i",
                       new XAttribute(nameof(AssetBundlePath.assetName), path[(path.LastIndexOf('/') + 1)..]),
                       new XAttribute(nameof(AssetBundlePath.bundleName), BundleSet.BundleOf(path)));
        var list = new XElement("o", new XAttribute("name", nameof(AssetBundlePaths)),
            new XElement(nameof(AssetBundlePaths), new XElement(nameof(AssetBundlePaths.AssetBundlePathList), keys)));
        var file = Path.Combine(storeFolder, AssetPath + TemplateNode.ObjectExtension);
        Directory.CreateDirectory(Path.GetDirectoryName(file)!);
        File.WriteAllBytes(file, TemplateNode.FromXml(list).ToBytes());
    }
}
