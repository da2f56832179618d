namespace TBL.GuildShop;

/// <summary>Rules of the guild shop; the first row counts.</summary>
[Sheet]
public sealed partial class GuildShopInfo
{
    [Key] public readonly short SellItemValue;
    public readonly short DailyRefreshCount; // refreshes a member may make per day
    public readonly int RefreshUsePersonalMineralValue; // the price of one refresh in personal mineral
    public readonly TimeSpan AutoRefreshTime; // the automatic refresh time
}
