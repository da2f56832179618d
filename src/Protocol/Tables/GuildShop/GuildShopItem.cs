namespace TBL.GuildShop;

/// <summary>A product of the guild shop.</summary>
[Sheet]
public sealed partial class GuildShopItem
{
    /// <summary>The item id of the product.</summary>
    [Key] public readonly int ID;
    public readonly short Grade;
    /// <summary>How many of the item one purchase gives.</summary>
    public readonly short SellCount;
    /// <summary>The price in personal mineral.</summary>
    public readonly int UsePersonalMineralValue;
    /// <summary>The product's weight within its grade.</summary>
    public readonly short Prob;
}
