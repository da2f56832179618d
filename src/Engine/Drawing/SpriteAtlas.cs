namespace Engine;

/// <summary>Sprites by name that share one texture.</summary>
public sealed class SpriteAtlas : EngineObject, IAssetParts
{
    private readonly Dictionary<string, Sprite> _sprites;

    public SpriteAtlas(IEnumerable<Sprite> sprites)
    {
        _sprites = sprites.ToDictionary(sprite => sprite.Name, StringComparer.OrdinalIgnoreCase);
        foreach (var sprite in _sprites.Values) sprite.Atlas = this;
    }

    public IReadOnlyCollection<Sprite> Sprites => _sprites.Values;

    /// <summary>The shared sprite; null when the atlas has none of this name.</summary>
    public Sprite? Find(string name) => _sprites.GetValueOrDefault(name).Live();

    object? IAssetParts.Find(string name) => Find(name);

    /// <summary>A copy that the caller destroys; null when the atlas has none of this name.</summary>
    public Sprite? Copy(string name) =>
        Find(name) is { } sprite ? new Sprite(sprite.Texture, sprite.Rectangle, sprite.Border, sprite.Pivot) { Name = name, Density = sprite.Density, Atlas = this } : null;
}
