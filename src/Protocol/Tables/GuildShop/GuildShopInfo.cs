namespace TBL.GuildShop;

/// <summary>Rules of the guild shop; the first row counts.</summary>
[Sheet]
public sealed partial class GuildShopInfo
{
    [Key] public readonly short SellItemValue;
    /// <summary>Refreshes a member may make per day.</summary>
    public readonly short DailyRefreshCount;
    /// <summary>The price of one refresh in personal mineral.</summary>
    public readonly int RefreshUsePersonalMineralValue;
    /// <summary>The automatic refresh time.</summary>
    public readonly TimeSpan AutoRefreshTime;
}
