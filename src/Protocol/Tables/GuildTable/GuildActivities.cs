namespace TBL.GuildTable;

/// <summary>What earns a guild its points.</summary>
[Sheet]
public sealed partial class GuildActivities
{
    [Key] public readonly eGuildActivitiesType ActivitiesType;
    public readonly short GuildPoint; // guild points the activity earns
    public readonly short MemberContribution;
    public readonly short OneDayLimitCount; // how many times a day the activity counts
}
