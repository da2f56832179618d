namespace TBL.GuildTable;

/// <summary>A grade of the guild mine.</summary>
[Sheet]
public sealed partial class MineInfo
{
    [Key] public readonly short Grade;
    public readonly short RequireAgitGrade;
    public readonly eCostType RequireCostType;
    public readonly int RequireCostValue;
    public readonly int PathinfoID;
    [Length(3)] public readonly short[] DepositInfoID;
    [Length(3)] public readonly int[] LDSpawnGroupID;
    [Length(3)] public readonly short[] LDSpawnRandomQuantity;
}
