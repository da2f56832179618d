/// <summary>What belongs to one mode of battles between players.</summary>
[Wire(0xE1BE5C1B)]
public partial class PVPBase
{
    public ePVPType pvp_type;
}
