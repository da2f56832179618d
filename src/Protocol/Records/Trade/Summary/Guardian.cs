namespace DB.trade.Summary;

/// <summary>The listings of one guardian: their lowest price and their number.</summary>
[Wire]
public partial struct Guardian
{
    public int GuardianId;
    public int LowCost;
    public int Count;
}
