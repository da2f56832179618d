namespace TBL.GuildTable;

/// <summary>What it takes to found a guild; the first row counts.</summary>
[Sheet]
public sealed partial class BasicInfo
{
    [Key] public readonly int Index;
    public readonly eCostType FoundingCostType; // currency of the founding cost
    public readonly int FoundingCostValue; // amount of the founding cost
    public readonly short MineLimitPlayer;
    public readonly int InitialMemberMineral;
}
