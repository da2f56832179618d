using System.Numerics;

namespace LevelDesign;

/// <summary>An object that was placed in a level.</summary>
[Wire(0x09026793)]
public partial class LDObjectBase
{
    public NetworkSceneId _networkSceneID;
    public Vector3 _position;
    public float _radY;
    public bool _active;
}
