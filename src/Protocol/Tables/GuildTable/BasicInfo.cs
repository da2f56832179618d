namespace TBL.GuildTable;

/// <summary>What it takes to found a guild; the first row counts.</summary>
[Sheet]
public sealed partial class BasicInfo
{
    [Key] public readonly int Index;
    public readonly eCostType FoundingCostType;
    public readonly int FoundingCostValue;
    public readonly short MineLimitPlayer;
    public readonly int InitialMemberMineral;
}
