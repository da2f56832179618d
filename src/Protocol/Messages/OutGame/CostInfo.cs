namespace OutGame;

/// <summary>An amount of one currency.</summary>
[Wire(0xE522582E)]
public partial class CostInfo
{
    public eCostType type;
    public int value;
}
