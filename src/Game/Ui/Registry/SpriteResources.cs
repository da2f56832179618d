namespace Game;

/// <summary>The list of all icons by name.</summary>
public sealed partial class SpriteResources : Component
{
    public List<SpriteResource> SpriteResourceList = [];

    public void Init(List<SpriteResource> list) => SpriteResourceList = list;

    /// <summary>Where each icon lies; a name that stands in the list twice is a mistake.</summary>
    public Dictionary<string, string> Remap() => SpriteResourceList.ToDictionary(sprite => sprite.key, sprite => sprite.path);
}
