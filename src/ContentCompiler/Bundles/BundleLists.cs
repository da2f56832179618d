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
            var bundles = SideBySide.Make(set.Bundles, bundle => Measure(bundle, set.Assets(bundle).SelectMany(asset => files[asset]), storeFolder));
            File.WriteAllBytes(Path.Combine(lists, set.Name + ".bundle"), new BundleManifest([.. bundles.Select(bundle => (bundle.Name, bundle.Hash))]).Pack());
            File.WriteAllText(Path.Combine(lists, set.Name + "-sizes.txt"), string.Concat(bundles.Select(bundle => $"{bundle.Name}\t{bundle.Size}\n")));
        }
    }

    private static (string Name, UInt128 Hash, int Size) Measure(string bundle, IEnumerable<string> files, string storeFolder)
    {
        var packed = BundleFile.Pack(files.Select(name => (name, File.ReadAllBytes(Path.Combine(storeFolder, name)))));
        return (bundle, BundleFile.HashOf(packed), packed.Length);
    }

    private static ILookup<string, string> FilesByAsset(string storeFolder) =>
        Directory.EnumerateFiles(storeFolder, "*", SearchOption.AllDirectories)
            .Select(file => Path.GetRelativePath(storeFolder, file).Replace('\\', '/'))
            .Where(name => !name.StartsWith('.'))
            .Order(StringComparer.Ordinal)
            .ToLookup(name => name[..name.IndexOf('.', name.LastIndexOf('/') + 1)]);
}
