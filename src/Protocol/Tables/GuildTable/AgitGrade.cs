namespace TBL.GuildTable;

/// <summary>A grade of the guild territory.</summary>
[Sheet]
public sealed partial class AgitGrade
{
    [Key] public readonly short Grade; // territory grade
    public readonly short RequireGuildGrade; // lowest guild grade that may reach this grade
    public readonly eCostType RequireCostType; // currency of the cost of reaching this grade
    public readonly int RequireCostValue; // amount of that cost
    public readonly int RequireGuildMineral; // guild minerals that reaching this grade needs
    public readonly short GuildMemberMax; // member cap of a guild whose territory has this grade
    public readonly short EliteMax; // how many elite positions the territory offers at this grade
    public readonly int Path_ID;
}
