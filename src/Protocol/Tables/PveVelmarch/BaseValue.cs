namespace TBL.PveVelmarch;

/// <summary>Rules of the climb; the first row counts.</summary>
[Sheet]
public sealed partial class BaseValue
{
    [Key] public readonly int ID;
    /// <summary>Game mode of the floor-climbing scene.</summary>
    public readonly int GameModeID;
    /// <summary>Lowest character level that opens the mode.</summary>
    public readonly byte EntranceLevel;
    /// <summary>Entries per day.</summary>
    public readonly short DailyEntryCount;
    public readonly TimeSpan DailyResetEntry;
    public readonly float AutoProgressTime;
}
