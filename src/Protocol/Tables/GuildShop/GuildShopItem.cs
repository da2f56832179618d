namespace TBL.GuildShop;

/// <summary>A product of the guild shop.</summary>
[Sheet]
public sealed partial class GuildShopItem
{
    [Key] public readonly int ID; // the item id of the product
    public readonly short Grade;
    public readonly short SellCount; // how many of the item one purchase gives
    public readonly int UsePersonalMineralValue; // the price in personal mineral
    public readonly short Prob; // the product's weight within its grade
}
