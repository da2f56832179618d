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
        var versions = new BundleVersions(storeFolder);
        foreach (var set in BundleSet.Of(files.Select(asset => asset.Key)))
        {
            var bundles = SideBySide.Make(set.Bundles, bundle => (Name: bundle, Version: versions.Of([.. set.Assets(bundle).SelectMany(asset => files[asset])])));
            File.WriteAllBytes(Path.Combine(lists, set.Name + ".bundle"), new BundleManifest([.. bundles.Select(bundle => (bundle.Name, bundle.Version.Hash))]).Pack());
            File.WriteAllText(Path.Combine(lists, set.Name + "-sizes.txt"), string.Concat(bundles.Select(bundle => $"{bundle.Name}\t{bundle.Version.Size}\n")));
        }
        versions.Save();
    }

    private static ILookup<string, string> FilesByAsset(string storeFolder) =>
        Directory.EnumerateFiles(storeFolder, "*", SearchOption.AllDirectories)
            .Select(file => Path.GetRelativePath(storeFolder, file).Replace('\\', '/'))
            .Where(name => !name.StartsWith('.'))
            .Order(StringComparer.Ordinal)
            .ToLookup(name => name[..name.IndexOf('.', name.LastIndexOf('/') + 1)]);
}
