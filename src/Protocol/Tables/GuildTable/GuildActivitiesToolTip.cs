namespace TBL.GuildTable;

/// <summary>Which activities the tooltip lists.</summary>
[Sheet]
public sealed partial class GuildActivitiesToolTip
{
    /// <summary>The activity that the line describes.</summary>
    [Key] public readonly eGuildActivitiesType ActivitiesType;
    /// <summary>Message-text id of the activity's name.</summary>
    public readonly int ActivitiesTypeDesc;
    /// <summary>Message-text id of a format whose {0} receives OneDayLimitCount.</summary>
    public readonly int OneDayLimitCountDesc;
    /// <summary>Message-text id of a format whose {0} receives GuildPoint.</summary>
    public readonly int EarnPointDesc;
    /// <summary>The line is shown in the tooltip.</summary>
    public readonly bool isShowToolTip;
}
