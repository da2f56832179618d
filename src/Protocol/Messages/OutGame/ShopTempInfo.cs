namespace OutGame;

/// <summary>An entry of the shop.</summary>
[Wire(0xAD31C5DB)]
public partial class ShopTempInfo
{
    public int ID;
}
