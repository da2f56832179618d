namespace TBL.AchievementTable;

/// <summary>A kind of thing that achievements count.</summary>
[Sheet]
public sealed partial class AchievementType
{
    [Key] public readonly eAchievementType TypeID;
    public readonly bool AddType;
    public readonly bool TypeArgumentExist;
}
