namespace Service.Tests.Trade;

/// <summary>What merchants know together.</summary>
internal sealed class Bazaar
{
    /// <summary>What somebody may still buy.</summary>
    public List<(TradeUid Uid, DB.trade.eTradeType Type, int Cost)> Offers { get; } = [];

    /// <summary>Whose price was asked for, without an answer so far.</summary>
    public Dictionary<TradeUid, int> Unanswered { get; } = [];

    public int Trades { get; set; }

    /// <summary>What the market has kept.</summary>
    public long Fees { get; set; }

    public static int FeeOf(int cost) => (int)MathF.Floor(0.05f * cost);
}
