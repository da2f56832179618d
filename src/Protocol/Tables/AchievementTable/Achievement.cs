namespace TBL.AchievementTable;

/// <summary>An achievement; arrays by step.</summary>
[Sheet]
public sealed partial class Achievement
{
    /// <summary>The id of the player's achievement records.</summary>
    [Key] public readonly int AchievementID;
    /// <summary>The tab of the achievement page that lists it.</summary>
    public readonly eAchievementCategory Category;
    /// <summary>Text id of the category's name.</summary>
    public readonly int CategoryName;
    /// <summary>Text id of the achievement's name at step i.</summary>
    [Length(8)] public readonly int[] AchievementName;
    /// <summary>A claimable reward of the achievement counts as pending and is claimed by the page's claim-all.</summary>
    public readonly bool IsAllClear;
    public readonly bool IsRepeat;
    public readonly eAchievementType AchievementType;
    public readonly int TypeArgument;
    /// <summary>Target amount of step i.</summary>
    [Length(7)] public readonly long[] TypeAmount;
    /// <summary>Text id of step i's objective.</summary>
    [Length(7)] public readonly int[] ObjectiveDescription;
    /// <summary>Name of the achievement's icon sprite.</summary>
    public readonly string IconPath;
    /// <summary>Fixed reward of step i.</summary>
    [Length(7)] public readonly int[] RewardID;
}
