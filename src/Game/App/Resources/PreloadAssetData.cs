using MultiGame;

namespace Game;

/// <summary>What a class of players or a monster needs in battle, so that it can be made before it is seen.</summary>
[Authored]
public partial class PreloadAssetData
{
    /// <summary>Tells what the id means: PLAYER or MONSTER.</summary>
    public eObjectType ObjectType;
    public int ID;
    public string Name = "";

    /// <summary>Keys of templates.</summary>
    public List<string> AssetPaths = [];
}
