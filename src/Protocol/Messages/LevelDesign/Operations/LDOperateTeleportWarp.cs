namespace LevelDesign;

/// <summary>Opens the way through gates of the same level.</summary>
[Wire(0xDFC7928B)]
public partial class LDOperateTeleportWarp : LDOperateBase
{
    public int[] _warpGateIDs;
}
