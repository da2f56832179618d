namespace Engine;

/// <summary>An atlas is read once, whether it is asked for as itself or for one of its sprites.</summary>
[AssetLoader(AtlasFile.Extension)]
internal sealed class AtlasLoader : AssetLoader
{
    protected internal override bool Makes(Type type) => type.IsAssignableFrom(typeof(SpriteAtlas));

    protected internal override object? Read(AssetFile file, Type type) => type == typeof(SpriteAtlas) ? AtlasFile.Read(file.Bytes) : file.As<SpriteAtlas>();
}
