namespace Service;

/// <summary>What people without a player have paid one character today.</summary>
[Wire(0x544F574E)]
public sealed partial class TownPurchases : Record
{
    [Key] public DateTime day;
    public int paid;
}
