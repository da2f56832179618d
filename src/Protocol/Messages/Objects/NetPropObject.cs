namespace MultiGame;

/// <summary>A thing that can be used or broken.</summary>
[Wire(0xAAB99398)]
public partial class NetPropObject : NetObject
{
    public ePropState state;
    public bool enabled;
    public HealthPoint HealthPoint;
}
