namespace TBL.GuildTable;

/// <summary>What earns a guild its points.</summary>
[Sheet]
public sealed partial class GuildActivities
{
    [Key] public readonly eGuildActivitiesType ActivitiesType;
    /// <summary>Guild points the activity earns.</summary>
    public readonly short GuildPoint;
    public readonly short MemberContribution;
    /// <summary>How many times a day the activity counts.</summary>
    public readonly short OneDayLimitCount;
}
