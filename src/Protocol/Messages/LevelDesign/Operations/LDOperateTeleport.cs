using System.Numerics;

namespace LevelDesign;

/// <summary>Puts the player at another place.</summary>
[Wire(0xCD5F53F4)]
public partial class LDOperateTeleport : LDOperateBase
{
    public Vector3 _destination;

    /// <summary>The heading in radians.</summary>
    public float _radY;
}
