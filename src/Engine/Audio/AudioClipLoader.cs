/*
 * Builds clips through AudioClip.FromBytes, which throws InvalidDataException on a bad header.
 */
namespace Engine;

[AssetLoader(".sound", Parallel = true)]
internal sealed class AudioClipLoader : AssetLoader<AudioClip>
{
    protected override AudioClip Read(AssetFile file) => AudioClip.FromBytes(file.Bytes);
}
