namespace Game;

/// <summary>Leads from a key to a sprite's path.</summary>
[Authored]
public partial class SpriteResource
{
    public string key = "";
    public string path = "";
}
