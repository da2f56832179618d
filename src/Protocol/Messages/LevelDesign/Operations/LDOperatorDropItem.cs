using System.Numerics;

namespace LevelDesign;

/// <summary>Drops rewards around a place.</summary>
[Wire(0x066A5940)]
public partial class LDOperatorDropItem : LDOperateBase
{
    public int _tblRewardID;
    public float _rewardRange;
    public Vector3 _position;
}
