namespace MultiGame;

/// <summary>The shield of a character.</summary>
[Wire(0x01C4E6EE)]
public partial class ShieldInfo
{
    public byte Shield;
    public byte MaxShield;
}
