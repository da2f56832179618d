namespace TBL.AchievementTable;

/// <summary>An achievement; arrays by step.</summary>
[Sheet]
public sealed partial class Achievement
{
    [Key] public readonly int AchievementID;
    public readonly eAchievementCategory Category;
    public readonly int CategoryName;
    [Length(8)] public readonly int[] AchievementName;
    public readonly bool IsAllClear;
    public readonly bool IsRepeat;
    public readonly eAchievementType AchievementType;
    public readonly int TypeArgument;
    [Length(7)] public readonly long[] TypeAmount;
    [Length(7)] public readonly int[] ObjectiveDescription;
    public readonly string IconPath;
    [Length(7)] public readonly int[] RewardID;
}
