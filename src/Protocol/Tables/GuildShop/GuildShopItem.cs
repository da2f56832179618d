namespace TBL.GuildShop;

/// <summary>A product of the guild shop.</summary>
[Sheet]
public sealed partial class GuildShopItem
{
    [Key] public readonly int ID;
    public readonly short Grade;
    public readonly short SellCount;
    public readonly int UsePersonalMineralValue;
    public readonly short Prob;
}
