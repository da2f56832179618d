namespace Game;

public partial class Operate
{
    /// <summary>Names the zone behind a gate; who goes through it is taken there.</summary>
    [Authored]
    public sealed partial class OperateLoadScene : OperateItem
    {
        public int _zoneID;
        public int _targetWarpGateID;
    }
}
