using Engine;

namespace Play.Driver;

/// <summary>The content as it was before a scene was added: a copy without it, which knows an older version of the bundle with all scenes.</summary>
internal sealed class OlderContent : IDisposable
{
    private const string Bundle = "assets__editor__resources__scenes";

    public OlderContent(string scene)
    {
        foreach (var file in Directory.EnumerateFiles(Programs.Content, "*", SearchOption.AllDirectories))
        {
            var name = Path.GetRelativePath(Programs.Content, file);
            // What the compiler keeps for itself is most of it.
            if (name.StartsWith('.') || name.StartsWith(Path.Combine("scenes", scene), StringComparison.Ordinal)) continue;
            var copy = Path.Combine(Folder, name);
            Directory.CreateDirectory(Path.GetDirectoryName(copy)!);
            File.Copy(file, copy);
        }
        var versions = from line in File.ReadLines(Path.Combine(Folder, "bundles/resources-parts.txt"))
                       let parts = line.Split('\t')
                       let version = BundleFile.HashOf(Convert.FromBase64String(parts[1]))
                       select (parts[0], parts[0] == Bundle ? version - 1 : version);
        File.WriteAllBytes(Path.Combine(Folder, "bundles/resources.bundle"), new BundleManifest([.. versions]).Pack());
    }

    public string Folder { get; } = Directory.CreateTempSubdirectory("lanternreach-older-").FullName;

    public void Dispose() => Directory.Delete(Folder, recursive: true);
}
