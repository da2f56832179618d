namespace TBL.GuildTable;

/// <summary>A guild grade and the points it needs.</summary>
[Sheet]
public sealed partial class GuildGrade
{
    [Key] public readonly short Grade;
    public readonly short SubMasterMax;
    public readonly int GuildPointMin;
    public readonly int GuildPointMax;
}
