namespace Engine;

/// <summary>Gives any file as it is.</summary>
[AssetLoader(Parallel = true)]
internal sealed class BytesLoader : AssetLoader<byte[]>
{
    protected override byte[] Read(AssetFile file) => file.Bytes;
}
