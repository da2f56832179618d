namespace TBL.PveDailyDungeon;

/// <summary>A kind of daily dungeon and its days, counted from Sunday.</summary>
[Sheet]
public sealed partial class DailyDungeonTotalInfo
{
    [Key] public readonly eDailyDungeonType DailyDungeonType;
    /// <summary>Text id of the kind's name.</summary>
    public readonly int Title;
    /// <summary>Clear-time thresholds in seconds, rising.</summary>
    [Length(3)] public readonly short[] CheckClearTime;
    /// <summary>Text id of the title of the clear-grade display.</summary>
    public readonly int InfoDesc;
    // Open days, indexed by the day of the week of the server clock (0 = Sunday to 6 = Saturday).
    [Length(7)] public readonly bool[] OpenDay;
}
