namespace TBL.GuildTable;

/// <summary>A grade of the guild territory.</summary>
[Sheet]
public sealed partial class AgitGrade
{
    /// <summary>Territory grade.</summary>
    [Key] public readonly short Grade;
    /// <summary>Lowest guild grade that may reach this grade.</summary>
    public readonly short RequireGuildGrade;
    /// <summary>Currency of the cost of reaching this grade.</summary>
    public readonly eCostType RequireCostType;
    /// <summary>Amount of that cost.</summary>
    public readonly int RequireCostValue;
    /// <summary>Guild minerals that reaching this grade needs.</summary>
    public readonly int RequireGuildMineral;
    /// <summary>Member cap of a guild whose territory has this grade.</summary>
    public readonly short GuildMemberMax;
    /// <summary>How many elite positions the territory offers at this grade.</summary>
    public readonly short EliteMax;
    public readonly int Path_ID;
}
