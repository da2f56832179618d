namespace TBL.GuildShop;

/// <summary>Rules of the guild shop; the first row counts.</summary>
[Sheet]
public sealed partial class GuildShopInfo
{
    [Key] public readonly short SellItemValue;
    public readonly short DailyRefreshCount;
    public readonly int RefreshUsePersonalMineralValue;
    public readonly TimeSpan AutoRefreshTime;
}
