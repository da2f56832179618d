using System.Globalization;
using System.Text;

namespace Engine;

/// <summary>Names the bundles of a set with their version hashes.</summary>
public sealed class BundleManifest(IReadOnlyList<(string Name, UInt128 Hash)> bundles)
{
    /// <summary>The asset's name inside the bundle that carries a manifest.</summary>
    public const string AssetName = "BundleManifest";

    internal const string Extension = ".manifest";

    public IReadOnlyList<(string Name, UInt128 Hash)> Bundles { get; } = bundles;

    /// <summary>A bundle that holds only this manifest.</summary>
    public byte[] Pack()
    {
        var lines = string.Concat(Bundles.Select(bundle => $"{bundle.Hash:x32} {bundle.Name}\n"));
        return BundleFile.Pack([(AssetName + Extension, Encoding.UTF8.GetBytes(lines))]);
    }

    internal static BundleManifest Parse(string text) =>
        new([.. text.Split('\n', StringSplitOptions.RemoveEmptyEntries).Select(line => (line[33..], UInt128.Parse(line[..32], NumberStyles.HexNumber, CultureInfo.InvariantCulture)))]);
}
