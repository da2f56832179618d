namespace TBL.GuildTable;

/// <summary>What it takes to found a guild; the first row counts.</summary>
[Sheet]
public sealed partial class BasicInfo
{
    [Key] public readonly int Index;
    /// <summary>Currency of the founding cost.</summary>
    public readonly eCostType FoundingCostType;
    /// <summary>Amount of the founding cost.</summary>
    public readonly int FoundingCostValue;
    public readonly short MineLimitPlayer;
    public readonly int InitialMemberMineral;
}
