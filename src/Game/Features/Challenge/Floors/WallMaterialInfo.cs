namespace Game;

/// <summary>How the room looks from a floor on.</summary>
[Authored]
public sealed partial class WallMaterialInfo
{
    public int _startFloor = 1;

    /// <summary>None leaves the wall as it is.</summary>
    public Material? _material;

    /// <summary>Seen only with these walls.</summary>
    public SceneObject[] _activateObject = [];
}
