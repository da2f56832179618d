namespace Engine;

[AssetLoader(BundleManifest.Extension, Parallel = true)]
internal sealed class BundleManifestLoader : AssetLoader<BundleManifest>
{
    protected override BundleManifest Read(AssetFile file) => BundleManifest.Parse(file.Text);
}
