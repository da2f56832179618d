using DB.trade.Summary;

namespace Game;

/// <summary>What the character in play knows of the market.</summary>
internal sealed class TradeState
{
    public List<ItemTradeInfo> Listings { get; } = [];

    public List<ItemTradeLog> Log { get; } = [];

    /// <summary>The log was fetched; from then on it is kept current here.</summary>
    public bool HasLog { get; set; }

    public ItemArray Consumables { get; set; }

    /// <summary>Of the equipment that was asked for last.</summary>
    public ItemArray Equipment { get; set; }

    public GuardianArray Guardians { get; set; }
}
