namespace MultiGame;

/// <summary>A straight move to a point.</summary>
[Wire(0x459D8ABA)]
public partial class NetPointToPointMove : NetActionBase
{
    public PointToPointTransform transform;
    public int animHash;
}
