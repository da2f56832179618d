using DB.game;
using TBL.GuildShop;
using TBL.ItemTable;

namespace Game;

/// <summary>What the guild's shop offers the player in one place.</summary>
public sealed class GuildShopItemData
{
    public t_guild_shop_product? shopProduct;
    public Item? tblItem;
    public GuildShopItem? tblGuildShopItem;

    /// <summary>The player has looked what it is.</summary>
    public bool IsOpen => shopProduct is { is_open: true };

    public bool IsPurchase => shopProduct is { is_purchase: true };
}
