namespace MultiGame;

/// <summary>A move in a direction.</summary>
[Wire(0xE40B2ABA)]
public partial class NetDirectionalMove : NetActionBase
{
    public TransformInfo transform;
    public int animHash;
}
