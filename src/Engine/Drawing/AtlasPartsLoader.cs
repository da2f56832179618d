namespace Engine;

/// <summary>An atlas is read once, whether it is asked for as itself or for one of its sprites.</summary>
[AssetLoader(AtlasFile.Extension)]
internal sealed class AtlasPartsLoader : AssetLoader
{
    protected internal override bool Makes(Type type) => type != typeof(SpriteAtlas) && type.IsAssignableFrom(typeof(SpriteAtlas));

    protected internal override object? Read(AssetFile file, Type type) => file.As<SpriteAtlas>();
}
