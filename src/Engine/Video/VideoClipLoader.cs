namespace Engine;

[AssetLoader(".video", Parallel = true)]
internal sealed class VideoClipLoader : AssetLoader<VideoClip>
{
    protected override VideoClip Read(AssetFile file) => VideoClip.FromBytes(file.Bytes);
}
