/*
 * Builds the clip from bytes when Open gives no handle; otherwise the clip keeps the first handle
 * for later picture reads.
 */
namespace Engine;

[AssetLoader(".video", Parallel = true)]
internal sealed class VideoClipLoader : AssetLoader<VideoClip>
{
    protected override VideoClip Read(AssetFile file)
    {
        if (file.Open() is not { } pictures) return VideoClip.FromBytes(file.Bytes);
        using var stream = new FileStream(file.Open()!, FileAccess.Read);
        return VideoClip.FromFile(stream, pictures);
    }
}
