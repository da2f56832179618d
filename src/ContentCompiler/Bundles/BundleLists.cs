using System.Text;
using Engine;

namespace ContentCompiler.Bundles;

/// <summary>
/// Lists the compiled content as bundles, in the two forms that a server tells to clients: the manifest with version hashes and
/// the sizes. The program finds its own content in them and has nothing to download.
/// </summary>
public static class BundleLists
{
    public static void Write(string storeFolder)
    {
        var lists = Path.Combine(storeFolder, "bundles");
        if (Directory.Exists(lists)) Directory.Delete(lists, recursive: true);
        KeyList.Write(storeFolder, FilesByAsset(storeFolder).Select(asset => asset.Key));
        var files = FilesByAsset(storeFolder);

        Directory.CreateDirectory(lists);
        foreach (var set in BundleSet.Of(files.Select(asset => asset.Key)))
        {
            var bundles = new List<(string, UInt128)>();
            var sizes = new StringBuilder();
            foreach (var bundle in set.Bundles)
            {
                var packed = BundleFile.Pack(set.Assets(bundle).SelectMany(asset => files[asset]).Select(name => (name, File.ReadAllBytes(Path.Combine(storeFolder, name)))));
                bundles.Add((bundle, BundleFile.HashOf(packed)));
                sizes.Append($"{bundle}\t{packed.Length}\n");
            }
            File.WriteAllBytes(Path.Combine(lists, set.Name + ".bundle"), new BundleManifest(bundles).Pack());
            File.WriteAllText(Path.Combine(lists, set.Name + "-sizes.txt"), sizes.ToString());
        }
    }

    private static ILookup<string, string> FilesByAsset(string storeFolder) =>
        Directory.EnumerateFiles(storeFolder, "*", SearchOption.AllDirectories)
            .Select(file => Path.GetRelativePath(storeFolder, file).Replace('\\', '/'))
            .Where(name => !name.StartsWith('.'))
            .Order(StringComparer.Ordinal)
            .ToLookup(name => name[..name.IndexOf('.', name.LastIndexOf('/') + 1)]);
}
