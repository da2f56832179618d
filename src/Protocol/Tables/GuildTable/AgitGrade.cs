namespace TBL.GuildTable;

/// <summary>A grade of the guild territory.</summary>
[Sheet]
public sealed partial class AgitGrade
{
    [Key] public readonly short Grade;
    public readonly short RequireGuildGrade;
    public readonly eCostType RequireCostType;
    public readonly int RequireCostValue;
    public readonly int RequireGuildMineral;
    public readonly short GuildMemberMax;
    public readonly short EliteMax;
    public readonly int Path_ID;
}
