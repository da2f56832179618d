namespace TBL.GuildTable;

/// <summary>Which activities the tooltip lists.</summary>
[Sheet]
public sealed partial class GuildActivitiesToolTip
{
    [Key] public readonly eGuildActivitiesType ActivitiesType; // the activity that the line describes
    public readonly int ActivitiesTypeDesc; // message-text id of the activity's name
    public readonly int OneDayLimitCountDesc; // message-text id of a format whose {0} receives OneDayLimitCount
    public readonly int EarnPointDesc; // message-text id of a format whose {0} receives GuildPoint
    public readonly bool isShowToolTip; // the line is shown in the tooltip
}
