namespace TBL.PveDailyDungeon;

/// <summary>A kind of daily dungeon and its days, counted from Sunday.</summary>
[Sheet]
public sealed partial class DailyDungeonTotalInfo
{
    [Key] public readonly eDailyDungeonType DailyDungeonType;
    public readonly int Title;
    [Length(3)] public readonly short[] CheckClearTime;
    public readonly int InfoDesc;
    [Length(7)] public readonly bool[] OpenDay;
}
