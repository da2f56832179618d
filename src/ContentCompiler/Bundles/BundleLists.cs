using Engine;

namespace ContentCompiler.Bundles;

/// <summary>
/// Lists the compiled content as bundles, in the two forms that a server tells to clients: the manifest with version hashes and
/// the sizes. The program finds its own content in them and has nothing to download. A third list tells the server of what to make
/// each bundle: its head, and the files behind it.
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
            var bundles = SideBySide.Make(set.Bundles, bundle =>
            {
                string[] parts = [.. set.Assets(bundle).SelectMany(asset => files[asset])];
                var (head, size) = versions.Of(parts);
                return (Name: bundle, Head: head, Size: size, Parts: parts);
            });
            File.WriteAllBytes(Path.Combine(lists, set.Name + ".bundle"), new BundleManifest([.. bundles.Select(bundle => (bundle.Name, BundleFile.HashOf(bundle.Head)))]).Pack());
            File.WriteAllText(Path.Combine(lists, set.Name + "-sizes.txt"), string.Concat(bundles.Select(bundle => $"{bundle.Name}\t{bundle.Size}\n")));
            File.WriteAllText(
                Path.Combine(lists, set.Name + "-parts.txt"),
                string.Concat(bundles.Select(bundle => $"{bundle.Name}\t{Convert.ToBase64String(bundle.Head)}\t{string.Join('\t', bundle.Parts)}\n")));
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
