namespace Engine;

/// <summary>Makes a sprite of a whole picture.</summary>
[AssetLoader(".png", ".jpg", ".jpeg", ".bmp", ".tga")]
internal sealed class SpriteLoader : AssetLoader<Sprite>
{
    protected override Sprite? Read(AssetFile file) =>
        Assets.Load<Texture>(file.Path) is { } texture ? new Sprite(texture) { Name = Path.GetFileName(file.Path) } : null;
}
