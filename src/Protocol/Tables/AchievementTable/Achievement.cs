namespace TBL.AchievementTable;

/// <summary>An achievement; arrays by step.</summary>
[Sheet]
public sealed partial class Achievement
{
    [Key] public readonly int AchievementID; // the id of the player's achievement records
    public readonly eAchievementCategory Category; // the tab of the achievement page that lists it
    public readonly int CategoryName; // text id of the category's name
    [Length(8)] public readonly int[] AchievementName; // text id of the achievement's name at step i
    public readonly bool IsAllClear; // a claimable reward of the achievement counts as pending and is claimed by the page's claim-all
    public readonly bool IsRepeat;
    public readonly eAchievementType AchievementType;
    public readonly int TypeArgument;
    [Length(7)] public readonly long[] TypeAmount; // target amount of step i
    [Length(7)] public readonly int[] ObjectiveDescription; // text id of step i's objective
    public readonly string IconPath; // name of the achievement's icon sprite
    [Length(7)] public readonly int[] RewardID; // fixed reward of step i
}
