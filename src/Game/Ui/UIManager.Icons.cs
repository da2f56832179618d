using System.Diagnostics.CodeAnalysis;
using TBL.CostTable;
using TBL.ExpTable;

namespace Game;

public sealed partial class UIManager
{
    private const string NoIcon = "icon_no_image";

    /// <summary>Where the picture of each icon lies.</summary>
    private Dictionary<string, string> _spriteDictionary = [];

    private readonly List<SpriteAtlas?> _iconAtlases = [];
    private readonly Dictionary<string, Sprite> _spritePool = [];
    private readonly Dictionary<(string Atlas, string Name), Sprite?> _atlasSpritePool = [];

    /// <summary>Learns where the icons lie, once the tables are there.</summary>
    public bool InitLogin()
    {
        if (LoadAsset<SceneObject>("SpriteResources/SpriteResources", isBuiltIn: false) is not { } template)
        {
            Log.Error("SpriteResources/SpriteResources 프리팹을 찾을수 없습니다.");
            return false;
        }
        if (template.GetComponent<SpriteResources>() is { } sprites) _spriteDictionary = sprites.Remap();
        return true;
    }

    /// <summary>
    /// Reads the atlases of the icons beside the frames and keeps them: reading one takes longer than a popup may. All at once would take
    /// the processor from the frames.
    /// </summary>
    private async Task LoadIconsAhead()
    {
        _iconAtlases.Clear();
        foreach (var atlas in _spriteDictionary.Values.Select(AtlasOf).OfType<string>().Distinct())
            if (Global.AssetBundleManager.LoadAssetAsyncByKey<SpriteAtlas>(atlas) is { } load) _iconAtlases.Add(await load);
    }

    /// <summary>The icon of a name, or the one that stands for a missing icon.</summary>
    /// <param name="pooling">Keeps the sprite for the next call; otherwise it is the caller's.</param>
    public Sprite? GetIconSprite(string? spritename, bool pooling)
    {
        spritename ??= "";
        if (pooling && _spritePool.TryGetValue(spritename, out var pooled)) return pooled;
        if (!TryFindIcon(spritename, out var path) || LoadIcon(path) is not { } sprite) return null;
        if (pooling) _spritePool[spritename] = sprite;
        return sprite;
    }

    /// <summary>A sprite of an atlas of the interface.</summary>
    /// <inheritdoc cref="GetIconSprite"/>
    public Sprite? GetIconSpriteAtlas(string atlasName, string spritename, bool pooling)
    {
        if (pooling && _atlasSpritePool.TryGetValue((atlasName, spritename), out var pooled)) return pooled;
        if (LoadAsset<SpriteAtlas>("UI_New/Atlas/" + atlasName, isBuiltIn: false) is not { } atlas) return null;
        var sprite = atlas.Copy(spritename);
        if (pooling) _atlasSpritePool[(atlasName, spritename)] = sprite;
        return sprite;
    }

    /// <summary>The sprite that bears writing in the player's language.</summary>
    /// <inheritdoc cref="GetIconSpriteAtlas"/>
    public Sprite? GetIconSpriteAtlasLocalize(string atlasName, string spritename, bool pooling) =>
        GetIconSpriteAtlas(atlasName, $"{spritename}_{Global.DataManager.Language}", pooling);

    public Sprite? GetCostIconSprite(eCostType costType) =>
        Array.Find(Cost.Array_, row => row.CostType == costType) is { } row ? GetIconSprite(row.IconName, true) : null;

    public Sprite? GetExpIconSprite() => Exp.Array_ is [var row, ..] ? GetIconSprite(row.IconName, true) : null;

    public Sprite? GetNonCostIconSprite(eNonCostValueType nonCostType) =>
        Exp.Map_.TryGetValue(nonCostType, out var row) ? GetIconSprite(row.IconName, true) : null;

    private bool TryFindIcon(string name, [NotNullWhen(true)] out string? path) =>
        _spriteDictionary.TryGetValue(name.ToLowerInvariant(), out path) || _spriteDictionary.TryGetValue(NoIcon, out path);

    /// <summary>A sprite of its own, of one in an atlas ("Atlas:Name") or of a whole picture.</summary>
    private static Sprite? LoadIcon(string path)
    {
        if (AtlasOf(path) is { } atlas) return LoadAsset<SpriteAtlas>(atlas, isBuiltIn: false)?.Copy(path[(atlas.Length + 1)..]);
        return LoadAsset<Texture>(path, isBuiltIn: false) is { } texture ? new Sprite(texture) : null;
    }

    private static string? AtlasOf(string path) => path.IndexOf(':') is >= 0 and var colon ? path[..colon] : null;

    private void ClearSprites()
    {
        foreach (var sprite in _spritePool.Values) EngineObject.Destroy(sprite);
        foreach (var sprite in _atlasSpritePool.Values) EngineObject.Destroy(sprite);
        _spritePool.Clear();
        _atlasSpritePool.Clear();
    }
}
