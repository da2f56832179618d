namespace TBL.PveDailyDungeon;

/// <summary>A kind of daily dungeon and its days, counted from Sunday.</summary>
[Sheet]
public sealed partial class DailyDungeonTotalInfo
{
    [Key] public readonly eDailyDungeonType DailyDungeonType;
    public readonly int Title; // text id of the kind's name
    [Length(3)] public readonly short[] CheckClearTime; // clear-time thresholds in seconds, rising
    public readonly int InfoDesc; // text id of the title of the clear-grade display
    // Open days, indexed by the day of the week of the server clock (0 = Sunday to 6 = Saturday).
    [Length(7)] public readonly bool[] OpenDay;
}
