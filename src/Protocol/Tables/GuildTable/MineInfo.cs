namespace TBL.GuildTable;

/// <summary>A grade of the guild mine.</summary>
[Sheet]
public sealed partial class MineInfo
{
    [Key] public readonly short Grade;
    /// <summary>Lowest territory grade that may raise the mine to this grade.</summary>
    public readonly short RequireAgitGrade;
    /// <summary>Currency of the mine upgrade.</summary>
    public readonly eCostType RequireCostType;
    /// <summary>Amount of the mine upgrade.</summary>
    public readonly int RequireCostValue;
    public readonly int PathinfoID;
    /// <summary>Deposit kinds (DepositInfo ids) of the mine at this grade.</summary>
    [Length(3)] public readonly short[] DepositInfoID;
    [Length(3)] public readonly int[] LDSpawnGroupID;
    /// <summary>How many deposits of kind i appear.</summary>
    [Length(3)] public readonly short[] LDSpawnRandomQuantity;
}
