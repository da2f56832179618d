namespace TBL.GuildTable;

/// <summary>Which activities the tooltip lists.</summary>
[Sheet]
public sealed partial class GuildActivitiesToolTip
{
    [Key] public readonly eGuildActivitiesType ActivitiesType;
    public readonly int ActivitiesTypeDesc;
    public readonly int OneDayLimitCountDesc;
    public readonly int EarnPointDesc;
    public readonly bool isShowToolTip;
}
