namespace TBL.GuildShop;

[TableFile(typeof(GuildShopInfo), typeof(GuildShopItemGrade), typeof(GuildShopItem))]
public sealed partial class Loader;
