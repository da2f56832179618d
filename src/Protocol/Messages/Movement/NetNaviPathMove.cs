namespace MultiGame;

/// <summary>A move along a path.</summary>
[Wire(0x19594346)]
public partial class NetNaviPathMove : NetActionBase
{
    public PathListTranform transform;
}
