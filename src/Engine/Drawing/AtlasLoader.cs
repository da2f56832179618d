/*
 * Reads the bytes of a stored atlas into a SpriteAtlas, for exactly that type.
 */
namespace Engine;

[AssetLoader(AtlasFile.Extension, Parallel = true)]
internal sealed class AtlasLoader : AssetLoader
{
    protected internal override bool Makes(Type type) => type == typeof(SpriteAtlas);

    protected internal override object? Read(AssetFile file, Type type) => AtlasFile.Read(file.Bytes);
}
