namespace TBL.GuildTable;

/// <summary>A guild grade and the points it needs.</summary>
[Sheet]
public sealed partial class GuildGrade
{
    [Key] public readonly short Grade;
    /// <summary>How many sub-masters a guild of this grade may have.</summary>
    public readonly short SubMasterMax;
    /// <summary>Lowest guild-point total of the grade (inclusive).</summary>
    public readonly int GuildPointMin;
    /// <summary>Highest guild-point total of the grade (inclusive).</summary>
    public readonly int GuildPointMax;
}
