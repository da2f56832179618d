namespace TBL.GuildTable;

/// <summary>A grade of the guild mine.</summary>
[Sheet]
public sealed partial class MineInfo
{
    [Key] public readonly short Grade;
    public readonly short RequireAgitGrade; // lowest territory grade that may raise the mine to this grade
    public readonly eCostType RequireCostType; // currency of the mine upgrade
    public readonly int RequireCostValue; // amount of the mine upgrade
    public readonly int PathinfoID;
    [Length(3)] public readonly short[] DepositInfoID; // deposit kinds (DepositInfo ids) of the mine at this grade
    [Length(3)] public readonly int[] LDSpawnGroupID;
    [Length(3)] public readonly short[] LDSpawnRandomQuantity; // how many deposits of kind i appear
}
