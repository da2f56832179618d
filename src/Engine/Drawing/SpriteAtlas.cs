namespace Engine;

/// <summary>Sprites by name that share one texture.</summary>
public sealed class SpriteAtlas(IEnumerable<Sprite> sprites) : EngineObject, IAssetParts
{
    private readonly Dictionary<string, Sprite> _sprites = sprites.ToDictionary(sprite => sprite.Name, StringComparer.OrdinalIgnoreCase);

    public IReadOnlyCollection<Sprite> Sprites => _sprites.Values;

    /// <summary>The shared sprite; null when the atlas has none of this name.</summary>
    public Sprite? Find(string name) => _sprites.GetValueOrDefault(name).Live();

    object? IAssetParts.Find(string name) => Find(name);

    /// <summary>A copy that the caller destroys; null when the atlas has none of this name.</summary>
    public Sprite? Copy(string name) =>
        Find(name) is { } sprite ? new Sprite(sprite.Texture, sprite.Rectangle, sprite.Border, sprite.Pivot) { Name = name, Density = sprite.Density } : null;
}
