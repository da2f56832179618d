namespace TBL.GuildTable;

/// <summary>A guild grade and the points it needs.</summary>
[Sheet]
public sealed partial class GuildGrade
{
    [Key] public readonly short Grade;
    public readonly short SubMasterMax; // how many sub-masters a guild of this grade may have
    public readonly int GuildPointMin; // lowest guild-point total of the grade (inclusive)
    public readonly int GuildPointMax; // highest guild-point total of the grade (inclusive)
}
