namespace Engine;

[AssetLoader(AtlasFile.Extension)]
internal sealed class AtlasLoader : AssetLoader<SpriteAtlas>
{
    protected override SpriteAtlas Read(AssetFile file) => AtlasFile.Read(file.Bytes);
}
